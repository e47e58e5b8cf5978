import { dakhinEkhluulekh } from '#/platform/dakhinEkhluulekh';
import { debugConsoldBichikh } from '#/platform/debugConsole';
import { KHOLBOKHZAM } from './kholbokhzam';
import {
  axios_post_kholbolt,
  axios_post_kholbolt_promise,
  fetch_post_kholbolt,
  fetch_post_kholbolt_promise,
  kholboltSalgakh,
} from './khuselt';
import { type Answer, testServer } from './testServer';
import { khatuuSongolt } from './togtmol';
import { khandakhErkhUgukh } from './token';
import { tuluvAvya, tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';

jest.mock('#/platform/dakhinEkhluulekh', () => ({ dakhinEkhluulekh: jest.fn() }));
jest.mock('./tokhirgoo', () => ({
  tokhirgoo: {
    tokenUilchilgeeniiKhereglegch: 'tokenuser',
    tokenUilchilgeeniiNuutsUg: 'tokenpassword',
    nevtrekhiinUmnukhTasalbar: 'ticket-before',
    ekhBichmeluud: {},
  },
}));

const { minutTutamdDokhioUgukh: ZURTSILT, UILDEL } = KHOLBOKHZAM;
const { Nevtrekh, KholboltSalgakh } = UILDEL.UNDSEN;
const ZAM = 'zmstg/fex/uebaudja';
const TOKEN = 'osutg/tkhta';
const KHAAGDSAN = 'Системээ ашиглалгүй тодорхой хугацааг өнгөрүүлсэн тул системийг хаасан байна!';
const erkh = { buleg: 'Tugeegch', tulkhuur: 'session-key', tasalbar: 'ticket-after' } as KhandakhErkh;

const server = testServer();
const toast = jest.fn();

beforeEach(() => {
  server.reset();
  jest.clearAllMocks();
  khandakhErkhUgukh(erkh);
  tuluvUgukh({
    sonorduulgaKharuulakh: toast,
    khandakhMedeelel: { khandakhKhayag: server.address },
    imeiCode: 'device',
    wem_nevtrekhErkh_token: undefined,
  });
});

const ursgaliinKhariu = (ursgal: ReturnType<typeof axios_post_kholbolt>) =>
  new Promise((resolve) => {
    let khariu: unknown = 'no value';
    ursgal.subscribe({
      next: (utga) => {
        khariu = { utga };
      },
      error: (aldaa) => resolve({ aldaa }),
      complete: () => resolve(khariu),
    });
  });
const negKhariu = (khariu: Promise<unknown>) =>
  khariu.then(
    (utga) => ({ utga }),
    (aldaa) => ({ aldaa }),
  );

/** The four operations in the order of the tables' columns. */
const KHELBERUUD = [
  (...args: Parameters<typeof axios_post_kholbolt>) => ursgaliinKhariu(axios_post_kholbolt(...args)),
  (...args: Parameters<typeof axios_post_kholbolt>) => negKhariu(axios_post_kholbolt_promise(...args)),
  (...args: Parameters<typeof axios_post_kholbolt>) => ursgaliinKhariu(fetch_post_kholbolt(...args)),
  (...args: Parameters<typeof axios_post_kholbolt>) => negKhariu(fetch_post_kholbolt_promise(...args)),
];

/** What each operation gives for an answer, and the texts the user is shown. */
async function bukhKhelbereer(zam: string, khariu: Answer) {
  const khariunuud: unknown[] = [];
  const textuud: string[] = [];
  for (const ilgeekh of KHELBERUUD) {
    server.answer(zam.split('?')[0]!, khariu);
    toast.mockClear();
    khariunuud.push(await ilgeekh(zam));
    await new Promise((resolve) => setTimeout(resolve));
    textuud.push(toast.mock.calls.map(([garchig, tailbar]) => `${garchig}|${tailbar}`).join());
  }
  return { khariunuud, textuud };
}

const utga = (neg: unknown) => ({ utga: neg });
const aldaa = (neg: unknown) => ({ aldaa: neg });
const AMJILTGUI = [aldaa(null), aldaa(null), aldaa(null), utga(null)];
const bukhdee = (neg: unknown) => [neg, neg, neg, neg];
const undsen = (neg: unknown, busad: unknown[]) => [neg, neg, busad[2], busad[3]];
const KHOLBOLT = (zam: string) =>
  `Анхаар|Сервертэй холбогдох боломжгүй байна! (zmstg) http://${server.address}/${zam}`;

describe('failures, for each of the four operations', () => {
  const aldaatai = (text: string, status = 500) => ({ status, body: { aldaa: text } });

  it.each<[string, Answer, unknown[], unknown[]]>([
    ['a text', aldaatai('java.lang.RuntimeException: Буруу'), AMJILTGUI, bukhdee('Анхаар| Буруу')],
    [
      '{UILDEL_KHIIKHGUI}',
      aldaatai('a{UILDEL_KHIIKHGUI}'),
      undsen(utga('UILDEL_KHIIKHGUI'), AMJILTGUI),
      undsen('', bukhdee('Анхаар|a{UILDEL_KHIIKHGUI}')),
    ],
    [
      '{SERGEEYE}',
      aldaatai('a{SERGEEYE}b'),
      undsen(utga('sergeekh'), AMJILTGUI),
      undsen('Анхаар|a', bukhdee('Анхаар|a{SERGEEYE}b')),
    ],
    ['one ALDAA_OKAY', aldaatai('x ALDAA_OKAYa NUATUS_ALDAA'), AMJILTGUI, bukhdee('Анхаар|a NUATUS_ALDAA')],
    [
      'two ALDAA_OKAY',
      aldaatai('x ALDAA_OKAYjava.lang.RuntimeException:aALDAA_OKAY y'),
      AMJILTGUI,
      bukhdee('Анхаар|java.lang.RuntimeException:a'),
    ],
    [
      'NUATUS_ALDAA',
      aldaatai('a NUATUS_ALDAA'),
      bukhdee(utga('Barimt_Amjilttai_NUATUS_Amjiltgui')),
      bukhdee(''),
    ],
    [
      'nothing to load',
      aldaatai('a Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй'),
      [aldaa('khooslokh'), utga('khooslokh'), aldaa('khooslokh'), utga('khooslokh')],
      bukhdee(''),
    ],
    [
      'KHUURAMCH_AMJILT',
      aldaatai('KHUURAMCH_AMJILT', 400),
      undsen(utga('Amjilttai'), AMJILTGUI),
      undsen('', bukhdee('Анхаар|KHUURAMCH_AMJILT')),
    ],
    [
      '`error` in place of `aldaa`',
      { status: 500, body: { error: 'a' } },
      AMJILTGUI,
      undsen('Анхаар|a', bukhdee('')),
    ],
    [
      'no text in either',
      { status: 500, body: { aldaa: '', error: null } },
      AMJILTGUI,
      undsen('Анхаар|Серверийн хариуг уншиж чадсангүй!', bukhdee('')),
    ],
    [
      '404 without a text',
      { status: 404, body: 'x' },
      AMJILTGUI,
      undsen('Анхаар|Сервер хүсэлтийг биелүүлсэнгүй! (404)', bukhdee('')),
    ],
  ])('%s', async (_ner, khariu, khariunuud, textuud) => {
    expect(await bukhKhelbereer(ZAM, khariu)).toEqual({ khariunuud, textuud });
  });

  it('a server that is not there, or only its gateway', async () => {
    expect(await bukhKhelbereer(`${ZAM}?a=b`, 'broken')).toEqual({
      khariunuud: [aldaa('Network Error'), aldaa('Network Error'), aldaa(null), utga(null)],
      textuud: bukhdee(KHOLBOLT(`${ZAM}?a=b`)),
    });
    expect(await bukhKhelbereer(ZAM, { status: 503 })).toEqual({
      khariunuud: bukhdee(aldaa(null)),
      textuud: bukhdee(KHOLBOLT(ZAM)),
    });
  });

  it('a body that can not be sent, and a caller without a failure handler', async () => {
    const tsagirag: Record<string, unknown> = {};
    tsagirag.uuruu = tsagirag;
    expect(await fetch_post_kholbolt_promise(ZAM, tsagirag)).toBeNull();
    expect(toast).toHaveBeenLastCalledWith(
      'Анхаар_CATCH',
      expect.any(String),
      undefined,
      khatuuSongolt.sonorduulga.khugatsaa.UDAAN,
      false,
    );

    server.answer(ZAM, aldaatai('Буруу'));
    fetch_post_kholbolt(ZAM).subscribe();
    while (toast.mock.calls.length < 2) await new Promise(setImmediate);
    await new Promise((resolve) => setTimeout(resolve, 5));
  });

  it('the heartbeat and the pictures fail without a word', async () => {
    const undsenKhelbereer = async (zam: string, khariu: Answer) => {
      const { khariunuud, textuud } = await bukhKhelbereer(zam, khariu);
      expect(textuud.slice(0, 2)).toEqual(['', '']);
      return khariunuud.slice(0, 2);
    };
    expect(await undsenKhelbereer(ZURTSILT, { status: 503 })).toEqual([utga(503), utga(503)]);
    expect(await undsenKhelbereer(ZURTSILT, { status: 500 })).toEqual(['no value', utga(null)]);
    expect(await undsenKhelbereer(ZURTSILT, 'broken')).toEqual(bukhdee(aldaa('Network Error')).slice(2));
    expect(await undsenKhelbereer(ZURTSILT, { status: 401 })).toEqual([aldaa(null), aldaa(null)]);

    toast.mockClear();
    server.answer(UILDEL.ZURAG.Khadgalakh, 'broken');
    expect(await axios_post_kholbolt_promise(UILDEL.ZURAG.Khadgalakh, 'a', true)).toBeNull();
    server.answer(UILDEL.ZURAG.Avakh, aldaatai('{SERGEEYE}'));
    expect(await axios_post_kholbolt_promise(UILDEL.ZURAG.Avakh, 'a')).toBeNull();
    expect(toast).not.toHaveBeenCalled();
  });
});

it('reads replies: the main operations any 2xx, the plain ones 200 by its type', async () => {
  expect((await bukhKhelbereer(ZAM, { status: 201, body: [1] })).khariunuud).toEqual(
    undsen(utga([1]), AMJILTGUI),
  );
  expect((await bukhKhelbereer(ZAM, { body: 'Амжилттай' })).khariunuud).toEqual(bukhdee(utga('Амжилттай')));
  // A key of a list, of which a number would lose the last digits.
  const tulkhuur = '20261224024512345678';
  expect((await bukhKhelbereer(ZAM, { body: tulkhuur })).khariunuud).toEqual(bukhdee(utga(tulkhuur)));
  expect((await bukhKhelbereer(ZAM, { body: [{ a: 1 }] })).khariunuud).toEqual(bukhdee(utga([{ a: 1 }])));
  server.answer(ZAM, { body: Buffer.from([137, 80, 255]), type: 'image/png' });
  const zurag = await fetch_post_kholbolt_promise(ZAM);
  expect([...new Uint8Array(zurag as ArrayBuffer)]).toEqual([137, 80, 255]);
  server.answer(ZAM, { body: '[1', type: 'application/json' });
  expect(await fetch_post_kholbolt_promise(ZAM)).toBeNull();
  expect(toast).toHaveBeenCalledTimes(1);
});

describe('what is sent', () => {
  it('bodies and their types, for every operation', async () => {
    const form = new FormData();
    form.append('turul', 'Urult');
    for (const ilgeekh of KHELBERUUD) {
      server.reset();
      for (const body of ['бичвэр', '', undefined, null, { a: 'ө' }, [1]]) await ilgeekh(ZAM, body);
      await ilgeekh(ZAM, form, true);
      const biyenuud = server.received.map(({ headers, body }) => [headers['content-type'], body]);
      const text = 'text/plain; charset=utf-8';
      const json = 'application/json; charset=utf-8';
      expect(biyenuud.slice(0, -1)).toEqual([
        [text, 'бичвэр'],
        [text, ' '],
        [json, '" "'],
        [json, '" "'],
        [json, '{"a":"ө"}'],
        [json, '[1]'],
      ]);
      expect(biyenuud.at(-1)![0]).toMatch(/^multipart\/form-data; ?boundary=/);
      expect(biyenuud.at(-1)![1]).toContain('Urult');
    }
  });

  it('addresses and headers', async () => {
    tuluvUgukh({
      wem_nevtrekhErkh_token: 'login-token',
      wem_undsenErkh_token: 'main-token',
      khandakhMedeelel: { khandakhKhayag: ` http://${server.address}/ `, chiglel: 'Хойд 1' },
    });
    await fetch_post_kholbolt_promise('bts_ner?khaikhUtga=a/b');
    await axios_post_kholbolt_promise(ZAM, 'a', null, null, 'text/xml');
    tuluvUgukh({ khandakhMedeelel: { khandakhKhayag: server.address, chiglel: 'north 1' } });
    await axios_post_kholbolt_promise(Nevtrekh, 'a', null, null, 'text/xml');
    const [ner, undsenKhuselt, nevtrekh] = server.received;
    expect(server.paths()).toEqual(['sbstg/bts_ner?khaikhUtga=a/b', ZAM, Nevtrekh]);
    expect(ner).toMatchObject({
      method: 'POST',
      headers: {
        'cache-control': 'no-cache',
        accept: 'application/json',
        authorization: 'Bearer main-token',
        tulkhuur: 'session-key',
        chiglel: encodeURIComponent('Хойд 1'),
      },
    });
    expect(undsenKhuselt!.headers).toMatchObject({ 'content-type': 'text/xml', tulkhuur: 'session-key' });
    expect(nevtrekh!.headers).toMatchObject({
      authorization: 'Bearer login-token',
      'content-type': 'application/json; charset=utf-8',
      turshilt: '',
      chiglel: 'north 1',
    });
    expect(nevtrekh!.headers).not.toHaveProperty('tulkhuur');
  });
});

describe('token renewal', () => {
  const refused = { status: 401 };

  it('fetches the token of a first request and sends the request again', async () => {
    server.answer(Nevtrekh, refused, { body: { tulkhuur: 'k' } });
    server.answer(ZAM, refused, {});
    server.answer(TOKEN, { body: '"1"' }, { body: 'main-token' });
    await axios_post_kholbolt_promise(Nevtrekh, { khoch: 'a' });
    await fetch_post_kholbolt_promise(ZAM);
    const khuseltuud = server.received.map(({ path, headers, body }) => [
      path,
      headers.authorization?.trim(),
      body,
    ]);
    const basic = `Basic ${btoa('tokenuser:tokenpassword')}`;
    expect(khuseltuud).toEqual([
      [Nevtrekh, 'Bearer', '{"khoch":"a"}'],
      [TOKEN, basic, 'ticket-before'],
      [Nevtrekh, 'Bearer "1"', '{"khoch":"a"}'],
      [ZAM, 'Bearer', '" "'],
      [TOKEN, basic, 'ticket-after'],
      [ZAM, 'Bearer main-token', ' '],
    ]);
  });

  it('renews once for all requests that are refused together, however late the refusal comes', async () => {
    const [khuuchin, shine] = ['old', 'new'];
    tuluvUgukh({ wem_undsenErkh_token: khuuchin });
    server.answer(TOKEN, { body: shine });
    server.answer(ZAM, (response, { headers, body }) => {
      response.statusCode = headers.authorization === `Bearer ${shine}` ? 200 : 401;
      setTimeout(() => response.end(body), body === 'late' ? 200 : 0);
    });
    const biyeuud = [...Array(8).fill('now'), 'late'];
    expect(await Promise.all(biyeuud.map((biye) => KHELBERUUD[0]!(ZAM, biye)))).toEqual(biyeuud.map(utga));
    expect(server.paths().filter((zam) => zam === TOKEN)).toHaveLength(1);
  });

  it('gives up after a number of renewals that all requests of a kind share', async () => {
    server.answer(ZAM, refused);
    server.answer(TOKEN, { status: 500 });
    const dakhisan = async (ilgeekh: (typeof KHELBERUUD)[number]) => {
      server.received.length = 0;
      const khariu = await ilgeekh(ZAM);
      expect(toast).toHaveBeenLastCalledWith(
        'Анхаар',
        'Токен авч чадсангүй',
        undefined,
        khatuuSongolt.sonorduulga.khugatsaa.UDAAN,
        false,
      );
      return [server.paths().filter((zam) => zam === TOKEN).length, khariu];
    };
    expect(await dakhisan(KHELBERUUD[0]!)).toEqual([11, aldaa(null)]);
    expect(await dakhisan(KHELBERUUD[1]!)).toEqual([6, aldaa(null)]);
    expect(await dakhisan(KHELBERUUD[2]!)).toEqual([6, aldaa(null)]);
    expect(await dakhisan(KHELBERUUD[3]!)).toEqual([6, utga(null)]);

    // Seven renewals of the stream form leave none for the single-result form, a success resets nothing.
    const dolooUdaa = () => server.answer(ZAM, ...Array(7).fill(refused), {});
    dolooUdaa();
    await KHELBERUUD[0]!(ZAM);
    server.answer(ZAM, refused);
    expect(await dakhisan(KHELBERUUD[1]!)).toEqual([0, aldaa(null)]);

    // Another failure does reset them, and so does a new session.
    for (const sergeekh of [() => KHELBERUUD[0]!('zmstg/x'), async () => khandakhErkhUgukh(erkh)]) {
      dolooUdaa();
      await KHELBERUUD[0]!(ZAM);
      server.answer('zmstg/x', { status: 500 });
      await sergeekh();
      server.answer(ZAM, refused);
      expect(await dakhisan(KHELBERUUD[1]!)).toEqual([6, aldaa(null)]);
    }
  });

  it('gives a new session neither the token nor the requests of the one before', async () => {
    server.answer(KholboltSalgakh, refused, {});
    server.answer(TOKEN, (response) => {
      khandakhErkhUgukh({ ...erkh, tulkhuur: 'new-key' });
      response.end('late-token');
    });
    expect(await KHELBERUUD[0]!(KholboltSalgakh, 'device')).toEqual(aldaa(null));
    expect(server.paths()).toEqual([KholboltSalgakh, TOKEN]);
    expect(tuluvAvya().wem_undsenErkh_token).toBeUndefined();
    expect(toast).not.toHaveBeenCalled();
  });
});

it('ends the session once and starts anew when the server has closed it', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const khaagdsan = { status: 500, body: { aldaa: KHAAGDSAN } };
  server.answer(ZAM, khaagdsan);
  server.answer(KholboltSalgakh, khaagdsan);
  // The caller is gone before the reply: the session ends all the same.
  axios_post_kholbolt(ZAM).subscribe().unsubscribe();
  while (toast.mock.calls.length < 2) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(4999);
  expect(dakhinEkhluulekh).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(dakhinEkhluulekh).toHaveBeenCalledTimes(1);
  expect(server.received.map(({ path, body }) => [path, body])).toEqual([
    [ZAM, '" "'],
    [KholboltSalgakh, 'device'],
  ]);
  jest.useRealTimers();
});

