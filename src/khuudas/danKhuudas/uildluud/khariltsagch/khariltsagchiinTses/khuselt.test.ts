import { act, renderHook, waitFor } from '@testing-library/react-native';
import { APPZAM } from '#/server_client/appzam';
import { khariltsagchiinKholbooAvya } from '#/server_client/khariltsagchiinKholboo';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { bukhGlobalMedeelluudiigUstgakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { customerRow, customers } from '../../../../../../practice/data/customers';
import { delgerenguiAvya, khariltsagchiinAvlagiinMedeeAvya, nemeltMedeelelAvya } from './khuselt';
import { uildelKhiikh } from './uildelSongokh';
import { useTsesniiMedeelel } from './useTsesniiMedeelel';

jest.mock('#/server_client/khudulguun', () => ({ utgaarIrsenZamiigNeekh: jest.fn() }));

const TSES = 'zmstg/fex/tkhbutebkmaya';
const practice = practiceForClient();
const [khariltsagch, daraagiinkh] = customers.map((each) => customerRow(each, 47.9, 106.9)) as [
  ReturnType<typeof customerRow>,
  ReturnType<typeof customerRow>,
];

beforeEach(() => {
  bukhGlobalMedeelluudiigUstgakh();
  tuluvUgukh({ sonorduulgaKharuulakh: jest.fn(), zochilsonKhariltsagch: khariltsagch });
});

test('terms, coupons and offset go to the cart; what a reply lacks is emptied, a failure changes nothing', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  practice.answerNext(
    TSES,
    {
      json: {
        kuponiiMedeelel: [{ khoch: 'A' }],
        uglugiinMedeelel: { ashiglajBolokhDun: 8000 },
        tulburiinKhelber: { TulburiinKhelber: 'Зээл' },
        Zakhialga: ['B1'],
      },
    },
    { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } },
    { json: {} },
  );
  expect(khariltsagch.ZakhialgaAvsanEsekh).toBe(0);
  expect(await nemeltMedeelelAvya(khariltsagch)).toEqual({ zakhialga: ['B1'], butsaalt: null });
  expect(khariltsagch.ZakhialgaAvsanEsekh).toBe(1);
  const irsen = {
    kuponiiMedeelel: [{ khoch: 'A' }],
    ugluguusKhaakhDun: 8000,
    tulburiinKhelber: { TulburiinKhelber: 'Зээл' },
  };
  expect(tuluvAvya()).toMatchObject(irsen);
  expect(await nemeltMedeelelAvya(khariltsagch)).toBe(false);
  expect(tuluvAvya()).toMatchObject(irsen);
  await nemeltMedeelelAvya(khariltsagch);
  expect(tuluvAvya()).toMatchObject({
    kuponiiMedeelel: null,
    ugluguusKhaakhDun: null,
    tulburiinKhelber: null,
  });
});

test('an empty list says that he has no terms, as a record without any does', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ kuponiiMedeelel: [], tulburiinKhelber: { TulburiinKhelber: 'Зээл' } });
  practice.answerNext(TSES, { json: [] });
  expect(await nemeltMedeelelAvya(khariltsagch)).toEqual({ zakhialga: null, butsaalt: null });
  expect(tuluvAvya()).toMatchObject({
    nukhtsulIrsenEsekh: true,
    kuponiiMedeelel: null,
    tulburiinKhelber: null,
  });
});

test('an answer about the customer before counts no longer', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  const irekh = [nemeltMedeelelAvya(khariltsagch), delgerenguiAvya(khariltsagch)];
  tuluvUgukh({ zochilsonKhariltsagch: daraagiinkh });
  expect(await Promise.all(irekh)).toEqual([null, undefined]);
  expect(tuluvAvya().tulburiinKhelber).toBeNull();
  expect(khariltsagchiinKholbooAvya(khariltsagch.Khoch)).toBeNull();

  await delgerenguiAvya(daraagiinkh);
  expect(khariltsagchiinKholbooAvya(daraagiinkh.Khoch)?.utas).toBe(daraagiinkh.Utas);
});

test('a regional representative gets no menu data, and his balances where distributors get theirs', async () => {
  practice.signInAs('OronNutgiinKHT');
  expect(await nemeltMedeelelAvya(khariltsagch)).toBeNull();
  practice.answerNext(
    'tln_tchkhuaya',
    { json: [{ khariltsagchiinKhoch: 'K', uldegdelDun: 5 }] },
    { json: [] },
  );
  expect(await khariltsagchiinAvlagiinMedeeAvya(khariltsagch)).toMatchObject({ uldegdelDun: 5 });
  expect(await khariltsagchiinAvlagiinMedeeAvya(khariltsagch)).toBeNull();
  expect(practice.accepted(TSES)).toEqual([]);
});

test.each([
  ['KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH, tsesniiKhoch.BUTSAALTIIN_KHUSELT],
  ['AmbaariinTugeegch', tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG, tsesniiKhoch.BUTSAALT_AVAKH_AMTUG],
] as const)(
  '%s sells nothing before the terms have come, and takes returns',
  async (buleg, khudaldakh, busad) => {
    practice.signInAs(buleg);
    const aldaa = { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } };
    practice.answerNext(TSES, aldaa, { breakConnection: true }, aldaa, { json: {} }, aldaa, aldaa);
    const [toast, khaakh] = [jest.fn(), jest.fn()];
    tuluvUgukh({ sonorduulgaKharuulakh: toast, amjiltguiSonorduulgaKhaakh: khaakh });
    const neegdsen = jest.mocked(utgaarIrsenZamiigNeekh);
    async function darakh(ner: string) {
      neegdsen.mockClear();
      await act(() => result.current.suuliinMedeelel());
      await uildelKhiikh({ ner, zam: APPZAM.UILDLUUD.BaraaniiJagsaalt }, khariltsagch, { turul: 'khuudas' });
      return neegdsen.mock.calls.length === 1;
    }
    const sergeekh = () =>
      act(async () => {
        result.current.sergeekh();
        await overlayGone();
      });
    const { result } = renderHook(() => useTsesniiMedeelel(khariltsagch));
    await sergeekh();
    expect(await darakh(khudaldakh)).toBe(false);
    // The client's own message about the lost connection does not take its place.
    await waitFor(() => expect(toast).toHaveBeenCalledTimes(2));
    expect(toast.mock.lastCall?.[1]).toContain('төлбөрийн нөхцөл ирсэнгүй');
    expect(await darakh(busad)).toBe(true);
    expect(khaakh).not.toHaveBeenCalled();
    // The next tap asks again. An answer without terms is one, and a later failure takes nothing away.
    expect(await darakh(khudaldakh)).toBe(true);
    expect(khaakh).toHaveBeenCalledTimes(1);
    await sergeekh();
    expect(await darakh(khudaldakh)).toBe(true);
  },
);
