/*
 * A seller opens a purchase request from the inbox before its package has arrived, reaches it
 * again through a notification, and accepts it. The answer to accepting is lost, yet the request
 * must be gone and the buyer listed once.
 */
import { expect, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

test('a request whose answer gets lost is accepted once, and its buyer holds the share', async ({
  page,
  server,
}) => {
  // The message is there before the package that it leads to.
  await server.disturbNext('Sync', { delay: 1500 });
  await signIn(page);
  await page.getByRole('button', { name: /^Inbox/ }).click();
  await page.getByText(/would like to buy a share/).click();
  const seller = page.getByTestId('StakingPackageScreen');
  await takeTour(page, 4);
  // A notification leads there too, from another tab of the package.
  await seller.getByRole('tab', { name: 'Overview' }).click();
  await page.evaluate(() => {
    // Splitting "/a/b" gives an empty first part, so index 2 is the second segment, the package's
    // id.
    const data = { type: 'NEW_PURCHASE_REQUEST', packageId: location.pathname.split('/')[2] };
    dispatchEvent(new CustomEvent('push-opened', { detail: { data } }));
  });
  await seller.getByText('Requested 5.0%').click();

  const request = page.getByRole('dialog');
  await expect(request).toContainText('Package default (1.00)');
  // 5 % at a markup of 1.00 makes €265, so the whole comes to €5,300.
  await expect(request).toContainText('€265.00');
  await server.disturbNext('ChangePurchaseRequestStatus', { loseAnswer: true });
  await request.getByRole('button', { name: 'Accept' }).dblclick();
  await expect(request).toHaveCount(0);
  await expect(seller.getByText('There are no staking requests.')).toBeVisible();
  // The double click must not give the buyer a second share.
  await expect(seller.getByRole('button', { name: /Cleo Castell.*€265\.00.*5%/ })).toHaveCount(1);
});
