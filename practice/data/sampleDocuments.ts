/*
 * Builds the documents that exist when a run begins: sales, returns, movements, leave and loan
 * requests and customer registrations. Templates are turned into documents one after another, and
 * the number of each becomes its code and the seed of its random values, so the order of the lists
 * and loops is part of the result. A document's lines are made when first read, mostly by taking
 * goods that its warehouse holds and sharing the quantity over packages, lots and bands. A
 * template inserted early shifts the codes and contents of those numbered after it.
 */
import type { TuruliinKhoch } from '../../src/goods_model/turul';
import type { KhariltsagchiinBurtgel } from '../../src/khuudas/danKhuudas/uildluud/khariltsagch/turul';
import { perRun } from '../state';
import { MAIN } from './company';
import { type Customer, customers } from './customers';
import { orderLines, returnLines } from './deliveries';
import type { Document, Line, Progress } from './documents';
import { type Goods, goods } from './goods';
import { goodsRow } from './goodsRow';
import { type Random, randomFrom } from './random';
import { bandsIn, dayFromToday, holdingsOf, LOOSE, lotsIn, packagesIn, piecesIn } from './stock';
import { stopOf } from './tours';
import { tracedRows } from './tracedRows';
import { loadingCode } from './vehicles';

const REGIONAL = 'Дархан агуулах';

/** A line of a document with its quantity spread over the packages, lots and bands that the warehouse has. */
export function lineOf(each: Goods, warehouse: string, pieces: number): Line {
  const row = goodsRow(each, [warehouse]);
  const holdings = holdingsOf(each.barcode, [warehouse]);
  const quantities = (too: number) => ({
    too,
    zakhialsanToo: too,
    gargakhToo: too,
    gargasanToo: too,
    avakhToo: too,
    avsanToo: too,
  });
  let left = pieces;
  // Takes from the pieces still to be placed and lowers left, so the calls depend on their order.
  // It hands out no more than is available or left, and 0 once left is used up or when available
  // is negative.
  const spread = (available: number) => {
    const taken = Math.max(0, Math.min(left, available));
    left -= taken;
    return taken;
  };
  const packages =
    each.packages.length === 0
      ? null
      : packagesIn(holdings, each).map(({ package: box, boxes }) => {
          const { code, name, size } = box;
          // Whole boxes only, counted in pieces and divided back into boxes. With 30 pieces left,
          // size 12 and 5 boxes in stock, floor(30 / 12) gives 2, so 24 pieces are taken, too is 2
          // and 6 are left. Zadgai takes whatever is left, even more than is held, so boxes that
          // came after it would get nothing.
          const too =
            spread(
              code === 'Zadgai' ? Number.POSITIVE_INFINITY : Math.min(boxes, Math.floor(left / size)) * size,
            ) / size;
          return {
            khoch: code,
            ner: name,
            khairtsganDakhiToo: size,
            uldegdel: boxes,
            bolomjitUldegdel: boxes,
            uldegdelKhutlukhEsekh: each.boxes === 'counted' ? 0 : 1,
            tsuvraltaiEsekh: each.boxes === 'serial' && code !== 'Zadgai' ? 1 : 0,
            ...quantities(too),
            ...tracedRows(each, holdings, box, too),
          };
        });
  // Lots and bands divide the same pieces a second time, not what the packages left over, so the
  // counter starts again.
  left = pieces;
  // Banded goods get bands, in the reverse of the order that bandsIn gives. Lots with an expiry
  // date are listed here only for goods without packages; with packages, tracedRows adds its rows
  // inside each package. When the entries hold less than the quantity, the shortfall appears in
  // none of them.
  const lots = each.banded
    ? bandsIn(holdings)
        .reverse()
        .map(({ from, to, discount, pieces: held }) => ({
          ekhlekhKhugatsaa: from,
          duusakhKhugatsaa: to,
          khuvi: discount,
          bolomjitUldegdel: held,
          ...quantities(spread(held)),
        }))
    : each.tracking === 'expiry' && !packages
      ? lotsIn(holdings).map(({ expiry, pieces: held }) => ({
          duusakhOgnoo: expiry,
          uldegdel: held,
          bolomjitUldegdel: held,
          ...quantities(spread(held)),
        }))
      : null;
  // The fields below override those that goodsRow supplied under the same name. The quantity is
  // the one asked for, even above what is held; linesShortOfStock relies on that.
  return {
    ...row,
    khoch: each.barcode,
    ner: each.name,
    savlagaanuud: packages,
    mushgultuud: lots,
    ...(each.packages.length === 0 &&
      each.tracking === 'serial' &&
      tracedRows(each, holdings, LOOSE, pieces)),
    khyamdarsanUne: each.price,
    ...quantities(pieces),
    ugukhToo: pieces,
    butsaakhToo: pieces,
    niitDun: pieces * each.price,
    uldegdel: piecesIn(holdings),
    bolomjitUldegdel: piecesIn(holdings),
  };
}

