import { firstValueFrom } from 'rxjs';
import type { TurshiltiinKhevlegch } from '#/platform/turshiltiinKhevlegch';
import { APPZAM } from '#/server_client/appzam';
import { type PrinterMedeelel, printeriinMedeelelUgukh } from '#/server_client/khadgalalt';
import { neekh } from '#/server_client/khudulguun';
import { kholboltSalgakh } from '#/server_client/nevtrekh';
import { practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import {
  achaallajUusgekh,
  khevlekhKhuselt,
  pdfKhevlekhKhuselt,
  songosonKhevlegcheerKhevlekh,
} from './khevlekhKhuselt';
import type { KhevlekhMedeelel } from './turul';

jest.mock('#/platform/khevlegch', () => {
  const { TurshiltiinKhevlegch: Khevlegch } = jest.requireActual('#/platform/turshiltiinKhevlegch');
  return { khevlegchiinKholbolt: new Khevlegch() };
});
jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));
// The printer's own pace would only hold the tests up.
jest.mock('#/server_client/khuleelt', () => ({ setWaitingTime: async () => 1234 }));

const practice = practiceForClient();
const { khevlegchiinKholbolt } = jest.requireMock('#/platform/khevlegch');
const khevlegch: TurshiltiinKhevlegch = khevlegchiinKholbolt;

const RONGTA: PrinterMedeelel = {
  urgun: '80',
  device_name: 'RPP300',
  inner_mac_address: '00:11:22:33:44:01',
  codePage: 'iso-8859-5',
  printeriinZagvar: 'Rongta',
};
/** One black dot. */
const logo = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNgAAAAAgABSK+kcQAAAABJRU5ErkJggg==';

const borluulalt: KhevlekhMedeelel = {
  nuatus: { aldaa: '', ddtd: '000123', qrKod: '7'.repeat(120), sugalaa: 'AB 123' },
  damjuulakhUtga: {
    barimtiinDugaar: '17',
    khariltsagchiinKhoch: 'K10001',
    khariltsagchiinNer: 'Нарлаг дэлгүүр',
    khudaldaaniiTuluulugchiinKhoch: 'A001',
    tulburiinKhelber: 1,
    tulukhDun: '2500',
    belneer: 2500,
    dansaar: 0,
    baraanuud: [
      {
        baarKodniiKhoch: '1',
        baarKodniiBoginoNer: 'Сүү',
        uurchlugdsunZakhialgiinToo: 1,
        negjUne: 2500,
        khyamdarsanUne: 2500,
      },
    ],
  },
};

beforeEach(async () => {
  practice.signInAs('Tugeegch');
  jest.mocked(neekh).mockClear();
  khevlegch.ajluud = [];
  khevlegch.bluetoothAsaaltai = true;
  tuluvUgukh({
    songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH,
    baiguullagiinMedeelel: { tatvarTulugchiinDugaar: '9000015', zurag: logo },
    barimtKhevlekhTokhirgoo: {
      KhevlekhBarimtiinTurul: {
        ZarlagiinBarimtAshiglakhEsekh: 'tiim',
        BelenMunguniiOrlogiinBarimtAshiglakhEsekh: 'tiim',
        NekhemjlekhBarimtAshiglakhEsekh: 'tiim',
      },
    },
  });
  await firstValueFrom(printeriinMedeelelUgukh(RONGTA));
});

const khevlekh = async (busad = {}) => {
  const achaallaj = achaallajUusgekh();
  const setShowKhUrDunTsonkh = jest.fn();
  const duussan = khevlekhKhuselt({
    khevlekhMedeelel: borluulalt,
    achaallaj,
    setShowKhUrDunTsonkh,
    ...busad,
  });
  expect(achaallaj.getState()).toBe(true);
  // Closing the result dialog ends the operation; the print goes on with it.
  tuluvUgukh({ songogdsonTsesniiNer: '' });
  await duussan;
  expect(achaallaj.getState()).toBe(false);
  return setShowKhUrDunTsonkh;
};

it('prints a sale paid in cash: cash receipt, then issue receipt with logo, QR code and bold title', async () => {
  await khevlekh();
  const tsaas = khevlegch.text();
  expect(tsaas.match(/\[зураг[^\]]*\]|БЭЛЭН.*|ЗАРЛАГЫН.*|Хvлээлгэн.*|AB 123/g)).toEqual([
    '[зураг 256 x 150]',
    'БЭЛЭН МEНГEНИЙ ОРЛОГЫН БАРИМТ',
    '[зураг 256 x 150]',
    'ЗАРЛАГЫН БАРИМТ  №: 17',
    'AB 123',
    '[зураг 256 x 250]',
    'Хvлээлгэн eгсeн ................ /Ц.Баатар/',
  ]);
  expect(tsaas).toContain('Захиалга авсан ажилтан:  Б.Номин (88000015)');

  const muruud = khevlegch.ajluud.flatMap((ajil) => ajil.muruud);
  const garchig = muruud.find(({ kheseguud }) => kheseguud[0]?.text.startsWith('ЗАРЛАГЫН'));
  expect(garchig).toMatchObject({ zereg: 'gol', kheseguud: [{ tod: true }] });
  // The first row of dots of the code begins with its finder: seven dark squares.
  const { khar } = muruud.findLast(({ zurag }) => zurag)!.zurag!;
  const ekhnii = Array.from({ length: 250 }, (_, y) => y).find((y) => khar(125, y) || khar(y, y))!;
  const negTal = Array.from({ length: 250 }, (_, x) => x).filter((x) => khar(x, ekhnii));
  expect(negTal[0]).toBe(ekhnii);
  expect(khar(ekhnii + 20, ekhnii)).toBe(true);
});

