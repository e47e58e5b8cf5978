/*
 * Renders the whole breakdown screen against a mocked server and checks which boxes an expiry band
 * shows. The band starts at 91, so X1, long expired, must stay out while X2 appears.
 */
import { render, screen } from '@testing-library/react-native';
import { testKhariu } from '#/server_client/testKhariu';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import BaraaniiZadargaaBusad from '.';

const server = testKhariu();

test('in an expiry band a package has the boxes of that band alone', async () => {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.SHUUD_BORLUULALT });
  const khairtsag = { khoch: 'K20', ner: 'Хайрцаг', khairtsganDakhiToo: 20, uldegdelKhutlukhEsekh: 1 };
  const ekhniiKhariu = [{ ...khairtsag, tsuvraltaiEsekh: 1, uldegdel: 0 }];
  const tsuvraluud = [
    { savlagaaniiTsuvral: 'X1', duusakhOgnoo: '2000-01-01', uldegdel: 1 },
    { savlagaaniiTsuvral: 'X2', duusakhOgnoo: '2099-01-01', uldegdel: 1 },
  ];
  // The mock hands out its answers in the order of the calls, so this order has to follow that of
  // the screen's requests.
  server
    .mockResolvedValueOnce(ekhniiKhariu)
    .mockResolvedValueOnce([{ ...khairtsag, uldegdel: 7 }])
    .mockResolvedValueOnce(tsuvraluud);
  const params = {
    sergeekh: new Date(),
    ajillakhGorim: 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' as const,
    gorim: 'kheviin' as const,
    damjuulakhUtga: {
      songogdsonBaraa: { baarKodniiKhoch: 'B', savlagaanuud: [khairtsag] },
      mushgult: { ekhlekhKhugatsaa: 91, duusakhKhugatsaa: 99999 },
    },
    setuurchlultteiBaraanuud: jest.fn(),
  };
  render(<BaraaniiZadargaaBusad route={{ key: 'k', params }} />);
  // Waiting for X2 comes first: before the last answer is drawn, the two absence checks would pass
  // without proving anything.
  await screen.findByText('X2');
  expect(screen.queryByText('X1')).toBeNull();
  expect(screen.queryByText('7')).toBeNull();
});