const stockedIn = perRun(() => new Map<string, Goods[]>());

/** Goods of which a warehouse has a dozen. Looked for once a run, and not among all: the first call waits for it. */
function stocked(warehouse: string, among = 400): Goods[] {
  // The limit belongs in the key, since the first 400 and the first 900 goods can give different
  // lists for one warehouse.
  const key = `${warehouse} ${among}`;
  // Twelve covers the 10 pieces that linesOf asks for at most with one or two sets, and the 6 of
  // tellingLines, so these lines stay within stock.
  const found =
    stockedIn().get(key) ??
    goods.slice(0, among).filter((each) => piecesIn(holdingsOf(each.barcode, [warehouse])) >= 12);
  stockedIn().set(key, found);
  return found;
}

/** @param sets every quantity can be shared out among so many bundles */
function linesOf(random: Random, warehouse: string, number: number, sets = 1): Line[] {
  const long = number > 100;
  const from = stocked(warehouse, long ? 900 : 400);
  const start = random.between(0, from.length - 1);
  return Array.from({ length: number }, (_, index) => {
    // Steps of 7 mix goods from different parts of the list; a long document takes neighbours, so
    // that goods come again only after the whole list. The remainder wraps round at the end, and
    // the filter below then drops repeated barcodes, so fewer lines than number can come back. The
    // warehouse must stock something, as a remainder by 0 is NaN.
    const each = from[(start + index * (long ? 1 : 7)) % from.length]!;
    return lineOf(each, warehouse, sets * random.between(1, Math.floor(10 / sets)));
  }).filter((line, index, all) => all.findIndex((l) => l.baarKodniiKhoch === line.baarKodniiKhoch) === index);
}

/** Goods that are only counted. There are none among the first. */
const plainIn = (warehouse: string): Goods[] =>
  goods.filter(
    ({ barcode, tracking, packages }) =>
      tracking === 'none' && packages.length === 0 && piecesIn(holdingsOf(barcode, [warehouse])) >= 12,
  );

/** One of every way in which goods are counted: plain, in boxes, with dates, with serials. */
function tellingLines(warehouse: string): Line[] {
  const from = [...stocked(warehouse), ...plainIn(warehouse)];
  const kinds: ((each: Goods) => boolean)[] = [
    ({ packages, boxes, tracking }) => packages.length > 0 && boxes === 'stocked' && tracking === 'none',
    ({ tracking, packages, banded }) => tracking === 'expiry' && packages.length === 0 && !banded,
    ({ tracking }) => tracking === 'serial',
    ({ boxes, tracking }) => boxes === 'serial' && tracking !== 'serial',
    ({ tracking, packages }) => tracking === 'none' && packages.length === 0,
  ];
  // Each kind takes the first goods that match, and a kind that the warehouse lacks is left out,
  // so there can be fewer than five lines. Six pieces divide evenly between the two bundles of
  // BUNDLE, whose documents can land here as well.
  return kinds.flatMap((is) => {
    const each = from.find(is);
    return each ? [lineOf(each, warehouse, 6)] : [];
  });
}

/** Two pages of plain goods. Of one on the second page more is ordered than there is. */
function linesShortOfStock(warehouse: string): Line[] {
  return plainIn(warehouse)
    .slice(0, 28)
    .map((each, index) => {
      // Index 26 is the 27th line. Plain goods hold at least 12, so the 5 of the other lines is in
      // stock, while held + 2 is two more than there is. With fewer than 27 plain goods no line
      // falls short.
      const held = piecesIn(holdingsOf(each.barcode, [warehouse]));
      return lineOf(each, warehouse, index === 26 ? held + 2 : 5);
    });
}

/** Customers choose no lots or serials, but packages and bands. */
function asOrdered(line: Line): Line {
  // Lots and bands share the field mushgultuud. An expiry lot is told by duusakhOgnoo, which bands
  // lack, and the first entry decides for all, as lineOf never mixes the two.
  const lots = line.mushgultuud as { duusakhOgnoo?: string }[] | null;
  const boxes = line.savlagaanuud as Record<string, unknown>[] | null;
  return {
    ...line,
    mushgultuud: lots?.[0]?.duusakhOgnoo ? null : lots,
    tsuvraluud: null,
    savlagaanuud: boxes?.map(({ mushgultuud, tsuvraluud, ...box }) => box) ?? null,
  };
}

