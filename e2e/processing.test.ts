/*
 * Takes a distributor and a storekeeper through handing out less than was ordered. Both lower a
 * quantity, give a reason for the difference and approve, and both meet a first approval that is
 * held up until something else is put right. What counts at the end is that the order has left the
 * list. Each test has its own small helpers, since the two pages confirm and match texts
 * differently.
 */
import { back, expect, test } from './support';

test('a distributor takes less than was ordered: with a reason, and off the orders of customers', async ({
  page,
  login,
}) => {
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  const approve = async () => {
    await shown('Батлах').last().click();
    await page.getByText('ТИЙМ').click();
  };
  await login('Tugeegch');
  await page.getByRole('button', { name: /^Агуулахаас бараа авах/ }).click();
  await shown('Төв агуулах').click();

  // A 2 followed by 12 more digits and nothing else: 13 in all.
  await shown(/^2\d{12}$/)
    .first()
    .click();
  const lot = page.getByRole('textbox').filter({ visible: true }).first();
  await expect(lot).toHaveValue('6');
  // Lowers the lot from 6 to 4, so 2 pieces are missing. The reason below has to account for the
  // same 2.
  await lot.fill('4');
  await back(page);
  // The page asks before it is left with a change; after this answer it is still open and the
  // change can be saved.
  await page.getByText('ҮГҮЙ').click();
  await shown('Хадгалах').click();
  await page.getByLabel('Тоо: Ачихдаа дутуу ачсан').fill('2');
  await shown('Хадгалах').click();

  // The approval doesn't go through yet: customers still have 2 pieces more on order than are
  // taken.
  await approve();
  await expect(shown(/захиалгын тоо зөрүүтэй тул шийдвэрлэнэ үү!/)).toBeVisible();

  await page.getByRole('button', { name: 'Харилцагчийн захиалга засах' }).click();
  // Only 1 of the 2 missing pieces is taken off, which has to be refused. Entering 2 in the same
  // field settles the difference.
  await page
    .getByLabel(/хасах тоо$/)
    .first()
    .fill('1');
  await page.getByRole('button', { name: 'Хадгалах' }).filter({ visible: true }).click();
  await expect(shown('Шийдвэрлэх тоотой тэнцүү байх ёстой!')).toBeVisible();
  await page
    .getByLabel(/хасах тоо$/)
    .first()
    .fill('2');
  await page.getByRole('button', { name: 'Хадгалах' }).filter({ visible: true }).click();

  await approve();
  await expect(shown('Амжилттай')).toBeVisible();
  await shown('ХААХ').click();
  await expect(shown('Төв агуулах')).toHaveCount(0);
});

test('a storekeeper issues less of two goods, the second one only after a refusal, and the order is gone', async ({
  page,
  practice,
  login,
}) => {
  // Exact, because the quantities are looked up as text: "3" would otherwise also match "23" or
  // "139".
  const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
  const approve = async () => {
    await shown('Батлах').click();
    await page.getByText('ТИЙМ').click();
  };
  // Lowers the first visible quantity equal to the given one and enters the difference under a
  // reason: from 141 to 139 it fills in 2. Without that reason the quantities wouldn't add up.
  const lower = async (from: number, to: number) => {
    await shown(String(from)).first().click();
    await page.getByRole('dialog').getByRole('textbox').fill(String(to));
    await page.keyboard.press('Enter');
    await page.getByLabel('Тоо: Үлдэгдэл хүрэлцээгүй').fill(String(from - to));
    await shown('Хадгалах').click();
  };
  await login('AguulakhiinNyarav');
  const tile = page.getByRole('button', { name: /^Захиалгын борлуулалт \d/ });
  await expect(tile).toContainText('24');
  await tile.click();
  await shown('№ 24').click();

  await lower(5, 3);
  await expect(shown('3')).toBeVisible();
  await back(page);
  await expect(page.getByText(/батлаагүй гарахдаа/)).toBeVisible();
  await page.getByText('ҮГҮЙ').click();
  const search = page.getByPlaceholder('Бараа хайх').filter({ visible: true });
  // This search is still in the box when the approval is refused. The page has to empty it and
  // show the two lowered or short goods.
  await search.fill('200000');
  await search.press('Enter');
  await approve();
  await expect(page.getByText(/үлдэгдэл хүрэхгүй байна\.$/)).toBeVisible();
  await expect(shown('2 / 2').first()).toBeVisible();
  await expect(search).toHaveValue('');
  await lower(141, 139);
  await approve();
  await expect(shown('Амжилттай баталлаа')).toBeVisible();
  await shown('ХААХ').click();

  await expect(shown('№ 23')).toBeVisible();
  await expect(shown('№ 24')).toHaveCount(0);
  const [saved] = practice.accepted('zmstg/fex/nyabarkhaya') as { baraanuud: { gargasanToo: number }[] }[];
  // Leaves out the lines of 5, so what remains is the two lowered ones in their order. A line that
  // was changed by mistake would show up here as well.
  expect(saved!.baraanuud.map(({ gargasanToo }) => gargasanToo).filter((too) => too !== 5)).toEqual([3, 139]);
  await back(page);
  await expect(tile).toContainText('23');
});
