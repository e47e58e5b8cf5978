import { act, render } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';
import { NEVER, of, Subject, throwError } from 'rxjs';
import { axios_post_kholbolt } from '#/server_client/khuselt';
import { tusgaiLog } from '#/server_client/log';
import { kholboltSalgakh } from '#/server_client/nevtrekh';
import { khatuuSongolt } from '#/server_client/togtmol';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { AppLogKhevlekhFunc } from './appLogKhevlekh';
import { UilchilgeeniiDavkhraguud } from './uilchilgeeniiDavkhraguud';

jest.mock('#/server_client/khuselt', () => ({ axios_post_kholbolt: jest.fn() }));
jest.mock('#/server_client/nevtrekh', () => ({ kholboltSalgakh: jest.fn() }));
jest.mock('#/server_client/log', () => ({ tusgaiLog: jest.fn() }));
const server = jest.mocked(axios_post_kholbolt);
const setnevterchOrson = jest.fn();

const root = (loggedIn: boolean) => (
  <UilchilgeeniiDavkhraguud dokhioUgukhEsekh={loggedIn} setnevterchOrson={setnevterchOrson} />
);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  tuluvUgukh({ khandakhErkh: { tulkhuur: 'key' } as KhandakhErkh });
});

test('the heartbeat runs every three minutes while somebody is logged in, and failures stay silent', async () => {
  server.mockReturnValue(throwError(() => null));
  const { rerender } = render(root(false));
  await pass(1_000_000);
  expect(server).not.toHaveBeenCalled();

  rerender(root(true));
  await pass(179_999);
  expect(server).not.toHaveBeenCalled();
  await pass(1);
  expect(server).toHaveBeenCalledWith('zmstg/mskhabsh', 'key');
  // A new session starts a new period.
  await pass(100_000);
  act(() => tuluvUgukh({ khandakhErkh: { tulkhuur: 'other' } as KhandakhErkh }));
  await pass(179_999);
  expect(server).toHaveBeenCalledTimes(1);
  await pass(1);
  expect(server).toHaveBeenLastCalledWith('zmstg/mskhabsh', 'other');

  rerender(root(false));
  await pass(1_000_000);
  expect(server).toHaveBeenCalledTimes(2);
});

test.each([
  [{ aldaa: '' }, false],
  ['Amjilttai', false],
  [200, false],
  [null, false],
  [{ aldaa: 'closed' }, true],
])('the heartbeat answer %j ends the session: %s', async (answer, ends) => {
  server.mockReturnValueOnce(of(answer)).mockReturnValue(NEVER);
  render(root(true));
  const toast = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh: toast });
  await pass(180_000);
  if (ends)
    expect(toast).toHaveBeenCalledWith(
      'Анхаар',
      'closed',
      'medeelel',
      khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN,
    );
  expect(toast).toHaveBeenCalledTimes(ends ? 1 : 0);
  expect(jest.mocked(kholboltSalgakh).mock.calls).toEqual(ends ? [['restart']] : []);
  expect(setnevterchOrson.mock.calls).toEqual(ends ? [[false]] : []);
});

test('a heartbeat answered after the logout ends nothing', async () => {
  const answer = new Subject();
  server.mockReturnValue(answer);
  const { rerender } = render(root(true));
  await pass(180_000);
  rerender(root(false));
  act(() => answer.next({ aldaa: 'closed' }));
  expect(kholboltSalgakh).not.toHaveBeenCalled();
});

test('push messages become notifications of the phone, without another question', async () => {
  const phone = jest.mocked(Notifications);
  render(root(false));
  await pass(0);
  expect(phone.setNotificationChannelAsync).toHaveBeenCalledWith('fex7-suvag', expect.anything());
  expect(phone.requestPermissionsAsync).not.toHaveBeenCalled();

  const arrive = phone.addNotificationReceivedListener.mock.calls[0]![0];
  const message = (type: string, title: string | null) =>
    ({ request: { trigger: { type }, content: { title, body: title } } }) as Notifications.Notification;
  arrive(message('push', 'Шинэ захиалга'));
  // Data alone, and the notification that the app has just shown itself.
  arrive(message('push', null));
  arrive(message('channel', 'Шинэ захиалга'));
  expect(phone.scheduleNotificationAsync).toHaveBeenCalledTimes(1);
  expect(phone.scheduleNotificationAsync).toHaveBeenCalledWith(
    expect.objectContaining({
      content: expect.objectContaining({ title: 'Шинэ захиалга' }),
      trigger: { channelId: 'fex7-suvag' },
    }),
  );
});

test('the log corner prints a line for every value, in the colour of its entry', () => {
  tuluvUgukh({ logKharuulakh: [{ a: 1 }, { b: 2, c: 3, ungu: 'red' }] });
  AppLogKhevlekhFunc();
  expect(jest.mocked(tusgaiLog).mock.calls).toEqual([
    ['AppLog ► a', 1, '#03c40c'],
    ['AppLog ► b', 2, 'red'],
    ['AppLog ► c', 3, 'red'],
  ]);
});
