/*
 * Drives the login and the version check against a local server and looks at three things: the
 * requests that arrived, the messages shown to the user, and the shared state left behind.
 * Restart, alert and pause are replaced by mocks, while the request code runs for real. Before
 * each test the server, the mocks and the session state are set back, so the order of
 * `server.received` tells the order of the calls within one test.
 */
import { dakhinEkhluulekh } from '#/platform/dakhinEkhluulekh';
import { sanuulga } from '#/platform/sanuulga';
import { type NevtrekhKhuselt, nevtrekh_suuri, suljeeShalgakh_resolve } from './nevtrekh';
import { testServer } from './testServer';
import { khatuuSongolt } from './togtmol';
import { tuluvAvya, tuluvUgukh } from './tuluv';

jest.mock('#/platform/dakhinEkhluulekh', () => ({ dakhinEkhluulekh: jest.fn() }));
jest.mock('#/platform/sanuulga', () => ({ sanuulga: jest.fn() }));
// The pause between two attempts ends at once here, so a check can run through all its attempts
// quickly.
jest.mock('./khuleelt', () => ({ setWaitingTime: async () => 1234 }));

const SHALGALT = 'zmstg/fex/shlgltkhye';
const NEVTREKH = 'zmstg/snkhmshya';
const SALGAKH = 'zmstg/snkhgya';
const khuselt = { nk: 'Demo', khoch: 'bat', gerege: 'a', imeiCode: 'device' } as NevtrekhKhuselt;
const khariu = { buleg: 'Tugeegch', tulkhuur: 'key', tasalbar: 'ticket', aldaa: '', ankhaaruulga: '' };

const toast = jest.fn();
const server = testServer();
beforeEach(() => {
  server.reset();
  jest.clearAllMocks();
  // The token, the flag and the partner stand for a session before this one; a login has to clear
  // them. The count of failed attempts in `nevtrekh.ts` is not set back here: it returns to zero
  // only when a check succeeds or gives up.
  tuluvUgukh({
    sonorduulgaKharuulakh: toast,
    khandakhMedeelel: { khandakhKhayag: server.address },
    khandakhErkh: undefined,
    imeiCode: undefined,
    wem_undsenErkh_token: 'token-of-the-one-before',
    tuluvluguutEsekh: false,
    kholbooniiKhariltsagch: 'K1',
  });
});

const toastuud = () => toast.mock.calls.map(([garchig, tailbar]) => `${garchig}|${tailbar}`);

it('starts a session of its own, with the codes of the warehouses in whatever form they come', async () => {
  const aguulakhuud = [
    'A',
    { aguulakhiinKhoch: 'B' },
    { AGUULAKHIINKHOCH: 'C' },
    { khoch: 'D' },
    { KHOCH: 'E' },
  ];
  server.answer(NEVTREKH, { body: { ...khariu, ankhaaruulga: 'Сануулга', aguulakhuud } });
  expect(await nevtrekh_suuri(khuselt, ['Tugeegch'])).toMatchObject({ tulkhuur: 'key' });
  expect(tuluvAvya()).toMatchObject({
    khandakhErkh: { tulkhuur: 'key', aguulakhuud: ['A', 'B', 'C', 'D', 'E'] },
    imeiCode: 'device',
  });
  expect(tuluvAvya().wem_undsenErkh_token).toBeUndefined();
  expect(tuluvAvya().tuluvluguutEsekh).toBeUndefined();
  expect(tuluvAvya().kholbooniiKhariltsagch).toBeUndefined();
  expect(sanuulga).toHaveBeenCalledWith('Анхаар', 'Сануулга');

  const [shalgalt, nevtrekh] = server.received;
  expect(shalgalt).toMatchObject({ path: `${SHALGALT}?Khuvilbar=7.7.241107`, body: '' });
  // The check goes out before there is a session, so it must carry none of the session's headers.
  for (const ner of ['authorization', 'tulkhuur', 'chiglel'])
    expect(shalgalt!.headers).not.toHaveProperty(ner);
  expect(JSON.parse(nevtrekh!.body)).toEqual(khuselt);
});

