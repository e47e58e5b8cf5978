/*
 * Tests the rules for reading, adding, deleting and sending a customer's data on plain objects,
 * without a screen or a server.
 */
import { type BankniiDans, dansNemye, dansUstgaya, kharakhMurnuud, zassanDelgerengui } from './durem';

test('empty fields have no row; yes and no are told by 1 alone, which can be a text', () => {
  // The 0 is not empty: it becomes "Үгүй" before empty values are dropped, while the empty name
  // loses its row.
  const delgerengui = {
    khoch: 'K1',
    ner: '',
    turliinNer: 'Дэлгүүр',
    nuatTulugchEsekh: 0,
    alkocholZardagEsekh: '1',
  };
  const murnuud = (delgesenEsekh: boolean) =>
    kharakhMurnuud(delgerengui, delgesenEsekh).map(({ ner, utga }) => [ner, utga]);
  // The short form takes the first four fields before dropping the empty ones, so later fields
  // don't fill the gaps.
  const khuraangui = [
    ['Код', 'K1'],
    ['Байгууллагын төрөл', 'Дэлгүүр'],
  ];
  expect(murnuud(false)).toEqual(khuraangui);
  expect(murnuud(true)).toEqual([
    ...khuraangui,
    ['НӨАТ төлөгч', 'Үгүй'],
    ['Согтууруулах ундаа зардаг эсэх', 'Тийм'],
  ]);
});

const NEMEKH = {
  khariltsagch: { KHOCH: 'K1', NER: 'Дэлгүүр' },
  bank: { KHOCH: '01', NER: 'Банк' },
  dugaar: '5000',
  ajiltan: { ajiltniiKhoch: 'A1', ajiltniiNer: 'Сараа' },
};

test('an account is refused twice, but not after the first one was deleted; that one stays, marked', () => {
  // Months count from 0, so 4 is May. The hour 15 shows that the date is written with 03.
  jest.useFakeTimers({ now: new Date(2026, 4, 7, 15, 5) });
  // The server can send the mark as a text.
  const tuluv = '0' as unknown as 0;
  const irsen: BankniiDans = { bankniiKhoch: '01', bankniiDansniiDugaar: 5000, ustgajBuiEsekh: tuluv };
  // The typed text '5000' has to match the number 5000.
  expect(dansNemye([irsen], NEMEKH)).toBeNull();
  const ustgasan = dansUstgaya([irsen], irsen);
  const dansnuud = dansNemye(ustgasan, NEMEKH)!;
  expect(dansnuud).toMatchObject([
    { ustgajBuiEsekh: 1 },
    { khoch: 'K1_01_5000', ustgajBuiEsekh: 0, shineMur: true, burtgesenOgnoo: '2026-05-07 03:05:00.000' },
  ]);
  // Only the row that still stands is deleted.
  expect(dansUstgaya(dansnuud, irsen).map(({ ustgajBuiEsekh }) => ustgajBuiEsekh)).toEqual([1, 1]);
  jest.useRealTimers();
});

test('the record is sent when the place or an account has changed; 0/0 is no place', () => {
  const delgerengui = { khoch: 'K1', urgurug: null, urtrag: null, bankniiDansnuud: [] };
  expect(zassanDelgerengui(delgerengui, [], null)).toBeNull();
  // Missing accounts count as an empty list, not as a change.
  expect(zassanDelgerengui({ ...delgerengui, bankniiDansnuud: undefined }, [], null)).toBeNull();
  // A point was given, so there is a record to send, but 1e-14 is below the limit of 1e-6 and the
  // place stays null.
  expect(zassanDelgerengui(delgerengui, [], { latitude: 0, longitude: 1e-14 })).toEqual(delgerengui);
  expect(zassanDelgerengui(delgerengui, [], { latitude: 47, longitude: 106 })).toEqual({
    ...delgerengui,
    urgurug: 47,
    urtrag: 106,
  });
});
