/** Opens a fetched document on its screen: in the cart, or among a distributor's documents at a customer. */
import { ankhniiTootoiUldegdel } from '#/goods_model/ankhniiBaraa';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { baraaniiButetsTodorkhoilokhFunc } from '#/goods_model/butets';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { khuudasBeldye } from '#/server_client/khuudasBeldye';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { TsugluulakhKhuudasniiParams, TulburiinKhelberSongolt } from '../baraa/tsugluulga/turul';
import type { ZakhialgiinDelgerenguiParams } from '../burtgel/zakhialgiinDelgerengui_jagsaalttai/params';
import type { NukhtsluurUgugdulKharakh } from '../khyanalt/khyanaltNeekh';
import type { KhariltsagchiinSavlagaa, KhurgegdsenBarimt } from './barimtAvya';

const { MiniiSags, ZakhialgiinDelgerengui_jagsaalttai } = APPZAM.UILDLUUD;

/** The payment form of a document as the cart offers it. */
export const barimtiinTulburiinKhelber = ({
  tulburiinKhelber,
}: Pick<BarimtiinMedeelel, 'tulburiinKhelber'>): TulburiinKhelberSongolt[] => [
  { ner: 'Бэлэн', songogdson: negEsekh(tulburiinKhelber) },
  { ner: 'Зээл', songogdson: tegEsekh(tulburiinKhelber) },
];

type SagsniiParams = Pick<
  TsugluulakhKhuudasniiParams,
  | 'ajillakhGorim'
  | 'butsakhKhuudas'
  | 'barimtiinSuuldKhiigdsenUildel'
  | 'nukhtsluurUgugdulKharakh'
  | 'ankhniiUtguud'
  | 'turuliinKhoch'
  | 'khuudasniiNer'
  | 'nemeltMedeelel'
>;

/** A line of an order that is to be edited. A stock of 0 says that it is still to be fetched. */
const uuriinTootoi = (mur: Baraa): Baraa =>
  tooBolgokh(mur.bolomjitUldegdel) === 0
    ? mur
    : { ...mur, bolomjitUldegdel: ankhniiTootoiUldegdel(mur.bolomjitUldegdel, [mur]) };

/**
 * The cart gets the lines to work on, those of an edited order with what it holds in their stock, and a copy of the
 * whole document as it is stored, to compare them with.
 */
export function miniiSagsruuShiljikh({
  tsugluulsanBaraa,
  tulburiinKhelber,
  khargalzakhMedeelel,
  ...params
}: SagsniiParams & {
  tsugluulsanBaraa: Baraa[] | null;
  tulburiinKhelber?: TulburiinKhelberSongolt[];
  khargalzakhMedeelel: BarimtiinMedeelel;
}): void {
  // Only what is sold has a form of payment: counts, returns and transfers hold no stock.
  const zakhialgaZasakhEsekh = params.ajillakhGorim === 'zasakh' && tulburiinKhelber;
  neekh(MiniiSags, {
    damjuulakhUtga: {
      tsugluulsanBaraa:
        zakhialgaZasakhEsekh && tsugluulsanBaraa ? tsugluulsanBaraa.map(uuriinTootoi) : tsugluulsanBaraa,
      ...(tulburiinKhelber && { tulburiinKhelber }),
    },
    khargalzakhMedeelel: structuredClone(khargalzakhMedeelel),
    ...params,
  });
}

const barKoduud = (baraanuud: readonly Baraa[] | null | undefined) =>
  (baraanuud ?? []).map(({ baarKodniiKhoch }) => baarKodniiKhoch);

const zasakhGorim = (barimt: BarimtiinMedeelel, gorim: AjillakhGorim = 'zasakh'): AjillakhGorim =>
  negEsekh(barimt.zasakhBolomjtoiEsekh) ? gorim : 'kharakh';

