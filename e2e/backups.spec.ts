/*
 * Takes one account through backup, reset, restore and export, then opens it in a fresh browser
 * context, where only data from the server can show up. The session count read from the backup's
 * button is later compared with the exported lines.
 */
import { answer, expect, signIn, test } from './journey';

test.use({ scene: 'longHistory' });

test('a backup brings back what a reset took, and the sessions leave as a spreadsheet', async ({
  page,
  context,
  browser,
  server,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page);
  await expect(page.getByRole('button', { name: /See all/ })).toBeVisible();
  await press('Add New Bankroll');
  await page.getByRole('textbox', { name: 'Description' }).fill('London');
  await page.getByRole('textbox', { name: /^Starting balance/ }).fill('500');
  await press('Save');

  await page.goto('/screen/BackupsListScreen');
  await press('Create new backup');
  await expect(page.getByText('Your data has been backed up successfully.')).toBeVisible();
  const backup = await page.getByRole('button', { name: /Sessions: \d{3}/ }).textContent();
  // 'Sessions: 123' gives 123. Without a match this is NaN, which fails the comparison of lines
  // below.
  const count = Number(/Sessions: (\d+)/.exec(backup ?? '')?.[1]);

  await page.goto('/screen/ResetData');
  await press('Reset App');
  await answer(page, 'You will lose all your data', 'Reset App');
  await page.goto('/screen/BackupsListScreen');
  await press(/Sessions: /);
  await press('Restore Backup');
  await answer(page, 'Restore this backup?', 'Restore');
  await expect(page.getByTestId('BackupsListScreen')).toBeHidden();

  await press('CSV Export');
  await press('GENERATE REPORT');
  await expect(page.getByText('Generated a download link.')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  const lines = (await (await fetch(link)).text()).split('\n');
  // One heading and one line per session: 250 sessions need 251 lines.
  expect([lines[0], lines.length]).toEqual([
    'start;end;breakMinutes;location;currency;expenses;profit',
    count + 1,
  ]);

  // This page shares no storage with the first. London was made before the backup and lost in the
  // reset, so it can only come from the restore.
  const tablet = await browser.newPage({ baseURL: server.url });
  await signIn(tablet);
  await expect(tablet.getByRole('button', { name: /London/ })).toContainText('$500.00');
});
