/*
 * Takes both receiving screens through one script: tick a document, have its confirmation refused
 * once, then confirm it with a double tap. The practice server counts the accepted requests, so
 * the test can tell a repeated send from a press that was ignored.
 */
import { fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import KHBBOrlogodokh from '../khbbOrlogodokh';
import TemOrlogodokh from '../temOrlogodokh';

jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));

const practice = practiceForClient();

test.each([
  {
    Screen: KHBBOrlogodokh,
    list: 'mip_khbbShiljuulekh_master_batlakhJagsaaltAvya',
    confirm: 'mip_khbbShiljuulekh_master_batlaya',
    document: /Шоколадан зуурмаг шилжүүлэв/,
    line: 'ЗУ-1187',
  },
  {
    Screen: TemOrlogodokh,
    list: 'mip_temAvakh_master_khuleenAvakhJagsaaltAvya',
    confirm: 'mip_temAvakh_master_khuleenAvya',
    document: /Долоо хоногийн түүхий эд/,
    line: 'Хуурай сүү',
  },
])('$confirm: a document is received once', async ({ Screen, list, confirm, document, line }) => {
  practice.signInAs('Master');
  tuluvUgukh({ deedMedee: null });
  render(<Screen />);
  // The query matches on the name and on the checked state together, so awaiting it also waits for
  // the tick to change.
  const ticked = (checked: boolean) => screen.findByRole('checkbox', { name: document, checked });
  const receive = () => fireEvent.press(screen.getByLabelText('Орлого авах'));

  fireEvent.press(await ticked(false));
  await screen.findByText(line);
  practice.answerNext(confirm, { status: 500, json: { aldaa: 'Баримт өөрчлөгдсөн{SERGEEYE}' } });
  receive();
  // Changed meanwhile: the list comes anew, once, with the document still ticked.
  await waitFor(() => expect(practice.accepted(list)).toHaveLength(2));
  await ticked(true);
  expect(tuluvAvya().deedMedee).toBeNull();

  // A double tap.
  receive();
  receive();
  await waitForElementToBeRemoved(() => screen.queryByText(document));
  expect(tuluvAvya().deedMedee?.turul).toBe('success');
  receive();
  // The three list requests are the first load, the one after the refusal and the one after the
  // success. The confirmation answered with 500 is not counted as accepted, and neither the second
  // tap nor the press on the emptied list adds another.
  expect(practice.accepted(list)).toHaveLength(3);
  expect(practice.accepted(confirm)).toHaveLength(1);
});
