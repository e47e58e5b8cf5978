import { khochoorOlokh, type TalbariinUtga } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import type { KhariltsagchiinBurtgel } from '../turul';
import { burtgeegduiKhariltsagch, utgaBuglukh, zasvariinGorimUtgaBuglukh } from './durem';

const nevtrekh = (buleg: Buleg) => tuluvUgukh({ khandakhErkh: { buleg } as KhandakhErkh });
beforeEach(() => nevtrekh('KhudaldaaniiTuluulugch'));

const IRSEN: KhariltsagchiinBurtgel & { burtgesen: string } = {
  udk: 'U-1',
  burtgesen: 'A001',
  ner: 'Мандах',
  burtgeliinDugaar: '9123456',
  turliinKhoch: '03',
  turliinNer: 'Зоогийн газар',
  urtrag: 106.9,
  urgurug: 47.9,
  utas: '99112233',
  nuatTulugchEsekh: 0,
  alkocholZardagEsekh: 1,
  bankniiKhoch: '',
  bankniiNer: '',
  zurgiinZam: 'Khariltsagch/1.png',
  shaltgaan: 'Утас буруу',
  zurag: 'AAAA',
};

/** The form with some fields filled in, by their keys. */
function form(
  utguud: Record<string, TalbariinUtga>,
  ...[gorim, burtgel]: Parameters<typeof zasvariinGorimUtgaBuglukh>
) {
  const talbaruud = zasvariinGorimUtgaBuglukh(gorim, burtgel);
  for (const [khoch, utga] of Object.entries(utguud)) khochoorOlokh(talbaruud, khoch)!.utga = utga;
  return talbaruud;
}

test('a registration fills the form; what it lacks keeps the start value', () => {
  const talbaruud = zasvariinGorimUtgaBuglukh(undefined, IRSEN);
  const utga = (khoch: string) => khochoorOlokh(talbaruud, khoch)!.utga;
  expect(['nuatTulugchEsekh', 'alkocholZardagEsekh', 'nuatuusChuluulugdsunEsekh'].map(utga)).toEqual([
    'Үгүй',
    'Тийм',
    'Үгүй',
  ]);
  expect(utga('bairshil')).toEqual({ latitude: 47.9, longitude: 106.9 });
  expect(utga('biznesKhamtragch')).toEqual({ KHOCH: '03', NER: 'Зоогийн газар' });
  expect(utga('bank')).toBeNull();
});

test('a corrected registration keeps its place and every field that no form shows, and leaves the photo behind', () => {
  const talbaruud = form(
    { burtgeliinDugaar: ' 9123457 ', utas: '88', bairshil: { latitude: 1, longitude: 2 } },
    undefined,
    IRSEN,
  );
  const { zurag: _, ...busad } = IRSEN;
  const shine = utgaBuglukh(talbaruud, IRSEN);
  expect(shine).toMatchObject({ ...busad, burtgeliinDugaar: '9123457', utas: '88' });
  expect(shine).not.toHaveProperty('zurag');
  expect(shine).not.toHaveProperty('tolgoiBaiguullagaEsekh');
  // Somebody who ordered before he was registered has no place yet.
  expect(utgaBuglukh(talbaruud, { ...IRSEN, urtrag: null, urgurug: null })).toMatchObject({
    urgurug: 1,
    urtrag: 2,
  });
});

test('an approver adds his fields, and only he does', () => {
  const talbaruud = form({ khoch: 'K-9 ', khariltsagchiinBuleg: { KHOCH: 'Дэлгүүр' } }, 'batlakh', IRSEN);
  expect(utgaBuglukh(talbaruud, IRSEN, true)).toMatchObject({
    khoch: 'K-9',
    khariltsagchiinBulgiinKhoch: 'Дэлгүүр',
    khariltsagchiinSuvgiinKhoch: null,
    tolgoiBaiguullagaEsekh: 0,
    urtrag: 106.9,
  });
  expect(utgaBuglukh(talbaruud, IRSEN)).not.toHaveProperty('khoch');
  // The code that it came with can be a number.
  expect(utgaBuglukh(talbaruud, { ...IRSEN, khoch: 901 as never })).toMatchObject({ khoch: '901' });
});

test('an order of an unregistered customer stands under his registration number, without VAT', () => {
  nevtrekh('ZakhialgiinBorluulagch');
  const talbaruud = form({
    burtgeliinDugaar: ' 9123456',
    ner: 'Мандах',
    utas: '99',
    khurgeltiinKhayag: '3-р',
  });
  khochoorOlokh(talbaruud, 'biznesKhamtragch')!.utga = { KHOCH: '03', NER: 'Зоогийн газар' };
  expect(burtgeegduiKhariltsagch(utgaBuglukh(talbaruud, undefined))).toMatchObject({
    Khoch: '9123456',
    AlbanKhayag: '3-р',
    NuatTulugchEsekh: 0,
    utas: '99',
    turliinKhoch: '03',
  });
});
