/** Which server list the goods come from, by operation and working group, and what it is asked. */
import type { Observable } from 'rxjs';
import { ankhniiBaraaOlokh, ankhniiTootoiUldegdel } from '#/goods_model/ankhniiBaraa';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import type { Baraa } from '#/goods_model/turul';
import { sse_get_kholbolt } from '#/khuudas/bureldekhuunKheseg';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import {
  baraaniiJagsaaltAvya_observable,
  jagsaaltAsuuya,
  jagsaaltaasKhaikh,
  zamdAsuulgaNemekh,
} from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg, EkhlelMedeelel, Esekh } from '#/server_client/turul';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';
import type { BaraaniiShuult } from './shuult';

const { BARAA } = KHOLBOKHZAM.JAGSAALT;
/**
 * These operations depart from the general list: some have a list of their own, others change the
 * discount, warehouse, branch or supply value of the query.
 */
const {
  BAGTS_ZAKHIALAKH,
  BUSAD_ORLOGO,
  BUSAD_ZARLAGA,
  BUTSAALTIIN_KHUSELT,
  KHANGAMJ_AVAKH_KHUSELT,
  KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH,
  KHUDULGUUN,
  KHUDULGUUN_TUGEEGCH_AGUULAKH,
} = tsesniiKhoch;

type Buleg = AjillakhBuleg | null | undefined;

/** A request of goods from another branch. */
export const salbarKhoorondiinKhuseltEsekh = (ajillakhBuleg: Buleg): boolean =>
  ajillakhBuleg === 'AguulakhiinNyarav_khuselt' ||
  ajillakhBuleg === 'BorluulaltiinManager_khuselt' ||
  ajillakhBuleg === 'OronNutgiinNyarav_khuselt';

/**
 * Reads the shared state at the time of the call, so the answer follows the operation selected at
 * that moment and must not be stored at module level.
 */
const uildelEsekh = (...nerssuud: TsesniiNer[]): boolean =>
  nerssuud.some((ner) => ner === tuluvAvya().songogdsonTsesniiNer);

/** A start value of the operation as text. */
export function ekhlelUtga(talbar: keyof EkhlelMedeelel): string {
  // Null and undefined, or start values that are absent altogether, become an empty text. Zero and
  // false are kept and come out as '0' and 'false'.
  const utga = tuluvAvya().ekhlelMedeelel?.[talbar];
  return utga === null || utga === undefined ? '' : String(utga);
}

const nyaravManagerEsekh = (ajillakhBuleg: Buleg): boolean =>
  ajillakhBuleg === 'AguulakhiinNyarav' || ajillakhBuleg === 'BorluulaltiinManager';

/** Whether the server works out discounts: where goods are sold, and in stock documents when it was asked for. */
function khyamdralShalgakhEsekh(ajillakhBuleg: Buleg): boolean {
  // These operations go without discounts for every group. The check has to come before the
  // manager's rule below, or a KHUDULGUUN with khyamdUramshTootsokh set would ask for them.
  if (uildelEsekh(KHANGAMJ_AVAKH_KHUSELT, BUTSAALTIIN_KHUSELT, BAGTS_ZAKHIALAKH, KHUDULGUUN)) return false;
  if (ajillakhBuleg === 'AguulakhiinNyarav' && uildelEsekh(BUSAD_ORLOGO, BUSAD_ZARLAGA)) return false;
  // Compared strictly with true, so a missing setting counts as no.
  if (nyaravManagerEsekh(ajillakhBuleg)) return tuluvAvya().ekhlelMedeelel?.khyamdUramshTootsokh === true;
  // The remaining groups, an unknown or null one included, get discounts by default.
  return ajillakhBuleg !== 'AmbaariinTugeegch_khuselt';
}

/**
 * The operation decides before the group does: a manager in KHUDULGUUN gets zarlagdakhAguulakh and
 * not the own aguulakhiinKhoch. Groups without a warehouse rule send an empty text.
 */
function aguulakhiinKhoch(ajillakhBuleg: Buleg, { shuukhAguulakh }: BaraaniiShuult): string {
  if (uildelEsekh(KHUDULGUUN)) return ekhlelUtga('zarlagdakhAguulakh');
  // Bundles take the warehouse chosen in the filter; with none chosen the code is empty.
  if (uildelEsekh(BAGTS_ZAKHIALAKH)) return shuukhAguulakh?.AGUULAKHIINKHOCH ?? '';
  return nyaravManagerEsekh(ajillakhBuleg) ? ekhlelUtga('aguulakhiinKhoch') : '';
}

function salbariinKhoch(ajillakhBuleg: Buleg): string | undefined {
  // Bundles use the branch of the user's permissions even for a stock keeper or manager, whose
  // other operations take it from the start values. Without permissions in the state the result is
  // undefined.
  if (uildelEsekh(BAGTS_ZAKHIALAKH) || !nyaravManagerEsekh(ajillakhBuleg))
    return tuluvAvya().khandakhErkh?.salbariinKhoch;
  return ekhlelUtga(uildelEsekh(KHUDULGUUN) ? 'zarlagdakhSalbar' : 'salbariinKhoch');
}

function khangamjEsekh(shuult: BaraaniiShuult): Esekh {
  // A start value outranks both the operation and the filter, so a 0 set there wins even in
  // KHANGAMJ_AVAKH_KHUSELT. Number() lets a text such as '1.0000' count as 1; other values than 1
  // give 0.
  const utga = tuluvAvya().ekhlelMedeelel?.khangamjEsekh;
  if (utga !== null && utga !== undefined) return Number(utga) === 1 ? 1 : 0;
  return uildelEsekh(KHANGAMJ_AVAKH_KHUSELT) ? 1 : shuult.khangamjEsekh;
}

