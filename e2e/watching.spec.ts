import type { Page } from '@playwright/test';
import { answer, expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

test('a friend’s tournament is followed to the bust, until it is private', async ({
  browser,
  context,
  page,
  server,
}) => {
  const bob = await browser.newPage({ baseURL: server.url });
  await signIn(bob, 'bob@example.org');
  await bob
    .getByRole('button', { name: /Harbour Main Event/ })
    .first()
    .click();
  for (let step = 0; step < 7; step++) await press(bob, 'Next');
  await press(bob, 'Finish');

  const session = page.getByTestId('PublicSessionScreen');
  await context.grantPermissions(['notifications']);
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();
  await page
    .getByRole('button', { name: /Playing .*Harbour Main Event/ })
    .first()
    .click();
  await server.disturbNext('SetWatchSession', { loseAnswer: true });
  await press(page, 'Watch this session');
  await answer(page, 'Something went wrong', 'OK');
  await press(page, 'Watch this session');
  await expect(session.getByRole('button', { name: 'Stop watching this session' })).toBeVisible();

  await press(bob, 'Add an action');
  await press(bob, 'Add session update');
  await bob.getByRole('textbox', { name: 'Chipstack' }).fill('170000');
  await press(bob, 'Post');
  await page.getByText('Bob Baker posted an update').click();
  await expect(session.getByText('170k')).toBeVisible();

  await press(bob, 'Bust');
  await bob.getByRole('textbox', { name: 'Finished place' }).fill('33');
  await press(bob, 'Bust');
  await page.getByText('Bob Baker posted an update').click();
  await expect(session.getByText('33rd')).toBeVisible();

  await bob.getByRole('button', { name: 'Everyone' }).last().click();
  await bob.getByText('Just Me').click();
  await press(bob, 'Done');
  await expect(async () => {
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('tab', { name: 'Social' }).click();
    await expect(session.getByText('Session not found')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await press(page, 'Disable notifications');
  await expect(session.getByRole('button', { name: 'Disable notifications' })).toHaveCount(0);
});
