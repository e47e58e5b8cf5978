import { EMPTY } from 'rxjs';
import {
  amjilttaiEsekh,
  ilgeeye,
  type Khariu,
  khariuniiBarimt,
  khariuniiJagsaalt,
  khariuUnshya,
  khiigdsenEsekh,
  NUATUS_AMJILTGUI,
  negUdaaKhiiye,
} from './khariu';
import { type Answer, testServer } from './testServer';
import { khandakhErkhUgukh } from './token';
import { tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';

const server = testServer();
beforeEach(() => {
  server.reset();
  khandakhErkhUgukh({ buleg: 'Tugeegch', tulkhuur: 'k', tasalbar: 't' } as KhandakhErkh);
  tuluvUgukh({ sonorduulgaKharuulakh: jest.fn(), khandakhMedeelel: { khandakhKhayag: server.address } });
});

const ZAM = 'zmstg/fex/x';
const aldaatai = (aldaa: string): Answer => ({ status: 500, body: { aldaa } });
const json = (body: unknown): Answer => ({ body: JSON.stringify(body), type: 'application/json' });
const utga = (neg: string | number): Khariu => ({ turul: 'utga', utga: neg });

/** The last two columns: whether the action counts as done, and as "Amjilttai". */
test.each<[string, Answer, Khariu, boolean, boolean]>([
  ['a list', json([1]), { turul: 'jagsaalt', jagsaalt: [1] }, true, false],
  ['a record', json({ a: 1 }), { turul: 'barimt', barimt: { a: 1 } }, true, false],
  [
    'a record that names its result',
    json({ urDun: 'Amjilttai' }),
    { turul: 'barimt', barimt: { urDun: 'Amjilttai' } },
    true,
    true,
  ],
  ['"Amjilttai"', {}, utga('Amjilttai'), true, true],
  ['another text', { body: 'x' }, utga('x'), true, false],
  ['zero', json(0), utga(0), true, false],
  ['null', json(null), { turul: 'utgagui' }, true, false],
  ['nothing', { body: '' }, { turul: 'utgagui' }, true, false],
  [
    'no loading yet',
    aldaatai('Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй'),
    { turul: 'jagsaalt', jagsaalt: [] },
    true,
    false,
  ],
  ['saved without the receipt', aldaatai('NUATUS_ALDAA'), utga(NUATUS_AMJILTGUI), true, false],
  ['a refusal', aldaatai('{UILDEL_KHIIKHGUI}'), { turul: 'tatgalzsan' }, false, false],
  ['changed records', aldaatai('Хуучирсан{SERGEEYE}'), { turul: 'sergeekh' }, false, false],
  ['an error', aldaatai('Алдаа'), { turul: 'amjiltgui' }, false, false],
  ['no connection', 'broken', { turul: 'amjiltgui' }, false, false],
])('%s', async (_, khariulakh, khariu, khiigdsen, amjilttai) => {
  server.answer(ZAM, khariulakh);
  const irsen = await ilgeeye(ZAM);
  expect(irsen).toEqual(khariu);
  server.answer(ZAM, khariulakh);
  expect(await ilgeeye(ZAM, null, { achaallakh: true })).toEqual(khariu);
  expect([khiigdsenEsekh(irsen), amjilttaiEsekh(irsen)]).toEqual([khiigdsen, amjilttai]);

  const { turul } = irsen;
  expect(khariuniiJagsaalt(irsen)).toEqual(
    turul === 'jagsaalt' ? irsen.jagsaalt : turul === 'utgagui' ? [] : undefined,
  );
  expect(khariuniiBarimt(irsen)).toEqual(
    turul === 'barimt' ? irsen.barimt : turul === 'utgagui' ? null : undefined,
  );
});

test('the plain form fails as well, and a request that ends without an answer has brought none', async () => {
  server.answer(ZAM, aldaatai('Алдаа'), json(null));
  expect(await ilgeeye(ZAM, {}, { engiin: true })).toEqual({ turul: 'amjiltgui' });
  expect(await ilgeeye(ZAM, {}, { engiin: true })).toEqual({ turul: 'utgagui' });
  expect(await khariuUnshya(EMPTY)).toEqual({ turul: 'amjiltgui' });
});

test('a second tap starts nothing, other actions go on, and the next tap does after a fault too', async () => {
  let duusgakh = (_: string) => {};
  const uildel = jest.fn(() => new Promise<string>((resolve) => (duusgakh = resolve)));
  const ekhnii = negUdaaKhiiye('save', uildel);
  expect(await negUdaaKhiiye('save', uildel)).toBeUndefined();
  expect(await negUdaaKhiiye('cancel', async () => 'b')).toBe('b');
  duusgakh('a');
  expect(await ekhnii).toBe('a');
  await expect(negUdaaKhiiye('save', () => Promise.reject(new Error('x')))).rejects.toThrow('x');
  expect(await negUdaaKhiiye('save', async () => 'c')).toBe('c');
  expect(uildel).toHaveBeenCalledTimes(1);
});
