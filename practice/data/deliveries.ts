import { perRun } from '../state';
import type { Line } from './documents';
import { type Goods, goods } from './goods';
import { goodsRow } from './goodsRow';
import {
  bandsIn,
  dayFromToday,
  type Holding,
  heldByCustomer,
  holdingsOf,
  LOOSE,
  lotsIn,
  packagesIn,
  piecesIn,
} from './stock';

/**
 * What a distributor brings to a customer or takes back from him. His screens keep ordered and given goods apart, in
 * the line and in its packages and bands: as first loaded, as changed, and as handed over.
 */
const quantities = (ordered: number, gifts = 0) => ({
  too: ordered + gifts,
  zakhialsanToo: ordered,
  uramshuulliinToo: gifts,
  nuurniiZakhialgiinToo: ordered,
  nuurniiUramshuulliinToo: gifts,
  ankhniiUramshuulliinToo: gifts,
  uurchlugdsunZakhialgiinToo: ordered,
  uurchlugdsunUramshuulliinToo: gifts,
  gargakhToo: ordered + gifts,
  gargasanToo: ordered + gifts,
  ankhniiGargasanToo: ordered + gifts,
  borluulakhToo: 0,
  butsaakhToo: 0,
  shaltgaanuud: null,
});

/** As much of a quantity as lies there: full boxes first, then loose. Which boxes have serials the phone asks by itself. */
const packed = (goods: Goods, holdings: Holding[], pieces: number) => {
  let left = pieces;
  return packagesIn(holdings, goods).map(({ package: { code, name, size }, boxes }) => {
    const count = Math.max(0, Math.min(boxes, Math.floor(left / size)));
    left -= count * size;
    return {
      khoch: code,
      ner: name,
      khairtsganDakhiToo: size,
      uldegdelKhutlukhEsekh: goods.boxes === 'counted' ? 0 : 1,
      tsuvraltaiEsekh: 0,
      ...quantities(count),
    };
  });
};

const piecesOf = (parts: { too: number; khairtsganDakhiToo?: number }[]) =>
  parts.reduce((sum, { too, khairtsganDakhiToo = 1 }) => sum + too * khairtsganDakhiToo, 0);

/** A goods line as it was loaded for a customer. */
export function loadedLine(each: Goods, van: string, wanted: number, gifts = 0): Line {
  const holdings = holdingsOf(each.barcode, [van]);
  const isPacked = each.packages.length > 0;
  let left = wanted;
  const bands = each.banded
    ? bandsIn(holdings)
        .reverse()
        .map(({ from, to, discount, pieces, holdings: within }) => {
          const savlagaanuud = isPacked ? packed(each, within, left) : null;
          const too = savlagaanuud ? piecesOf(savlagaanuud) : Math.min(left, Math.max(0, pieces));
          left -= too;
          return {
            ekhlekhKhugatsaa: from,
            duusakhKhugatsaa: to,
            khuvi: discount,
            khyamdarsanUne: each.price,
            savlagaanuud,
            ...quantities(too),
          };
        })
    : null;
  const packages = !bands && isPacked ? packed(each, holdings, wanted) : null;
  const parts = bands ?? packages;
  const ordered = parts ? piecesOf(parts) : wanted;
  return {
    ...goodsRow(each, [van]),
    khyamdarsanUne: each.price,
    mushgultuud: bands,
    savlagaanuud: packages,
    zuvkhunUramshuulalEsekh: ordered === 0 ? 1 : 0,
    niitDun: ordered * each.price,
    ...quantities(ordered, gifts),
  };
}

/** Goods that are told apart and packed in one way; without boxes they only lie loose. */
export const kind =
  (tracking: Goods['tracking'], boxes: Goods['boxes'] | null, banded = false) =>
  (each: Goods): boolean =>
    each.tracking === tracking &&
    (boxes ? each.packages.length > 0 && each.boxes === boxes : each.packages.length === 0) &&
    each.banded === banded;

