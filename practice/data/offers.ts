import type { Customer } from './customers';
import type { Line } from './documents';
import { type Goods, goods, goodsOf } from './goods';
import { goodsRow } from './goodsRow';
import { holdingsOf, piecesIn } from './stock';

/**
 * What a whole document brings, by the customer's group: shops have only the offers of their goods, wholesalers a
 * discount, chains a matrix (every second of them a discount too), kitchens gift sets, organisations money for goods.
 * The customer's number says how a discount is worked out: K10002 has the third way, K10004 the first.
 */
const METHODS = [
  'Үндсэн дүнгээс',
  'Хямдарсан дүнгээс',
  'Хямдраагүй барааны дүнгээс',
  'Нөхцөл хангасан барааны дүнгээс',
] as const;

export interface Totals {
  /** Of the lines at their list price. */
  total: number;
  /** What the discounts of the goods take off. */
  off: number;
  /** The lines without a discount. */
  undiscounted: number;
}

const round = (amount: number) => Math.round(amount * 100) / 100;
const numberOf = ({ code }: Customer) => Number(code.slice(-4));
const methodOf = (customer: Customer) => METHODS[numberOf(customer) % METHODS.length]!;

const baseOf = (method: (typeof METHODS)[number], { total, off, undiscounted }: Totals): number => {
  if (method === 'Хямдарсан дүнгээс') return total - off;
  return method === 'Хямдраагүй барааны дүнгээс' ? undiscounted : total;
};

export function discountOf(customer: Customer | undefined, totals: Totals) {
  const chain = customer?.group === 'Сүлжээ дэлгүүр' && Math.floor(numberOf(customer) / 4) % 2 === 1;
  if (!customer || (customer.group !== 'Бөөний төв' && !chain)) return null;
  const arga = methodOf(customer);
  const tootssonDun = round(baseOf(arga, totals));
  return {
    bagtsiinNer: 'Бөөний хямдрал',
    tailbar: 'Бүх баримтад',
    arga,
    khyamdrakhKhuvi: 3,
    khyamdral: round(tootssonDun * 0.03),
    tootssonDun,
  };
}

const PERCENTAGES = [10, 5, 15];

export function matrixOf(customer: Customer | undefined, totals: Totals) {
  if (customer?.group !== 'Сүлжээ дэлгүүр') return null;
  const arga = methodOf(customer);
  return {
    bagtsiinNer: 'Тавиурын матриц',
    tailbar: 'Тавиур дээрх эзлэх хувиар',
    arga,
    matritsiinKhuviud: PERCENTAGES,
    matritsiinDunguud: PERCENTAGES.map((percent) => round((baseOf(arga, totals) * percent) / 100)),
  };
}

/** Goods that the warehouse can give away, told apart as asked. */
const givenFrom = (warehouse: string, tracking: Goods['tracking']) =>
  goods.find(
    (each) =>
      each.tracking === tracking &&
      each.packages.length === 0 &&
      piecesIn(holdingsOf(each.barcode, [warehouse])) >= 30,
  );

const gift = (each: Goods, warehouse: string, khoch: string, set: number, pieces: number, sets = 0) => ({
  ...goodsRow(each, [warehouse]),
  savlagaanuud: null,
  mushgultuud: null,
  uramshuulliinKhoch: khoch,
  bagtsiinDugaar: set,
  olgokhToo: pieces,
  too: sets * pieces,
});

/** Two sets to choose from: one of two goods, of which one has dates, and one of a single item. */
function setsOf(warehouse: string, khoch: string) {
  const [plain, dated] = [givenFrom(warehouse, 'none'), givenFrom(warehouse, 'expiry')];
  return plain && dated
    ? [
        gift(dated, warehouse, khoch, 1, 2),
        gift(plain, warehouse, khoch, 1, 1),
        gift(plain, warehouse, khoch, 2, 3),
      ]
    : null;
}

/** Ten pieces of promoted goods bring one more; from twenty on the customer chooses among sets. */
export const goodsPromotions = (lines: Line[]) =>
  lines.flatMap((line) => {
    const each = goodsOf(line.baarKodniiKhoch);
    const davtamj = Math.floor(line.too / 10);
    if (!each?.promoted || davtamj === 0) return [];
    const khoch = `UR-${each.barcode}`;
    const warehouse = String(line.aguulakhiinKhoch ?? '');
    const sets = davtamj > 1 ? setsOf(warehouse, khoch) : null;
    return [
      {
        khoch,
        bagtsiinNer: sets ? '20 авбал бэлгээ сонгоно' : '10 авбал 1 нэмж өгнө',
        tailbar: 'Сагсны 10 ширхэг тутамд',
        davtamj,
        olgolt: sets ?? [gift(each, warehouse, khoch, 0, 1, davtamj)],
      },
    ];
  });

/** A kitchen chooses a set for every 50,000₮; an organisation gets a twentieth of the document to spend on goods. */
export function documentPromotion(customer: Customer | undefined, lines: Line[], due: number) {
  if (!customer) return null;
  const khoch = `UD-${customer.code}`;
  if (customer.group === 'Байгууллага')
    return {
      khoch,
      bagtsiinNer: 'Дүнгийн урамшуулал',
      tailbar: 'Сонгосон бараагаар',
      // Some must spend it, some may.
      davtamj: numberOf(customer) % 2,
      uramshuulliinKhuvi: 5,
      uramshuulliinDun: round(due / 20),
      songoltuud: numberOf(customer) % 4 < 2 ? null : `'${lines[0]?.baraaniiAngilliinKhoch}'`,
      olgolt: null,
    };
  const davtamj = Math.floor(due / 50_000);
  const olgolt =
    customer.group === 'Зоогийн газар' && davtamj > 0
      ? setsOf(String(lines[0]?.aguulakhiinKhoch ?? ''), khoch)
      : null;
  return olgolt && { khoch, bagtsiinNer: '50,000₮ тутамд бэлэг', tailbar: 'Нэг багц', davtamj, olgolt };
}
