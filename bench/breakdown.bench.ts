/** How long a digit typed in the breakdown of a goods item takes to be painted: it is spread over the serials. */
import type { Bench } from './helpers';
import { measureTyping } from './typing';

const breakdown: Bench = (helpers) =>
  helpers.visit(helpers.build('bench/breakdown.tsx'), async ({ page }) => {
    await page.goto('/app/');
    const boxes = page.getByRole('textbox', { name: 'Тоо Хайрцаг 40ш' });
    await boxes.fill('');
    return measureTyping(helpers, 'breakdown', page, async () => {
      for (let round = 0; round < 12; round++) {
        await boxes.pressSequentially('48213', { delay: 100 });
        await page.getByText(`Нийт тоо: ${48213 * 40}`).waitFor();
        for (let digit = 0; digit < 5; digit++) await boxes.press('Backspace', { delay: 100 });
      }
    });
  });

export default breakdown;
