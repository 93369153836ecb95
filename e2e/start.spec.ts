import { expect, test } from './journey';

test('a new player is told what to do first', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
});
