import { MAIN } from '../data/company';
import { allDocuments, type Document, decide, documentOf } from '../data/documents';
import { employees } from '../data/employees';
import {
  customersOf,
  customersOnLoading,
  daySummaries,
  fetchReturn,
  load,
  loadingRow,
  unload,
  vehiclesOn,
  waitingLoadings,
} from '../data/loadings';
import { randomFrom } from '../data/random';
import { takeBack } from '../data/tours';
import { dayOf } from '../data/vehicles';
import { searchedPage } from '../list';
import { type Body, bodyOf, type Handler, Refusal } from '../types';

const PLATE = ['mashiniiDugaar'];

/** Distributors' requests are orders on tour that wait for the transport manager. */
const requested = (postponed: unknown, distributor?: unknown): Document[] => {
  const queue = Number(postponed) === 1 ? 'KhoishluulakhKhariltsagchiinToo' : 'ShiljuulekhKhariltsagchiinToo';
  return allDocuments().filter(
    (each) => each.queue === queue && (distributor === undefined || codeOf(each.distributor) === distributor),
  );
};
const codeOf = (login: string | null) => employees.find((each) => each.login === login)?.ajiltniiKhoch;

/** One row for each distributor who asks. */
function requests(postponed: boolean): object[] {
  const all = requested(postponed ? 1 : 0);
  return [...new Set(all.map(({ distributor }) => distributor))].map((login) => {
    const own = all.filter(({ distributor }) => distributor === login);
    const employee = employees.find((each) => each.login === login)!;
    const dun = customersOf(own).reduce(
      (sum: number, each) => sum + (each as { niitDun: number }).niitDun,
      0,
    );
    return {
      ...loadingRow(own[0]!.loading!, own[0]!.queue!),
      tugeegchiinKhoch: employee.ajiltniiKhoch,
      tugeegchiinNer: employee.ajiltniiNer,
      niitZakhialga: own.length,
      niitDun: dun,
    };
  });
}

function move(codes: readonly string[], loading: unknown, day: unknown): void {
  for (const code of codes) {
    const document = documentOf(code);
    if (!document) throw new Refusal(`${code} кодтой баримт олдсонгүй`);
    Object.assign(document, { loading: String(loading), day: String(day).slice(0, 10) });
  }
}

const loadings = (body: unknown): Body[] => {
  if (!Array.isArray(body) || body.length === 0) throw new Refusal('Ачилт дутуу байна', 400);
  return body as Body[];
};

