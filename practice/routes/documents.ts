/*
 * Maps request paths to handlers that read, store, cancel and decide the documents kept in
 * `data/documents`. A handler that changes a document first looks it up by its code and passes it
 * through a check such as `stillOpen`, `awaited` or `stillChangeable`; the change comes after
 * that, through `cancel`, `decide`, `sendBack` or `keepDocument`. Screens that save something
 * share `stores`, which builds the common fields and takes the rest from a callback. Lists to be
 * decided go through `chosen`, and approved requests for goods through `toBePrepared`, which may
 * split one document into several.
 */
import type { TuruliinKhoch } from '../../src/goods_model/turul';
import { changeCustomer } from '../data/customers';
import { loadedGifts } from '../data/deliveries';
import {
  addDocument,
  allDocuments,
  cancel,
  type Document,
  decide,
  documentOf,
  keepDocument,
  type Line,
  moveStock,
  recordOf,
  sendBack,
} from '../data/documents';
import { employees, loginOf } from '../data/employees';
import { storeOf } from '../data/loadings';
import { arriving, toPrepare, warehouseOfLogin } from '../data/onTheWay';
import { awaited, byCode, known, stillChangeable, stillOpen } from '../data/refusals';
import { returnsIn } from '../data/stock';
import { plateOf, vehicles } from '../data/vehicles';
import { ordersOf, packagesAt } from '../data/visits';
import { type Body, bodyOf, type Handler, type PracticeRequest, type QueryHandler, Refusal } from '../types';

/** A document by the code in one field of the body. */
const record =
  (field = 'barimtiinKhoch'): Handler =>
  (request) =>
    recordOf(byCode(bodyOf(request)[field]));

/** 'A','B' as the app writes lists of codes. */
export const codes = (text: unknown) =>
  (String(text).match(/'([^']*)'/g) ?? []).map((code) => code.slice(1, -1));

/**
 * Makes a handler that cancels one document or a list of them. `field` names the body field with
 * the codes; an empty `field` means that the body itself is the code.
 */
const cancels =
  (field: string): Handler =>
  (request) => {
    const code = field ? bodyOf(request)[field] : request.body;
    // Quoted text such as 'A','B' gives two codes. A bare code has no quotes to match, so the list
    // is empty and the next line uses the value as it stands.
    const listed = codes(code);
    // Each `map` finishes before the next begins, so the whole list is looked up and checked
    // before the loop cancels its first document. Checking inside the loop could leave a list half
    // cancelled.
    const documents = (listed.length > 0 ? listed : [code]).map(byCode).map(stillOpen);
    for (const document of documents) cancel(document);
    return 'Amjilttai';
  };

/**
 * An approved request is prepared in the stores that hold its goods: in each as a document of its own, with a loading
 * of its own on the distributor's vehicle.
 */
function toBePrepared(request: Document, distributor: string, queue: TuruliinKhoch): void {
  // The distributor needs a vehicle in `vehicles`: without one the destructuring throws, before
  // this function has changed or added a document.
  const { number } = vehicles.find(({ plate }) => plate === plateOf(distributor))!;
  // Leaves out `code` and `flow`, which belong to the request alone. The copy is taken before the
  // loop, so later parts start from the request as it was before `decide` moved it on.
  const { code: _, flow, ...shared } = request;
  // Groups the lines by store in the order in which the stores first appear: lines from A, B, A
  // give A two lines and B one.
  const stores = new Map<string, Line[]>();
  for (const line of request.lines) {
    const store = storeOf(line.baarKodniiKhoch);
    stores.set(store, [...(stores.get(store) ?? []), line]);
  }
  // A request without lines has no stores, so the loop doesn't run and the request stays
  // undecided.
  for (const [index, [from, own]] of [...stores].entries()) {
    const lines = toPrepare(own, from);
    // The first store keeps the request itself, so its code remains in use; each further store
    // gets a new document.
    const part = index === 0 ? request : addDocument({ ...shared, lines });
    // The loading is named after the part's own code, so the part must exist before this line. Two
    // parts on the same vehicle therefore still get different loadings.
    Object.assign(part, { from, distributor, loading: `ACH_${part.code}_${number}`, lines });
    decide(part, 'AguulakhiinNyarav', queue);
  }
}

/** Approves the document, which moves its goods; with a reason it goes back to its maker. */
const decides: Handler = (request) => {
  const { barimtiinKhoch, shaltgaan } = bodyOf(request);
  const document = awaited(byCode(barimtiinKhoch), request.employee);
  // Sending back leaves the stock alone; goods move in the other branch.
  if (shaltgaan) sendBack(document, String(shaltgaan));
  else {
    // Stock is moved before the decision, so that a shortage refuses the request while the
    // document still waits where it was.
    if (!moveStock(document)) throw new Refusal('Барааны үлдэгдэл хүрэлцэхгүй байна');
    decide(document, 'Amjilttai');
  }
  return 'Amjilttai';
};

