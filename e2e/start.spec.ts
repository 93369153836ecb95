import { expect, test } from './journey';

test('the app starts and changes its theme', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Dark Mode' }).click();
  await expect(page.getByRole('button', { name: 'Light Mode' })).toBeVisible();
  await expect(page.getByTestId('HomeScreen')).toHaveCSS('background-color', 'rgb(0, 0, 0)');

  await page.reload();
  await expect(page.getByRole('button', { name: 'Light Mode' })).toBeVisible();
});