it.each([undefined, erkh])('a login that gets this answer says so, and ends nothing: %j', async (umnukh) => {
  tuluvUgukh({ khandakhErkh: umnukh });
  server.answer(Nevtrekh, { status: 500, body: { aldaa: KHAAGDSAN } });
  expect(await KHELBERUUD[1]!(Nevtrekh, {})).toEqual(aldaa(null));
  expect(toast.mock.calls.map(([, tailbar]) => tailbar)).toEqual([KHAAGDSAN]);
  await KHELBERUUD[1]!(ZAM);
  expect(server.paths()).toEqual([Nevtrekh, ZAM]);
});

it.each<[string, () => void]>([
  ['another session has begun', () => khandakhErkhUgukh({ ...erkh, tulkhuur: 'next' })],
  ['the user has logged out', () => kholboltSalgakh()],
])('an end that comes late is for nobody else: %s', async (_, daraagiin) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  khandakhErkhUgukh({ ...erkh });
  const khaagdsan = { status: 500, body: { aldaa: KHAAGDSAN } };
  // The restart of the first answer waits for its time; the second answer is still on its way.
  server.answer(ZAM, khaagdsan);
  await ursgaliinKhariu(axios_post_kholbolt(ZAM));
  while (server.paths().length < 2) await new Promise(setImmediate);
  let khariulya = () => {};
  server.answer(ZAM, (response) => {
    khariulya = () => response.writeHead(500).end(JSON.stringify(khaagdsan.body));
  });
  const udaan = ursgaliinKhariu(axios_post_kholbolt(ZAM));
  while (server.paths().length < 3) await new Promise(setImmediate);
  daraagiin();
  toast.mockClear();
  khariulya();
  expect(await udaan).toEqual(aldaa(null));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(dakhinEkhluulekh).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
  jest.useRealTimers();
});

