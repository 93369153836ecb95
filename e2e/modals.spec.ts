import { expect, test } from './journey';

test('dialogs take one press, and answer the backdrop and the back action', async ({ page }) => {
  await page.goto('/gallery/modals');
  const press = (name: string) => page.getByRole('button', { name, exact: true });
  const calls = page.getByTestId('calls');
  const dialog = page.getByRole('dialog');

  await press('Confirm').dblclick();
  await press('Delete').dblclick();
  await expect(calls).toHaveText('deleted, after hiding');
  await expect(dialog).toHaveCount(0);

  await press('Confirm').click();
  await page.mouse.click(200, 60);
  await expect(calls).toHaveText('deleted, after hiding, cancelled');
  await expect(dialog).toHaveCount(0);

  await press('Action sheet').click();
  await press('Edit').click();
  await expect(calls).toHaveText('deleted, after hiding, cancelled, edit after hiding');

  await press('Dialog').click();
  await page.keyboard.press('Escape');
  await expect(calls).toContainText('edit after hiding, dialog closed, dialog hidden');
});

test('a second press on what closed a sheet reaches nothing below it', async ({ page }) => {
  await page.clock.install({ time: new Date(2026, 8, 12, 11) });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Session History: add' }).click();
  const form = page.getByTestId('CreateSessionScreen');
  await form.getByRole('textbox', { name: 'Buy-in' }).fill('550');
  const cancel = page.getByRole('dialog').getByRole('button', { name: 'Cancel' });
  await form.getByRole('button', { name: /Game$/ }).click();
  await cancel.click({ trial: true });
  const { x, y, width, height } = (await cancel.boundingBox())!;
  const press = () => page.mouse.click(x + width / 2, y + height / 2);
  await page.clock.pauseAt(new Date(2026, 8, 12, 12));
  await press();
  await page.clock.runFor(250);
  await expect(cancel).toHaveCount(0);
  await press();
  await page.clock.runFor(250);
  await expect(form).toBeVisible();
  await expect(page.getByTestId('SessionScreen')).toHaveCount(0);
});

test('a wheel that still turns can not be confirmed, nor what lies outside the bounds', async ({ page }) => {
  await page.goto('/gallery/dates');
  await page.getByRole('button', { name: 'Soft bounds' }).click();
  const confirm = page.getByRole('button', { name: 'Confirm' });
  const year = page.getByLabel('year');
  await expect(confirm).toBeEnabled();

  await year.hover();
  await page.mouse.wheel(0, 40);
  await expect(confirm).toBeDisabled();
  await expect(page.getByText('Date should be between Mar 10, 2026 and Jun 20, 2026.')).toBeVisible();
  await expect(confirm).toBeDisabled();

  await year.getByText('2026').click();
  await expect(confirm).toBeEnabled();
  await confirm.click();
  await expect(page.getByTestId('calls')).toHaveText('2026-03-15 20:45, hidden');
});

test('two quick presses on a day leave its time to be chosen', async ({ page }) => {
  await page.goto('/gallery/dates');
  await page.getByRole('button', { name: 'A day, then a time' }).click();
  const confirm = page.getByRole('button', { name: 'Confirm' });
  const calls = page.getByTestId('calls');
  // As it opens it takes no double tap at all.
  await page.waitForTimeout(600);
  const { x, y } = (await confirm.boundingBox())!;
  for (let press = 0; press < 2; press++) await page.touchscreen.tap(x + 20, y + 20);
  await expect(page.getByLabel('minute')).toBeVisible();
  await expect(calls).toHaveText('Nothing called yet');
  await confirm.click();
  await expect(calls).not.toHaveText('Nothing called yet');
});
