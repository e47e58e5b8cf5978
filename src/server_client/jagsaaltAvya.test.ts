/*
 * Pins down the exact path and body that the list queries send. The function that posts is
 * replaced by a mock, so nothing goes out and the observables are not subscribed: building a query
 * already records its arguments. The user and branch set once below serve as defaults for the
 * queries that read them.
 */
import {
  baraaniiJagsaaltAvya_observable,
  bartaaniiBulgiinJagsaaltAvya_observable,
  khariltsagchiinJagsaaltAvya_kht_observable,
  shiidverlekhBarimtiinBaraaniiJagsaaltAvya_turuliinKhochiinKhamaaral_observable,
} from './jagsaaltAvya';
import { fetch_post_kholbolt } from './khuselt';
import { tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';

jest.mock('./khuselt', () => ({ fetch_post_kholbolt: jest.fn() }));
const khuselt = jest.mocked(fetch_post_kholbolt);

const shalguur = { khuudasniiDugaar: 0, khuudasniiKhemjee: 20, khaikhUtga: '' };
tuluvUgukh({ nevtersenKhereglegch: 'bat', khandakhErkh: { salbariinKhoch: 'UB' } as KhandakhErkh });

it('asks for goods with the own branch and without a customer by default', () => {
  baraaniiJagsaaltAvya_observable({ shalguur });
  expect(khuselt).toHaveBeenLastCalledWith('zmstg/fex/tnkhbjkha', expect.anything());
  // Comparing the JSON text also fixes the order of the fields and tells null from a missing
  // field, which `toEqual` on objects would partly let pass. "bat" and "UB" come from the state
  // set above.
  expect(JSON.stringify(khuselt.mock.lastCall![1])).toBe(
    '{"ajiltniiKhoch":"bat","khariltsagchiinKhoch":null,"khariltsagchiinBulgiinKhoch":null,' +
      '"khariltsagchiinSuvgiinKhoch":null,"nuatTulugchEsekh":null,"nuatuusChuluulugdsunEsekh":null,' +
      '"khuudasniiDugaar":0,"khuudasniiKhemjee":20,"uneAvakhEsekh":true,"magadlalEsekh":0,"erembelelt":false,' +
      '"uldegdelguiBaraaAvakhEsekh":0,"khyamdralShalgakhEsekh":false,"khaikhUtga":"",' +
      '"barimtiinTurul":"ZakhialgiinBorluulalt","aguulakhiinKhoch":"","salbariinKhoch":"UB",' +
      '"songoltiinTurul":"baraa","songoltuud":"","khangamjEsekh":0,"baraaniiTurul":"",' +
      '"bagtsBaraaniiBaarKodniiKhoch":null,"zuvkhunKhyamdralUramshuulaltaiEsekh":0}',
  );
});

it('sends the fields of the customer as text, missing ones as each query has them', () => {
  // The number 1 must arrive as the text "1", and the customer group is left out on purpose to
  // show how a missing field is sent.
  const zochilsonKhariltsagch = { Khoch: 'K1', Ner: 'Дэлгүүр', NuatTulugchEsekh: 1 };
  baraaniiJagsaaltAvya_observable({ shalguur, zochilsonKhariltsagch });
  expect(khuselt.mock.lastCall![1]).toMatchObject({
    khariltsagchiinKhoch: 'K1',
    khariltsagchiinBulgiinKhoch: null,
    nuatTulugchEsekh: '1',
  });
  // For the same customer the missing group is an empty text here, not null, and the branch is
  // empty too, since this query does not fall back on the user's own "UB".
  bartaaniiBulgiinJagsaaltAvya_observable({ shalguur, zochilsonKhariltsagch });
  expect(khuselt).toHaveBeenLastCalledWith(
    'zmstg/fex/tnkhbbja',
    expect.objectContaining({
      khariltsagchiinKhoch: 'K1',
      khariltsagchiinBulgiinKhoch: '',
      salbariinKhoch: '',
    }),
  );
});

it('encodes what stands in the query part of the customer list', () => {
  khariltsagchiinJagsaaltAvya_kht_observable(1, {
    ...shalguur,
    khaikhUtga: 'a&b=c d',
    urgurug: 47.9,
    urtrag: 106.9,
    zochilsonEsekh: true,
  });
  // Without encoding, the "&" in the search text would start a new parameter and cut the text off
  // at "a".
  expect(khuselt).toHaveBeenLastCalledWith(
    'zmstg/fex/nkhbkhja?turul=1&khuudasniiDugaar=0&khuudasniiKhemjee=20&khaikhUtga=a%26b%3Dc%20d&urgurug=47.9&urtrag=106.9&ZAE=true',
  );
});

it('asks for the lines of a package return by its document alone', () => {
  const mur = { barimtiinKhoch: 'D1', aguulakhiinKhoch: 'A1' };
  shiidverlekhBarimtiinBaraaniiJagsaaltAvya_turuliinKhochiinKhamaaral_observable('ZuruuAvakhTugeegch', mur);
  // `toBe` requires the very same object: for this type the row is passed on whole, warehouse
  // field included.
  expect(khuselt.mock.lastCall![1]).toBe(mur);
  shiidverlekhBarimtiinBaraaniiJagsaaltAvya_turuliinKhochiinKhamaaral_observable(
    'TugeegcheesAguulakhSavlagaa',
    mur,
  );
  // For this type a new body is built with the document alone, so `aguulakhiinKhoch` must not
  // appear in it.
  expect(khuselt).toHaveBeenLastCalledWith('bts_tugeegcheesAguulakhSavlagaaniiMedeelelAvya', {
    barimtiinKhoch: 'D1',
  });
});
