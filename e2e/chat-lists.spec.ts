/*
 * Checks the list of conversations and the places that count unread ones, with several players
 * signed in at the same server. One test compares the counts while messages come and are read, one
 * moves between chats to see where drafts stay, and one changes a group while its members look at
 * it. The helpers take the last match for buttons and the message field, because chats can lie on
 * top of each other in one page.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, signIn, test } from './journey';

test.use({ scene: 'conversations' });

/**
 * `exact` counts for text alone and is ignored for a pattern, so /^Messages/ also finds 'Messages,
 * 2 unread'.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
/** As a notification that the player presses. */
const openPush = (page: Page, data: object) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('push-opened', { detail })), { data });
const field = (page: Page) => page.getByPlaceholder('Type your message...').last();
/**
 * A title given as text matches any part of the row's name: 'game' finds both 'Thursday game' and
 * 'Friday game'.
 */
const rowOf = (page: Page, title: string) =>
  page.getByTestId('ChatConversationListScreen').getByRole('button', { name: title });

async function say(page: Page, text: string) {
  await field(page).fill(text);
  await press(page, 'Send');
}

/** The app's icon, the home screen and its tab, also below the open chats. */
async function expectUnread(page: Page, count: number) {
  // The count is of conversations, not of messages. At zero the name has no number and the mark on
  // the home screen is gone altogether.
  const name = count ? `Messages, ${count} unread` : 'Messages';
  await expect(page.getByRole('button', { name, exact: true, includeHidden: true }).first()).toBeAttached();
  await expect(page.getByTestId('UnreadChats')).toHaveCount(count ? 1 : 0);
  await expect.poll(() => page.evaluate(() => Reflect.get(globalThis, 'badge'))).toBe(count);
}

test('all counts of unread conversations agree, whatever the player does', async ({
  browser,
  page,
  server,
}) => {
  // This must be set before `signIn` opens the app, as it runs ahead of the page's own scripts. It
  // keeps the last badge count where `expectUnread` can read it.
  await page.addInitScript(() => {
    navigator.setAppBadge = async (count) => void Reflect.set(globalThis, 'badge', count);
  });
  const bob = await browser.newPage({ baseURL: server.url });
  await signIn(bob, 'bob@example.org');
  await press(bob, /^Messages/);
  await rowOf(bob, 'Ann Archer').click();

  await signIn(page);
  await expectUnread(page, 1);
  await press(page, /^Messages/);
  await say(bob, 'Out in 30th');
  await expect(rowOf(page, 'Bob Baker').getByLabel('Unread: 1')).toBeVisible();
  await expectUnread(page, 2);
  // A second message in the same chat raises its row to 2, while the total stays at 2
  // conversations.
  await say(bob, 'But it was fun');
  await expect(rowOf(page, 'Bob Baker').getByLabel('Unread: 2')).toBeVisible();
  await expectUnread(page, 2);

  await rowOf(page, 'Bob Baker').click();
  await expectUnread(page, 1);
  // Ann has this chat open, so the message is read on arrival and the total stays at 1, for the
  // Thursday game.
  await say(bob, 'Dinner?');
  await expect(page.getByText('Dinner?').last()).toBeInViewport();
  await say(page, 'Sure');
  await expectUnread(page, 1);
  await page.keyboard.press('Escape');
  await expect(rowOf(page, 'Bob Baker')).toContainText('Sure');
  await expect(rowOf(page, 'Bob Baker').getByLabel(/Unread/)).toHaveCount(0);

  await rowOf(page, 'Thursday game').click();
  await expectUnread(page, 0);

  await page.keyboard.press('Escape');
  await page.getByRole('switch', { name: 'Unread' }).click();
  await expect(page.getByText('No unread messages')).toBeVisible();
  // With the list filtered to unread chats and empty, a new message must bring the row back by
  // itself.
  await say(bob, 'On my way');
  await expect(rowOf(page, 'Bob Baker').getByLabel('Unread: 1')).toBeVisible();
});

