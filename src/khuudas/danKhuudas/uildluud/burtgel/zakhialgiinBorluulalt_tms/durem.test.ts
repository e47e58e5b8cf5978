/*
 * Checks how typed drivers are matched to loadings by achiltiinKhoch, and what is left of them
 * after a return.
 */
import { bichsenJoloochShinechlekh, joloochtoiAchiltuud } from './durem';

const bichsen = [
  { achiltiinKhoch: 'A', jolooch: 'Бат' },
  { achiltiinKhoch: 'B', jolooch: 'Дорж' },
];

it('sends each loading with the typed driver, else its own', () => {
  // A has a typed driver, who wins over its own; C keeps its own; D has neither and gets an empty
  // text, not null.
  const achiltuud = [
    { achiltiinKhoch: 'A', jolooch: 'Анхны' },
    { achiltiinKhoch: 'C', jolooch: 'Өөрийн' },
    { achiltiinKhoch: 'D', jolooch: null },
  ];
  expect(joloochtoiAchiltuud(achiltuud, bichsen).map(({ jolooch }) => jolooch)).toEqual([
    'Бат',
    'Өөрийн',
    '',
  ]);
});

it.each([
  ['another driver typed', 'A', { achiltiinKhoch: 'A', jolooch: 'Шинэ' }, { B: 'Дорж', A: 'Шинэ' }],
  ['the list of the same loading brings none', 'A', null, { B: 'Дорж' }],
  ['a return from the vehicle list', null, undefined, { A: 'Бат', B: 'Дорж' }],
])('keeps typed drivers: %s', (_, neesen, irsen, khuleegdekh) => {
  // Compared below as an object, so the order of the drivers does not matter.
  const shine = bichsenJoloochShinechlekh(bichsen, neesen, irsen);
  expect(Object.fromEntries(shine.map(({ achiltiinKhoch, jolooch }) => [achiltiinKhoch, jolooch]))).toEqual(
    khuleegdekh,
  );
});
