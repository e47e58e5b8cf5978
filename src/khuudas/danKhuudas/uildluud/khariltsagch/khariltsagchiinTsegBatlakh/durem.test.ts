import type { GaragiinKhoch } from '../turul';
import {
  ekhniiSongolt,
  garagSongokh,
  garaguudAvya,
  khadgalakhiinUmnukhShalguur,
  khtSongokh,
  khtTaaruulakh,
  type Songolt,
  songosonEsekh,
  tokhirgooBeldekh,
  tsegSongokh,
} from './durem';

const BAT = { Khoch: 'A1', Ner: 'Бат' };
const songokh = (garaguud: ReturnType<typeof garaguudAvya>, ...khochuud: GaragiinKhoch[]) =>
  khochuud.reduce(garagSongokh, garaguud);

test('a new day is visited by whoever has the first one already', () => {
  let garaguud = khtSongokh(songokh(garaguudAvya(), 'davaa'), 'davaa', BAT);
  // Monday is given up, Friday takes its representative from Thursday.
  garaguud = songokh(garaguud, 'purev', 'davaa', 'baasan');
  expect(tokhirgooBeldekh(garaguud)).toEqual({
    davaa: '',
    myagmar: '',
    lkhagva: '',
    purev: 'A1:Бат',
    baasan: 'A1:Бат',
    byamba: '',
    nyam: '',
  });
  expect(khadgalakhiinUmnukhShalguur(garaguud)).toBeNull();
});

test.each([
  ['Дэлгүүр', 'Хот', 'A1:Бат'],
  ['Бөөний төв', 'Хот', ''],
  ['Дэлгүүр', 'Орон нутаг', ''],
])('a customer who now belongs to %s, %s keeps his days, and is visited by "%s"', (buleg, suvag, kht) => {
  const songolt = {
    ...ekhniiSongolt(null),
    garaguud: khtSongokh(songokh(garaguudAvya(), 'davaa'), 'davaa', BAT),
  };
  const { garaguud } = khtTaaruulakh(
    songolt,
    { khariltsagchiinBulgiinKhoch: 'Дэлгүүр', khariltsagchiinSuvgiinKhoch: 'Хот' },
    { khariltsagchiinBulgiinKhoch: buleg, khariltsagchiinSuvgiinKhoch: suvag },
  );
  expect(garaguud[0]!.songogdson).toBe(true);
  expect(tokhirgooBeldekh(garaguud).davaa).toBe(kht);
});

test('a plan needs days, and each of them a representative', () => {
  expect(khadgalakhiinUmnukhShalguur(garaguudAvya())).toBe('Гараг тохируулна уу!');
  expect(khadgalakhiinUmnukhShalguur(songokh(garaguudAvya(), 'baasan', 'myagmar'))).toBe(
    '"Мягмар" гарагт Худалдааны төлөөлөгч тохируулна уу!',
  );
});

test('a ticked day and a moved point would be lost, a day that is no longer ticked and a rounded point would not', () => {
  const tseg = { latitude: 47.918405, longitude: 106.9177 };
  const garaguud = garaguudAvya();
  const songolttoi = (busad: Partial<Songolt>) => songosonEsekh({ ...ekhniiSongolt(tseg), ...busad });
  expect(songolttoi({ garaguud: songokh(garaguud, 'davaa') })).toBe(true);
  expect(songolttoi({ tseg: { ...tseg, longitude: 106.918 } })).toBe(true);
  expect(songolttoi({ garaguud: songokh(garaguud, 'davaa', 'davaa') })).toBe(false);
  expect(songolttoi({ tseg: { ...tseg, latitude: 47.91840499999 } })).toBe(false);

  // Without a place the map starts where the phone is, and tells so.
  const tseggui = tsegSongokh(ekhniiSongolt(null), tseg);
  expect(songosonEsekh(tseggui)).toBe(false);
  expect(songosonEsekh(tsegSongokh(tseggui, { ...tseg, latitude: 47.92 }))).toBe(true);
});
