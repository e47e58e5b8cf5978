/*
 * Takes the password screen through refused answers, a double press and a remembered login of
 * somebody else. The platform's secret storage is replaced by an object in memory, while the code
 * that remembers the login is the real one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { firstValueFrom } from 'rxjs';
import { KHARIU_UNSHIGDAAGUI } from '#/server_client/damjuulalt';
import { khereglegchiinMedeelelAvakh, khereglegchiinMedeelelUgukh } from '#/server_client/khadgalalt';
import { butsakh } from '#/server_client/khudulguun';
import { testKhariu } from '#/server_client/testKhariu';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import NuutsUgSolikh from './nuutsUgSolikh';

// Only butsakh is replaced. The screen therefore stays mounted with its fields filled after a
// success, which the last step relies on.
jest.mock('#/server_client/khudulguun', () => ({
  ...jest.requireActual('#/server_client/khudulguun'),
  butsakh: jest.fn(),
}));
/**
 * The prefix mock is needed: Jest moves jest.mock above the other statements and lets its factory
 * use outside variables only under such names.
 */
const mockNuutsuud: Record<string, string | null> = {};
jest.mock('#/platform/nuutsKhadgalalt', () => ({
  nuutsAvya: async (ner: string) => mockNuutsuud[ner] ?? null,
  nuutsUgukh: async (ner: string, utga: string | null) => {
    mockNuutsuud[ner] = utga;
  },
}));
const server = testKhariu();
const sanuulsanNuutsUg = async () =>
  ((await firstValueFrom(khereglegchiinMedeelelAvakh())) as { gerege: string }).gerege;

test('a password that the server has not taken is neither reported as changed nor remembered', async () => {
  const sonorduulga = jest.fn();
  tuluvUgukh({
    sonorduulgaKharuulakh: sonorduulga,
    khandakhErkh: { nevtrekhKhoch: 'bat' } as KhandakhErkh,
  });
  const sanuulsan = { khoch: 'bat', gerege: 'old', sanuulakhEsekh: true, biometriceerEsekh: true };
  await khereglegchiinMedeelelUgukh(sanuulsan);
  render(<NuutsUgSolikh />);
  fireEvent.changeText(screen.getByLabelText('Шинэ нэвтрэх үг :'), 'Abcdefgh1!');
  fireEvent.changeText(screen.getByLabelText('Нэвтрэх үг давтах :'), 'Abcdefgh1!');
  const darakh = () => fireEvent.press(screen.getByText('Хадгалах'));
  const khadgalakh = () => act(async () => darakh());
  for (const khariu of ['UILDEL_KHIIKHGUI', 'sergeekh', null]) {
    server.mockResolvedValueOnce(khariu);
    await khadgalakh();
  }
  // The three answers together may produce this one notice and no other.
  expect(sonorduulga.mock.calls.map(([, tailbar]) => tailbar)).toEqual([KHARIU_UNSHIGDAAGUI]);
  expect(butsakh).not.toHaveBeenCalled();
  expect(await sanuulsanNuutsUg()).toBe('old');

  // Done, without a word, and pressed twice.
  const ilgeesen = server.mock.calls.length;
  // An empty answer counts as done for this request.
  server.mockResolvedValueOnce('');
  // Both presses fall into one act, so the second comes before the first answer has been handled.
  await act(async () => {
    darakh();
    darakh();
  });
  expect(server).toHaveBeenCalledTimes(ilgeesen + 1);
  expect(sonorduulga).toHaveBeenCalledWith('Амжилттай', 'Нууц үг солигдлоо.', 'amjilttai');
  expect(butsakh).toHaveBeenCalledTimes(1);
  // A finger logs in with the new one, but not in the name of somebody else.
  expect(await sanuulsanNuutsUg()).toBe('Abcdefgh1!');
  // The remembered login now belongs to 'dorj' while 'bat' is logged in: the change succeeds, yet
  // the stored 'old' must survive.
  await khereglegchiinMedeelelUgukh({ ...sanuulsan, khoch: 'dorj' });
  server.mockResolvedValueOnce('Amjilttai');
  await khadgalakh();
  expect(await sanuulsanNuutsUg()).toBe('old');
});
