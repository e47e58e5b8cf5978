/** The weekdays on which a customer is visited, and who visits him. */
import type { Tseg } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import type { GaragiinKhoch, KhariltsagchiinBurtgel, ZochlokhGaraguud } from '../turul';

export interface Kht {
  Khoch: string;
  Ner: string;
}

export interface Garag {
  khoch: GaragiinKhoch;
  songogdson: boolean;
  khariutsakhKht: Kht | null;
}

/** What is chosen for a customer, until it is saved. */
export interface Songolt {
  garaguud: Garag[];
  tseg: Tseg | null;
  /** Where the map has started: at the customer, or where the phone was when he has no place yet. */
  ekhlel: Tseg | null;
}

export const GARGIIN_NER: Record<GaragiinKhoch, string> = {
  davaa: 'Даваа',
  myagmar: 'Мягмар',
  lkhagva: 'Лхагва',
  purev: 'Пүрэв',
  baasan: 'Баасан',
  byamba: 'Бямба',
  nyam: 'Ням',
};

/** None chosen yet. */
export const garaguudAvya = (): Garag[] =>
  (Object.keys(GARGIIN_NER) as GaragiinKhoch[]).map((khoch) => ({
    khoch,
    songogdson: false,
    khariutsakhKht: null,
  }));

export const ekhniiSongolt = (khariltsagchiinTseg: Tseg | null): Songolt => ({
  garaguud: garaguudAvya(),
  tseg: khariltsagchiinTseg,
  ekhlel: khariltsagchiinTseg,
});

/** The map tells where it starts, too. */
export const tsegSongokh = (songolt: Songolt, tseg: Tseg): Songolt => ({
  ...songolt,
  tseg,
  ekhlel: songolt.ekhlel ?? tseg,
});

/** Ticks a day or unticks it. A new one is visited by whoever has a day already. */
export function garagSongokh(garaguud: readonly Garag[], khoch: GaragiinKhoch): Garag[] {
  const kht = garaguud.find(({ khariutsakhKht }) => khariutsakhKht)?.khariutsakhKht ?? null;
  return garaguud.map((garag) => {
    if (garag.khoch !== khoch) return garag;
    const songogdson = !garag.songogdson;
    return { khoch, songogdson, khariutsakhKht: songogdson ? kht : null };
  });
}

export const khtSongokh = (garaguud: readonly Garag[], khoch: GaragiinKhoch, khariutsakhKht: Kht): Garag[] =>
  garaguud.map((garag) => (garag.khoch === khoch ? { ...garag, khariutsakhKht } : garag));

/** Each group and channel of customers has its own representatives: when either has changed, they are chosen anew. */
export function khtTaaruulakh(
  songolt: Songolt,
  umnukh: KhariltsagchiinBurtgel,
  shine: KhariltsagchiinBurtgel,
): Songolt {
  const adilkhanEsekh = (['khariltsagchiinBulgiinKhoch', 'khariltsagchiinSuvgiinKhoch'] as const).every(
    (talbar) => umnukh[talbar] === shine[talbar],
  );
  if (adilkhanEsekh) return songolt;
  return { ...songolt, garaguud: songolt.garaguud.map((garag) => ({ ...garag, khariutsakhKht: null })) };
}

/** Why the days can't be saved yet. */
export function khadgalakhiinUmnukhShalguur(garaguud: readonly Garag[]): string | null {
  const songogdson = garaguud.filter((garag) => garag.songogdson);
  if (songogdson.length === 0) return 'Гараг тохируулна уу!';
  const khtgui = songogdson.find(({ khariutsakhKht }) => !khariutsakhKht);
  return khtgui ? `"${GARGIIN_NER[khtgui.khoch]}" гарагт Худалдааны төлөөлөгч тохируулна уу!` : null;
}

export const tokhirgooBeldekh = (garaguud: readonly Garag[]): ZochlokhGaraguud =>
  Object.fromEntries(
    garaguud.map(({ khoch, khariutsakhKht: kht }) => [khoch, kht ? `${kht.Khoch}:${kht.Ner}` : '']),
  ) as ZochlokhGaraguud;

/** The map rounds: what is moved is moved by a metre. */
const METR = 0.00001;

/** Whether the point is no longer where the map has started. */
export const tsegKhudulsunEsekh = ({ tseg, ekhlel }: Songolt): boolean =>
  !!tseg &&
  !!ekhlel &&
  (['latitude', 'longitude'] as const).some((tal) => Math.abs(tseg[tal] - ekhlel[tal]) > METR);

/** Whether anything would be lost: a day is ticked, or the point was moved. */
export const songosonEsekh = (songolt: Songolt): boolean =>
  songolt.garaguud.some(({ songogdson }) => songogdson) || tsegKhudulsunEsekh(songolt);
