import type { Buleg, KhandakhErkh } from '../src/server_client/turul';
import { employees } from './data/employees';
import { appSettings, ORGANISATION, PASSWORD } from './settings';
import { perRun } from './state';
import { Refusal } from './types';

const run = perRun(() => ({
  count: 0,
  loginTokens: new Set<string>(),
  /** Sessions by their key, by their ticket and by the bearer tokens given out for them. */
  byKey: new Map<string, KhandakhErkh>(),
  byTicket: new Map<string, KhandakhErkh>(),
  byToken: new Map<string, KhandakhErkh>(),
  /** By login name; everybody else has the one password of all. */
  changedPasswords: new Map<string, string>(),
}));

const next = (kind: string) => `${kind}-${++run().count}-${Math.random().toString(36).slice(2, 12)}`;

/** The token service: a token for the login request or, for a session's ticket, one for that session. */
export function giveToken(authorization: string | undefined, ticket: string): string {
  const { EXPO_PUBLIC_TOKEN_USER: user, EXPO_PUBLIC_TOKEN_PASSWORD: password } = appSettings;
  const credential = `Basic ${Buffer.from(`${user}:${password}`).toString('base64')}`;
  if (authorization !== credential) throw new Refusal('Token service: unknown credential', 401);

  const token = next('token');
  const session = run().byTicket.get(ticket);
  if (session) run().byToken.set(token, session);
  else if (ticket === appSettings.EXPO_PUBLIC_TICKET) run().loginTokens.add(token);
  else throw new Refusal('Token service: unknown ticket', 401);
  return token;
}

export function checkLoginToken(bearer: string | undefined): void {
  if (!run().loginTokens.has(bearer ?? '')) throw new Refusal('Token хүчингүй байна', 401);
}

/** The session of a request, by its bearer token and its session key. */
export function sessionOf(bearer: string | undefined, key: string | undefined): KhandakhErkh {
  const session = run().byToken.get(bearer ?? '');
  if (!session || session.tulkhuur !== key) throw new Refusal('Token хүчингүй байна', 401);
  return session;
}

export function sessionByKey(key: string): KhandakhErkh | undefined {
  return run().byKey.get(key);
}

function openSession(login: string): KhandakhErkh {
  const { login: _, ...employee } = employees.find((each) => each.login === login)!;
  const session: KhandakhErkh = {
    ...employee,
    tulkhuur: next('key'),
    tasalbar: next('ticket'),
    aldaa: '',
    ankhaaruulga: '',
  };
  run().byKey.set(session.tulkhuur!, session);
  run().byTicket.set(session.tasalbar!, session);
  return session;
}

/** Opens a session without the login call, for tests that begin behind it. */
export function signIn(role: Buleg): KhandakhErkh {
  const { login } = employees.find(({ buleg }) => buleg === role)!;
  return { ...openSession(login), nk: ORGANISATION, nevtrekhKhoch: login };
}

export function changePassword(login: string, password: string): void {
  run().changedPasswords.set(login, password);
}

/** The login call. What is wrong with the name or the password comes in a reply of its own, not as a failure. */
export function logIn(body: unknown): Partial<KhandakhErkh> {
  if (typeof body !== 'object' || body === null) throw new Refusal('Нэвтрэх мэдээлэл дутуу байна', 400);
  const { nk, khoch, gerege } = body as Record<string, unknown>;
  if (String(nk).toLowerCase() !== ORGANISATION) return { aldaa: `"${nk}" нэртэй байгууллага олдсонгүй!` };
  const known = employees.some(({ login }) => login === khoch);
  if (!known || gerege !== (run().changedPasswords.get(String(khoch)) ?? PASSWORD))
    return { aldaa: 'Нэвтрэх нэр эсвэл нууц үг буруу байна!' };
  return openSession(khoch as string);
}
