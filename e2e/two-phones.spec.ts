import type { Page } from '@playwright/test';
import { expect, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

/** Cleo sells one half of two bullets of €550 at a markup of 1.15. */
async function openShop(page: Page) {
  await signIn(page, 'cleo@example.org');
  await page.getByText('Omaha Open').click();
  await takeTour(page, 4);
  const shop = page.getByTestId('StakingPackageScreen');
  await shop.getByRole('tab', { name: 'Stakers' }).click();
  const form = page.getByTestId('EditStakerScreen');
  const fill = async (name: string, share: string) => {
    await shop.getByRole('button', { name: 'Add staker' }).click();
    await page.getByText('Non-Stackory User').click();
    await form.getByLabel('Staker Name').fill(name);
    await form.getByLabel('Stake Percentage').fill(share);
  };
  const save = () => form.getByRole('button', { name: 'Save' }).click();
  return { page, shop, form, fill, save };
}

test('a share is sold with one of two phones, unless neither can know of the other', async ({
  page,
  browser,
  server,
}) => {
  const context = await browser.newContext({ baseURL: server.url, viewport: { width: 360, height: 740 } });
  const one = await openShop(page);
  const two = await openShop(await context.newPage());
  const send = async (phone: typeof one, text: string) => {
    const isSent = phone.page.waitForResponse((answer) => !!answer.request().postData()?.includes(text));
    await phone.save();
    await isSent;
  };
  await two.fill('Kim', '20');
  await one.fill('Joe', '40');
  await send(one, 'Joe');
  await two.save();
  await expect(two.form.getByText(/existing stakers \(40\.00%\) must not exceed 50\.00%/)).toBeVisible();

  await two.form.getByLabel('Stake Percentage').fill('10');
  await context.setOffline(true);
  await two.save();
  await expect(two.shop.getByText('€126.50')).toBeVisible();
  await one.fill('Lea', '10');
  await send(one, 'Lea');
  await context.setOffline(false);
  await two.shop.getByRole('tab', { name: 'Overview' }).click();
  await two.page.reload();
  await expect(two.shop.getByText('60% sold, 10% more than was for sale')).toBeVisible();
});
