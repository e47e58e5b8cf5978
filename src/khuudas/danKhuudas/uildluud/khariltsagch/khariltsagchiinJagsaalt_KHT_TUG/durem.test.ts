/*
 * Checks the rules of the customer list as plain functions, without a screen or server: which list
 * is asked for, where a tap leads, and how a selection grows and becomes a request. The tables
 * pass only what matters to a row and take the rest from defaults.
 */
import type { Buleg, Khariltsagch } from '#/server_client/turul';
import {
  ankhniiShuult,
  type DaraltiinOrchin,
  type DaraltiinUrDun,
  daraltShiidye,
  jagsaaltiinTurul,
  type KharakhTurul,
  khoishluulakhErkhteiEsekh,
  NADAD_OIR,
  type SongogdsonKhariltsagch,
  shiljuulekhKhuseltBurduulye,
  songogdsonEsekh,
  songoltSolikh,
  TULUVLUGUUT,
  TULUVLUGUUT_BUS,
} from './durem';

// The last two rows differ in the role: mode 5 replaces the tab's number for 'Tugeegch' alone, and
// any other role falls back to its tab.
test.each<[Buleg, KharakhTurul | undefined, number, number]>([
  ['KhudaldaaniiTuluulugch', NADAD_OIR, 0, 0],
  ['KhudaldaaniiTuluulugch', TULUVLUGUUT, 0, 1],
  ['AmbaariinTugeegch', TULUVLUGUUT_BUS, 0, 2],
  ['Tugeegch', TULUVLUGUUT, 0, 1],
  ['Tugeegch', undefined, 5, 5],
  ['OronNutgiinKHT', undefined, 5, 0],
])('%s asks on the tab %s, mode %i, for the list %i', (buleg, kharakhTurul, etsegTurul, turul) => {
  expect(jagsaaltiinTurul(buleg, { kharakhTurul }, etsegTurul)).toBe(turul);
});

const khariltsagch = (utguud: Partial<Khariltsagch>): Khariltsagch => ({
  Khoch: 'K1',
  Ner: 'Мандах',
  AchiltiinKhoch: 'A_1',
  ...utguud,
});

// 'AmbaariinTugeegch' passes the planned tab because its state is read from KhurgegdsenEsekh, and
// the order state of 0 then decides the step. The loading 12 is a number on purpose: it must match
// the text '12'. In the last row another loading is outstanding, so the mode decides.
test.each<[Buleg, Partial<Khariltsagch>, Partial<DaraltiinOrchin>, DaraltiinUrDun]>([
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 0 }, {}, 'alkham'],
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 0 }, { kharakhTurul: TULUVLUGUUT }, 'nadadOiroosSongokh'],
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 1 }, { kharakhTurul: TULUVLUGUUT }, 'tses'],
  ['KhudaldaaniiTuluulugch', {}, { kharakhTurul: TULUVLUGUUT }, 'tses'],
  [
    'AmbaariinTugeegch',
    { ZakhialgaAvsanEsekh: 0, KhurgegdsenEsekh: 1 },
    { kharakhTurul: TULUVLUGUUT },
    'alkham',
  ],
  ['ZakhialgiinBorluulagch', { ZakhialgaAvsanEsekh: 0 }, { tsegguiKhariltsagchid: true }, 'zakhialgaAvakh'],
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 0 }, { tsegguiKhariltsagchid: true }, 'tsegSongokh'],
  ['Tugeegch', { ZakhialgaAvsanEsekh: 0 }, {}, 'tses'],
  ['Tugeegch', {}, { avaaguiAchiltuud: ['A_1'] }, 'aguulakhaasAvakh'],
  ['Tugeegch', { AchiltiinKhoch: 12 as never }, { avaaguiAchiltuud: ['12'] }, 'aguulakhaasAvakh'],
  ['Tugeegch', {}, { etsegTurul: 5, avaaguiAchiltuud: ['A_2'] }, 'bieleeguiBarimtuud'],
])('%s taps %j in %j: %s', (buleg, utguud, orchin, urDun) => {
  // The row's own values are spread after these and win.
  const kheviin = { buleg, kharakhTurul: NADAD_OIR, tsegguiKhariltsagchid: false, etsegTurul: 0 } as const;
  expect(daraltShiidye(khariltsagch(utguud), { ...kheviin, ...orchin })).toBe(urDun);
});

test('customers are chosen and taken out by code and loading, and asked for by loading', () => {
  const [a, b, c] = [
    khariltsagch({}),
    khariltsagch({ AchiltiinKhoch: 'A_2' }),
    khariltsagch({ Khoch: 'K2' }),
  ];
  let songolt: SongogdsonKhariltsagch[] = [];
  // The first two share a code and differ in the loading. The second goes in, out and in again, so
  // it ends up last without pushing out the first.
  for (const neg of [a, b, c, b, b]) songolt = songoltSolikh(songolt, neg);
  expect([a, b, c].map((neg) => songogdsonEsekh(songolt, neg))).toEqual([true, true, true]);
  expect(shiljuulekhKhuseltBurduulye('Цаг амжихгүй', 'khoishluulakh', songolt)).toEqual({
    shaltgaan: 'Цаг амжихгүй',
    khoishluulakhEsekh: 1,
    A_1: ['K1', 'K2'],
    A_2: ['K1'],
  });
  expect(ankhniiShuult(true)).toEqual({});
  expect(['Tugeegch', 'BUGD', 'kht', undefined].map(khoishluulakhErkhteiEsekh)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
