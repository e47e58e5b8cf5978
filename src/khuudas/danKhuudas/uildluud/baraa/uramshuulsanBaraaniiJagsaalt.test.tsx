/*
 * Renders the list of promotion goods for a signed-in representative who is taking an order, and
 * looks at the amounts, the texts and the page opened at the end. Navigation is mocked, while the
 * goods come through the practice client.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import UramshuulsanBaraaniiJagsaalt from './uramshuulsanBaraaniiJagsaalt';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));
// Outside a navigator there is no focus event, so the focus callbacks run as plain effects on
// mount.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));

const practice = practiceForClient();

// The goods come to 2 × 2000 = 4000, and the price of -1 adds nothing for its 5 pieces. The money
// is a hair under 4000 and has to be rounded before the comparison, or the choice would be
// refused.
test('an edited order starts with the goods picked for its money when it was made', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
  const dungiinUramshuulal = {
    khoch: 'D',
    // All of it is spent: a percentage of the document, as the server works it out.
    uramshuulliinDun: 3999.9999999999995,
    olgolt: [
      { baarKodniiKhoch: '15', negjUne: 2000, too: 2 },
      { baarKodniiKhoch: '16', negjUne: -1, too: 5 },
    ],
  };
  render(<UramshuulsanBaraaniiJagsaalt route={{ key: '1', params: { dungiinUramshuulal } }} />);
  // Twice, because the money to spend and the amount picked read the same.
  expect(await screen.findAllByText('4,000₮')).toHaveLength(2);
  await act(async () => fireEvent.press(screen.getByText('СОНГОХ')));
  expect(neekh).toHaveBeenCalledWith(APPZAM.UILDLUUD.BurtgelKhadgalakh, {
    uramshuulal_damjuulakhUtga: { tsugluulsanBaraa_uramshuulal: dungiinUramshuulal.olgolt },
  });
});

// The two empty texts differ only by whether something was searched for, so the search has to be
// submitted and not just typed.
test('a search that finds nothing does not end the promotion', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
  const dungiinUramshuulal = { khoch: 'D', uramshuulliinDun: 4000, olgolt: null };
  render(<UramshuulsanBaraaniiJagsaalt route={{ key: '1', params: { dungiinUramshuulal } }} />);
  const search = screen.getByPlaceholderText('Бараа хайх');
  // The first goods have to come before.
  await waitFor(() => expect(search.props.editable).toBe(true));
  fireEvent(search, 'submitEditing', { nativeEvent: { text: 'ъъ' } });
  expect(await screen.findByText('Бараа олдсонгүй')).toBeTruthy();
  expect(screen.queryByText('урамшуулал хэрэгжих боломжгүй!')).toBeNull();
});