/** Stores what a screen has made up, or changed as long as it could be. */
export const stores =
  (
    given: (body: Body, request: PracticeRequest) => Partial<Document> & Pick<Document, 'type'>,
    still = stillChangeable,
  ): Handler =>
  (request) => {
    const body = bodyOf(request);
    // Screens send their lines under one of three names, and the first that is present counts. An
    // empty list is present too, so it is refused below instead of giving way to the next name.
    const lines = (body.baraanuud ?? body.jagsaaltiinBaraanuud ?? body.savlagaanuud) as Line[] | undefined;
    if (!lines?.length) throw new Refusal('Баримтад бараа алга байна');
    // A code in the body means a change to a stored document, which `still` has to admit; without
    // a code `stored` stays undefined and a new document is kept.
    const stored = body.barimtiinKhoch ? still(byCode(body.barimtiinKhoch)) : undefined;
    // A changed document keeps its first maker, whoever saves it now. What `given` returns is
    // spread last, so it can replace any field above it, `lines` included; moving the spread up
    // would undo that.
    const document = {
      lines,
      maker: stored?.maker ?? loginOf(request.employee),
      customer: (body.khariltsagchiinKhoch as string) ?? null,
      comment: (body.tailbar as string) ?? null,
      // One that was sent back goes on to whoever decides.
      waitsFor: null,
      reason: null,
      ...given(body, request),
    };
    if (!keepDocument(document, stored)) throw new Refusal('Барааны үлдэгдэл хүрэлцэхгүй байна');
    return 'Amjilttai';
  };
/** A return keeps the lines as they were collected beside those that were priced. */
const returned = ({ jagsaaltiinBaraanuud, ognoo }: Body) =>
  ({
    type: 'BorluulaltiinButsaalt',
    kind: 'Butsaalt',
    row: { ...(jagsaaltiinBaraanuud ? { jagsaaltiinBaraanuud } : {}), ...(ognoo ? { ognoo } : {}) },
  }) as const;

const warehouseOf = (body: Body) => (body.aguulakhiinKhoch as string) ?? null;
/**
 * The first of the employee's warehouses stands for the van, or null when there is none. The
 * handover of a sale issues its goods from here as well.
 */
export const vanOf = ({ employee }: PracticeRequest) => employee.aguulakhuud[0] ?? null;

/** What somebody has chosen to decide; when one of them can't be decided, none is. */
function chosen(codes: unknown, find: (code: unknown) => Document | undefined, request: PracticeRequest) {
  if (!Array.isArray(codes) || codes.length === 0) throw new Refusal('Баримт сонгоогүй байна');
  // `find` is passed in because some lists hold document codes and others hold values from a
  // document's `row`. The code is put into the text that `known` gets, so that it can be named.
  return codes.map((code) => awaited(known(find(code), `${code} кодтой баримт`), request.employee));
}

/**
 * Takes the request first and returns the lookup that `chosen` needs. The contract code counts
 * together with the type in the same body, so one request decides contracts of one type.
 */
const contract = (request: PracticeRequest) => (code: unknown) =>
  allDocuments().find(
    ({ type, row }) => type === bodyOf(request).barimtiinTurul && row.gereeniiKhoch === code,
  );

