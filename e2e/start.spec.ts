import { expect, test } from './journey';

test('a new player may skip the way in, and is told what to do first', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
});
