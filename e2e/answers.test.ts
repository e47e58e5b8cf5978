/*
 * Checks that an order with an unknown outcome is sent again only after the user agrees. The
 * journey saves one cart three times: the first save is answered with a web page, the answer to
 * the second is lost, and the third is declined at the question. The practice server then tells
 * how many orders it accepted.
 */
import { customerRow, customers } from '../practice/data/customers';
import { collect, loose } from './goods';
import { back, expect, loseAnswer, shown, test, toast } from './support';

const SAVE = 'zmstg/fex/khtzkhya';
/**
 * The nearest customer of the branch that has a position: the rows are sorted by distance and the
 * first is taken.
 */
const [customer] = customers
  .filter(({ branch, latitude }) => branch === 'Улаанбаатар' && latitude)
  .map((each) => customerRow(each, 47.9184, 106.9177))
  .sort((a, b) => a.KhoorondiinZai! - b.KhoorondiinZai!);

test('an order whose answer was lost is not sent a second time without a question', async ({
  page,
  login,
  practice,
}) => {
  const question = page.getByRole('alertdialog');
  const answer = (text: 'ТИЙМ' | 'ҮГҮЙ') => question.getByRole('button', { name: text }).click();
  const save = () => shown(page, /^Хадгалах$/).click();
  const UNANSWERED = 'Өмнөх илгээлтийн хариу ирээгүй.';

  await login('KhudaldaaniiTuluulugch');
  await page.getByText('Надад ойр').filter({ visible: true }).click();
  await page.getByText(`№${customer!.Khoch}`, { exact: false }).click();
  await page.getByText('Алгасах').click();
  await shown(page, 'Захиалга авах').click();
  await collect(page, loose, 3);
  // Used twice, since the same cart is later saved again as a new order.
  const toSaveScreen = async () => {
    await shown(page, /^САГС/).click();
    await shown(page, /^Үргэлжлүүлэх/).click();
    // What the company owes the customer is not set off.
    await shown(page, 'Ашиглахгүй').click();
  };
  await toSaveScreen();

  // The page of a public Wi-Fi is no answer.
  practice.answerNext(SAVE, { text: '<!DOCTYPE html><title>Free Wi-Fi</title>' });
  await save();
  await answer('ТИЙМ');
  await expect(toast(page)).toContainText('Серверийн хариуг уншиж чадсангүй!');
  await toast(page).getByRole('button', { name: 'Хаах' }).click();
  // The unreadable answer counts as none, so this save brings up the warning about the earlier
  // one.
  await save();
  await expect(question).toContainText(UNANSWERED);
  // Arranged before the confirmation, which is what sends the request.
  await loseAnswer(page, SAVE);
  await answer('ТИЙМ');
  await expect(toast(page)).toContainText('Сервертэй холбогдох боломжгүй байна!');
  await toast(page).getByRole('button', { name: 'Хаах' }).click();

  // The customer's menu knows that order and opens it; whoever sends the cart as another one is asked.
  for (const _ of ['cart', 'goods', 'menu']) await back(page);
  await shown(page, 'Захиалга авах').click();
  await expect(shown(page, /^Захиалга засах/)).toBeVisible();
  await back(page);
  // Adds another order instead of opening the known one, which would be an edit.
  await page.getByRole('button', { name: 'Захиалга авах: нэмэх' }).click();
  await toSaveScreen();
  await save();
  await expect(question).toContainText(UNANSWERED);
  // Declining must send nothing: two saves were confirmed with ТИЙМ, so the count stays at two.
  await answer('ҮГҮЙ');
  // The Wi-Fi took the first one.
  expect(practice.accepted(SAVE)).toHaveLength(2);
});
