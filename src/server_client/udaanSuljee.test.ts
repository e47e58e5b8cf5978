import { AxiosError } from 'axios';
import { khuleekhKhugatsaa } from './udaanSuljee';

it('gives the next request twice the time after a time-out, until an answer is quick again', async () => {
  jest.useFakeTimers();
  const khuleej = khuleekhKhugatsaa(1000, 4000);
  const khugatsaanuud: number[] = [];
  const asuukh = (ungursun: number, aldaa?: string) =>
    khuleej(async (khugatsaa) => {
      khugatsaanuud.push(khugatsaa);
      jest.advanceTimersByTime(ungursun);
      if (aldaa) throw new AxiosError('', aldaa);
    }).catch(() => {});
  await asuukh(1000, 'ECONNABORTED');
  // A phone's time-out; then a connection that is lost at once.
  await asuukh(2000, 'ERR_NETWORK');
  await asuukh(10, 'ERR_NETWORK');
  await asuukh(4000, 'ECONNABORTED');
  await asuukh(3000);
  await asuukh(500);
  await asuukh(500);
  expect(khugatsaanuud).toEqual([1000, 2000, 4000, 4000, 4000, 4000, 1000]);
  jest.useRealTimers();
});
