import axios, { AxiosError } from 'axios';
import { axiosaarIlgeekh, KHOLBOLTGUI, type KhuseltiinSongolt } from './damjuulalt';

afterEach(() => jest.restoreAllMocks());

test.each<[duration: number, options: KhuseltiinSongolt, heard: string]>([
  [29_999, null, KHOLBOLTGUI.tailbar],
  [30_000, null, 'Сервер 30 секундийн дотор хариу өгсөнгүй!'],
  [30_000, { responseType: 'arraybuffer' }, KHOLBOLTGUI.tailbar],
  [5000, { timeout: 5000 }, 'Сервер 5 секундийн дотор хариу өгсөнгүй!'],
])('a phone calls a time-out a lost connection: after %i ms with %j', async (duration, songolt, tailbar) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  jest.spyOn(axios, 'request').mockImplementation(async () => {
    clock.mockReturnValue(duration);
    throw new AxiosError('Network Error', 'ERR_NETWORK');
  });
  expect(await axiosaarIlgeekh({ zam: 'zmstg/x', songolt })).toEqual({ tailbar, khariugui: true });
});
