import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { type BairshliinUgugdul, bairshilUnshikh } from '#/platform/bairshil';
import { GazriinZurag } from '#/platform/gazriinZurag';
import { tuluvUgukh } from '#/server_client/tuluv';
import { GazriinZurag_TsegSongokh } from './gazriinZurag';
import { GazriinZuragTsonkh, GazriinZuragTsonkhniiAjillagaa } from './gazriinZuragTsonkh';

jest.mock('#/platform/bairshil', () => ({ bairshilUnshikh: jest.fn(() => Promise.reject({ message: '' })) }));
jest.mock('#/platform/tukhuurumj', () => ({ tukhuurumj: { emulatorEsekh: false } }));
jest.mock('#/platform/gazriinZurag', () => ({ GazriinZurag: jest.fn(() => null) }));

const zurag = () => jest.mocked(GazriinZurag).mock.lastCall?.[0];
const BAIRSHIL = { lat: 47.9, lon: 106.9 };
const TSEG = { latitude: 47.9, longitude: 106.9 };
const KHUDULSUN = { latitude: 48, longitude: 107 };

beforeEach(() => {
  tuluvUgukh({ miniiBairshil: BAIRSHIL });
  jest.mocked(GazriinZurag).mockClear();
});

it.each<[string, string, typeof TSEG | null]>([
  ['the last position when no new one comes', 'БАЙРШИЛ СОНГОХ', TSEG],
  ['where the map was moved to', 'БАЙРШИЛ СОНГОХ', KHUDULSUN],
  ['nothing on leaving', 'ХААХ', null],
])('a form field gets %s', async (_, tovch, tseg) => {
  const duudlaga: unknown[] = [];
  const talbar = { ner: 'Байршил', khoch: 'bairshil' };
  render(
    <GazriinZuragTsonkhniiAjillagaa
      talbar={talbar}
      showGazriinZuragTsonkh
      setShowGazriinZuragTsonkh={(show) => duudlaga.push(show)}
      utgaUgukh={(...utguud) => duudlaga.push(utguud)}
    />,
  );
  await act(async () => {});
  expect(zurag()?.muj).toMatchObject(TSEG);
  if (tseg === KHUDULSUN) act(() => zurag()?.khudulsun?.(KHUDULSUN));
  fireEvent.press(screen.getByRole('button', { name: tovch }));
  expect(duudlaga).toEqual(tseg ? [[talbar, tseg], false] : [false]);
});

it('a window opened anew offers no point until its own search has found the phone', async () => {
  const oldson: ((bairshil: BairshliinUgugdul) => void)[] = [];
  jest.mocked(bairshilUnshikh).mockImplementation(() => new Promise((resolve) => oldson.push(resolve)));
  const songokh = () => screen.queryByRole('button', { name: 'БАЙРШИЛ СОНГОХ' });
  const irekh = (index: number, coords: typeof TSEG) =>
    act(async () => oldson[index]!({ coords, timestamp: 0 }));
  const avsan = jest.fn();
  const tsonkh = (show: boolean) => (
    <GazriinZuragTsonkh show={show} tsonkhKhaakhFunc={() => {}} urDunKhadgalakhFunc={avsan} />
  );
  render(tsonkh(true));
  expect(songokh()).toBeNull();
  await irekh(0, TSEG);
  fireEvent.press(screen.getByRole('button', { name: 'Миний байршил' }));
  screen.rerender(tsonkh(false));

  screen.rerender(tsonkh(true));
  expect(songokh()).toBeNull();
  await irekh(1, TSEG);
  expect(songokh()).toBeNull();
  await irekh(2, KHUDULSUN);
  fireEvent.press(songokh()!);
  expect(avsan).toHaveBeenCalledWith(KHUDULSUN);
});

it('a late answer leaves the map where a finger has moved it meanwhile', async () => {
  let oldson = (_: BairshliinUgugdul) => {};
  jest.mocked(bairshilUnshikh).mockReturnValueOnce(
    new Promise((resolve) => {
      oldson = resolve;
    }),
  );
  render(<GazriinZurag_TsegSongokh ankhniiBairshil={BAIRSHIL} setDraggableMarker={() => {}} />);
  const tovch = screen.getByRole('button', { name: 'Миний байршил' });
  fireEvent.press(tovch);
  expect(tovch).toBeBusy();
  fireEvent(tovch, 'startShouldSetResponderCapture');
  await act(async () => oldson({ coords: KHUDULSUN, timestamp: 0 }));
  expect(tovch).not.toBeBusy();
  expect(zurag()?.muj).toMatchObject(TSEG);
});

it('leaves the point of a caller with a start of its own alone until the map is moved', async () => {
  const setDraggableMarker = jest.fn();
  render(
    <GazriinZurag_TsegSongokh ankhniiBairshil={{ lat: 0, lon: 0 }} setDraggableMarker={setDraggableMarker} />,
  );
  await act(async () => {});
  expect(zurag()?.muj).toMatchObject({ latitude: 0, longitude: 0 });
  expect(setDraggableMarker).not.toHaveBeenCalled();
  zurag()?.khudulsun?.(KHUDULSUN);
  expect(setDraggableMarker).toHaveBeenCalledWith(KHUDULSUN);
});

it('searches for the phone again after a search that failed', async () => {
  tuluvUgukh({ miniiBairshil: undefined });
  jest.spyOn(Alert, 'alert').mockImplementation();
  jest
    .mocked(bairshilUnshikh)
    .mockRejectedValueOnce({ message: 'No location provider available.' })
    .mockResolvedValueOnce({ coords: TSEG, timestamp: 0 });
  render(<GazriinZurag_TsegSongokh setDraggableMarker={() => {}} />);
  screen.getByText('Байршил хайж байна');
  await screen.findByText('Байршил тогтоогдсонгүй!');
  fireEvent.press(screen.getByRole('button', { name: 'Миний байршил' }));
  await waitFor(() => expect(zurag()?.muj).toBeDefined());
});
