/*
 * Checks how the role and the current operation, both read from the app-wide state, decide the
 * working group, and which document type follows from them. The tests by role and operation write
 * that state first and then call the functions, which read it anew on each call. The last table
 * passes its input as arguments instead, because a document-type code overrides operation and
 * group. Nothing here resets the state between tests, so a new case has to set what it depends on.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, Buleg, KhandakhErkh } from '#/server_client/turul';
import { ajillakhBulegTokhiruulya, barimtiinTurulTokhiruulya } from './barimtiinTurul';
import type { TuruliinKhoch } from './turul';

const nevtrekh = (buleg: Buleg) => tuluvUgukh({ khandakhErkh: { buleg } as KhandakhErkh });

// The operation is left unset because only a regional storekeeper's group depends on it. The last
// role has no request group, so it keeps its own name in both columns.
test.each<[Buleg, AjillakhBuleg, AjillakhBuleg]>([
  ['AmbaariinTugeegch', 'AmbaariinTugeegch_tugeekh', 'AmbaariinTugeegch_khuselt'],
  ['AguulakhiinNyarav', 'AguulakhiinNyarav', 'AguulakhiinNyarav_khuselt'],
  ['KhudaldaaniiTuluulugch', 'KhudaldaaniiTuluulugch', 'KhudaldaaniiTuluulugch'],
])('%s works as %s, composing a request as %s', (buleg, ajillakhBuleg, khuselteer) => {
  nevtrekh(buleg);
  expect(ajillakhBulegTokhiruulya({ nemeltMedeelel: { khuseltEsekh: true } })).toBe(khuselteer);
  expect(tuluvAvya().ajillakhBuleg).toBe(khuselteer);
  // Must follow the request call: it shows that the stored request group does not stick once the
  // flag is false.
  expect(ajillakhBulegTokhiruulya({ nemeltMedeelel: { khuseltEsekh: false } })).toBe(ajillakhBuleg);
  expect(ajillakhBulegTokhiruulya()).toBe(ajillakhBuleg);
});

// Direct sales and other income turn the regional storekeeper into `AguulakhiinNyarav`; a goods
// request is not among the shared operations, so the role stays and the type falls to the default.
test.each<[keyof typeof tsesniiKhoch, AjillakhBuleg, string]>([
  ['SHUUD_BORLUULALT', 'AguulakhiinNyarav', 'ShuudBorluulalt'],
  ['BUSAD_ORLOGO', 'AguulakhiinNyarav', 'BusadOrlogo'],
  ['BARAA_AVAKH_KHUSELT', 'OronNutgiinNyarav', 'ZakhialgiinBorluulalt'],
])('in %s a regional storekeeper works as %s and sends %s', (uildel, ajillakhBuleg, turul) => {
  nevtrekh('OronNutgiinNyarav');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch[uildel] });
  expect(ajillakhBulegTokhiruulya()).toBe(ajillakhBuleg);
  expect(barimtiinTurulTokhiruulya()).toBe(turul);
  // The request flag is looked at before the operation, so even in direct sales the regional
  // request group wins.
  expect(ajillakhBulegTokhiruulya({ nemeltMedeelel: { khuseltEsekh: true } })).toBe(
    'OronNutgiinNyarav_khuselt',
  );
});

// The order of the checks matters: a transfer wins over any group, and the storekeeper's branch
// ends before the return request is reached, hence `ZakhialgiinBorluulalt` there. With null the
// plain role counts, which gives `AguulakhaasTugeegch`.
test.each<[keyof typeof tsesniiKhoch, AjillakhBuleg | null, string]>([
  ['KHUDULGUUN', 'AguulakhiinNyarav', 'AguulakhaasAguulakh'],
  ['KHUDULGUUN', 'AmbaariinTugeegch_tugeekh', 'AguulakhaasAguulakh'],
  ['BUSAD_ZARLAGA', 'AguulakhiinNyarav', 'BusadZarlaga'],
  ['BUSAD_ZARLAGA', 'AguulakhiinNyarav_khuselt', 'ZakhialgiinBorluulalt'],
  ['BUTSAALTIIN_KHUSELT', 'AguulakhiinNyarav', 'ZakhialgiinBorluulalt'],
  ['BUTSAALTIIN_KHUSELT', 'AmbaariinTugeegch_tugeekh', 'BorluulaltiinButsaalt'],
  ['BUTSAALT_AVAKH_AMTUG', 'AmbaariinTugeegch_tugeekh', 'MashiniiBorluulaltiinButsaalt'],
  ['BORLUULALT_KHIIKH_AMTUG', 'AmbaariinTugeegch_tugeekh', 'MashiniiBorluulalt'],
  ['BORLUULALT_KHIIKH_AMTUG', null, 'AguulakhaasTugeegch'],
  ['ZAKHIALGA_AVAKH', 'ZakhialgiinBorluulagch', 'KhurgeltiinBorluulalt'],
])('in %s, %s sends %s', (uildel, ajillakhBuleg, turul) => {
  nevtrekh('AmbaariinTugeegch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch[uildel] });
  expect(barimtiinTurulTokhiruulya({ ajillakhBuleg })).toBe(turul);
});

// An action is appended after ":" only for two-step kinds. A difference document needs its own
// type as well: without one the result is "", even with an action.
test.each<[TuruliinKhoch, string | null, string | null, string]>([
  ['ZakhialgiinBorluulaltiinToo', null, 'gargakh', 'ZakhialgiinBorluulalt'],
  ['BagtsBaraaBeldekhToo', null, 'beldekh', 'BagtsBaraaniiZakhialga:beldekh'],
  ['OronNutgiinKhurgelt', null, null, 'AguulakhTugeegchAguulakh'],
  ['ShiljiltKhudulguunAvakh', null, 'avakh', 'AguulakhaasAguulakh:avakh'],
  ['ShiljiltKhudulguunAvakh', 'AguulakhTugeegchAguulakh', 'avakh', 'AguulakhTugeegchAguulakh:avakh'],
  ['ZuruuAvakh', 'AguulakhaasTugeegch', null, 'TugeegchiinZuruuButsaalt'],
  ['ZuruuAvakh', 'AguulakhaasTugeegch', 'butsaakh', 'AguulakhaasTugeegch:butsaakh'],
  ['ZuruuAvakh', 'BagtsBaraaniiZakhialga', null, 'ZuruuButsaalt'],
  ['ZuruuAvakh', null, 'butsaakh', ''],
  ['Butsaalt', null, null, ''],
])('%s of a %s document to %s is %p', (turuliinKhoch, araasBarimtiinTurultei, duudakhUildel, turul) => {
  expect(
    barimtiinTurulTokhiruulya({
      turuliinKhoch,
      araasBarimtiinTurultei,
      duudakhUildel,
      ajillakhBuleg: 'Tugeegch',
    }),
  ).toBe(turul);
});
