/*
 * Runs four searches over three rows and compares the row indexes: "ab" misses the code "AB" but
 * finds the name "abc", and empty text returns even the nameless row.
 */
import { baraaKhaikh } from './baraaKhaikh';
import type { Baraa } from './turul';

test('lines are found by their code as typed, also one that came as a number, or by their name in any letters', () => {
  const mur = (baarKodniiKhoch: unknown, ner: string | null) => ({ baarKodniiKhoch, ner }) as Baraa;
  const jagsaalt = [mur('AB', 'Сүү'), mur(8650001, 'abc'), mur('1', null)];
  const khaikh = (text: string) => baraaKhaikh(jagsaalt, text).map((neg) => jagsaalt.indexOf(neg));
  expect([khaikh('ab'), khaikh('AB'), khaikh('5000'), khaikh('')]).toEqual([[1], [0, 1], [1], [0, 1, 2]]);
});