/** One page of the goods list. */
export function jagsaaltiinUilchilgeeDuudya(
  khuudas: Khuudas<BaraaniiShuult>,
  ajillakhBuleg: Buleg,
  magadlalEsekh: boolean,
): Observable<unknown> {
  // The branches below run from the special lists to the general one and the first match returns,
  // so an operation with its own list never reaches the group checks.
  const { khuudasniiKhemjee, khuudasniiDugaar, khaikhUtga, nemeltNukhtsul: shuult } = khuudas;
  const { zochilsonKhariltsagch, ekhlelMedeelel } = tuluvAvya();
  // The chosen group or category under the names that the server query uses; for all goods it is
  // 'baraa' with an empty text.
  const songolt = { songoltiinTurul: shuult.shuukhNukhtsul.turul, songoltuud: shuult.shuukhNukhtsul.utga };
  const asuulga = { khuudasniiKhemjee, khuudasniiDugaar, khaikhUtga };

  // This list is asked without page number, page size or filter. The search text goes to
  // jagsaaltaasKhaikh instead, together with the row fields to be searched.
  if (uildelEsekh(KHUDULGUUN_TUGEEGCH_AGUULAKH))
    return jagsaaltaasKhaikh<Baraa>(
      ekhlelUtga('uldegdelKharakhTuluv') === 'savlagaa'
        ? jagsaaltAsuuya(BARAA.Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH_SAVLAGAA, { barimtiinKhoch: '' })
        : jagsaaltAsuuya(BARAA.Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH, ekhlelMedeelel),
      khaikhUtga,
      (mur) => [
        mur.baarKodniiKhoch,
        mur.baarKodniiNer,
        mur.baarKodniiBoginoNer,
        mur.savlagaaniiKhoch,
        mur.savlagaaniiNer,
        mur.savlagaaniiTsuvral,
      ],
    );

  if (uildelEsekh(KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH))
    return jagsaaltAsuuya(BARAA.Undsen_KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH, {
      ...asuulga,
      khariltsagchiinKhoch: zochilsonKhariltsagch?.Khoch ?? '',
      ...songolt,
    });

  // The query travels in the address here, so zamdAsuulgaNemekh has to encode the values. Note
  // that salbariinKhoch is filled from orlogdokhSalbar, unlike in the general list, and
  // zarSalbariinKhoch from zarlagdakhSalbar.
  if (salbarKhoorondiinKhuseltEsekh(ajillakhBuleg))
    return sse_get_kholbolt(
      zamdAsuulgaNemekh(BARAA.Undsen_BTSbaNYA_Khuselt, {
        ...asuulga,
        salbariinKhoch: ekhlelUtga('orlogdokhSalbar'),
        zarSalbariinKhoch: ekhlelUtga('zarlagdakhSalbar'),
        aguulakhiinKhoch: ekhlelUtga('songogdsonAguulakh'),
        ...songolt,
      }),
    );

  // The switches go out as 1 or 0, while khyamdralShalgakhEsekh stays a boolean. Inside shalguur
  // the page size must follow the spread: for AmbaariinTugeegch_tugeekh a requested 20 is then
  // replaced by 50.
  return baraaniiJagsaaltAvya_observable({
    zochilsonKhariltsagch,
    shalguur: {
      ...asuulga,
      khuudasniiKhemjee: ajillakhBuleg === 'AmbaariinTugeegch_tugeekh' ? 50 : khuudasniiKhemjee,
    },
    uneAvakhEsekh: true,
    magadlalEsekh: magadlalEsekh ? 1 : 0,
    erembelelt: shuult.erembelelt ? 'Magadlal' : 'Ner',
    uldegdelguiBaraaAvakhEsekh: shuult.uldegdelguiBaraaAvakhEsekh ? 1 : 0,
    khyamdralShalgakhEsekh: khyamdralShalgakhEsekh(ajillakhBuleg),
    barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg }),
    aguulakhiinKhoch: aguulakhiinKhoch(ajillakhBuleg, shuult),
    salbariinKhoch: salbariinKhoch(ajillakhBuleg),
    ...songolt,
    khangamjEsekh: khangamjEsekh(shuult),
    zuvkhunKhyamdralUramshuulaltaiEsekh: shuult.zuvkhunKhyamdralUramshuulaltaiEsekh ? 1 : 0,
  });
}

/** The rows of the goods list, while a document is edited with what its own line of the same goods holds. */
export function zasakhBarimtiinToogNemekh(
  murnuud: Baraa[],
  { ajillakhGorim, khargalzakhMedeelel }: TsugluulakhKhuudasniiParams,
): Baraa[] {
  // Outside editing the same array is returned, not a copy.
  if (ajillakhGorim !== 'zasakh') return murnuud;
  return murnuud.map((mur) => {
    // The quantity in the document already left the available stock, so it is added back: 12
    // available and '24.0000' in the document give 36. A matching row is copied and not changed in
    // place; a row without a match is passed on as it is, also when the document has no lines.
    const khadgalsan = ankhniiBaraaOlokh(mur, khargalzakhMedeelel?.baraanuud ?? []);
    return khadgalsan
      ? { ...mur, bolomjitUldegdel: ankhniiTootoiUldegdel(mur.bolomjitUldegdel, [khadgalsan]) }
      : mur;
  });
}
