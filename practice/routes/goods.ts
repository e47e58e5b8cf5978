import { bundleOf, bundleRow, bundlesOf, partRows, stockOf } from '../data/bundles';
import { warehouses } from '../data/company';
import { allDocuments, changeable, type Line } from '../data/documents';
import { type Goods, goods } from '../data/goods';
import { goodsRow } from '../data/goodsRow';
import { holdingsOf, piecesIn } from '../data/stock';
import { type PageQuery, pageOf, searchedPage, searchRows } from '../list';
import type { Handler, PracticeRequest, RowsHandler } from '../types';

interface GoodsQuery extends PageQuery {
  khariltsagchiinKhoch?: string;
  aguulakhiinKhoch?: string;
  salbariinKhoch?: string;
  /** 0: with stock; 1: without stock as well; 2: all. */
  uldegdelguiBaraaAvakhEsekh?: number;
  barimtiinTurul?: string;
  uneAvakhEsekh?: boolean;
  erembelelt?: string | false;
  songoltiinTurul?: 'baraa' | 'buleg' | 'angilal' | 'bukh';
  songoltuud?: string;
  baraaniiTurul?: string;
  bagtsBaraaniiBaarKodniiKhoch?: string | null;
  zuvkhunKhyamdralUramshuulaltaiEsekh?: number;
}

/** A van distributor asks the warehouses for goods to take along. */
const FOR_THE_VAN = 'MashiniiBorluulaltKhuselt';
/** Goods that come in need not be in stock. */
const INCOMING = ['BorluulaltiinButsaalt', 'MashiniiBorluulaltiinButsaalt', 'BusadOrlogo'];

/** The warehouses whose goods are asked for: the one named, those of the employee, or those of the branch. */
function warehousesAsked(query: GoodsQuery, { employee }: PracticeRequest): string[] {
  if (query.aguulakhiinKhoch) return [query.aguulakhiinKhoch];
  const branch = query.salbariinKhoch || employee.salbariinKhoch;
  const own = branch === employee.salbariinKhoch && query.barimtiinTurul !== FOR_THE_VAN;
  if (own && employee.aguulakhuud.length > 0) return employee.aguulakhuud;
  return warehouses
    .filter((each) => each.branch === branch && each.kind !== 'van' && each.kind !== 'returns')
    .map(({ code }) => code);
}

const byName = new Intl.Collator('mn', { numeric: true });

const wantsAll = ({ uldegdelguiBaraaAvakhEsekh, barimtiinTurul = '' }: GoodsQuery): boolean =>
  !!uldegdelguiBaraaAvakhEsekh || INCOMING.includes(barimtiinTurul);

/** What the employee's own warehouses hold, beside the stock that can be asked for. */
const ownStock = ({ barcode }: Goods, codes: readonly string[]) => piecesIn(holdingsOf(barcode, codes));

/** The lines of a customer's orders that can still be changed: the app adds their pieces where it edits one. */
const orderedFor = (customer = ''): Line[] =>
  allDocuments()
    .filter((each) => each.customer === customer && each.kind === 'Borluulalt' && changeable(each))
    .flatMap(({ lines }) => lines);

const inStock = (codes: string[]) => (each: Goods) => piecesIn(holdingsOf(each.barcode, codes)) > 0;

function chosen({ songoltiinTurul, songoltuud }: GoodsQuery): (each: Goods) => boolean {
  if (!songoltuud) return () => true;
  if (songoltiinTurul === 'bukh')
    return ({ barcode, maker, category }) =>
      [barcode, maker, category.name].some((code) => songoltuud.includes(`'${code}'`));
  if (songoltiinTurul === 'buleg') return ({ maker }) => maker === songoltuud;
  return songoltiinTurul === 'angilal' ? ({ category }) => category.name === songoltuud : () => true;
}

