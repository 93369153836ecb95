import type { Page, Route } from '@playwright/test';
import { answer, expect, hasSent, signIn, takeTour, test } from './journey';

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

test('a request is accepted at the price that the seller sees, though another phone changed it', async ({
  page,
  browser,
  server,
}) => {
  const context = await browser.newContext({ baseURL: server.url, viewport: { width: 360, height: 740 } });
  const other = await context.newPage();
  for (const phone of [page, other]) {
    await signIn(phone);
    await phone.getByText('My first High Roller').click();
    await takeTour(phone, 4);
  }
  await page.getByTestId('StakingPackageScreen').getByRole('tab', { name: 'Stakers' }).click();
  await page.getByText('Requested 5.0%').click();
  const request = page.getByRole('dialog', { name: 'Staking Request' });
  await expect(request).toContainText('€265.00');
  // A run that is late would tell it of the new price before the press.
  const isSync = (route: Route) => route.request().postData()?.includes('mutation Sync');
  await page.route('**/graphql', (route) => (isSync(route) ? route.abort() : route.continue()));
  const accept = request.getByRole('button', { name: 'Accept' });
  await accept.click();
  await expect(page.getByText('Failed to accept staking request')).toBeVisible();

  await other.getByRole('button', { name: 'Edit Package' }).click();
  await other.getByRole('button', { name: 'Add Tournament' }).click();
  await other.getByRole('textbox', { name: /Buy-?in/i }).fill('1000');
  await other.getByRole('button', { name: 'Add Custom Tournament' }).click();
  await other.getByRole('button', { name: 'Save Package' }).click();
  const isEdited = hasSent(other, '"packages":[{');
  await answer(other, 'these prices change', 'Save Package');
  await isEdited;

  await page.unroute('**/graphql');
  await accept.click();
  await expect(page.getByText('The price has changed from €265.00 to €315.00.')).toBeVisible();
  await expect(request).toContainText('€315.00');
  await accept.click();
  await expect(page.getByRole('button', { name: /Cleo Castell.*€315\.00.*5%/ })).toBeVisible();
});
