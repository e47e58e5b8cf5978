import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GazriinZurag } from '#/platform/gazriinZurag';
import { asuuya } from '#/platform/sanuulga';
import { uildelKhiiye } from '#/server_client/khariu';
import { tuluvUgukh } from '#/server_client/tuluv';
import KhariltsagchiinTsegBatlakh from '.';
import { ekhniiSongolt } from './durem';

jest.mock('#/platform/gazriinZurag', () => ({ GazriinZurag: jest.fn(() => null) }));
jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn() }));
jest.mock('#/server_client/khariu', () => ({
  ...jest.requireActual('#/server_client/khariu'),
  uildelKhiiye: jest.fn(),
}));
jest.mock('#/server_client/khudulguun');

const TSEG = { latitude: 47.9, longitude: 106.9 };
const zurag = () => jest.mocked(GazriinZurag).mock.lastCall?.[0];

it('a point moved by a swipe goes back to the stored one when the user does not mean it', async () => {
  const songolt = ekhniiSongolt(TSEG);
  songolt.garaguud[0] = { khoch: 'davaa', songogdson: true, khariutsakhKht: { Khoch: 'A1', Ner: 'Бат' } };
  tuluvUgukh({
    zakhialgiinDelgerengui_damjuulakhUtga: {
      khargalzakhMedeelel: { khoch: 'K1', ner: 'Мандах', urgurug: '47.9', urtrag: '106.9' },
      garchig: 'Харилцагчийн цэг батлах',
      songolt,
    },
  });
  render(<KhariltsagchiinTsegBatlakh />);
  await act(async () => {});
  const khadgalakh = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Хадгалах' })));

  const ekhlel = zurag()?.muj;
  act(() => zurag()?.khudulsun?.({ latitude: 47.91, longitude: 106.9 }));
  jest.mocked(asuuya).mockResolvedValueOnce(false);
  await khadgalakh();
  expect(uildelKhiiye).not.toHaveBeenCalled();
  // The map has another record, so it goes there.
  expect(zurag()?.muj).toEqual(ekhlel);
  expect(zurag()?.muj).not.toBe(ekhlel);

  await khadgalakh();
  expect(asuuya).toHaveBeenCalledTimes(1);
  expect(jest.mocked(uildelKhiiye).mock.lastCall?.[1]).toMatchObject({
    urgurug: 47.9,
    tokhirgoo: { davaa: 'A1:Бат' },
  });
});
