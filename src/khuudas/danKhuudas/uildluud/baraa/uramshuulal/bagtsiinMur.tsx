/*
 * Draws one set of gifts as a row with a count field on the left, the gifts in the middle and a
 * fill button on the right. The row itself holds just the text being typed; the count is read from
 * the set, and changes go out through callbacks, so the parent has to render again after it alters
 * a set. How a gift looks is left to the parent's belegZurakh, which can return the single-gift
 * row declared here. A separate check compares the stock of a gift with what one set needs.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Olgolt } from '#/goods_model/barimt';
import { tooBolgokh } from '#/goods_model/too';
import { bichsenDavtamj, type UramshuulliinBagts } from '#/goods_model/uramshuulal';
import { BaraaniiZurag } from '#/goods_rows/baraaniiZurag';
import { MuriinZuraas } from '#/goods_rows/muriinKhuree';
import { KhochNerKharakhZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { Icon } from '#/khuudas/bureldekhuunKheseg/icon';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import type { Zurguud } from '#/server_client/jagsaalt/zurguud';

interface BelgiinMurProps {
  olgolt: Olgolt;
  /** Its place in the set, when there are several. */
  dugaar?: number | null;
  /**
   * Passed apart from the gift, because the number shown can be the amount in one set or the
   * amount that was picked.
   */
  too: Olgolt['too'];
  ariinUngu?: string | null;
  iconuud?: ReactNode;
  darakh?: (() => void) | null;
  zurguud: Zurguud;
}

/** One gift. */
export function BelgiinMur({ olgolt, dugaar, too, ariinUngu, iconuud, darakh, zurguud }: BelgiinMurProps) {
  // Built once and shared by the tappable and the plain variant below, so the two can't drift
  // apart.
  const aguulga = (
    <>
      {dugaar != null && <WEMText text={`${dugaar}.`} style={styles.dugaar} />}
      <BaraaniiZurag baraa={olgolt} zurguud={zurguud} />
      <View style={{ flex: 1 }}>
        {iconuud}
        <View>
          <KhochNerKharakhZagvar ugugdul={olgolt} />
        </View>
        <WEMText text={`Тоо: ${tooBolgokh(too)}`} style={styles.too} />
      </View>
    </>
  );
  // The tint follows belegMur in the array and so replaces its white background. Null or an empty
  // string becomes false, which React Native skips.
  const khevShinj = [styles.belegMur, !!ariinUngu && { backgroundColor: ariinUngu }];
  return darakh ? (
    <Darakh onPress={darakh} style={khevShinj}>
      {aguulga}
    </Darakh>
  ) : (
    <View style={khevShinj}>{aguulga}</View>
  );
}

interface BagtsiinMurProps {
  ugugdul: UramshuulliinBagts;
  index: number;
  niitMuriinToo: number;
  /**
   * False makes the count field read-only and removes the fill button; the column of the button
   * stays, so the gifts keep their width.
   */
  songokhEsekh: boolean;
  /** Without them the gifts take the whole width; "khooson" keeps their place. */
  khajuuBagana: 'kheviin' | 'khooson' | 'baikhgui';
  /**
   * Gets a number that bichsenDavtamj has accepted as text. Whether the set may take that many is
   * for the receiver to decide.
   */
  uramshuulalSongokhGaraas: (davtamj: number, ugugdul: UramshuulliinBagts) => void;
  uramshuulalSongokhShiljuulekh: (ugugdul: UramshuulliinBagts) => void;
  /**
   * The second argument is the place counted from 1, or null when the set has a single gift and
   * needs no numbering.
   */
  belegZurakh: (olgolt: Olgolt, dugaar: number | null, ugugdul: UramshuulliinBagts) => ReactNode;
}

