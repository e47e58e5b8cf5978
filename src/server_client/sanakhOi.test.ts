import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  type SanakhOi,
  sanakhOiAvakh,
  sanakhOiDaraaOruulakh,
  sanakhOigTemdeglekh,
  sanakhOiKhuleelgegiiBichikh,
  sanakhOiOruulakh,
  sanakhOiUstgakh,
} from './sanakhOi';

/** An order whose text is about as long as it has goods times 10. */
const zakhialga = (khariltsagchiinKhoch: string, too = 1): SanakhOi => ({
  buleg: 'KhudaldaaniiTuluulugch',
  ajiltniiKhoch: 'A1',
  nevtrekhKhoch: 'bat',
  songogdsonTsesniiNer: 'Захиалга авах',
  khariltsagchiinKhoch,
  tsugluulsanBaraa: Array.from({ length: too }, () => ({ too: 123 })),
});
/** Those of the customers that still have an order. */
async function uldsen(...khochuud: string[]): Promise<string[]> {
  const khariu = await Promise.all(khochuud.map((khoch) => sanakhOiAvakh(zakhialga(khoch))));
  return khochuud.filter((_, i) => khariu[i] !== 'khooson');
}

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('orders lie side by side; one that was removed stays away, also when its writing was still to come', async () => {
  const [a, b] = [zakhialga('A'), zakhialga('B', 2)];
  sanakhOiDaraaOruulakh(a, () => a);
  sanakhOiDaraaOruulakh(b, () => b);
  expect(await sanakhOiAvakh(b)).toEqual(b);
  sanakhOiOruulakh(a);
  sanakhOiDaraaOruulakh(a, () => a);
  sanakhOiDaraaOruulakh(b, () => zakhialga('B', 3));
  sanakhOiUstgakh(a);
  sanakhOiKhuleelgegiiBichikh();
  expect(await sanakhOiAvakh(a)).toBe('khooson');
  expect(await sanakhOiAvakh(b)).toEqual(zakhialga('B', 3));
});

test('the order that was the only one finds its owner; what is not whole counts as none', async () => {
  await AsyncStorage.setItem('@burtgel', JSON.stringify(zakhialga('A', 2)));
  expect(await uldsen('B')).toEqual([]);
  expect(await sanakhOiAvakh(zakhialga('A'))).toEqual(zakhialga('A', 2));
  sanakhOiUstgakh(zakhialga('A'));
  expect(await uldsen('A')).toEqual([]);

  for (const text of [
    JSON.stringify({ ...zakhialga('A'), tsugluulsanBaraa: [null] }),
    '{"tsugluulsanBaraa":',
  ]) {
    await AsyncStorage.setItem('@burtgel', text);
    expect(await uldsen('A')).toEqual([]);
    expect(await AsyncStorage.getItem('@burtgel')).toBeNull();
  }
});

test('an order that names no server goes, with its mark, to the first that asks for it, and to no other', async () => {
  const khuuchin = zakhialga('A', 2);
  const [a, b] = ['http://a.mn/nomgon', 'http://b.mn/nomgon'].map((server) => ({ ...khuuchin, server }));
  const { multiSet, multiRemove } = jest.mocked(AsyncStorage);
  const jinkhene = multiRemove.getMockImplementation()!;
  await sanakhOiOruulakh(khuuchin);
  sanakhOigTemdeglekh(khuuchin, true);
  await sanakhOiAvakh(khuuchin);

  // The phone is full; then the app is closed before the old one has gone.
  multiSet.mockRejectedValueOnce(new Error('database or disk is full'));
  multiRemove.mockRejectedValue(new Error('closed'));
  for (let i = 0; i < 3; i++) expect(await sanakhOiAvakh(a!)).toEqual({ ...a, khariugui: true });
  expect(await sanakhOiAvakh(b!)).toBe('khooson');
  multiRemove.mockImplementation(jinkhene);

  sanakhOiUstgakh(a!);
  expect(await sanakhOiAvakh(a!)).toBe('khooson');
});

test('the twenty latest are kept, none for more than three days', async () => {
  const odoo = jest.spyOn(Date, 'now').mockReturnValue(0);
  const khochuud = Array.from({ length: 21 }, (_, i) => `K${i}`);
  for (const khoch of khochuud.slice(0, 20)) await sanakhOiOruulakh(zakhialga(khoch));
  odoo.mockReturnValue(1000);
  await sanakhOiOruulakh(zakhialga('K0'));
  await sanakhOiOruulakh(zakhialga('K20'));
  expect(await uldsen(...khochuud)).toEqual(khochuud.filter((khoch) => khoch !== 'K1'));
  odoo.mockReturnValue(3 * 24 * 60 * 60 * 1000 + 1);
  expect(await uldsen(...khochuud)).toEqual(['K0', 'K20']);
  expect((await AsyncStorage.getAllKeys()).length).toBe(3);
});

test('a refused write makes room for itself, and leaves the others alone when that is of no use', async () => {
  const bichikh = jest.mocked(AsyncStorage.multiSet);
  const jinkhene = bichikh.getMockImplementation()!;
  let bagtaamj = 4000;
  bichikh.mockImplementation(async (khosuud, ...busad) => {
    const tulkhuuruud = (await AsyncStorage.getAllKeys()).filter(
      (t) => !khosuud.some(([shine]) => shine === t),
    );
    const baisan = await AsyncStorage.multiGet(tulkhuuruud);
    const urt = [...baisan, ...khosuud].reduce((niilber, [, text]) => niilber + text!.length, 0);
    if (urt > bagtaamj) throw new Error('database or disk is full');
    return jinkhene(khosuud, ...busad);
  });
  for (const khoch of ['A', 'B', 'C', 'D']) await sanakhOiOruulakh(zakhialga(khoch, 40));
  expect(await uldsen('A', 'B', 'C', 'D')).toEqual(['A', 'B', 'C', 'D']);
  expect(await sanakhOiOruulakh(zakhialga('E', 140))).toBe(true);
  expect(await uldsen('A', 'B', 'C', 'D', 'E')).toEqual(['C', 'D', 'E']);

  bagtaamj = 0;
  for (let i = 0; i < 3; i++) expect(await sanakhOiOruulakh(zakhialga('F'))).toBe(false);
  expect(await uldsen('C', 'D', 'E', 'F')).toEqual(['D', 'E']);

  // Nor is an order of before lost on its way to its owner and his server, when there is no room for it twice.
  bagtaamj = 4000;
  await AsyncStorage.clear();
  await AsyncStorage.setItem('@burtgel', JSON.stringify(zakhialga('A', 250)));
  expect(await uldsen('A')).toEqual(['A']);
  const serverteigee = { ...zakhialga('A', 250), server: 'http://a.mn/nomgon' };
  for (let i = 0; i < 2; i++) expect(await sanakhOiAvakh(serverteigee)).toEqual(serverteigee);
  bichikh.mockImplementation(jinkhene);
});
