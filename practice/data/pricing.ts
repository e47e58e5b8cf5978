import { type Customer, customerOf } from './customers';
import type { Line } from './documents';
import { goodsOf } from './goods';

type Fields = Record<string, unknown>;

const round = (amount: number) => Math.round(amount * 100) / 100;
const sum = <T>(rows: T[], value: (row: T) => number) =>
  round(rows.reduce((all, row) => all + value(row), 0));

const LINE_DISCOUNT = {
  khoch: 'KH-05',
  bagtsiinNer: 'Улирлын хямдрал',
  tailbar: 'Сонгосон бараанд',
  percent: 5,
};

/** Short-dated pieces are discounted by their band, others by their goods. */
function priceLine(line: Line, discounts: boolean): Line {
  const { negjUne, too } = line;
  const bands = (line.mushgultuud as Fields[] | null | undefined)?.filter(
    (band) => band.duusakhKhugatsaa != null,
  );
  const base = { ...line, khyamdarsanUne: negjUne, khyamdral: 0, khyamdraliinMedeelel: null };
  const goods = goodsOf(line.baarKodniiKhoch);
  if (!discounts) return { ...base, niitDun: round(negjUne * too) };
  if (goods?.banded && bands?.length) {
    const priced = bands.map((band): Fields & { khyamdraliinDun: number } => {
      const off = (negjUne * Number(band.khuvi ?? 0)) / 100;
      return {
        ...band,
        khyamdarsanUne: round(negjUne - off),
        khyamdraliinDun: round(off * Number(band.too ?? 0)),
      };
    });
    const off = sum(priced, ({ khyamdraliinDun }) => khyamdraliinDun);
    if (off === 0) return { ...base, mushgultuud: priced, niitDun: round(negjUne * too) };
    return {
      ...base,
      mushgultuud: priced,
      mushgultiinKhyamdralEsekh: true,
      khyamdral: off / too,
      khyamdarsanUne: negjUne - off / too,
      khyamdraliinMedeelel: { khoch: 'KH-M', bagtsiinNer: 'Хугацааны хямдрал', khyamdrakhKhuvi: null },
      niitDun: round(negjUne * too - off),
    };
  }
  if (!goods?.discounted) return { ...base, niitDun: round(negjUne * too) };
  const { percent, ...discount } = LINE_DISCOUNT;
  const off = round((negjUne * percent) / 100);
  return {
    ...base,
    khyamdral: off,
    khyamdarsanUne: round(negjUne - off),
    khyamdraliinMedeelel: { ...discount, khyamdrakhKhuvi: percent },
    niitDun: round((negjUne - off) * too),
  };
}

/** Ten of them bring one more. */
function gifts(lines: Line[]) {
  return lines.flatMap((line) => {
    const sets = Math.floor(line.too / 10);
    if (!goodsOf(line.baarKodniiKhoch)?.promoted || sets === 0) return [];
    const gift = { ...line, savlagaanuud: null, mushgultuud: null, tsuvraluud: null, bagtsiinDugaar: 0 };
    return [
      {
        khoch: `UR-${line.baarKodniiKhoch}`,
        bagtsiinNer: '10 авбал 1 нэмж өгнө',
        tailbar: 'Сагсны 10 ширхэг тутамд',
        davtamj: sets,
        olgolt: [{ ...gift, olgokhToo: 1, too: sets }],
      },
    ];
  });
}

/** Who buys to sell on pays less for the whole document. */
const documentDiscount = (customer: Customer | undefined, total: number) =>
  customer?.channel === 'Бөөний'
    ? {
        bagtsiinNer: 'Бөөний хямдрал',
        tailbar: 'Бүх баримтад',
        arga: 'Үндсэн дүнгээс',
        khyamdrakhKhuvi: 3,
        khyamdral: round(total * 0.03),
        tootssonDun: total,
      }
    : null;

/** The document as the check answers it. What a coupon or an offset takes off is worked out on the phone. */
export function price(document: Fields): Fields {
  const discounts = Number(document.khyamdralUramshuulalShalgakhEsekh ?? 1) === 1;
  const lines = (document.baraanuud as Line[]).map((line) =>
    priceLine({ ...line, too: Number(line.too), negjUne: Number(line.negjUne) }, discounts),
  );
  const customer = customerOf(document.khariltsagchiinKhoch);
  const total = sum(lines, ({ negjUne, too }) => negjUne * too);
  const dungiinKhyamdral = discounts ? documentDiscount(customer, total) : null;
  const off = round(
    sum(lines, (line) => line.negjUne * line.too - Number(line.niitDun)) + (dungiinKhyamdral?.khyamdral ?? 0),
  );
  const uramshuulluud = discounts ? gifts(lines) : [];
  return {
    ...document,
    baraanuud: lines,
    niitDun: total,
    niitKhyamdral: off,
    tulukhDun: round(total - off),
    niitNuat: customer?.vatFree ? 0 : round((total - off) / 11),
    dungiinKhyamdral,
    matritsiinMedeelel: null,
    uramshuulluud: uramshuulluud.length > 0 ? uramshuulluud : null,
    dungiinUramshuulal: null,
    niitUramshuulaldUgsunBaraaniiToo: sum(uramshuulluud, ({ davtamj }) => davtamj),
  };
}

/** What is due doesn't follow from the total and what comes off. */
export function addsUp(document: Fields): boolean {
  const number = (field: unknown) => Number(field ?? 0);
  const coupon = document.kuponiiMedeelel as Fields | null | undefined;
  const used = number(document.ugluguusKhaakhDun) || number(coupon?.ashiglajBolokhDun);
  const due =
    number(document.niitDun) - number(document.niitKhyamdral) - used - number(document.butsaaltiinDun);
  return Math.abs(Math.max(due, 0) - number(document.tulukhDun)) < 0.01;
}
