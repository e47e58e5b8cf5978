import { customerOf } from './customers';
import type { Line } from './documents';
import { goodsOf } from './goods';
import { discountOf, documentPromotion, goodsPromotions, matrixOf } from './offers';
import { dayFromToday } from './stock';

type Fields = Record<string, unknown>;

const round = (amount: number) => Math.round(amount * 100) / 100;
const sum = <T>(rows: T[], value: (row: T) => number) =>
  round(rows.reduce((all, row) => all + value(row), 0));

/** A price to reckon with: -1 says that none is set, and such goods cost nothing. */
const costOf = (une: unknown): number => Math.max(Number(une ?? 0), 0);

/** What a coupon takes off a document. */
export const couponOf = ({ kuponiiMedeelel }: Fields): number =>
  Number((kuponiiMedeelel as Fields | null | undefined)?.ashiglajBolokhDun ?? 0);

/** What is set against a document: what the company owes the customer, else his coupon. */
export const usedOf = (document: Fields): number =>
  Number(document.ugluguusKhaakhDun ?? 0) || couponOf(document);

/** What the whole document takes off, a discount and a matrix: when there are fewer goods, the same part of them. */
export function offersFor({ niitDun, dungiinKhyamdral, matritsiinMedeelel }: Fields, total: number) {
  const part = (offer: unknown) => {
    const { khyamdral, ...rest } = (offer ?? {}) as Fields;
    return { ...rest, khyamdral: round((Number(khyamdral ?? 0) * total) / (Number(niitDun) || 1)) };
  };
  const offers = {
    ...(dungiinKhyamdral ? { dungiinKhyamdral: part(dungiinKhyamdral) } : {}),
    ...(matritsiinMedeelel ? { matritsiinMedeelel: part(matritsiinMedeelel) } : {}),
  };
  return { offers, off: sum(Object.values(offers), ({ khyamdral }) => khyamdral) };
}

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

/** Prices include it: a tenth on top. */
export const vatIn = ({ khariltsagchiinKhoch, nuatTootsokhEsekh }: Fields, amount: number): number =>
  customerOf(khariltsagchiinKhoch)?.vatFree || nuatTootsokhEsekh === 0 ? 0 : round(amount / 11);

/** The document as the check answers it. What a coupon or an offset takes off is worked out on the phone. */
export function price(document: Fields): Fields {
  const discounts = Number(document.khyamdralUramshuulalShalgakhEsekh ?? 1) === 1;
  const lines = (document.baraanuud as Line[]).map((line) =>
    priceLine({ ...line, too: Number(line.too), negjUne: costOf(line.negjUne) }, discounts),
  );
  const customer = customerOf(document.khariltsagchiinKhoch);
  const offered = discounts ? customer : undefined;
  const total = sum(lines, ({ negjUne, too }) => negjUne * too);
  const goodsOff = sum(lines, (line) => line.negjUne * line.too - Number(line.niitDun));
  const undiscounted = sum(
    lines.filter(({ khyamdarsanUne, negjUne }) => khyamdarsanUne === negjUne),
    ({ negjUne, too }) => negjUne * too,
  );
  const totals = { total, off: goodsOff, undiscounted };
  const dungiinKhyamdral = discountOf(offered, totals);
  const off = round(goodsOff + (dungiinKhyamdral?.khyamdral ?? 0));
  const uramshuulluud = discounts ? goodsPromotions(lines) : [];
  const dungiinUramshuulal = documentPromotion(offered, lines, total - off);
  const gifts = [...uramshuulluud, dungiinUramshuulal].flatMap((each) => each?.olgolt ?? []);
  const chosen = sum(gifts, ({ too }) => too);
  const toChoose = [...uramshuulluud, dungiinUramshuulal].some((each) =>
    each?.olgolt?.every(({ too }) => too === 0),
  );
  return {
    ...document,
    baraanuud: lines,
    niitDun: total,
    niitKhyamdral: off,
    tulukhDun: round(total - off),
    niitNuat: vatIn(document, total),
    dungiinKhyamdral,
    matritsiinMedeelel: matrixOf(offered, totals),
    uramshuulluud: uramshuulluud.length > 0 ? uramshuulluud : null,
    dungiinUramshuulal,
    niitUramshuulaldUgsunBaraaniiToo: toChoose ? -1 : chosen,
  };
}

