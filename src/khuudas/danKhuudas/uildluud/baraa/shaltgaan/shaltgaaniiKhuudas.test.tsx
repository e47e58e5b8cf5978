/*
 * Drives the reason screens as a user would and checks what reaches the save callback. `neekh`
 * signs in, fills the shared state, prepares the server's answer and only then renders, since the
 * list is asked for on mounting. The tests then wait for the save button or a notice, type and
 * press by label, and read the calls of the mocks. Navigation is mocked, so closing is seen as a
 * call and the screen stays rendered.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Baraa } from '#/goods_model/turul';
import { asuuya } from '#/platform/sanuulga';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import SanalBolgokhShaltgaan from '../sanalBolgokhToondZuruuteiBaraandShaltgaanSongokh';
import BaraandShaltgaanSongokh from './baraandShaltgaanSongokh';

// Answers no whenever the user is asked something, so an attempt to leave with changes ends on the
// same screen.
jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn(async () => false) }));
jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));

const { SHALTGAAN } = KHOLBOKHZAM.JAGSAALT;
/**
 * Put into the shared state by `neekh`, it catches the title and text of each notice.
 */
const sonorduulga = jest.fn();
const khadgalakh = jest.fn();
const practice = practiceForClient();
// Forgets the calls but keeps the implementations, so `asuuya` goes on answering false.
beforeEach(() => {
  jest.clearAllMocks();
});

/**
 * 10 to deliver and 7 delivered leave 3 to settle; the return test expects the full 7 instead.
 */
const baraa: Baraa = { baarKodniiKhoch: 'B', gargakhToo: 10, gargasanToo: 7, too: 7, sanalBolgosonToo: '10' };
const jagsaalt = [
  { shaltgaan: 'A', too: 0 },
  { shaltgaan: 'B', too: 0 },
];

type Params = Partial<Parameters<typeof BaraandShaltgaanSongokh>[0]['route']['params']>;

/**
 * `params` is spread over the defaults, so a test can swap the goods or bring back the back
 * button. The default answer is the list of two reasons at zero.
 */
function neekh(
  buleg: Buleg,
  tses: string,
  zam: string,
  params: Params = {},
  khariu: { status?: number; json: unknown } = { json: jagsaalt },
) {
  practice.signInAs(buleg);
  tuluvUgukh({ songogdsonTsesniiNer: tses, sonorduulgaKharuulakh: sonorduulga });
  practice.answerNext(zam, khariu);
  const utguud = { songogdsonBaraa: baraa, butsakhTovchgui: true, ...params };
  // This screen takes its save callback under another parameter name; the same mock serves both
  // screens.
  if (zam === SHALTGAAN.SanalBolgokh) {
    const route = { key: '', params: { ...utguud, sanalBolgokhiinShaltgaanKhadgalakh: khadgalakh } };
    return render(<SanalBolgokhShaltgaan route={route} />);
  }
  // The mode stands before the spread and can be replaced by a test; the callback comes after it
  // and can't.
  const route = {
    key: '',
    params: { ajillakhGorim: 'baraaniiShaltgaan' as const, ...utguud, shaltgaanKhadgalakh: khadgalakh },
  };
  return render(<BaraandShaltgaanSongokh route={route} />);
}
/**
 * Finds the field by the label that the row builds from the reason's text.
 */
const bichikh = (shaltgaan: string, too: string) =>
  fireEvent.changeText(screen.getByLabelText(`Тоо: ${shaltgaan}`), too);
const khadgalya = () => fireEvent.press(screen.getByText('Хадгалах'));

test('a shortfall is saved once its reasons add up, and there is no other way out', async () => {
  neekh('AguulakhiinNyarav', '', SHALTGAAN.NYA, { uildliinDaraaButsakh: true });
  expect(screen.getByText('Шийдвэрлэх: 3')).toBeTruthy();
  // As long as there is nothing to save, the user can leave.
  expect(screen.getByLabelText('Буцах')).toBeTruthy();
  await screen.findByText('Хадгалах');
  // The back button goes only now, when there are reasons that could be saved.
  expect(screen.queryByLabelText('Буцах')).toBeNull();

  // 2 of 3 is too little, so the save is refused.
  bichikh('A', '2');
  khadgalya();
  expect(sonorduulga.mock.lastCall).toEqual(['Анхаар', 'Шийдвэрлэх тоотой тэнцүү байх ёстой!']);
  // The double arrow gives B the missing 1. The plus that follows would make 4 and is refused, and
  // the total stays at 3.
  fireEvent.press(screen.getByLabelText('Үлдсэнийг өгөх: B'));
  fireEvent.press(screen.getByLabelText('Нэмэх: B'));
  expect(sonorduulga.mock.lastCall).toEqual(['Анхаар', 'Шийдвэрлэх тооноос хэтэрч болохгүй!']);
  expect(screen.getByText('Хуваарилсан: 3')).toBeTruthy();
  expect(khadgalakh).not.toHaveBeenCalled();
  khadgalya();
  const shaltgaanuud = [
    { shaltgaan: 'A', too: 2 },
    { shaltgaan: 'B', too: 1 },
  ];
  expect(khadgalakh.mock.calls).toEqual([
    [baraa, shaltgaanuud, 'baraaniiShaltgaan', true, undefined, undefined],
  ]);
  expect(butsakh).toHaveBeenCalledTimes(1);
});