export const routes: Record<string, Handler> = {
  // One stored document. Without a code it is the order that the employee has taken from the customer.
  'zmstg/fex/khzmduya': ({ query, employee }) => {
    const code = query.get('barimtiinKhoch');
    const { orders } = ordersOf(query.get('khariltsagchiinKhoch') ?? '', loginOf(employee));
    // Without a code the last of the orders is taken; when there are none the answer is null.
    const document = code ? byCode(code) : documentOf(orders.at(-1));
    return document ? recordOf(document) : null;
  },
  'zmstg/fex/ttkhbkhbjaya': (request) => {
    const { barimtiinKhoch, khariltsagchiinKhoch, achiltiinKhoch } = bodyOf(request);
    const document = barimtiinKhoch
      ? byCode(barimtiinKhoch)
      : allDocuments().find(
          (each) =>
            each.customer === khariltsagchiinKhoch &&
            each.kind === 'Borluulalt' &&
            each.loading === achiltiinKhoch,
        );
    if (!document) return null;
    const { code, lines, progress } = document;
    // Spreading `false` adds nothing, so the gifts of the loading join the record only while
    // `progress` is 'Tugeegch'.
    return { ...recordOf(document), ...(progress === 'Tugeegch' && loadedGifts(code, lines)) };
  },
  'zmstg/fex/ttkhbkhbutsbjaya': record(),
  'zmstg/fex/tkhbutsbzaya': record(),
  'zmstg/fex/nshbmaya': record(),
  'zmstg/fex/tkhbabjaya': record(),
  sku_tugeeltiinKhyanaltiinBarimtiinDelgerenguiAvya: record(),
  yej_tugeegchiinBarimtiinDelgerenguiAvya: (request) => {
    const document = byCode(bodyOf(request).barimtiinKhoch);
    // A sale is wrapped in `barimt` with two empty lists beside it. An allocation saved at the
    // handover is spread last and replaces them; other kinds are answered as the bare record.
    return document.kind === 'Borluulalt'
      ? { barimt: recordOf(document), mushgultuud: [], tsuvraluud: [], ...document.allocation }
      : recordOf(document);
  },
  bts_toolsonBaraaniiMedeelelAvya: () => null,

  // Cancelled, postponed, archived.
  'zmstg/fex/khtztsuya': (request) => {
    // The field begins with a capital B here, as in the postponing and archiving routes below; the
    // lower-case spelling would read undefined.
    const { kind, progress } = byCode(bodyOf(request).BarimtiinKhoch);
    // The distributor decides about what he has in his van.
    if (kind === 'Borluulalt' && progress === 'Tugeegch') throw new Refusal('Захиалга машинд ачигдсан байна');
    return cancels('BarimtiinKhoch')(request);
  },
  'zmstg/fex/khttbztsya': cancels('barimtiinKhochuud'),
  'zmstg/fex/ttkhbutsuya': cancels('barimtiinKhoch'),
  bts_tugeegcheesAguulakhiinKhudulguunUstgaya: cancels('barimtiinKhoch'),
  bts_tugeegchiinBaraaAvakhKhuseltUstgaya: cancels(''),
  'zmstg/fex/khtzkhshya': (request) => {
    decide(stillOpen(byCode(bodyOf(request).BarimtiinKhoch)), 'Khoishluulsan');
    return 'Amjilttai';
  },
  /** The accountant decides later. */
  'zmstg/fex/khshbztskhi': (request) => {
    // The result is dropped: the code is looked up, but the document stays as it is.
    byCode(bodyOf(request).barimtiinKhoch);
    return 'Amjilttai';
  },
  'zmstg/fex/tmtbkhzarya': (request) => {
    decide(awaited(byCode(bodyOf(request).BarimtiinKhoch), request.employee), 'Arkhivlasan');
    return 'Amjilttai';
  },

  // Decided.
  'zmstg/fex/khtzbatya': (request) => {
    // The codes arrive as quoted text, while `chosen` expects an array. Text without quotes gives
    // an empty array and is refused as nothing chosen.
    for (const document of chosen(codes(bodyOf(request).barimtiinKhochuud), documentOf, request))
      decide(document, 'TugeeltiinManager', 'TmsTBToo');
    return 'Amjilttai';
  },
  bts_tugeeltiinManagerKhuseltKhuviarilya: (request) => {
    const { barimtiinKhochuud, khuviarlasanAjiltniiKhoch } = bodyOf(request);
    const carrier = employees.find(({ ajiltniiKhoch }) => ajiltniiKhoch === khuviarlasanAjiltniiKhoch);
    // An unknown or missing carrier code falls back to the login 'tugeegch'.
    for (const document of chosen(barimtiinKhochuud, documentOf, request))
      toBePrepared(document, carrier?.login ?? 'tugeegch', 'ONBZarlagadakhToo');
    return 'Amjilttai';
  },
  'zmstg/fex/tkhbutsbdshya': decides,
  'zmstg/fex/nshbdsh': decides,
  /** What a van seller may have is given out by the storekeeper. */
  bts_borluulaltiinManagerKhuseltShiidverlye: (request) => {
    const { barimtiinKhoch, shaltgaan } = bodyOf(request);
    const document = awaited(byCode(barimtiinKhoch), request.employee);
    if (shaltgaan) sendBack(document, String(shaltgaan));
    else {
      // Must be set before the split, because `toBePrepared` copies the destination into the
      // documents for the other stores.
      document.to = warehouseOfLogin(document.maker);
      toBePrepared(document, document.maker, 'MashiniiBorluulaltiinToo');
    }
    return 'Amjilttai';
  },
  bts_tugeegcheesAguulakhiinKhudulguunButsaaya: decides,
  khns_khnkhshlekh: (request) => {
    const { khuseltiinKhoch, shiidver } = bodyOf(request);
    // The request is found by `row.khoch`, not by the code of the document.
    const find = (code: unknown) => allDocuments().find(({ row }) => row.khoch === code);
    // Just the number 0 approves; any other value, the text '0' included, leads to 'Tsutsalsan'.
    for (const document of chosen([khuseltiinKhoch], find, request))
      decide(document, shiidver === 0 ? 'Amjilttai' : 'Tsutsalsan');
    return 'Amjilttai';
  },
  qod_zakhiralZeeliinKhuseltBatlay: (request) => {
    for (const document of chosen(bodyOf(request).jagsaalt, contract(request), request))
      decide(document, 'Amjilttai');
    return 'Amjilttai';
  },
  qod_zakhiraliinButsaakh: (request) => {
    for (const document of chosen([bodyOf(request).gereeniiKhoch], contract(request), request))
      decide(document, 'Tsutsalsan');
    return 'Amjilttai';
  },

  // Stored.
  'zmstg/fex/nbozkhaya': stores((body) => {
    // Income enters the warehouse and has no source; every other type leaves it and has no
    // destination.
    const income = body.barimtiinTurul === 'BusadOrlogo';
    const warehouse = warehouseOf(body);
    return {
      type: String(body.barimtiinTurul),
      from: income ? null : warehouse,
      to: income ? warehouse : null,
    };
  }),
  'zmstg/fex/khaukhshaya': stores(({ khariltsagchiinKhoch, savlagaanuud }, request) => {
    const held = new Map(
      packagesAt(String(khariltsagchiinKhoch)).map((each) => [each.savlagaaniiKhoch, each]),
    );
    // A package the customer doesn't hold counts as 0. With 5 held, 5 pass and 6 are refused, and
    // the refusal comes before `stores` keeps anything.
    for (const { savlagaaniiKhoch, too } of savlagaanuud as Line[])
      if (Number(too) > (held.get(String(savlagaaniiKhoch))?.uldegdel ?? 0))
        throw new Refusal('Харилцагчид ийм олон сав баглаа байхгүй байна');
    return { type: 'Savlagaa', to: vanOf(request) };
  }),
  'zmstg/fex/khabmkhaya': (request) => {
    const { khariltsagchiinKhoch, baraanuud } = bodyOf(request);
    // A distributor takes back what was asked or less, and nothing else is kept; a van distributor what was priced.
    const asked = request.employee.buleg === 'Tugeegch';
    // For a distributor the lines are rewritten to what came back: 10 asked with a `butsaasanToo`
    // of 4 is kept as 4, and a missing value as 0. The return is finished at once, without a
    // queue, and the employee needs a warehouse to derive the place for returns from.
    const answer = stores(
      (body) => ({
        ...returned(asked ? { ognoo: body.ognoo } : body),
        ...(asked && {
          lines: (baraanuud as Line[]).map((line) => ({
            ...line,
            too: Number(line.butsaasanToo ?? 0),
            gargasanToo: null,
          })),
        }),
        distributor: loginOf(request.employee),
        progress: 'Amjilttai',
        queue: null,
        to: returnsIn(vanOf(request)!),
      }),
      stillOpen,
    )(request);
    // Comes after `stores`, so a refused return leaves the customer unchanged.
    if (khariltsagchiinKhoch) changeCustomer(String(khariltsagchiinKhoch), { ButsaalttaiEsekh: 2 });
    return answer;
  },
  'zmstg/fex/bbmkhaya': stores((body) => ({
    ...returned(body),
    progress: 'BorluulaltiinManager',
    queue: 'Butsaalt',
  })),
  bts_toollogiinBaraaniiMedeelelKhadgalya: () => 'Amjilttai',
  bts_tugeegcheesAguulakhiinKhudulguunKhadgalya: stores((body, request) => ({
    type: String(body.barimtiinTurul),
    queue: 'TugeegcheesAguulakh',
    progress: 'AguulakhiinNyarav',
    from: body.barimtiinTurul === 'TugeegcheesAguulakhButsaalt' ? returnsIn(vanOf(request)!) : vanOf(request),
    to: warehouseOf(body),
    lines: arriving(body.baraanuud)!,
  })),
  bts_tugeegcheesAguulakhSavlagaaKhadgalya: stores((body) => ({
    type: 'TugeegcheesAguulakhSavlagaa',
    queue: 'TugeegcheesAguulakhSavlagaa',
    progress: 'AguulakhiinNyarav',
    to: warehouseOf(body),
  })),
};

export const queries: Record<string, QueryHandler> = {
  /** A sale that was sent back is cancelled in two steps. */
  shuudBorluulaltiinUndsenUstgakh: ({ barimtiinKhoch }) => {
    cancel(stillOpen(byCode(barimtiinKhoch)));
    return [];
  },
  // Answers with no rows and changes nothing; the cancelling is done by the query above.
  shuudBorluulaltiinZadargaaUstgakh: () => [],
};
