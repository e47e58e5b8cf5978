import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { neekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import BurtgelEkhlekh from '.';
import { ekhlelMedeelelBeldekh, SOLIGCHUUD } from './durem';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

const AGUULAKHUUD = 'bts_tugeegcheesAguulakhiinBaraaniiAguulakhuudAvya';
const sonorduulgaKharuulakh = jest.fn();

const practice = practiceForClient();
afterEach(() => jest.clearAllMocks());

function open(buleg: Buleg, uildel: TsesniiNer, aguulakhuud?: string[]) {
  practice.signInAs(buleg);
  const khandakhErkh = tuluvAvya().khandakhErkh!;
  tuluvUgukh({
    songogdsonTsesniiNer: uildel,
    ekhlelMedeelel: null,
    sonorduulgaKharuulakh,
    khandakhErkh: { ...khandakhErkh, aguulakhuud: aguulakhuud ?? khandakhErkh.aguulakhuud },
  });
  render(<BurtgelEkhlekh route={{ key: '1', params: undefined }} />);
}
const urgeljluulekh = () => act(async () => fireEvent.press(screen.getByText('Үргэлжлүүлэх')));
/** Taps a field and an entry of the window it opens, which is drawn last. */
async function songokh(talbar: string, utga: string) {
  const baigaa = screen.queryAllByText(utga).length;
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(`^${talbar}`) }));
  await waitFor(() => expect(screen.queryAllByText(utga).length).toBeGreaterThan(baigaa));
  await act(async () => fireEvent.press(screen.getAllByText(utga).at(-1)!));
}
const toast = () => sonorduulgaKharuulakh.mock.lastCall?.slice(0, 2);

test("a sale goes to a customer or to an employee, with the form's switches", async () => {
  open('AguulakhiinNyarav', tsesniiKhoch.SHUUD_BORLUULALT);
  await urgeljluulekh();
  expect(toast()).toEqual(['Анхаар', 'Харилцагч бөглөнө үү!']);
  expect(neekh).not.toHaveBeenCalled();

  await songokh('Ажилтан', 'Ц.Баатар');
  fireEvent.press(screen.getByText('Хямдрал, урамшуулал тооцох'));
  fireEvent(screen.getByLabelText('НХАТ тооцох'), 'valueChange', true);
  await urgeljluulekh();
  expect(neekh).toHaveBeenCalledWith('/danKhuudas/uildluud/baraa/baraaniiJagsaalt', { nemeltMedeelel: null });
  expect(tuluvAvya()).toMatchObject({
    zochilsonKhariltsagch: null,
    ekhlelMedeelel: {
      salbariinKhoch: 'Улаанбаатар',
      aguulakhiinKhoch: 'Төв агуулах',
      khyamdUramshTootsokh: false,
      nkhatTootsokh: true,
      nuatTootsokh: false,
      khangamjEsekh: 0,
      ajiltan: { ner: 'Ц.Баатар', khoch: 'A004', kheltsiinKhoch: 'Борлуулалт' },
    },
  });
});

test('a request to the own branch is refused', async () => {
  open('OronNutgiinNyarav', tsesniiKhoch.BARAA_AVAKH_KHUSELT);
  await songokh('Зарлагадах салбар', 'Дархан');
  await urgeljluulekh();
  expect(toast()).toEqual(['Анхаар', 'Ижил салбар сонгох боломжгүй!']);

  await songokh('Зарлагадах салбар', 'Эрдэнэт');
  await urgeljluulekh();
  expect(tuluvAvya().ekhlelMedeelel).toEqual({
    zarlagdakhSalbar: 'Эрдэнэт',
    orlogdokhSalbar: 'Дархан',
    songogdsonAguulakh: 'Дархан агуулах',
  });
});