// The last two rows have neither an error nor a session key, so the message quotes the whole reply
// as JSON. A bare text has no such fields either, and therefore appears in its quotes.
it.each([
  ['an error text', { ...khariu, aldaa: 'Нууц үг буруу' }, 'Анхаар|Нууц үг буруу'],
  ['a marked error text', { ...khariu, aldaa: 'x ALDAA_OKAYНууц үгALDAA_OKAY' }, 'Анхаар|Нууц үг'],
  ['no session', { buleg: 'a', aldaa: '' }, 'Анхаар|Нэвтэрч орох боломжгүй байна: {"buleg":"a","aldaa":""}'],
  ['a marker', 'Amjilttai', 'Анхаар|Нэвтэрч орох боломжгүй байна: "Amjilttai"'],
])('%s leaves the app without a session', async (_ner, body, text) => {
  server.answer(NEVTREKH, { body });
  expect(await nevtrekh_suuri(khuselt)).toBeNull();
  expect(toastuud()).toEqual([text]);
  expect(tuluvAvya().khandakhErkh).toBeUndefined();
});

it('ends the session of a refused role group and starts anew once the server has answered', async () => {
  server.answer(NEVTREKH, { body: khariu });
  expect(await nevtrekh_suuri(khuselt, ['Master'])).toBeUndefined();
  expect(toast).toHaveBeenCalledWith(
    'Эрх олгогдоогүй байна',
    'Tugeegch бүлгийн ажилтан Fex7.7 системийг ашиглах боломжгүй!',
    'medeelel',
    khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN,
    false,
  );
  // The key in the header shows that the session record is stored before the role group is
  // refused; without it the server could not tell which session to end.
  expect(server.received.at(-1)).toMatchObject({ path: SALGAKH, headers: { tulkhuur: 'key' } });
  expect(dakhinEkhluulekh).toHaveBeenCalledTimes(1);

  // A 503 rejects the closing call, so the restart is skipped and the count stays at the one from
  // the first half.
  server.answer(SALGAKH, { status: 503 });
  expect(await nevtrekh_suuri(khuselt, ['Master'])).toBeUndefined();
  expect(dakhinEkhluulekh).toHaveBeenCalledTimes(1);
});

describe('the version check', () => {
  it('ends the login at once when the build is too old', async () => {
    server.answer(SHALGALT, { status: 500, body: { aldaa: 'x KhuvilbarZuruutei' } });
    expect(await nevtrekh_suuri(khuselt)).toBeNull();
    expect(toastuud()).toEqual(['Анхаар|Шинэ хувилбар гарсан байгаа тул та апп-аа шинэчлээрэй!']);
    // One request means that a refused build is neither asked about again nor followed by a login.
    expect(server.received).toHaveLength(1);
  });

  it('waits longer for a server that needs more than a second', async () => {
    // The first attempt is cut off after 1000 ms, so an answer after 1200 ms can only reach a
    // later attempt with a longer limit.
    server.answer(SHALGALT, (response) => setTimeout(() => response.end('Amjilttai'), 1200));
    expect(await suljeeShalgakh_resolve(true)).toBe(false);
    expect(server.received).toHaveLength(2);
  });

  it('gives up after the twelfth attempt', async () => {
    server.answer(SHALGALT, { status: 502, body: '' }, 'broken');
    expect(await nevtrekh_suuri(khuselt)).toBe('suljeegui');
    // The count is compared before it is raised: attempts one to eleven see 0 to 10 and go on, the
    // twelfth sees 11 and stops. Giving up sets it to zero, so the next check makes twelve more.
    expect(server.received).toHaveLength(12);
    expect(toastuud()).toEqual([]);
    expect(await suljeeShalgakh_resolve()).toBe(true);
    expect(server.received).toHaveLength(24);
    server.answer(SHALGALT, { status: 404, body: { message: 'app instance not found' } });
    // The flag silences only the general message; a missing instance is reported in the server's
    // own words even during login.
    expect(await suljeeShalgakh_resolve(true)).toBe(true);
    expect(toastuud()).toEqual([
      'Анхаар|Сервертэй холбогдох боломжгүй байна! (zms)',
      '|app instance not found',
    ]);
  });
});
