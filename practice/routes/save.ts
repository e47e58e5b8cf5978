import { changeCustomer, customerOf } from '../data/customers';
import type { Line } from '../data/documents';
import { isLoaded } from '../data/loadings';
import { toPrepare } from '../data/onTheWay';
import { addsUp, price, priceDelivery, priceReturn } from '../data/pricing';
import { dayFromToday } from '../data/stock';
import { loadingCode } from '../data/vehicles';
import { type Body, bodyOf, type Handler, Refusal } from '../types';
import { stores } from './documents';
import { registerNewcomer } from './registrations';

interface Promotion {
  olgolt?: Line[] | null;
}

/** What a priced document keeps of its pricing, by the names it has there. */
const PRICED = [
  'khyamdralUramshuulalShalgakhEsekh',
  'tuluvluguutEsekh',
  'nkhatTootsokhEsekh',
  'niitDun',
  'niitKhyamdral',
  'tulukhDun',
  'niitNuat',
  'dungiinKhyamdral',
  'matritsiinMedeelel',
  'uramshuulluud',
  'dungiinUramshuulal',
  'niitUramshuulaldUgsunBaraaniiToo',
  'mushgultteiOlgoltuud',
  'kuponiiMedeelel',
  'ugluguusKhaakhDun',
  'ankhniiUgluguusKhaakhDun',
  'butsaaltiinDun',
  'belneer',
  'dansaar',
  'khurgekhOgnoo',
];
export const pricedFields = (body: Body) =>
  Object.fromEntries(PRICED.map((field) => [field, body[field] ?? null]));

/** Goods given on top, which are no lines of the document. */
export const giftsOf = ({ uramshuulluud, dungiinUramshuulal }: Body): Line[] =>
  [...((uramshuulluud as Promotion[] | null) ?? []), dungiinUramshuulal as Promotion | null]
    .flatMap((promotion) => promotion?.olgolt ?? [])
    .filter(({ too }) => Number(too) > 0)
    .map((gift) => ({ ...gift, too: Number(gift.too) }));

export const payment = (body: Body) => (Number(body.tulburiinKhelber) === 0 ? 0 : 1);

export const refuseWrong = (body: Body) => {
  if (!addsUp(body)) throw new Refusal('Баримтын төлөх дүн зөрүүтэй байна');
};

const prices =
  (how: (document: Body) => Body): Handler =>
  (request) => {
    const body = bodyOf(request);
    if (!(body.baraanuud as unknown[] | undefined)?.length) throw new Refusal('Баримтад бараа алга байна');
    return how(body);
  };

export const routes: Record<string, Handler> = {
  'zmstg/fex/khtzshya': prices(price),
  'zmstg/fex/bbumandtyo': prices(priceReturn),
  'zmstg/fex/ttkhbkhbshya': prices(priceDelivery),

  /** An order: planned ones go on to be delivered, the others wait for the sales manager. */
  'zmstg/fex/khtzkhya': (request) => {
    const body = bodyOf(request);
    refuseWrong(body);
    if (body.shineKhariltsagch)
      registerNewcomer(body.shineKhariltsagch as Body, request.employee.salbariinKhoch);
    if (body.khariltsagchiinKhoch && !customerOf(body.khariltsagchiinKhoch))
      throw new Refusal('Харилцагч олдсонгүй');
    const planned = Number(body.tuluvluguutEsekh ?? 1) === 1;
    const day = String(body.khurgekhOgnoo ?? body.khurgegdekhOgnoo ?? dayFromToday(0));
    // What employees ask for themselves has no customer: it would stay in the van of a distributor who can log in.
    const tour = loadingCode(day, body.khariltsagchiinKhoch ? 1 : 4);
    // For one that comes after the tour was loaded the transport manager finds another.
    const loading = planned && !isLoaded(tour) ? tour : null;
    const answer = stores(() => ({
      type: String(body.barimtiinTurul),
      kind: 'Borluulalt',
      queue: loading ? 'TmsZBToo' : planned ? 'TmsTBToo' : 'zakhialgiinToo',
      progress: planned ? 'TugeeltiinManager' : 'BorluulaltiinManager',
      day,
      loading,
      payment: payment(body),
      gifts: giftsOf(body),
      row: pricedFields(body),
    }))(request);
    if (body.khariltsagchiinKhoch)
      changeCustomer(String(body.khariltsagchiinKhoch), { ZakhialgaAvsanEsekh: 1 });
    return answer;
  },

  'zmstg/fex/shbtmkhaya': (request) => {
    const body = bodyOf(request);
    refuseWrong(body);
    const bySalesManager = request.employee.buleg === 'BorluulaltiinManager';
    stores(() => ({
      type: String(body.barimtiinTurul),
      kind: 'Borluulalt',
      from: (body.aguulakhiinKhoch as string) || null,
      payment: payment(body),
      gifts: giftsOf(body),
      row: pricedFields(body),
      // What the sales manager has sold the storekeeper still has to issue.
      ...(bySalesManager && {
        queue: 'ShuudBorluulaltiinToo',
        progress: 'AguulakhiinNyarav',
        lines: toPrepare(body.baraanuud, body.aguulakhiinKhoch),
      }),
    }))(request);
    return {
      aldaa: '',
      qrKod: `QR-${Date.now()}`,
      ddtd: String(Date.now()),
      sugalaa: 'AB 12345678',
      urDun: 'Amjilttai',
    };
  },
  'zmstg/fex/nshkhshkhaya': stores((body) => ({
    type: String(body.barimtiinTurul),
    queue: 'ShiljiltKhudulguunGargakh',
    progress: 'AguulakhiinNyarav',
    from: (body.aguulakhiinKhoch as string) ?? null,
    to: (body.orlogodokhAguulakhiinKhoch as string) ?? null,
    lines: toPrepare(body.baraanuud, body.aguulakhiinKhoch),
  })),
  bts_tugeegchiinBaraaAvakhKhuseltKhadgalya: stores(() => ({
    type: 'MashiniiBorluulalt',
    kind: 'BaraaniiKhuselt',
    queue: 'mashiniiBorluulalt',
    progress: 'BorluulaltiinManager',
  })),
  bts_oronNutgiinBaraaAvakhKhuseltKhadgalya: stores(() => ({
    type: 'OronNutag',
    kind: 'BaraaniiKhuselt',
    queue: 'OronNutgiinToo',
    progress: 'TugeeltiinManager',
  })),
};
