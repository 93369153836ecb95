/*
 * Follows a purchased package on its buyer's page while the seller, in a second browser context,
 * sends a new report and then deletes the package. The buyer's page stays open throughout, so it
 * must learn of both without a reload. A disturbance is ordered from the server right before the
 * action that it should hit.
 */
import type { Page } from '@playwright/test';
import { expect, hasSent, logIn, signIn, takeTour, test } from './journey';

test.use({ scene: 'staking' });

/**
 * The same package has three tour steps for its buyer and four for its seller.
 */
async function open(page: Page, name: string, steps: number) {
  await page.getByTestId('HomeScreen').getByText(name).click();
  await takeTour(page, steps);
}

test('a staker hears of a report until it is read, and of a package that is gone', async ({
  page,
  browser,
  server,
}) => {
  await signIn(page);
  await open(page, 'Winter Harbour', 3);
  const bought = page.getByTestId('PurchasedPackageScreen');
  // One fifth of two bullets of €220 with a markup of 5 %
  await expect(bought.getByText('Your total: €92.40')).toBeVisible();
  await server.disturbNext('HidePurchasedPackage', { loseAnswer: true });
  await bought.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Mark Finished' }).click();
  await expect(bought.getByText('Finished')).toBeVisible();

  const news = bought.getByRole('tab', { name: 'Unread Report' });
  // One fifth of 1,340 is 268, and less the 46.20 paid that leaves 221.80.
  const read = async () => {
    await bought.getByRole('button', { name: 'View report' }).click();
    // Of €1,340 for €220, which cost them 46.20
    await expect(page.getByTestId('StakerReportScreen')).toContainText('€221.80');
    await page.getByTestId('StakerReportScreen').getByRole('button', { name: 'Back' }).click();
  };
  await news.click();
  await expect(bought.getByText('Net profit: €221.80')).toBeVisible();
  // The first attempt to mark the report as seen fails, so it must still count as new after one
  // reading; the second reading clears it.
  await server.disturbNext('MarkPurchasedPackageReportAsSeen', { status: 503 });
  await read();
  await expect(bought.getByText('New report available')).toBeVisible();
  await read();
  await expect(bought.getByText('Most recent report')).toBeVisible();
  await expect(news).toHaveCount(0);

  // A context of its own keeps Bob's session apart from Ann's.
  const seller = await (await browser.newContext({ baseURL: server.url })).newPage();
  await seller.goto('/');
  await logIn(seller, 'bob@example.org');
  await open(seller, 'Winter Harbour', 4);
  await seller.getByRole('tab', { name: 'Report' }).click();
  await seller.getByRole('button', { name: 'Generate new report' }).click();
  await expect(seller.getByText('Outdated Report')).toBeVisible();
  await seller.getByRole('button', { name: 'View report' }).click();
  await seller.getByRole('button', { name: 'Send report to stakers' }).click();
  await expect(news).toBeVisible();
  await expect(bought.getByText('Outdated Report')).toBeVisible();

  await seller.getByTestId('PackageReportScreen').getByRole('button', { name: 'Back' }).click();
  await seller.getByTestId('StakingPackageScreen').getByRole('button', { name: 'More options' }).click();
  await seller.getByRole('button', { name: 'Delete', exact: true }).click();
  // The wait starts before the press, or the request could go out unnoticed.
  const isSynced = hasSent(seller, 'mutation Sync');
  await seller.getByRole('button', { name: 'Delete package only' }).click();
  await isSynced;
  // Changing tabs and coming back is all that the buyer does between the deletion and the notice.
  await page.getByRole('tab', { name: 'Stats' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(bought.getByText('This package does not exist any more.')).toBeVisible();
  await bought.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('HomeScreen').getByText('Harbour Main Event')).toBeVisible();
  await expect(page.getByTestId('HomeScreen').getByText('Winter Harbour')).toHaveCount(0);
});
