import { expect, test } from './journey';

test('a new player may skip the way in, and is told what to do first', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
});

test('screens that the network lost at first still come', async ({ page }) => {
  await page.route('**/rest-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Cash game' }).click();
  await page.getByRole('button', { name: 'Start New Cash game' }).click();
  await expect(page.getByTestId('CreateSessionScreen')).toBeVisible();
});
