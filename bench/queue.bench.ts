/** How long waiting documents and those of sales monitoring take to show, and a tick among many to be seen. */

import type { Page } from '@playwright/test';
import { logIn } from '../e2e/support';
import type { Buleg } from '../src/server_client/turul';
import type { Bench, Helpers } from './helpers';
import { percentile95 } from './painted';
import { replyToText } from './reply';
import { tapToText } from './tap';

const ORDERS = 'zmstg/fex/bshkhtzja';
const MONITORING = 'sku_tugeeltiinKhyanaltiinBarimtiinJagsaaltAvya';

/**
 * Differs from row to row only in codes and sums, which count up with the index. The customer's
 * code is what the measurements look for.
 */
const rows = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    barimtiinKhoch: `B${index}`,
    barimtiinTurul: 'Butsaalt',
    suuldKhiigdsenUildel: 'Khoishluulsan',
    ursgaliinTulkhuur: `U${index}`,
    khariltsagchiinKhoch: `K${90_000 + index}`,
    khariltsagchiinNer: 'Мандах хүнсний дэлгүүр',
    niitDun: 120_000 + index,
    niitKhyamdral: 5000,
    tulukhDun: 115_000 + index,
    khudaldaaniiTuluulugchiinKhoch: 'A001',
    khudaldaaniiTuluulugchiinNer: 'Б.Номин',
    tugeegchiinKhoch: 'A004',
    tugeegchiinNer: 'Ц.Баатар',
    burtgesenAjiltniiKhoch: 'A001',
    burtgesenAjiltniiNer: 'Б.Номин',
    burtgesenOgnoo: '2026-05-04 09:12:00',
    khurgegdekhOgnoo: '2026-05-05',
  }));
/**
 * Matches K90000 to K90009, the first ten rows, so any of them on the screen ends the measurement.
 */
const FIRST_ROW = 'K9000\\d';

/**
 * Lets the home screen come to rest before anything is timed: the network must be quiet, and
 * another second passes for work that follows the answers.
 */
async function openHome(page: Page, role: Buleg): Promise<void> {
  await logIn(page, role);
  await page.getByText('Шийдвэрлэх баримт').waitFor();
  // Read before it is tapped.
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000);
}

const tile = (page: Page) => page.getByRole('button', { name: /^Захиалгын борлуулалт \d/ });

/**
 * Times from the tap to the first card, with the call for the documents left out. The watcher has
 * to be started before the tap.
 */
const openingQueue = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    practice.answerNext(ORDERS, { json: rows(20) });
    await openHome(page, 'BorluulaltiinManager');
    const shown = tapToText(page, FIRST_ROW, ORDERS);
    await tile(page).click();
    return shown;
  });

/** In the page: notes the time from each tap on a check box to the frame that shows its tick. */
function noteTicks() {
  // Holds the latest tap alone, so each tick must be seen before the next tap. Listening in the
  // capture phase notes the tap before handlers deeper in the page run.
  let tap = 0;
  addEventListener('click', ({ timeStamp }) => (tap = timeStamp), true);
  new MutationObserver(() =>
    requestAnimationFrame(() => {
      // A frame callback runs before the frame is painted. A message sent from it is handled as a
      // task of its own afterwards, so the end includes the work of style and layout.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => performance.measure('tick', { start: tap, end: performance.now() });
      port2.postMessage(null);
    }),
  ).observe(document.body, { subtree: true, attributes: true, attributeFilter: ['aria-checked'] });
}

/**
 * Clicks the first four boxes in turn, ten times each, so each is ticked and unticked by turns.
 * One visit thus gives 40 times.
 */
const ticking = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    practice.answerNext(ORDERS, { json: rows(200) });
    await openHome(page, 'BorluulaltiinManager');
    await tile(page).click();
    const boxes = page.getByRole('checkbox').filter({ visible: true });
    // The fourth box is the last one needed; once it is there, the clicks can begin.
    await boxes.nth(3).waitFor();
    await page.waitForTimeout(1000);
    // Installed only after the list has settled, so changes of `aria-checked` while the cards
    // appear aren't counted.
    await page.evaluate(noteTicks);
    for (let round = 0; round < 40; round++) {
      await boxes.nth(round % 4).click();
      await page.waitForTimeout(400);
    }
    const times = await page.evaluate(() =>
      performance.getEntriesByName('tick').map(({ duration }) => duration),
    );
    // Each click must give exactly one measure. A tick that was missed, or one drawn in two steps,
    // would shift the percentile unnoticed. Of 40 times the percentile is the 39th, the second
    // slowest.
    if (times.length !== 40) throw new Error(`${times.length} of 40 ticks were seen.`);
    return percentile95(times);
  });

/**
 * Here the clock starts when the answer has been read, not at the tap, so the click needs no
 * watcher around it. `replyToText` adds its script to the page and so has to come before the
 * login.
 */
const openingMonitoring = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    practice.answerNext(MONITORING, { json: rows(2000) });
    const shown = await replyToText(page, MONITORING, FIRST_ROW);
    await openHome(page, 'Tugeegch');
    await page.getByRole('button', { name: /Хойшлуулсан буцаалт/ }).click();
    return shown();
  });

/**
 * Awaits each measurement before the next begins, as visits side by side would compete for the
 * processor.
 */
async function rounds(measure: () => Promise<number>): Promise<number[]> {
  const times: number[] = [];
  for (let round = 0; round < 5; round++) times.push(await measure());
  return times;
}

/**
 * Openings give one time a visit and are repeated five times for a median. Ticking gathers its 40
 * times in a single visit.
 */
const queue: Bench = async (helpers) => {
  const folder = helpers.build();
  return [
    {
      name: 'queue: tap on a tile to first cards, without the server',
      value: helpers.median(await rounds(() => openingQueue(helpers, folder))),
      unit: 'ms',
      limit: 500,
    },
    {
      name: 'queue of 200 cards: a tick is shown, 95th percentile',
      value: await ticking(helpers, folder),
      unit: 'ms',
      limit: 100,
    },
    {
      name: 'monitoring: answer of 2,000 documents to first cards',
      value: helpers.median(await rounds(() => openingMonitoring(helpers, folder))),
      unit: 'ms',
      limit: 500,
    },
  ];
};

export default queue;
