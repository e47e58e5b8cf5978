/*
 * Renders two checked lines, then looks at what their rows show and which of them a search leaves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import ShalguulsanBaraaniiJagsaalt from './shalguulsanBaraaniiJagsaalt';

const baraanuud = [
  {
    baarKodniiKhoch: 'ab1',
    baarKodniiNer: 'Сүү 1л',
    butsaakhToo: 3,
    niitDun: 12000,
    savlagaaniiKhoch: 'S1-24',
    savlagaaniiNer: 'Хайрцаг 24ш',
  },
  {
    baarKodniiKhoch: 'cd2',
    baarKodniiNer: 'Индүү',
    butsaakhToo: 0,
    savlagaaniiKhoch: 'Zadgai',
    savlagaaniiNer: 'Задгай',
    tsuvral: 'N5',
  },
];

test('checked lines are found by name in any letters and by code as typed', async () => {
  const khargalzakhMedeelel = { baraanuud } as BarimtiinMedeelel;
  render(<ShalguulsanBaraaniiJagsaalt route={{ key: 'a', params: { khargalzakhMedeelel } }} />);
  // The icons of the strips.
  await act(async () => {});
  for (const text of ['3', '12,000₮', 'Хайрцаг 24ш', 'N5']) expect(screen.getByText(text)).toBeTruthy();
  // The second line does carry this name, but the code of loose goods suppresses its package
  // strip.
  expect(screen.queryByText('Задгай')).toBeNull();

  const khaikh = (text: string) => {
    fireEvent(screen.getByPlaceholderText('Бараа хайх'), 'submitEditing', { nativeEvent: { text } });
    // A row counts as found while its code is on screen; results keep the order of the data.
    return baraanuud.flatMap(({ baarKodniiKhoch: khoch }) => (screen.queryByText(khoch) ? khoch : []));
  };
  // Only names ignore case, so 'AB' misses 'ab1', and an empty text brings both lines back.
  expect([khaikh('ИНДҮҮ'), khaikh('ab'), khaikh('AB'), khaikh('')]).toEqual([
    ['cd2'],
    ['ab1'],
    [],
    ['ab1', 'cd2'],
  ]);
});
