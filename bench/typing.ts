import type { Page } from '@playwright/test';
import type { Helpers, Measure } from './helpers';
import { percentile95 } from './painted';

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

/** Measures how long each key that `type` presses takes to be painted. */
export async function measureTyping(
  { median }: Helpers,
  name: string,
  page: Page,
  type: () => Promise<void>,
): Promise<Measure[]> {
  await page.evaluate(noteKeys);
  await type();
  const times = await page.evaluate(() =>
    performance.getEntriesByName('key').map(({ duration }) => duration),
  );
  return [
    { name: `${name}: key to paint, median`, value: median(times), unit: 'ms' },
    {
      name: `${name}: key to paint, 95th percentile`,
      value: percentile95(times),
      unit: 'ms',
      limit: 100,
    },
  ];
}
