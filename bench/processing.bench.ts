/** How long a waiting document of 300 lines takes to open, to turn its pages, and to show a changed quantity. */

import { logIn } from '../e2e/support';
import type { Line } from '../practice/data/documents';
import { goods } from '../practice/data/goods';
import { lineOf } from '../practice/data/sampleDocuments';
import type { Bench, Helpers } from './helpers';
import { paintedAfter, percentile95 } from './painted';
import { tapToText } from './tap';

/**
 * The same path names the call whose answer is replaced and the one whose time is left out of the
 * opening.
 */
const LINES = 'zmstg/fex/tabakhbbjpaya';
/**
 * Must equal the number of rows the app shows on a page, as the first line of each page is looked
 * up by it: 300 lines make 12 pages, numbered 0 to 11.
 */
const PAGE = 25;

/** Goods that ask for a quantity alone. Of each some pieces are missing: all of them typed again need no reason. */
const document: Line[] = goods
  .filter(({ tracking }) => tracking === 'none')
  .slice(0, 300)
  .map((each, index) => ({
    ...lineOf(each, 'Төв агуулах', 1000 + index),
    savlagaanuud: null,
    gargasanToo: 5,
    uldegdel: 9999,
    bolomjitUldegdel: 9999,
  }));

/**
 * One visit gives one opening, 22 page turns and 20 changed quantities. The order matters: the
 * turns end on the first page, where the lines to be changed are.
 */
const measureOnce = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    practice.answerNext(LINES, { json: document });
    await logIn(page, 'AguulakhiinNyarav');
    await page.getByRole('button', { name: /^Захиалгын борлуулалт \d/ }).click();
    const card = page.getByText('№ 23', { exact: true });
    await card.waitFor();
    // Started before the tap and awaited after it, or the tap itself could be missed. The pattern
    // is a barcode of 13 digits that begins with 2, the sign that rows are there.
    const opened = tapToText(page, '\\b2\\d{12}\\b', LINES);
    await card.click();
    const opening = await opened;

    const turns: number[] = [];
    const turn = async (name: string, to: number) => {
      const shown = paintedAfter(page, 'click', document[to * PAGE]!.baarKodniiKhoch);
      await page.getByRole('button', { name }).first().click();
      turns.push(await shown);
      await page.waitForTimeout(400);
    };
    // Forward through pages 1 to 11, then back from 10 to 0. `document` is the list of lines
    // above, not the page's DOM.
    for (let to = 1; to < document.length / PAGE; to++) await turn('Дараах хуудас', to);
    for (let to = document.length / PAGE - 2; to >= 0; to--) await turn('Өмнөх хуудас', to);

    const changes: number[] = [];
    // Twenty lines fit on the first page of 25, so no page has to be turned between them.
    for (const { baarKodniiKhoch, gargakhToo } of document.slice(0, 20)) {
      await page.getByText(baarKodniiKhoch, { exact: true }).click();
      const field = page.getByRole('dialog').getByRole('textbox');
      await field.fill(String(gargakhToo));
      // Set up after the field is filled, so the clock starts with Enter. The row shows thousands
      // with a comma, and the text must match it exactly: 1200 is sought as "1,200".
      const shown = paintedAfter(page, 'keydown', Number(gargakhToo).toLocaleString('en'));
      await field.press('Enter');
      changes.push(await shown);
      await page.waitForTimeout(400);
    }
    return { opening, turns, changes };
  });

const processing: Bench = async (helpers) => {
  const folder = helpers.build();
  const rounds = [];
  // One round after another, so they don't slow each other down. Three rounds give 66 turns and 60
  // changes; the 95th percentile is then the 63rd and the 58th in ascending order.
  for (let round = 0; round < 3; round++) rounds.push(await measureOnce(helpers, folder));
  const name = 'waiting document of 300 lines';
  return [
    {
      name: `${name}: tap to first rows, without the server`,
      value: helpers.median(rounds.map(({ opening }) => opening)),
      unit: 'ms',
      limit: 500,
    },
    {
      name: `${name}: a turned page, 95th percentile`,
      value: percentile95(rounds.flatMap(({ turns }) => turns)),
      unit: 'ms',
      limit: 100,
    },
    {
      name: `${name}: a changed quantity, 95th percentile`,
      value: percentile95(rounds.flatMap(({ changes }) => changes)),
      unit: 'ms',
      limit: 100,
    },
  ];
};

export default processing;
