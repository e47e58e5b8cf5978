/** Packages as the form and the table of a breakdown show and check them. */
import { StyleSheet, View } from 'react-native';
import { negEsekh, savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { uldegdelKharakhguiUildelEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { khairtsganDakhiTooText } from '#/goods_rows/zuraas';
import { formatNumber, UldegdelKharakhZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

export const uldegdelguiSavlagaaEsekh = ({ bolomjitUldegdel, uldegdelKhutlukhEsekh }: Savlagaa): boolean =>
  bolomjitUldegdel == null || (tooBolgokh(bolomjitUldegdel) <= 0 && negEsekh(uldegdelKhutlukhEsekh));

/** The loose package, and those without a balance of their own. */
export const khyazgaarguiSavlagaaEsekh = (savlagaa: Savlagaa): boolean =>
  zadgaiEsekh(savlagaa) || tegEsekh(savlagaa.uldegdelKhutlukhEsekh);

/** A van holds what it holds: there every package is checked. */
export const savlagaaKhureltsekhEsekh = (savlagaa: Savlagaa, uldegdel: number, too: number): boolean =>
  uldegdel >= too ||
  ((uldegdelKharakhguiUildelEsekh() || khyazgaarguiSavlagaaEsekh(savlagaa)) &&
    tuluvAvya().khandakhErkh?.buleg !== 'AmbaariinTugeegch');

interface Duudagch {
  songogdsonBaraa: Baraa;
  baraaniiZadargaaKhadgalakhFunc: (baraa: Baraa) => void;
}

/** Hands the caller a copy of the line with its breakdown and closes the screen, unless there are not as many goods. */
export function zadargaaButsaajUgukh(
  { songogdsonBaraa, baraaniiZadargaaKhadgalakhFunc }: Duudagch,
  talbar: 'savlagaanuud' | 'mushgultuud',
  murnuud: UldegdliinMur[],
): void {
  const too =
    talbar === 'savlagaanuud' ? savlagaanuudiinNegj(murnuud) : tooNiilber(murnuud, (mur) => mur.too);
  const { bolomjitUldegdel } = songogdsonBaraa;
  if (!uldegdelKharakhguiUildelEsekh() && bolomjitUldegdel != null && tooBolgokh(bolomjitUldegdel) < too) {
    sonorduulgaKharuulakh('Ахнаар', 'Барааны үлдэгдэл хүрэхгүй байна!');
    return;
  }
  baraaniiZadargaaKhadgalakhFunc(structuredClone({ ...songogdsonBaraa, [talbar]: murnuud, too }));
  butsakh();
}

export function SavlagaaniiShoshgo({ savlagaa }: { savlagaa: Savlagaa }) {
  const uldegdelgui = uldegdelguiSavlagaaEsekh(savlagaa);
  const zadgai = zadgaiEsekh(savlagaa);
  const uldegdelKharuulakhEsekh =
    !tegEsekh(savlagaa.uldegdelKhutlukhEsekh) &&
    (!zadgai || tuluvAvya().ajillakhBuleg === 'AmbaariinTugeegch_tugeekh');
  return (
    <View>
      <WEMText text={savlagaa.ner} style={[styles.ner, uldegdelgui && styles.budeg]} />
      {!zadgai && <WEMText text={khairtsganDakhiTooText(savlagaa)} style={styles.tailbar} />}
      {uldegdelKharuulakhEsekh && <Uldegdel too={savlagaa.bolomjitUldegdel} uldegdelgui={uldegdelgui} />}
    </View>
  );
}

interface UldegdelProps {
  too: Savlagaa['too'];
  uldegdelgui: boolean;
}

export const Uldegdel = ({ too, uldegdelgui }: UldegdelProps) => (
  <View style={styles.mur}>
    <WEMText text="Үлдэгдэл: " style={styles.tailbar} />
    <UldegdelKharakhZagvar
      uldegdel={formatNumber(too ?? 0)}
      khevShinj={[styles.tod, uldegdelgui && styles.budeg]}
    />
  </View>
);

const styles = StyleSheet.create({
  ner: { fontSize: USEG.undsen },
  tailbar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  mur: { flexDirection: 'row', alignItems: 'baseline' },
  tod: { fontWeight: 'bold' },
  budeg: { color: UNGU.textSaaral },
});
