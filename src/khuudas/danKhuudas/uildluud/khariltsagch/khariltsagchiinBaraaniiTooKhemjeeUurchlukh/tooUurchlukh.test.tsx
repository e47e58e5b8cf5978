/*
 * Renders the screen with one customer and checks that leaving after typing depends on the answer
 * to a question.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { asuuya } from '#/platform/sanuulga';
import { butsakh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import TooUurchlukh from '.';

jest.mock('#/server_client/khudulguun');
jest.mock('#/platform/sanuulga');
const practice = practiceForClient();

test('a typed split is given up only when asked', async () => {
  practice.signInAs('Tugeegch');
  practice.answerNext('zmstg/fex/ngtubzkhja', {
    json: [{ barimtiinKhoch: 'B1', khariltsagchiinKhoch: 'K1', khariltsagchiinNer: 'Мандах', niitToo: 8 }],
  });
  // The issued 7 isn't zero, so the row can be edited, and without an earlier split its field
  // starts at 0.
  const params = {
    songogdsonBaraa: { baarKodniiKhoch: 'B', gargakhToo: 10, gargasanToo: 7 },
    aguulakhiinKhoch: null,
    khuvaarilakh: jest.fn(),
    turuliinKhoch: 'TugeegchiinAguulakhiinToo',
  };
  render(<TooUurchlukh route={{ key: '', params }} />);
  await screen.findByText('Мандах');
  const back = () => act(async () => fireEvent.press(screen.getByLabelText('Буцах')));

  fireEvent.changeText(screen.getByDisplayValue('0'), '3');
  // The first answer refuses to leave, the second agrees, so butsakh may run only after the second
  // press.
  jest.mocked(asuuya).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await back();
  expect(butsakh).not.toHaveBeenCalled();
  await back();
  expect(butsakh).toHaveBeenCalledTimes(1);
});
