import { expect, signIn, test } from './journey';

test.use({ scene: 'longHistory' });

test('a long list draws no more than it shows, also while something covers it', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /See all/ }).click();
  const rows = page.getByTestId('SessionsScreen').getByLabel(/change who can see this session/);
  await expect(rows).not.toHaveCount(0);
  await page.getByRole('button', { name: 'Filter' }).click();
  await expect(page.getByText(/will show 2\d\d/)).toBeVisible();
  expect(await rows.count()).toBeLessThan(50);
});
