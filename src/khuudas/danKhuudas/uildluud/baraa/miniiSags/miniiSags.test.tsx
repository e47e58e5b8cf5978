import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { Baraa } from '#/goods_model/turul';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { zuunTovchniiAjillagaa } from '../../burtgel/burtgelKhadgalakh/garakh';
import { nukhtsulOlokh } from '../../burtgel/burtgelKhadgalakh/nukhtsul';
import type { BarimtiinTuluv } from '../../burtgel/burtgelKhadgalakh/useBarimt';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';
import MiniiSags from '.';
import type { BurtgelKhadgalakhParams } from './urgeljluulekh';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
const neegdsen = jest.mocked(neekh);
const { UILDLUUD } = APPZAM;

const practice = practiceForClient();
beforeEach(() => jest.clearAllMocks());

async function neeye(buleg: Buleg, uildel: TsesniiNer, params: TsugluulakhKhuudasniiParams, ekhlel = {}) {
  practice.signInAs(buleg);
  tuluvUgukh({ songogdsonTsesniiNer: uildel, ekhlelMedeelel: ekhlel, zochilsonKhariltsagch: null });
  render(<MiniiSags route={{ key: '1', params }} />);
  await act(async () => {});
}
const mur = (busad: Partial<Baraa> = {}): Baraa => ({
  baarKodniiKhoch: '15',
  baarKodniiNer: 'Сүү',
  negjUne: 2000,
  too: 8,
  ...busad,
});
const darakh = (ner: string | RegExp) => act(async () => fireEvent.press(screen.getByText(ner)));
/** The goods that the save screen was opened with. */
const khadgalakhBaraa = () => {
  const [zam, params] = neegdsen.mock.lastCall as unknown as [string, TsugluulakhKhuudasniiParams];
  expect(zam).toBe(UILDLUUD.BurtgelKhadgalakh);
  return params.damjuulakhUtga?.tsugluulsanBaraa;
};

test('a direct sale on credit takes its goods from the lots of the normal band', async () => {
  const LOTS = 'zmstg/fex/mubdjpaya';
  const lots = [
    { duusakhOgnoo: '2030-01-01', uldegdel: 5 },
    { duusakhOgnoo: '2030-06-01', uldegdel: 50 },
  ];
  const mushgultuud = [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 8, khyamdarsanUne: 1400 },
    { ekhlekhKhugatsaa: 91, duusakhKhugatsaa: 99999, too: 0 },
  ];
  const tsugluulsanBaraa = [mur({ mkhBelenEsekh: true, mushgultuud })];
  await neeye(
    'AguulakhiinNyarav',
    tsesniiKhoch.SHUUD_BORLUULALT,
    { damjuulakhUtga: { tsugluulsanBaraa } },
    {
      aguulakhiinKhoch: 'Төв агуулах',
    },
  );
  practice.answerNext(LOTS, { json: lots });
  await darakh('Зээл');
  await act(overlayGone);
  expect(practice.accepted(LOTS)).toMatchObject([
    { baarKodniiKhoch: '15', ekhlekhKhugatsaa: 91, duusakhKhugatsaa: 99999, aguulakhiinKhoch: 'Төв агуулах' },
  ]);
  await darakh(/^Үргэлжлүүлэх/);
  expect(khadgalakhBaraa()![0]!.mushgultuud).toMatchObject([
    { too: 0, khyamdarsanUne: null },
    { too: 8, mushgultuud: [{ too: 5 }, { too: 3 }] },
  ]);
});

test('credit stays chosen while more goods are fetched, and holds for these too', async () => {
  const mushgultuud = () => [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 8, khyamdarsanUne: 1400 },
    { ekhlekhKhugatsaa: 91, duusakhKhugatsaa: 99999, too: 0 },
  ];
  const tsugluulsanBaraa = [mur({ mkhBelenEsekh: true, mushgultuud: mushgultuud() })];
  const uildel = tsesniiKhoch.ZAKHIALGA_AVAKH;
  await neeye('KhudaldaaniiTuluulugch', uildel, { damjuulakhUtga: { tsugluulsanBaraa } });
  await darakh('Зээл');
  await act(async () => fireEvent.press(screen.getByLabelText('Буцах')));
  const [zam, params] = neegdsen.mock.lastCall as unknown as [string, TsugluulakhKhuudasniiParams];
  expect(zam).toBe(UILDLUUD.BaraaniiJagsaalt);
  screen.unmount();

  const nemsen = mur({ baarKodniiKhoch: '16', mkhBelenEsekh: true, mushgultuud: mushgultuud() });
  await neeye('KhudaldaaniiTuluulugch', uildel, {
    damjuulakhUtga: { ...params.damjuulakhUtga, tsugluulsanBaraa: [...tsugluulsanBaraa, nemsen] },
  });
  await darakh(/^Үргэлжлүүлэх/);
  expect(khadgalakhBaraa()!.map((baraa) => baraa.mushgultuud!.map(({ too }) => too))).toEqual([
    [0, 8],
    [0, 8],
  ]);
  const utga = (neegdsen.mock.lastCall as unknown as [string, TsugluulakhKhuudasniiParams])[1].damjuulakhUtga;
  expect(utga?.tulburiinKhelber).toContainEqual({ ner: 'Зээл', songogdson: true });
});

