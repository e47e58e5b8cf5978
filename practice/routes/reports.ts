import { customers } from '../data/customers';
import { creditSalesOf, debtOf, oldDebtOf } from '../data/debts';
import { allDocuments, rowOf } from '../data/documents';
import { employees, loginOf } from '../data/employees';
import { type PageQuery, searchedPage } from '../list';
import type { Handler } from '../types';

const day = (ago: number) => {
  const date = new Date();
  date.setDate(date.getDate() - ago);
  return `${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}-${String(date.getDate()).padStart(2, '0')}`;
};

/** What the customers of the employee's branch owe, or one of them. */
const balances: Handler = ({ body, employee }) => {
  const query = body as PageQuery & { khariltsagchiinKhoch?: string };
  const rows = customers
    .filter(({ branch }) => branch === employee.salbariinKhoch)
    .filter(({ code }) => !query.khariltsagchiinKhoch || code === query.khariltsagchiinKhoch)
    .map(({ code, name }) => ({
      khariltsagchiinKhoch: code,
      khariltsagchiinNer: name,
      uldegdelDun: debtOf(code),
    }));
  return searchedPage(rows, query, ['khariltsagchiinKhoch', 'khariltsagchiinNer']);
};

/** What a customer's balance is made up of: sales on credit. */
const debts: Handler = ({ body }) => {
  const query = body as PageQuery & { khariltsagchiinKhoch: string };
  const maker = employees.find(({ buleg }) => buleg === 'KhudaldaaniiTuluulugch')!;
  const sales = creditSalesOf(query.khariltsagchiinKhoch).map(rowOf);
  const old = Array.from({ length: oldDebtOf(query.khariltsagchiinKhoch) / 40_000 }, (_, index) => ({
    khudaldaaniiTuluulugchiinKhoch: maker.ajiltniiKhoch,
    khudaldaaniiTuluulugchiinNer: maker.ajiltniiNer,
    khudaldaaniiTuluulugchiinUtasniiDugaar: index % 2 === 0 ? '99001100' : null,
    barimtiinTailbar: index % 3 === 2 ? '' : `Зээлийн борлуулалт №${index + 1}`,
    barimtiinOgnoo: day(7 * index + 3),
    uussenOgnoo: day(7 * index + 2),
    uldegdelDun: 40_000,
  }));
  const rows = [
    ...sales.map((sale) => ({
      khudaldaaniiTuluulugchiinKhoch: sale.khudaldaaniiTuluulugchiinKhoch,
      khudaldaaniiTuluulugchiinNer: sale.khudaldaaniiTuluulugchiinNer,
      khudaldaaniiTuluulugchiinUtasniiDugaar: null,
      barimtiinTailbar: '',
      barimtiinOgnoo: sale.barimtiinOgnoo,
      uussenOgnoo: String(sale.burtgesenOgnoo).slice(0, 10),
      uldegdelDun: sale.tulukhDun,
    })),
    ...old,
  ];
  return searchedPage(rows, query);
};

/** What the employee's sales of some days come to, by goods: what was ordered from him, or what he has handed over. */
const soldGoods =
  (field: 'too' | 'zarlaga'): Handler =>
  ({ body, employee }) => {
    const query = body as PageQuery & { ekhlekhOgnoo: string; duusakhOgnoo: string };
    const person = employee.buleg === 'Tugeegch' ? 'distributor' : 'maker';
    const sold = new Map<string, { baarKodniiKhoch: string; baarKodniiNer: unknown; quantity: number }>();
    for (const document of allDocuments()) {
      if (document.kind !== 'Borluulalt' || document[person] !== loginOf(employee)) continue;
      if (field === 'zarlaga' ? document.progress !== 'Amjilttai' : document.progress === 'Tsutsalsan')
        continue;
      if (document.made < query.ekhlekhOgnoo || document.made > query.duusakhOgnoo) continue;
      for (const { baarKodniiKhoch, baarKodniiNer, too, gargasanToo } of document.lines) {
        const row = sold.get(baarKodniiKhoch) ?? { baarKodniiKhoch, baarKodniiNer, quantity: 0 };
        row.quantity += Number(field === 'zarlaga' ? (gargasanToo ?? too) : too);
        sold.set(baarKodniiKhoch, row);
      }
    }
    const rows = [...sold.values()].map(({ quantity, ...row }) => ({ ...row, [field]: quantity }));
    return searchedPage(rows, query, ['baarKodniiKhoch', 'baarKodniiNer']);
  };

export const routes: Record<string, Handler> = {
  tln_khtkhuaya: balances,
  tln_tchkhuaya: balances,
  tln_khtkhuzya: debts,
  tln_tchkhuzya: debts,
  bts_khtbbjavya: soldGoods('too'),
  'zmstg/fex/tbbraya': soldGoods('zarlaga'),
};
