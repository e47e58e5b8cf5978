/*
 * Checks that the camera screen hands over at most one picture and steps back exactly once,
 * whatever the order of presses and answers. The camera is replaced by a component whose captures
 * stay open until a test settles them, which lets a test press buttons in the middle of one.
 * Navigation and alerts are mocks, so the screen stays mounted after leaving and can be pressed
 * again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Alert } from 'react-native';
import type { CameraKharagdats, CameraniiZurag } from '#/platform/camera';
import { butsakh } from '#/server_client/khudulguun';
import ZuragAvakh from './zuragAvakh';

const ZURAG = { uri: 'file:///1.jpg', width: 3000, height: 4000 };
/** The captures under way. */
let avakhuud: { resolve: (zurag: CameraniiZurag) => void; reject: () => void }[];
/**
 * Jest lifts the mock factories above the imports and lets them use outside variables only if the
 * name starts with "mock". The value is read when the hook is called, so a test can change it
 * before drawing the screen.
 */
let mockErkh = 'zuvshuursun';

function MockKharagdats({ ref }: Parameters<typeof CameraKharagdats>[0]) {
  useImperativeHandle(ref, () => ({
    // Each call adds an entry, so a second capture that slipped through would be settled by the
    // loops below and show up as a second picture.
    zuragAvakh: () => new Promise((resolve, reject) => avakhuud.push({ resolve, reject })),
  }));
  return null;
}
jest.mock('#/platform/camera', () => ({
  useCameraniiErkh: () => mockErkh,
  CameraKharagdats: MockKharagdats,
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));

const params = { zuragDamjuulya: jest.fn(), setKharuulakh: jest.fn(), setachaalalDiilekhgui: jest.fn() };
const darakh = (ner: string) => fireEvent.press(screen.getByRole('button', { name: ner }));

beforeEach(() => {
  avakhuud = [];
  jest.clearAllMocks();
  jest.spyOn(Alert, 'alert').mockImplementation();
});
const neekh = () => render(<ZuragAvakh route={{ key: 'a', params }} />);

it('hands over one picture and leaves once, however often it is pressed', async () => {
  neekh();
  // Both presses come before the capture ends, so the second one meets the screen's guard.
  darakh('Зураг авах');
  darakh('Зураг авах');
  await act(async () => {
    for (const { resolve } of avakhuud) resolve(ZURAG);
  });
  // The screen has already left by now; neither another capture nor another step back may follow.
  darakh('Зураг авах');
  darakh('Буцах');
  await act(async () => {
    for (const { resolve } of avakhuud) resolve(ZURAG);
  });
  expect(params.zuragDamjuulya.mock.calls).toEqual([[ZURAG]]);
  expect(params.setKharuulakh.mock.calls).toEqual([[true]]);
  expect(butsakh).toHaveBeenCalledTimes(1);
});

// Leaving is counted at the press on the back button; the late answer must add no picture, no
// alert and no second step back.
it.each(['a picture', 'a failure'])('left during a capture: %s changes nothing more', async (irekh) => {
  neekh();
  darakh('Зураг авах');
  darakh('Буцах');
  await act(async () => {
    if (irekh === 'a picture') avakhuud[0]!.resolve(ZURAG);
    else avakhuud[0]!.reject();
  });
  expect(params.zuragDamjuulya).not.toHaveBeenCalled();
  expect(Alert.alert).not.toHaveBeenCalled();
  expect(butsakh).toHaveBeenCalledTimes(1);
});

it('says when the phone can not take the picture, and leaves', async () => {
  neekh();
  darakh('Зураг авах');
  await act(async () => avakhuud[0]!.reject());
  expect(Alert.alert).toHaveBeenCalledTimes(1);
  expect(params.setachaalalDiilekhgui).toHaveBeenCalledWith(true);
  expect(params.zuragDamjuulya).not.toHaveBeenCalled();
  expect(butsakh).toHaveBeenCalledTimes(1);
});

it('can only be left without the permission', () => {
  // Nothing sets this back, so a test added below has to choose its own value.
  mockErkh = 'tatgalzsan';
  neekh();
  expect(screen.getByText('Камер эрх байхгүй байна')).toBeVisible();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
