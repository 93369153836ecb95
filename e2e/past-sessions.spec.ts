import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const inForm = (page: Page, form: 'CreateSessionScreen' | 'EditSessionScreen') => {
  const screen = page.getByTestId(form);
  return {
    press: (name: string | RegExp) => screen.getByRole('button', { name }).click(),
    enter: (field: string, text: string) => screen.getByRole('textbox', { name: field }).fill(text),
    toggle: (name: string) => screen.getByRole('switch', { name }).click(),
  };
};

test('last night’s tournament is entered from a preset, and corrected', async ({ page }) => {
  await page.clock.install({ time: new Date(2026, 8, 12, 11) });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Session History: add' }).click();

  const create = inForm(page, 'CreateSessionScreen');
  await page.getByRole('tab', { name: 'Tournament' }).click();
  await create.enter('Name', 'Friday Bounty');
  await create.enter('Buy-in', '110');
  await create.toggle('Bounties');
  await create.press('Presets');
  await page.getByRole('button', { name: 'Create preset' }).click();
  await page.getByRole('textbox', { name: /NLHE/ }).fill('My Friday');
  await page.getByRole('button', { name: 'Save preset' }).dblclick();
  await page.getByRole('tab', { name: 'Cash Game' }).click();
  await create.press('Presets');
  await page.getByRole('button', { name: 'My Friday' }).click();

  await create.toggle('Session completed');
  await create.enter('Total Cashout', '460');
  await create.press('Add new session');
  const session = page.getByTestId('SessionScreen');
  await expect(session.getByText('$350.00')).toBeVisible();
  await expect(session.getByText('2h', { exact: true })).toBeVisible();

  // It took two bullets for one, and an hour longer.
  for (let step = 0; step < 7; step++) await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Finish' }).click();
  await session.getByText('Friday Bounty').first().click();
  const edit = inForm(page, 'EditSessionScreen');
  await edit.enter('Initial buy-in', '220');
  await edit.press(/Session starting time/);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByLabel('hour', { exact: true }).hover();
  await page.mouse.wheel(0, -40);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await edit.press('Save');
  await expect(session.getByText('$240.00')).toBeVisible();
  await expect(session.getByText('3h', { exact: true })).toBeVisible();
});