/** Empty boxes that a distributor brings back. */
const packageLines = (): Line[] =>
  goods
    .filter(({ packages }) => packages.length > 0)
    .slice(0, 4)
    .map(({ packages: [box] }, index) => ({
      baarKodniiKhoch: '',
      negjUne: 0,
      savlagaaniiKhoch: box!.code,
      savlagaaniiNer: box!.name,
      khairtsganDakhiToo: box!.size,
      savlagaaniiTsuvral: index === 3 ? 'X1048821' : null,
      too: index + 1,
      gargasanToo: index + 1,
    }));

/**
 * A template: the Document fields it names replace the defaults, while count, lineCount and short
 * steer the making and are taken off first. Without count there is one document. lineCount 0 means
 * no lines; left out, the number is drawn from 2 to 6 where linesOf makes them.
 */
type Sample = Partial<Document> & { type: string; count?: number; lineCount?: number; short?: true };

const ORDER = { kind: 'Borluulalt', from: MAIN, progress: 'AguulakhiinNyarav', maker: 'kht' } as const;
const UNPLANNED = { tuluvluguutEsekh: 0 };
const RETURN = { kind: 'Butsaalt', type: 'BorluulaltiinButsaalt', maker: 'kht' } as const;
const MOVEMENT = { type: 'AguulakhaasAguulakh', maker: 'nyarav', progress: 'AguulakhiinNyarav' } as const;
const REGION = { type: 'AguulakhTugeegchAguulakh', maker: 'tugeelt', from: MAIN, to: REGIONAL } as const;
/** Where goods have left already that still have to arrive. */
const SENT = { gargakhSalbariinKhoch: 'Улаанбаатар', gargakhAguulakhiinKhoch: 'Хүйтэн агуулах' };
/**
 * row.too also reaches linesOf as sets: with 2 a quantity is 2 times 1 to 5, which can be shared
 * between two bundles. The templates that replace row spread BUNDLE.row first to keep it.
 */
const BUNDLE = {
  type: 'BagtsBaraaniiZakhialga',
  maker: 'borluulalt',
  progress: 'AguulakhiinNyarav',
  row: { baarKodniiKhoch: '8659900000017', boginoNer: 'Баярын багц', une: 45_000, too: 2 },
} as const;

/**
 * The order counts, as numbers are given out from the top: the first entry becomes documents 1 to
 * 23, the short one is 24. Sales with an explicit from of null are those whose lots and serials
 * asOrdered removes.
 */
