/** What a distributor hands over to a customer: ordered, given as a gift and reduced quantities, with the buttons. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { baraaniiTurulAvakh } from '#/goods_model/baraaniiTurul';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type {
  Baraa,
  BarimtiinToonuud,
  KhugatsaataiMushgult,
  Savlagaa,
  Too,
  ZakhialgaUramshuulliinToonuud,
} from '#/goods_model/turul';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinZurag } from '#/zurag/muriinZurag';
import { MuriinZuraas } from '../muriinKhuree';
import {
  ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa,
  ZuraasniiDoorKharagdakhZagvar_Savlagaa,
} from '../zuraas';
import { BuuruulsanZuraas, khugatsaagaar, TovchtoiMur } from './zuraas';

interface TooniiTemdegProps {
  garchig: string;
  too?: Too | null;
  /** Can be "?" while the server works it out. */
  uurchlugdsunToo?: Too | null;
  /**
   * Colour of the quantity that now applies; once it has changed, the old one is drawn in
   * UNGU.textBudeg instead.
   */
  ungu: string;
  ar: string;
}

/** A quantity can come as "2.0000". */
const tooKharuulakh = (too?: Too | null) => (Number.isNaN(Number(too)) ? too : formatNumber(too ?? 0));

function TooniiTemdeg({ garchig, too, uurchlugdsunToo, ungu, ar }: TooniiTemdegProps) {
  // Judged on the original quantity alone, so a line without gifts gets no empty badge.
  if (tooBolgokh(too) === 0) return null;
  // Compared as numbers, so "2.0000" and 2 count as unchanged. From 5 to 3 the badge reads 5,
  // arrow, 3, with the last in the badge's own colour.
  const uurchlugdsun = uurchlugdsunToo != null && tooBolgokh(uurchlugdsunToo) !== tooBolgokh(too);
  return (
    <View style={[styles.temdeg, { backgroundColor: ar }]}>
      <WEMText text={garchig} style={styles.garchig} />
      <WEMText
        text={tooKharuulakh(too)}
        style={[styles.too, { color: uurchlugdsun ? UNGU.textBudeg : ungu }]}
      />
      {uurchlugdsun && (
        <>
          <MuriinZurag ner="davkharSum" khemjee={14} />
          <WEMText text={tooKharuulakh(uurchlugdsunToo)} style={[styles.too, { color: ungu }]} />
        </>
      )}
    </View>
  );
}

/**
 * Narrowed to the quantities, so a package or band can be passed as well as a line.
 */
type Toonuud = ZakhialgaUramshuulliinToonuud & Pick<BarimtiinToonuud, 'zakhialsanToo'>;

/** What was ordered and given as a gift, of a line or of one package or band, and what has become of it. */
export function ZakhialsanUramshuulsan({
  baraa,
  uurchlugdsun,
}: {
  baraa: Toonuud;
  uurchlugdsun?: Toonuud | null;
}) {
  // Without a changed copy the line's own uurchlugdsun fields are used, so a change already stored
  // on it still shows. With a copy both come from the copy, and a field that is null there means
  // no change is drawn.
  const { uurchlugdsunZakhialgiinToo, uurchlugdsunUramshuulliinToo } = uurchlugdsun ?? baraa;
  return (
    <View style={styles.temdeguud}>
      <TooniiTemdeg
        garchig="Захиалсан: "
        too={baraa.zakhialsanToo}
        uurchlugdsunToo={uurchlugdsunZakhialgiinToo}
        ungu="#1971c2"
        ar="#e3f0fc"
      />
      <TooniiTemdeg
        garchig="Урамшуулсан: "
        too={baraa.uramshuulliinToo}
        uurchlugdsunToo={uurchlugdsunUramshuulliinToo}
        ungu={UNGU.todUndsen}
        ar="#ffeedb"
      />
    </View>
  );
}

interface KhurgeltiinZuraasProps {
  baraa: Baraa;
  uurchlugdsun?: Baraa;
  kharakhEsekh: boolean;
  /**
   * Called with nothing for the whole line, with a package for its row, and with null and a band
   * for a band without packages; a package inside a band passes both.
   */
  tovchnuud: (savlagaa?: Savlagaa | null, mushgult?: KhugatsaataiMushgult | null) => ReactNode;
  buuruulsanDarakh: () => void;
}

