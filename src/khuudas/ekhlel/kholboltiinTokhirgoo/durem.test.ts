/*
 * Checks both ways of saving the connection settings, one that waits for the storage and one that
 * does not, with the storage mocked. The setters and callbacks are plain mocks, so each test sees
 * which messages were set and whether the flow went on.
 */
import { NEVER } from 'rxjs';
import { khandakhMedeelelUgukh, khandakhMedeelelUgukh_resolve } from '#/server_client/khadgalalt';
import { khandakhTokhirgooUrDun, khandakhTokhirgooUrDun_resolve } from './durem';

// The awaited variant reports success unless a test overrides it for one call.
jest.mock('#/server_client/khadgalalt', () => ({
  khandakhMedeelelUgukh: jest.fn(),
  khandakhMedeelelUgukh_resolve: jest.fn(async () => true),
}));
const store = jest.mocked(khandakhMedeelelUgukh_resolve);

const NO_ADDRESS = 'Хандах хаяг оруулна уу!';
const NO_ORGANISATION = 'Байгууллагын нэрээ оруулна уу!';

// The last two columns are the expected messages, where '' means that the field's message is
// cleared. A name of three blanks counts as missing, just like undefined.
test.each([
  ['', '', NO_ADDRESS, NO_ORGANISATION],
  ['', 'nomgon', NO_ADDRESS, ''],
  ['server:80', undefined, '', NO_ORGANISATION],
  ['server:80', '   ', '', NO_ORGANISATION],
])(
  'address "%s", organisation "%s" store nothing',
  async (khandakhKhayag, baiguullaga, address, organisation) => {
    const [setErrorKHKH, setErrorB, done] = [jest.fn(), jest.fn(), jest.fn()];
    await khandakhTokhirgooUrDun_resolve({ khandakhKhayag, baiguullaga, setErrorKHKH, setErrorB }, done);
    // Both setters are called on each attempt, so two missing fields are reported together.
    expect(setErrorKHKH).toHaveBeenCalledWith(address);
    expect(setErrorB).toHaveBeenCalledWith(organisation);
    expect(store).not.toHaveBeenCalled();
    expect(done).not.toHaveBeenCalled();
  },
);

test('stores the address as typed and the name without the blanks around it, then goes on', async () => {
  const [clear, done] = [jest.fn(), jest.fn()];
  const typed = { khandakhKhayag: ' server:80 ', baiguullaga: ' nomgon ', chiglel: '' };
  await khandakhTokhirgooUrDun_resolve({ ...typed, setErrorKHKH: clear, setErrorB: clear }, done);
  // Only the name loses its blanks: ' nomgon ' becomes 'nomgon', while ' server:80 ' goes through
  // unchanged.
  expect(store).toHaveBeenCalledWith({ ...typed, baiguullaga: 'nomgon' });
  expect(done).toHaveBeenCalledTimes(1);

  // The storage now reports failure once, so the count of done stays at the 1 from the first save.
  store.mockResolvedValueOnce(false);
  await khandakhTokhirgooUrDun_resolve({ ...typed, setErrorKHKH: clear, setErrorB: clear }, done);
  expect(done).toHaveBeenCalledTimes(1);
});

test('a window with the same fields closes without waiting for the storage', () => {
  // NEVER does not emit or complete, so a window that waited for the storage would stay open and
  // fail the test.
  jest.mocked(khandakhMedeelelUgukh).mockReturnValue(NEVER);
  const [clear, show] = [jest.fn(), jest.fn()];
  const typed = { khandakhKhayag: 'server:80', baiguullaga: 'nomgon', setErrorKHKH: clear, setErrorB: clear };
  // An empty organisation neither stores nor closes, which is why the later count of stored calls
  // is 1.
  khandakhTokhirgooUrDun({
    tsonkhniiMedeelel: { ...typed, baiguullaga: '' },
    setShowKhandakhTokhirgoo: show,
  });
  expect(show).not.toHaveBeenCalled();
  khandakhTokhirgooUrDun({ tsonkhniiMedeelel: typed, setShowKhandakhTokhirgoo: show });
  expect(khandakhMedeelelUgukh).toHaveBeenCalledTimes(1);
  expect(show).toHaveBeenCalledWith(false);
});
