/** The buttons that rows uncover when they are swiped. */
import { tegEsekh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { MuriinZuragNer } from '#/zurag/muriinZurag';
import { shaltgaantaiEsekh } from './iconBurduulekh';
import { ustgajBolokhEsekh } from './tovchnuud';
import {
  type BaraaniiUildelMur,
  dundiinShalguur_butsaalt,
  dundiinShalguur_engiin,
  dundiinShalguur_savBaglaaTootsokhgui,
  dundiinShalguur_tavanTurul,
} from './uildliinMur';

/**
 * What a swiped row needs to draw a button; `func` already has its goods and action bound and
 * takes no arguments.
 */
export interface SwipeTovchMur {
  imageUrl: MuriinZuragNer;
  imageWidth: number;
  imageHeight: number;
  func: () => void;
}

type Baraagui = Baraa | null | undefined;
type Uildluud = readonly string[] | null | undefined;
/**
 * The action name comes first. What follows differs from action to action, so the receiver has to
 * know the order for each name.
 */
type Duudagch = (uildel: string, ...murnuud: unknown[]) => void;

const tovch = (imageUrl: MuriinZuragNer, func: () => void, khemjee = 30): SwipeTovchMur => ({
  imageUrl,
  imageWidth: khemjee,
  imageHeight: khemjee,
  func,
});

type Mur = Pick<BaraaniiUildelMur<string>, 'uildel' | 'zurag'>;

/**
 * Keeps the order of the entries. The goods are captured now, and the call is made when the button
 * is pressed.
 */
const murnuudaas = (murnuud: readonly Mur[], baraa: Baraa, duudakh: Duudagch): SwipeTovchMur[] =>
  murnuud.map(({ uildel, zurag }) => tovch(zurag, () => duudakh(uildel, baraa)));

/** The entries, then delete where the list and the mode allow it. */
function ustgakhtai(
  murnuud: readonly Mur[],
  baraa: Baraa,
  zuvshuurugdsunUildluud: Uildluud,
  ajillakhGorim?: AjillakhGorim | null,
): Mur[] {
  // Without a list of permitted actions the row has no buttons at all, not merely no delete.
  if (!zuvshuurugdsunUildluud) return [];
  return ustgajBolokhEsekh({ baraa, zuvshuurugdsunUildluud, ajillakhGorim })
    ? [...murnuud, { uildel: 'baraaUstgakh', zurag: 'delete' }]
    : [...murnuud];
}

export function baraaniiSwipeBurduulekh(
  baraa: Baraa,
  zuvshuurugdsunUildluud: Uildluud,
  duudakh: Duudagch,
  ajillakhGorim?: AjillakhGorim | null,
): SwipeTovchMur[] {
  // False in the mode 'zasakh' and also when nothing is available. Goods with 0 available keep at
  // most the 'khyamdral' and 'uramshuulal' buttons.
  const bugd = ajillakhGorim !== 'zasakh' && !tegEsekh(baraa.bolomjitUldegdel);
  const murnuud = ustgakhtai(dundiinShalguur_engiin(baraa), baraa, zuvshuurugdsunUildluud, ajillakhGorim);
  // The filter runs after delete has been added, so delete goes away too when `bugd` is false.
  return murnuudaas(
    murnuud.filter(({ uildel }) => bugd || uildel === 'khyamdral' || uildel === 'uramshuulal'),
    baraa,
    duudakh,
  );
}

/**
 * Takes no list of permitted actions and so never offers delete. The reasons button comes last and
 * passes the changed line, whereas the other buttons pass `baraa`.
 */
export function baraaniiSwipeBurduulekh_agny(
  baraa: Baraa,
  duudakh: Duudagch,
  uurchlugdsun?: Baraagui,
): SwipeTovchMur[] {
  const tovchnuud = murnuudaas(dundiinShalguur_tavanTurul(baraa, uurchlugdsun), baraa, duudakh);
  if (uurchlugdsun && shaltgaantaiEsekh(uurchlugdsun))
    tovchnuud.push(tovch('triangle', () => duudakh('shaltgaanuud', uurchlugdsun)));
  return tovchnuud;
}

/**
 * Makes a builder from a rule for the entries. The builders differ in that rule alone and share
 * the argument order, the delete button and the empty result without permitted actions.
 */
const shalguuraar =
  (shalguur: typeof dundiinShalguur_tavanTurul) =>
  (
    baraa: Baraa,
    uurchlugdsun: Baraagui,
    zuvshuurugdsunUildluud: Uildluud,
    duudakh: Duudagch,
    ajillakhGorim?: AjillakhGorim | null,
    khyamdralEsekh?: boolean,
  ): SwipeTovchMur[] =>
    murnuudaas(
      ustgakhtai(shalguur(baraa, uurchlugdsun, khyamdralEsekh), baraa, zuvshuurugdsunUildluud, ajillakhGorim),
      baraa,
      duudakh,
    );

export const baraaniiSwipeBurduulekh_agny_bts = shalguuraar(dundiinShalguur_tavanTurul);
/**
 * Same arguments as the builder above, with the entries chosen by the other rule.
 */
export const baraaniiSwipeBurduulekh_butsaakh = shalguuraar(dundiinShalguur_savBaglaaTootsokhgui);

export const baraaniiSwipeBurduulekh_butsaakh_tugeegch = (baraa: Baraa, duudakh: Duudagch) =>
  murnuudaas(dundiinShalguur_butsaalt(baraa), baraa, duudakh);

/**
 * Goods that have packages or `mushgultuud` get no button on the line itself; an empty array
 * counts as having them. Note the order of arguments: `nemelt` goes before the goods.
 */
export const baraaniiSwipeBurduulekh_tugeegch = (baraa: Baraa, duudakh: Duudagch, nemelt?: unknown) =>
  baraa.savlagaanuud || baraa.mushgultuud
    ? []
    : [tovch('minus', () => duudakh('tooBuuruulakh', nemelt, baraa))];

/**
 * Has no condition, so the button is there for every row. The row is the second argument after the
 * action name, between `nemelt1` and `nemelt2`, and has to stay there for 'tooBuuruulakh'.
 */
export const baraaniiSwipeBurduulekh_tugeegch_savBaglaatai_mushgulttei = (
  mur: unknown,
  duudakh: Duudagch,
  nemelt1?: unknown,
  nemelt2?: unknown,
  nemelt3?: unknown,
) => [tovch('minus', () => duudakh('tooBuuruulakh', nemelt1, mur, nemelt2, nemelt3))];

/**
 * Here `duudakh` gets `nemelt` alone, without an action name, unlike the other builders. Both the
 * permission and the packages are required, and a missing permission list gives no button.
 */
export const murshgultuurSwipeBurduulekh = (
  baraa: Baraa,
  nemelt: unknown,
  zuvshuurugdsunUildluud: Uildluud,
  duudakh: (nemelt: unknown) => void,
) =>
  zuvshuurugdsunUildluud?.includes('СавБаглаа') && baraa.savlagaanuud
    ? [tovch('package', () => duudakh(nemelt))]
    : [];

/**
 * Drawn at 50 instead of the default 30.
 */
export const zakhialgiinSwipeBurduulekh = (zakhialga: unknown, duudakh: Duudagch) => [
  tovch('khasakh', () => duudakh('zakhialgaKhasakh', zakhialga), 50),
];

export const zakhialgiinSwipeBurduulekh_Zuun = (zakhialga: unknown, duudakh: Duudagch, nemelt?: unknown) => [
  tovch('delete', () => duudakh('zakhialgaUstgakh', zakhialga, nemelt)),
];
