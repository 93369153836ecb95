import type { Page } from '@playwright/test';
import { BOB } from '../server/scenes/players';
import { expect, logIn, push, signIn, test } from './journey';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** The id of a chat between Ann and Bob. */
async function openChat(page: Page): Promise<string> {
  const post = async (path: string, data: object, headers = {}) =>
    (await page.request.post(path, { data, headers })).json();
  const { idToken } = await post('/identity/log-in', { email: 'ann@example.org', password: 'secret' });
  const query = `mutation { createChat(input: { userIds: ["${BOB}"] }) { id } }`;
  return (await post('/graphql', { query }, { authorization: idToken })).data.createChat.id;
}

test('the address follows the player; the browser goes back, and a reload stays', async ({ page }) => {
  await signIn(page);
  await tab(page, 'Stats').click();
  await expect(page).toHaveURL('/stats');
  await tab(page, 'Social').click();
  await expect(page).toHaveURL('/feed');
  await page.reload();
  await expect(tab(page, 'Social')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Stats')).toHaveAttribute('aria-selected', 'true');

  // What no link can open has the address of the page below it.
  await tab(page, 'Home').click();
  await page.getByRole('button', { name: 'Edit Home Screen' }).click();
  await expect(page).toHaveURL(/home\?above=\d$/);
  await page.goBack();
  await expect(page).toHaveURL('/home');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();

  // The list lies below the bankroll, and the home screen below the list.
  await page.getByText('Main Bankroll').click();
  await expect(page).toHaveURL('/home?above=2');
  await page.goBack();
  await expect(page).toHaveURL('/home?above=1');
  await page.goBack();
  await expect(page).toHaveURL('/home');
});

test('links open their page over the first one of its tab', async ({ page }) => {
  await signIn(page);
  await expect(page.getByTestId('LoginScreen')).toHaveCount(0);
  for (const [path, screen] of [
    ['/publicprofile/bob', 'PublicProfileScreen'],
    ['/own-package/deleted/stakers', 'HomeScreen'],
    ['/hand/h1', 'PublicHandScreen'],
    ['/unknown', 'UnknownScreen'],
    ['/screen/ShareStreak', 'ShareStreakScreen'],
    ['/publicprofile/50%', 'HomeScreen'],
  ] as const) {
    await page.goto(path);
    await expect(page.getByTestId(screen)).toBeVisible();
  }
  await page.goto('/publicprofile/bob');
  await tab(page, 'Social').click();
  await expect(page).toHaveURL('/feed');
});

test('a message opens the chats over the app, and back leads out of them', async ({ page }) => {
  const chatId = await openChat(page);
  await signIn(page);
  await expect(page.getByTestId('LoginScreen')).toHaveCount(0);
  await push(page, 'push', { title: 'Bob', body: 'Are you in?', data: { chatId } });
  await page.getByText('Are you in?').click();
  await expect(page.getByTestId('ChatConversationScreen')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('ChatConversationListScreen')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('ChatConversationListScreen')).not.toBeInViewport();

  await page.goto(`/chats/${chatId}`);
  await expect(page.getByTestId('ChatConversationScreen')).toBeInViewport();
  await push(page, 'push-opened', { data: { followerHandle: 'bob' } });
  await expect(page).toHaveURL('/publicprofile/bob');
  await expect(page.getByTestId('ChatsSheet')).not.toBeInViewport();
});

test('a link to a chat leads through the sign-in', async ({ page }) => {
  await page.goto(`/chats/${await openChat(page)}`);
  await logIn(page);
  await expect(page.getByTestId('ChatConversationScreen')).toBeInViewport();
});

test('a message closes a form only when nothing was entered, or after a question', async ({ page }) => {
  await signIn(page);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const buyin = page.getByRole('textbox', { name: 'Initial buy-in' });
  const follow = () => push(page, 'push-opened', { data: { followerHandle: 'bob' } });
  const start = async () => {
    await tab(page, 'Home').click();
    await press('Cash game');
    await press('Start New Cash game');
    await expect(buyin).toBeVisible();
  };
  await start();
  await follow();
  await expect(page).toHaveURL('/publicprofile/bob');

  await start();
  await buyin.fill('750');
  await follow();
  await press('Cancel');
  await expect(buyin).toHaveValue('750');
  await follow();
  await press('Discard changes');
  await expect(page).toHaveURL('/publicprofile/bob');
});

test('a tour waits while something else lies over its screen', async ({ page }) => {
  await page.clock.install();
  const chatId = await openChat(page);
  await signIn(page);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await press('Cash game');
  await press('Start New Cash game');
  await page.getByRole('button', { name: 'Start new session' }).hover();
  await page.clock.pauseAt(Date.now() + 60_000);
  await press('Start new session');
  const tip = page.getByText('Press to edit session details');
  const openChats = () => push(page, 'push-opened', { data: { chatId } });
  const close = () => page.keyboard.press('Escape');
  // Through their list.
  const leaveChats = () => close().then(close);
  for (const [open, leave] of [
    [() => press('Cashout'), () => press('Back')],
    [() => press('Add an action'), close],
    [openChats, leaveChats],
  ] as const) {
    await page.clock.runFor(400);
    await open();
    await page.clock.runFor(2000);
    await expect(tip).toHaveCount(0);
    await leave();
  }
  await page.clock.resume();
  await expect(tip).toBeVisible();

  await openChats();
  await expect(tip).toHaveCount(0);
  await leaveChats();
  await expect(tip).toBeVisible();
});

test('a small button answers beside its edges, too', async ({ page }) => {
  await signIn(page);
  const button = page.getByRole('button', { name: 'Hide amounts' });
  // A bare tap doesn't wait, as a click does, until the login has gone.
  await button.click({ trial: true });
  const eye = await button.boundingBox();
  await page.touchscreen.tap(eye!.x - 6, eye!.y + eye!.height + 4);
  await expect(page.getByRole('button', { name: 'Show amounts' })).toBeVisible();
  await expect(page).toHaveURL('/home');
});

test('a page above the tabs scrolls to its last row', async ({ page }) => {
  await signIn(page);
  await page.getByText('Main Bankroll').click();
  await page.setViewportSize({ width: 390, height: 320 });
  const last = page.getByText('Currency', { exact: true });
  await expect(last).not.toBeInViewport();
  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, 600);
  await expect(last).toBeInViewport();
});
