/*
 * Renders the bundle list against a practice server and follows one user through it: the first
 * request, a change of the stock filter, and the opening of a bundle. Requests are judged by what
 * the server received, navigation by the calls to a mocked neekh.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { neekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya } from '#/server_client/tuluv';
import BagtsiinJagsaalt from './bagtsiinJagsaalt';

// A plain useEffect stands in for the focus effect, so the screen renders without a navigation
// container.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));
jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

const practice = practiceForClient();
/**
 * Narrows each goods request to three fields, so that the expectations hold whatever else the body
 * carries.
 */
const asked = () =>
  practice.received
    .filter(({ path }) => path === 'zmstg/fex/tnkhbjkha')
    .map(({ body }) => {
      const { uldegdelguiBaraaAvakhEsekh, khuudasniiDugaar, baraaniiTurul } = body as Record<string, unknown>;
      return [uldegdelguiBaraaAvakhEsekh, khuudasniiDugaar, baraaniiTurul];
    });

it('bundles are filtered by stock, and one is opened for its operation', async () => {
  practice.signInAs('BorluulaltiinManager');
  render(<BagtsiinJagsaalt route={{ key: 'a', params: undefined }} />);
  expect(await screen.findByText(/^Багц 1:/)).toBeTruthy();
  expect(asked().at(-1)).toEqual([2, 0, 'Bagts_baraa']);

  await act(async () => fireEvent.press(screen.getByText('Үлдэгдэлгүй')));
  // Waits for the old rows to go before looking for new ones, since the filtered answer comes
  // later.
  await waitFor(() => expect(screen.queryByText(/^Багц 1:/)).toBeNull());
  expect(await screen.findByText(/^Багц 4:/)).toBeTruthy();
  expect(asked().at(-1)).toEqual([1, 0, 'Bagts_baraa']);

  // The operation's name must be in the shared state as well as the bundle in the params.
  fireEvent.press(screen.getByText(/^Багц 4:/));
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('Багц барааны жагсаалт');
  expect(neekh).toHaveBeenCalledWith('/danKhuudas/uildluud/bagts/bagtsiinMedeelel', {
    songogdsonBagts: expect.objectContaining({ bolomjitUldegdel: 0 }),
  });
});
