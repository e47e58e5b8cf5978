/** Further icon rows over the same tags and marks. */
import { negEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { MuriinZuragNer } from '#/zurag/muriinZurag';
import { iconuudZurya, JIJIG_ICON, shaltgaantaiEsekh, TOM_ICON } from './iconBurduulekh';
import { type IcontoiTemdeg, SAVLAGAA_KHUGATSAANII_TEMDEGUUD, temdgeerIconuud } from './muriinIcon';
import {
  type BaraaniiUildelMur,
  dundiinShalguur_butsaalt,
  dundiinShalguur_engiin,
  dundiinShalguur_savBaglaaTootsokhgui,
  dundiinShalguur_tavanTurul,
} from './uildliinMur';

type Baraagui = Baraa | null | undefined;
type TavanTurul = typeof dundiinShalguur_tavanTurul;

const temdgeer = (
  murnuud: BaraaniiUildelMur[],
  khemjee = JIJIG_ICON,
  temdeguud: readonly IcontoiTemdeg[] = SAVLAGAA_KHUGATSAANII_TEMDEGUUD,
) => iconuudZurya(temdgeerIconuud(murnuud, temdeguud), khemjee);

export const baraaniiIconBurduulekh = (baraa: Baraa) =>
  temdgeer(dundiinShalguur_engiin(baraa), JIJIG_ICON, [
    'khyamdral',
    'uramshuulal',
    'savBaglaa',
    'savBaglaaAnkhaaruulga',
    'duusakhKhugatsaa',
    'duusakhKhugatsaaAnkhaaruulga',
  ]);

export const agnyIcon = (tavanTurul: TavanTurul) => (baraa: Baraa, uurchlugdsun?: Baraagui) => {
  const iconuud = temdgeerIconuud(tavanTurul(baraa, uurchlugdsun), SAVLAGAA_KHUGATSAANII_TEMDEGUUD);
  if (uurchlugdsun && shaltgaantaiEsekh(uurchlugdsun)) iconuud.push('triangle');
  return iconuudZurya(iconuud, JIJIG_ICON);
};
export const baraaniiIconBurduulekh_agny = agnyIcon(dundiinShalguur_tavanTurul);

export const agnyBtsIcon =
  (tavanTurul: TavanTurul) => (baraa: Baraa, uurchlugdsun?: Baraagui, khyamdralEsekh?: boolean) =>
    temdgeer(tavanTurul(baraa, uurchlugdsun, khyamdralEsekh));
export const baraaniiIconBurduulekh_agny_bts = agnyBtsIcon(dundiinShalguur_tavanTurul);

export const baraaniiIconBurduulekh_butsaakh = (baraa: Baraa, uurchlugdsun?: Baraagui) =>
  temdgeer(dundiinShalguur_savBaglaaTootsokhgui(baraa, uurchlugdsun), TOM_ICON, [
    ...SAVLAGAA_KHUGATSAANII_TEMDEGUUD,
    'baraa_tsuvral',
    'baraa_tsuvralAnkhaaruulga',
  ]);

export const baraaniiIconBurduulekh_butsaakh_tugeegch = (baraa: Baraa) =>
  temdgeer(dundiinShalguur_butsaalt(baraa));

/** What the line holds, and whether reasons were given anywhere in it. */
export function baraaniiIconBurduulekh_tugeegch(baraa: Baraa, uurchlugdsun?: Baraagui) {
  const iconuud: MuriinZuragNer[] = [];
  if (baraa.savlagaanuud || baraa.mushgultuud?.some((m) => m.savlagaanuud?.length)) iconuud.push('package');
  if (baraa.mushgultuud) iconuud.push('hourglass_nogoon');
  const mur = uurchlugdsun ?? baraa;
  if (shaltgaantaiEsekh(mur) || (!mur.savlagaanuud?.length && mur.mushgultuud?.some(shaltgaantaiEsekh)))
    iconuud.push('triangle');
  return iconuudZurya(iconuud, TOM_ICON);
}

/** Whether a difference between planned and issued quantity has been taken off the customers' orders. */
export const baraaniiIconBurduulekh_aguulkhaasTug = (baraa: Baraa, uurchlugdsun?: Baraagui) =>
  tooBolgokh(baraa.gargakhToo) === tooBolgokh(baraa.gargasanToo)
    ? null
    : iconuudZurya([uurchlugdsun?.uurchlultuud ? 'triangle_shiidsen' : 'triangle'], JIJIG_ICON);

export function baraaniiIconBurduulekhKhuuchin(
  baraa: Baraa,
  zuvshuurugdsunUildluud?: readonly string[] | null,
) {
  const iconuud: [uildel: string, baigaa: unknown, icon: MuriinZuragNer][] = [
    ['ХямдралУрамшуулал', negEsekh(baraa.khyamdraltaiEsekh), 'ulbar-discount'],
    ['ХямдралУрамшуулал', negEsekh(baraa.uramshuulaltaiEsekh), 'tsenkher-tag'],
    ['СавБаглаа', baraa.savlagaanuud?.length, 'package'],
    ['ДуусахХугацаа', baraa.mushgultuud, 'hourglass_nogoon'],
  ];
  return iconuudZurya(
    iconuud
      .filter(([uildel, baigaa]) => baigaa && zuvshuurugdsunUildluud?.includes(uildel))
      .map(([, , icon]) => icon),
    JIJIG_ICON,
  );
}

export const murshgultuurIconBurduulekh = (baraa: Baraa, zuvshuurugdsunUildluud?: readonly string[] | null) =>
  iconuudZurya(
    zuvshuurugdsunUildluud?.includes('СавБаглаа') && baraa.savlagaanuud ? ['package'] : [],
    JIJIG_ICON,
  );
