/** How smoothly 10,000 goods with pictures scroll from end to end, beside a bare list of as many lines of text. */
import type { Bench, Helpers } from './helpers';

/** Three times as fast as a thumb flings a list. */
const SPEED_PX_PER_S = 30_000;

/** In the page: scrolls to the end and gives the share of frames that took longer than one refresh of the screen. */
async function scrollToEnd(speed: number): Promise<number> {
  const list = Array.from(document.querySelectorAll('div')).find(
    ({ scrollHeight, clientHeight }) => scrollHeight > clientHeight * 10,
  )!;
  const start = performance.now();
  let [last, frames, late] = [start, 0, 0];
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    const now = await new Promise<number>(requestAnimationFrame);
    frames++;
    // The clock of the frames wavers by a fraction of a millisecond.
    if (now - last > 16.7 + 1) late++;
    last = now;
    list.scrollTop = ((now - start) / 1000) * speed;
  }
  return (late / frames) * 100;
}

const lateFrames = (helpers: Helpers, folder: string, hash: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    const session = practice.signIn('KhudaldaaniiTuluulugch');
    await page.addInitScript((laidOut) => Object.assign(globalThis, { session: laidOut }), session);
    await page.goto(`/app/${hash}`);
    await page.getByText('Бараа 1', { exact: true }).waitFor();
    if (!hash) await page.locator('img').first().waitFor({ state: 'attached' });
    const share = await page.evaluate(scrollToEnd, SPEED_PX_PER_S);
    await page.getByText('Бараа 10000').waitFor();
    return share;
  });

const list: Bench = async (helpers) => {
  const folder = helpers.build('bench/listPage.tsx');
  const bare = await lateFrames(helpers, folder, '#bare');
  const ours = await lateFrames(helpers, folder, '');
  return [
    { name: 'list: frames over 16.7 ms, 10,000 goods with pictures', value: ours, unit: '%' },
    { name: 'list: frames over 16.7 ms, bare list of text', value: bare, unit: '%' },
  ];
};

export default list;
