/** How long a typed key takes to be painted in a form of 25 fields. */
import type { Bench } from './helpers';
import { measureTyping } from './typing';

const TEXT = 'Мандах хүнсний дэлгүүр Баянзүрх '.repeat(4);

const form: Bench = (helpers) =>
  helpers.visit(helpers.build('dev/form.tsx'), async ({ page }) => {
    await page.goto('/app/#customerApproval');
    const field = page.getByRole('textbox', { name: 'Регистрийн дугаар' });
    await field.focus();
    return measureTyping(helpers, 'form', page, async () => {
      await field.pressSequentially(TEXT, { delay: 100 });
      if ((await field.inputValue()) !== TEXT) throw new Error('The field lost keys.');
    });
  });

export default form;
