/*
 * Shows one package row whose quantity can be typed, ticked or just read, and keeps the collected
 * list in step with it. The row holds the text being edited, while the list holds the accepted
 * quantity. An edit is parsed, checked against the balance, put into the row's state and then
 * merged into the list by `savlagaaTsugluulakh`. In the other direction an effect brings the row
 * up to date when the list changes elsewhere.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bichsenToo, negEsekh, tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import {
  formatNumber,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  TooOruulakhDuguiZagvar,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { MuriinZurag } from '#/zurag/muriinZurag';
import { DarakhKhairtsag, JAGSAALTIIN_MUR, MuriinZuraas } from '../muriinKhuree';
import type { SavlagaaniiMur, SavlagaaniiMurProps } from '../turul';
import { avchBolokhToo, eneSavlagaaEsekh, khetersenEsekh, savlagaaTsugluulakh } from './durem';

/** The row of a package that is counted back: its quantity is typed or ticked on the row itself. */
export function BaraaniiKharagdakhZagvar_tugeegch_savBaglaa<T extends SavlagaaniiMur>({
  ugugdul,
  index,
  refs,
  turuliinKhoch,
  undsenUildluud: { tsugluulsanBaraa, setTsugluulsanBaraa, sergeekh },
}: SavlagaaniiMurProps<T>) {
  // Rows are matched by package code and serial, a missing serial counting as an empty one. A
  // package not collected yet shows 0.
  const tsugluulsanToo = tsugluulsanBaraa.find((mur) => eneSavlagaaEsekh(mur, ugugdul))?.too ?? 0;
  const [too, setToo] = useState<Too>(tsugluulsanToo);
  // Compares numbers, not text: '' and 0 are equal, so the box is left alone, while 3 against 5
  // takes over the list's 5. `sergeekh` isn't read inside; it is a dependency so that a change of
  // it alone brings the stored quantity back.
  useEffect(
    // An emptied box stays empty while another quantity is typed.
    () => setToo((odoo) => (tooBolgokh(odoo) === tooBolgokh(tsugluulsanToo) ? odoo : tsugluulsanToo)),
    [ugugdul, tsugluulsanBaraa, sergeekh],
  );

  const { savlagaaniiTsuvral, uldegdel } = ugugdul;
  // This kind of row is for reading: it gets neither balance, tick nor an editable box, whatever
  // its balance is.
  const kharakhEsekh = turuliinKhoch === 'TugeegcheesAguulakhSavlagaa';
  // With a balance of exactly one there is nothing to type, so a tick does. The balance may be
  // text, and '1.0000' counts as one.
  const gantsEsekh = negEsekh(uldegdel);
  const songogdson = tooBolgokh(too) !== 0;

  // Unreadable text leaves everything as it was. With a balance of 4, '4,5' is refused before the
  // state is set, so the box goes on showing 4. A row without a balance has no limit.
  function tooUurchlukh(text: string) {
    const shineToo = bichsenToo(text);
    if (shineToo === null) return;
    if (khetersenEsekh(ugugdul, shineToo))
      return sonorduulgaKharuulakh('Анхаар', `Харилцагчид байгаа тоо (${uldegdel}) -с хэтэрч болохгүй!`);
    setToo(shineToo);
    // At once: on a phone a tap on a button doesn't end the typing. But a row of the list itself would be gone.
    if (tooBolgokh(shineToo) !== 0 || !tsugluulsanBaraa.includes(ugugdul)) uurchlultDuussan(shineToo);
  }

  // Serves typing, the end of typing and the tick. It checks the text again because the end of
  // typing delivers the raw text, including one that was refused a moment ago; the row's last
  // accepted quantity then takes its place.
  function uurchlultDuussan(text: string) {
    // A zero removes the package from the list and a new one is added as a copy. For a package
    // already there the quantity is written into its entry and the array is copied, so that React
    // sees a different list.
    const shineJagsaalt = savlagaaTsugluulakh(
      tsugluulsanBaraa,
      ugugdul,
      avchBolokhToo(ugugdul, text) ?? String(too),
    );
    // The same array comes back when a zero is entered for a package that isn't in the list, and
    // the owner then needs no render.
    if (shineJagsaalt !== tsugluulsanBaraa) setTsugluulsanBaraa?.(shineJagsaalt);
  }

  // The new value is passed on directly, because `too` still has the old one until the next
  // render.
  function songokh() {
    const shineToo = songogdson ? '0' : '1';
    setToo(shineToo);
    uurchlultDuussan(shineToo);
  }

  // A tap on the row leads to the box, so there is a handler just where a box can be typed in and
  // `index` says which ref is its own. Index 0 is valid, hence the test against null.
  return (
    <DarakhKhairtsag
      style={JAGSAALTIIN_MUR}
      darakh={kharakhEsekh || gantsEsekh || index == null ? undefined : () => refs?.[index]?.current?.focus()}
    >
      <WEMText text={khochNerKharuulakhFunc(ugugdul.savlagaaniiKhoch, ugugdul.savlagaaniiNer)} />
      <View style={styles.mur}>
        <View style={styles.text}>
          <WEMText text="Хайрцган дахь тоо: " style={styles.shoshgo} />
          <WEMText
            text={formatNumber(ugugdul.khairtsganDakhiToo ?? null)}
            style={styles.khairtsganDakhiToo}
          />
        </View>
        <View style={styles.baruunTal}>
          {!kharakhEsekh && !gantsEsekh && (
            <View style={styles.text}>
              <WEMText text="Үлдэгдэл: " style={styles.shoshgo} />
              <UldegdelKharakhZagvar uldegdel={formatNumber(uldegdel ?? 0)} />
            </View>
          )}
          {kharakhEsekh ? (
            <TooOruulakhDuguiZagvar toonUtga={String(too)} editable={false} tsagiragniiUngu={UNGU.khuree} />
          ) : gantsEsekh ? (
            <Darakh
              accessibilityRole="checkbox"
              accessibilityLabel="Сонгох"
              aria-checked={songogdson}
              onPress={songokh}
              style={styles.check}
            >
              <MuriinZurag ner={songogdson ? 'check' : 'checkgui'} khemjee={38} />
            </Darakh>
          ) : (
            <TooOruulakhDuguiZagvar
              refs={refs}
              index={index}
              ugugdul={ugugdul}
              toonUtga={String(too)}
              onChangeText={tooUurchlukh}
              onEndEditing={(_, text) => uurchlultDuussan(text)}
            />
          )}
        </View>
      </View>
      {!!savlagaaniiTsuvral && (
        <>
          <MuriinZuraas ungu="#833ab4" />
          <MurniiKhoyorBagana
            zuunGarchig="Цуврал:"
            baruunGarchig={savlagaaniiTsuvral}
            baruunGarchigKhevShinj={{ color: 'purple' }}
          />
        </>
      )}
    </DarakhKhairtsag>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 50 },
  text: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  baruunTal: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  khairtsganDakhiToo: { fontSize: USEG.dund, fontWeight: 'bold' },
  check: {
    minWidth: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
