import type {
  GaragiinKhoch,
  KhariltsagchiinBurtgel,
  ZochlokhGaraguud,
} from '../../src/khuudas/danKhuudas/uildluud/khariltsagch/turul';
import { allCustomers, changeCustomer, customerOf, planVisits, registerCustomer } from '../data/customers';
import { addDocument, allDocuments, cancel, type Document, decide, sendBack } from '../data/documents';
import { employees, loginOf } from '../data/employees';
import { awaited } from '../data/refusals';
import { type Body, bodyOf, type Handler, Refusal } from '../types';

/** A registration is a document without lines that waits like any other; its record is the document's row. */
function found(udk: unknown): Document {
  const document = allDocuments().find(({ row, queue }) => udk && row.udk === udk && queue !== null);
  if (!document) throw new Refusal(`${udk} бүртгэл олдсонгүй`);
  return document;
}

const REQUIRED = ['ner', 'burtgeliinDugaar', 'turliinKhoch', 'utas', 'khurgeltiinKhayag'] as const;

/** What is stored of a registration that was sent in; the reason stands with the document. */
function rowOf(body: KhariltsagchiinBurtgel): Record<string, unknown> {
  if ('zurag' in body || REQUIRED.some((field) => !body[field]) || !body.urtrag || !body.urgurug)
    throw new Refusal('Бүртгэлийн мэдээлэл дутуу байна');
  const { shaltgaan: _, ...row } = body;
  return row;
}

const DAYS: Record<GaragiinKhoch, number> = {
  davaa: 1,
  myagmar: 2,
  lkhagva: 3,
  purev: 4,
  baasan: 5,
  byamba: 6,
  nyam: 7,
};

/** The days that have a representative, "A001:Б.Номин". */
function daysOf(plan: ZochlokhGaraguud | undefined): number[] {
  const days = (Object.keys(DAYS) as GaragiinKhoch[]).filter((day) => /^A\d+:./.test(plan?.[day] ?? ''));
  if (days.length === 0) throw new Refusal('Зочлох гараг дутуу байна');
  return days.map((day) => DAYS[day]);
}

function approve(document: Document, body: KhariltsagchiinBurtgel): void {
  const days = daysOf(body.tokhirgoo);
  const { khoch, khariltsagchiinBulgiinKhoch: group, khariltsagchiinSuvgiinKhoch: channel } = body;
  if (!khoch || !group || !channel) throw new Refusal('Харилцагчийн код, бүлэг, суваг дутуу байна');
  if (customerOf(khoch)) throw new Refusal(`${khoch} кодтой харилцагч бүртгэлтэй байна`);
  registerCustomer({
    code: khoch,
    name: body.ner!,
    registration: body.burtgeliinDugaar!,
    phone: body.utas!,
    address: body.khurgeltiinKhayag!,
    branch: employees.find(({ login }) => login === document.maker)!.salbariinKhoch,
    group,
    channel,
    latitude: Number(body.urgurug),
    longitude: Number(body.urtrag),
    vatPayer: body.nuatTulugchEsekh === 1,
    vatFree: body.nuatuusChuluulugdsunEsekh === 1,
    visitDay: days[0]!,
  });
  planVisits(khoch, days);
  document.row = rowOf(body);
  decide(document, 'Amjilttai');
}

/** Who ordered before he was registered: known by his registration number, his place is not. */
export function registerNewcomer(given: Body, branch: string): void {
  const text = (field: string) => String(given[field] ?? '');
  if (!text('khoch') || !text('ner') || !text('utas') || !text('turliinKhoch'))
    throw new Refusal('Шинэ харилцагчийн мэдээлэл дутуу байна');
  if (customerOf(given.khoch)) return;
  registerCustomer({
    code: text('khoch'),
    name: text('ner'),
    registration: text('burtgeliinDugaar'),
    phone: text('utas'),
    address: text('khurgeltiinKhayag'),
    branch,
    group: '',
    channel: '',
    latitude: 0,
    longitude: 0,
    vatPayer: false,
    vatFree: false,
    visitDay: 0,
  });
}

export const routes: Record<string, Handler> = {
  'zmstg/fex/bshshkhma': ({ query }) => {
    const { row, reason } = found(query.get('udk'));
    return { ...row, shaltgaan: reason ?? '' };
  },

  /** A new registration, or a corrected one: it waits for approval either way. */
  'zmstg/fex/sbkhmkhya': (request) => {
    const body = bodyOf(request) as KhariltsagchiinBurtgel;
    const row = rowOf(body);
    if (body.udk) Object.assign(found(body.udk), { queue: 'shKhariltsagchiinToo', waitsFor: null, row });
    else
      addDocument({
        type: '',
        queue: 'shKhariltsagchiinToo',
        maker: loginOf(request.employee),
        lines: [],
        row: { ...row, udk: `SHK-${100 + allDocuments().length}` },
      });
    return 'Amjilttai';
  },

  /** Sent back with a reason, approved without one. */
  'zmstg/fex/shkhmkhbmsh': (request) => {
    const body = bodyOf(request) as KhariltsagchiinBurtgel;
    const document = awaited(found(body.udk), request.employee);
    if (!body.shaltgaan) approve(document, body);
    else {
      document.row = rowOf(body);
      sendBack(document, body.shaltgaan);
    }
    return 'Amjilttai';
  },

  'zmstg/fex/shkhmuya': (request) => {
    cancel(found(bodyOf(request).udk));
    return 'Amjilttai';
  },

  /** The place of a customer that was registered without one. */
  'zmstg/fex/khgztsmbya': (request) => {
    const { khoch, urgurug, urtrag, tokhirgoo } = bodyOf(request) as KhariltsagchiinBurtgel;
    const waiting = allDocuments().find(
      ({ queue, row }) => queue === 'khariltsagchiinTsegBatlakhToo' && row.khoch === khoch,
    );
    if (!waiting || !customerOf(khoch)) throw new Refusal('Харилцагч олдсонгүй');
    planVisits(khoch!, daysOf(tokhirgoo));
    changeCustomer(khoch!, { Urgurug: Number(urgurug), Urtrag: Number(urtrag) });
    decide(waiting, 'Amjilttai');
    return 'Amjilttai';
  },

  /** Every number of seven digits belongs to somebody. */
  'dmgtg/nuatus_burtgeliinDugaaraarMedeelelShalgay': (request) => {
    const number = String(bodyOf(request).burtgeliinDugaar);
    if (!/^\d{7}$/.test(number)) throw new Refusal(`${number} дугаар татварт бүртгэлгүй байна`);
    const customer = allCustomers().find(({ registration }) => registration === number);
    return {
      ner: customer?.name ?? `Мандах ${number.slice(-3)} ХХК`,
      nuatTulugchEsekh: customer?.vatPayer ?? Number(number) % 2 === 1,
    };
  },
};
