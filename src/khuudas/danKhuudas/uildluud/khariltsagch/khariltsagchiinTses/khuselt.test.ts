import { khariltsagchiinKholbooAvya } from '#/server_client/khariltsagchiinKholboo';
import { practiceForClient } from '#/server_client/testPractice';
import { bukhGlobalMedeelluudiigUstgakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { customerRow, customers } from '../../../../../../practice/data/customers';
import { delgerenguiAvya, khariltsagchiinAvlagiinMedeeAvya, nemeltMedeelelAvya } from './khuselt';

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
