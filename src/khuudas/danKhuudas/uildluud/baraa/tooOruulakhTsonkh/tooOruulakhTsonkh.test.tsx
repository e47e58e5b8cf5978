/*
 * Checks the quantity dialog twice over: rendered, with typing and taps, and through the rule
 * functions of `durem` called directly. `neekh` renders the dialog with callbacks that only
 * record, so a test sees what the caller is told and in which order, while the dialog itself stays
 * mounted. The operation and the user's group live in shared state that `beforeEach` sets back; a
 * test that needs other values has to set them before it renders or calls a rule. Server answers
 * are queued one at a time, just before the step that asks for them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Baraa, TuruliinKhoch } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { testKhariu } from '#/server_client/testKhariu';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh, Khariltsagch } from '#/server_client/turul';
import { TooOruulakhTsonkh, type TooOruulakhTsonkhProps } from '.';
import { doodTooOlokh, ekhniiTooOlokh, tatgalzakhShaltgaan } from './durem';

const server = testKhariu();
const sonorduulga = jest.fn();

/**
 * Sets both values together because `doodTooOlokh` looks at the group and the operation to choose
 * its figure.
 */
const ajillakh = (buleg: Buleg, songogdsonTsesniiNer: TsesniiNer) =>
  tuluvUgukh({ songogdsonTsesniiNer, khandakhErkh: { buleg } as KhandakhErkh });
beforeEach(() => {
  // Drops recorded calls but not answers queued with `mockResolvedValueOnce`, so a test should use
  // up what it queues.
  jest.clearAllMocks();
  ajillakh('BorluulaltiinManager', tsesniiKhoch.SHUUD_BORLUULALT);
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga, zochilsonKhariltsagch: { Khoch: 'K1' } as Khariltsagch });
});

/**
 * The stock of 12 is the limit that the tests type against: 12 passes, 13 does not.
 */
const tarag: Baraa = { baarKodniiKhoch: 'a', baarKodniiNer: 'Тараг', bolomjitUldegdel: 12 };
const talkh: Baraa = { baarKodniiKhoch: 'b', too: 2 };

/** Opens the dialog; answers with what the caller is told, in order. */
function neekh(
  songogdsonBaraa: Baraa,
  jagsaalt: Baraa[] = [talkh],
  busad: Partial<TooOruulakhTsonkhProps> = {},
) {
  // One array for the four callbacks, so their order among each other can be compared. It is
  // returned at once and fills up as the test goes on.
  const daraalal: unknown[][] = [];
  const temdeglekh =
    (ner: string) =>
    (...utguud: unknown[]) => {
      daraalal.push([ner, ...utguud]);
    };
  render(
    <TooOruulakhTsonkh
      dialogKharuulakh
      setdialogKharuulakh={temdeglekh('dialog')}
      tooUurchlukhTurul="baraaniiJagsaalt"
      songogdsonBaraa={songogdsonBaraa}
      setsongogdsonBaraa={temdeglekh('line')}
      nemeltMedeelel={{
        uurchlultteiBaraanuud: jagsaalt,
        setuurchlultteiBaraanuud: temdeglekh('list'),
        khadgalakhFunc: temdeglekh('collect'),
        uurchlultteiBaraanuudDelgerengui: jagsaalt,
      }}
      {...busad}
    />,
  );
  return daraalal;
}

test('a quantity is handed back once: the list without the new goods first, then the line to collect', () => {
  const jagsaalt = [talkh];
  const daraalal = neekh(tarag, jagsaalt, { songogdsonBaraaniiZurgiinMedeelel: 'PNG' });
  const oruulga = screen.getByDisplayValue('0');
  // 13 is over the stock of 12, so the notice is shown and the field keeps its 0.
  fireEvent.changeText(oruulga, '13');
  expect(sonorduulga.mock.calls).toEqual([['Анхаар', 'Барааны үлдэгдэл хүрэхгүй байна!']]);
  fireEvent.changeText(oruulga, '-1');
  fireEvent.changeText(oruulga, '12');
  // Saves without a wait, since goods with no recommendation skip the `await` in `khadgalakh`. The
  // tap on `Хаах` that follows calls it again and has to add nothing to the record.
  fireEvent(oruulga, 'endEditing', { nativeEvent: { text: '12' } });
  fireEvent.press(screen.getByLabelText('Хаах'));
  const mur = { ...tarag, too: '12', zurag: 'PNG' };
  // `tarag` is not among the caller's lines, so the list comes back with `talkh` alone. The line
  // holds the quantity as the text '12', while the collector also gets it as the number 12.
  expect(daraalal).toEqual([
    ['dialog', false],
    ['list', [talkh]],
    ['collect', { ...mur, toolsonEsekh: 0 }, 12],
    ['line', null],
  ]);
  // The caller's own array must not be written to; the dialog hands over a new one.
  expect(jagsaalt).toEqual([talkh]);
});

