/*
 * Runs the hook through looking up a customer, moving the pin and saving, to prove that a late
 * word from the map doesn't count as a change.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { practiceForClient } from '#/server_client/testPractice';
import { customers } from '../../../../../../practice/data/customers';
import { useZasvar } from './useZasvar';

const practice = practiceForClient();
const TSEG = { latitude: 47.9, longitude: 106.9 };

test('a map that tells of its point after the save leaves nothing to give up', async () => {
  practice.signInAs('BorluulaltiinManager');
  const { result } = renderHook(useZasvar);
  act(() => void result.current.khariltsagchSongokh({ KHOCH: customers[0]!.code, NER: '' }));
  await waitFor(() => expect(result.current.delgerengui).toBeTruthy());
  act(() => void result.current.tsegSolikh(TSEG));
  expect(result.current.uurchlugdsunEsekh).toBe(true);
  // This function is bound to the record shown before the save. Called afterwards, it finds that
  // record gone from the state and changes nothing.
  const { tsegSolikh } = result.current;
  await act(() => result.current.khadgalakh());
  expect(practice.accepted('bts_khariltsagchiinTsegTokhiruulya')).toHaveLength(1);
  act(() => void tsegSolikh(TSEG));
  expect(result.current.uurchlugdsunEsekh).toBe(false);
});