/** A set of gifts: how many of it are taken, what is in it, and the button that gives it all that is left. */
export function UramshuulsanBaraaSongokhZagvar_bagstiinDugaar({
  ugugdul,
  index,
  niitMuriinToo,
  songokhEsekh,
  khajuuBagana,
  uramshuulalSongokhGaraas,
  uramshuulalSongokhShiljuulekh,
  belegZurakh,
}: BagtsiinMurProps) {
  /** What is being typed; a number that was refused does not stay. */
  const [bichij, setBichij] = useState<string | null>(null);
  const { olgolt, ashiglasanToo } = ugugdul;
  // Clears the draft first, so the field falls back to ashiglasanToo whatever happens next. If the
  // set stands at 2 and bichsenDavtamj returns null for the text, nothing is reported and the
  // field shows 2 again.
  function bichijDuussan(text: string) {
    setBichij(null);
    const davtamj = bichsenDavtamj(text);
    if (davtamj !== null) uramshuulalSongokhGaraas(davtamj, ugugdul);
  }
  // Both side columns are present or absent together, which keeps the gifts centred. Only
  // 'kheviin' puts anything into them.
  return (
    <>
      <View style={styles.mur}>
        {khajuuBagana !== 'baikhgui' && (
          <View style={styles.bagana}>
            {khajuuBagana === 'kheviin' && (
              <TextOruulga
                accessibilityLabel="Багцын тоо"
                value={bichij ?? String(ashiglasanToo)}
                onChangeText={setBichij}
                onEndEditing={({ nativeEvent }) => bichijDuussan(nativeEvent.text)}
                editable={songokhEsekh}
                keyboardType="numeric"
                returnKeyType="done"
                selectTextOnFocus
                maxLength={10}
                style={[styles.davtamj, songokhEsekh && styles.bichikhDavtamj]}
              />
            )}
          </View>
        )}
        <View style={styles.belguud}>
          {olgolt.map((mur, i) => (
            <View key={i}>{belegZurakh(mur, olgolt.length > 1 ? i + 1 : null, ugugdul)}</View>
          ))}
        </View>
        {khajuuBagana !== 'baikhgui' && (
          <View style={styles.bagana}>
            {khajuuBagana === 'kheviin' && songokhEsekh && (
              <Darakh
                accessibilityLabel="Үлдсэн эрхийг өгөх"
                onPress={() => {
                  // A leftover draft would hide the new count, since the field prefers bichij to
                  // ashiglasanToo.
                  setBichij(null);
                  uramshuulalSongokhShiljuulekh(ugugdul);
                }}
                style={styles.duurgekh}
              >
                <Icon turul="AntDesign" ner="double-left" ungu={UNGU.tsagaan} khemjee={20} />
              </Darakh>
            )}
          </View>
        )}
      </View>
      {index < niitMuriinToo - 1 && <MuriinZuraas ungu="#cdcdcd" />}
    </>
  );
}

/** The stock does not cover one set. */
export const uldegdelKhureltsekhguiEsekh = ({ bolomjitUldegdel, olgokhToo }: Olgolt): boolean =>
  bolomjitUldegdel != null && tooBolgokh(bolomjitUldegdel) < tooBolgokh(olgokhToo);

/**
 * The field and the button share the height KHURELTSEKH_KHEMJEE, and a side column is one ZAI.x1
 * wider than the button. Changing one of these sizes alone breaks the alignment of the row.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x1, paddingVertical: ZAI.x1 },
  bagana: { width: KHURELTSEKH_KHEMJEE + ZAI.x1, alignItems: 'center' },
  davtamj: {
    width: '100%',
    height: KHURELTSEKH_KHEMJEE,
    padding: 0,
    textAlign: 'center',
    fontSize: USEG.tom,
    fontWeight: 'bold',
    color: UNGU.ankhaaruulga,
    ...TOO_TEGSHLEKH,
  },
  bichikhDavtamj: { borderWidth: 1, borderColor: UNGU.khuree, borderRadius: BULAN.baga },
  duurgekh: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BULAN.baga,
    backgroundColor: '#cc7517',
  },
  belguud: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: UNGU.khairtsagniiKhuree,
    borderRadius: BULAN.dund,
  },
  belegMur: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    minHeight: 70,
    padding: ZAI.x2,
    backgroundColor: UNGU.tsagaan,
  },
  dugaar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: { fontSize: USEG.baga, color: UNGU.textSaaral },
});
