import { EMPTY, throwError } from 'rxjs';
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
  uildelKhiiye,
} from './khariu';
import { type Answer, testServer } from './testServer';
import { khandakhErkhUgukh } from './token';
import { tuluvAvya, tuluvUgukh } from './tuluv';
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
const ACHILTGUI = 'Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй байна!';
const KHARIUGUI: Khariu = { turul: 'amjiltgui', khariugui: true };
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
  ['"Amjilttai"', { body: ' Amjilttai\r\n' }, utga('Amjilttai'), true, true],
  ['another text', { body: 'x' }, utga('x'), true, false],
  ['zero', json(0), utga(0), true, false],
  ['null', json(null), { turul: 'utgagui', nullEsekh: true }, true, false],
  ['nothing', { body: '' }, { turul: 'utgagui' }, true, false],
  [
    'no loading yet',
    aldaatai(`java.lang.RuntimeException:${ACHILTGUI}`),
    { turul: 'tatgalzsan', achiltgui: ACHILTGUI },
    false,
    false,
  ],
  ['saved without the receipt', aldaatai('NUATUS_ALDAA'), utga(NUATUS_AMJILTGUI), true, false],
  ['a refusal', aldaatai('{UILDEL_KHIIKHGUI}'), { turul: 'tatgalzsan' }, false, false],
  ['changed records', aldaatai('Хуучирсан{SERGEEYE}'), { turul: 'sergeekh' }, false, false],
  ['an error', aldaatai('Алдаа'), { turul: 'amjiltgui' }, false, false],
  ['no connection', 'broken', KHARIUGUI, false, false],
  ['a gateway that has waited in vain', { status: 504 }, KHARIUGUI, false, false],
  ['a server that takes no requests', { status: 503 }, { turul: 'amjiltgui' }, false, false],
  ["a public Wi-Fi's page", { body: ' \n<html>', type: 'text/html' }, KHARIUGUI, false, false],
  ["a container's page", { status: 500, body: '<html>', type: 'text/html' }, KHARIUGUI, false, false],
])('%s', async (_, khariulakh, khariu, khiigdsen, amjilttai) => {
  server.answer(ZAM, khariulakh);
  const irsen = await ilgeeye(ZAM);
  expect(irsen).toEqual(khariu);
  server.answer(ZAM, khariulakh);
  expect(await ilgeeye(ZAM, null, { achaallakh: true })).toEqual(khariu);
  expect([khiigdsenEsekh(irsen), amjilttaiEsekh(irsen)]).toEqual([khiigdsen, amjilttai]);

  const { turul } = irsen;
  expect(khariuniiJagsaalt(irsen)).toEqual(
    turul === 'jagsaalt'
      ? irsen.jagsaalt
      : turul === 'utgagui' || (turul === 'tatgalzsan' && irsen.achiltgui)
        ? []
        : undefined,
  );
  expect(khariuniiBarimt(irsen)).toEqual(
    turul === 'barimt' ? irsen.barimt : turul === 'utgagui' ? null : undefined,
  );
});

test('the plain form fails as well, and a request that ends without an answer has brought none', async () => {
  const unshigdaagui: Answer[] = [
    { body: 'x', type: 'text/html' },
    { body: '<p>' },
    { status: 500, body: '<p>' },
    { status: 502 },
    'broken',
  ];
  server.answer(ZAM, aldaatai('Алдаа'), json(null), ...unshigdaagui);
  const khariunuud: Khariu[] = [];
  for (let i = 0; i < 7; i++) khariunuud.push(await ilgeeye(ZAM, {}, { engiin: true }));
  expect(khariunuud).toEqual([
    { turul: 'amjiltgui' },
    { turul: 'utgagui', nullEsekh: true },
    ...unshigdaagui.map(() => KHARIUGUI),
  ]);
  expect(await khariuUnshya(EMPTY)).toEqual({ turul: 'amjiltgui' });
  expect(khariuniiJagsaalt(await khariuUnshya(throwError(() => 'khooslokh')))).toEqual([]);
});

test('an action says why it was not done, and an answer that says neither is none', async () => {
  const medee = jest.mocked(tuluvAvya().sonorduulgaKharuulakh!);
  const khiiye = async (khariu: Answer) => {
    server.answer(ZAM, khariu);
    const irsen = await uildelKhiiye(ZAM, {}, { khiigdsen: amjilttaiEsekh });
    return [irsen, medee.mock.calls.splice(0).map(([, tailbar]) => tailbar)];
  };
  expect(await khiiye({})).toEqual([utga('Amjilttai'), []]);
  expect(await khiiye(aldaatai(ACHILTGUI))).toEqual([
    { turul: 'tatgalzsan', achiltgui: ACHILTGUI },
    [ACHILTGUI],
  ]);
  expect(await khiiye(aldaatai('{UILDEL_KHIIKHGUI}'))).toEqual([{ turul: 'tatgalzsan' }, []]);
  expect(await khiiye({ body: '' })).toEqual([KHARIUGUI, ['Серверийн хариуг уншиж чадсангүй!']]);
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
