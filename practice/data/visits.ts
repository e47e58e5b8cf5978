/*
 * Works out a customer's day from the shared documents: one function looks from the side of
 * whoever made them, another from the side of a loading, and a third counts the packages still
 * out. Row flags come from the same filtered lists as the codes, so a document that changes its
 * progress moves both at the next call. Only failed visits are stored here; the rest is computed
 * anew on each call.
 */
import type { Khariltsagch } from '../../src/server_client/turul';
import { perRun } from '../state';
import { customerOf } from './customers';
import { allDocuments, changeable, type Document, type Progress } from './documents';
import { goods } from './goods';
import { stopOf } from './tours';

/** What the documents say about a customer's day: the rows of the customer lists and the customer's menu agree by it. */

type FailedVisit = Pick<Khariltsagch, 'AmjiltguiZochlolEsekh' | 'AmjiltguiShaltgaan' | 'AmjiltguiZurgiinZam'>;

/** By whoever went there in vain, and by customer. */
const failedVisits = perRun(() => new Map<string, Map<string, FailedVisit>>());

/**
 * Hands out the live map, not a copy: what a caller puts in it is there for the next one who asks
 * with the same login.
 */
export const failedVisitsOf = (login: string): Map<string, FailedVisit> => {
  const own = failedVisits().get(login) ?? new Map<string, FailedVisit>();
  // Without this, the map made for a first-time login would be lost together with whatever the
  // caller adds to it.
  failedVisits().set(login, own);
  return own;
};

const codes = (documents: Document[], ...progress: Progress[]) =>
  documents.filter((each) => progress.includes(each.progress)).map(({ code }) => code);

/** The orders and return requests of a sales representative, or the sales of a van seller. */
export function ordersOf(customer: string, login: string) {
  const own = allDocuments().filter((each) => each.customer === customer && each.maker === login);
  const orders = own.filter(({ kind, type }) => kind === 'Borluulalt' && type === 'ZakhialgiinBorluulalt');
  const valid = orders.filter(({ progress }) => progress !== 'Tsutsalsan');
  const sold = own.some(({ type, progress }) => type === 'MashiniiBorluulalt' && progress === 'Amjilttai');
  // Only counts when there is a valid order: 1 while at least one can be changed, 2 when none can.
  // In the row a successful van sale goes before it. A cancelled order beside a changeable one
  // gives 1, cancelled ones alone give 3.
  const state = valid.some(changeable) ? 1 : 2;
  return {
    // Beside a cancelled order another one can be started.
    orders: (valid.length > 0 ? valid : orders).map(({ code }) => code),
    returns: codes(
      own.filter(({ kind }) => kind === 'Butsaalt'),
      'BorluulaltiinManager',
    ),
    row: {
      ZakhialgaAvsanEsekh: sold ? 2 : valid.length > 0 ? state : orders.length > 0 ? 3 : 0,
    } satisfies Partial<Khariltsagch>,
  };
}

/** What a distributor has on a loading for the customer, by how far it is. */
export function deliveriesOf(customer: string, loading: string | null | undefined) {
  // The loading is compared strictly, so null and undefined don't match each other.
  const onLoading = allDocuments().filter(
    (each) => each.customer === customer && each.loading === loading && each.distributor === 'tugeegch',
  );
  const orders = onLoading.filter(({ kind }) => kind === 'Borluulalt');
  const returns = onLoading.filter(({ kind }) => kind === 'Butsaalt');
  const lists = {
    Butsaalt_Avaagui: codes(returns, 'Tugeegch'),
    Butsaalt_Avsan: codes(returns, 'Amjilttai', 'Butsaalt'),
    Butsaalt_Tsutsalsan: codes(returns, 'Tsutsalsan'),
    Butsaalt_Khoishluulsan: codes(returns, 'Khoishluulsan'),
    Zakhialga_Khurgesen: codes(orders, 'Amjilttai'),
    Zakhialga_Khurgeegui: codes(orders, 'Tugeegch'),
    Zakhialga_Bolomjgui: codes(orders, 'BiyelegdekhBolomjgui'),
    Zakhialga_Amjiltgui: codes(orders, 'Amjiltgui'),
  };
  // Open work outweighs finished work: one order to deliver beside three delivered gives 1, and 2
  // comes only when none is open. KhurgegdsenEsekh reads the same two lists from the other end: 0
  // for nothing delivered, 1 for a part, 2 when nothing is left open.
  const state = (open: string[], done: string[]) => (open.length > 0 ? 1 : done.length > 0 ? 2 : 0);
  return {
    lists,
    row: {
      ZakhialgataiEsekh: state(lists.Zakhialga_Khurgeegui, lists.Zakhialga_Khurgesen),
      ButsaalttaiEsekh: state(lists.Butsaalt_Avaagui, [
        ...lists.Butsaalt_Avsan,
        ...lists.Butsaalt_Tsutsalsan,
      ]),
      SavlagaataiEsekh: packagesAt(customer).length > 0 ? 1 : taken(customer).length > 0 ? 2 : 0,
      KhurgegdsenEsekh:
        lists.Zakhialga_Khurgesen.length === 0 ? 0 : lists.Zakhialga_Khurgeegui.length ? 1 : 2,
    } satisfies Partial<Khariltsagch>,
  };
}

/**
 * Counts package documents whatever their progress and whoever made them.
 */
const taken = (code: string) =>
  allDocuments()
    .filter(({ customer, type }) => customer === code && type === 'Savlagaa')
    .flatMap(({ lines }) => lines);

const empties = goods.flatMap((each) => (each.boxes === 'counted' ? each.packages : [])).slice(0, 2);

/** The packages that a customer still has to give back. */
export function packagesAt(code: string) {
  // An unknown customer, or one whose stop has no packages, gets an empty list.
  const customer = customerOf(code);
  if (!customer || !stopOf(customer)?.SavlagaataiEsekh) return [];
  const back = taken(code);
  // The first kind starts at 3 pieces and the second at 5, less what was taken. Lines of 1 and 2
  // for the first bring it to 0, and it drops out of the list.
  return empties
    .map((each, index) => ({
      savlagaaniiKhoch: each.code,
      savlagaaniiNer: each.name,
      khairtsganDakhiToo: each.size,
      uldegdel: back
        .filter(({ savlagaaniiKhoch }) => savlagaaniiKhoch === each.code)
        .reduce((left, { too }) => left - Number(too), 3 + index * 2),
      savlagaaniiTsuvral: null,
    }))
    .filter(({ uldegdel }) => uldegdel > 0);
}