/**
 * The asynchronous `act` lets `sanalBatlakh` and the rest of the save finish before the test looks
 * at the result.
 */
const darakhKhadgalakh = () => act(async () => fireEvent.press(screen.getByText('Хадгалах')));

test('a recommended order is locked until the customer’s stock is counted and answered', async () => {
  ajillakh('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH);
  const sanaltai = { ...tarag, sanalBolgokhEsekh: 2 };
  const daraalal = neekh(sanaltai);
  const tugjee = () => screen.queryByText('Эхлээд үлдэгдэл оруулна уу!');
  const uldegdel = screen.getByLabelText('Харилцагчийн үлдэгдэл');
  const toolokh = async (text: string) => {
    fireEvent.changeText(uldegdel, text);
    await act(async () => {
      fireEvent(uldegdel, 'endEditing', { nativeEvent: { text } });
    });
  };
  // With a recommendation the dialog gets no `gadnaDarakh`, so it can't be closed by a tap beside
  // it.
  expect([tugjee(), screen.queryByLabelText('Хаах')]).toEqual([expect.anything(), null]);
  // With no stock typed, a tap on the prompt must not send a request.
  fireEvent.press(tugjee()!);
  expect(server).not.toHaveBeenCalled();

  // The answer for 4 comes when 5 is on the screen.
  let oroitoj: (khariu: unknown) => void = () => {};
  server.mockImplementationOnce(() => new Promise((resolve) => (oroitoj = resolve)));
  await toolokh('4');
  // The request for 5 fails, and then the held answer for 4 arrives. Its 99 belongs to a stock no
  // longer on the screen, so it must not be shown or unlock the quantity.
  server.mockRejectedValueOnce(new Error('x'));
  await toolokh('5');
  await act(async () => oroitoj({ sanalBolgokhToo: 99 }));
  expect([tugjee(), screen.queryByText('99')]).toEqual([expect.anything(), null]);

  server.mockResolvedValueOnce({ sanalBolgokhToo: 8, suuliinBorluulaltiinOgnoo: null });
  // After a failure a tap on the prompt asks again for the 5 still in the field.
  await act(async () => {
    fireEvent.press(tugjee()!);
  });
  expect(server.mock.lastCall).toEqual([
    'bts_sanalBolgokhTooAvya',
    { baarKodniiKhoch: 'a', khariltsagchiinKhoch: 'K1', toolsonToo: '5' },
  ]);
  expect([tugjee(), screen.queryByText('8'), screen.queryByText(/Сүүлд/)]).toEqual([
    null,
    expect.anything(),
    null,
  ]);
  fireEvent.changeText(screen.getByLabelText('Захиалах тоо'), '7');
  fireEvent.press(screen.getByText('Хадгалах'));
  // The line carries the recommendation of 8 and the stock of 5 it was made for, beside the 7
  // really ordered.
  const sanal = { sanalBolgosonToo: 8, tukhainUyeiinUldegdel: 5, toolsonEsekh: 1 };
  expect(daraalal.find(([ner]) => ner === 'collect')).toEqual(['collect', expect.objectContaining(sanal), 7]);

  // What was stored opens it at once; "Хаах" hands nothing back.
  screen.unmount();
  // The stored line is found in both lists: it gives the quantity 7 to start from and the earlier
  // recommendation.
  const dakhin = neekh(sanaltai, [{ ...sanaltai, ...sanal, too: 7 }]);
  expect(tugjee()).toBeNull();
  fireEvent.changeText(screen.getByDisplayValue('7'), '9');
  fireEvent.press(screen.getByText('Хаах'));
  expect(dakhin).toEqual([
    ['dialog', false],
    ['line', null],
  ]);

  // A stock corrected just before saving: without its recommendation the window stays, with it the save goes on.
  screen.unmount();
  const zassan = neekh(sanaltai, [{ ...sanaltai, ...sanal, too: 7 }]);
  // Typing is not ended here, so the recommendation for 40 is only asked for by the save.
  fireEvent.changeText(screen.getByLabelText('Харилцагчийн үлдэгдэл'), '40');
  server.mockRejectedValueOnce(new Error('x'));
  await darakhKhadgalakh();
  // The failed save must also release the `duussan` guard, or the second press would do nothing.
  expect(zassan).toEqual([]);
  server.mockResolvedValueOnce({ sanalBolgokhToo: 3 });
  await darakhKhadgalakh();
  expect(zassan.find(([ner]) => ner === 'collect')?.[1]).toMatchObject({
    sanalBolgosonToo: 3,
    tukhainUyeiinUldegdel: 40,
  });

  // Nothing is ordered yet: the recommendation is shown, and the quantity can be typed.
  screen.unmount();
  const shine = neekh(sanaltai);
  fireEvent.changeText(screen.getByLabelText('Харилцагчийн үлдэгдэл'), '2');
  server.mockResolvedValueOnce({ sanalBolgokhToo: 6 });
  // The first press only fetches the recommendation and unlocks the field; the second one saves.
  await darakhKhadgalakh();
  expect(shine).toEqual([]);
  expect(screen.getByText('6')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Захиалах тоо'), '6');
  await darakhKhadgalakh();
  expect(shine.find(([ner]) => ner === 'collect')?.[2]).toBe(6);
});

// 13 is asked of a stock of 12. The first row meets no exemption and is refused; each later row
// changes one condition that lifts the limit. An `undefined` operation falls back to the direct
// sale.
test.each<[string, boolean, Partial<Baraa>, TsesniiNer?, AjillakhGorim?]>([
  ['a new document', false, {}],
  ['an edited one', true, {}, undefined, 'zasakh'],
  ['other receipts', true, {}, tsesniiKhoch.BUSAD_ORLOGO],
  ['a return to the van', true, {}, tsesniiKhoch.BUTSAALT_AVAKH_AMTUG],
  ['a manufactured product', true, { turliinKhoch: 'Uildverledeg_buteegdekhuun' }],
])(
  'more than the stock: %s: %p',
  (_, avakhEsekh, talbaruud, uildel = tsesniiKhoch.SHUUD_BORLUULALT, ajillakhGorim = 'kheviin') => {
    tuluvUgukh({ songogdsonTsesniiNer: uildel });
    const orchin = {
      tooUurchlukhTurul: 'baraaniiJagsaalt',
      songogdsonBaraa: { ...tarag, ...talbaruud },
      uurchlultteiBaraanuud: [],
      ajillakhGorim,
    } as const;
    expect(tatgalzakhShaltgaan(orchin, 13) === null).toBe(avakhEsekh);
  },
);

// The numbers are the limit and the starting quantity. The quantity fields below differ from each
// other, so reading the wrong one changes a result: the van sale starts from `too`, 6, and not
// from `gargasanToo`, 5.
test.each<[TuruliinKhoch, string, number, number]>([
  ['ShiljuuljAvakh', 'Авах тоо', 10, 4],
  ['ShiljuuljUgukh', 'Шилжүүлэх тоо', 12, 5],
  ['mashiniiBorluulalt', 'Гаргах тоо', 11, 6],
  ['ShuudBorluulaltiinToo', 'Гаргах тоо', 11, 5],
])('%s is limited by its plan', (turuliinKhoch, garchig, khyazgaar, ekhniiToo) => {
  const songogdsonBaraa: Baraa = {
    ...tarag,
    savlagaaniiKhoch: 'H',
    avakhToo: 10,
    gargakhToo: 11,
    ankhniiGargasanToo: 12,
    avsanToo: 4,
    gargasanToo: 5,
    too: 6,
  };
  const orchin = {
    tooUurchlukhTurul: 'shiidverlekhBaraaniiJagsaalt',
    songogdsonBaraa,
    // Another package of the goods is another line where lines stand for packages.
    uurchlultteiBaraanuud:
      turuliinKhoch === 'ShiljuuljUgukh'
        ? [{ ...songogdsonBaraa, savlagaaniiKhoch: 'B', gargasanToo: 1 }]
        : [],
    turuliinKhoch,
  } as const;
  expect(doodTooOlokh(orchin)).toEqual({ garchig, too: khyazgaar });
  expect(ekhniiTooOlokh(orchin)).toBe(ekhniiToo);
  // The plan itself may be reached but not passed. For `ShiljuuljAvakh` 11 is refused although the
  // stock is 12, as only the plan of 10 counts here.
  expect(tatgalzakhShaltgaan(orchin, khyazgaar)).toBeNull();
  expect(tatgalzakhShaltgaan(orchin, khyazgaar + 1)).toBe(
    `Барааны тоо хэмжээ ${khyazgaar} -с хэтэрч болохгүй!`,
  );
});
