import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from './khadgalaltiinUrDunTsonkh';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

test('the window closes before the screen goes on, and shows a warning beside the success', () => {
  const steps: string[] = [];
  render(
    <KhadgalaltiinUrDunTsonkhniiAjillagaa
      showKhUrDunTsonkh
      setShowKhUrDunTsonkh={(kharuulakh) => steps.push(`shown: ${kharuulakh}`)}
      burtgelDuussan={() => steps.push('finished')}
      ankhaaruulga="И-баримт илгээгдсэнгүй"
    />,
  );
  expect(screen.getByText('Амжилттай захиалагдлаа.')).toBeTruthy();
  expect(screen.getByText('И-баримт илгээгдсэнгүй')).toBeTruthy();
  fireEvent.press(screen.getByText('ХААХ'));
  expect(steps).toEqual(['shown: false', 'finished']);
});

test.each([
  ['Tugeegch', true],
  ['KhudaldaaniiTuluulugch', false],
] as const)('%s prints from the window: %s', async (buleg, khevledeg) => {
  tuluvUgukh({ khandakhErkh: { buleg } as KhandakhErkh });
  const setShow = jest.fn();
  const khevlekhMedeelel = { damjuulakhUtga: { barimtiinDugaar: '17', baraanuud: [] } };
  render(
    <KhadgalaltiinUrDunTsonkhniiAjillagaa
      showKhUrDunTsonkh
      setShowKhUrDunTsonkh={setShow}
      burtgelDuussan={jest.fn()}
      khevlekhMedeelel={khevlekhMedeelel}
    />,
  );
  const tovch = screen.queryByText('БАРИМТ ХЭВЛЭХ');
  expect(!!tovch).toBe(khevledeg);
  if (!tovch) return;
  fireEvent.press(tovch);
  // No printer is known yet: the window makes room for choosing one.
  await waitFor(() =>
    expect(neekh).toHaveBeenCalledWith(
      APPZAM.UILDLUUD.TukhuurumjSongoodKhevlekh,
      expect.objectContaining({ khevlekhMedeelel }),
    ),
  );
  expect(setShow).toHaveBeenCalledWith(false);
});
