/*
 * Checks the breakdown of a customer return while the answer about what the customer holds is
 * pending, after it arrives and after it fails. The helper opens the screen in a given mode with
 * the request left open, and each test then settles it at the moment it needs. That makes the
 * state before the answer testable as well as the one after.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UNSHIJ_CHADSANGUI } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { testKhariu } from '#/server_client/testKhariu';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import BaraaniiZadargaaBusad from '.';

const server = testKhariu();

/** Opens the breakdown of a return; gives what answers the question for what the customer holds. */
async function neekh(ajillakhGorim: string) {
  // The menu chosen in the store is what makes this a customer return, so it has to be set before
  // the screen renders.
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUTSAALTIIN_KHUSELT, sonorduulgaKharuulakh: jest.fn() });
  const khariu = {} as Record<'resolve' | 'reject', (utga: unknown) => void>;
  // The reset drops the answers of the previous test. Every request made during one test receives
  // this same promise.
  server.mockReset().mockReturnValue(
    new Promise((resolve, reject) => {
      // The promise runs this function immediately, so both handles are filled in before the
      // screen can ask. They are returned in a plain object because returning the promise itself
      // from an async function would make the caller wait for an answer that only the caller can
      // give.
      Object.assign(khariu, { resolve, reject });
    }),
  );
  // Naming a parent page marks the opening as one for the whole goods line and not for a single
  // expiry band.
  const params = {
    sergeekh: new Date(),
    ajillakhGorim,
    gorim: 'kheviin' as const,
    damjuulakhUtga: { songogdsonBaraa: { baarKodniiKhoch: 'B' }, etsegKhuudas: 'jagsaalt' },
    setuurchlultteiBaraanuud: jest.fn(),
  };
  render(<BaraaniiZadargaaBusad route={{ key: 'k', params }} />);
  await act(async () => {});
  return khariu;
}

test('a return can be typed once it is known what the customer holds', async () => {
  const khariu = await neekh('duusakhKhugatsaa');
  // Neither a field nor the save button may exist yet. The query form is used because it gives
  // null for a missing element where the get form throws.
  expect(screen.queryByLabelText(/^Тоо /)).toBeNull();
  expect(screen.queryByText('Хадгалах')).toBeNull();
  await act(async () => khariu.resolve([{ duusakhOgnoo: '2099-01-01', too: 5 }]));
  // The 5 pieces held are proposed as the return straight away; typing 2 replaces them and is not
  // added to them.
  expect(screen.getByText('Нийт тоо: 5')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Тоо 2099-01-01'), '2');
  expect(screen.getByText('Нийт тоо: 2')).toBeTruthy();
});

test('serials that could not be fetched are not said to be missing', async () => {
  const khariu = await neekh('baraa_tsuvral');
  // Checked while loading and again after the failure: only an answer that has arrived can show
  // that there are no serials.
  expect(screen.queryByText('Цувралын мэдээлэл олдсонгүй!')).toBeNull();
  await act(async () => khariu.reject(new Error()));
  expect(screen.getByText(UNSHIJ_CHADSANGUI)).toBeTruthy();
  expect(screen.queryByText('Цувралын мэдээлэл олдсонгүй!')).toBeNull();
});

test('a new date opens at once', async () => {
  const khariu = await neekh('duusakhKhugatsaaSavBaglaatai');
  const zadgai = { savlagaaniiKhoch: 'Zadgai', khairtsganDakhiToo: 1, too: 5 };
  await act(async () => khariu.resolve([{ ...zadgai, duusakhOgnoo: '2099-01-01' }]));
  expect(screen.getAllByLabelText('Тоо Задгай')).toHaveLength(1);
  fireEvent.press(screen.getByText('МӨР НЭМЭХ'));
  // The second field appears without another press, so the added row is already unfolded.
  expect(screen.getAllByLabelText('Тоо Задгай')).toHaveLength(2);
});

test('of the loose pieces of goods whose boxes have serials a customer may return some', async () => {
  const khariu = await neekh('baraa_duusakhOgnoo_savBaglaaTsuvraltai');
  const duusakhOgnoo = '2099-01-01';
  await act(async () =>
    khariu.resolve([
      { savlagaaniiKhoch: 'K12', khairtsganDakhiToo: 12, savlagaaniiTsuvral: 'X1', duusakhOgnoo, too: 1 },
      { savlagaaniiKhoch: 'Zadgai', khairtsganDakhiToo: 1, duusakhOgnoo, too: 146 },
    ]),
  );
  // One box of 12 and 146 loose pieces make 158. Lowering the loose ones to 3 leaves the box with
  // its serial untouched: 12 + 3 = 15.
  expect(screen.getByText('Нийт тоо: 158')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Тоо Задгай 2'), '3');
  expect(screen.getByText('Нийт тоо: 15')).toBeTruthy();
});
