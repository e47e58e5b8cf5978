import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { asuuya } from '#/platform/sanuulga';
import { butsakh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { runs } from '../../../../practice/data/workshop';
import AjilbarOruulakh from './ajilbar_Oruulakh';
import GuitsetgelShiljvvlekh from './guitsetgel_Shiljuulekh';
import GuitsetgeliinJagsaaltKharakh from './guitsetgelOruulakh';
import TEMKhuseltUusgekh from './tem_khuseltUusgekh';
import TEMZartsuulalt from './tem_zartsuulalt';
import { udriinKhuselt, unuudurSongokh } from './udruud';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));
jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));
jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn(async () => false) }));

const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Master');
});

const onSaruud = unuudurSongokh();
const khuudasSergeekh = jest.fn();
const songosonBarimt = {
  baarKodniiKhoch: '2100101',
  baarKodniiNer: 'Атар талх',
  masteriinKhoch: 'master',
  ...udriinKhuselt(onSaruud),
};
const route = <P,>(params: P) => ({ route: { key: '', params } });

test.each<[field: RegExp, open: () => ReactElement, takenBack?: [asked: number, left: number]]>([
  [
    /^Найрлагын тоо/,
    () => (
      <TEMZartsuulalt
        {...route({ khuudasSergeekh, songosonBarimt, onSaruud, guitsetgelState: { shineMurEsekh: false } })}
      />
    ),
    // The server has recomputed the record by then.
    [2, 1],
  ],
  [
    /^Тоо: О.Ганбат/,
    () => (
      <AjilbarOruulakh
        {...route({ khuudasSergeekh, songosonUgugdul: { khoch: runs().at(-1)!.code, tushaakhToo: 60 } })}
      />
    ),
  ],
  [/^Захиалах хэмжээ: Давс/, () => <TEMKhuseltUusgekh />],
  [/^Шилжүүлэх тоо хэмжээ: Атар/, () => <GuitsetgelShiljvvlekh {...route({ khuudasSergeekh, onSaruud })} />],
])('%s: leaving asks about what is typed, and only then', async (field, open, takenBack = [1, 2]) => {
  render(open());
  await screen.findByLabelText(field);
  await act(overlayGone);
  const back = () => act(async () => fireEvent.press(screen.getByLabelText('Буцах')));
  await back();
  expect([asuuya, butsakh].map((each) => jest.mocked(each).mock.calls.length)).toEqual([0, 1]);
  const sent = screen.getByLabelText(field).props.value;
  fireEvent.changeText(screen.getByLabelText(field), '5');
  await back();
  expect([asuuya, butsakh].map((each) => jest.mocked(each).mock.calls.length)).toEqual([1, 1]);
  fireEvent.changeText(screen.getByLabelText(field), sent);
  await back();
  expect([asuuya, butsakh].map((each) => jest.mocked(each).mock.calls.length)).toEqual(takenBack);
});

test.each([
  ['its number', 'Н-0001'],
  ['its product where it has none', null],
])('the bin asks for the run by %s, and the home hears of a deletion', async (_, batchNumber) => {
  Object.assign(runs().at(-1)!, { batchNumber });
  render(<GuitsetgeliinJagsaaltKharakh {...route({ khuudasSergeekh, songosonBarimt, onSaruud })} />);
  const bin = await screen.findByLabelText('Устгах');
  await act(async () => fireEvent.press(bin));
  expect(asuuya).toHaveBeenCalledWith('Анхаар', expect.stringContaining(`"${batchNumber ?? 'Атар талх'}"`));
  expect(practice.accepted('mip_master_GuitsetgelUstgaya')).toEqual([]);

  jest.mocked(asuuya).mockResolvedValueOnce(true);
  fireEvent.press(bin);
  await waitFor(() => expect(screen.queryByLabelText('Устгах')).toBeNull());
  expect(khuudasSergeekh).toHaveBeenCalledTimes(1);
});
