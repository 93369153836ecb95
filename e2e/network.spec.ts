import { expect, hasSent, signIn, test } from './journey';

test.use({ scene: 'festival' });

test('once the network is back, what waited goes out and what did not load comes', async ({
  context,
  page,
}) => {
  const synced = hasSent(page, 'Sync');
  await signIn(page);
  await synced;
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Add New Bankroll' }).click();
  await page.getByRole('textbox', { name: 'Description' }).fill('London');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('tab', { name: 'Calendar' }).click();
  const failure = page.getByText('Something went wrong.');
  await expect(failure).toBeVisible();

  // A run that failed is repeated after half a minute anyway.
  const sent = page.waitForRequest((request) => Boolean(request.postData()?.includes('London')), {
    timeout: 20_000,
  });
  await context.setOffline(false);
  await sent;
  await expect(failure).toHaveCount(0);
  await expect(page.getByText('Harbour').first()).toBeVisible();
});
