/*
 * Checks the number taken from a loading's code, the texts for amounts and days, and the lines on
 * a customer's card, by calling the plain functions without rendering anything.
 */
import { khariltsagchBarimtTailbar } from './khariltsagchBarimt';
import { achiltiinDugaar, dunText, udurText } from './khelber';

test.each([
  ['A_B_12', '12'],
  ['A_B_1234', '1234'],
  ['AB', null],
  [12, null],
  ['', null],
  [null, null],
])('the loading %p has the number %p', (khoch, dugaar) => expect(achiltiinDugaar(khoch)).toBe(dugaar));

test('amounts and dates that are missing', () => {
  expect([dunText(null), dunText('1500.25'), dunText(1500)]).toEqual(['0₮', '1,500.25₮', '1,500₮']);
  expect([udurText(null), udurText('2024-12-17 10:30:00')]).toEqual(['', '2024-12-17']);
});

test('gifts are counted for a customer, not for a warehouse', () => {
  const mur = { aguulakhiinKhoch: 'A1', khariltsagchiinNer: 'Дэлгүүр', uramshuulliinToo: '2' };
  // Gives the line titles in order: '2' gifts add a fourth line for a customer, while the
  // warehouse view and '0' gifts leave three.
  const garchiguud = (...busad: [string?, 'aguulakh'?]) =>
    khariltsagchBarimtTailbar(mur, ...busad).muruud.map(({ garchig }) => garchig);
  expect(garchiguud()).toContain('Урамшуулсан барааны тоо');
  expect(garchiguud(undefined, 'aguulakh')).toEqual(['Нийт дүн', 'Барааны төрөл', 'Барааны тоо']);
  expect(khariltsagchBarimtTailbar({ ...mur, uramshuulliinToo: '0' }).muruud).toHaveLength(3);
});
