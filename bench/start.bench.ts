/** How long it takes from opening the page to a screen that takes typing. */
import type { Bench, Helpers } from './helpers';

const RUNS = 9;

/** Notes, in the page, when its first text field lies open to the finger. */
function noteFirstField() {
  const firstField = new Promise<number>((done) => {
    const looking = setInterval(() => {
      const field = document.querySelector('input');
      const { left = 0, top = 0, width = 0, height = 0 } = field?.getBoundingClientRect() ?? {};
      if (!field || width === 0 || document.elementFromPoint(left + width / 2, top + height / 2) !== field)
        return;
      clearInterval(looking);
      done(performance.now());
    }, 5);
  });
  Object.assign(window, { firstField });
}

const timeToTyping = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page }) => {
    await page.addInitScript(noteFirstField);
    await page.goto('/app/');
    // A locator runs code of its own in the page, so none is used before the field is there.
    const time = await page.evaluate(() => (window as unknown as { firstField: Promise<number> }).firstField);
    const field = page.locator('input').first();
    await field.pressSequentially('a');
    if ((await field.inputValue()) !== 'a') throw new Error('The first field took no typing.');
    return time;
  });

const start: Bench = async (helpers) => {
  const folders = [
    helpers.build(),
    helpers.build('bench/emptyApp.tsx'),
    helpers.build('bench/leastStart.tsx'),
  ];
  const times: number[][] = folders.map(() => []);
  for (let run = 0; run < RUNS; run++)
    for (const [i, folder] of folders.entries()) times[i]!.push(await timeToTyping(helpers, folder));
  const [app, empty, least] = times.map(helpers.median) as [number, number, number];
  return [
    { name: 'start: login screen takes typing', value: app, unit: 'ms' },
    { name: 'start: empty app takes typing', value: empty, unit: 'ms' },
    { name: 'start: least way to a login takes typing', value: least, unit: 'ms' },
    // The questions before the login and the wait for them are no choice of the app's.
    { name: 'start: login screen against the least way to one', value: app / least, unit: '×', limit: 1.6 },
  ];
};

export default start;