test.each([
  [1, 0, true],
  [0, 0, false],
  [1, 1, false],
])('goods from a customer with VAT %s, exempt %s: VAT stays on: %s', async (tulugch, chuluulugdsun, nuat) => {
  open('AguulakhiinNyarav', tsesniiKhoch.BUSAD_ORLOGO);
  await songokh('Агуулах', 'Төв агуулах');
  fireEvent(screen.getByLabelText('НӨАТ тооцох'), 'valueChange', true);
  practice.answerNext('zmstg/fex/uebaudja', {
    json: [
      { KHOCH: 'K1', NER: 'Мандах', NUATTULUGCHESEKH: tulugch, NUATUUSCHULUULUGDSUNESEKH: chuluulugdsun },
    ],
  });
  await songokh('Харилцагч', 'Мандах');
  await urgeljluulekh();
  expect(tuluvAvya()).toMatchObject({
    zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Мандах', NuatTulugchEsekh: tulugch },
    ekhlelMedeelel: { nuatTootsokh: nuat, ajiltan: null },
  });
});

test('without warehouses of the own there is no way on, except for a sales manager', () => {
  open('AguulakhiinNyarav', tsesniiKhoch.SHUUD_BORLUULALT, []);
  expect(screen.getByText('Л.Оюун-д агуулах тохируулна уу!')).toBeTruthy();
  expect(screen.queryByText('Салбар')).toBeNull();
  screen.unmount();
  open('BorluulaltiinManager', tsesniiKhoch.SHUUD_BORLUULALT, []);
  expect(screen.getByText('Үргэлжлүүлэх')).toBeTruthy();
});

test("the distributor's warehouses belong to the chosen kind of goods, whatever answer comes last", async () => {
  practice.reset();
  open('Tugeegch', tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH);
  expect(screen.getByText('Түгээгчээс агуулах руу')).toBeTruthy();
  await songokh('Агуулах', 'Хүйтэн агуулах');

  practice.answerNext(AGUULAKHUUD, { json: ['Хоцорсон агуулах'], delay: 150 }, { json: [] });
  fireEvent.press(screen.getByText('Буцаалт'));
  await waitFor(() => expect(practice.received.at(-1)?.body).toBe('butsaalt'));
  fireEvent.press(screen.getByText('Сав'));
  expect(await screen.findByText('Үлдэгдэлтэй бараа байхгүй байна')).toBeTruthy();
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect(screen.queryByText('Үргэлжлүүлэх')).toBeNull();

  fireEvent.press(screen.getByText('Буцаалт'));
  await songokh('Агуулах', 'Буцаалтын агуулах');
  await urgeljluulekh();
  expect(tuluvAvya().ekhlelMedeelel).toEqual({
    uldegdelKharakhTuluv: 'butsaalt',
    aguulakhiinKhoch: 'Буцаалтын агуулах',
  });
});

test('a movement and the request of a sales manager take their codes from the rows picked', () => {
  const salbar = (khoch: string, utga: string) => ({ khoch, utga: { SALBARIINKHOCH: utga } });
  const aguulakh = (khoch: string, utga: string) => ({ khoch, utga: { AGUULAKHIINKHOCH: utga } });
  const burtgel = {
    talbaruud: [
      salbar('zarlagdakhSalbar', 'A'),
      aguulakh('zarlagdakhAguulakh', 'A1'),
      salbar('orlogdokhSalbar', 'B'),
      aguulakh('orlogdokhAguulakh', 'B1'),
    ],
    soligchuud: { ...SOLIGCHUUD, khangamjEsekh: true },
    uldegdelKharakhTuluv: 'engiin' as const,
  };
  expect(ekhlelMedeelelBeldekh(tsesniiKhoch.KHUDULGUUN, burtgel)).toEqual({
    zarlagdakhSalbar: 'A',
    zarlagdakhAguulakh: 'A1',
    orlogdokhSalbar: 'B',
    orlogdokhAguulakh: 'B1',
    khangamjEsekh: 1,
    tugeegcheerDamjuulakhEsekh: 0,
  });
  expect(ekhlelMedeelelBeldekh(tsesniiKhoch.BARAA_AVAKH_KHUSELT, burtgel)).toEqual({
    zarlagdakhSalbar: 'A',
    orlogdokhSalbar: 'B',
    songogdsonAguulakh: 'B1',
  });
});
