/** The buttons of goods rows and of the document rows of transport managers. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tegEsekh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { iconTurluurKharuulakh } from '#/khuudas/bureldekhuunKheseg';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { MuriinZuragNer } from '#/zurag/muriinZurag';
import { DuguiTovch, type Duudagch, ugugduliinIconZagvar, ugugduliinZagvar } from './duguiTovch';
import { shaltgaantaiEsekh } from './iconBurduulekh';
import { baraaniiTovchnuud, type MuriinTovch, ustgakhTovchnuud, zakhialgaZasakhTuluv } from './tovchnuud';

type MuriinTovchniiUildel = MuriinTovch['uildel'];

/**
 * The Record type demands an entry for each action, so a new action in `MuriinTovch` won't compile
 * until it has an icon and a colour. The last two hex digits are the opacity: 30 is 48 of 255,
 * about 19 percent.
 */
const MURIIN_TOVCH: Record<MuriinTovchniiUildel, { zurag: MuriinZuragNer; ungu: string }> = {
  shaltgaanuud: { zurag: 'triangle', ungu: '#ff786030' },
  khyamdral: { zurag: 'ulbar-discount', ungu: '#f7a30030' },
  uramshuulal: { zurag: 'tsenkher-tag', ungu: '#2780eb30' },
  baraaUstgakh: { zurag: 'delete', ungu: '#e8364330' },
};

/**
 * The type parameter ties the action to the callback, so a callback that knows one action can be
 * passed for that action's button.
 */
function tovchZurya<K extends MuriinTovchniiUildel>(
  uildel: K,
  baraa: Baraa,
  tsonkhNeekh: Duudagch<K, Baraa> | null | undefined,
) {
  const { zurag, ungu } = MURIIN_TOVCH[uildel];
  return ugugduliinZagvar(zurag, uildel, ungu, tsonkhNeekh, baraa);
}

type TsonkhNeegch = Duudagch<MuriinTovchniiUildel, Baraa> | null | undefined;

/**
 * Returns null for no buttons, so that the row doesn't get an empty container. Each entry brings
 * its own goods, which may differ from the row's: the press passes on the `baraa` of the entry.
 */
export function tovchnuudZurya(tovchnuud: readonly MuriinTovch[], tsonkhNeekh: TsonkhNeegch) {
  if (tovchnuud.length === 0) return null;
  return (
    <View style={styles.mur}>
      {tovchnuud.map(({ uildel, baraa }) => tovchZurya(uildel, baraa, tsonkhNeekh))}
    </View>
  );
}

/**
 * Turns a rule that lists the buttons into a function that draws them. The drawing functions take
 * their values by position, and the rule gets them by name in one object.
 */
const baraaniiTovch =
  (tovchnuudOlokh: typeof baraaniiTovchnuud) =>
  (
    baraa: Baraa,
    zuvshuurugdsunUildluud: readonly string[] | null | undefined,
    tsonkhNeekh: TsonkhNeegch,
    ajillakhGorim?: AjillakhGorim | null,
    uurchlugdsun?: Baraa | null,
  ): ReactNode =>
    tovchnuudZurya(
      tovchnuudOlokh({ baraa, zuvshuurugdsunUildluud, ajillakhGorim, uurchlugdsun }),
      tsonkhNeekh,
    );

export const baraaniiTovchBurduulekh = baraaniiTovch(baraaniiTovchnuud);
/**
 * The same drawing with another rule, which has to fit the type of `baraaniiTovchnuud`.
 */
export const baraaniiTovchBurduulekh_ustgakh = baraaniiTovch(ustgakhTovchnuud);

/** The reasons of a document line. */
export const baraaniiTovchBurduulekh_shiidverlekh = (
  baraa: Baraa,
  tsonkhNeekh?: Duudagch<'shaltgaanuud', Baraa> | null,
): ReactNode => (shaltgaantaiEsekh(baraa) ? tovchZurya('shaltgaanuud', baraa, tsonkhNeekh) : null);

/**
 * The keys are the values that `zakhialgaZasakhTuluv` can give, so they must be changed together.
 * `ar` is the colour of `ungu` with an opacity added.
 */
export const TUGELTIIN_TOVCH = {
  nogoon: { ar: '#34e93959', temdeg: 'checkcircle', ungu: '#34e939' },
  ulaan: { ar: '#e934405c', temdeg: 'exclamationcircle', ungu: '#e93440' },
} as const;

/**
 * Takes what was left at the warehouse off the customers' orders.
 *
 * @param uurchlugdsun holds the issued quantity and the changes, where they are kept apart from the line
 */
