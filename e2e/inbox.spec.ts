/*
 * Follows the unread mark through the inbox: one message read, all of them marked, and a new one
 * coming in from a second player.
 */
import { expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

test('a notification leads to its post, and the bell tells whether any is unread', async ({
  browser,
  page,
  server,
}) => {
  const inbox = page.getByTestId('InboxScreen');
  const unread = inbox.getByRole('button', { name: /^unread, / });
  // Without `exact`, 'Inbox' would also match 'Inbox, unread messages', and the check for a quiet
  // bell would prove nothing.
  const bell = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page);
  await bell('Inbox, unread messages').click();
  await expect(unread).not.toHaveCount(0);
  // `count` does not wait, so the line before makes sure that the list has loaded.
  const count = await unread.count();

  await unread.filter({ hasText: 'Cleo Castell posted' }).click();
  await expect(page.getByTestId('CommentsScreen')).toContainText('This is what I play for.');
  await page.getByTestId('CommentsScreen').getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await bell('Inbox, unread messages').click();
  await expect(unread).toHaveCount(count - 1);

  await server.disturbNext('MarkAllAsRead', { delay: 1000, status: 500 });
  await inbox.getByRole('button', { name: 'Mark all as read' }).click();
  // The marks go at once and come back when the delayed 500 arrives. The disturbance is then used
  // up, so the second press succeeds.
  await expect(unread).toHaveCount(0);
  await expect(unread).toHaveCount(count - 1);
  await inbox.getByRole('button', { name: 'Mark all as read' }).click();
  await expect(inbox).toHaveCount(0);
  await expect(bell('Inbox')).toBeVisible();

  const dan = await browser.newPage({ baseURL: server.url });
  await signIn(dan, 'dan@example.org');
  // `signIn` ends with a click, so this waits for the login to finish before leaving the page.
  await expect(dan.getByText('@dan_d')).toBeVisible();
  await dan.goto('/publicprofile/ann');
  await dan.getByRole('button', { name: 'Follow', exact: true }).click();
  await expect(bell('Inbox, unread messages')).toBeVisible();
});
