/*
 * Opens the registration form with data that was sent back and presses save, then checks which
 * photo path goes to the server. The form renders for real, while signing in and the requests run
 * through the practice server.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { practiceForClient } from '#/server_client/testPractice';
import ShineKhariltsagchBurtgekh from '.';

jest.mock('#/server_client/khudulguun');
const practice = practiceForClient();

const ZURGIIN_ZAM = 'baraa/box/1.png';
/** Sent back, and tapped in the queue before its photo was there. */
const BURTGEL = {
  ner: 'Мандах',
  burtgeliinDugaar: '9123456',
  turliinKhoch: '03',
  turliinNer: 'Зоогийн газар',
  urtrag: 106.9,
  urgurug: 47.9,
  khurgeltiinKhayag: '3-р хороо',
  utas: '99112233',
  talbainKhemjee: '15-60 m2',
  kassinToo: '1',
  borluulaltiinKhelber: 1,
  baiguulamjiinTurul: 'Өөрийн барилга',
  alkocholZardagEsekh: 0,
  gadaaMashiniiZogsooliinToo: 'Байхгүй',
  zurgiinZam: ZURGIIN_ZAM,
  zurag: null,
} as const;

// The second value decides whether the delete button is pressed, the third is the path expected in
// the request.
test.each([
  ['is kept', false, ZURGIIN_ZAM],
  ['is named no longer once it is deleted', true, null],
])('the photo of a registration is shown, and %s', async (_, ustgakhEsekh, zurgiinZam) => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  render(
    <ShineKhariltsagchBurtgekh route={{ key: '1', params: { zasvariinGorimUgugdul: { ...BURTGEL } } }} />,
  );
  expect(await screen.findByLabelText('Авсан зураг')).toBeTruthy();
  if (ustgakhEsekh) fireEvent.press(screen.getByLabelText('Зураг устгах'));
  await act(async () => fireEvent.press(screen.getByText('Хадгалах')));
  // The match is on an array, so exactly one request must have been accepted. After a deletion
  // zurgiinZam has to arrive as null; a request that left the field out would fail here.
  await waitFor(() => expect(practice.accepted('zmstg/fex/sbkhmkhya')).toMatchObject([{ zurgiinZam }]));
});
