/** What must be right before a document is saved: each rule answers why not, or null. */
import type { BarimtiinMedeelel, DungiinUramshuulal, Uramshuulal } from '#/goods_model/barimt';
import { negEsekh, tooBolgokh, tooNemekh } from '#/goods_model/too';
import { ashiglasanTooKharuulakh } from '#/goods_model/uramshuulal';
import { shalgaltKiikh } from '#/server_client/shalguur';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Nukhtsul } from './nukhtsul';
import { matritsiinTuluv, type TulburiinKhuvaalt } from './uneTootsoo';

const KHUGATSAA_SONGOKH = 'Урамшууллын барааны дуусах хугацааг сонгоно уу!';

/** The gifts of these come out of the seller's own stock: he says of which date. */
const belegiinKhugatsaaSongokhEsekh = ({ ajillakhBuleg, uildel }: Nukhtsul): boolean =>
  ajillakhBuleg === 'AmbaariinTugeegch_tugeekh' ||
  (ajillakhBuleg === 'AguulakhiinNyarav' && uildel === tsesniiKhoch.SHUUD_BORLUULALT);

const dunteiEsekh = (uramshuulal: DungiinUramshuulal): boolean =>
  tooBolgokh(uramshuulal.uramshuulliinDun) !== 0;
/** Goods are picked for it; gift sets have neither an amount nor a percentage. */
export const dungeerOlgokhEsekh = (uramshuulal: DungiinUramshuulal): boolean =>
  dunteiEsekh(uramshuulal) || tooBolgokh(uramshuulal.uramshuulliinKhuvi) !== 0;

function khugatsaaSongoogui(
  barimt: BarimtiinMedeelel,
  uramshuulal: Uramshuulal,
  tooteiMurnuud: boolean,
): boolean {
  const khugatsaatai = uramshuulal.olgolt?.some(
    ({ duusakhKhugatsaataiEsekh, too }) =>
      negEsekh(duusakhKhugatsaataiEsekh) && (!tooteiMurnuud || tooBolgokh(too) > 0),
  );
  const songogdson = (barimt.mushgultteiOlgoltuud ?? []) as { uramshuulliinKhoch?: string | null }[];
  return (
    !!khugatsaatai && !songogdson.some(({ uramshuulliinKhoch }) => uramshuulliinKhoch === uramshuulal.khoch)
  );
}

function dungiinUramshuulalShalgakh(barimt: BarimtiinMedeelel, nukhtsul: Nukhtsul): string | null {
  const uramshuulal = barimt.dungiinUramshuulal;
  if (!uramshuulal) return null;
  const davtamj = tooBolgokh(uramshuulal.davtamj);
  const olgolt = uramshuulal.olgolt ?? [];
  if (!dungeerOlgokhEsekh(uramshuulal) && davtamj !== 0 && olgolt.length > 1)
    return ashiglasanTooKharuulakh(olgolt).olgosonDavtamj === davtamj
      ? null
      : 'Баримтын урамшууллыг сонгоно уу!';
  if (olgolt.length > 0) {
    // Sets that can't be chosen have no dates to choose either.
    const songokhBolomjtoi = davtamj !== 0 || dunteiEsekh(uramshuulal);
    return songokhBolomjtoi &&
      belegiinKhugatsaaSongokhEsekh(nukhtsul) &&
      khugatsaaSongoogui(barimt, uramshuulal, false)
      ? KHUGATSAA_SONGOKH
      : null;
  }
  // A van sale has no picker for them; a pick of nothing leaves an amount of 0.
  const baraaSongokh =
    davtamj !== 0 && dunteiEsekh(uramshuulal) && nukhtsul.ajillakhBuleg !== 'AmbaariinTugeegch_tugeekh';
  return baraaSongokh ? 'Дүнгийн урамшуулалд бараа сонгоно уу!' : null;
}

/** Offers of a priced document that still wait for a choice. */
export function songoltShalgakh(barimt: BarimtiinMedeelel, nukhtsul: Nukhtsul): string | null {
  // A matrix for undiscounted goods has nothing to choose where there are none.
  if (barimt.matritsiinMedeelel?.songogdsonKhuvi == null && matritsiinTuluv(barimt) !== 'matritsgui')
    return 'Матрицийн хувь сонгоно уу!';
  if (tooBolgokh(barimt.niitUramshuulaldUgsunBaraaniiToo) === -1) return 'Урамшууллын бараа сонгоно уу!';
  const shaltgaan = dungiinUramshuulalShalgakh(barimt, nukhtsul);
  if (shaltgaan || !belegiinKhugatsaaSongokhEsekh(nukhtsul)) return shaltgaan;
  return barimt.uramshuulluud?.some((uramshuulal) => khugatsaaSongoogui(barimt, uramshuulal, true))
    ? KHUGATSAA_SONGOKH
    : null;
}

/** A distributor takes the money, and sends the e-receipt to a phone. */
export function tugeegchiinShalgalt(
  barimt: BarimtiinMedeelel,
  khuvaalt: TulburiinKhuvaalt,
  utas: string,
): string | null {
  const zuruu = tooNemekh(khuvaalt.belneer, khuvaalt.dansaar, -tooBolgokh(barimt.tulukhDun));
  if (negEsekh(barimt.tulburiinKhelber) && zuruu !== 0) return 'Төлөх дүн зөрүүтэй байна!';
  if (!negEsekh(tuluvAvya().operatorTokhirgooKhiisenEsekh)) return null;
  if (!utas.trim()) return 'Баримт илгээх харилцагчийн утасны дугаар бөглөнө үү!';
  return shalgaltKiikh(utas, 'utas') === 'error'
    ? 'Баримт илгээх харилцагчийн утасны дугаарыг зөв бөглөнө үү!'
    : null;
}