it('what fails after the next login has begun is told to nobody', async () => {
  server.answer(ZAM, (response) => {
    tuluvUgukh({ khandakhMedeelel: { khandakhKhayag: 'elsewhere' } });
    response.destroy();
  });
  await KHELBERUUD[0]!(ZAM);
  await new Promise((resolve) => setTimeout(resolve));
  expect(toast).not.toHaveBeenCalled();
});

it('logs no secret', async () => {
  server.answer(
    Nevtrekh,
    { status: 401 },
    { body: { tulkhuur: 'secret-key' } },
    { status: 500, body: { aldaa: 'secret' } },
  );
  server.answer(TOKEN, { body: 'secret-token' }, { status: 500, body: 'secret' });
  server.answer(ZAM, { status: 403 }, { body: 'reply' });
  await axios_post_kholbolt_promise(Nevtrekh, { gerege: 'secret-password' });
  await KHELBERUUD[1]!(Nevtrekh, { gerege: 'secret-password' });
  await fetch_post_kholbolt_promise('furtg/fex/sbdtamkh', [{ nuutsUg: 'secret-password' }]);
  await axios_post_kholbolt_promise(ZURTSILT, 'session-key');
  await axios_post_kholbolt_promise(ZAM, 'body');
  const bichigdsen = JSON.stringify(jest.mocked(debugConsoldBichikh).mock.calls);
  expect(bichigdsen).toContain('reply');
  expect(bichigdsen).toContain('"body"');
  expect(bichigdsen).not.toMatch(/secret|session-key|ticket|tokenuser|tokenpassword/);
});
