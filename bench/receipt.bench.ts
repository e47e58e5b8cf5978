/** How long it takes until the issue receipt of 300 lines, each from two lots, is ready for the printer. */
import type { Bench } from './helpers';

const LIMIT_MS = 100;
const RUNS = 20;

const receipt: Bench = (helpers) =>
  helpers.visit(helpers.build('bench/receipt.tsx'), async ({ page }) => {
    await page.goto('/');
    await page.waitForFunction('globalThis.receiptBytes');
    const times: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const made = (await page.evaluate('receiptBytes()')) as { time: number; lots: number; size: number };
      if (made.lots < 600 || made.size < 30_000) throw new Error('The receipt lacks lots.');
      times.push(made.time);
    }
    return [
      { name: 'receipt: 300 lines of two lots', value: helpers.median(times), unit: 'ms', limit: LIMIT_MS },
      // Before the browser has compiled what makes it; the printer is still being connected then.
      { name: 'receipt: the first one', value: times[0]!, unit: 'ms' },
    ];
  });

export default receipt;
