/*
 * Runs the cancelling functions against a practice server, then checks the bodies it accepted, the
 * screens opened and the callbacks called. The functions return nothing to await, so each test
 * waits for the overlay to go before it reads those records. Queued answers play refusals and
 * failures; once they are used up, the practice server answers by itself.
 */
import { sergeejButsakh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { addDocument } from '../../../../../practice/data/documents';
import {
  barimtUstgakh,
  tugeegcheesAguulakhDakhinShalguulakhUstgakh,
  tuluvluguutBusZakhialgaUstgakh_bts,
  tuluvluguutBusZakhialgiinUgugdul,
} from './barimtTsutslakh';

jest.mock('#/server_client/khudulguun', () => ({ sergeejButsakh: jest.fn() }));

const sonorduulgaKharuulakh = jest.fn();
const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('BorluulaltiinManager');
  for (const code of ['B1', 'B2'])
    addDocument({ code, type: '', queue: 'zakhialgiinToo', maker: 'kht', lines: [] });
  tuluvUgukh({ sonorduulgaKharuulakh, zochilsonKhariltsagch: { Khoch: '1', Ner: 'Мандах' } });
});

const BARIMT = { barimtiinKhoch: 'B1', ursgaliinTulkhuur: 'U1' };
const opened = () => jest.mocked(sergeejButsakh).mock.calls.map(([zam]) => [zam]);

// '/x' is taken as the return page, while '' is falsy and falls back to the customer list. The
// last column is the customer's mark: 3, or still unset.
test.each([
  ['order marks its customer', '/x', '/x', tsesniiKhoch.ZAKHIALGA_AVAKH, 3],
  [
    'return request leaves his order as it is',
    '',
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinJagsaalt_KHT_TUG',
    tsesniiKhoch.BUTSAALTIIN_KHUSELT,
    undefined,
  ],
])('a cancelled %s; return page "%s"', async (_, butsakhKhuudas, zam, songogdsonTsesniiNer, tuluv) => {
  // Has to precede the call: `barimtUstgakh` tells an order from a return when it is called, not
  // when the answer comes.
  tuluvUgukh({ songogdsonTsesniiNer });
  barimtUstgakh(BARIMT, { butsakhKhuudas });
  await overlayGone();
  expect(practice.accepted('zmstg/fex/khtztsuya')).toEqual([{ BarimtiinKhoch: 'B1' }]);
  expect(tuluvAvya().zochilsonKhariltsagch?.ZakhialgaAvsanEsekh).toBe(tuluv);
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith('Амжилттай цуцлагдлаа', '', 'amjilttai');
  expect(opened()).toEqual([[zam]]);
});

test('unplanned orders are cancelled by their quoted codes; the caller is freed by every answer', async () => {
  const ugugdul = tuluvluguutBusZakhialgiinUgugdul([
    BARIMT,
    { barimtiinKhoch: 'B2', ursgaliinTulkhuur: 'U2' },
  ]);
  const [daraakhUildel, setSongogdson, setAchaallajBaina] = [jest.fn(), jest.fn(), jest.fn()];
  const cancel = async () => {
    tuluvluguutBusZakhialgaUstgakh_bts(ugugdul, null, daraakhUildel, setSongogdson, setAchaallajBaina);
    await overlayGone();
  };
  // The first refuses but still counts as an answer, so the selection is emptied and the busy flag
  // dropped. The second is a failure, which does neither, so the count below stays at 1.
  practice.answerNext(
    'zmstg/fex/khttbztsya',
    { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } },
    { status: 500, json: { aldaa: 'Захиалга ачигдсан байна' } },
  );
  await cancel();
  expect(setSongogdson).toHaveBeenCalledWith([]);
  expect(setAchaallajBaina).toHaveBeenCalledWith(false);
  await cancel();
  expect(setSongogdson).toHaveBeenCalledTimes(1);
  expect(daraakhUildel).not.toHaveBeenCalled();

  // With null params a success calls `daraakhUildel` and opens no screen.
  await cancel();
  expect(practice.accepted('zmstg/fex/khttbztsya').at(-1)).toEqual({
    barimtiinKhochuud: "'B1','B2'",
    ursgaliinKhochuud: "'U1','U2'",
  });
  expect(daraakhUildel).toHaveBeenCalledWith('Amjilttai');
  expect(opened()).toEqual([]);
});

test('a refused movement stays, a cancelled one leads to the queue', async () => {
  practice.answerNext('bts_tugeegcheesAguulakhiinKhudulguunUstgaya', { json: {} });
  tugeegcheesAguulakhDakhinShalguulakhUstgakh(BARIMT, null);
  await overlayGone();
  expect(opened()).toEqual([]);
  // Null params do navigate here: `butsakh` reads them as empty and takes its default page.
  tugeegcheesAguulakhDakhinShalguulakhUstgakh(BARIMT, null);
  await overlayGone();
  expect(practice.accepted('bts_tugeegcheesAguulakhiinKhudulguunUstgaya').at(-1)).toEqual({
    barimtiinKhoch: 'B1',
  });
  expect(opened()).toEqual([['/danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud']]);
});
