import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { firstValueFrom } from 'rxjs';
import { zurguudUstgakh } from '#/platform/zurgiinKhavtas';
import {
  imeiCodeAvakh,
  imeiCodeUgukh,
  khabeaKhuvilbarAvakh,
  khabeaKhuvilbarOruulakh,
  khandakhMedeelelAvakh_resolve,
  khandakhMedeelelUgukh,
  khereglegchiinMedeelelAvakh,
  khereglegchiinMedeelelUgukh,
  printeriinMedeelelAvakh,
} from './khadgalalt';

jest.mock('expo-secure-store', () => {
  const nuutsuud = new Map<string, string>();
  return {
    nuutsuud,
    getItemAsync: async (tulkhuur: string) => nuutsuud.get(tulkhuur) ?? null,
    setItemAsync: async (tulkhuur: string, utga: string) => nuutsuud.set(tulkhuur, utga),
    deleteItemAsync: async (tulkhuur: string) => nuutsuud.delete(tulkhuur),
  };
});
jest.mock('#/platform/zurgiinKhavtas', () => jest.requireActual('../platform/zurgiinKhavtas.web.ts'));
const { nuutsuud } = SecureStore as unknown as { nuutsuud: Map<string, string> };
const sanuulsanNevtrelt = () => firstValueFrom(khereglegchiinMedeelelAvakh());

it('keeps a remembered login apart from its password, and forgets both', async () => {
  expect(await sanuulsanNevtrelt()).toBe('khooson');
  const nevtrelt = { khoch: 'bat', gerege: 'nuuts', sanuulakhEsekh: true, biometriceerEsekh: true };
  expect(await khereglegchiinMedeelelUgukh(nevtrelt)).toBe(true);
  expect(await AsyncStorage.getItem('@KhereglegchiinMedeelel')).toBe(
    '{"khoch":"bat","sanuulakhEsekh":true,"biometriceerEsekh":true}',
  );
  expect(await sanuulsanNevtrelt()).toEqual(nevtrelt);

  expect(await khereglegchiinMedeelelUgukh(null)).toBe(true);
  expect(await sanuulsanNevtrelt()).toBe('khooson');
  expect(nuutsuud.size).toBe(0);
});

it('stores records as JSON; what is unreadable is "khooson"', async () => {
  await firstValueFrom(imeiCodeUgukh('uuid'));
  expect(await AsyncStorage.getItem('@ImeiCode')).toBe('"uuid"');
  expect(await firstValueFrom(imeiCodeAvakh())).toBe('uuid');

  await firstValueFrom(khandakhMedeelelUgukh({ khandakhKhayag: ' a ', baiguullaga: 'b', chiglel: '' }));
  expect(await khandakhMedeelelAvakh_resolve()).toEqual({
    khandakhKhayag: ' a ',
    baiguullaga: 'b',
    chiglel: '',
  });

  await AsyncStorage.setItem('@KhandakhMedeelel', '{"khandakhKhayag":');
  expect(await khandakhMedeelelAvakh_resolve()).toBe('khooson');
});

const printer = () => firstValueFrom(printeriinMedeelelAvakh());
test.each<[string, object, object, () => Promise<unknown>]>([
  [
    '@KhandakhMedeelel',
    { khandakhKhayag: 'a', baiguullaga: 'b' },
    { khandakhKhayag: 'a' },
    khandakhMedeelelAvakh_resolve,
  ],
  ['@PrinterMedeelel', { urgun: '80' }, { device_name: 'P', urgun: 80 }, printer],
  ['@khabea', { zaavruud: [], khuvilbar: 3 }, { zaavruud: null, khuvilbar: 3 }, khabeaKhuvilbarAvakh],
  [
    '@KhereglegchiinMedeelel',
    { khoch: 'b', sanuulakhEsekh: true, biometriceerEsekh: false },
    { khoch: 'b' },
    sanuulsanNevtrelt,
  ],
])('%s: a record without what it needs counts as none, and stays', async (tulkhuur, buten, dutuu, avya) => {
  await AsyncStorage.setItem(tulkhuur, JSON.stringify(buten));
  expect(await avya()).toMatchObject(buten);
  for (const barimt of [dutuu, [], 'a']) {
    await AsyncStorage.setItem(tulkhuur, JSON.stringify(barimt));
    expect(await avya()).toBe('khooson');
    expect(await AsyncStorage.getItem(tulkhuur)).toBe(JSON.stringify(barimt));
  }
});

test('the safety instructions leave their pictures out of the entry, and count as none without them', async () => {
  const zaavar = (dugaar: number) => ({
    dugaar,
    garchig: 'г',
    zaavarchilgaaniiZam: 'z',
    zuragBase64: `AAA${dugaar}`,
  });
  const khabea = { zaavruud: [zaavar(1), zaavar(2)], khuvilbar: 3 };
  expect(await khabeaKhuvilbarOruulakh(khabea)).toBe(true);
  expect(await AsyncStorage.getItem('@khabea')).not.toContain('AAA');
  expect(await khabeaKhuvilbarAvakh()).toEqual(khabea);
  await zurguudUstgakh('khabea');
  expect(await khabeaKhuvilbarAvakh()).toBe('khooson');
});
