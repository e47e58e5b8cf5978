/** How long a digit typed in the price of a bundle takes to be painted: it is spread over 200 goods. */
import type { Bench } from './helpers';
import { measureTyping } from './typing';

const bundle: Bench = (helpers) =>
  helpers.visit(helpers.build('bench/bundle.tsx'), async ({ page }) => {
    await page.goto('/app/');
    const price = page.getByRole('textbox', { name: 'Худалдах үнэ' });
    await price.fill('');
    return measureTyping(helpers, 'bundle', page, async () => {
      for (let round = 0; round < 12; round++) {
        await price.pressSequentially('2000000', { delay: 100 });
        await page.getByText('Хассан дүн').waitFor();
        for (let digit = 0; digit < 7; digit++) await price.press('Backspace', { delay: 100 });
      }
    });
  });

export default bundle;