/** A customer's order, to be edited where the server still allows it. */
export function khariltsagchiinZakhialgiinMedeelelKhariu(
  barimt: BarimtiinMedeelel,
  gorim: AjillakhGorim,
  butsakhKhuudas: string,
): void {
  if (!barimt.baraanuud) return;
  miniiSagsruuShiljikh({
    tsugluulsanBaraa: barimt.baraanuud,
    tulburiinKhelber: barimtiinTulburiinKhelber(barimt),
    khargalzakhMedeelel: barimt,
    ajillakhGorim: zasakhGorim(barimt, gorim),
    ankhniiUtguud: barKoduud(barimt.baraanuud),
    butsakhKhuudas,
  });
}

/** The stock counted at a customer; one without a customer of its own is the visited customer's. */
export function khariltsagchiinToollogoMedeelelKhariu(
  barimt: BarimtiinMedeelel,
  ajillakhGorim: AjillakhGorim,
  butsakhKhuudas: string,
): void {
  if (!barimt.baraanuud) return;
  const khariltsagch = tuluvAvya().zochilsonKhariltsagch;
  miniiSagsruuShiljikh({
    tsugluulsanBaraa: barimt.baraanuud,
    khargalzakhMedeelel: barimt.khariltsagchiinKhoch
      ? barimt
      : {
          ...barimt,
          khariltsagchiinBulgiinKhoch: khariltsagch?.KhariltsagchiinBulgiinKhoch,
          khariltsagchiinKhoch: khariltsagch?.Khoch,
          khariltsagchiinNer: khariltsagch?.Ner,
          khariltsagchiinSuvgiinKhoch: khariltsagch?.KhariltsagchiinSuvgiinKhoch,
        },
    ajillakhGorim,
    ankhniiUtguud: barKoduud(barimt.baraanuud),
    butsakhKhuudas,
  });
}

type TugeegchiinParams = Pick<
  ZakhialgiinDelgerenguiParams,
  'butsakhKhuudas' | 'tsesneesIruulsenBarimtiinKhoch' | 'nukhtsluurUgugdulKharakh'
>;

/** What was delivered or taken back already can only be corrected; a list without a filter only shows. */
function tugeegchiinGorim(tsesneesEsekh: boolean, shuulttei: boolean): AjillakhGorim {
  const { khandakhErkh, zochilsonKhariltsagch: khariltsagch, songogdsonTsesniiNer } = tuluvAvya();
  if (khandakhErkh?.buleg !== 'Tugeegch') return 'kheviin';
  if (!tsesneesEsekh && !shuulttei) return 'kharakh';
  const tuluvuud: Partial<Record<string, number>> = {
    [tsesniiKhoch.BUTSAALT_AVAKH]: khariltsagch?.ButsaalttaiEsekh,
    [tsesniiKhoch.ZAKHIALGA_KHURGEKH]: khariltsagch?.ZakhialgataiEsekh,
    [tsesniiKhoch.BUTSAALT_SAVLAGAA]: khariltsagch?.SavlagaataiEsekh,
  };
  return Number(tuluvuud[songogdsonTsesniiNer]) === 2 ? 'zasakh' : 'kheviin';
}

/** A distributor's document, opened from the customer's menu or from a list, with the kind of every line stamped on it. */
export async function tugeegch_khariuFunc(
  tsesneesEsekh: boolean,
  barimt: BarimtiinMedeelel,
  params: TugeegchiinParams = {},
): Promise<void> {
  if (!barimt.baraanuud?.length) return;
  const ajillakhGorim = tugeegchiinGorim(tsesneesEsekh, params.nukhtsluurUgugdulKharakh != null);
  const baraanuud = await Promise.all(
    barimt.baraanuud.map((baraa) => baraaniiButetsTodorkhoilokhFunc({ ...baraa }, false, false)),
  );
  const khargalzakhMedeelel = { ...barimt, baraanuud };
  await khuudasBeldye(ZakhialgiinDelgerengui_jagsaalttai);
  neekh(ZakhialgiinDelgerengui_jagsaalttai, { khargalzakhMedeelel, ajillakhGorim, ...params });
}

/** The packages that a customer gives back, as a document that holds nothing else. */
export function khariltsagchiinButsaaltSavBaglaaniiBarimtuudKhariu(
  savlagaanuud: KhariltsagchiinSavlagaa[] | null,
): void {
  if (savlagaanuud) tugeegch_khariuFunc(true, { baraanuud: savlagaanuud as unknown as Baraa[] });
}