/** What is due doesn't follow from the total and what comes off. */
export function addsUp(document: Fields): boolean {
  const number = (field: unknown) => Number(field ?? 0);
  const due =
    number(document.niitDun) -
    number(document.niitKhyamdral) -
    usedOf(document) -
    number(document.butsaaltiinDun);
  return Math.abs(Math.max(due, 0) - number(document.tulukhDun)) < 0.01;
}

const isOld = (day: unknown) => String(day) < dayFromToday(-30);

/** A return as the check answers it: at the prices of the day asked for, which were lower a month ago. */
export function priceReturn(document: Fields): Fields {
  const lines = (document.baraanuud as Fields[]).map((line) => {
    const { price, picture } = goodsOf(line.baarKodniiKhoch) ?? {};
    const une = costOf(price);
    const negjUne = isOld(document.ognoo) ? round(une * 0.9) : une;
    // A package is counted in boxes.
    const too = Number(line.butsaakhToo) * Number(line.khairtsganDakhiToo ?? 1);
    return {
      ...line,
      too,
      negjUne,
      khyamdarsanUne: negjUne,
      niitDun: round(negjUne * too),
      zurgiinZam: picture,
    };
  });
  const niitDun = sum(lines, (line) => line.niitDun);
  return { ...document, baraanuud: lines, niitDun, niitKhyamdral: 0, tulukhDun: niitDun };
}

/**
 * A delivery after its quantities were changed. Fewer goods bring fewer gifts: how many of those that lie in the van
 * are given is chosen anew, up to what was loaded of each.
 */
export function priceDelivery(document: Fields): Fields {
  const lines = document.baraanuud as Fields[];
  const ordered = (line: Fields) => Number(line.uurchlugdsunZakhialgiinToo ?? line.too);
  const loaded = (line: Fields) => Number(line.ankhniiUramshuulliinToo ?? 0);
  const share = sum(lines, ordered) / sum(lines, (line) => Number(line.nuurniiZakhialgiinToo ?? line.too));
  const davtamj = Math.floor(sum(lines, loaded) * share);
  const khoch = `UR-${document.barimtiinKhoch}`;
  const olgolt = lines
    .filter((line) => loaded(line) > 0)
    .map((line) => ({
      ...line,
      savlagaanuud: null,
      mushgultuud: null,
      uramshuulliinKhoch: khoch,
      bagtsiinDugaar: 0,
      olgokhToo: 1,
      too: 0,
      deedKhyazgaar: loaded(line),
    }));
  const baraanuud = lines.map((line) => ({
    ...line,
    uurchlugdsunUramshuulliinToo: 0,
    gargasanToo: ordered(line),
    niitDun: round(ordered(line) * costOf(line.khyamdarsanUne ?? line.negjUne)),
  }));
  const niitDun = sum(lines, (line) => ordered(line) * costOf(line.negjUne));
  const { offers, off } = offersFor(document, niitDun);
  const due = round(sum(baraanuud, (line) => line.niitDun) - off);
  return {
    ...document,
    ...offers,
    baraanuud,
    niitDun,
    tulukhDun: round(Math.max(due - usedOf(document), 0)),
    niitKhyamdral: round(niitDun - due),
    niitNuat: vatIn(document, niitDun),
    uramshuulluud:
      olgolt.length > 0
        ? [{ khoch, bagtsiinNer: 'Захиалгын урамшуулал', tailbar: 'Хүргэсэн тоогоор', davtamj, olgolt }]
        : null,
    dungiinUramshuulal: null,
    niitUramshuulaldUgsunBaraaniiToo: 0,
  };
}
