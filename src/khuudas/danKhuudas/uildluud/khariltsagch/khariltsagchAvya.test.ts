/*
 * Tests the questions about a customer and the request to transfer customers, against a practice
 * server. Expected values are read from the practice customers and tours and not written out, and
 * a transfer that is carried out can be seen in those tours.
 */
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import { customers } from '../../../../../practice/data/customers';
import { stopOf } from '../../../../../practice/data/tours';
import { khariltsagchiinDelgerenguiMedeelelAvya, khariltsagchiinMedeelelAvya } from './khariltsagchAvya';
import {
  type KhariltsagchShiljuulekhKhuselt,
  khariltsagchdiigUurTugeegchruuShiljuulekh,
  shaltgaanuudAvya,
} from './khariltsagchiinKhuselt';

/**
 * One mock for the whole file; `clearAllMocks` empties its calls before each test, so no message
 * of an earlier test is counted.
 */
const sonorduulgaKharuulakh = jest.fn();
const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Tugeegch');
  tuluvUgukh({ sonorduulgaKharuulakh });
});

test('a registration comes with its picture where there is one; a marker opens nothing', async () => {
  const [khariu, zuragtai] = [jest.fn(), jest.fn()];
  // Two answers for two calls, used in turn. The first call has no second callback and goes to
  // `khariu`; the other goes to `zuragtai` alone, with the picture merged in.
  practice.answerNext('zmstg/fex/bshshkhma', { json: { ner: 'Мандах' } }, { json: { ner: 'Мандах' } });
  await khariltsagchiinMedeelelAvya('U1', khariu);
  await khariltsagchiinMedeelelAvya('U1', khariu, zuragtai, 'AAAA');
  expect(khariu.mock.calls).toEqual([[{ ner: 'Мандах' }]]);
  expect(zuragtai.mock.calls).toEqual([[{ ner: 'Мандах', zurag: 'AAAA' }]]);
  // After the refusal `khariu` still has the single call from the start of the test.
  practice.answerNext('zmstg/fex/bshshkhma', { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  await khariltsagchiinMedeelelAvya('U1', khariu);
  expect(khariu).toHaveBeenCalledTimes(1);
});

test('details are those of the customer asked for; an unknown one has none', async () => {
  const { code, phone, registration } = customers[3]!;
  expect(await khariltsagchiinDelgerenguiMedeelelAvya(code)).toMatchObject({
    UTAS: phone,
    BURTGELIINDUGAAR: registration,
  });
  expect(await khariltsagchiinDelgerenguiMedeelelAvya('?')).toBeUndefined();
});

test('customers are asked to be transferred for a reason; only what was done is a success', async () => {
  const shaltgaanuud = jest.fn();
  await shaltgaanuudAvya(shaltgaanuud);
  expect(shaltgaanuud.mock.calls[0][0][0]).toEqual({ ner: 'Машин эвдэрсэн', ariinUngu: 'white' });

  // It has to be a customer with a stop, because the request below is built from that stop's
  // `AchiltiinKhoch`.
  const customer = customers.find((each) => stopOf(each))!;
  // The last key is computed: the `AchiltiinKhoch` of the stop leads to the list of customer codes
  // to transfer.
  const khuselt: KhariltsagchShiljuulekhKhuselt = {
    shaltgaan: 'Машин эвдэрсэн',
    khoishluulakhEsekh: 0,
    [stopOf(customer)!.AchiltiinKhoch!]: [customer.code],
  };
  practice.answerNext('zmstg/fex/tzshkhiye', { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  expect((await khariltsagchdiigUurTugeegchruuShiljuulekh(khuselt))?.turul).toBe('tatgalzsan');
  expect(sonorduulgaKharuulakh).not.toHaveBeenCalledWith('Хүсэлт амжилттай илгээлээ', '', 'amjilttai');
  // The same request again, this time without a prepared refusal, so the practice server carries
  // it out.
  await khariltsagchdiigUurTugeegchruuShiljuulekh(khuselt);
  // The success message is checked only after the overlay has gone.
  await overlayGone();
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith('Хүсэлт амжилттай илгээлээ', '', 'amjilttai');
  expect(stopOf(customer)).toBeUndefined();
});
