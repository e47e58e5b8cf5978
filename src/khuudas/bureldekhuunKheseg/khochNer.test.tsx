/*
 * Checks how a code and a name join into one text, which field names a goods line, and how a
 * shortened note opens in full. The goods cases render the component and look for the text on the
 * screen, so the order of its fallbacks is tested through its output.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { khochNerKharuulakhFunc } from '#/server_client/text';
import { KhochNerKharakhZagvar } from './khochNer';

test.each([
  ['K1', 'N1', 'K1 - N1'],
  ['K1', 'K1', 'K1'],
  [5, '5', '5'],
  [null, 'N1', 'N1'],
  [undefined, null, ''],
])('code %s and name %s read "%s"', (khoch, ner, text) => {
  expect(khochNerKharuulakhFunc(khoch, ner)).toBe(text);
});

// The first two rows share one record, so only the document type can change the name. In the last
// two an empty `baarKodniiNer` has to count as missing.
test.each([
  [{ baarKodniiBoginoNer: 'Богино', baarKodniiNer: 'Бүтэн' }, null, 'Богино'],
  [{ baarKodniiBoginoNer: 'Богино', baarKodniiNer: 'Бүтэн' }, 'ShiljuuljUgukh', 'Бүтэн'],
  [{ baarKodniiNer: '', ner: 'Хайрцаг', savlagaaniiNer: 'Авдар' }, null, 'Хайрцаг'],
  [{ baarKodniiNer: '', bagtsiinNer: 'Багц' }, null, 'Багц'],
])('goods line %j of document type %s is named %s', (ugugdul, turuliinKhoch, ner) => {
  render(<KhochNerKharakhZagvar ugugdul={ugugdul} turuliinKhoch={turuliinKhoch} />);
  expect(screen.getByText(ner)).toBeOnTheScreen();
});

// Only the title and the text of the alert are compared, so further arguments such as buttons
// don't matter.
test('the note marker shows the first letters and opens the whole note', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  render(<KhochNerKharakhZagvar ugugdul={{ baarKodniiKhoch: 'K1', tailbar: 'Хөргөлттэй хадгална' }} />);
  fireEvent.press(screen.getByText('Хөр'));
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Тайлбар:', 'Хөргөлттэй хадгална']);
});
