/** From the cart to the save screen: what must be right first, which coupon may be used, and what is handed over. */
import { undsenUneerDunAvya, uneteiEsekh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import { negEsekh, tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import { uldegdelLimitAvya } from '#/goods_model/tulburiinNukhtsul';
import type { Baraa, Too } from '#/goods_model/turul';
import { formatNumber } from '#/server_client/too';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { KuponiiMedeelel } from '#/server_client/turul';
import type { KhadgalsanZadargaa } from '../../burtgel/zakhialgiinDelgerengui_jagsaalttai/params';
import { damjuulakhParams } from '../../useKhadgalsanParams';
import { ijilKupon } from '../kuponTsonkh/durem';
import type {
  KhadgalakhBichsen,
  TsugluulakhKhuudasniiParams,
  TsugluulgiinTuluv,
  TulburiinKhelberSongolt,
} from '../tsugluulga/turul';
import { zeeleerEsekh } from './tulburiinKhelber';

export interface BurtgelKhadgalakhParams extends TsugluulakhKhuudasniiParams {
  /** The goods picked for the money of the amount promotion. */
  uramshuulal_damjuulakhUtga?: { tsugluulsanBaraa_uramshuulal?: Baraa[] | null } | null;
  /** What is applied to the document: a coupon, the offset of what the company owes the customer, or neither. */
  kuponiiMedeelel?: KuponiiMedeelel | null;
  ugluguusKhaakhDun?: Too | null;
  /** The edited document as it is stored, for the way back, when it is saved without the coupon or offset it had. */
  kupontoiBarimt?: BarimtiinMedeelel | null;
  /** The lots and serials that a delivered document was stored with. */
  zadargaa?: KhadgalsanZadargaa | null;
  /** Gets what was typed when the user goes back to a distributor's document, which keeps its own params. */
  bichsenButsaakh?: (bichsen: KhadgalakhBichsen) => void;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/burtgelKhadgalakh': BurtgelKhadgalakhParams;
  }
}

/** Why the cart can't go on yet; null when it can. */
export function tatgalzakhShaltgaan(
  tsugluulsanBaraa: readonly Baraa[],
  params: TsugluulakhKhuudasniiParams,
): string | null {
  if (tsugluulsanBaraa.length === 0) return 'Бараа сонгоно уу!';
  const limit = uldegdelLimitAvya(params);
  if (limit !== null && limit < undsenUneerDunAvya(tsugluulsanBaraa))
    return `Тухайн захиалгийн нийт дүн зээлийн лимитээс ( ${formatNumber(limit)}₮ ) хэтэрч болохгүй!`;
  if (tuluvAvya().songogdsonTsesniiNer !== tsesniiKhoch.BUSAD_ORLOGO) return null;
  const unegui = tsugluulsanBaraa.find(
    ({ negjUne, uurchilsunUne }) => !uneteiEsekh(negjUne) && !uneteiEsekh(uurchilsunUne),
  );
  return unegui ? `"${unegui.baarKodniiBoginoNer ?? ''}" барааны өртгөө оруулна уу уу!` : null;
}

/** Goods moved as supplies leave without a price. */
export function uneNuukhEsekh(): boolean {
  const { songogdsonTsesniiNer: uildel, ekhlelMedeelel } = tuluvAvya();
  const uildelTaarsan = uildel === tsesniiKhoch.BUSAD_ZARLAGA || uildel === tsesniiKhoch.KHUDULGUUN;
  return uildelTaarsan && negEsekh(ekhlelMedeelel?.khangamjEsekh);
}

export interface KuponiiSanal {
  kuponuud: KuponiiMedeelel[];
  ugluguusKhaakhDun: Too | null;
}

/** What the customer may use for this document; null when there is nothing to ask. */
export function kuponiiSanalAvya(
  { ajillakhGorim, khargalzakhMedeelel: barimt }: TsugluulakhKhuudasniiParams,
  tulburiinKhelber: readonly TulburiinKhelberSongolt[],
): KuponiiSanal | null {
  const { khandakhErkh, songogdsonTsesniiNer, kuponiiMedeelel, ugluguusKhaakhDun } = tuluvAvya();
  const vanBorluulaltEsekh =
    khandakhErkh?.buleg === 'AmbaariinTugeegch' &&
    songogdsonTsesniiNer === tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG;
  if (!vanBorluulaltEsekh && !khtUildelEsekh(tsesniiKhoch.ZAKHIALGA_AVAKH)) return null;
  // A document that is only viewed keeps what it has.
  if (ajillakhGorim === 'kharakh' || tegEsekh(barimt?.zasakhBolomjtoiEsekh)) return null;

  const bukhKuponuud = [...((kuponiiMedeelel ?? []) as KuponiiMedeelel[])];
  // The server no longer lists a coupon that is used up, also when this very order has used it.
  const barimtiinKupon = ajillakhGorim === 'zasakh' ? barimt?.kuponiiMedeelel : null;
  if (barimtiinKupon && !bukhKuponuud.some((kupon) => ijilKupon(kupon, barimtiinKupon)))
    bukhKuponuud.push(barimtiinKupon);
  const kuponuud = zeeleerEsekh(tulburiinKhelber)
    ? bukhKuponuud.filter((kupon) => tegEsekh(kupon.tulburiinKhelber))
    : bukhKuponuud;
  if (kuponuud.length === 0 && !tooBolgokh(ugluguusKhaakhDun)) return null;
  const dun = ajillakhGorim === 'zasakh' ? barimt?.ankhniiUgluguusKhaakhDun : ugluguusKhaakhDun;
  // The customer's offset came after the order that is edited: it has nothing to choose from and nothing to give up.
  const ashiglasanEsekh = barimt?.kuponiiMedeelel || tooBolgokh(barimt?.ugluguusKhaakhDun);
  if (kuponuud.length === 0 && !tooBolgokh(dun) && !ashiglasanEsekh) return null;
  return { kuponuud, ugluguusKhaakhDun: tooBolgokh(dun) ? dun! : null };
}

/** The edited document without the coupon or offset it had: what they took off is due again. */
function kupongui(barimt: BarimtiinMedeelel): BarimtiinMedeelel {
  const khasagdsan = barimt.kuponiiMedeelel
    ? barimt.kuponiiMedeelel.ashiglajBolokhDun
    : barimt.ugluguusKhaakhDun;
  return {
    ...structuredClone(barimt),
    tulukhDun: tooNiilber([barimt.tulukhDun, khasagdsan], (dun) => dun),
    kuponiiMedeelel: null,
    ugluguusKhaakhDun: null,
  };
}

/** The answer to the offer; at most one of the two is set. */
export interface KuponiiSongolt {
  kupon?: KuponiiMedeelel | null;
  ugluguusKhaakhDun?: Too | null;
}

/** What the save screen is opened with. `songolt` is null when the user wants nothing of what was offered. */
export function burtgelKhadgalakhParams(
  params: TsugluulakhKhuudasniiParams,
  tuluv: TsugluulgiinTuluv,
  tulburiinKhelber: TulburiinKhelberSongolt[],
  songolt: KuponiiSongolt | null = {},
): BurtgelKhadgalakhParams {
  const damjuulakh = damjuulakhParams(params, tuluv);
  const barimt = damjuulakh.khargalzakhMedeelel;
  // On credit its cash-only coupon is lost, also when there is nothing to choose in its place.
  const beleneerKupontoi =
    zeeleerEsekh(tulburiinKhelber) && negEsekh(barimt?.kuponiiMedeelel?.tulburiinKhelber);
  const kuponguiBolgokhEsekh =
    !!barimt &&
    (songolt === null || beleneerKupontoi) &&
    params.ajillakhGorim === 'zasakh' &&
    tuluvAvya().khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch';
  return {
    ...damjuulakh,
    damjuulakhUtga: { ...damjuulakh.damjuulakhUtga, tulburiinKhelber },
    khargalzakhMedeelel: kuponguiBolgokhEsekh ? kupongui(barimt) : barimt,
    kupontoiBarimt: kuponguiBolgokhEsekh ? barimt : null,
    kuponiiMedeelel: songolt?.ugluguusKhaakhDun == null ? (songolt?.kupon ?? null) : null,
    ugluguusKhaakhDun: songolt?.ugluguusKhaakhDun ?? null,
    turuliinKhoch: params.turuliinKhoch ?? null,
    khuudasniiNer: params.khuudasniiNer ?? null,
  };
}