const SAMPLES: Sample[] = [
  {
    ...ORDER,
    queue: 'ZakhialgiinBorluulaltiinToo',
    type: 'ZakhialgiinBorluulalt',
    distributor: 'tugeegch',
    count: 23,
  },
  {
    ...ORDER,
    queue: 'ZakhialgiinBorluulaltiinToo',
    type: 'ZakhialgiinBorluulalt',
    distributor: 'tugeegch',
    short: true,
  },
  {
    ...ORDER,
    queue: 'KhurgeltiinZakhialgiinToo',
    type: 'KhurgeltiinBorluulalt',
    maker: 'zakhialga',
    count: 3,
  },
  { ...ORDER, queue: 'OnlineZakhialgiinToo', type: 'OnlineBorluulalt', maker: 'zakhialga', count: 2 },
  {
    ...ORDER,
    queue: 'MashiniiBorluulaltiinToo',
    type: 'MashiniiBorluulalt',
    maker: 'ambaar',
    distributor: 'ambaar',
    to: 'Машин 3',
    kind: 'BaraaniiKhuselt',
    count: 2,
  },
  { ...ORDER, queue: 'ShuudBorluulaltiinToo', type: 'ShuudBorluulalt', maker: 'borluulalt', count: 3 },
  { ...BUNDLE, queue: 'BagtsBaraaBeldekhToo', from: MAIN },
  { ...BUNDLE, queue: 'BagtsBaraaGargakhToo', from: MAIN },
  { ...BUNDLE, queue: 'BagtsBaraaKhuleenAvakhToo', to: MAIN, row: { ...BUNDLE.row, ...SENT } },
  { ...BUNDLE, queue: 'BagtsZadlakhKhuselt', to: MAIN, row: { ...BUNDLE.row, udk: 'BZ-1' } },
  { ...BUNDLE, queue: 'BagtsiinZakhialgiinZuruuAvakh', to: MAIN, row: { ...BUNDLE.row, ...SENT } },
  { ...MOVEMENT, queue: 'ShiljiltKhudulguunGargakh', from: MAIN, to: 'Хүйтэн агуулах', count: 2 },
  {
    ...MOVEMENT,
    queue: 'ShiljiltKhudulguunAvakh',
    waitsFor: 'nyarav',
    from: 'Хүйтэн агуулах',
    to: MAIN,
  },
  { ...MOVEMENT, queue: 'ZuruuAvakh', from: null, to: MAIN, row: SENT },
  { queue: 'TugeegcheesAguulakh', type: 'TugeegcheesAguulakh', maker: 'tugeegch', from: 'Машин 1', to: MAIN },
  { queue: 'TugeegcheesAguulakhSavlagaa', type: 'TugeegcheesAguulakhSavlagaa', maker: 'tugeegch', to: MAIN },
  { ...REGION, queue: 'ONBZarlagadakhToo', type: 'OronNutag', to: null, distributor: 'tugeegch' },
  { ...REGION, queue: 'OronNutgiinKhurgelt' },
  { ...REGION, queue: 'OronNutgiinKhurgeltGargakh' },
  { ...REGION, queue: 'OronNutgiinKhurgeltAvakh', from: null, row: SENT },
  { ...REGION, queue: 'ONBOrlogodokhToo', type: 'OronNutag', from: null, distributor: 'tugeegch' },
  {
    ...ORDER,
    queue: 'zakhialgiinToo',
    type: 'ZakhialgiinBorluulalt',
    progress: 'BorluulaltiinManager',
    from: null,
    row: UNPLANNED,
    count: 27,
  },
  {
    queue: 'mashiniiBorluulalt',
    type: 'MashiniiBorluulalt',
    maker: 'ambaar',
    kind: 'BaraaniiKhuselt',
    progress: 'BorluulaltiinManager',
    count: 2,
  },
  { ...RETURN, queue: 'Butsaalt', progress: 'BorluulaltiinManager', count: 3 },
  {
    ...RETURN,
    queue: 'dakhinShalguulakhButsaaltiinToo',
    waitsFor: 'kht',
    progress: 'KhudaldaaniiTuluulugch',
    reason: 'Тоо зөрүүтэй байна',
  },
  {
    queue: 'ShuudBorluulaltShalguulakhToo',
    type: 'ShuudBorluulalt',
    maker: 'borluulalt',
    waitsFor: 'borluulalt',
    reason: 'Үнэ буруу байна',
    row: { khyamdralUramshuulalShalgakhEsekh: 1 },
  },
  {
    queue: 'TugeegchiinAguulakhiinToo',
    type: 'ZakhialgiinBorluulalt',
    maker: 'nyarav',
    waitsFor: 'tugeegch',
    distributor: 'tugeegch',
    from: MAIN,
    to: 'Машин 1',
    loading: 'ACH_Улаанбаатар_2',
  },
  {
    queue: 'TugeegchiinAguulakhiinToo',
    type: 'ZakhialgiinBorluulalt',
    maker: 'nyarav',
    waitsFor: 'ambaar',
    distributor: 'ambaar',
    from: MAIN,
    to: 'Машин 3',
    loading: 'ACH_Улаанбаатар_3',
  },
  {
    ...ORDER,
    queue: 'KhurgeltiinBorluulaltAvakh',
    type: 'KhurgeltiinBorluulalt',
    maker: 'zakhialga',
    distributor: 'tugeegch',
    loading: 'ACH_Улаанбаатар_1',
    count: 3,
  },
  {
    ...ORDER,
    queue: 'KhurgeltiinBorluulaltUgukh',
    type: 'KhurgeltiinBorluulalt',
    maker: 'zakhialga',
    distributor: 'tugeegch',
    from: 'Машин 1',
    loading: 'ACH_Улаанбаатар_1',
    count: 2,
  },
  {
    queue: 'DakhinShalguulakhTugeegcheesAguulakhiinToo',
    type: 'TugeegcheesAguulakh',
    maker: 'ambaar',
    waitsFor: 'ambaar',
    from: 'Машин 3',
    to: MAIN,
    reason: 'Дутуу ирсэн',
  },
  {
    queue: 'DakhinShalguulakhMashiniiBorluulaltiinToo',
    type: 'MashiniiBorluulalt',
    maker: 'ambaar',
    waitsFor: 'ambaar',
    reason: 'Их хэмжээтэй байна',
  },
  {
    queue: 'ZuruuAvakhTugeegch',
    type: 'TugeegcheesAguulakh',
    maker: 'nyarav',
    waitsFor: 'tugeegch',
    to: 'Машин 1',
  },
  {
    queue: 'ShiljuuljUgukh',
    type: '',
    maker: 'tugeelt',
    waitsFor: 'tugeegch',
    from: 'Машин 1',
    to: 'Машин 3',
    row: { khuleenAvagchiinKhoch: 'A005', khuleenAvagchiinNer: 'С.Энхболд' },
  },
  {
    queue: 'ShiljuuljAvakh',
    type: '',
    maker: 'tugeelt',
    waitsFor: 'tugeegch',
    from: 'Машин 3',
    to: 'Машин 1',
    row: { khuseltGargagchiinKhoch: 'A005', khuseltGargagchiinNer: 'С.Энхболд' },
  },
  {
    ...ORDER,
    queue: 'TmsTBToo',
    type: 'ZakhialgiinBorluulalt',
    progress: 'TugeeltiinManager',
    from: null,
    row: UNPLANNED,
    count: 22,
  },
  {
    ...ORDER,
    queue: 'KhurgeltiinBorluulalt',
    type: 'KhurgeltiinBorluulalt',
    maker: 'zakhialga',
    progress: 'TugeeltiinManager',
    from: null,
    count: 3,
  },
  {
    ...RETURN,
    queue: 'ButsaaltiinToo',
    progress: 'TugeeltiinManager',
    loading: 'ACH_Улаанбаатар_1',
    count: 2,
  },
  { ...RETURN, queue: 'UneZasakhButsaaltiinToo', progress: 'TugeeltiinManager', distributor: 'tugeegch' },
  {
    queue: 'OronNutgiinToo',
    type: 'OronNutag',
    maker: 'oronkht',
    kind: 'BaraaniiKhuselt',
    progress: 'TugeeltiinManager',
    count: 4,
  },
];

