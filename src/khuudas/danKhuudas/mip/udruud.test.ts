/*
 * Checks the calendar functions against fixed moments handed in as "now", so the results do not
 * depend on the day the tests run.
 */
import type { OnSaruud } from './turul';
import { daraagiinSar, udurKhaalttaiEsekh, udurSongokh, umnukhSar, unuudurSongokh } from './udruud';

/**
 * Takes months from 1, as the records do, and gives 23:30 local time. So late in the day, a date
 * taken in UTC would be a different one west of Greenwich.
 */
const day = (text: string) => {
  const [year, month, date] = text.split('-').map(Number) as [number, number, number];
  return new Date(year, month - 1, date, 23, 30);
};
const chosen = (record: OnSaruud | null) =>
  record && [record.songogdsonJil, record.songogdsonSar, record.songogdsonUdur].join('-');

// A past month opens on its 1st, the current one on today: from 31 January back to 1 December, and
// forward again to the 31st. Beyond the current month there is none, hence null.
test.each([
  // today, months back, chosen there, chosen one month on again
  ['2024-6-15', 0, '2024-6-15', null],
  ['2024-6-15', 1, '2024-5-1', '2024-6-15'],
  ['2024-1-31', 1, '2023-12-1', '2024-1-31'],
  ['2024-2-29', 12, '2023-2-1', '2023-3-1'],
  ['2024-12-31', 0, '2024-12-31', null],
  ['2024-12-31', 12, '2023-12-1', '2024-1-1'],
])('on %s, %i months back: %s; the next month: %s', (today, back, there, next) => {
  const now = day(today);
  let record = unuudurSongokh(now);
  for (let i = 0; i < back; i++) record = umnukhSar(record, now);
  expect(chosen(record)).toBe(there);
  expect(chosen(daraagiinSar(record, now))).toBe(next);
});

test('days after tomorrow are closed; "today" is that of the phone at the moment', () => {
  const opened = unuudurSongokh(day('2024-6-15'));
  const open = (now: string) =>
    opened.udriinJagsaalt.filter(({ udur }) => !udurKhaalttaiEsekh(opened, udur, day(now))).length;
  // The list stays that of June while the clock moves: 15 June opens days 1 to 16, 16 June one
  // more, and 1 July all 30.
  expect([open('2024-6-15'), open('2024-6-16'), open('2024-7-1'), open('2024-5-31')]).toEqual([
    16, 17, 30, 0,
  ]);
  expect(chosen(daraagiinSar(opened, day('2024-7-2')))).toBe('2024-7-2');
  // Choosing a day also renews the stored "today" to the 16th, in a new record: the old one still
  // has its 15.
  expect(udurSongokh(opened, 3, day('2024-6-16'))).toMatchObject({ songogdsonUdur: 3, nowDay: 16 });
  expect(opened.songogdsonUdur).toBe(15);
});

// 1 March 2024 was a Friday and the 3rd a Sunday; February 2023 has 28 days.
test('a month has its own days, named by their weekday', () => {
  const march = unuudurSongokh(day('2024-3-20')).udriinJagsaalt;
  expect([march.length, march[0], march[2]]).toEqual([31, { udur: 1, ner: 'БА' }, { udur: 3, ner: 'НЯ' }]);
  expect(unuudurSongokh(day('2023-2-1')).udriinJagsaalt).toHaveLength(28);
});
