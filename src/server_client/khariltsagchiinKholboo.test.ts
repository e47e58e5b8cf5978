import { khariltsagchiinKholbooAvya, khariltsagchiinKholbooUgukh } from './khariltsagchiinKholboo';

test('phone and receipt pattern are handed out for their own customer only', () => {
  expect(khariltsagchiinKholbooAvya(undefined)).toBeNull();
  khariltsagchiinKholbooUgukh('K1', { utas: '99112233', nuatIlgeekhZagvar: 'utas' });
  expect(khariltsagchiinKholbooAvya('K1')).toEqual({ utas: '99112233', nuatIlgeekhZagvar: 'utas' });
  expect(khariltsagchiinKholbooAvya('K2')).toBeNull();
  khariltsagchiinKholbooUgukh('K2', { utas: null, nuatIlgeekhZagvar: null });
  expect(khariltsagchiinKholbooAvya('K2')).toEqual({ utas: null, nuatIlgeekhZagvar: null });
  expect(khariltsagchiinKholbooAvya('K1')).toBeNull();
});
