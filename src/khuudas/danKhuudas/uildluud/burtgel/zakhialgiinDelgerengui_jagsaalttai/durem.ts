/** What the distributor's document shows and offers, and how the changes get into it. */
import {
  findIndexNukhtsul_baraaniiMur,
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh } from '#/goods_model/baraaniiTurul';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BuuruulakhGorim, ShaltgaanSongokhTurulParams } from '#/goods_model/khuudasNeekh';
import { tegEsekh, tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { Baraa, BaraaniiMushgult, BaraaniiTurul, Savlagaa } from '#/goods_model/turul';
import type { BarimtiinMurProps, BarimtiinTsonkhNeegch } from '#/goods_rows/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { type Mur, SHIIDEGDEEGUI } from './buuruulalt';

export type TovchniiTurul = NonNullable<BarimtiinMurProps['undsenUildluud']['tovchniiTurul']>;

/** What was delivered already is sent anew. */
export const khuudasniiGorim = (gorim: AjillakhGorim | null | undefined): AjillakhGorim =>
  gorim === 'zasakh' ? 'ilgeekh' : (gorim ?? 'kheviin');

export const khuudasniiGarchig = (gorim: AjillakhGorim, uildel: string): string =>
  gorim === 'kharakh' ? 'Хүргэгдсэн захиалга' : uildel || 'Захиалгын дэлгэрэнгүй';

const gargasanEsekh = ({ ankhniiGargasanToo }: Savlagaa | BaraaniiMushgult): boolean =>
  tooBolgokh(ankhniiGargasanToo) > 0;

/** The lines of the screen. Of an order only what was issued to the distributor is there to hand over. */
export function jagsaaltBeldekh(baraanuud: readonly Baraa[], uildel: string): Baraa[] {
  // Quantities are typed into the lines of a return.
  if (uildel !== tsesniiKhoch.ZAKHIALGA_KHURGEKH) return structuredClone(baraanuud) as Baraa[];
  return baraanuud.map((baraa) => {
    const { savlagaanuud, mushgultuud } = baraa;
    switch (baraaniiTurulAvakh(baraa).baraaniiTurul) {
      case 'baraa_savBaglaa':
      case 'baraa_engiin_savBaglaa':
        return { ...baraa, savlagaanuud: savlagaanuud?.filter(gargasanEsekh) };
      case 'baraa_duusakhKhugatsaa':
        return { ...baraa, mushgultuud: mushgultuud?.filter(gargasanEsekh) };
      case 'baraa_duusakhKhugatsaa_savBaglaa':
        return {
          ...baraa,
          mushgultuud: mushgultuud?.filter(gargasanEsekh).map((mushgult) => ({
            ...mushgult,
            savlagaanuud: mushgult.savlagaanuud?.filter(gargasanEsekh),
          })),
        };
      default:
        return { ...baraa };
    }
  });
}

const tentsuu = (a: unknown, b: unknown): boolean => tooBolgokh(a) === tooBolgokh(b);

const shiidegdeeguiEsekh = ({ uurchlugdsunUramshuulliinToo, savlagaanuud, mushgultuud }: Mur): boolean =>
  uurchlugdsunUramshuulliinToo === SHIIDEGDEEGUI ||
  [...(savlagaanuud ?? []), ...(mushgultuud ?? [])].some(shiidegdeeguiEsekh);

/**
 * The server has to price the document again before this changed line is handed over.
 * @param barimtiinMur the line as it was priced last
 */
function shalguulakhEsekh(mur: Baraa, barimtiinMur: Baraa): boolean {
  const { uurchlugdsunZakhialgiinToo: zakhialga, uurchlugdsunUramshuulliinToo: beleg } = mur;
  if (shiidegdeeguiEsekh(mur)) return true;
  // Gifts that were given up can't be had back without asking.
  if (tooBolgokh(beleg) > tooBolgokh(barimtiinMur.uurchlugdsunUramshuulliinToo)) return true;
  if (mur.ankhnii_uurchlugdsunUramshuulliinToo != null)
    return !tentsuu(mur.ankhnii_uurchlugdsunZakhialgiinToo, zakhialga);
  if (mur.umnukhToo == null) return mur.gargasanToo != null;
  return !tentsuu(barimtiinMur.uurchlugdsunZakhialgiinToo, zakhialga);
}

/** Go on, have the server price the changes first, or give the delivery up: nothing of it is left. */
export function tovchKharuulakhShalguur(
  uurchlultteiBaraanuud: readonly Baraa[],
  jagsaalt: readonly Baraa[],
): TovchniiTurul {
  const uldeegui = (baraa: Baraa): boolean =>
    tegEsekh(
      (uurchlultteiBaraanuud.find((mur) => findIndexNukhtsul_baraaniiMur(mur, baraa)) ?? baraa).gargasanToo,
    );
  if (jagsaalt.length > 0 && jagsaalt.every(uldeegui)) return 'amjiltgui';
  const shalguulakh = uurchlultteiBaraanuud.some((mur) =>
    shalguulakhEsekh(mur, jagsaalt.find((baraa) => findIndexNukhtsul_baraaniiMur(baraa, mur)) ?? mur),
  );
  return shalguulakh ? 'uurchlulttei' : 'urgeljluulekh';
}

const BUURUULAKH_GORIM: { [T in BaraaniiTurul]?: BuuruulakhGorim } = {
  baraa_engiin: 'baraaniiShaltgaan',
  baraa_duusakhOgnoo: 'baraaniiShaltgaan',
  baraa_engiin_savBaglaa: 'savBaglaaniiShaltgaan',
  baraa_savBaglaa: 'savBaglaaniiShaltgaan',
  baraa_duusakhKhugatsaa: 'duusakhKhugatsaaniiShaltgaan',
  baraa_duusakhKhugatsaa_savBaglaa: 'duusakhKhugatsaaSavBaglaataiShaltgaan',
};

type Neelt = Parameters<BarimtiinTsonkhNeegch>;

/** What is reduced, for the choice of the side: the row's line, or the package or band whose button was tapped. */
export function buuruulakhUgugdul(
  uurchlugdsun: Neelt[1],
  baraa: Baraa,
  savlagaa?: Neelt[3],
  mushgult?: Neelt[4],
): Omit<ShaltgaanSongokhTurulParams, 'shaltgaanKhadgalakh' | 'etsegKhuudas' | 'gorim'> {
  const songogdson = uurchlugdsun ?? baraa;
  const { baraaniiTurul } = baraaniiTurulAvakh(baraa);
  const ajillakhGorim: BuuruulakhGorim = (baraaniiTurul && BUURUULAKH_GORIM[baraaniiTurul]) || '';
  const undsen = { songogdsonBaraa: songogdson, etsegBaraa: baraa, ajillakhGorim };
  // Without `umnukhToo`, as for packages and bands, every change is priced anew.
  if (ajillakhGorim === 'baraaniiShaltgaan')
    return { ...undsen, songogdsonBaraa: { ...songogdson, umnukhToo: songogdson.gargasanToo } };
  const uurchlugdsunMushgult =
    mushgult &&
    uurchlugdsun?.mushgultuud?.find((each) => findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(each, mushgult));
  const ezen = mushgult ? uurchlugdsunMushgult : uurchlugdsun;
  const etsegUgugdul = savlagaa ?? mushgult;
  return {
    ...undsen,
    etsegUgugdul,
    songogdsonUgugdul: savlagaa
      ? (ezen?.savlagaanuud?.find((each) => findIndexNukhtsul_savBaglaa(each, savlagaa)) ?? savlagaa)
      : (uurchlugdsunMushgult ?? etsegUgugdul),
    etsegUgugdul_mushgult: mushgult,
  };
}

/** The document's lines with what was changed of them: copies. */
export const uurchlultNegtgekh = (
  jagsaalt: readonly Baraa[],
  uurchlultteiBaraanuud: readonly Baraa[],
): Baraa[] =>
  jagsaalt.map((baraa) => {
    const uurchlugdsun = uurchlultteiBaraanuud.find((mur) => findIndexNukhtsul_baraaniiMur(mur, baraa));
    if (!uurchlugdsun) return structuredClone(baraa);
    const { savlagaanuud, mushgultuud, gargakhToo, borluulakhToo, butsaakhToo } = uurchlugdsun;
    const baigaa = { savlagaanuud, mushgultuud, gargakhToo, borluulakhToo, butsaakhToo };
    return structuredClone({
      ...baraa,
      ...Object.fromEntries(Object.entries(baigaa).filter(([, utga]) => utga != null)),
      gargasanToo: tooBolgokh(uurchlugdsun.gargasanToo),
      shaltgaanuud: uurchlugdsun.shaltgaanuud,
      uurchlugdsunZakhialgiinToo: uurchlugdsun.uurchlugdsunZakhialgiinToo,
      uurchlugdsunUramshuulliinToo: uurchlugdsun.uurchlugdsunUramshuulliinToo,
      niitDun: uurchlugdsun.niitDun,
    });
  });

const shiidegdeeguigTeglekh = (mur: Savlagaa | BaraaniiMushgult): void => {
  if (mur.uurchlugdsunUramshuulliinToo === SHIIDEGDEEGUI) mur.uurchlugdsunUramshuulliinToo = 0;
  mur.savlagaanuud?.forEach(shiidegdeeguigTeglekh);
};

/** The same lines as the server prices them: it works the open gifts out, up to what the order leaves room for. */
export function shalguulakhBaraanuud(
  jagsaalt: readonly Baraa[],
  uurchlultteiBaraanuud: readonly Baraa[],
): Baraa[] {
  const baraanuud = uurchlultNegtgekh(jagsaalt, uurchlultteiBaraanuud);
  for (const baraa of baraanuud) {
    if (!uurchlultteiBaraanuud.some((mur) => findIndexNukhtsul_baraaniiMur(mur, baraa))) continue;
    baraa.savlagaanuud?.forEach(shiidegdeeguigTeglekh);
    baraa.mushgultuud?.forEach(shiidegdeeguigTeglekh);
    baraa.uurchlugdsunZakhialgiinToo = tooBolgokh(baraa.uurchlugdsunZakhialgiinToo);
    baraa.uurchlugdsunUramshuulliinToo = tooBolgokh(baraa.uurchlugdsunUramshuulliinToo);
    if (baraa.ankhniiUramshuulliinToo == null) continue;
    const khasagdakh = tooNemekh(
      baraa.uurchlugdsunZakhialgiinToo,
      baraa.ankhniiUramshuulliinToo,
      baraa.butsaakhToo,
      baraa.borluulakhToo,
    );
    const bolomjit = tooNemekh(baraa.nuurniiZakhialgiinToo, -khasagdakh);
    if (bolomjit >= 0) baraa.bolomjitUramshuulliinToo = bolomjit;
  }
  return baraanuud;
}

/** What is taken back of a return line: less than announced comes without full packages. */
export function butsaasanTooBichikh(baraa: Baraa, too: number, irsenBaraa: Baraa | undefined): void {
  baraa.butsaasanToo = too;
  baraa.niitDun = tooNemekh(uneBolgokh(baraa.negjUne) * too);
  const dutuu = tooBolgokh(baraa.butsaakhToo) > too;
  baraa.savlagaanuud?.forEach((savlagaa, i) => {
    savlagaa.too = dutuu ? 0 : (irsenBaraa?.savlagaanuud?.[i]?.too ?? savlagaa.too);
  });
}
