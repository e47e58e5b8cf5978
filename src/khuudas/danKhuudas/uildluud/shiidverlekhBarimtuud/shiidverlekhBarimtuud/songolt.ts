/** Ticked documents, and what is done with all of them at once. */
import type { TuruliinKhoch } from '#/goods_model/turul';
import { APPZAM } from '#/server_client/appzam';
import { type Khariu, khiigdsenEsekh } from '#/server_client/khariu';
import { neekh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import {
  borluulaltiinZakhialga_batlakh_bts,
  oronNutag_khuvaarilakh_tms,
  qodZakhiral_zeeliinKhuselt_batlakh,
} from '../barimtKhadgalakh';
import { tuluvluguutBusZakhialgiinUgugdul } from '../barimtTsutslakh';
import type { DaraaliinMur } from '../khairtsag/mur';
import type { KholbooJagsaaltParams } from '../kholbooJagsaalt';
import { songoltSolikh } from '../songoltiinKhul';

/**
 * Entries come in two shapes: a loan contract carries gereeniiKhoch and ekhlekhOgnoo, a document
 * carries the other six fields. Code that reads an entry must therefore expect the fields of the
 * other shape to be absent.
 */
export type SongogdsonBarimt = Pick<
  DaraaliinMur,
  | 'barimtiinKhoch'
  | 'ursgaliinTulkhuur'
  | 'khariltsagchiinKhoch'
  | 'khariltsagchiinNer'
  | 'achiltiinKhoch'
  | 'khurgegdekhOgnoo'
  | 'gereeniiKhoch'
  | 'ekhlekhOgnoo'
>;

/** Documents, loan contracts, or one loan contract at a time. */
export type SongoltiinTurul = 'barimt' | 'geree' | 'negGeree';

/**
 * The kind picks the key first; what comes back is a plain comparison of two entries, the form
 * that songoltSolikh takes.
 */
const adilEsekh =
  (turul: SongoltiinTurul) =>
  (a: SongogdsonBarimt, b: SongogdsonBarimt): boolean => {
    // Both contract kinds compare by contract code. They differ in how many may be ticked, which
    // checklekh settles.
    const tulkhuur = turul === 'barimt' ? 'barimtiinKhoch' : 'gereeniiKhoch';
    return a[tulkhuur] === b[tulkhuur];
  };

export const songogdsonEsekh = (
  songogdson: readonly SongogdsonBarimt[],
  mur: DaraaliinMur,
  turul: SongoltiinTurul,
): boolean => songogdson.some((neg) => adilEsekh(turul)(neg, mur));

/** The selection after a tap on the check box of a row. */
export function checklekh(
  songogdson: readonly SongogdsonBarimt[],
  mur: DaraaliinMur,
  turul: SongoltiinTurul,
): SongogdsonBarimt[] {
  if (turul !== 'barimt') {
    const { gereeniiKhoch, ekhlekhOgnoo } = mur;
    const geree = { gereeniiKhoch, ekhlekhOgnoo };
    const shine = songoltSolikh(songogdson, geree, adilEsekh(turul));
    // For one contract at a time the list is cut back to the row just tapped: with A ticked, a tap
    // on B gives [A, B] and then [B]; a second tap on B gives an empty list.
    return turul === 'negGeree' && shine.length > 1 ? [geree] : shine;
  }
  const { barimtiinKhoch, ursgaliinTulkhuur, achiltiinKhoch, khurgegdekhOgnoo } = mur;
  // The row's own khoch and ner win over the customer fields. The fallback applies to null and
  // undefined, so an empty text in them is kept.
  const shine = {
    barimtiinKhoch,
    ursgaliinTulkhuur,
    khariltsagchiinKhoch: mur.khoch ?? mur.khariltsagchiinKhoch,
    khariltsagchiinNer: mur.ner ?? mur.khariltsagchiinNer,
    achiltiinKhoch,
    khurgegdekhOgnoo,
  };
  return songoltSolikh(songogdson, shine, adilEsekh(turul));
}

interface Daraalal {
  turuliinKhoch: TuruliinKhoch;
  khuudasSergeekh: () => void;
  setSongogdson: (songogdson: SongogdsonBarimt[]) => void;
}
export type BugdiinUildel = (songogdson: readonly SongogdsonBarimt[], daraalal: Daraalal) => void;

/** Every answer ends the selection, a failure keeps it. */
async function shiidverlegdsen(irekh: Promise<Khariu | undefined>, daraalal: Daraalal): Promise<void> {
  const khariu = await irekh;
  if (khiigdsenEsekh(khariu)) daraalal.khuudasSergeekh();
  // No answer at all is treated like 'amjiltgui': the ticks stay, and the same action can be tried
  // again without choosing the rows anew.
  if (khariu && khariu.turul !== 'amjiltgui') daraalal.setSongogdson([]);
}
/**
 * A missing code becomes an empty text instead of being dropped, so the result has one code per
 * ticked entry, in the same order.
 */
const barimtiinKhochuud = (songogdson: readonly SongogdsonBarimt[]) =>
  songogdson.map(({ barimtiinKhoch }) => barimtiinKhoch ?? '');

export const zakhialgaBatlakh: BugdiinUildel = (songogdson, daraalal) => {
  const khariu = borluulaltiinZakhialga_batlakh_bts(tuluvluguutBusZakhialgiinUgugdul(songogdson));
  shiidverlegdsen(khariu, daraalal);
};

export const oronNutagKhuvaarilakh: BugdiinUildel = (songogdson, daraalal) => {
  const params: KholbooJagsaaltParams = {
    barimtiinKhochuud: barimtiinKhochuud(songogdson),
    // Nothing is sent when the list opens. The request goes out once that screen calls back with
    // its khuvaarilalt, and the ticks stay until the answer to it has come.
    kholbooJagsaaltKhariu: (khuvaarilalt) =>
      shiidverlegdsen(oronNutag_khuvaarilakh_tms(khuvaarilalt), daraalal),
  };
  neekh(APPZAM.UILDLUUD.KholbooJagsaalt, params);
};

/** The vehicle list asks its own question. */
export const mashinduudadAchikh: BugdiinUildel = (songogdson, { turuliinKhoch }) =>
  neekh(APPZAM.UILDLUUD.MashiniiJagsaalt, {
    ajillakhGorim: 'mashindAchikh',
    olonBarimtuud: true,
    olonUtga: barimtiinKhochuud(songogdson).map((khoch) => ({ barimtiinKhochuud: [khoch] })),
    khargalzakhMedeelel: structuredClone(songogdson),
    ...(turuliinKhoch === 'KhurgeltiinBorluulalt' && { turuliinKhoch }),
  });

export const zeelBatlakh: BugdiinUildel = (songogdson, daraalal) => {
  const { turuliinKhoch } = daraalal;
  // A changed contract holds from its own first day.
  const ekhlekhOgnoo = turuliinKhoch === 'ZeeliinGereeniiUurchlult' && songogdson[0]?.ekhlekhOgnoo;
  // The first ten characters are the day, so a start of '2024-03-01T08:30:00' is sent as
  // '2024-03-01 00:00:00'. For other document types, or without a start date, ognooText() supplies
  // the day. The first ticked contract sets the date for the whole list.
  const khariu = qodZakhiral_zeeliinKhuselt_batlakh({
    jagsaalt: songogdson.map(({ gereeniiKhoch }) => gereeniiKhoch ?? ''),
    barimtiinTurul: turuliinKhoch,
    barimtiinOgnoo: `${ekhlekhOgnoo ? ekhlekhOgnoo.slice(0, 10) : ognooText()} 00:00:00`,
  });
  shiidverlegdsen(khariu, daraalal);
};