test('a return request takes any quantity, or explains the whole one', async () => {
  const butsaalt = [
    'KhudaldaaniiTuluulugch',
    tsesniiKhoch.BUTSAALTIIN_KHUSELT,
    SHALTGAAN.KHT_Butsaalt,
  ] as const;
  // Without a limit neither a figure to settle nor the double arrow appears, and 250 is accepted
  // although the goods hold 7.
  const { unmount } = neekh(...butsaalt, {
    khyazgaargui: true,
    butsakhTovchgui: false,
    garchig: 'Буцаах шалтгаан сонгох',
  });
  await screen.findByText('Буцаах шалтгаан сонгох');
  await screen.findByText('Хадгалах');
  expect([screen.queryByText(/Шийдвэрлэх/), screen.queryByLabelText(/Үлдсэнийг өгөх/)]).toEqual([null, null]);
  bichikh('B', '250');
  // The async `act` lets the awaited question finish. Its answer is no, so the screen stays open
  // and the save below still works. A is missing from the result because it stayed at zero.
  await act(async () => fireEvent.press(screen.getByLabelText('Буцах')));
  expect(asuuya).toHaveBeenCalled();
  expect(butsakh).not.toHaveBeenCalled();
  khadgalya();
  expect(khadgalakh.mock.lastCall).toEqual([
    baraa,
    [{ shaltgaan: 'B', too: 250 }],
    'baraaniiShaltgaan',
    undefined,
    true,
    undefined,
  ]);
  unmount();
  // The same request without `khyazgaargui` has a limit again.
  neekh(...butsaalt);
  expect(screen.getByText('Шийдвэрлэх: 7')).toBeTruthy();
});

// Either way there are no reasons to save, but the user sees a different text.
test.each<[name: string, khariu: { status?: number; json: unknown }]>([
  ['no reasons on the server', { json: [] }],
  ['a failed request', { status: 500, json: { aldaa: 'Алдаа гарлаа' } }],
])('%s: nothing to save, but a way back', async (_, khariu) => {
  const setkharuulakh = jest.fn();
  neekh('Tugeegch', '', SHALTGAAN.TUG, { setkharuulakh_dkh_sb_negdsen: setkharuulakh }, khariu);
  expect(screen.getByLabelText('Уншиж байна')).toBeTruthy();
  if (khariu.status) await screen.findByText(/Уншиж чадсангүй/);
  else await screen.findByText('Шалтгааны экселийг татаж оруулна уу!');
  expect(screen.queryByText('Хадгалах')).toBeNull();
  // The back button is there despite `butsakhTovchgui`, which counts only once there are reasons.
  // Since `asuuya` would answer no, getting out also shows that an unedited screen lets go.
  fireEvent.press(screen.getByLabelText('Буцах'));
  // Leaving awaits a check first, so the callback comes after the press has returned.
  await waitFor(() => expect(setkharuulakh).toHaveBeenCalledWith(true));
  expect(butsakh).toHaveBeenCalled();
});

test('an order off the suggested quantity explains the distance, up or down', async () => {
  const tsugluulsanBaraaLcl = [baraa];
  const params = { tsugluulsanBaraaLcl } as Params;
  neekh('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH, SHALTGAAN.SanalBolgokh, params);
  expect(screen.getByText('Шийдвэрлэх: 3')).toBeTruthy();
  await screen.findByText('Хадгалах');
  bichikh('A', '3');
  khadgalya();
  // This screen hands back the collected goods as the third argument, where the other one gives
  // the mode.
  expect(khadgalakh.mock.calls).toEqual([[baraa, [{ shaltgaan: 'A', too: 3 }], tsugluulsanBaraaLcl]]);
});
