/*
 * Shows a customer's full record and takes corrections to his place and bank accounts. The place
 * is changed in the customer data, while corrected accounts are kept here and from then on replace
 * the derived ones.
 */
import { changeCustomer, photoOf, placeOf } from '../data/customers';
import { perRun } from '../state';
import { type Body, bodyOf, type Handler, Refusal } from '../types';
import { known } from './customerVisits';

interface Account {
  khoch: string;
  bankniiKhoch: string;
  bankniiDansniiDugaar: string;
  ustgajBuiEsekh: 0 | 1;
  shineMur?: boolean;
}

/** What has been corrected in this run, by customer. */
const corrected = perRun(() => new Map<string, Account[]>());

/** Every third customer has no account. */
function accountsOf(code: string): Account[] {
  // Built from the last four characters of the code: 0013 gives 5000000013.
  const number = `5000${code.slice(-4).padStart(6, '0')}`;
  const first = {
    khoch: `${code}_01_${number}`,
    bankniiKhoch: '01',
    bankniiNer: 'Зоос банк А',
    bankniiDansniiDugaar: number,
    khariltsagchiinKhoch: code,
    ustgajBuiEsekh: 0 as const,
  };
  // A corrected list wins even when it is empty, so a customer whose accounts were all removed
  // stays without. Otherwise 0012 has none, as 12 divides by 3, and 0013 has one.
  return corrected().get(code) ?? (Number(code.slice(-4)) % 3 === 0 ? [] : [first]);
}

export const routes: Record<string, Handler> = {
  /** The whole record of a customer; the body is his code. */
  bts_khariltsagchiinMedeelelAvya: ({ body }) => {
    const customer = known(body);
    // A latitude of 0 stands for no known place; both coordinates are then sent as null.
    const { latitude, longitude } = placeOf(customer);
    const number = Number(customer.code.slice(-4));
    return {
      khoch: customer.code,
      ner: customer.name,
      burtgeliinDugaar: customer.registration,
      turliinKhoch: '01',
      turliinNer: 'Хүнсний дэлгүүр',
      nuatTulugchEsekh: customer.vatPayer ? 1 : 0,
      nuatuusChuluulugdsunEsekh: customer.vatFree ? 1 : 0,
      borluulaltiinKhelber: number % 2,
      alkocholZardagEsekh: number % 2,
      talbainKhemjee: '15-60 m2',
      kassinToo: '1',
      khariltsagchiinBulgiinKhoch: customer.group,
      khariltsagchiinSuvgiinKhoch: customer.channel,
      tolgoiBaiguullagaEsekh: 0,
      albanKhayag: customer.address,
      khurgeltiinKhayag: customer.address,
      utas: customer.phone,
      email: null,
      zurgiinZam: photoOf(customer.code),
      urgurug: latitude === 0 ? null : String(latitude),
      urtrag: latitude === 0 ? null : String(longitude),
      bankniiDansnuud: accountsOf(customer.code),
    };
  },

  /** The same record with another place or other accounts. */
  bts_khariltsagchiinTsegTokhiruulya: (request) => {
    const { khoch, urgurug, urtrag, bankniiDansnuud } = bodyOf(request) as Body & {
      bankniiDansnuud: Account[];
    };
    const { code } = known(khoch);
    // A missing coordinate becomes NaN because Number(null) would be 0, and two of those would be
    // refused as a wrong place.
    const [latitude, longitude] = [Number(urgurug ?? Number.NaN), Number(urtrag ?? Number.NaN)];
    if (latitude === 0 && longitude === 0) throw new Refusal('Байршил буруу байна');
    // Deleted accounts go first, so a deleted one doesn't count as a duplicate of its replacement.
    const accounts = bankniiDansnuud.filter(({ ustgajBuiEsekh }) => ustgajBuiEsekh === 0);
    if (new Set(accounts.map((each) => each.khoch)).size < accounts.length)
      throw new Refusal('Данс давхардсан байна');
    // NaN is falsy, so a request without a place changes only the accounts. The refusals all come
    // before this point.
    if (latitude) changeCustomer(code, { Urgurug: latitude, Urtrag: longitude });
    // Replaces the whole list. The shineMur mark is dropped and does not come back with the
    // record.
    corrected().set(
      code,
      accounts.map(({ shineMur, ...each }) => each),
    );
    return 'Amjilttai';
  },
};
