/*
 * Plays taps against the filter on a made-up clock and checks which are swallowed. The filter
 * keeps its state in the module, so the cases share it and run on one growing time.
 */
import { daraltDuusgakh, daraltEkhlekh, delgetsSoligdson, sanuulgaKhaagdsan } from './davtanDaralt';

let tsag = 0;

/** Whether each tap does nothing; a tap lasts 50 ms, and what it opens or closes changes at its end. */
function darakh(...daraltuud: { khuleelt?: number; x?: number; neekh?: boolean }[]) {
  // The gap keeps the last tap of the case before from counting as a quick first one.
  tsag += 1000;
  return daraltuud.map(({ khuleelt = 0, x = 100, neekh }) => {
    tsag += khuleelt;
    const orkhikhEsekh = daraltEkhlekh(x, 200, tsag);
    tsag += 50;
    daraltDuusgakh(tsag);
    if (neekh) delgetsSoligdson();
    return orkhikhEsekh;
  });
}

// Waits run from the end of the tap before: 310 ms is past the limit of 300, and 40 points aside
// is past 30.
test.each<[string, Parameters<typeof darakh>, boolean[]]>([
  ['a second quick tap where something has closed', [{ neekh: true }, { khuleelt: 250 }], [false, true]],
  ['so does a third one', [{ neekh: true }, { khuleelt: 200 }, { khuleelt: 200 }], [false, true, true]],
  ['a later tap', [{ neekh: true }, { khuleelt: 310 }], [false, false]],
  ['a tap elsewhere', [{ neekh: true }, { khuleelt: 100, x: 140 }], [false, false]],
  ['a button that counts up', [{}, { khuleelt: 80 }, { khuleelt: 80 }], [false, false, false]],
])('%s', (_, daraltuud, orkhisnuud) => {
  expect(darakh(...daraltuud)).toEqual(orkhisnuud);
});

test('after an alert of the phone, whose taps can’t be seen, the place does not matter', () => {
  jest.useFakeTimers();
  sanuulgaKhaagdsan();
  jest.advanceTimersByTime(200);
  // The alert is judged by the faked Date: 200 ms after it the tap is dropped, at 400 ms it
  // passes.
  expect(darakh({})).toEqual([true]);
  jest.advanceTimersByTime(200);
  expect(darakh({})).toEqual([false]);
  jest.useRealTimers();
});
