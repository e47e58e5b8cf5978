import { fireEvent, render, screen } from '@testing-library/react-native';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from './khadgalaltiinUrDunTsonkh';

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
