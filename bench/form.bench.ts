/** How long a typed key takes to be painted in a form of 25 fields. */
import type { Bench } from './helpers';

const TEXT = 'Мандах хүнсний дэлгүүр Баянзүрх '.repeat(4);

/** Notes, in the page, the time from each key to the frame that shows it. */
function noteKeys() {
  addEventListener(
    'keydown',
    ({ timeStamp }) =>
      requestAnimationFrame(() => {
        // A message comes in behind the frame's painting, a timer may wait longer.
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => performance.measure('key', { start: timeStamp, end: performance.now() });
        port2.postMessage(null);
      }),
    true,
  );
}

const form: Bench = (helpers) =>
  helpers.visit(helpers.build('dev/form.tsx'), async ({ page }) => {
    await page.addInitScript(noteKeys);
    await page.goto('/app/#customerApproval');
    const field = page.getByRole('textbox', { name: 'Регистрийн дугаар' });
    await field.pressSequentially(TEXT, { delay: 100 });
    if ((await field.inputValue()) !== TEXT) throw new Error('The field lost keys.');
    const times = await page.evaluate(() =>
      performance.getEntriesByName('key').map(({ duration }) => duration),
    );
    const sorted = times.toSorted((a, b) => a - b);
    return [
      { name: 'form: key to paint, median', value: helpers.median(times), unit: 'ms' },
      {
        name: 'form: key to paint, 95th percentile',
        value: sorted[Math.floor(sorted.length * 0.95)]!,
        unit: 'ms',
        limit: 100,
      },
    ];
  });

export default form;