/**
 * Picks the layout by baraaniiTurul and puts the buttons at the lowest level it draws: the line,
 * the package or the band.
 */
export function KhurgeltiinZuraas({
  baraa,
  uurchlugdsun,
  kharakhEsekh,
  tovchnuud,
  buuruulsanDarakh,
}: KhurgeltiinZuraasProps) {
  const { baraaniiTurul } = baraaniiTurulAvakh(baraa);
  const temdeguud = <ZakhialsanUramshuulsan baraa={baraa} uurchlugdsun={uurchlugdsun} />;
  const khugatsaa = <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa ugugdul={baraa} tooKharuulakhgui />;
  // Packages for which tegEsekh holds on the ordered quantity are left out, and a missing list
  // gives undefined, which React draws as nothing. The band is handed on so that the buttons know
  // which band the package belongs to.
  const savlagaanuud = (jagsaalt?: Savlagaa[] | null, mushgult?: KhugatsaataiMushgult) =>
    jagsaalt
      ?.filter((savlagaa) => !tegEsekh(savlagaa.zakhialsanToo))
      .map((savlagaa, i) => (
        <ZuraasniiDoorKharagdakhZagvar_Savlagaa
          key={i}
          ugugdul={savlagaa}
          tooKharuulakhgui
          zuunKhairtsagKhevShinj={styles.savlagaaniiNer}
          nemeltZagvar={() => tovchnuud(savlagaa, mushgult)}
        />
      ));

  switch (baraaniiTurul) {
    // The only layout with a reduced-quantity strip. Its starting quantity is gargakhToo when the
    // document is just viewed and ankhniiGargasanToo otherwise, while the current one comes from
    // the changed copy if there is one.
    case 'baraa_engiin':
    case 'baraa_duusakhOgnoo':
      return (
        <TovchtoiMur tovchnuud={tovchnuud()}>
          {temdeguud}
          {khugatsaa}
          <BuuruulsanZuraas
            ankhniiToo={kharakhEsekh ? baraa.gargakhToo : baraa.ankhniiGargasanToo}
            too={(uurchlugdsun ?? baraa).gargasanToo}
            darakh={buuruulsanDarakh}
          />
        </TovchtoiMur>
      );
    // Each package row carries the buttons in this layout, and the line itself has none.
    case 'baraa_savBaglaa':
    case 'baraa_engiin_savBaglaa':
      return (
        <>
          <MuriinZuraas />
          {temdeguud}
          {khugatsaa}
          <View style={styles.savlagaanuud}>{savlagaanuud(baraa.savlagaanuud)}</View>
        </>
      );
    case 'baraa_duusakhKhugatsaa':
    case 'baraa_duusakhKhugatsaa_savBaglaa': {
      // Decides where the buttons go: with packages inside the bands each package row gets them
      // and the band shows its quantity; without packages the band gets them and its quantity is
      // hidden.
      const savlagaatai = baraaniiTurul === 'baraa_duusakhKhugatsaa_savBaglaa';
      return (
        <>
          <MuriinZuraas />
          {temdeguud}
          {khugatsaagaar(baraa.mushgultuud ?? []).map((mushgult, i) => (
            <View key={i} style={styles.mushgult}>
              <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa
                ugugdul={mushgult}
                tooKharuulakhgui={!savlagaatai}
                nemeltZagvar={savlagaatai ? null : tovchnuud(null, mushgult)}
              />
              {savlagaatai && (
                <View style={styles.dotor}>{savlagaanuud(mushgult.savlagaanuud, mushgult)}</View>
              )}
            </View>
          ))}
        </>
      );
    }
    // Kinds without a layout get no strips; a new kind of goods needs its own case above to appear
    // here.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  temdeguud: { alignItems: 'flex-start', gap: ZAI.x1, marginBottom: ZAI.x1 },
  temdeg: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x1,
    paddingHorizontal: ZAI.x2,
    borderRadius: BULAN.baga,
  },
  garchig: { fontSize: USEG.baga, lineHeight: 22, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, lineHeight: 22, fontWeight: 'bold' },
  savlagaanuud: { gap: 6 },
  mushgult: { marginBottom: 6 },
  // The buttons keep their width, the name takes the rest.
  savlagaaniiNer: { width: 'auto', flex: 1 },
  dotor: { marginLeft: 20, gap: 6 },
});
