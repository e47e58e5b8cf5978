import { act, render, screen } from '@testing-library/react-native';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import KhariltsagchiinJagsaalt from '.';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));
jest.mock('@shopify/flash-list', () => ({ FlashList: jest.requireActual('react-native').FlatList }));
jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

const practice = practiceForClient();

it('the customers around come as soon as the phone has found its position', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ miniiBairshil: undefined });
  render(<KhariltsagchiinJagsaalt route={{ key: 'a', params: undefined }} />);
  expect(await screen.findByText(/^Байршил тогтоогдсонгүй!/)).toBeTruthy();
  await act(async () => tuluvUgukh({ miniiBairshil: { lat: 47.9184, lon: 106.9177 } }));
  expect(await screen.findByText('Туяа мини маркет')).toBeTruthy();
});
