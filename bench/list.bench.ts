/** How smoothly long lists with pictures scroll, beside a bare list of lines of text. */
import type { Bench, Helpers, Measure } from './helpers';
import { FLING, scroll } from './scroll';

/** Three times as fast as a thumb. */
const RACE = 3 * FLING;

/**
 * The hash picks the list that listPage.tsx draws: "#bare", "#order", or none for rows with
 * pictures. The speed is in px a second.
 */
const scrolled = (helpers: Helpers, folder: string, hash: string, speed: number) =>
  helpers.visit(folder, async ({ page, practice }) => {
    const session = practice.signIn('KhudaldaaniiTuluulugch');
    // Must come before the page is opened: listPage.tsx reads `session` while its module loads,
    // and a later assignment would reach it too late.
    await page.addInitScript((laidOut) => Object.assign(globalThis, { session: laidOut }), session);
    await page.goto(`/app/${hash}`);
    await page.getByText('Бараа 1', { exact: true }).waitFor();
    // The bare list draws no pictures, so waiting for one there would run into the timeout.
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
    // Only the flung ratio has a limit. A frame of 20 ms for goods against 16 ms for bare text
    // gives 1.25, within 1.5; the late frames are reported alone.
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
