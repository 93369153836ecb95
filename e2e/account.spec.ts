/*
 * Drives the forms for login, password reset and sign-up and judges them by what the page shows.
 * The first test goes from a refused password to an accepted one and then reloads; the second
 * starts without an account and walks through reset to sign-up.
 */
import { expect, signIn, test } from './journey';

test('a player signs in, and is told when the password is wrong', async ({ page }) => {
  await signIn(page, 'ann@example.org', 'guess');
  await expect(page.getByRole('alert')).toHaveText('The e-mail address or the password is wrong.');
  // Only the password is filled in again, so the form must have kept the address after the
  // refusal.
  await page.getByPlaceholder('Password').fill('secret');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('LoginScreen')).toHaveCount(0);
  await expect(page.getByTestId('HomeScreen')).toBeVisible();

  // A reload drops what the page held in memory; the session must come from what the browser has
  // stored.
  await page.reload();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  await expect(page.getByTestId('LoginScreen')).toHaveCount(0);
});

test('a new account is signed in at once; a forgotten password brings an e-mail', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in with Email' }).click();
  await page.getByText('Forgot your password?').click();
  const reset = page.getByRole('button', { name: 'Reset password' });
  await page.getByPlaceholder('Email').fill('ann@example.org');
  await reset.click();
  await expect(page.getByText('You will receive an e-mail in a few minutes.')).toBeVisible();
  // The refusal must also take away the earlier success text.
  await page.getByPlaceholder('Email').fill('');
  await reset.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText('You will receive an e-mail in a few minutes.')).toHaveCount(0);

  await page.getByText('Back to login').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  await page.getByPlaceholder('Your email address').fill('carl@example.org');
  await page.getByPlaceholder('Choose a password').fill('secret');
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page.getByTestId('LoginScreen')).toHaveCount(0);
});
