/*
 * Turns the state held by useZadargaa into one flat list of rows and draws each row with the
 * renderer that fits it. Every render rebuilds the list: the item header first, then each upper
 * row, followed by its inner rows when its index is among the open ones, and last a message or
 * spinner where one is due. The renderers get the writers from uildluud, so an edit goes to the
 * shared store and comes back as a new tuluv. Upper and inner rows are matched to balances and
 * entered quantities by comparing their contents, not by position.
 */
import { createRef, type RefObject, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { UldegdliinMur } from '#/goods_model/turul';
import { murAdilAvya } from '#/goods_model/zadargaa/buleg';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { mushgultZagvar_too } from '#/goods_rows/zadargaaniiMur/mushgultiinMur';
import { savBaglaaZagvar_too } from '#/goods_rows/zadargaaniiMur/savlagaaniiMur';
import { songokhTsuvralZagvar_too } from '#/goods_rows/zadargaaniiMur/songokhTsuvraliinMur';
import type { ZadargaaniiMur } from '#/goods_rows/zadargaaniiMur/turul';
import { IkhBieScrollFlatJagsaalt, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Achaalal, UNSHIJ_CHADSANGUI } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { duussanMurnuudNemekh, type ZadargaaniiNukhtsul, type ZadargaaniiTuluv } from './durem';
import type { useZadargaa } from './useZadargaa';

type Zadargaa = ReturnType<typeof useZadargaa>;

/**
 * For a 'deed' row, index is the place in jagsaalt; for a 'dotor' row it is the place under its
 * own parent. An inner row carries its parent along because balances and the border are looked up
 * through the parent. On a text row, dotor only adds the indent.
 */
type Mur =
  | { turul: 'baraa' | 'achaalal' }
  | { turul: 'text'; text: string; dotor?: boolean }
  | { turul: 'deed'; ugugdul: UldegdliinMur; index: number }
  | { turul: 'dotor'; ugugdul: UldegdliinMur; index: number; etsegUgugdul: UldegdliinMur };

/**
 * The keys are the values of butets.mur, which picks the message for an empty list; tsuvral also
 * serves an open section without content.
 */
const OLDSONGUI = {
  savlagaa: 'Сав баглааны мэдээлэл олдсонгүй!',
  mushgult: 'Дуусах огнооны мэдээлэл олдсонгүй!',
  tsuvral: 'Цувралын мэдээлэл олдсонгүй!',
};

/** The balances of what lies under a row. */
function dotorkhUldegdel(
  { butets, params }: ZadargaaniiNukhtsul,
  tuluv: ZadargaaniiTuluv,
  mur: UldegdliinMur,
) {
  // Upper rows that are packages are matched as packages; other rows are matched by the comparison
  // that belongs to the working mode. The result is undefined both before the balances come and
  // when none fits.
  const adil = butets?.mur === 'savlagaa' ? findIndexNukhtsul_savBaglaa : murAdilAvya(params.ajillakhGorim);
  return tuluv.uldegdelteiMedeelelSavBaglaatai?.find((each) => adil(each, mur));
}

/**
 * The entered counterpart of a package row, or undefined while nothing has been entered for it.
 */
const oruulsanSavlagaa = ({ tooTsugluulakh }: ZadargaaniiTuluv, savlagaa: UldegdliinMur) =>
  tooTsugluulakh.find((mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa));

/** What lies under an open row: the packages of the goods, or the lots or serials that the balances tell of. */
function dotorkhMurnuud(
  nukhtsul: ZadargaaniiNukhtsul,
  tuluv: ZadargaaniiTuluv,
  etsegUgugdul: UldegdliinMur,
  achaallaj: boolean,
): Mur[] {
  // The assertions hold because the caller asks for inner rows only when butets.dotor is set.
  const dotor = nukhtsul.butets!.dotor!;
  const { ajillakhGorim } = nukhtsul.params;
  const uldegdeltei = dotorkhUldegdel(nukhtsul, tuluv, etsegUgugdul);
  // Packages are already known from the state, so they never wait here. Lots and serials depend on
  // the balances, and a spinner stands in for them until those come.
  if (dotor !== 'savlagaanuud' && !uldegdeltei && achaallaj) return [{ turul: 'achaalal' }];
  // Entered rows are passed in beside the balances, so that a quantity already given is not judged
  // by the balances alone.
  const murnuud: UldegdliinMur[] =
    dotor === 'savlagaanuud'
      ? tuluv.savlagaanuud
      : duussanMurnuudNemekh(
          uldegdeltei?.[dotor] ?? [],
          oruulsanSavlagaa(tuluv, etsegUgugdul)?.[dotor] ?? [],
          ajillakhGorim,
        );
  // Without a balance for the parent an empty result stays empty; the message below is kept for a
  // parent whose balance did come but lists nothing.
  if (murnuud.length > 0 || !uldegdeltei)
    return murnuud.map((ugugdul, index) => ({ turul: 'dotor', ugugdul, index, etsegUgugdul }));
  const zadgai = ajillakhGorim === 'baraa_savBaglaaTsuvraltai' && zadgaiEsekh(etsegUgugdul);
  return [{ turul: 'text', text: zadgai ? 'Задгай -д цуврал бүртгэхгүй' : OLDSONGUI.tsuvral, dotor: true }];
}

/** Red until the package and what lies under it count the same. */
function dotorkhKhuree(tuluv: ZadargaaniiTuluv, nukhtsul: ZadargaaniiNukhtsul, etseg: UldegdliinMur) {
  const savlagaa = oruulsanSavlagaa(tuluv, etseg);
  const dotor = nukhtsul.butets?.dotor;
  // Null means no border at all: nothing was entered for the package, or there are no lots or
  // serials to compare it with.
  if (!savlagaa || !dotor || dotor === 'savlagaanuud') return null;
  const murnuud: UldegdliinMur[] = savlagaa[dotor] ?? [];
  // A package with a count of 3 over lots of 2 and 1 gets the thin grey border; with the lot of 2
  // alone it gets the red one.
  return tooNiilber(murnuud, (mur) => mur.too) === tooBolgokh(savlagaa.too)
    ? styles.taarsan
    : styles.zuruutei;
}

/**
 * Grows the given array in place and never shortens it, so a row index keeps the same ref from
 * render to render. With 2 refs and 5 rows, 3 are added.
 */
const oruulguudUusgekh = (refs: RefObject<TextInput | null>[], too: number) => {
  while (refs.length < too) refs.push(createRef<TextInput>());
  return refs;
};

/** The rows of the breakdown. Sections and what lies in them are one list, so that only what is seen is drawn. */
export function ZadargaaniiMurnuud({ zadargaa }: { zadargaa: Zadargaa }) {
  const { nukhtsul, tuluv, achaalal, uildluud, neelttei, setNeelttei } = zadargaa;
  const { params, butets } = nukhtsul;
  const { ajillakhGorim, gorim, turuliinKhoch, damjuulakhUtga } = params;
  const { songogdsonBaraa } = damjuulakhUtga;
  const { tooTsugluulakh, savlagaanuud } = tuluv;
  // While a return waits for the customer's holdings the list is taken as empty, which also leads
  // to the spinner further down.
  const jagsaalt = zadargaa.ezemshilKhuleejBaina ? [] : tuluv.jagsaalt;
  const { uldegdelteiMedeelel, uldegdelteiMedeelelSavBaglaatai } = tuluv;
  const tooRefs = oruulguudUusgekh(useRef<RefObject<TextInput | null>[]>([]).current, jagsaalt.length);
  const tsuvraliinRefs = oruulguudUusgekh(useRef<RefObject<TextInput | null>[]>([]).current, jagsaalt.length);
  const achaallaj = achaalal === 'achaallaj';

  const murnuud: Mur[] = [{ turul: 'baraa' }];
  // With rows A and B, only index 0 open and two lots under A, the order is header, A, lot, lot,
  // B.
  jagsaalt.forEach((ugugdul, index) => {
    murnuud.push({ turul: 'deed', ugugdul, index });
    if (butets?.dotor && neelttei.includes(index))
      murnuud.push(...dotorkhMurnuud(nukhtsul, tuluv, ugugdul, achaallaj));
  });
  // A failed loading is told below whatever rows there are, while the spinner and the "not found"
  // text appear only when there are no rows.
  if (achaalal === 'achaalaagui') murnuud.push({ turul: 'text', text: UNSHIJ_CHADSANGUI });
  else if (jagsaalt.length === 0 && butets)
    murnuud.push(achaallaj ? { turul: 'achaalal' } : { turul: 'text', text: OLDSONGUI[butets.mur] });

  // An index past the last row, or an input that is not mounted, is passed over silently.
  const khairtsagDarakh = (index: number) => tooRefs[index]?.current?.focus();
  const savlagaa = (mur: Parameters<typeof savBaglaaZagvar_too>[0]) =>
    savBaglaaZagvar_too(
      mur,
      tooRefs,
      tooTsugluulakh,
      uildluud.settooTsugluulakh,
      uldegdelteiMedeelel,
      uldegdelteiMedeelelSavBaglaatai,
      uildluud.tooUurchlukh_savBaglaa,
      khairtsagDarakh,
      ajillakhGorim,
      gorim,
      savlagaanuud,
    );
  const mushgult = (mur: ZadargaaniiMur) =>
    mushgultZagvar_too(
      mur,
      tooRefs,
      tooTsugluulakh,
      khairtsagDarakh,
      uildluud.tooUurchlukh_mushgult,
      ajillakhGorim,
      gorim,
      uildluud.ognooUurchlukh_mushgult,
      uildluud.tsuvralUurchlukh_tsuvral,
      uildluud.tooUurchlukh_tsuvral,
      uildluud.murUstgakh,
    );

  function deedMur(ugugdul: UldegdliinMur, index: number) {
    const mur: ZadargaaniiMur = {
      ugugdul,
      index,
      turuliinKhoch,
      khairtsagniiUildelAshiglakh: !butets?.dotor,
      buleg: butets?.dotor
        ? {
            neelttei: neelttei.includes(index),
            // Tapping 0 while [0, 1] is open leaves [1]; tapping it again gives [1, 0]. A new
            // array is made each time, as React ignores a state set to the same object.
            darakh: () =>
              setNeelttei(
                neelttei.includes(index) ? neelttei.filter((each) => each !== index) : [...neelttei, index],
              ),
          }
        : undefined,
    };
    if (butets?.savlagaaSongokh)
      return songokhTsuvralZagvar_too(
        { ...mur, songogdsonBaraa },
        tooRefs,
        tsuvraliinRefs,
        tooTsugluulakh,
        khairtsagDarakh,
        uildluud.tooUurchlukh_mushgult,
        ajillakhGorim,
        gorim,
        uildluud.ognooUurchlukh_mushgult,
        uildluud.songokhTsuvralUurchlukh,
      );
    // This also takes the case where butets is null, so a renderer is found for any mode.
    if (butets?.mur !== 'savlagaa') return mushgult(mur);
    const uldegdeltei = uldegdelteiMedeelel?.some((each) => findIndexNukhtsul_savBaglaa(each, ugugdul));
    // The boxes are spread over the serials: these have to be there first.
    const dotorkh = butets.dotor && dotorkhUldegdel(nukhtsul, tuluv, ugugdul);
    // Only a package that has a balance of its own waits for its contents; one missing from the
    // balances has nothing further to come.
    const dotorIreegui = butets.dotor !== null && uldegdeltei && !dotorkh;
    const uldegdelIreegui = !nukhtsul.chuluutei && (!uldegdelteiMedeelel || dotorIreegui);
    // The balance of the package itself counts the boxes of all expiry bands.
    return savlagaa({ ...mur, uldegdelIreegui, uldegdeltei: nukhtsul.mushgultEsekh ? dotorkh : null });
  }

  function dotorMur({ ugugdul, index, etsegUgugdul }: Extract<Mur, { turul: 'dotor' }>) {
    const mur = { ugugdul, index, etsegUgugdul, turuliinKhoch };
    // The border is worked out from the parent, so all lots or serials of one package show the
    // same one.
    if (butets?.dotor !== 'savlagaanuud')
      return mushgult({ ...mur, khevShinj: dotorkhKhuree(tuluv, nukhtsul, etsegUgugdul) });
    const uldegdeltei = dotorkhUldegdel(nukhtsul, tuluv, etsegUgugdul);
    return savlagaa({
      ...mur,
      uldegdeltei: uldegdeltei?.savlagaanuud?.find((each) => findIndexNukhtsul_savBaglaa(each, ugugdul)),
      // A lot that has sold out has no balance to wait for.
      uldegdelIreegui: !nukhtsul.chuluutei && !uldegdeltei && !tegEsekh(etsegUgugdul.uldegdel),
    });
  }

  // For a return sergeekh is undefined unless its loading failed, so pulling down then has no
  // handler.
  return (
    <IkhBieScrollFlatJagsaalt
      jagsaalt={murnuud}
      onRefresh={zadargaa.sergeekh}
      refreshing={zadargaa.sergeejBaina}
      chirjEkhlekh={Keyboard.dismiss}
      renderItem={({ item }) => {
        switch (item.turul) {
          case 'baraa':
            return (
              <SongogdsonBaraaniiMedeelel
                songogdsonBaraa={songogdsonBaraa}
                khairtsagKhevShinj={styles.baraa}
              />
            );
          case 'achaalal':
            return <Achaalal />;
          case 'text':
            return <WEMText text={item.text} style={[styles.text, item.dotor && styles.dotor]} />;
          // Called as a function, not used as a component: it is made anew at each render, and
          // React would take it for another component type and remount the inputs.
          case 'deed':
            return <>{deedMur(item.ugugdul, item.index)}</>;
          case 'dotor':
            return <View style={styles.dotor}>{dotorMur(item)}</View>;
        }
      }}
    />
  );
}

const styles = StyleSheet.create({
  baraa: { padding: ZAI.x2 },
  dotor: { paddingLeft: ZAI.x4 },
  text: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x4 },
  zuruutei: { borderColor: 'red', borderWidth: 1.5 },
  taarsan: { borderColor: 'grey', borderWidth: 0.3 },
});