export function zakhialgaZasakhTovch(
  baraa: Baraa,
  uurchlugdsun: Pick<Baraa, 'gargasanToo' | 'uurchlultuud'>,
  tsonkhNeekh?: Duudagch<'khariltsagchiinZakhialgaZasakh', Baraa> | null,
): ReactNode {
  // The state decides both whether there is a button and which colour and mark it has; without a
  // state nothing is drawn.
  const tuluv = zakhialgaZasakhTuluv(baraa, uurchlugdsun);
  if (!tuluv) return null;
  const { ar, temdeg, ungu } = TUGELTIIN_TOVCH[tuluv];
  // The button is drawn even without a callback, and a press then does nothing.
  return (
    <DuguiTovch
      uildel="khariltsagchiinZakhialgaZasakh"
      ungu={ar}
      khemjee={45}
      darakh={() => tsonkhNeekh?.('khariltsagchiinZakhialgaZasakh', baraa)}
      temdeg={iconTurluurKharuulakh('AntDesign', temdeg, ungu, 18)}
    >
      {iconTurluurKharuulakh('Ionicons', 'people', '#303030', 25)}
    </DuguiTovch>
  );
}

/**
 * The line stands in for both arguments, because here the issued quantity and the changes are on
 * the line itself.
 */
export const baraaniiTovchBurduulekh_aguulakhaasTug = (
  baraa: Baraa,
  tsonkhNeekh?: Duudagch<'khariltsagchiinZakhialgaZasakh', Baraa> | null,
): ReactNode => zakhialgaZasakhTovch(baraa, baraa, tsonkhNeekh);

type BarimtiinUildel = 'zakhKharakh' | 'zakhArkhivlakh' | 'zakhTsutslakh';

/**
 * Archive and cancel share a colour and are told apart by their icons.
 */
const BARIMTIIN_TOVCH: Record<BarimtiinUildel, { icon: string; ungu: string }> = {
  zakhKharakh: { icon: 'info', ungu: '#fbc321' },
  zakhArkhivlakh: { icon: 'archive', ungu: '#e93440' },
  zakhTsutslakh: { icon: 'delete', ungu: '#e93440' },
};

/**
 * Draws the actions in the order given and doesn't judge whether they suit the document; that is
 * up to the caller.
 */
export function barimtiinTovchnuudZurya<T>(
  uildluud: readonly BarimtiinUildel[],
  barimt: T,
  tsonkhNeekh: Duudagch<BarimtiinUildel, T> | null | undefined,
) {
  return (
    <View style={styles.mur}>
      {uildluud.map((uildel) => {
        const { icon, ungu } = BARIMTIIN_TOVCH[uildel];
        return ugugduliinIconZagvar(icon, uildel, null, tsonkhNeekh, barimt, 35, ungu);
      })}
    </View>
  );
}

/** The documents of a transport manager: view, and archive or cancel. */
export function tmsTovchBurduulekh<T>(
  barimt: T,
  tsonkhNeekh?: Duudagch<BarimtiinUildel, T> | null,
  turuliinKhoch?: string | null,
): ReactNode {
  // 'ButsaaltiinToo' gives view and cancel, 'KhurgeltiinBorluulalt' gives view alone. Any other
  // kind, a missing one included, gives view and archive.
  const uildluud: BarimtiinUildel[] = ['zakhKharakh'];
  if (turuliinKhoch === 'ButsaaltiinToo') uildluud.push('zakhTsutslakh');
  else if (turuliinKhoch !== 'KhurgeltiinBorluulalt') uildluud.push('zakhArkhivlakh');
  return barimtiinTovchnuudZurya(uildluud, barimt, tsonkhNeekh);
}

/**
 * The order here is the order on the screen. `as const` keeps the action names as literals, from
 * which the callback's type is built.
 */
const BAGTSIIN_TOVCH = [
  { uildel: 'bagtsUstgakh', zurag: 'delete2', khemjee: 25 },
  { uildel: 'bagtsBeltgekh', zurag: 'box', khemjee: 28 },
  { uildel: 'bagtsiinMedeelelKharakh', zurag: 'info', khemjee: 30 },
] as const;

/** A bundle can be deleted once none of it is left. */
export function bagtsTovchBurduulekh<T extends { bolomjitUldegdel?: Too | null }>(
  bagts: T,
  uldegdliinShuult: string,
  tsonkhNeekh?: Duudagch<(typeof BAGTSIIN_TOVCH)[number]['uildel'], T> | null,
): ReactNode {
  // Under 'Үлдэгдэлгүй' the filter itself is taken as proof and the balance isn't looked at. Under
  // 'Бүгд' the balance decides: a bundle at 0 gets three buttons, one with 5 left gets two. Any
  // other filter hides delete.
  const ustgakhEsekh =
    uldegdliinShuult === 'Үлдэгдэлгүй' || (uldegdliinShuult === 'Бүгд' && tegEsekh(bagts.bolomjitUldegdel));
  return (
    <View style={styles.mur}>
      {BAGTSIIN_TOVCH.filter(({ uildel }) => ustgakhEsekh || uildel !== 'bagtsUstgakh').map(
        ({ uildel, zurag, khemjee }) => ugugduliinZagvar(zurag, uildel, null, tsonkhNeekh, bagts, khemjee),
      )}
    </View>
  );
}

/**
 * Shared by the goods, document and bundle buttons, so a change here moves all three.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center' },
});
