import { employees } from '../data/employees';
import { type Goods, goodsOf } from '../data/goods';
import {
  bandsIn,
  daysToExpiry,
  type Holding,
  heldByCustomer,
  holdingsOf,
  LOOSE,
  packagesIn,
  piecesIn,
} from '../data/stock';
import { type Handler, type PracticeRequest, type QueryHandler, Refusal } from '../types';

/** What the balance requests say about the stock they mean, in the names most of them use. */
interface Asked {
  baarKodniiKhoch?: string;
  /** Codes in quotes, parted by commas. */
  aguulakhuud?: string;
  aguulakhiinKhoch?: string;
  savlagaanuud?: string;
  savlagaaniiKhoch?: string | null;
  ekhlekhKhugatsaa?: number;
  duusakhKhugatsaa?: number;
  duusakhOgnoo?: string | null;
  zakhialsanToo?: number;
  bukhMushgultiigAvakhEsekh?: number;
  busadSavlagaanuudiigAvakhEsekh?: number;
}

const quoted = (text = ''): string[] =>
  [...text.matchAll(/'((?:[^']|'')*)'/g)].map(([, code]) => code!.replaceAll("''", "'"));

function goodsAsked(barcode: unknown): Goods {
  const found = goodsOf(barcode);
  if (!found) throw new Refusal(`Бараа олдсонгүй: ${barcode}`);
  return found;
}

/** A band of 0 to 0 means no band: that is how lines without one carry it. */
function within({ ekhlekhKhugatsaa: from, duusakhKhugatsaa: to, ...asked }: Asked) {
  return ({ expiry }: Holding): boolean => {
    if (asked.duusakhOgnoo && expiry !== asked.duusakhOgnoo) return false;
    if (!to || expiry === null || asked.bukhMushgultiigAvakhEsekh) return true;
    const days = daysToExpiry(expiry);
    return days >= (from ?? 0) && days <= to;
  };
}

/** What lies in the warehouses asked for, else in the employee's own: a distributor's van. */
function held(asked: Asked, { employee }: Pick<PracticeRequest, 'employee'>): Holding[] {
  const one = asked.aguulakhiinKhoch ? [asked.aguulakhiinKhoch] : employee.aguulakhuud;
  const codes = asked.aguulakhuud ? quoted(asked.aguulakhuud) : one;
  return holdingsOf(goodsAsked(asked.baarKodniiKhoch).barcode, codes).filter(within(asked));
}

const inPackage = (code: string) => (holding: Holding) => (holding.package ?? LOOSE).code === code;

/** One row for all holdings that agree in the named columns; in pieces, or in boxes of a size. */
function balances<Row extends object>(holdings: Holding[], rowOf: (holding: Holding) => Row, size = 1) {
  const groups = new Map<string, { row: Row; holdings: Holding[] }>();
  for (const holding of holdings) {
    const row = rowOf(holding);
    const key = JSON.stringify(row);
    groups.set(key, { row, holdings: [...(groups.get(key)?.holdings ?? []), holding] });
  }
  return [...groups.values()].map((group) => ({
    ...group.row,
    uldegdel: Math.floor(piecesIn(group.holdings) / size),
  }));
}

/** Spreads an ordered quantity over the rows as a first proposal. */
function proposed<Row extends { uldegdel: number }>(rows: Row[], ordered = 0) {
  let left = ordered;
  return rows.map((row) => {
    const too = Math.max(0, Math.min(left, row.uldegdel));
    left -= too;
    return { ...row, too };
  });
}

const lot = ({ expiry }: Holding) => ({ duusakhOgnoo: expiry });
const serial = (holding: Holding) => ({
  tsuvral: holding.serial,
  savlagaaniiTsuvral: holding.boxSerial,
  duusakhOgnoo: holding.expiry,
  savlagaaniiKhoch: (holding.package ?? LOOSE).code,
});

