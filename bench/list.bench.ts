/** How smoothly long lists with pictures scroll, beside a bare list of lines of text. */
import type { Bench, Helpers, Measure } from './helpers';

/** As fast as a thumb flings a list, in px a second, and three times as fast. */
const FLING = 10_000;
const RACE = 3 * FLING;

/**
 * In the page: scrolls to the end, or for 30 s, and gives the share of frames that took longer than one refresh of the
 * screen, in per cent, and the time of a frame, in ms.
 */
async function scroll(speed: number): Promise<{ late: number; frame: number }> {
  const list = Array.from(document.querySelectorAll('div')).find(
    ({ scrollHeight, clientHeight }) => scrollHeight > clientHeight * 10,
  )!;
  const start = performance.now();
  let [last, frames, late] = [start, 0, 0];
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1 && last - start < 30_000) {
    const now = await new Promise<number>(requestAnimationFrame);
    frames++;
    // The clock of the frames wavers by a fraction of a millisecond.
    if (now - last > 16.7 + 1) late++;
    last = now;
    list.scrollTop = ((now - start) / 1000) * speed;
  }
  return { late: (late / frames) * 100, frame: (last - start) / frames };
}

const scrolled = (helpers: Helpers, folder: string, hash: string, speed: number) =>
  helpers.visit(folder, async ({ page, practice }) => {
    const session = practice.signIn('KhudaldaaniiTuluulugch');
    await page.addInitScript((laidOut) => Object.assign(globalThis, { session: laidOut }), session);
    await page.goto(`/app/${hash}`);
    await page.getByText('Бараа 1', { exact: true }).waitFor();
    if (hash !== '#bare') await page.locator('img').first().waitFor({ state: 'attached' });
    return page.evaluate(scroll, speed);
  });

const list: Bench = async (helpers) => {
  const folder = helpers.build('bench/listPage.tsx');
  const measures: Measure[] = [];
  for (const [speed, manner] of [
    [FLING, 'flung'],
    [RACE, 'raced'],
  ] as const) {
    const bare = await scrolled(helpers, folder, '#bare', speed);
    const pictures = await scrolled(helpers, folder, '', speed);
    const order = await scrolled(helpers, folder, '#order', speed);
    measures.push(
      { name: `list ${manner}: late frames, bare list of text`, value: bare.late, unit: '%' },
      { name: `list ${manner}: late frames, 10,000 rows with pictures`, value: pictures.late, unit: '%' },
      { name: `list ${manner}: late frames, 5,000 goods of an order`, value: order.late, unit: '%' },
      {
        name: `list ${manner}: a frame, goods against bare list`,
        value: order.frame / bare.frame,
        unit: '×',
        limit: speed === FLING ? 1.5 : undefined,
      },
    );
  }
  return measures;
};

export default list;