const LEAVES: [queue: TuruliinKhoch, name: string][] = [
  ['chuluu', 'Чөлөө'],
  ['eeljiinAmralt', 'Ээлжийн амралт'],
  ['jiremsniiAmralt', 'Жирэмсний амралт'],
  ['urtKhugatsaaniiChuluu', 'Урт хугацааны чөлөө'],
];
/**
 * The position goes into the contract code: KhuuZogsookh comes second and gets ЗГ-201 and ЗГ-202.
 */
const LOANS: TuruliinKhoch[] = [
  'ZeeliinKhuseltUusgekh',
  'KhuuZogsookh',
  'KhuuSergeekh',
  'KhuugiinZalruulga',
  'KhuugiinButsaalt',
  'ZeeliinGereeniiUurchlult',
];

/** Requests that are about no goods. */
function papers(): Sample[] {
  const people = ['Б.Золбоо', 'Н.Тэгшбаяр', 'Ч.Мөнхзул'];
  return [
    ...LEAVES.flatMap(([queue, turliinNer]) =>
      people.slice(queue === 'jiremsniiAmralt' ? 2 : 0).map(
        (ajiltniinNer, index): Sample => ({
          queue,
          type: queue,
          lineCount: 0,
          row: {
            khoch: `KH-${queue}-${index + 1}`,
            ajiltniinNer,
            ajiltniiKhoch: `A1${index}0`,
            turliinNer,
            ognoo: `${dayFromToday(index + 3)} - ${dayFromToday(index + 5)}`,
            tailbar: 'Гэр бүлийн шалтгаанаар',
            khuseltIlgeesenOgnoo: dayFromToday(-1),
          },
        }),
      ),
    ),
    ...LOANS.flatMap((queue) =>
      [1, 2].map(
        (index): Sample => ({
          queue,
          type: queue,
          lineCount: 0,
          maker: 'zakhiral',
          row: {
            gereeniiKhoch: `ЗГ-${LOANS.indexOf(queue) + 1}0${index}`,
            khariltsagchiinKhoch: `Z${index}`,
            khariltsagchiinNer: people[index - 1],
            khariltsagchiinOvog: 'Баатар',
            khariltsagchiinTurul: index === 1 ? 'Иргэн' : 'Байгууллага',
            dun: index * 2_500_000,
            zeeliinMergejiltniiKhoch: 'A013',
            zeeliinMergejiltniiNer: 'Т.Анударь',
            khuseltiinOgnoo: dayFromToday(-index),
            barimtiinOgnoo: dayFromToday(-index),
            ekhlekhOgnoo: `${dayFromToday(1)} 00:00:00`,
            duusakhOgnoo: `${dayFromToday(366)} 00:00:00`,
            buteegdekhuuniiNer: 'Эргэлтийн хөрөнгийн зээл',
            khuu: 18,
            khugatsaa: 12,
            khuvaaritUdruud: '15',
            nemegduulsenKhuu: 3.6,
            shimtgeliinKhuvi: 1,
            valyut: 'MNT',
            nemegduulsenKhuuniiArgiinNer: 'Үлдэгдэл төлбөрөөс',
            uilAjillagaaniiChigleliinNer: 'Жижиглэн худалдаа',
            zoriulaltiinNer: 'Бараа материал худалдан авах',
          },
        }),
      ),
    ),
  ];
}

