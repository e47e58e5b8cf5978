/*
 * Offers the percentages of a matrix discount and passes the tapped one, with a photo, to the
 * callback from the route params. matritsiinSongoltuud turns two parallel arrays into the sorted
 * choices; a tap goes to songokh, which warns when there is no photo and otherwise calls the
 * callback once. The photo in state starts as the earlier one, and comparing the two tells the
 * back button whether something has changed. Nothing is stored here: applying the choice is left
 * to the callback.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BarimtiinMedeelel, MatritsiinMedeelel } from '#/goods_model/barimt';
import { tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import {
  BaganiiKhoyorMur,
  DialogniiAnkhaaruulga,
  formatNumber,
  IkhBieScroll,
  Khairtsag,
  Khuree,
  TolgoiEngiin,
  tusgaiLog,
  ZuragAvakhKharuulakhZagvar,
} from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { AvsanZurag } from '#/khuudas/bureldekhuunKheseg/zurag';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import type { KhuudasProps } from '#/server_client/khudulguun';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/matritsSongokh': {
      barimtiinMedeelel: BarimtiinMedeelel;
      /** Applies the choice and closes this screen, and the list of discounts with `khbkhuudas`. */
      matritsSongokh: (songogdsonMatrits: Too, zurag: AvsanZurag, khbkhuudas?: boolean) => void;
      /** The photo of an earlier choice. */
      matritsiinZuragEtseg?: AvsanZurag | null;
      /** Opened from the list of discounts. */
      khbkhuudas?: boolean;
    };
  }
}

/**
 * In milliseconds: how long a warning stays on the screen.
 */
const ANKHAARUULGIIN_KHUGATSAA = 5000;

/** The percentages offered, the lowest first, each with its own amount. */
export function matritsiinSongoltuud({
  matritsiinKhuviud,
  matritsiinDunguud,
}: MatritsiinMedeelel): { khuvi: Too; dun: Too }[] {
  // Amounts are joined by index before the sort, which would otherwise part them from their
  // percentages: 10, 5, 15 with 1000, 1700, 1500 become 5 with 1700, 10 with 1000 and 15 with
  // 1500. A missing amount counts as 0, and missing percentages give an empty list. The sort works
  // on the array made by map, so the params keep their order.
  return (matritsiinKhuviud ?? [])
    .map((khuvi, i) => ({ khuvi, dun: matritsiinDunguud?.[i] ?? 0 }))
    .sort((a, b) => tooBolgokh(a.khuvi) - tooBolgokh(b.khuvi));
}

/** The choice of a matrix discount. A photo taken at the customer is its evidence. */
export default function MatritsSongokh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/burtgel/matritsSongokh'>) {
  const { barimtiinMedeelel, matritsSongokh, matritsiinZuragEtseg, khbkhuudas } = params;
  // A document without matrix data gives a screen with no title and no choices.
  const matrits = barimtiinMedeelel.matritsiinMedeelel ?? {};
  // A missing photo is always null here, so that the back button's comparison knows a single value
  // for "none".
  const ankhniiZurag = matritsiinZuragEtseg ?? null;
  const [zurag, setZurag] = useState(ankhniiZurag);
  // An object and not the bare text: each tap without a photo makes a new one, which restarts the
  // effect below. The same text again would change nothing.
  const [ankhaaruulga, setAnkhaaruulga] = useState<{ text: string } | null>(null);
  // A ref changes at once. State would reach a quick second tap only after the next render.
  const songoson = useRef(false);

  useEffect(() => tusgaiLog('matritsSongokh', barimtiinMedeelel), [barimtiinMedeelel]);
  // The cleanup stops the old timer when a new warning comes or the screen goes. With taps at 0
  // and 4 seconds the warning goes at 9 seconds, not at 5.
  useEffect(() => {
    if (!ankhaaruulga) return;
    const khuleegch = setTimeout(() => setAnkhaaruulga(null), ANKHAARUULGIIN_KHUGATSAA);
    return () => clearTimeout(khuleegch);
  }, [ankhaaruulga]);

  function songokh(khuvi: Too) {
    // Stands before the check for a second tap, so that a tap without a photo does not use up the
    // one choice.
    if (!zurag) return setAnkhaaruulga({ text: 'Зураг дарна уу!' });
    // The second of two quick taps would close the screens below.
    if (songoson.current) return;
    // Set before the callback runs and never set back, so one opening of the screen passes on at
    // most one choice.
    songoson.current = true;
    matritsSongokh(khuvi, zurag, khbkhuudas);
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin
        khuudasniiNer={matrits.bagtsiinNer}
        onPressLeft={() => asuujButsakh(zurag !== ankhniiZurag)}
      />
      {ankhaaruulga && <DialogniiAnkhaaruulga ankhaaruulga={ankhaaruulga.text} />}
      <View style={{ paddingHorizontal: ZAI.x2 }}>
        <ZuragAvakhKharuulakhZagvar
          setZurgiinMedeelel={setZurag}
          zuragEtseg={zurag}
          urjuulekhUndur={0.1}
          ariinFonZuragKhemjee={40}
          zurgiinKhevShinj={styles.zurag}
          bagasgakhKhemjeeGaraas={500}
        />
      </View>
      <Khuree>
        <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x2 }}>
          {matritsiinSongoltuud(matrits).map(({ khuvi, dun }) => (
            <Khairtsag key={khuvi} isTouchable item={khuvi} onPress={songokh} style={styles.khairtsag}>
              <BaganiiKhoyorMur
                deedGarchig="Хувь: "
                doodGarchig={`${khuvi} %`}
                deedGarchigKhevShinj={{ fontSize: USEG.baga }}
                doodGarchigKhevShinj={styles.khuvi}
              />
              <BaganiiKhoyorMur
                deedGarchig="Хямдарсан дүн: "
                doodGarchig={formatNumber(dun)}
                deedGarchigKhevShinj={{ fontSize: USEG.baga, textAlign: 'right' }}
                doodGarchigKhevShinj={styles.dun}
              />
            </Khairtsag>
          ))}
        </IkhBieScroll>
      </Khuree>
      {!!matrits.tailbar && (
        <BaganiiKhoyorMur deedGarchig="Тайлбар: " doodGarchig={matrits.tailbar} style={styles.tailbar} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  zurag: { left: '20%', width: '60%' },
  khairtsag: { justifyContent: 'space-between', alignItems: 'center', paddingHorizontal: ZAI.x4 },
  khuvi: { fontSize: USEG.tom, fontWeight: 'bold', color: UNGU.tsenkher, marginBottom: 0 },
  dun: { fontSize: USEG.undsen, fontWeight: 'bold', textAlign: 'right', marginBottom: 0, ...TOO_TEGSHLEKH },
  tailbar: { paddingHorizontal: ZAI.x4, paddingTop: ZAI.x2 },
});
