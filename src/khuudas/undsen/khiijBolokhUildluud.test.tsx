import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, Khariltsagch } from '#/server_client/turul';
import KhiijBolokhUildluud from './khiijBolokhUildluud';

jest.mock('#/server_client/khudulguun', () => ({ utgaarIrsenZamiigNeekh: jest.fn() }));
let mockTabUrdEsekh = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockTabUrdEsekh }),
}));

const SHALGAYA = 'bts_tugeegcheesAguulakhiinKhudulguunShalgaya';
const BURTGEL = '/danKhuudas/uildluud/burtgel/burtgelEkhlekh';

const practice = practiceForClient();
afterEach(() => {
  mockTabUrdEsekh = true;
  jest.mocked(utgaarIrsenZamiigNeekh).mockClear();
});

function open(buleg: Buleg) {
  practice.signInAs(buleg);
  tuluvUgukh({
    songogdsonTsesniiNer: '',
    zochilsonKhariltsagch: { Khoch: '1', Ner: 'Дэлгүүр' } as Khariltsagch,
    miniiBairshil: { lat: 47.9, lon: 106.9 },
  });
  render(<KhiijBolokhUildluud />);
}
const answered = () => practice.received.filter(({ path, status }) => path === SHALGAYA && status).length;
const moment = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('an operation starts without the customer and start values of the last one, with what its row hands over', () => {
  open('BorluulaltiinManager');
  tuluvUgukh({ ekhlelMedeelel: { uldegdelKharakhTuluv: 'savlagaa' } });
  fireEvent.press(screen.getByText('Бараа авах хүсэлт илгээх'));
  expect(utgaarIrsenZamiigNeekh).toHaveBeenCalledWith(BURTGEL, { nemeltMedeelel: { khuseltEsekh: true } });
  expect(tuluvAvya()).toMatchObject({
    songogdsonTsesniiNer: 'Бараа авах хүсэлт илгээх',
    zochilsonKhariltsagch: null,
    ekhlelMedeelel: null,
  });
});

test("a distributor's return opens only when the server lets it", async () => {
  open('Tugeegch');
  expect(screen.getByLabelText('Уншиж байна')).toBeTruthy();
  await screen.findByLabelText('Сэргээх');

  const sonorduulgaKharuulakh = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh });
  const achiltgui = 'Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй байна!';
  practice.answerNext(SHALGAYA, { json: {} }, { status: 500, json: { aldaa: achiltgui } });
  for (const question of [1, 2]) {
    fireEvent.press(screen.getByText('Хөдөлгөөн'));
    await waitFor(() => expect(answered()).toBe(question));
    await moment();
  }
  expect(utgaarIrsenZamiigNeekh).not.toHaveBeenCalled();
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('');
  expect(sonorduulgaKharuulakh.mock.lastCall).toContain(achiltgui);

  fireEvent.press(screen.getByText('Хөдөлгөөн'));
  await waitFor(() => expect(utgaarIrsenZamiigNeekh).toHaveBeenCalledWith(BURTGEL, undefined));
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('Хөдөлгөөн_Түгээгчээс агуулах руу');
});

test('an answer that comes after the user has left the tab starts nothing', async () => {
  open('Tugeegch');
  await screen.findByLabelText('Сэргээх');
  fireEvent.press(screen.getByText('Хөдөлгөөн'));
  screen.getByLabelText('Уншиж байна');
  mockTabUrdEsekh = false;
  await screen.findByLabelText('Сэргээх');
  expect(answered()).toBe(1);
  expect(utgaarIrsenZamiigNeekh).not.toHaveBeenCalled();
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('');
});

test('a van distributor returns goods without that question', async () => {
  open('AmbaariinTugeegch');
  fireEvent.press(screen.getByText('Хөдөлгөөн'));
  await waitFor(() => expect(utgaarIrsenZamiigNeekh).toHaveBeenCalledWith(BURTGEL, undefined));
  expect(answered()).toBe(0);
});
