/*
 * Renders the row inside a small owner with a real list state and checks what typing and ticking
 * leave in that list. The variable `jagsaalt` is refreshed on each render of the owner, so the
 * tests read the current list from outside.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { SavlagaaniiMur } from '../turul';
import { BaraaniiKharagdakhZagvar_tugeegch_savBaglaa as Mur } from '.';

/**
 * Catches the message that the row sends through the global state instead of drawing it.
 */
const sonorduulgaKharuulakh = jest.fn();
beforeEach(() => tuluvUgukh({ sonorduulgaKharuulakh }));

const savlagaa = (talbaruud: SavlagaaniiMur = {}): SavlagaaniiMur => ({
  savlagaaniiKhoch: 'K12',
  savlagaaniiNer: 'Хайрцаг',
  khairtsganDakhiToo: 12,
  uldegdel: 4,
  ...talbaruud,
});

/**
 * Assigned by `Delgets` while it renders; reading it before the first render would give undefined.
 */
let jagsaalt: SavlagaaniiMur[];
const toonuud = () => jagsaalt.map(({ savlagaaniiTsuvral, too }) => [savlagaaniiTsuvral, too]);

function Delgets({ ugugdul, ankhnii }: { ugugdul: SavlagaaniiMur; ankhnii: SavlagaaniiMur[] }) {
  const [tsugluulsanBaraa, setTsugluulsanBaraa] = useState(ankhnii);
  jagsaalt = tsugluulsanBaraa;
  return <Mur ugugdul={ugugdul} undsenUildluud={{ tsugluulsanBaraa, setTsugluulsanBaraa }} />;
}

/**
 * Typing and leaving the box, both with the same text. Tests that use `changeText` alone look at
 * the state in between.
 */
function bichikh(text: string) {
  fireEvent.changeText(screen.getByLabelText('Тоо'), text);
  fireEvent(screen.getByLabelText('Тоо'), 'endEditing', { nativeEvent: { text } });
}

test('a typed quantity goes into the list, up to the balance', () => {
  render(
    <Delgets
      ugugdul={savlagaa({ savlagaaniiTsuvral: 'B' })}
      ankhnii={[savlagaa({ savlagaaniiTsuvral: 'A', too: '1' })]}
    />,
  );
  // What is typed counts before the typing ends, nothing too.
  fireEvent.changeText(screen.getByLabelText('Тоо'), '3,');
  // 'A' was there first and new packages go to the end, so 'B' is at index 1.
  expect(toonuud()[1]).toEqual(['B', '3']);
  fireEvent.changeText(screen.getByLabelText('Тоо'), '');
  expect(toonuud()).toEqual([['A', '1']]);
  expect(screen.getByLabelText('Тоо').props.value).toBe('');
  bichikh('4');
  expect(toonuud()).toEqual([
    ['A', '1'],
    ['B', '4'],
  ]);
  // 4.5 is above the balance of 4. Both events carry it, and still the box and the list stay at 4.
  bichikh('4,5');
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith(
    'Анхаар',
    'Харилцагчид байгаа тоо (4) -с хэтэрч болохгүй!',
  );
  expect(screen.getByLabelText('Тоо').props.value).toBe('4');
  bichikh('');
  expect(toonuud()).toEqual([['A', '1']]);
});

test('a row of the list itself stays while its box is emptied for another quantity', () => {
  const mur = savlagaa({ too: '3' });
  // The very same object is row and list entry, which is what `includes` in the row looks for.
  render(<Delgets ugugdul={mur} ankhnii={[mur]} />);
  fireEvent.changeText(screen.getByLabelText('Тоо'), '');
  // The 3 stays until typing ends, since removing the entry now would take away the row being
  // typed in.
  expect(toonuud()).toEqual([[undefined, '3']]);
  bichikh('');
  expect(toonuud()).toEqual([]);
});

test('a single package is ticked', () => {
  // The balance is given as text with decimals, which must still count as a single piece.
  render(<Delgets ugugdul={savlagaa({ uldegdel: '1.0000' })} ankhnii={[]} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(toonuud()).toEqual([[undefined, '1']]);
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(toonuud()).toEqual([]);
});
