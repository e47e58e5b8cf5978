/*
 * Drives the photo slot and the small picture by their accessibility labels, and checks what
 * reaches the owner and the navigation. No camera screen opens, since `neekh` is mocked; a test
 * plays the camera itself by calling the callback found in the params of the latest `neekh` call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { ZuragAvakhKharuulakhZagvar, ZuragKharuulakhZagvar } from './zurag';

jest.mock('./icon', () => ({ Icon: () => null }));
jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

const ZURAG = { uri: 'file:///1.jpg', width: 3000, height: 4000 };
const setZurgiinMedeelel = jest.fn();
/**
 * `getByLabelText` throws when the label is missing, so each press also checks that the button is
 * there.
 */
const darakh = (ner: string) => fireEvent.press(screen.getByLabelText(ner));
/**
 * Undefined while the large view is closed.
 */
const tomZurag = () => screen.queryByLabelText('Томруулсан зураг')?.props.source.uri;
/** The params that the latest screen was opened with. */
const params = () => jest.mocked(neekh).mock.lastCall![1] as { zuragDamjuulya: (zurag: object) => void };

// The mocks are shared by the tests; without this, calls of an earlier test would be counted in
// the next.
beforeEach(() => jest.clearAllMocks());

it('a slot keeps the photo of the camera and tells its owner, with its place in the row', () => {
  const kharuulakh = jest.fn();
  render(
    <ZuragAvakhKharuulakhZagvar
      setZurgiinMedeelel={setZurgiinMedeelel}
      index={2}
      setKharuulakh={kharuulakh}
    />,
  );
  darakh('Зураг авах');
  expect(neekh).toHaveBeenCalledWith(APPZAM.DUNDIIN.ZuragAvakh, expect.anything());
  // The callback sets state outside a press, so `act` is needed for the new photo to be drawn
  // before the check.
  act(() => params().zuragDamjuulya(ZURAG));
  expect(screen.getByLabelText('Авсан зураг').props.source.uri).toBe(ZURAG.uri);
  darakh('Зураг устгах');
  expect(screen.queryByLabelText('Авсан зураг')).toBeNull();
  expect(setZurgiinMedeelel.mock.calls).toEqual([
    [ZURAG, 2],
    [null, 2],
  ]);
  // False as the camera opens, true as the photo arrives; the delete adds no call.
  expect(kharuulakh.mock.calls).toEqual([[false], [true]]);
});

it('a slot for viewing only neither takes nor deletes, but opens the photo of its owner large', () => {
  render(
    <ZuragAvakhKharuulakhZagvar
      setZurgiinMedeelel={setZurgiinMedeelel}
      zuragEtseg="AAAA"
      zurgiinErkhKhaakh
    />,
  );
  // The area is still there to press; the handler itself returns early.
  darakh('Зураг авах');
  expect(neekh).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('Зураг устгах')).toBeNull();
  darakh('Зураг томоор харах');
  expect(tomZurag()).toBe('data:image/png;base64,AAAA');
});

it('a small picture opens large; the arrow and the phone’s Back button close it', () => {
  const sonsogch = jest.spyOn(BackHandler, 'addEventListener');
  render(<ZuragKharuulakhZagvar zurag="https://a/1.png" />);
  // The second way calls the Back listener registered last. It is looked up at call time, because
  // the window registers a new one at each opening.
  for (const khaakh of [() => darakh('Буцах'), () => void sonsogch.mock.lastCall![1]()]) {
    darakh('Зураг томоор харах');
    expect(tomZurag()).toBe('https://a/1.png');
    act(khaakh);
    expect(tomZurag()).toBeUndefined();
  }
  screen.rerender(<ZuragKharuulakhZagvar zurag="" />);
  darakh('Зураггүй');
  expect(tomZurag()).toBeUndefined();
});
