/*
 * Runs the code screen with a mocked post call and checks when the login request goes out and how
 * each kind of answer is handled. The open helper sets the expected code and renders, and type
 * fills the boxes as a user would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { of } from 'rxjs';
import { axios_post_kholbolt } from '#/server_client/khuselt';
import type { NevtrekhKhuselt } from '#/server_client/nevtrekh';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import AjiltniiNevtrekhUgShalgakh from './ajiltniiNevtrekhUgShalgakh';

jest.mock('#/server_client/khuselt', () => ({ axios_post_kholbolt: jest.fn() }));
const server = jest.mocked(axios_post_kholbolt);
const request = { khoch: 'bat' } as NevtrekhKhuselt;
const WRONG = 'Нэвтрэх код буруу байна!';

// Clears the recorded calls only; a value set with mockReturnValue stays in force for later tests.
beforeEach(() => jest.clearAllMocks());

function open(code: string | null) {
  // tokhirgoo is shared by all tests, so each one sets its own code before rendering.
  Object.assign(tokhirgoo, { ajiltniiNevtrekhKhoch: code });
  const params = { nevtrekhKhoch: 'bat', damjuulakhUtga: request };
  render(<AjiltniiNevtrekhUgShalgakh route={{ key: '', params }} />);
}
const type = (digits: string) =>
  [...digits].forEach((digit, i) => {
    // Labels count from 1, so index 0 goes to box '1'. The fourth change sets off the check.
    fireEvent.changeText(screen.getByLabelText(`${i + 1}`), digit);
  });

test('the right code posts the login request and starts its session', () => {
  server.mockReturnValue(of({ aldaa: '', tulkhuur: 'key' }));
  open('2468');
  type('2467');
  expect(screen.getByText(WRONG)).toBeTruthy();
  expect(server).not.toHaveBeenCalled();
  // Replacing only the last digit turns 2467 into 2468 and checks again.
  fireEvent.changeText(screen.getByLabelText('4'), '8');
  expect(screen.queryByText(WRONG)).toBeNull();
  expect(server).toHaveBeenCalledWith('zmstg/snkhmshya', request);
  expect(tuluvAvya().khandakhErkh?.tulkhuur).toBe('key');
});

test('a code that is not configured never matches', () => {
  open(null);
  type('0000');
  // Emptying the last box returns before the check.
  fireEvent.changeText(screen.getByLabelText('4'), '');
  expect(server).not.toHaveBeenCalled();
});

test('the server says why it refuses', () => {
  const toast = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh: toast });
  open('2468');
  server.mockReturnValueOnce(of({ aldaa: 'closed' }));
  type('2468');
  expect(toast).toHaveBeenLastCalledWith('Анхаар', 'closed');
  // A null answer has neither an error nor a key, so the message quotes it as JSON.
  server.mockReturnValueOnce(of(null));
  type('2468');
  expect(toast).toHaveBeenLastCalledWith('Анхаар', 'Нэвтэрч орох боломжгүй байна: null', 'medeelel');
});