export const routes: Record<string, Handler> = {
  'zmstg/fex/tmkhyemaya': () => daySummaries('TmsZBToo'),
  'zmstg/fex/tmkhyngbamaya': () => daySummaries('NyaravGargaaguiAchiltiinToo'),
  'zmstg/fex/tmuokhajaya': (request) => {
    const { ognoo, achaataigKharakh, achigdsanEsekh, shiljuulekhEsekh, khoishluulakhEsekh } = bodyOf(request);
    const rows =
      shiljuulekhEsekh || khoishluulakhEsekh
        ? requests(khoishluulakhEsekh === 1)
        : waitingLoadings(String(ognoo), achigdsanEsekh ? 'NyaravGargaaguiAchiltiinToo' : 'TmsZBToo');
    const shown = achaataigKharakh
      ? rows
      : rows.filter((row) => (row as { niitZakhialga: number }).niitZakhialga === 0);
    return searchedPage(shown, bodyOf(request), [...PLATE, 'tugeegchiinNer']);
  },
  'zmstg/fex/smkhzjaya': (request) =>
    searchedPage(customersOnLoading(String(bodyOf(request).achiltiinKhoch)), bodyOf(request)),
  'zmstg/fex/stkhzjaya': (request) => {
    const { tugeegchiinKhoch, khoishluulakhEsekh } = bodyOf(request);
    return searchedPage(customersOf(requested(khoishluulakhEsekh, tugeegchiinKhoch)), bodyOf(request));
  },

  /** With a customer, how far each vehicle is from him. */
  'zmstg/fex/tmmbabmjaya': (request) => {
    const customer = request.query.get('khariltsagchiinKhoch');
    const rows = vehiclesOn(String(bodyOf(request).khurgegdekhOgnoo)).map((row, index) => ({
      ...row,
      ...(customer && {
        KhoorondiinZai: index % 5 === 4 ? 99999 : randomFrom(`${customer} ${index}`).between(1, 60) / 8,
      }),
    }));
    return searchedPage(rows, bodyOf(request), PLATE);
  },
  'zmstg/fex/tmmbmtshabma': (request) =>
    searchedPage(vehiclesOn(String(bodyOf(request).khurgegdekhOgnoo)), bodyOf(request), PLATE),

  'zmstg/fex/sabnbtrshye': ({ body }) => {
    for (const { achiltiinKhoch, jolooch } of loadings(body))
      if (!load(String(achiltiinKhoch), (jolooch as string) || null))
        throw new Refusal(`${achiltiinKhoch} ачилтад захиалга алга`);
    return 'Amjilttai';
  },
  'zmstg/fex/satsbabye': ({ body }) => {
    for (const { achiltiinKhoch, shaltgaan } of loadings(body)) {
      if (!shaltgaan) throw new Refusal('Шалтгаан дутуу байна', 400);
      if (!unload(String(achiltiinKhoch))) throw new Refusal('Нярав ачилтыг баталсан байна');
    }
    return 'Amjilttai';
  },
  'zmstg/fex/tizkhkhbuya': (request) => {
    const { tugeegchiinKhoch, khariltsagchid } = bodyOf(request);
    const chosen = requested(1, tugeegchiinKhoch).filter(
      ({ customer }) =>
        khariltsagchid === undefined || String(khariltsagchid).split(',').includes(`'${customer}'`),
    );
    if (chosen.length === 0) throw new Refusal('Хүсэлт олдсонгүй');
    for (const order of chosen) {
      decide(order, 'Tugeegch');
      takeBack(order.customer!);
    }
    return 'Amjilttai';
  },

  /** Orders onto a vehicle that is still to be loaded. */
  'zmstg/fex/tmtbkhzachya': ({ body }) => {
    for (const { barimtiinKhoch, achiltiinKhoch } of loadings(body)) {
      move([String(barimtiinKhoch)], achiltiinKhoch, dayOf(String(achiltiinKhoch)));
      decide(documentOf(barimtiinKhoch)!, 'TugeeltiinManager', 'TmsZBToo');
    }
    return 'Amjilttai';
  },
  /** Delivery sales are fetched from the warehouse by their distributor. */
  'zmstg/fex/tmkhuzachya': ({ body }) => {
    for (const { barimtiinKhoch, achiltiinKhoch } of loadings(body)) {
      move([String(barimtiinKhoch)], achiltiinKhoch, dayOf(String(achiltiinKhoch)));
      const document = documentOf(barimtiinKhoch)!;
      decide(document, 'Tugeegch', 'KhurgeltiinBorluulaltAvakh');
      document.from ??= MAIN;
    }
    return 'Amjilttai';
  },
  'zmstg/fex/khbutsachoyo': (request) => {
    const { BarimtiinKhochuud, AchiltiinKhoch } = bodyOf(request);
    for (const { barimtiinKhoch } of loadings(BarimtiinKhochuud)) {
      move([String(barimtiinKhoch)], AchiltiinKhoch, dayOf(String(AchiltiinKhoch)));
      fetchReturn(documentOf(barimtiinKhoch)!);
    }
    return 'Amjilttai';
  },
  'zmstg/fex/tmkhzashye': (request) => {
    const { ShineAchiltiinKhoch, BarimtiinKhochuud, KhurgegdekhOgnoo } = bodyOf(request);
    const codes = String(BarimtiinKhochuud)
      .split(',')
      .map((each) => each.split(':')[0]!);
    move(codes, ShineAchiltiinKhoch, KhurgegdekhOgnoo);
    return 'Amjilttai';
  },
  /** A whole loading, or the customers of a request. */
  'zmstg/fex/tmnabnuarshye': (request) => {
    const { KhuuchinAchiltiinKhoch, ShineAchiltiinKhoch, KhurgegdekhOgnoo, khoishluulakhEsekh, jagsaalt } =
      bodyOf(request);
    if (KhuuchinAchiltiinKhoch) {
      const orders = allDocuments().filter(({ loading }) => loading === KhuuchinAchiltiinKhoch);
      move(
        orders.map(({ code }) => code),
        ShineAchiltiinKhoch,
        KhurgegdekhOgnoo,
      );
      return 'Amjilttai';
    }
    for (const { khariltsagchiinKhoch, tugeegchiinKhoch } of loadings(jagsaalt))
      for (const order of requested(khoishluulakhEsekh, tugeegchiinKhoch))
        if (order.customer === khariltsagchiinKhoch) {
          move([order.code], (ShineAchiltiinKhoch as string[])[0], KhurgegdekhOgnoo);
          if (khoishluulakhEsekh === 1) decide(order, 'TugeeltiinManager', 'TmsZBToo');
          else decide(order, 'Tugeegch');
        }
    return 'Amjilttai';
  },
  /** A regional delivery gets its vehicle, and is then issued. */
  'zmstg/fex/onkhshkhya': (request) => {
    const { ursgaliinTulkhuur, achiltiinKhoch } = bodyOf(request);
    const document = allDocuments().find(({ flow }) => flow === ursgaliinTulkhuur);
    if (!document) throw new Refusal('Хөдөлгөөн олдсонгүй');
    document.loading = String(achiltiinKhoch);
    decide(document, 'AguulakhiinNyarav', 'OronNutgiinKhurgeltGargakh');
    return 'Amjilttai';
  },
};
