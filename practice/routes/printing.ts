/*
 * Supplies the customer, employee and bank account details that are printed on receipts and pages.
 * Two lookups serve five query names, and one that finds nobody answers with no rows.
 */
import { customerOf } from '../data/customers';
import { employees } from '../data/employees';
import type { Handler, QueryHandler } from '../types';

/**
 * Renames the customer's fields to the columns of the printed form; there is no home address to
 * give, so that column is null.
 */
const customer: QueryHandler = ({ khariltsagchiinKhoch }) => {
  const found = customerOf(khariltsagchiinKhoch);
  if (!found) return [];
  const { registration, phone, address } = found;
  return [{ BURTGELIINDUGAAR: registration, UTAS: phone, ALBANKHAYAG: address, GERIINKHAYAG: null }];
};

const employee: QueryHandler = ({ ajiltniiKhoch }) =>
  employees
    .filter((each) => each.ajiltniiKhoch === ajiltniiKhoch)
    .map(({ ajiltniiNer }) => {
      // The stored name is split at its dot: 'Б.Бат' gives OVOG 'Б' and NER 'Бат'. A name without
      // a dot leaves NER undefined.
      const [OVOG, NER] = ajiltniiNer.split('.');
      return {
        OVOG,
        NER,
        UTAS: '88000015',
        GEREETESEKH: 0,
        GEREETAJILTNIIDANS: null,
        BURTGELIINDUGAAR: 'УБ90010115',
        ALBANKHAYAG: null,
        GERIINKHAYAG: 'Улаанбаатар хот, Баянгол дүүрэг, 3-р хороо',
      };
    });

/** Who and what is named on receipts and pages. */
export const queries: Record<string, QueryHandler> = {
  barimtiinKhariltsagch: customer,
  barimtiinKhudaldaaniiTuluulugch: employee,
  barimtiinTugeegch: employee,
  pdfKhariltsagch: customer,
  pdfAjiltan: employee,
};

export const routes: Record<string, Handler> = {
  // A fixed list that doesn't depend on the request.
  sku_nekhemjlekhiinDansnuudAvya: () => [
    { bankniiNer: 'Зоос банк А', bankniiDansniiKhoch: '5000123401' },
    { bankniiNer: 'Зоос банк Б', bankniiDansniiKhoch: '4000567802' },
  ],
};
