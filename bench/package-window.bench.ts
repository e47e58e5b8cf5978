/** How long a digit typed in the package window takes to be painted over a cart of 300 lines. */
import type { Bench } from './helpers';
import { measureTyping } from './typing';

const packageWindow: Bench = (helpers) =>
  helpers.visit(helpers.build('bench/packageWindow.tsx'), async ({ page }) => {
    await page.goto('/app/');
    const boxes = page.getByRole('textbox', { name: 'Тоо Хайрцаг 12ш' });
    await boxes.fill('');
    return measureTyping(helpers, 'package window', page, async () => {
      for (let round = 0; round < 12; round++) {
        await boxes.pressSequentially('48213', { delay: 100 });
        await page.getByRole('dialog').getByText('578,556').waitFor();
        for (let digit = 0; digit < 5; digit++) await boxes.press('Backspace', { delay: 100 });
      }
    });
  });

export default packageWindow;
