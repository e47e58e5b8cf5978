import { ajiltniiGariinUsgiinZuragAvya } from './gariinUseg';
import { type Answer, testServer } from './testServer';
import { khandakhErkhUgukh } from './token';
import { tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';

const server = testServer();

const ALDAA: Answer = { status: 500, body: { aldaa: 'Алдаа гарлаа' } };
const MUR: Answer = { body: [{ GARIINUSGIINZAM: 'useg/1.png' }] };
const ZURAG: Answer = { body: Buffer.from([0, 137, 80, 255]), type: 'image/png' };

it.each<[string, Answer, Answer, string | null | 'rejected']>([
  ['the signature', MUR, ZURAG, 'data:image/png;base64,AIlQ/w=='],
  ['no row', { body: [] }, ZURAG, null],
  ['nothing in place of rows', { body: null }, ZURAG, null],
  ['a row without a picture', { body: [{ GARIINUSGIINZAM: '' }] }, ZURAG, null],
  ['a failed query', ALDAA, ZURAG, 'rejected'],
  ['a marker in place of rows', { status: 500, body: { aldaa: 'NUATUS_ALDAA' } }, ZURAG, 'rejected'],
  ['a failed download', MUR, ALDAA, 'rejected'],
])('%s', async (_, muruud, zurag, urDun) => {
  khandakhErkhUgukh({ tulkhuur: 'key', ajiltniiKhoch: 'A004' } as KhandakhErkh);
  tuluvUgukh({ khandakhMedeelel: { khandakhKhayag: server.address } });
  server.reset();
  server.answer('zmstg/fex/uebaudja', muruud);
  server.answer('furtg/osukhbmt', zurag);
  expect(await ajiltniiGariinUsgiinZuragAvya().catch(() => 'rejected')).toBe(urDun);
  expect(JSON.parse(server.received[0]!.body)).toMatchObject({
    utguud: { '{ajiltniiKhoch}': 'A004' },
    khuudasniiKhemjee: 1,
  });
});