/** Every way in which goods are allocated to dates and serials. */
const KINDS = [
  kind('expiry', null),
  kind('expiry', 'stocked'),
  kind('expiry', null, true),
  kind('none', 'stocked'),
  kind('serial', null),
  kind('expiry', 'counted'),
  kind('expiry', 'stocked', true),
  kind('none', 'serial'),
  kind('expiry', 'serial'),
];
const PLAIN = kind('none', null);

/** Goods of which a van has some loose. Looked for once a run: the first delivery that is read waits for it. */
const aboard = perRun(() => {
  const loose = (each: Goods, van: string) =>
    piecesIn(holdingsOf(each.barcode, [van]).filter((holding) => holding.package === null));
  const among = (['none', 'expiry', 'serial'] as const).flatMap((tracking) =>
    goods.filter((each) => each.tracking === tracking).slice(0, 450),
  );
  const found = new Map<string, Goods[]>();
  return (van: string) => {
    if (!found.has(van))
      found.set(
        van,
        among.filter((each) => loose(each, van) >= (each.tracking === 'serial' ? 3 : 12)),
      );
    return found.get(van)!;
  };
});

/** The number-th of the goods that are of a kind. */
function pick(van: string, is: (each: Goods) => boolean, number: number): Goods {
  const found = aboard()(van).filter(is);
  return found[number % found.length]!;
}

/** Goods of two kinds, ten of others with one on top, and goods that are there only as a gift. */
export function orderLines(van: string, number: number): Line[] {
  const telling = [number, number + 1].map((index) => pick(van, KINDS[index % KINDS.length]!, number));
  return [
    ...telling.map((each) => {
      const box = each.boxes === 'counted' ? 0 : (each.packages.at(-1)?.size ?? 0);
      return loadedLine(each, van, each.tracking === 'serial' ? 2 : box + 3);
    }),
    loadedLine(pick(van, PLAIN, number), van, 10, 1),
    loadedLine(pick(van, PLAIN, number + 1), van, 0, 1),
  ];
}

/** What a customer gives back: goods of one lot, goods in boxes, and goods with a serial. */
export const returnLines = (van: string, number: number, customer: string): Line[] =>
  [kind('expiry', null), kind('none', 'stocked'), kind('serial', null)].map((is, index) => {
    const each = pick(van, is, number);
    const held = heldByCustomer(each, customer);
    const [box] = each.packages;
    const pieces = index === 2 ? 1 : (box?.size ?? 0) + 2;
    return {
      ...goodsRow(each, [van]),
      too: pieces,
      butsaakhToo: pieces,
      butsaasanToo: 0,
      niitDun: 0,
      mushgultuud: null,
      duusakhOgnoo: each.tracking === 'expiry' ? (lotsIn(held)[0]?.expiry ?? dayFromToday(30)) : null,
      tsuvral: each.tracking === 'serial' ? (held[0]?.serial ?? `N${1_000_000 + number}`) : null,
      savlagaanuud: box
        ? [
            { khoch: box.code, ner: box.name, khairtsganDakhiToo: box.size, too: 1 },
            { khoch: LOOSE.code, ner: LOOSE.name, khairtsganDakhiToo: 1, too: 2 },
          ]
        : null,
    };
  });

/** The gifts of an order as it was priced: each of them lies in a line. */
export function loadedGifts(code: string, lines: readonly Line[]) {
  const gifts = lines.filter((line) => Number(line.nuurniiUramshuulliinToo) > 0);
  const khoch = `UR-${code}`;
  const davtamj = gifts.reduce((sum, line) => sum + Number(line.nuurniiUramshuulliinToo), 0);
  return {
    niitUramshuulaldUgsunBaraaniiToo: davtamj,
    uramshuulluud: [
      {
        khoch,
        bagtsiinNer: 'Захиалгын урамшуулал',
        davtamj,
        olgolt: gifts.map((line) => ({
          ...line,
          uramshuulliinKhoch: khoch,
          bagtsiinDugaar: 0,
          olgokhToo: 1,
          too: line.nuurniiUramshuulliinToo,
        })),
      },
    ],
  };
}
