import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { JagsaaltaasSongokhTsonkh } from './jagsaaltaasSongokhTsonkh';
import { UneSolikhTsonkh } from './uneSolikhTsonkh';

const uildel = jest.fn();

test('picking an entry keeps the list, dismissing the dialog empties it', () => {
  const duudlaguud: unknown[][] = [];
  const burtgekh =
    (ner: string) =>
    (...utguud: unknown[]) =>
      duudlaguud.push([ner, ...utguud]);
  const jagsaalt = [{ ner: 'Машин эвдэрсэн' }, { ner: 'Бараа дутуу' }];
  render(
    <JagsaaltaasSongokhTsonkh
      dialogKharuulakh
      setdialogKharuulakh={burtgekh('kharuulakh')}
      jagsaalt={jagsaalt}
      setjagsaalt={burtgekh('jagsaalt')}
      setsongogdsonBaraa={burtgekh('baraa')}
      utgaSongokh={burtgekh('songokh')}
      dugaarlaltKharuulakh
    />,
  );
  fireEvent.press(screen.getByText('2. Бараа дутуу'));
  expect(duudlaguud.splice(0)).toEqual([
    ['songokh', jagsaalt[1]],
    ['kharuulakh', false],
  ]);
  fireEvent.press(screen.getByLabelText('Хаах'));
  expect(duudlaguud).toEqual([
    ['kharuulakh', false],
    ['baraa', null],
    ['jagsaalt', null],
  ]);
});

function Ezen() {
  const [kharuulakh, setKharuulakh] = useState(true);
  const [baraa, setBaraa] = useState<{ negjUne: string; uurchilsunUne?: number } | null>({
    negjUne: '1200.0000',
    uurchilsunUne: 1000,
  });
  return (
    <UneSolikhTsonkh
      dialogKharuulakh={kharuulakh}
      setdialogKharuulakh={setKharuulakh}
      songogdsonBaraa={baraa}
      setsongogdsonBaraa={setBaraa}
      uildel={uildel}
    />
  );
}

test.each([
  [[], 1000],
  [['1500'], 1500],
  [['1500', '1,500', '-1500', '1500.', '15.00', 'NaN'], 1500],
  [[''], 0],
])('after typing %j the new price is %i', (textuud, une) => {
  render(<Ezen />);
  for (const text of textuud) fireEvent.changeText(screen.getByLabelText('Үнэ'), text);
  expect(screen.getByLabelText('Үнэ')).toHaveDisplayValue(String(une));
  fireEvent.press(screen.getByRole('button', { name: 'Үнэ өөрчлөх' }));
  expect(uildel).toHaveBeenLastCalledWith(une, { negjUne: '1200.0000', uurchilsunUne: 1000 });
});

test('a line without a price starts at 0, whatever the line before had', () => {
  const neekh = (baraa: { negjUne?: number }) => (
    <UneSolikhTsonkh
      dialogKharuulakh
      setdialogKharuulakh={jest.fn()}
      songogdsonBaraa={baraa}
      setsongogdsonBaraa={jest.fn()}
      uildel={uildel}
    />
  );
  render(neekh({ negjUne: 1200 }));
  for (const unegui of [{}, { negjUne: -1 }]) {
    screen.rerender(neekh(unegui));
    expect(screen.getByLabelText('Үнэ')).toHaveDisplayValue('0');
  }
});
