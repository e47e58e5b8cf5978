/** One goods line on a receipt: a row, or a row for each of its expiry dates or serials. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { strAppend, strPadStart } from '#/server_client/text';
import { dunBagana, dunText, murBolgokh, type Tsaas, tooBagana } from './tsaas';

/** A quantity of one expiry date or serial. */
export interface KhuvaariinMur {
  duusakhOgnoo?: string;
  tsuvral?: string;
  too: number;
}

/** A goods row where the documents are shown as a picture. */
export interface BaraaniiMuriinBarimt {
  baarKodniiKhoch: string;
  baarKodniiBoginoNer?: string | null;
  duusakhOgnoo: string;
  tsuvral: string;
  too: string;
  negjUne: string;
  khyamdarsanUne: string;
  niitDun: string;
}

/** One way to print goods lines, as text or as records. The quantity is a number: a text would be "8.0000" on paper. */
export type BaraaniiZagvar<Mur> = (
  baraa: Baraa,
  too: number,
  khuvaari: KhuvaariinMur[],
  dugaar: number,
) => Mur[];

const negMur = (ner: string | null | undefined): string => (ner ?? '').replace('\r\n', ' ');
const niitDun = ({ negjUne }: Baraa, too: unknown): number => uneBolgokh(negjUne) * tooBolgokh(too);

export const barimtaar: BaraaniiZagvar<BaraaniiMuriinBarimt> = (baraa, too, khuvaari) =>
  (khuvaari.length ? khuvaari : [{ too } as Partial<KhuvaariinMur>]).map((mur) => ({
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    baarKodniiBoginoNer: baraa.baarKodniiBoginoNer,
    duusakhOgnoo: mur.duusakhOgnoo ?? '',
    tsuvral: mur.tsuvral ?? '',
    too: String(mur.too),
    negjUne: dunText(uneBolgokh(baraa.negjUne)),
    khyamdarsanUne: dunText(uneBolgokh(baraa.khyamdarsanUne)),
    niitDun: dunText(niitDun(baraa, mur.too)),
  }));

/** `khyamdraltai`: some line of the document has a discounted price, so all rows have its column. */
export const textEer =
  (tsaas: Tsaas, khyamdraltai: boolean): BaraaniiZagvar<string> =>
  (baraa, too, khuvaari, dugaar) => {
    const { urgen, tokhirgoo } = tsaas;
    const ner = negMur(baraa.baarKodniiBoginoNer);
    const baarKodtoi = tokhirgoo.BaarKodAshiglakhEsekh === 'tiim';
    const ekhlel = strAppend(baarKodtoi ? baraa.baarKodniiKhoch : ner, urgen && !khyamdraltai ? 18 : 15);
    const unuud = (muriinToo: unknown): string[] => {
      const dun = niitDun(baraa, muriinToo);
      const negjUne = uneBolgokh(baraa.negjUne);
      if (!khyamdraltai) return [dunBagana(negjUne, 11), dunBagana(dun, urgen ? 18 : 12)];
      const khyamdarsan = dunBagana(uneBolgokh(baraa.khyamdarsanUne), urgen ? 11 : 9);
      return [dunBagana(negjUne, 9), khyamdarsan, dunBagana(dun, 12)];
    };
    const muruud: string[] = [];
    const nert = (garchig: string) => baarKodtoi && muruud.push(`${strAppend(dugaar, 4)} ${garchig}\n`);

    if (urgen) nert(ner);
    for (const mur of khuvaari) {
      const temdeg = mur.duusakhOgnoo ?? mur.tsuvral;
      if (!urgen) nert(`${strAppend(ner, 25)} ${strPadStart(temdeg, 15)}`);
      const bagana = urgen ? strAppend(temdeg, 15) : '';
      muruud.push(murBolgokh(tsaas, ekhlel, bagana, tooBagana(mur.too, 6), ...unuud(mur.too)));
    }
    if (!khuvaari.length) {
      if (!urgen) nert(strAppend(ner, 40));
      const tooniiBagana = urgen ? ' '.repeat(13) + tooBagana(too, 8) : tooBagana(too, 6);
      muruud.push(murBolgokh(tsaas, ekhlel, tooniiBagana, ...unuud(too)));
    }
    return muruud;
  };

/** A returned goods line. */
export function butsaaltiinMur(
  tsaas: Tsaas,
  baraa: Baraa,
  too: Too | null | undefined,
  dugaar: number,
): string {
  const { urgen, tokhirgoo } = tsaas;
  const ner = negMur(baraa.baarKodniiNer);
  const temdeg = baraa.duusakhOgnoo || baraa.tsuvral;
  const ognootoi = tokhirgoo.DuusakhKhugatsaaAshiglakhEsekh !== 'ugui';
  const baarKodtoi = tokhirgoo.BaarKodAshiglakhEsekh === 'tiim';
  const bagana = baarKodtoi ? baraa.baarKodniiKhoch : ner;
  const dun = niitDun(baraa, too);

  const nertei = ognootoi && !urgen ? `${strAppend(ner, 29)} ${strAppend(temdeg, 10)}` : ner;
  const garchig = baarKodtoi ? `${strAppend(dugaar, 4)} ${nertei}\n` : '';
  const [neriinUrgun, tooniiUrgun, uniinUrgun, dungiinUrgun] = !urgen
    ? [15, 6, 11, 12]
    : ognootoi
      ? [15, 4, 7, 24]
      : [20, 8, 15, 20];
  const baganuud = [
    strAppend(bagana, neriinUrgun),
    ...(urgen && ognootoi ? [strAppend(temdeg, 13)] : []),
    tooBagana(dunText(too), tooniiUrgun),
    dunBagana(uneBolgokh(baraa.negjUne), uniinUrgun),
    dunBagana(dun, dungiinUrgun),
  ];
  return garchig + murBolgokh(tsaas, baganuud.join(' '));
}