/** Rows {`Khoch`, `Too`} of the groups or categories, each with the number of its goods. */
function counted(nameOf: (each: Goods) => string): Handler {
  return (request) => {
    const query = (request.body ?? {}) as GoodsQuery;
    const stocked = inStock(warehousesAsked(query, request));
    const counts = new Map<string, number>();
    for (const each of goods)
      if (wantsAll(query) || stocked(each)) counts.set(nameOf(each), (counts.get(nameOf(each)) ?? 0) + 1);
    const rows = [...counts].map(([Khoch, Too]) => ({ Khoch, Too }));
    return searchedPage(rows, query, ['Khoch']);
  };
}

/** Among bundles a stock filter of 1 means only those without stock. */
function bundleRows(query: GoodsQuery, branch: string) {
  const { uldegdelguiBaraaAvakhEsekh: filter = 0 } = query;
  const found = searchRows(bundlesOf(branch), query.khaikhUtga, ['barcode', 'name']).filter(
    (bundle) => filter === 2 || (filter === 1) === (stockOf(bundle) === 0),
  );
  return pageOf(found, query).page.map(bundleRow);
}

export const routes: Record<string, Handler> = {
  'zmstg/fex/tnkhbjkha': (request) => {
    const query = (request.body ?? {}) as GoodsQuery;
    const branch = query.salbariinKhoch || request.employee.salbariinKhoch;
    if (query.baraaniiTurul === 'Bagts_baraa') return bundleRows(query, branch);
    if (query.baraaniiTurul === 'Bagts_baraanii_orts') {
      const bundle = bundleOf(query.bagtsBaraaniiBaarKodniiKhoch, branch);
      return bundle ? partRows(bundle) : [];
    }
    const codes = warehousesAsked(query, request);
    const found = searchRows(goods, query.khaikhUtga, ['barcode', 'name', 'code'])
      .filter(chosen(query))
      .filter((each) => !query.zuvkhunKhyamdralUramshuulaltaiEsekh || each.discounted || each.promoted)
      .filter(wantsAll(query) ? () => true : inStock(codes));
    if (query.erembelelt === 'Magadlal') found.sort((a, b) => b.likelihood - a.likelihood);
    else found.sort((a, b) => byName.compare(a.name, b.name));
    // Orders are prepared in a warehouse: what lies in a van is not held for them.
    const ofVan = warehouses.some(({ code, kind }) => kind === 'van' && codes.includes(code));
    const ordered = ofVan ? [] : orderedFor(query.khariltsagchiinKhoch);
    return pageOf(found, query).page.map((each) => {
      const { buleg, aguulakhuud } = request.employee;
      const row = goodsRow(each, codes, buleg === 'ZakhialgiinBorluulagch');
      for (const { baarKodniiKhoch, too } of ordered)
        if (baarKodniiKhoch === each.barcode) row.bolomjitUldegdel -= Number(too);
      if (query.barimtiinTurul === FOR_THE_VAN) row.uuriinUldegdel = ownStock(each, aguulakhuud);
      return query.uneAvakhEsekh === false ? { ...row, negjUne: null } : row;
    });
  },
  'zmstg/fex/tnkhbbja': counted(({ maker }) => maker),
  'zmstg/fex/tnkhbaja': counted(({ category }) => category.name),
};

export const streams: Record<string, RowsHandler> = {
  /** Goods that another branch can send, with what the asking warehouse has itself. */
  bts_oronNutgiinKhuseltiinBaraaniiMedeelelAvya: (request) => {
    const query = Object.fromEntries(request.query) as GoodsQuery & { zarSalbariinKhoch?: string };
    const codes = warehousesAsked({ salbariinKhoch: query.zarSalbariinKhoch }, request);
    const own = query.aguulakhiinKhoch ? [query.aguulakhiinKhoch] : request.employee.aguulakhuud;
    return goods
      .filter(chosen(query))
      .filter(inStock(codes))
      .sort((a, b) => byName.compare(a.name, b.name))
      .map((each) => ({ ...goodsRow(each, codes), uuriinUldegdel: ownStock(each, own) }));
  },
};
