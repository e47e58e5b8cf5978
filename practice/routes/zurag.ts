/*
 * Keeps uploaded PNG pictures in memory for a run and gives them back by path. The path answered
 * to an upload is the key for fetching it later, and the visit steps accept such paths when they
 * begin with "Urult/".
 */
import { company } from '../data/company';
import { goodsPicture, logo } from '../data/picture';
import { perRun } from '../state';
import { type Handler, Refusal } from '../types';

const KINDS = ['Urult', 'AmjiltguiZochlol', 'Khariltsagch', 'Matrits', 'AjiltniiGariinUseg'];
const PNG = Buffer.from('89504e470d0a1a0a', 'hex');

/** The pictures uploaded in this run, by the path they are stored under. */
const uploaded = perRun(() => new Map<string, Buffer>());

export const routes: Record<string, Handler> = {
  /** The bytes of a stored picture. */
  'furtg/osukhbmt': ({ body }) => {
    if (body === company.logo) return logo();
    const picture = uploaded().get(String(body)) ?? goodsPicture(String(body));
    if (!picture) throw new Refusal('Зураг олдсонгүй');
    return picture;
  },

  /** Stores a picture and answers its path. */
  'furtg/osshbmkhya': async ({ body }) => {
    // Any other body becomes an empty form, which the check below refuses with 400.
    const form = body instanceof FormData ? body : new FormData();
    const [file, kind] = [form.get('ugugdul'), form.get('turul')];
    if (!(file instanceof File) || !KINDS.includes(String(kind)))
      throw new Refusal('Зургийн хүсэлт буруу байна', 400);
    const picture = Buffer.from(await file.arrayBuffer());
    // The declared type and the first eight bytes must both fit. This refusal is plain text with
    // status 200, so the caller has to read the text.
    if (file.type !== 'image/png' || !picture.subarray(0, 8).equals(PNG))
      return 'Aldaa: Зөвхөн PNG зураг хадгална!';
    // Two files named a.png become Urult/1/a.png and Urult/2/a.png. No await stands between
    // reading the size and storing, so parallel uploads cannot take the same number.
    const path = `${kind}/${uploaded().size + 1}/${file.name}`;
    uploaded().set(path, picture);
    return path;
  },
};
