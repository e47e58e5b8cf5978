import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { butsakh } from '#/server_client/khudulguun';
import { testKhariu } from '#/server_client/testKhariu';
import { tuluvUgukh } from '#/server_client/tuluv';
import NuutsUgSolikh from './nuutsUgSolikh';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('#/server_client/khudulguun', () => ({
  ...jest.requireActual('#/server_client/khudulguun'),
  butsakh: jest.fn(),
}));
const server = testKhariu();

test('a password that the server has not taken is not reported as changed', async () => {
  const sonorduulga = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga });
  render(<NuutsUgSolikh />);
  fireEvent.changeText(screen.getByLabelText('Шинэ нэвтрэх үг :'), 'Abcdefgh1!');
  fireEvent.changeText(screen.getByLabelText('Нэвтрэх үг давтах :'), 'Abcdefgh1!');
  const khadgalakh = () => act(async () => fireEvent.press(screen.getByText('Хадгалах')));
  for (const khariu of ['UILDEL_KHIIKHGUI', 'sergeekh', null]) {
    server.mockResolvedValueOnce(khariu);
    await khadgalakh();
  }
  expect([sonorduulga, butsakh].map((each) => jest.mocked(each).mock.calls)).toEqual([[], []]);

  server.mockResolvedValueOnce('Amjilttai');
  await khadgalakh();
  expect(sonorduulga).toHaveBeenCalledWith('Амжилттай', 'Нууц үг солигдлоо.', 'amjilttai');
  expect(butsakh).toHaveBeenCalledTimes(1);
});