test('what is written for one conversation stays with it, and ends with the account', async ({ page }) => {
  const open = (data: object) => openPush(page, data);
  // The wait begins before signing in, or the answer with the chats' ids could be missed.
  const answer = page.waitForResponse(
    (response) => response.request().postDataJSON()?.operationName === 'Chats',
  );
  await signIn(page);
  const { data } = await (await answer).json();
  const idOf = (title: string) => data.chats.find((chat: { title: string }) => chat.title === title).id;

  await press(page, /^Messages/);
  await rowOf(page, 'Bob Baker').click();
  await expect(page.getByText('Wish me luck!').last()).toBeInViewport();
  await field(page).fill('Between us');
  await open({ chatId: idOf('Thursday game') });
  await expect(page.getByText('can you bring chips?').last()).toBeInViewport();
  await expect(field(page)).toHaveValue('');
  // This reaches Bob's chat by way of his profile instead of its id; both ways must lead to the
  // same draft.
  await open({ followerHandle: 'bob' });
  await press(page, 'Send a message');
  await expect(field(page)).toHaveValue('Between us');
  await open({ chatId: idOf('Thursday game') });
  await expect(field(page)).toHaveValue('');
  await open({ chatId: idOf('Bob Baker') });
  await expect(field(page)).toHaveValue('Between us');

  // Bob's profile is left open above the chat when Ann logs out. The next account must find the
  // plain list there, with no message field from her session.
  await open({ followerHandle: 'bob' });
  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'Settings');
  await press(page, 'ann@example.org');
  await press(page, 'More options');
  await press(page, 'Logout');
  await press(page, 'Logout');
  await press(page, 'Back');
  await expect(page.getByTestId('HomeScreen')).not.toContainText('Received staking offers');
  await press(page, 'Sign in');
  await logIn(page, 'bob@example.org');
  await press(page, /^Messages/);
  await expect(rowOf(page, 'Thursday game')).toBeInViewport();
  await expect(field(page)).toHaveCount(0);
});

test('an admin names a group and changes its members, and whoever leaves it is gone', async ({
  browser,
  page,
  server,
}) => {
  const cleo = await browser.newPage({ baseURL: server.url });
  const bob = await browser.newPage({ baseURL: server.url });
  await signIn(cleo, 'cleo@example.org');
  await signIn(bob, 'bob@example.org');
  await signIn(page);
  for (const each of [page, cleo, bob]) {
    await press(each, /^Messages/);
    await rowOf(each, 'Thursday game').click();
  }
  // Measured before the rename and compared after it: the dialog and the new title must not move
  // the field.
  const place = await field(cleo).boundingBox();
  await press(cleo, 'More options');
  await press(cleo, 'Edit Group Name');
  await cleo.getByPlaceholder('Enter group name').fill('Friday game');
  await press(cleo, 'Save');
  await expect(cleo.getByText('Friday game').last()).toBeInViewport();
  expect(await field(cleo).boundingBox()).toEqual(place);
  await expect(bob.getByText('Friday game').last()).toBeInViewport();

  await press(cleo, 'More options');
  await press(cleo, 'Edit Members');
  const members = cleo.getByTestId('EditChatMembersScreen');
  await expect(members.getByText('Selected 4')).toBeVisible();
  // Ann leaves while Cleo still has four members selected. Four less Ann, less Bob and plus Ivy
  // makes the 3 members expected below, so saving must not bring Ann back.
  await press(page, 'More options');
  await press(page, 'Leave Chat');
  await expect(rowOf(page, 'Bob Baker')).toBeInViewport();
  await members.getByText('Bob Baker').click();
  await members.getByPlaceholder('Search contacts').fill('ivy');
  await members.getByText('Ivy Irwin').click();
  await press(cleo, 'Save');
  await expect(cleo.getByText('3 members')).toBeInViewport();
  await expect(rowOf(bob, 'Ann Archer')).toBeInViewport();
  for (const each of [page, bob]) await expect(rowOf(each, 'game')).toHaveCount(0);

  // The delay keeps the unknown chat on screen long enough to see its field before it closes and
  // the list returns.
  await server.disturbNext('Chat', { delay: 1000 });
  await openPush(page, { chatId: 'a group of old' });
  await expect(field(page)).toHaveCount(1);
  await expect(field(page)).toHaveCount(0);
  await expect(rowOf(page, 'Bob Baker')).toBeInViewport();
});