/** New customers that wait for their approval, one that was sent back, and customers without a place. */
function registrations(): Sample[] {
  const registration = (index: number): KhariltsagchiinBurtgel => ({
    udk: `SHK-${index}`,
    ner: `Шинэ мөнгөн ус ${index}`,
    burtgeliinDugaar: `910000${index}`,
    turliinKhoch: '01',
    turliinNer: 'Хүнсний дэлгүүр',
    urtrag: 106.92 + index / 200,
    urgurug: 47.92 + index / 200,
    khurgeltiinKhayag: `Баянгол дүүрэг, ${index}-р хороо`,
    utas: `9900110${index}`,
    email: '',
    nuatTulugchEsekh: index === 1 ? 1 : 0,
    nuatuusChuluulugdsunEsekh: 0,
    talbainKhemjee: '61-150 m2',
    kassinToo: '2',
    borluulaltiinKhelber: 1,
    baiguulamjiinTurul: 'Орон сууцны 1 давхар',
    alkocholZardagEsekh: 0,
    gadaaMashiniiZogsooliinToo: '1-10',
    bankniiKhoch: '',
    bankniiNer: '',
    bankniiDansniiDugaar: '',
    nemeltMedeelel: '',
    zurgiinZam: index === 2 ? null : `baraa/box/${index}.png`,
  });
  return [
    ...[1, 2].map(
      (index): Sample => ({
        queue: 'shKhariltsagchiinToo',
        type: '',
        lineCount: 0,
        maker: 'kht',
        row: { ...registration(index) },
      }),
    ),
    {
      queue: 'dakhinShalguulakhKhariltsagchiinToo',
      type: '',
      lineCount: 0,
      waitsFor: 'kht',
      reason: 'Утасны дугаар буруу байна',
      row: { ...registration(3) },
    },
    ...customers
      .filter(({ latitude, branch }) => latitude === 0 && branch === 'Улаанбаатар')
      .slice(0, 3)
      .map(
        (customer, index): Sample => ({
          queue: 'khariltsagchiinTsegBatlakhToo',
          type: '',
          lineCount: 0,
          row: {
            khoch: customer.code,
            ner: customer.name,
            todorkhoilogch: 'Б.Номин',
            urgurug: 47.91 + index / 100,
            urtrag: 106.91 + index / 100,
          },
        }),
      ),
  ];
}

