import { goods, goodsOf } from '../data/goods';
import { holdingsOf, piecesIn } from '../data/stock';
import type { Handler, QueryHandler } from '../types';

/** What the app asks about a goods line before it opens it. */
export const queries: Record<string, QueryHandler> = {
  /** Whether the boxes of a package carry serials. */
  savlagaaTsuvraltaiEsekh: ({ savlagaaniiKhoch }) =>
    goods
      .filter(({ packages }) => packages.some(({ code }) => code === savlagaaniiKhoch))
      .map(({ boxes }) => ({ TSUVRALTAIESEKH: boxes === 'serial' ? 1 : 0 })),
};

export const routes: Record<string, Handler> = {
  /** Unit cost and available stock. */
  'zmstg/fex/sbtuyeua': ({ body }) => {
    const { baarKodniiKhoch, aguulakhiinKhoch } = body as Record<string, string | null>;
    const found = goodsOf(baarKodniiKhoch);
    if (!found) return {};
    const holdings = holdingsOf(found.barcode, aguulakhiinKhoch ? [aguulakhiinKhoch] : undefined);
    return { urtug: Math.round(found.price * 0.8), uldegdel: piecesIn(holdings) };
  },
};
