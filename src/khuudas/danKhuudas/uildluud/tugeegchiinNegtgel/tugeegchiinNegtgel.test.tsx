/*
 * Renders the daily summary screen against prepared server answers and follows one receipt through
 * its life: shown after a good answer, kept after a failed one, removed when the day has no
 * documents. It then lets two requests overlap to check which answer wins. The steps build on each
 * other, since each starts from the receipt that the step before left on screen.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import TugeegchiinNegtgel from './tugeegchiinNegtgel';

const practice = practiceForClient();
const ZAM = 'sku_tugeegchiinNegtgelAvya';

it('keeps the day shown when an answer fails, and empties it for a day without documents', async () => {
  practice.signInAs('Tugeegch');
  const sonorduulga = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga });
  render(<TugeegchiinNegtgel />);
  const shuukh = async () => {
    fireEvent.press(screen.getByText('Шүүх'));
    // The loading label goes away when no request is pending, so this waits for all answers under
    // way and not just for the latest.
    await waitFor(() => expect(screen.queryByLabelText('Уншиж байна')).toBeNull(), { timeout: 10_000 });
  };

  expect(screen.queryByText('Хэвлэх')).toBeNull();
  practice.answerNext(ZAM, { json: { amjiltguiZochloluud: [{ khariltsagchiinNer: 'Онон' }] } });
  await shuukh();
  expect(screen.getByText(/^ТҮГЭЭГЧИЙН НЭГТГЭЛ/)).toBeTruthy();
  expect(practice.accepted(ZAM)).toMatchObject([{ tugeegch: 'tugeegch' }]);

  practice.answerNext(ZAM, { status: 500, json: { aldaa: 'UILDEL_KHIIKHGUI' } });
  await shuukh();
  // The print button is drawn only while a receipt is held, so it shows that the failed request
  // left the earlier one in place.
  expect(screen.getByText('Хэвлэх')).toBeTruthy();

  practice.answerNext(ZAM, { json: { amjilttaiZochloluud: [] } });
  await shuukh();
  expect(screen.queryByText('Хэвлэх')).toBeNull();
  expect(sonorduulga).toHaveBeenLastCalledWith(
    'Мэдээлэл олдсонгүй',
    expect.stringMatching(/^"\d{4}-\d\d-\d\d" өдрөөр мэдээ байхгүй байна\.$/),
    'medeelel',
  );

  // The day asked for last stays, however late the answer for another one comes.
  const zochlol = (khariltsagchiinNer: string) => ({ amjiltguiZochloluud: [{ khariltsagchiinNer }] });
  // The first request gets the slow answer and the second the quick one, so they arrive in reverse
  // order.
  practice.answerNext(
    ZAM,
    { json: { ...zochlol('Онон'), amjiltguiZochloliinToo: 1 }, delay: 400 },
    { json: { ...zochlol('Туул'), amjiltguiZochloliinToo: 1 } },
  );
  // Pressed without waiting, so that the next press overlaps with this request. The wait in shuukh
  // then covers both, and the late 'Онон' has arrived before the text is checked.
  fireEvent.press(screen.getByText('Шүүх'));
  await shuukh();
  expect(screen.getByText(/Туул/)).toBeTruthy();
  act(() => tuluvUgukh({ sonorduulgaKharuulakh: undefined }));
});