interface JagsaaltaasNeesen {
  /** What was last done with the document, as the list showed it; "Amjilttai" means delivered. */
  suuliinUildel?: string | null;
  /** The row of the list. */
  mur?: { khurgegdekhOgnoo?: string | null } | null;
  nukhtsluurUgugdulKharakh?: NukhtsluurUgugdulKharakh | null;
}

const khurgegdsenEsekh = (barimt: BarimtiinMedeelel | KhurgegdsenBarimt): barimt is KhurgegdsenBarimt =>
  'barimt' in barimt;

/** A sale. What was delivered is shown with its lots and serials, everything else in the cart. */
export function barimtiinMedeelelDuudyaKhariu(
  khariu: BarimtiinMedeelel | KhurgegdsenBarimt,
  butsakhKhuudas: string | undefined,
  {
    suuliinUildel,
    mur,
    nukhtsluurUgugdulKharakh,
    uildel,
    tulbur,
  }: JagsaaltaasNeesen & {
    /** The operation to open it under. */
    uildel?: TsesniiNer;
    /** How much was paid by bank and in cash. */
    tulbur?: { dansaar?: Too | null; belneer?: Too | null };
  } = {},
): void {
  const busad = { butsakhKhuudas, barimtiinSuuldKhiigdsenUildel: suuliinUildel, nukhtsluurUgugdulKharakh };
  if (khurgegdsenEsekh(khariu)) {
    const { barimt, mushgultuud, tsuvraluud } = structuredClone(khariu);
    if (!barimt) return;
    tuluvUgukh({ songogdsonTsesniiNer: uildel ?? tsesniiKhoch.ZAKHIALGA_KHURGEKH });
    if (mur) barimt.dakhinKhevlekhOgnoo = mur.khurgegdekhOgnoo?.split(' ')[0];
    neekh(ZakhialgiinDelgerengui_jagsaalttai, {
      khargalzakhMedeelel: barimt,
      mushgultiinJagsaalt: [...(mushgultuud ?? []), ...(tsuvraluud ?? [])],
      zadargaa: { mushgultuud, tsuvraluud },
      ajillakhGorim: 'kharakh',
      tsesneesIruulsenBarimtiinKhoch: null,
      ...busad,
    });
    return;
  }
  tuluvUgukh({ songogdsonTsesniiNer: uildel ?? tsesniiKhoch.ZAKHIALGA_AVAKH });
  miniiSagsruuShiljikh({
    tsugluulsanBaraa: khariu.baraanuud ?? null,
    tulburiinKhelber: barimtiinTulburiinKhelber(khariu),
    khargalzakhMedeelel: { ...khariu, ...tulbur },
    ajillakhGorim: nukhtsluurUgugdulKharakh ? zasakhGorim(khariu) : 'kharakh',
    ...busad,
  });
}

/** A return. */
export function butsaaltiinMedeelelDuudyaKhariu(
  barimt: BarimtiinMedeelel,
  butsakhKhuudas: string | undefined,
  { suuliinUildel, mur, nukhtsluurUgugdulKharakh }: JagsaaltaasNeesen = {},
): void {
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  const avsanEsekh = suuliinUildel === 'Amjilttai' && buleg === 'Tugeegch';
  tuluvUgukh({
    songogdsonTsesniiNer: avsanEsekh ? tsesniiKhoch.BUTSAALT_AVAKH : tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  });
  miniiSagsruuShiljikh({
    tsugluulsanBaraa: barimt.jagsaaltiinBaraanuud ?? [],
    khargalzakhMedeelel:
      avsanEsekh && mur && !barimt.barimtiinOgnoo
        ? { ...barimt, barimtiinOgnoo: mur.khurgegdekhOgnoo }
        : barimt,
    ajillakhGorim: buleg === 'KhudaldaaniiTuluulugch' ? zasakhGorim(barimt) : 'kharakh',
    butsakhKhuudas,
    barimtiinSuuldKhiigdsenUildel: suuliinUildel,
    nukhtsluurUgugdulKharakh,
  });
}
