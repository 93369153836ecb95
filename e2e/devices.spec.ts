/*
 * Follows one account over two devices, and one browser over two tabs, to check that what is
 * entered in one place turns up in the other, and only once.
 */
import { expect, signIn, test } from './journey';

test('a session goes on where the player signs in next, also when an answer was lost', async ({
  browser,
  page: phone,
  server,
}) => {
  await signIn(phone);
  await phone.getByRole('button', { name: 'Cash game' }).click();
  await phone.getByRole('button', { name: /Start New/ }).click();
  await server.disturbNext('Sync', { loseAnswer: true });
  // The wait is set up before the press, since the 504 could otherwise come and go unseen.
  const lost = phone.waitForResponse((response) => response.status() === 504);
  await phone.getByRole('button', { name: 'Start new session' }).click();
  await lost;

  // A page taken from the browser has a context of its own and shares no storage with the phone,
  // so the session can only reach it through the server.
  const tablet = await browser.newPage({ baseURL: server.url });
  await signIn(tablet);
  await expect(tablet.getByText('$5 / $10 NLH')).toHaveCount(1);
  await phone.reload();
  // Sending the unanswered change again must not leave the session there twice.
  await expect(phone.getByText('$5 / $10 NLH')).toHaveCount(1);
});

test('two tabs show the same bankrolls, and none undoes the other’s', async ({ context, page }) => {
  const add = async (tab: typeof page, name: string) => {
    await tab.getByRole('button', { name: 'Add New Bankroll' }).click();
    await tab.getByRole('textbox', { name: 'Description' }).fill(name);
    await tab.getByRole('button', { name: 'Save' }).click();
  };
  const other = await context.newPage();
  for (const tab of [page, other]) {
    await tab.goto('/');
    await tab.getByRole('button', { name: 'Skip' }).click();
  }
  await add(page, 'London');
  await expect(other.getByRole('button', { name: 'London' })).toBeVisible();
  await add(other, 'Paris');
  for (const name of ['London', 'Paris']) await expect(page.getByRole('button', { name })).toBeVisible();
});
