import type { TuruliinKhoch } from '../../src/goods_model/turul';
import type { KhandakhErkh } from '../../src/server_client/turul';
import { Refusal } from '../types';
import { changeable, type Document, documentOf, hasEnded, loadedOnVehicle, waitingFor } from './documents';
import { loginOf } from './employees';

/** What is no longer done with a document: an answer gets lost and it is asked for again, or on two phones at once. */

export function known(document: Document | undefined, name = 'Баримт'): Document {
  if (!document) throw new Refusal(`${name} олдсонгүй`);
  return document;
}
export const byCode = (code: unknown): Document =>
  known(documentOf(code), code ? `${code} кодтой баримт` : undefined);

const endOf = ({ progress }: Document): string =>
  progress === 'Tsutsalsan' ? 'цуцалсан' : progress === 'Arkhivlasan' ? 'архивласан' : 'шийдвэрлэсэн';
const DONE = { Borluulalt: 'хүргэсэн', Butsaalt: 'хүлээн авсан', BaraaniiKhuselt: 'шийдвэрлэсэн' };

/** To be cancelled, handed over or fetched: not once that, or something else, has ended it. */
export function stillOpen(document: Document): Document {
  const { code, kind, progress } = document;
  const end = kind && progress === 'Amjilttai' ? DONE[kind] : endOf(document);
  if (hasEnded(document)) throw new Refusal(`${code} баримтыг ${end} байна`);
  if (loadedOnVehicle(document)) throw new Refusal('Захиалга машинд ачигдсан байна');
  return document;
}

export function stillChangeable(document: Document): Document {
  if (!changeable(stillOpen(document)))
    throw new Refusal(`${document.code} баримтыг өөрчлөх боломжгүй болсон байна`);
  return document;
}

type Waiting = Document & { queue: TuruliinKhoch };

/** To be decided: once, and by whom it waits for. */
export function awaited(document: Document, employee: KhandakhErkh, queue?: TuruliinKhoch): Waiting {
  if (!waitingFor(loginOf(employee), queue).includes(document))
    throw new Refusal(`${document.code} баримтыг ${endOf(document)} байна`);
  return document as Waiting;
}
