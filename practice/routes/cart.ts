import { goods } from '../data/goods';
import { holdingsOf, piecesIn } from '../data/stock';
import { type Handler, Refusal } from '../types';

export const routes: Record<string, Handler> = {
  /** The pieces of a goods item that the employee can order now. */
  'zmstg/fex/tbuldmaya': ({ query, employee }) => {
    const found = goods.find(({ barcode }) => barcode === query.get('baarKodniiKhoch'));
    if (!found) throw new Refusal('Бараа олдсонгүй');
    return piecesIn(holdingsOf(found.barcode, employee.aguulakhuud));
  },
};
