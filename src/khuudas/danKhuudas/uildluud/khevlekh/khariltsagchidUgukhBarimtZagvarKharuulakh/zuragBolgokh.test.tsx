/*
 * Presses the send button of the receipt page, first with picture taking that fails and then with
 * two quick taps on one that succeeds. The overlay is read from an instance of its own, which
 * works because the instances share their state.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { firstValueFrom } from 'rxjs';
import { viewPngBolgokh } from '#/platform/pngBolgokh';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import Zurag from '.';

// There is no native view to draw from in a test, so each step sets the outcome itself.
jest.mock('#/platform/pngBolgokh', () => ({ viewPngBolgokh: jest.fn() }));

it('hands the picture over once however often it is tapped; a failure frees the screen', async () => {
  const ilgeekh = jest.fn();
  const params = {
    khevlekhMedeelel: { damjuulakhUtga: { baraanuud: [] } },
    khajuuMedeelel: {
      khariltsagchiinMedeelel: null,
      khevlekhDaraalalKhariu: { khevlekhDaraalal: [], kharuulakhDansnuud: null },
      khtMedeelel: null,
      tugMedeelel: null,
    },
    ilgeekhMedeelel: 'И-мэйл',
    barimtiinZagvarKharuulakhKhaakh: jest.fn(),
    barimtiinZagvarKharuulakhIlgeekh: ilgeekh,
  };
  render(<Zurag route={{ key: '', params }} />);
  const tovch = screen.getByText('Илгээх');
  const achaallaj = () => firstValueFrom(new KhuudasAchaallakhUilchilgee().achaallakh$);

  // Only the first attempt fails. The overlay must come on, go off again, and nothing may be sent.
  jest.mocked(viewPngBolgokh).mockRejectedValueOnce(new Error('no memory'));
  fireEvent.press(tovch);
  expect(await achaallaj()).toBe(true);
  await waitFor(async () => expect(await achaallaj()).toBe(false));
  expect(ilgeekh).not.toHaveBeenCalled();

  jest.mocked(viewPngBolgokh).mockResolvedValue('file:///a.png');
  // The second tap comes while the first is still being worked on, and must not lead to another
  // call.
  fireEvent.press(tovch);
  fireEvent.press(tovch);
  await waitFor(() => expect(ilgeekh).toHaveBeenCalled());
  expect(ilgeekh.mock.calls).toEqual([
    ['file:///a.png', 'И-мэйл', params.khevlekhMedeelel, params.khajuuMedeelel],
  ]);
  // Who sends the picture ends the overlay.
  expect(await achaallaj()).toBe(true);
});
