import { asuuya } from '#/platform/sanuulga';
import type { Khariu } from './khariu';
import { khariuguiEsekh, khariuguigTemdeglekh, shineerUusgeye } from './khariuguiUildel';
import { khandakhErkhUgukh } from './token';
import type { KhandakhErkh } from './turul';

jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn(async () => true) }));

const ZAKHIALGA = { uildel: 'Захиалга авах', khariltsagch: 'K1' };
const KHADGALSAN: Khariu = { turul: 'utga', utga: 'Amjilttai' };
const TATGALZSAN: Khariu = { turul: 'amjiltgui' };
const KHARIUGUI: Khariu = { turul: 'amjiltgui', khariugui: true };

/** The titles of the questions that a save asks, and whether it was sent. */
async function khadgalya(khariu: Khariu | undefined, uildel = ZAKHIALGA, asuult?: [string]) {
  jest.mocked(asuuya).mockClear();
  const ilgeekh = jest.fn(async () => khariu);
  expect(await shineerUusgeye(uildel, ilgeekh, asuult)).toBe(
    ilgeekh.mock.calls.length > 0 ? khariu : undefined,
  );
  return [...jest.mocked(asuuya).mock.calls.map(([garchig]) => garchig), ilgeekh.mock.calls.length === 1];
}

beforeEach(() => khandakhErkhUgukh({} as KhandakhErkh));

test('after an answer that never came the next one asks, until one is done', async () => {
  expect(await khadgalya(KHARIUGUI, ZAKHIALGA, ['Хадгалах уу?'])).toEqual(['Хадгалах уу?', true]);
  expect(await khadgalya(KHADGALSAN, { ...ZAKHIALGA, khariltsagch: 'K2' })).toEqual([true]);
  expect(await khadgalya(KHADGALSAN, { ...ZAKHIALGA, uildel: 'Буцаалт авах' })).toEqual([true]);

  jest.mocked(asuuya).mockResolvedValueOnce(false);
  expect(await khadgalya(KHADGALSAN, ZAKHIALGA, ['Хадгалах уу?'])).toEqual(['Анхаар', false]);
  // Refused, or kept from being sent: the first one may still be there.
  for (const khariu of [TATGALZSAN, undefined, KHADGALSAN])
    expect(await khadgalya(khariu)).toEqual(['Анхаар', true]);
  expect(await khadgalya(TATGALZSAN)).toEqual([true]);
  expect(await khadgalya(KHADGALSAN)).toEqual([true]);
});

test('it is marked from the moment of sending, in its own session alone, and can be marked again', async () => {
  let khariulya = (_: Khariu) => {};
  const khuleej = shineerUusgeye(ZAKHIALGA, () => new Promise((resolve) => (khariulya = resolve)));
  await Promise.resolve();
  expect(khariuguiEsekh(ZAKHIALGA)).toBe(true);
  khandakhErkhUgukh({} as KhandakhErkh);
  khariulya(KHARIUGUI);
  await khuleej;
  expect(khariuguiEsekh(ZAKHIALGA)).toBe(false);

  khariuguigTemdeglekh(ZAKHIALGA, true);
  expect(await khadgalya(KHADGALSAN)).toEqual(['Анхаар', true]);
  expect(khariuguiEsekh(ZAKHIALGA)).toBe(false);
});