test('goods added to an edited order on credit come without their discount for cash', async () => {
  const khadgalsan = mur({ baarKodniiKhoch: '14' });
  const khargalzakhMedeelel = { baraanuud: [khadgalsan], tulburiinKhelber: 0 } as BarimtiinMedeelel;
  const params = { ajillakhGorim: 'zasakh', khargalzakhMedeelel } as const;
  await neeye('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH, {
    ...params,
    damjuulakhUtga: { tsugluulsanBaraa: [khadgalsan] },
  });
  const mushgultuud = [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 8, khyamdarsanUne: 1400 },
    { ekhlekhKhugatsaa: 91, duusakhKhugatsaa: 99999, too: 0 },
  ];
  const tsugluulsanBaraa = [khadgalsan, mur({ mkhBelenEsekh: true, mushgultuud })];
  screen.rerender(
    <MiniiSags route={{ key: '1', params: { ...params, damjuulakhUtga: { tsugluulsanBaraa } } }} />,
  );
  await darakh(/^Захиалга засах/);
  expect(khadgalakhBaraa()![1]!.mushgultuud).toMatchObject([{ too: 0 }, { too: 8 }]);
});

test('a coupon given up for an edited order is offered again after the way back', async () => {
  const baraanuud = [mur()];
  const kupon = { khoch: 'KP1', ner: 'Зуны купон', ashiglajBolokhDun: 3000, tulburiinKhelber: 0 };
  const khargalzakhMedeelel = { baraanuud, tulukhDun: 13000, kuponiiMedeelel: kupon } as BarimtiinMedeelel;
  await neeye('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH, {
    ajillakhGorim: 'zasakh',
    khargalzakhMedeelel,
    damjuulakhUtga: { tsugluulsanBaraa: baraanuud },
  });
  await darakh(/^Захиалга засах/);
  await darakh('Ашиглахгүй');
  const params = neegdsen.mock.lastCall![1] as unknown as BurtgelKhadgalakhParams;
  expect(params.khargalzakhMedeelel).toMatchObject({ tulukhDun: 16000, kuponiiMedeelel: null });

  zuunTovchniiAjillagaa(params, nukhtsulOlokh(params), {} as BarimtiinTuluv);
  const [zam, butsaasan] = neegdsen.mock.lastCall as unknown as [string, TsugluulakhKhuudasniiParams];
  expect(zam).toBe(UILDLUUD.MiniiSags);
  screen.rerender(<MiniiSags route={{ key: '1', params: butsaasan }} />);
  await act(overlayGone);
  await darakh(/^Захиалга засах/);
  await darakh('Ашиглах');
  expect(neegdsen.mock.lastCall![1]).toMatchObject({ khargalzakhMedeelel, kuponiiMedeelel: kupon });
});

test('supply goods are handed over without their price, and keep it off', async () => {
  await neeye(
    'AguulakhiinNyarav',
    tsesniiKhoch.KHUDULGUUN,
    { damjuulakhUtga: { tsugluulsanBaraa: [mur()] } },
    { khangamjEsekh: 1 },
  );
  await darakh('Үргэлжлүүлэх ( 16,000₮ )');
  expect(khadgalakhBaraa()).toMatchObject([{ negjUne: -9999999, too: 8 }]);
  expect(screen.getByText('Үргэлжлүүлэх')).toBeTruthy();
});

test('an edited order serves its customer; its stock is asked for and includes what it holds', async () => {
  const baraanuud = [mur({ baarKodniiKhoch: '15 №1', bolomjitUldegdel: 0 })];
  const khargalzakhMedeelel: BarimtiinMedeelel = {
    baraanuud,
    khariltsagchiinKhoch: 'K7',
    khariltsagchiinNer: 'Номин',
  };
  await neeye('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH, {
    ajillakhGorim: 'zasakh',
    khargalzakhMedeelel,
    damjuulakhUtga: { tsugluulsanBaraa: [{ ...baraanuud[0]!, too: 2 }] },
  });
  expect(tuluvAvya().zochilsonKhariltsagch).toMatchObject({ Khoch: 'K7', Ner: 'Номин' });
  practice.answerNext('zmstg/fex/tbuldmaya', { json: 40 });
  await darakh('Үлдэгдэл харах');
  await waitFor(() => expect(screen.getByText('48')).toBeTruthy());
  expect(practice.received.at(-1)).toMatchObject({ query: { baarKodniiKhoch: '15 №1' } });
});

test('a new cart without goods leads back to the list of goods', async () => {
  await neeye('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH, {
    damjuulakhUtga: { tsugluulsanBaraa: [] },
    nemeltMedeelel: { khuseltEsekh: true },
  });
  expect(neegdsen).toHaveBeenCalledWith(
    UILDLUUD.BaraaniiJagsaalt,
    expect.objectContaining({ nemeltMedeelel: { khuseltEsekh: true }, ajillakhGorim: 'kheviin' }),
  );
});
