/*
 * Brings in a CSV file from another app and checks that its sessions are previewed, added and
 * still there after a reload.
 */
import { expect, signIn, test } from './journey';

const sample = 'src/domain/imports/samples/poker-bankroll-tracker.csv';

test('a player brings years along from another app', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Import from Another App' }).click();
  await page.getByRole('button', { name: 'Poker Bankroll Tracker' }).click();
  // The chooser can open as soon as the button is pressed, so the wait begins before the press and
  // is awaited after it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose File' }).click();
  await (await chooser).setFiles(sample);
  await expect(page.getByText('Chez Léon, Gent')).toBeVisible();
  await page.getByRole('button', { name: 'Add 3 sessions' }).click();

  const home = page.getByText('€1,440.00');
  await expect(home).toBeVisible();
  await expect(page.getByTestId('DataImportScreen')).toHaveCount(0);
  await page.reload();
  await expect(home).toBeVisible();
  await expect(page.getByText('+€140')).toBeVisible();
});
