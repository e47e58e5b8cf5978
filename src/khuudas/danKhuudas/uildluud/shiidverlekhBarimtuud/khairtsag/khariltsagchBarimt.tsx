/*
 * Turns a group of delivery sales into the heading and lines of a card, and renders that card with
 * a tap handler. The content is built by a plain function apart from the component, so other lists
 * can have the same lines without the component's props. A tap hands the row back unchanged to the
 * action of the list.
 */
import type { Too } from '#/goods_model/turul';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { BarimtiinKhairtsag, type KhairtsagniiTailbar } from './barimtiinKhairtsag';
import { dunText, tooText } from './khelber';

/** The delivery sales of one customer, or of one warehouse. */
export interface KhariltsagchBarimtMur {
  khariltsagchiinKhoch?: string | null;
  khariltsagchiinNer?: string | null;
  aguulakhiinKhoch?: string | null;
  niitDun?: Too | null;
  baraaniiTurliinToo?: Too | null;
  niitBaraaniiToo?: Too | null;
  uramshuulliinToo?: Too | null;
}

export type KharakhZagvar = 'aguulakh' | 'khariltsagch';

/**
 * The warehouse view changes the heading, labels the goods count plainly and drops the gift line.
 * For a customer the type 'KhurgeltiinBorluulaltUgukh' changes only the label and colour of the
 * count. '2' gifts add a line; '0', null and an absent value do not, as none of them compares
 * above 0.
 */
export function khariltsagchBarimtTailbar(
  mur: KhariltsagchBarimtMur,
  turuliinKhoch?: string | null,
  kharakhZagvar?: KharakhZagvar,
): KhairtsagniiTailbar {
  const aguulakhaar = kharakhZagvar === 'aguulakh';
  const too = tooText(mur.niitBaraaniiToo);
  return {
    tolgoi: aguulakhaar
      ? { ner: mur.aguulakhiinKhoch }
      : { ner: mur.khariltsagchiinNer, khoch: mur.khariltsagchiinKhoch },
    muruud: [
      { garchig: 'Нийт дүн', utga: dunText(mur.niitDun) },
      { garchig: 'Барааны төрөл', utga: tooText(mur.baraaniiTurliinToo) },
      aguulakhaar || turuliinKhoch === 'KhurgeltiinBorluulaltUgukh'
        ? { garchig: 'Барааны тоо', utga: too }
        : { garchig: 'Захиалсан барааны тоо', utga: too, ungu: UNGU.tsenkher },
      ...(!aguulakhaar && Number(mur.uramshuulliinToo) > 0
        ? [{ garchig: 'Урамшуулсан барааны тоо', utga: tooText(mur.uramshuulliinToo), ungu: '#7b3fa0' }]
        : []),
    ],
  };
}

interface KhariltsagchBarimtProps<Mur> {
  ugugdul: Mur;
  undsenUildluud: { barimtSongokh: (mur: Mur) => void };
  turuliinKhoch?: string | null;
  kharakhZagvar?: KharakhZagvar;
}

/** The card of one group of delivery sales. */
export function JKHZ_khariltsagchBarimt<Mur extends KhariltsagchBarimtMur>({
  ugugdul,
  undsenUildluud,
  turuliinKhoch,
  kharakhZagvar,
}: KhariltsagchBarimtProps<Mur>) {
  return (
    <BarimtiinKhairtsag
      tailbar={khariltsagchBarimtTailbar(ugugdul, turuliinKhoch, kharakhZagvar)}
      songokh={() => undsenUildluud.barimtSongokh(ugugdul)}
    />
  );
}