function document(sample: Sample, number: number, customer: Customer | null): Document {
  const { count: _, lineCount, short, ...given } = sample;
  // Seeded by the number alone. The values are drawn in turn, day first, then the time in made,
  // then payment, so another draw in between changes those after it. The lines don't draw from
  // this generator, so it makes no difference to these values when they are read.
  const random = randomFrom(`document ${number}`);
  // Where the goods are taken from: from, else for a document with progress Tugeegch the place it
  // goes to, such as the van that holds a return, else MAIN. A from of null falls through like a
  // missing one.
  const warehouse = given.from ?? (given.progress === 'Tugeegch' ? given.to : null) ?? MAIN;
  /** Made when somebody first reads them: most calls only ask where a document stands. */
  let lines: Line[] | undefined;
  function makeLines(): Line[] {
    if (lineCount === 0) return [];
    const made = preparedLines();
    // For a sale, only an explicit null counts as still being a customer's order; a missing from
    // is undefined and leaves the lots and serials in place.
    return given.kind === 'Borluulalt' && given.from === null ? made.map(asOrdered) : made;
  }
  function preparedLines(): Line[] {
    if (short) return linesShortOfStock(warehouse);
    if (given.queue === 'TugeegcheesAguulakhSavlagaa') return packageLines();
    // On its way to the customer, or waiting there.
    if (given.progress === 'Tugeegch')
      return given.kind === 'Butsaalt'
        ? returnLines(warehouse, number, customer?.code ?? '')
        : orderLines(warehouse, number);
    // Of the documents that get this far, every fifth number ends here whatever its lineCount
    // says. The sale of 300 lines is number 34 and so escapes; templates added before it could
    // move it to a multiple of five and leave it with a handful of lines.
    if (number % 5 === 0) return tellingLines(warehouse);
    const own = randomFrom(`lines ${number}`);
    return linesOf(own, warehouse, lineCount ?? own.between(2, 6), Number(given.row?.too ?? 1));
  }
  const code = `B${100_000 + number}`;
  const day = dayFromToday(random.between(0, 1));
  // Defaults come first, so that given replaces them, also with an explicit null. A customer is
  // passed for leave requests too, but is entered only where there is a kind. The lines accessors
  // stand last, after the spread.
  return {
    code,
    flow: `U${100_000 + number}`,
    queue: null,
    kind: null,
    waitsFor: null,
    progress: 'AguulakhiinNyarav',
    maker: 'kht',
    distributor: null,
    customer: given.kind ? (customer?.code ?? null) : null,
    made: `${dayFromToday(0)} 0${random.between(8, 9)}:${random.between(10, 59)}:00`,
    day,
    from: null,
    to: null,
    loading: `ACH_${number}`,
    payment: random() < 0.7 ? 1 : 0,
    reason: null,
    comment: null,
    row: {},
    ...given,
    // Made once and kept. Spreading a document into a new object reads this getter, so the copy
    // gets a plain array and the lines are made at that moment.
    get lines() {
      lines ??= makeLines();
      return lines;
    },
    // Replaces the sample lines for good; after an assignment before the first read makeLines
    // isn't called at all. Without this setter an assignment would throw, as modules are strict.
    set lines(given) {
      lines = given;
    },
  };
}

/** Sales, returns and their ends, for the employees whose customers they are. */
const ENDS: Progress[] = [
  'Amjilttai',
  'Amjilttai',
  'Amjiltgui',
  'Tsutsalsan',
  'BiyelegdekhBolomjgui',
  'Khoishluulsan',
];

/** How many customers' orders lie on the first vehicles today, tomorrow and the day after. */
const PLANNED = [[8, 3, 6, 2, 5], [3, 7], [2]];

/** Orders that wait on their vehicles, some with a return, and customers whom distributors want to be rid of. */
function onVehicles(add: (sample: Sample, customer: Customer) => void, city: readonly Customer[]): void {
  let next = 7;
  const customer = () => {
    next += 13;
    return city[next % city.length]!;
  };
  const order = { ...ORDER, type: 'ZakhialgiinBorluulalt', maker: 'zakhialga', from: null } as const;
  for (const [days, counts] of PLANNED.entries())
    for (const [index, count] of counts.entries()) {
      const day = dayFromToday(days);
      const placed = { day, loading: loadingCode(day, index + 1), progress: 'TugeeltiinManager' } as const;
      // Days count from today and vehicles from 1. A vehicle with 8 customers gets 10 documents:
      // one order each, a second one for the second customer and a return for the third. With 2
      // customers there is no return.
      for (let each = 0; each < count; each++) {
        const buyer = customer();
        add({ ...order, ...placed, queue: 'TmsZBToo' }, buyer);
        if (each === 1) add({ ...order, ...placed, queue: 'TmsZBToo' }, buyer);
        if (each === 2) add({ ...RETURN, ...placed, maker: 'zakhialga' }, buyer);
      }
    }
  const requests = [
    ['ShiljuulekhKhariltsagchiinToo', 'tugeegch', 3],
    ['KhoishluulakhKhariltsagchiinToo', 'tugeegch', 2],
    ['KhoishluulakhKhariltsagchiinToo', 'ambaar', 3],
  ] as const;
  // These carry yesterday's loading, the first vehicle for tugeegch and the second for ambaar. As
  // from is null, their goods are looked up in MAIN and asOrdered removes lots and serials.
  for (const [queue, distributor, count] of requests)
    for (let each = 0; each < count; each++)
      add(
        {
          ...order,
          queue,
          distributor,
          progress: 'Tugeegch',
          loading: loadingCode(dayFromToday(-1), distributor === 'tugeegch' ? 1 : 2),
        },
        customer(),
      );
}

