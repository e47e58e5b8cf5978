/** How smoothly long lists with pictures scroll from end to end, beside a bare list of lines of text. */
import type { Bench, Helpers } from './helpers';

/** Three times as fast as a thumb flings a list. */
const SPEED_PX_PER_S = 30_000;

/**
 * In the page: scrolls to the end and gives the share of frames that took longer than one refresh of the screen, in
 * per cent, and the time of a frame, in ms.
 */
async function scrollToEnd(speed: number): Promise<{ late: number; frame: number }> {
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
  return { late: (late / frames) * 100, frame: (last - start) / frames };
}

const scrolled = (helpers: Helpers, folder: string, hash: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    const session = practice.signIn('KhudaldaaniiTuluulugch');
    await page.addInitScript((laidOut) => Object.assign(globalThis, { session: laidOut }), session);
    await page.goto(`/app/${hash}`);
    await page.getByText('Бараа 1', { exact: true }).waitFor();
    if (hash !== '#bare') await page.locator('img').first().waitFor({ state: 'attached' });
    const figures = await page.evaluate(scrollToEnd, SPEED_PX_PER_S);
    await page.getByText(hash === '#order' ? 'Бараа 5000' : 'Бараа 10000').waitFor();
    return figures;
  });

const list: Bench = async (helpers) => {
  const folder = helpers.build('bench/listPage.tsx');
  const bare = await scrolled(helpers, folder, '#bare');
  const pictures = await scrolled(helpers, folder, '');
  const order = await scrolled(helpers, folder, '#order');
  return [
    { name: 'list: frames over 16.7 ms, 10,000 rows with pictures', value: pictures.late, unit: '%' },
    { name: 'list: frames over 16.7 ms, 5,000 goods of an order', value: order.late, unit: '%' },
    { name: 'list: frames over 16.7 ms, bare list of text', value: bare.late, unit: '%' },
    {
      name: 'list: a frame, goods against bare list',
      value: order.frame / bare.frame,
      unit: '×',
      limit: 1.5,
    },
  ];
};

export default list;
