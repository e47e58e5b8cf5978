/*
 * Checks the date format and the filter of ordered quantities in one request.
 */
import { khuseltBeldekh } from './durem';

test('a request is dated with the moment it was begun on the 24-hour clock and holds what is ordered', () => {
  const materials = ['', '0', '1.5', null, 3, '1,5'].map((khussenToo, index) => ({
    baarKodniiKhoch: String(index),
    baarKodniiNer: '',
    khussenToo,
  }));
  // Month 11 is December, as months count from 0. Of the six materials, '1.5', 3 and '1,5' remain,
  // with their types and comma untouched.
  const sent = khuseltBeldekh(
    { salbariinKhoch: 'С', aguulakhiinKhoch: 'А' },
    materials,
    'master',
    new Date(2024, 11, 17, 14, 5, 9, 250),
  );
  expect(sent.barimtiinOgnoo).toBe('2024-12-17 14:05:09 250');
  expect(sent.zadargaaMedeelluud!.map(({ khussenToo }) => khussenToo)).toEqual(['1.5', 3, '1,5']);
});
