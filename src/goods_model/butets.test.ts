/*
 * Checks how a goods line gets its kind stamped once its packages have been asked about serials,
 * and how its cost and balance are refreshed. The second argument turns on the package questions,
 * the third the cost lookup. The server is a mock, and the current operation decides which
 * classifier supplies the kind.
 */
import { testKhariu } from '#/server_client/testKhariu';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { baraaniiButetsTodorkhoilokhFunc } from './butets';
import type { Baraa } from './turul';

const server = testKhariu();

/**
 * Built anew for each call, since stamping changes the line and its packages in place. `Zadgai`
 * gets its flag without a request.
 */
const baraa = (): Baraa => ({
  baarKodniiKhoch: '1',
  duusakhKhugatsaataiEsekh: 1,
  tsuvraltaiEsekh: 0,
  savlagaanuud: [
    { khoch: 'A', uldegdelKhutlukhEsekh: 1 },
    { khoch: 'B', tsuvraltaiEsekh: 1 },
    { khoch: 'Zadgai' },
  ],
});

// Clears replies and call counts, and restores the operation that the return test changes.
beforeEach(() => {
  server.mockReset();
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH });
});

// B starts with serials: stamping before its 0 arrives would give the `savBaglaaTsuvraltai` kind.
// With both flags 0, A's own balance decides.
test('the kind is stamped after every package has answered, also when an answer fails or is empty', async () => {
  const khariu: Record<string, unknown> = { A: [{ TSUVRALTAIESEKH: 0 }], B: [{ TSUVRALTAIESEKH: 0 }] };
  server.mockImplementation(async (_, body) => {
    const khoch = (body as { utguud: Record<string, string> }).utguud['{savlagaaniiKhoch}']!;
    if (khariu[khoch] instanceof Error) throw null;
    return khariu[khoch];
  });
  const mur = baraa();
  expect(await baraaniiButetsTodorkhoilokhFunc(mur, true, false)).toBe(mur);
  expect(mur.savlagaanuud!.map((s) => s.tsuvraltaiEsekh)).toEqual([0, 0, 0]);
  expect(mur.fex_baraaniiTurul).toBe('baraa_duusakhOgnoo_savBaglaa');

  // The mock reads `khariu` at call time, so replacing B's entry is enough. Without a usable row B
  // keeps its 1.
  for (const khooson of [new Error(), [], null]) {
    khariu.B = khooson;
    const { savlagaanuud, fex_baraaniiTurul } = await baraaniiButetsTodorkhoilokhFunc(baraa(), true, false);
    expect(savlagaanuud![1]!.tsuvraltaiEsekh).toBe(1);
    expect(fex_baraaniiTurul).toBe('baraa_duusakhOgnoo_savBaglaaTsuvraltai');
  }
});

test('lines stamped together ask about a package once', async () => {
  server.mockResolvedValue([{ TSUVRALTAIESEKH: 1 }]);
  const murnuud = await Promise.all(
    [1, 2, 3].map(() => baraaniiButetsTodorkhoilokhFunc(baraa(), true, false)),
  );
  // Three lines with two packages to ask about share two requests instead of six, yet each line
  // gets the answer.
  expect(server).toHaveBeenCalledTimes(2);
  expect(murnuud.map((m) => m.savlagaanuud![0]!.tsuvraltaiEsekh)).toEqual([1, 1, 1]);
});

test('a return is stamped with the detailed kind, and nothing is asked unless wanted', async () => {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUTSAALT_AVAKH });
  const mur = baraa();
  // B's serial flag would lead both classifiers to the same kind; without it the detailed one
  // differs from the flag-only `baraa_duusakhOgnoo_savBaglaa`.
  mur.savlagaanuud!.splice(1, 1);
  await baraaniiButetsTodorkhoilokhFunc(mur, false, false);
  expect(mur.fex_baraaniiTurul).toBe('baraa_duusakhKhugatsaa_savBaglaa');
  expect(server).not.toHaveBeenCalled();
});

// Any reply without a cost sets it to 0, while a failure keeps the old 40. The balance changes
// only when the reply carries one.
test.each([
  ['a reply', { urtug: 50, uldegdel: 7 }, 50, 7],
  ['a reply without a cost', { uldegdel: 7 }, 0, 7],
  ['a text', 'sergeekh', 0, 3],
  ['a failure', new Error(), 40, 3],
])('cost lookup: %s', async (_, khariu, urtugUtga, uldegdel) => {
  if (khariu instanceof Error) server.mockRejectedValue(null);
  else server.mockResolvedValue(khariu);
  const mur = await baraaniiButetsTodorkhoilokhFunc(
    { ...baraa(), urtug: 40, bolomjitUldegdel: 3 },
    false,
    true,
  );
  expect([mur.urtug, mur.bolomjitUldegdel]).toEqual([urtugUtga, uldegdel]);
});