it('a name that holds a command of printers is printed, not obeyed', async () => {
  await khevlekh({
    khevlekhMedeelel: {
      ...borluulalt,
      damjuulakhUtga: { ...borluulalt.damjuulakhUtga, khariltsagchiinNer: 'Нар\x1dV\0лаг\x1b\x10' },
    },
  });
  expect(khevlegch.text()).toContain(':  НарVлаг\n');
  await khevlekh({
    khevlekhMedeelel: {
      amjiltguiZochloliinToo: 1,
      amjiltguiZochloluud: [{ khariltsagchiinNer: '\x1b@Сvv' }],
    },
  });
  expect(khevlegch.text()).toContain(' @Сvv ');
});

it('fetches the print settings that did not come after the login', async () => {
  tuluvUgukh({ barimtKhevlekhTokhirgoo: undefined });
  await khevlekh();
  expect(khevlegch.text()).toContain('ЗАРЛАГЫН БАРИМТ');
});

it('prints other letters with a wrong code page, as a printer does', async () => {
  await firstValueFrom(printeriinMedeelelUgukh({ ...RONGTA, codePage: 'cp1251' }));
  await khevlekh();
  expect(khevlegch.text()).not.toContain('ЗАРЛАГЫН');
  expect(khevlegch.text()).toContain(': 17');
});

it('lets the user choose when the printer is out of reach, and prints there', async () => {
  await firstValueFrom(printeriinMedeelelUgukh({ ...RONGTA, inner_mac_address: '00:11:22:33:44:04' }));
  const setShowKhUrDunTsonkh = await khevlekh();
  expect(setShowKhUrDunTsonkh).toHaveBeenCalledWith(false);
  const [zam, khuselt] = jest.mocked(neekh).mock.calls[0]! as unknown as [
    string,
    Parameters<typeof songosonKhevlegcheerKhevlekh>[0],
  ];
  expect(zam).toBe(APPZAM.UILDLUUD.TukhuurumjSongoodKhevlekh);
  expect(khevlegch.ajluud).toEqual([]);

  expect(await songosonKhevlegcheerKhevlekh(khuselt, RONGTA)).toBe(true);
  expect(khuselt.achaallaj.getState()).toBe(true);
  await new Promise<void>((duusgakh) => khuselt.achaallaj.subscribe((bui) => !bui && duusgakh()));
  expect(khevlegch.text()).toContain('ЗАРЛАГЫН БАРИМТ');
});

it.each<[string, () => void]>([
  ['a logout', () => kholboltSalgakh()],
  ['the login of another employee', () => practice.signInAs('BorluulaltiinManager')],
])('after %s nothing opens for a print of before', async (_, leave) => {
  await firstValueFrom(printeriinMedeelelUgukh({ ...RONGTA, inner_mac_address: '00:11:22:33:44:04' }));
  const request = () => ({ khevlekhMedeelel: borluulalt, achaallaj: achaallajUusgekh() });
  const prints = [khevlekhKhuselt(request()), pdfKhevlekhKhuselt(request())];
  leave();
  await Promise.all(prints);
  expect(neekh).not.toHaveBeenCalled();
});

it("says when a receipt can't be laid out, or would name the company of the next login", async () => {
  const sonorduulga = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga });
  const damjuulakhUtga = { ...borluulalt.damjuulakhUtga, baraanuud: [null] };
  await khevlekh({ khevlekhMedeelel: { ...borluulalt, damjuulakhUtga } });
  const duussan = khevlekh();
  tuluvUgukh({ khandakhMedeelel: { ...tuluvAvya().khandakhMedeelel } });
  await duussan;
  expect(khevlegch.ajluud).toEqual([]);
  expect(sonorduulga.mock.calls).toEqual(Array(2).fill(['Анхаар', 'Баримт хэвлэгдсэнгүй!']));
});

it('says when Bluetooth is off, and opens nothing', async () => {
  const { Alert } = jest.requireActual('react-native');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  khevlegch.bluetoothAsaaltai = false;
  await khevlekh();
  expect(alert.mock.calls[0]!.slice(0, 2)).toEqual(['Хэвлэх боломжгүй', 'Bluetooth -ээ асаана уу!']);
  expect(neekh).not.toHaveBeenCalled();
});
