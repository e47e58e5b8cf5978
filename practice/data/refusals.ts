import type { TuruliinKhoch } from '../../src/goods_model/turul';
import type { KhandakhErkh } from '../../src/server_client/turul';
import { Refusal } from '../types';
import { type Document, documentOf, loadedOnVehicle, type Progress, waitingFor } from './documents';
import { loginOf } from './employees';

/** What is no longer done with a document: an answer gets lost and it is asked for again, or on two phones at once. */

export function known(document: Document | undefined, name = 'Баримт'): Document {
  if (!document) throw new Refusal(`${name} олдсонгүй`);
  return document;
}
export const byCode = (code: unknown): Document =>
  known(documentOf(code), code ? `${code} кодтой баримт` : undefined);

const ENDS: { readonly [P in Progress]?: string } = {
  Tsutsalsan: 'цуцалсан',
  Arkhivlasan: 'архивласан',
  BiyelegdekhBolomjgui: 'биелэгдэх боломжгүй болгосон',
};

function endOf({ kind, progress }: Document): string | undefined {
  if (progress !== 'Amjilttai') return ENDS[progress];
  return kind === 'Borluulalt' ? 'хүргэсэн' : kind === 'Butsaalt' ? 'хүлээн авсан' : 'шийдвэрлэсэн';
}

/** To be changed, cancelled, handed over or fetched: not once that, or something else, has ended it. */
export function stillOpen(document: Document): Document {
  const end = document.queue === null && endOf(document);
  if (end) throw new Refusal(`${document.code} баримтыг ${end} байна`);
  if (loadedOnVehicle(document)) throw new Refusal('Захиалга машинд ачигдсан байна');
  return document;
}

type Waiting = Document & { queue: TuruliinKhoch };

/** To be decided: once, and by whom it waits for. */
export function awaited(document: Document, employee: KhandakhErkh, queue?: TuruliinKhoch): Waiting {
  if (!waitingFor(loginOf(employee), queue).includes(document))
    throw new Refusal(`${document.code} баримтыг ${endOf(document) ?? 'шийдвэрлэсэн'} байна`);
  return document as Waiting;
}
