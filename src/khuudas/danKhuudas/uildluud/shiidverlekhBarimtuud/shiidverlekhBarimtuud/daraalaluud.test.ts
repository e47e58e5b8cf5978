/*
 * Checks the rules behind the document queues: which request loads a queue, which key a row
 * belongs to, which texts a search looks at, and how ticking changes the selection. The functions
 * are called directly with small literal rows, with no server or screen involved.
 */
import { barimtDuudakhKholbokhZamBurduulya, khaikhTextuud, murniiKhochOlokh } from './daraalaluud';
import { checklekh } from './songolt';

const khuudas = { khuudasniiDugaar: 2, khuudasniiKhemjee: 20, khaikhUtga: 'a&b' };
/**
 * The same paging as a request body: the numbers become strings and the search text stays
 * unencoded.
 */
const biyed = { khuudasniiDugaar: '2', khuudasniiKhemjee: '20', khaikhUtga: 'a&b' };
/**
 * The paging as a query string. The & in the search text must become %26, or it would start a new
 * parameter.
 */
const zamd = 'khuudasniiDugaar=2&khuudasniiKhemjee=20&khaikhUtga=a%26b';

// Queues of kind 'axios' carry their values in the body, while 'sse' queues carry them in the
// address and have no body. The 'toString' row makes sure that a name every plain object inherits
// is not taken for a queue.
test.each([
  ['zakhialgiinToo', 'axios', 'zmstg/fex/bshkhtzja', biyed],
  ['chuluu', 'axios', 'khns_khysshkhja', { ...biyed, turliinKhoch: 'chuluu' }],
  ['dakhinShalguulakhButsaaltiinToo', 'axios', 'zmstg/fex/bzkhjpaya', { ...biyed, tuluv: 2 }],
  ['TmsTBToo', 'sse', `zmstg/fex/tmkhtbkhjaya?${zamd}`, undefined],
  ['OronNutgiinToo', 'sse', 'bts_huviarlakhKhuseltuudAvya?khaikhUtga=a%26b', undefined],
  ['ShiljuuljAvakh', 'axios', 'zmstg/fex/zahuukhatja', 'ShiljuuljAvya'],
  ['ShiljiltKhudulguunAvakh', 'axios', 'zmstg/fex/tashkhjpaya', { khaikhUtga: '', turul: 'avakh' }],
  ['TmsZBToo', 'sse', '', undefined],
  ['toString', 'sse', '', undefined],
])('%s is listed by %s', (khoch, kholbokhTurul, kholbokhZam, damjuulakhUtga) =>
  expect(barimtDuudakhKholbokhZamBurduulya(khoch, khuudas)).toEqual({
    kholbokhTurul,
    kholbokhZam,
    damjuulakhUtga,
  }),
);

// A row's type can move it between the two related queues, a null type keeps the queue's own key,
// and the last queue keeps its key even when the row has a type.
test.each([
  ['TugeegcheesAguulakh', 'TugeegcheesAguulakhSavlagaa', 'TugeegcheesAguulakhSavlagaa'],
  ['TugeegcheesAguulakhSavlagaa', 'TugeegcheesAguulakhButsaalt', 'TugeegcheesAguulakh'],
  ['TugeegcheesAguulakhSavlagaa', null, 'TugeegcheesAguulakhSavlagaa'],
  [
    'DakhinShalguulakhTugeegcheesAguulakhiinToo',
    'TugeegcheesAguulakh',
    'DakhinShalguulakhTugeegcheesAguulakhiinToo',
  ],
] as const)('in the queue %s a document of type %s is one of %s', (daraalal, barimtiinTurul, khoch) =>
  expect(murniiKhochOlokh(daraalal, { barimtiinTurul })).toBe(khoch),
);

test('a transfer is found by its branches, warehouses and people, not by its counts', () => {
  const mur = {
    barimtiinTurul: 'AguulakhaasAguulakh',
    gargakhSalbariinKhoch: 'Дархан',
    gargakhAguulakhiinKhoch: 'А1',
    avakhSalbariinKhoch: 'Эрдэнэт',
    avakhAguulakhiinKhoch: 'А2',
    burtgesenAjiltniiKhoch: '7',
    burtgesenAjiltniiNer: 'Бат',
    baraaniiToo: 5,
    niitDun: 500,
  };
  // Order matters in this comparison. Code 7 and the name are joined into one text, and the counts
  // 5 and 500 must not appear.
  expect(khaikhTextuud('ShiljiltKhudulguunAvakh', mur).filter((text) => text)).toEqual([
    ...['Дархан', 'А1', 'Эрдэнэт', 'А2'],
    '7 - Бат',
  ]);
});

test('ticks keep their order and go with a second tap; some contracts are ticked one at a time', () => {
  const a = { barimtiinKhoch: 'A', khoch: 'X' };
  const b = { barimtiinKhoch: 'B' };
  const khoyor = checklekh(checklekh([], b, 'barimt'), a, 'barimt');
  // B was ticked first and stays first; A's khoch is carried over as khariltsagchiinKhoch.
  expect(khoyor).toMatchObject([b, { barimtiinKhoch: 'A', khariltsagchiinKhoch: 'X' }]);
  // For arrays toMatchObject also compares the length, so this proves that B is gone.
  expect(checklekh(khoyor, b, 'barimt')).toMatchObject([{ barimtiinKhoch: 'A' }]);
  const geree = [{ gereeniiKhoch: '1' }];
  expect(checklekh(geree, { gereeniiKhoch: '2' }, 'geree')).toHaveLength(2);
  // With 'negGeree' ticking contract 2 replaces contract 1, where 'geree' keeps both.
  expect(checklekh(geree, { gereeniiKhoch: '2' }, 'negGeree')).toMatchObject([{ gereeniiKhoch: '2' }]);
});
