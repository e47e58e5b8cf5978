import { numToWords } from './dunUguulberluu';
import { itemsToGroupView, itemsToTorkhAvdarView } from './kheseguud';
import { nullUndefined_baival_talbartai } from './khooson';
import { diffDate, ognooKhoorondokhKhugatsaagAvya, ognooText } from './ognoo';
import {
  isCloseToBottom,
  printDataReplace,
  removeLineIfEmptyValue,
  strAppend,
  strPadStart,
  tovchlokh,
} from './text';
import { formatNumber, formatQty, khasakhtaiToogTeglekh } from './too';

it.each<[number | string | null | undefined, string]>([
  [undefined, '0'],
  [null, ''],
  ['', ''],
  [0, '0'],
  [-0.001, '0'],
  [0.5, '0.50'],
  ['12', '12'],
  [1234.001, '1,234'],
  [999999.999, '1,000,000'],
  [-1234567.891, '-1,234,567.89'],
  ['a', 'NaN'],
])('formatNumber(%j) gives %j', (utga, text) => {
  expect(formatNumber(utga)).toBe(text);
});

it.each([
  [0, 'тэг'],
  [1, 'нэг'],
  [10, 'арван'],
  [11, 'арван нэгэн'],
  [21, 'хорин нэгэн'],
  ['100', 'нэг зуун'],
  [123, 'нэг зуун хорин гурван'],
  [5000, 'таван мянган'],
  [5001, 'таван мянга нэг'],
  [21000, 'хорин нэг мянган'],
  [1005000, 'нэг сая таван мянган'],
  [1000000, 'нэг сая'],
])('numToWords(%j) gives %j', (too, text) => {
  expect(numToWords(too)).toBe(text);
});

it('receipt columns and texts', () => {
  expect([strAppend(undefined, 4), strAppend(' a ', 3), strAppend('123456789012', 9)]).toEqual([
    '    ',
    'a  ',
    '123456789',
  ]);
  expect([strPadStart(5, 3), strPadStart('abcd', 3), strPadStart(undefined, 3, true)]).toEqual([
    '  5',
    'abcd',
    undefined,
  ]);
  expect(printDataReplace('«Өөх Үхэр үү®»')).toBe('Eeх Vхэр vv');
  expect(removeLineIfEmptyValue('a\nНӨАТ: $1\n$1\nb', '$1', '0.00')).toBe('a\nb');
  expect(removeLineIfEmptyValue('a $1 $1', '$1', '$&')).toBe('a $& $&');
  expect([tovchlokh('a'.repeat(20)), tovchlokh('a'.repeat(21))]).toEqual([
    'a'.repeat(20),
    `${'a'.repeat(15)}...`,
  ]);
  expect([formatQty('12.7'), formatQty('12'), formatQty('')]).toEqual(['12', '12', '0']);
  expect([khasakhtaiToogTeglekh('-2'), khasakhtaiToogTeglekh('2.5')]).toEqual([0, 2.5]);
  expect(nullUndefined_baival_talbartai({ too: 0 }, 'too', 'x', '₮')).toBe('0₮');
  expect(nullUndefined_baival_talbartai(null, 'too', 'x', '₮')).toBe('x');
});

it('the end of a scrolled list is its last third', () => {
  const khemjee = (y: number) => ({
    layoutMeasurement: { height: 300 },
    contentOffset: { y },
    contentSize: { height: 900 },
  });
  expect([isCloseToBottom(khemjee(300)), isCloseToBottom(khemjee(301))]).toEqual([false, true]);
});

it('dates are local; times are told in Mongolian', () => {
  const now = new Date(2024, 4, 6, 1, 30);
  jest.useFakeTimers({ now });
  const umnu = (secund: number) => diffDate(new Date(now.getTime() - secund * 1000));
  expect(ognooText()).toBe('2024-05-06');
  expect([umnu(5), umnu(90), umnu(7200), umnu(90000)]).toEqual([
    '5 секундийн өмнө.',
    '1 минутын өмнө.',
    '2 цагийн өмнө.',
    '1 өдөр 1 цагийн өмнө.',
  ]);
  expect([diffDate(null), diffDate('2024-05-07'), diffDate('a')]).toEqual(['', '2024-05-07', 'a']);
  expect(ognooKhoorondokhKhugatsaagAvya(new Date(now.getTime() - 62500))).toBe(
    'Хугацаа зарцуулалт : 01 : 02.5',
  );
  jest.useRealTimers();
});

it('sections of item lists', () => {
  const jagsaalt = [
    { brand: 'b', itemGroupPkId: 1, itemGroupId: 'x', serialId: '' },
    { brand: 'a', itemGroupPkId: 1, itemGroupId: 'y', serialId: '1' },
    { brand: 'b', itemGroupPkId: 2, itemGroupId: 'z' },
  ];
  const [neg, khoyor, gurav] = jagsaalt;
  expect(itemsToGroupView('Brand', jagsaalt)).toEqual([
    { title: 'b', data: [neg, gurav] },
    { title: 'a', data: [khoyor] },
  ]);
  expect(itemsToGroupView('Group', jagsaalt)?.map(({ title }) => title)).toEqual(['x', 'z']);
  expect(itemsToGroupView('', jagsaalt)).toBeUndefined();
  expect(itemsToTorkhAvdarView(jagsaalt)).toEqual([
    { title: 'Торх', data: [khoyor] },
    { title: 'Авдар', data: [neg, gurav] },
  ]);
  expect(itemsToTorkhAvdarView([])).toEqual([]);
});
