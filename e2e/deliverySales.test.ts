/*
 * Follows delivery sales through a distributor's hands: a whole loading is taken over, then one
 * customer's share is handed on. The second half needs the first, since the goods handed over are
 * those just taken.
 */
import { expect, test } from './support';

test('a distributor takes delivery sales over and hands them to a customer', async ({
  page,
  practice,
  login,
}) => {
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  const back = () => page.getByRole('button', { name: 'Буцах' }).filter({ visible: true }).click();
  const confirm = async () => {
    await shown('Хадгалах').click();
    await page.getByText('ТИЙМ').click();
  };
  await login('Tugeegch');
  await page.getByRole('button', { name: /^Хүргэлтийн борлуулалт авах/ }).click();
  await shown('№ 4').click();
  const search = page.getByPlaceholder('Харилцагчаар хайх');
  await search.fill('K10222');
  await search.press('Enter');
  await expect(shown(/K102/)).toHaveCount(1);
  // Those that the search has left out are meant too.
  await confirm();
  await expect(shown('Хүлээн авлаа')).toBeVisible();
  // The codes arrive as one string with commas. All 23 are expected although the search left a
  // single row, so the search narrows the view and not the choice.
  const [taken] = practice.accepted('zmstg/fex/khbztkhaya') as { barimtuud: string }[];
  expect(taken!.barimtuud.split(',')).toHaveLength(23);
  await expect(shown('№ 4')).toHaveCount(0);
  await back();

  await page.getByRole('button', { name: /^Хүргэлтийн борлуулалт өгөх/ }).click();
  await shown(/K10222/).click();
  await shown('Төв агуулах').click();
  await expect(shown(/^2\d{12}$/).first()).toBeVisible();
  // Looks into the document and returns; the choice made before must survive this, because the
  // confirmation follows directly.
  await back();
  await confirm();
  await expect(shown('Хүлээлгэн өглөө')).toBeVisible();
  // Just the customer who was served leaves the list; the neighbour stays.
  await expect(shown(/K10222/)).toHaveCount(0);
  await expect(shown(/K10223/)).toBeVisible();
});
