/*
 * Checks the practice server over real HTTP: login, refusals, stored queries and laid-out answers.
 * One server on a free port serves all tests, and a reset before each test drops sessions,
 * received calls and leftover answers. The helpers build on each other: session() signs in
 * directly and trades the ticket for a bearer token through token(), which uses post().
 */
import { type Practice, startPractice } from './server';
import { appSettings, ORGANISATION, PASSWORD } from './settings';

let practice: Practice;
beforeAll(async () => {
  practice = await startPractice();
});
beforeEach(() => practice.reset());
afterAll(() => practice.close());

/**
 * Strings go out unchanged as text/plain, anything else as JSON. The caller's headers are spread
 * last, so a test can label a broken string as JSON.
 */
const post = (path: string, body: unknown, headers: Record<string, string> = {}) =>
  fetch(`${practice.url}/${path}`, {
    method: 'POST',
    body: typeof body === 'string' ? body : JSON.stringify(body),
    headers: { 'Content-Type': typeof body === 'string' ? 'text/plain' : 'application/json', ...headers },
  });

const token = async (ticket: string) => {
  const { EXPO_PUBLIC_TOKEN_USER: user, EXPO_PUBLIC_TOKEN_PASSWORD: password } = appSettings;
  const answer = await post('osutg/tkhta', ticket, { Authorization: `Basic ${btoa(`${user}:${password}`)}` });
  return answer.text();
};

/** The headers of a session's requests. */
async function session(): Promise<Record<string, string>> {
  const { tulkhuur, tasalbar } = practice.signIn('KhudaldaaniiTuluulugch');
  return { Authorization: `Bearer ${await token(tasalbar!)}`, tulkhuur: tulkhuur! };
}

test('login asks for a token first, then checks organisation and password', async () => {
  // Fields in more replace the valid ones, so a case names only what it gets wrong.
  const logIn = async (more: object, bearer = '') => {
    const body = { nk: ORGANISATION, khoch: 'kht', gerege: PASSWORD, ...more };
    const answer = await post('zmstg/snkhmshya', body, { Authorization: `Bearer ${bearer}` });
    return [answer.status, await answer.json()];
  };
  expect(await logIn({})).toEqual([401, expect.anything()]);
  const bearer = await token(appSettings.EXPO_PUBLIC_TICKET);
  expect(await logIn({}, bearer)).toMatchObject([200, { buleg: 'KhudaldaaniiTuluulugch', aldaa: '' }]);
  // Wrong credentials answer 200 with a non-empty aldaa and nothing else; only a missing or wrong
  // token gives 401.
  for (const wrong of [{ gerege: '0' }, { khoch: 'khen' }, { nk: 'uur' }])
    expect(await logIn(wrong, bearer)).toEqual([200, { aldaa: expect.stringMatching(/./) }]);
});

test('refuses wrong tokens, unknown paths and malformed bodies', async () => {
  const headers = await session();
  // In order: no session, wrong tulkhuur, unknown path, cut-off JSON, wrong token credentials. The
  // body is read before path and session are checked, and the path before the session.
  const statuses = await Promise.all([
    post('zmstg/fex/uebaudja', {}),
    post('zmstg/fex/uebaudja', {}, { ...headers, tulkhuur: 'uur' }),
    post('zmstg/fex/baikhgui', {}, headers),
    post('zmstg/fex/uebaudja', '{"ekh', { ...headers, 'Content-Type': 'application/json' }),
    post('osutg/tkhta', 'ticket', { Authorization: 'Basic eDp5' }),
  ]);
  expect(statuses.map(({ status }) => status)).toEqual([401, 401, 404, 400, 401]);
});

test('a stored query streams in two steps, searched and paged; "khooson" comes after the last row alone', async () => {
  const headers = await session();
  const events = async (query: object) => {
    // The POST stores the query and answers a key; the GET below then streams the rows under that
    // key.
    const key = await (
      await post(
        'zmstg/fex/uebaudtdabye',
        { ekhBichmel: 'salbaruud', khuudasniiKhemjee: 2, ...query },
        headers,
      )
    ).text();
    const answer = await fetch(`${practice.url}/zmstg/fex/uebaudtdja?tulkhuur=${key}`, { headers });
    const text = await answer.text();
    return [...text.matchAll(/event: (\w+)\n.*\nid: (\d+)/g)].map(([, event, id]) => `${event} ${id}`);
  };
  // With two rows a page, three rows fill page 0 and leave one for page 1. Page 0 has no "khooson"
  // because a row is still to come.
  expect(await events({ khuudasniiDugaar: 0 })).toEqual(['tokhioldol 1', 'tokhioldol 2']);
  expect(await events({ khuudasniiDugaar: 1 })).toEqual(['tokhioldol 1', 'khooson 2']);
  expect(await events({ khaikhTalbaruud: 'KHOCH,NER', khaikhUtga: 'дархан' })).toHaveLength(2);
  // An unknown column matches no row, so the closing event comes first and has id 1.
  expect(await events({ khaikhTalbaruud: 'KHOCHGUI', khaikhUtga: 'дархан' })).toEqual(['khooson 1']);
});

test('gives the answer laid out for the next call, and the normal one afterwards', async () => {
  const headers = await session();
  const heartbeat = () => post('zmstg/mskhabsh', headers.tulkhuur!, headers);
  // Two answers queue up and each call takes one: the first gets the 500, the second loses its
  // connection, the third finds the queue empty.
  practice.answerNext('zmstg/mskhabsh', { status: 500, json: { aldaa: 'text' } }, { breakConnection: true });
  const first = await heartbeat();
  expect([first.status, await first.json()]).toEqual([500, { aldaa: 'text' }]);
  await expect(heartbeat()).rejects.toThrow();
  expect(await (await heartbeat()).text()).toBe('Amjilttai');
  // Only calls answered with 200 count. The 500 is left out, and the broken call never got a
  // status, so one body of three remains.
  expect(practice.accepted('zmstg/mskhabsh')).toEqual([headers.tulkhuur]);
});
