/*
 * Logs in as a sales representative and checks which settings the accepted connection request
 * carried.
 */
import { expect, test } from './support';

test('a sales representative logs in with the settings of the start page', async ({
  page,
  practice,
  login,
}) => {
  await login('KhudaldaaniiTuluulugch');
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(practice.accepted('zmstg/snkhmshya')).toMatchObject([{ khoch: 'kht', nk: 'nomgon' }]);
});
