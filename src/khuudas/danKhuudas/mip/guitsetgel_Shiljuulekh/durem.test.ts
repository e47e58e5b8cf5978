import { unuudurSongokh } from '../udruud';
import {
  khuseltBeldekh,
  murBeldekh,
  mushgultBatlakh,
  negMushgultBolgokh,
  shiljuulekhAldaa,
  tooSolikh,
} from './durem';

const bread = murBeldekh({
  khoch: 'Г-1',
  duusakhKhugatsaa: '2024-12-20',
  tushaakhToo: 10,
  shiljuulsenToo: 3.9,
});
const boxes = murBeldekh({ khoch: 'Г-2', tushaakhToo: 5, shiljuulsenToo: 5 });

test('a row starts with what is left; its lot follows what is typed and keeps a confirmed date', () => {
  expect(bread).toMatchObject({
    guitsetgeliinKhoch: 'Г-1',
    duusakhKhugatsaataiEsekh: 1,
    zarlagadsanToo: 6.1,
  });
  const overdone = murBeldekh({ khoch: 'Г-3', tushaakhToo: 3, shiljuulsenToo: 4 });
  expect([boxes.zarlagadsanToo, overdone.zarlagadsanToo]).toEqual([0, 0]);

  const confirmed = tooSolikh(mushgultBatlakh(negMushgultBolgokh(bread)), '2');
  expect(confirmed.mushgultuud).toEqual([{ duusakhOgnoo: '2024-12-20 00:00:00', too: '2' }]);
  expect(tooSolikh(boxes, '2')).not.toHaveProperty('mushgultuud');
});

test('the request carries the rows with a quantity and all targets that were chosen', () => {
  const rows = [bread, boxes, tooSolikh(boxes, '0.0'), tooSolikh(boxes, '2.5'), tooSolikh(boxes, '2,5')];
  const targets = { salbariinKhoch: 'С', aguulakhiinKhoch: 'А', khuleenAvakhMasteriinKhoch: 'М' };
  const { khaashaaIlgeekh, barimt } = khuseltBeldekh(
    'tsekh',
    targets,
    rows,
    unuudurSongokh(new Date(2024, 2, 5, 1)),
    'master',
  );
  expect(khaashaaIlgeekh).toBe('tsekh');
  expect(barimt).toMatchObject({ ...targets, barimtiinOgnoo: '2024-03-05 00:00:00' });
  expect(barimt.zadargaaMedeelluud.map(({ zarlagadsanToo }) => zarlagadsanToo)).toEqual([6.1, '2.5', '2,5']);
});

test('every target names what it misses', () => {
  expect([
    shiljuulekhAldaa('aguulakh', {}),
    shiljuulekhAldaa('aguulakh', { salbariinKhoch: 'С' }),
    shiljuulekhAldaa('tsekh', { salbariinKhoch: 'С', aguulakhiinKhoch: 'А' }),
    shiljuulekhAldaa('tsekh', { khuleenAvakhMasteriinKhoch: 'М' }),
  ]).toEqual(['Салбар сонгоно уу', 'Агуулах сонгоно уу', 'Хүлээж авах мастер сонгоно уу', null]);
});
