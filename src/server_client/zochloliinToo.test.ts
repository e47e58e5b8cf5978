import { type Answer, testServer } from './testServer';
import { khandakhErkhUgukh } from './token';
import { tuluvUgukh } from './tuluv';
import type { Buleg, KhandakhErkh } from './turul';
import { KHOOSON_ZOCHLOLIIN_TOO, zochloliinTooAvya } from './zochloliinToo';

const BAIRSHIL = { lat: 47.9, lon: 106.9 };
const TOO = { NadadOir: 4, Tuluvluguut: 12, Zakhialsan: 0, Khurgegdsen: 0, Tseggui: 1 };
const toast = jest.fn();
const server = testServer();

async function avya(buleg: Buleg, miniiBairshil: typeof BAIRSHIL | undefined, khariu: Answer) {
  server.reset();
  server.answer('zmstg/fex/ttkhkhtaya', khariu);
  server.answer('zmstg/fex/nkhbkhta', khariu);
  khandakhErkhUgukh({ tulkhuur: 'key', buleg } as KhandakhErkh);
  tuluvUgukh({
    miniiBairshil,
    sonorduulgaKharuulakh: toast,
    khandakhMedeelel: { khandakhKhayag: server.address },
  });
  const setToo = jest.fn();
  expect(await new Promise((resolve) => zochloliinTooAvya(setToo, resolve))).toBe(false);
  return setToo.mock.calls;
}

it('counts around the last position, distributors by a call of their own', async () => {
  expect(await avya('Tugeegch', BAIRSHIL, { body: TOO })).toEqual([[TOO]]);
  expect(server.paths()).toEqual(['zmstg/fex/ttkhkhtaya?urgurug=47.9&urtrag=106.9']);
  await avya('AmbaariinTugeegch', BAIRSHIL, { body: TOO });
  expect(server.paths()).toEqual(['zmstg/fex/nkhbkhta?urgurug=47.9&urtrag=106.9']);
});

it('shows no old counts after a failure, and asks for nothing without a position', async () => {
  const aldaa = { status: 500, body: { aldaa: 'Алдаа гарлаа' } };
  expect(await avya('Tugeegch', BAIRSHIL, aldaa)).toEqual([[KHOOSON_ZOCHLOLIIN_TOO]]);
  toast.mockClear();
  expect(await avya('Tugeegch', undefined, { body: TOO })).toEqual([]);
  expect(server.received).toEqual([]);
  expect(toast).toHaveBeenCalledWith('Анхаар', expect.stringContaining('GPS'));
});
