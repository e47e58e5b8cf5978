/*
 * Follows two rows through the picture store on a fake clock. Row a leaves after 200 ms and is
 * never fetched; row b stays its 300 ms and gets its picture.
 */
import { zuragAvya } from '#/server_client/zurag';
import { zurguudUusgekh } from './zurguud';

jest.mock('#/server_client/zurag');

it('gives rows that fly by no picture, and those that stay one', () => {
  jest.useFakeTimers();
  jest.mocked(zuragAvya).mockImplementation(async (zam, khariu) => khariu(zam, 'PNG', undefined as never));
  const zurguud = zurguudUusgekh(true);
  const irsen = jest.fn();
  zurguud.khudulsun();
  const odson = zurguud.murKharagdlaa({}, 'a.png', irsen);
  jest.advanceTimersByTime(200);
  odson();
  zurguud.murKharagdlaa({}, 'b.png', irsen);
  jest.advanceTimersByTime(299);
  expect(zuragAvya).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(irsen.mock.calls).toEqual([['PNG']]);
  // The picture is stored, yet a moving list shows none until 500 ms have passed.
  zurguud.khudulsun();
  expect(zurguud.baigaa('b.png')).toBeNull();

  jest.advanceTimersByTime(500);
  expect(zurguud.baigaa('b.png')).toBe('PNG');
  // At rest the wait is 50 ms, and the stored picture is handed over without a second fetch.
  zurguud.murKharagdlaa({}, 'b.png', irsen);
  jest.advanceTimersByTime(50);
  expect(irsen).toHaveBeenCalledTimes(2);
  expect(zuragAvya).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
