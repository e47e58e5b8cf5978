import { testServer } from './testServer';
import { khandakhErkhUgukh } from './token';
import { tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';
import { zuragAvya, zuragKhadgalya } from './zurag';

// The phone's network layer reads files by their address; here the address itself stands for the file.
jest.mock('#/platform/formiinZurag', () => ({
  formdZuragNemekh: async (form: FormData, talbar: string, uri: string, ner: string) =>
    form.append(talbar, new Blob([uri], { type: 'image/png' }), ner),
}));
jest.mock('#/platform/zuragKhemjee', () => ({
  zuragKhemjeeUurchlukh: async (uri: string, undur: number) => {
    if (uri === 'broken') throw new Error();
    return `${uri}@${undur}`;
  },
}));

const KHADGALAKH = 'furtg/osshbmkhya';
const AVAKH = 'furtg/osukhbmt';
const toast = jest.fn();
const server = testServer();
beforeEach(() => {
  server.reset();
  toast.mockClear();
  khandakhErkhUgukh({ tulkhuur: 'key' } as KhandakhErkh);
  tuluvUgukh({ sonorduulgaKharuulakh: toast, khandakhMedeelel: { khandakhKhayag: server.address } });
});

it('fetches a picture as Base64 text', async () => {
  const irsen = jest.fn();
  server.answer(
    AVAKH,
    { body: Buffer.from([0, 137, 80, 255]), type: 'image/png' },
    { status: 500, body: { aldaa: 'a' } },
    { body: '<!DOCTYPE html>', type: 'text/html' },
  );
  await zuragAvya('a/b.png', irsen, 'nemelt');
  await zuragAvya('a/c.png', irsen);
  await zuragAvya('a/d.png', irsen);
  expect(irsen.mock.calls).toEqual([
    ['a/b.png', 'AIlQ/w==', 'nemelt'],
    ['a/c.png', null, undefined],
    ['a/d.png', null, undefined],
  ]);
  expect(server.received[0]!.body).toBe('a/b.png');
  expect(toast).not.toHaveBeenCalled();
});

describe('upload', () => {
  const khadgalya = async (uri = 'file', beldsenEsekh?: boolean, ner = 'bat') => {
    const irsen = jest.fn();
    await zuragKhadgalya(uri, ner, 'Urult', 'umnukh', irsen, beldsenEsekh);
    expect(irsen).toHaveBeenCalledTimes(1);
    return irsen.mock.calls[0];
  };
  const AMJILTGUI = [null, null, 'Amjiltgui'];

  it('sends the shrunk picture, and once more when no reply came', async () => {
    server.answer(KHADGALAKH, 'broken', { body: 'a/1.png' });
    expect(await khadgalya()).toEqual(['a/1.png', 'umnukh', 'Amjilttai']);
    expect(await khadgalya('file', true)).toEqual(['a/1.png', 'umnukh', 'Amjilttai']);
    const [negdekh, dakhisan, beldsen] = server.received.map(({ body }) => body);
    expect(negdekh).toMatch(
      /name="ugugdul"; filename="bat\.png"\r\nContent-Type: image\/png\r\n\r\nfile@1000\r\n[\s\S]*name="turul"\r\n\r\nUrult\r\n/,
    );
    expect(dakhisan).toContain('file@1000');
    expect(beldsen).toContain('\r\nfile\r\n');
  });

  it('keeps a typed name within its file name, and takes a code that is a number', async () => {
    server.answer(KHADGALAKH, { body: 'a/1.png' });
    await khadgalya('file', true, '../a\\b"; x="\r\n"Мандах" дэлгүүр');
    expect(server.received[0]!.body).toContain('filename=".._a_b_; x=____Мандах_ дэлгүүр.png"');
    await khadgalya('file', true, 10127 as never);
    expect(server.received[1]!.body).toContain('filename="10127.png"');
  });

  it.each([
    ['two lost connections', 'file', 'broken', 2, 'Зургийн зам ирсэнгүй!'],
    ['an empty answer', 'file', { body: '' }, 1, 'Зургийн зам ирсэнгүй!'],
    [
      'a refusal that leaves lists empty',
      'file',
      { status: 500, body: { aldaa: 'Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй' } },
      1,
      'Зургийн зам ирсэнгүй!',
    ],
    ['a refusal', 'file', { body: 'x Aldaa: дүүрсэн' }, 1, '"x Aldaa: дүүрсэн"'],
    [
      'a marker in place of the path',
      'file',
      { status: 500, body: { aldaa: 'Дахин{SERGEEYE}' } },
      1,
      'Дахин',
    ],
    ['a picture that can not be read', 'broken', {}, 0, undefined],
  ] as const)('%s', async (_ner, uri, khariu, too, tailbar) => {
    server.answer(KHADGALAKH, khariu);
    expect(await khadgalya(uri)).toEqual(AMJILTGUI);
    expect(server.received).toHaveLength(too);
    expect(toast.mock.calls.map((utguud) => utguud[1])).toEqual(tailbar ? [tailbar] : []);
  });
});