/** Delivery sales of further customers, numbered apart from the other documents. */
function deliverySales(city: readonly Customer[]): Document[] {
  const delivery = {
    ...ORDER,
    type: 'KhurgeltiinBorluulalt',
    maker: 'zakhialga',
    distributor: 'tugeegch',
  } as const;
  const taken: Sample = { ...delivery, queue: 'KhurgeltiinBorluulaltAvakh', loading: 'ACH_Улаанбаатар_4' };
  const handed: Sample = { ...delivery, queue: 'KhurgeltiinBorluulaltUgukh', loading: 'ACH_Улаанбаатар_1' };
  // Numbers 9001 to 9023 go to 23 customers, 9101 to 9104 to two more with one sale from each of
  // two warehouses. They are fixed, so these documents keep their codes when templates are added,
  // as long as the running numbers stay below 9001.
  return [
    ...city.slice(200, 223).map((customer, index) => document(taken, 9001 + index, customer)),
    ...city
      .slice(230, 232)
      .flatMap((customer, index) =>
        [MAIN, 'Хүйтэн агуулах'].map((from, place) =>
          document({ ...handed, from }, 9101 + 2 * index + place, customer),
        ),
      ),
  ];
}

/** What has been done, what is on the way and what waits, as the run begins. */
export function sampleDocuments(): Document[] {
  const city = customers.filter(({ branch }) => branch === 'Улаанбаатар');
  const documents: Document[] = [];
  const add = (sample: Sample, customer: Customer | null = null) =>
    documents.push(document(sample, documents.length + 1, customer));

  // The customer is picked by the length of the list before the new document is added: city[4] for
  // the first, city[15] for the second, and round again at the end.
  for (const sample of [...SAMPLES, ...papers(), ...registrations()])
    for (let index = 0; index < (sample.count ?? 1); index++)
      // Long documents are opened too.
      add(
        sample.queue === 'ShuudBorluulaltiinToo' && index === 2 ? { ...sample, lineCount: 300 } : sample,
        city[(documents.length * 11 + 4) % city.length]!,
      );

  // Documents follow what stopOf says about each customer, so that tour and documents agree. One
  // customer can get three: a sale on its way, one that ended as BiyelegdekhBolomjgui, and a
  // return.
  for (const customer of city) {
    const stop = stopOf(customer);
    if (!stop) continue;
    const onTour = {
      ...ORDER,
      distributor: 'tugeegch',
      from: 'Машин 1',
      loading: stop.AchiltiinKhoch!,
      progress: 'Tugeegch',
    } as const;
    // lineCount matters just for the BiyelegdekhBolomjgui one; with progress Tugeegch the lines
    // come from orderLines or returnLines, which aren't given it.
    const delivery = { ...onTour, type: 'ZakhialgiinBorluulalt', lineCount: 3 };
    if (stop.ZakhialgataiEsekh) add(delivery, customer);
    if (stop.Udk) add({ ...delivery, progress: 'BiyelegdekhBolomjgui' }, customer);
    // RETURN follows delivery to replace its kind, type and maker. from is cleared so that the
    // warehouse becomes the van in to, where the returned goods are looked up.
    if (stop.ButsaalttaiEsekh)
      add({ ...delivery, ...RETURN, progress: 'Tugeegch', from: null, to: 'Машин 1' }, customer);
  }
  // Twelve documents, a sale and a return for each entry of ENDS, both for the same customer. The
  // positions 2, 33 and so on up to 157 aren't wrapped round, so the city needs at least 158
  // customers.
  for (const [index, progress] of ENDS.entries())
    for (const kind of ['Borluulalt', 'Butsaalt'] as const)
      add(
        {
          ...(kind === 'Butsaalt' ? RETURN : { ...ORDER, type: 'ZakhialgiinBorluulalt' }),
          progress,
          distributor: 'tugeegch',
        },
        city[index * 31 + 2]!,
      );
  onVehicles(add, city);
  // This return belongs to oronkht, so its customer comes from the Дархан branch instead of the
  // city; if there is none, the document has no customer.
  add(
    {
      ...RETURN,
      queue: 'dakhinShalguulakhButsaaltiinToo',
      maker: 'oronkht',
      waitsFor: 'oronkht',
      progress: 'KhudaldaaniiTuluulugch',
      reason: 'Шалтгаан дутуу байна',
    },
    customers.find(({ branch }) => branch === 'Дархан') ?? null,
  );
  return [...deliverySales(city), ...documents];
}