/** The distributor's calls name their fields in upper camel case. */
interface DistributorAsks {
  BaarKodniiKhoch: string;
  SavlagaaniiKhoch: string | null;
  KhairtsganDakhiToo: number;
  Too: number;
  EkhlekhKhugatsaa?: number;
  DuusakhKhugatsaa?: number;
}

function distributor<Row extends object>(rowOf: (holding: Holding) => Row): Handler {
  return (request) => {
    const asks = request.body as DistributorAsks;
    const asked = {
      baarKodniiKhoch: asks.BaarKodniiKhoch,
      ekhlekhKhugatsaa: asks.EkhlekhKhugatsaa,
      duusakhKhugatsaa: asks.DuusakhKhugatsaa,
    };
    const all = held(asked, request);
    // Boxes that are only a way to count are made up of whatever lies loose.
    const boxed = asks.SavlagaaniiKhoch && goodsAsked(asks.BaarKodniiKhoch).boxes !== 'counted';
    const holdings = boxed ? all.filter(inPackage(asks.SavlagaaniiKhoch!)) : all;
    return proposed(balances(holdings, rowOf, asks.KhairtsganDakhiToo || 1), asks.Too);
  };
}

export const routes: Record<string, Handler> = {
  /** Packages. Boxes with serials are counted by a call of their own, so here they have none. */
  'zmstg/fex/ubsumaya': (request) => {
    const asked = request.body as Asked;
    const wanted = quoted(asked.savlagaanuud);
    const goods = goodsAsked(asked.baarKodniiKhoch);
    return packagesIn(held(asked, request), goods)
      .filter(
        ({ package: { code }, boxes }) =>
          boxes !== 0 &&
          (code === LOOSE.code || wanted.includes(code) || asked.busadSavlagaanuudiigAvakhEsekh === 1),
      )
      .map(({ package: { code, name, size }, boxes }) => {
        const serials = goods.boxes === 'serial' && code !== LOOSE.code;
        return {
          khoch: code,
          ner: name,
          khairtsganDakhiToo: size,
          too: 0,
          uldegdel: serials ? 0 : boxes,
          tsuvraltaiEsekh: serials ? 1 : 0,
        };
      });
  },

  /** Boxes with serials. */
  'zmstg/fex/utsbsumaya': (request) => {
    const asked = request.body as Asked;
    const wanted = quoted(asked.savlagaanuud);
    return packagesIn(held(asked, request), goodsAsked(asked.baarKodniiKhoch))
      .filter(({ package: { code } }) => wanted.includes(code))
      .map(({ package: { code, size }, boxes }) => ({
        khoch: code,
        khairtsganDakhiToo: size,
        uldegdel: boxes,
      }));
  },

  /** The lots of one package. One that is only a way to count shares the pieces of the lot. */
  'zmstg/fex/ubmukhaya': (request) => {
    const asked = request.body as Asked & { khairtsganDakhiToo?: number; uldegdelKhutlukhEsekh?: number };
    const all = held(asked, request);
    return asked.uldegdelKhutlukhEsekh
      ? balances(all.filter(inPackage(asked.savlagaaniiKhoch ?? '')), lot, asked.khairtsganDakhiToo)
      : balances(all, lot);
  },

  /** The serials of one package. */
  'zmstg/fex/ubtsukhaya': (request) => {
    const asked = request.body as Asked & { khairtsganDakhiToo?: number; too?: number };
    // Loose pieces of goods without date and serial have nothing to be told apart by.
    const holdings = held(asked, request)
      .filter(inPackage(asked.savlagaaniiKhoch ?? ''))
      .filter(({ expiry, serial, boxSerial }) => expiry ?? serial ?? boxSerial);
    return proposed(balances(holdings, serial, asked.khairtsganDakhiToo), asked.too);
  },

  /** Expiry bands: those the line has, by their end. */
  'zmstg/fex/tbkhdkhuaya': (request) => {
    const { buuniiAguulakhiinKhoch, zadgainAguulakhiinKhoch, udruud, ...asked } = request.body as Asked & {
      buuniiAguulakhiinKhoch?: string | null;
      zadgainAguulakhiinKhoch?: string | null;
      udruud?: number | string;
    };
    const codes = [...new Set([buuniiAguulakhiinKhoch, zadgainAguulakhiinKhoch])].filter(Boolean);
    const aguulakhuud = codes.map((code) => `'${code}'`).join(',');
    const ends = String(udruud ?? '').split(',');
    return bandsIn(held({ ...asked, aguulakhuud }, request))
      .filter(({ to }) => !udruud || ends.includes(String(to)))
      .map(({ from, to, discount, pieces }) => ({
        ekhlekhKhugatsaa: from,
        duusakhKhugatsaa: to,
        khuvi: discount,
        bolomjitUldegdel: pieces,
      }));
  },

  /** The storekeeper's lots and serials. */
  'zmstg/fex/mubdjpaya': (request) => {
    const asked = request.body as Asked;
    return proposed(balances(held(asked, request), lot), asked.zakhialsanToo);
  },
  'zmstg/fex/tsubdjaya': (request) => {
    const asked = request.body as Asked;
    return proposed(
      balances(held(asked, request), ({ serial: tsuvral }) => ({ tsuvral })),
      asked.zakhialsanToo,
    );
  },

  /** What a customer holds. */
  'zmstg/fex/tkhdbubtsjstkha': ({ body }) => {
    const { baarKodniiKhoch, khariltsagchiinKhoch, turul } = body as Record<string, string>;
    const goods = goodsAsked(baarKodniiKhoch);
    const holdings = heldByCustomer(goods, String(khariltsagchiinKhoch));
    if (turul === 'savlagaa')
      // A row for each date, serial or box: what does not tell the goods apart stays out.
      return balances(holdings, (holding) => {
        const { code, size } = holding.package ?? LOOSE;
        const { tsuvral, savlagaaniiTsuvral, duusakhOgnoo } = serial(holding);
        return {
          savlagaaniiKhoch: code,
          khairtsganDakhiToo: size,
          ...(duusakhOgnoo && { duusakhOgnoo }),
          ...(tsuvral && { tsuvral }),
          ...(savlagaaniiTsuvral && { savlagaaniiTsuvral }),
        };
      })
        .filter(({ uldegdel, khairtsganDakhiToo }) => uldegdel >= khairtsganDakhiToo)
        .map(({ uldegdel, ...row }) => ({ ...row, too: Math.floor(uldegdel / row.khairtsganDakhiToo) }));
    const rows =
      turul === 'mushgult'
        ? balances(holdings, lot)
        : balances(holdings, ({ serial: tsuvral }) => ({ tsuvral }));
    return rows.map(({ uldegdel, ...row }) => ({ ...row, too: uldegdel }));
  },

  /** The boxes with serials in a distributor's van. */
  'zmstg/fex/ttkhbkhbstsma': (request) => {
    const asked = request.body as Asked;
    const wanted = quoted(asked.savlagaanuud);
    return held(asked, request)
      .filter(({ package: box }) => box && wanted.includes(box.code))
      .map((holding) => ({ ...serial(holding), uldegdel: holding.pieces / holding.package!.size, too: 0 }));
  },

  /** The distributor's lots and serials. */
  'zmstg/fex/ttkhbkhbmmaya': distributor((holding) => ({
    ...lot(holding),
    savlagaaniiTsuvral: holding.boxSerial,
  })),
  'zmstg/fex/ttkhbkhbtsmaya': distributor(serial),
};

export const queries: Record<string, QueryHandler> = {
  /** The serials in the van of whoever has logged in under that name. */
  tugeegchiinTsuvraluud: ({ nevtersenKhereglegch, baarKodniiKhoch }) => {
    const employee = employees.find(({ login }) => login === nevtersenKhereglegch);
    return balances(
      holdingsOf(goodsAsked(baarKodniiKhoch).barcode, employee?.aguulakhuud ?? []),
      ({ serial: TSUVRAL }) => ({ TSUVRAL }),
    ).map(({ TSUVRAL, uldegdel }) => ({ TSUVRAL, ULDEGDEL: uldegdel }));
  },
};
