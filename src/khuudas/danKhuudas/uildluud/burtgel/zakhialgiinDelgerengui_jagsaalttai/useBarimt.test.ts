import { act, renderHook, waitFor } from '@testing-library/react-native';
import { practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { useBarimt } from './useBarimt';

const practice = practiceForClient();
const UILDEL = tsesniiKhoch.ZAKHIALGA_KHURGEKH;
const OGNOO = 'zmstg/fex/ttkhbkhbmmaya';
const SHALGUULAKH = 'zmstg/fex/ttkhbkhbshya';

const baraa = { baarKodniiKhoch: 'a', duusakhKhugatsaataiEsekh: 1, tsuvraltaiEsekh: 0, gargasanToo: 2 };
const params = { khargalzakhMedeelel: { barimtiinKhoch: 'B1', baraanuud: [baraa] } };
const lot = { duusakhOgnoo: '2027-01-01', too: 2, uldegdel: 9 };

beforeEach(() => {
  practice.signInAs('Tugeegch');
  tuluvUgukh({ songogdsonTsesniiNer: UILDEL });
});

test('changes are priced only when the lots have arrived, which stay as they are then', async () => {
  practice.answerNext(OGNOO, { delay: 200, json: [lot] });
  practice.answerNext(SHALGUULAKH, { json: { barimtiinKhoch: 'B1', baraanuud: [baraa] } });
  const { result } = renderHook(() => useBarimt(params, 'kheviin', UILDEL));

  await waitFor(() => expect(practice.received.some(({ path }) => path === OGNOO)).toBe(true));
  await act(() => result.current.uurchlultteiBaraaShalguulya());
  expect(practice.accepted(SHALGUULAKH)).toEqual([]);

  await waitFor(() => expect(result.current.tuluv.jagsaaltDuudajBaina).toBe(false));
  await act(() => result.current.uurchlultteiBaraaShalguulya());
  await waitFor(() => expect(result.current.tuluv.jagsaaltDuudajBaina).toBe(false));
  expect(practice.accepted(SHALGUULAKH)).toHaveLength(1);
  expect(result.current.tuluv).toMatchObject({
    shalguulsanEsekh: true,
    mushgultiinJagsaalt: [{ baarKodniiKhoch: 'a', too: 2 }],
  });
});

test('gifts keep their lots while they are chosen anew', async () => {
  const olgolt = [{ baarKodniiKhoch: 'a', too: 0, deedKhyazgaar: 2 }];
  const baraanuud = [{ ...baraa, gargasanToo: 0 }];
  practice.answerNext(OGNOO, { json: [lot] });
  practice.answerNext(
    SHALGUULAKH,
    { json: { baraanuud, uramshuulluud: [{ khoch: 'U', olgolt }] } },
    { json: { baraanuud } },
  );
  const { result } = renderHook(() => useBarimt(params, 'kheviin', UILDEL));
  for (const too of [2, 0]) {
    await waitFor(() => expect(result.current.tuluv.jagsaaltDuudajBaina).toBe(false));
    await act(() => result.current.uurchlultteiBaraaShalguulya());
    expect(result.current.tuluv.mushgultiinJagsaalt).toMatchObject([{ too }]);
  }
});
