/** How long the goods list takes to open, and the unfinished order to be kept and found again. */
import { employees } from '../practice/data/employees';
import { PASSWORD } from '../practice/settings';
import type { Bench, Helpers } from './helpers';

const GOODS_LIST = 'zmstg/fex/tnkhbjkha';

/** From the tap to the first row, without the time between question and answer. */
const opening = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page }) => {
    await page.goto('/');
    await page.getByPlaceholder('Нэвтрэх нэр').fill(employees[0]!.login);
    await page.getByPlaceholder('Нэвтрэх үг').fill(PASSWORD);
    await page.getByPlaceholder('Нэвтрэх үг').press('Enter');
    await page.getByText('visit', { exact: true }).click();
    const drawn = page.evaluate(
      (path) =>
        new Promise<number>((resolve) => {
          let tap = 0;
          document.addEventListener('click', () => (tap ||= performance.now()), {
            capture: true,
            once: true,
          });
          const watcher = new MutationObserver(() => {
            if (!/\b2\d{12}\b/.test(document.body.textContent ?? '')) return;
            watcher.disconnect();
            requestAnimationFrame(() =>
              setTimeout(() => {
                // Refused at first, the request is sent again with a new token.
                const requests = performance
                  .getEntriesByType('resource')
                  .filter(({ name }) => name.endsWith(path)) as PerformanceResourceTiming[];
                const asked = requests[0]!.startTime;
                const answered = requests.at(-1)!.responseEnd;
                resolve(asked - tap + performance.now() - answered);
              }),
            );
          });
          watcher.observe(document.body, { childList: true, subtree: true, characterData: true });
        }),
      GOODS_LIST,
    );
    await page.getByText('> Захиалга авах').click();
    return drawn;
  });

const goodsList: Bench = async (helpers) => {
  const folder = helpers.build('dev/visit.tsx');
  const openings: number[] = [];
  for (let round = 0; round < 5; round++) openings.push(await opening(helpers, folder));

  const times = await helpers.visit(helpers.build('bench/storedCart.tsx'), async ({ page }) => {
    await page.goto('/app/');
    const shown = page.getByTestId('times').filter({ hasText: /\d/ });
    return (await shown.textContent())!.split(' ').map(Number);
  });
  return [
    {
      name: 'goods list: tap to first rows, without the server',
      value: helpers.median(openings),
      unit: 'ms',
      limit: 500,
    },
    {
      name: 'unfinished order of 500 lines: written and read',
      value: helpers.median(times),
      unit: 'ms',
      limit: 50,
    },
  ];
};

export default goodsList;
