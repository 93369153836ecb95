import type { Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

/** Goes on with the Tab key until something of that name has the focus. */
async function go(page: Page, name: string | RegExp) {
  const focused = page.locator(':focus');
  const roles = ['button', 'textbox', 'switch', 'group'] as const;
  const [first, ...others] = roles.map((role) => page.getByRole(role, { name }));
  const target = others.reduce((all, each) => all.or(each), first!).and(focused);
  for (let steps = 0; steps < 80; steps++) {
    if (await target.count()) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The Tab key never came to ${name}`);
}

test('a session is entered, corrected and deleted without a mouse', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('button', { name: 'Session History: Add' })).toBeVisible();
  const press = async (name: string | RegExp) => {
    await go(page, name);
    await page.keyboard.press('Enter');
  };
  const enter = async (name: string | RegExp, text: string) => {
    await go(page, name);
    await page.keyboard.press('ControlOrMeta+a');
    await page.keyboard.type(text);
  };

  await press('Session History: Add');
  await expect(page.getByRole('heading', { name: 'New Session' })).toBeFocused();
  await enter(/^Initial buy-in/, '100');
  await go(page, 'Session completed');
  await page.keyboard.press('Space');
  await enter(/cashout/i, '250');
  await press('Add new session');

  const session = page.getByTestId('SessionScreen');
  await expect(session.getByText('$150.00')).toBeVisible();
  for (let step = 0; step < 7; step++) await press('Next');
  await press('Finish');
  await press(/NLH/);
  await expect(
    page.getByTestId('EditSessionScreen').getByRole('heading', { name: 'Edit Session' }),
  ).toBeFocused();
  await enter(/^Total buy-in/, '120');
  await press('Save');
  await expect(session.getByText('$130.00')).toBeVisible();

  await press('Back');
  await go(page, /\$130/);
  await page.keyboard.press('Shift+F10');
  await expect(page.getByRole('dialog')).toBeFocused();
  await press('Delete Session');
  await press(/^(Delete|Remove)/);
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
});

test.describe('among others', () => {
  test.use({ scene: 'conversations' });

  test('a message is answered without a mouse, and a menu leads on to the screen it opens', async ({
    page,
  }) => {
    await signIn(page);
    const press = async (name: string | RegExp, key = 'Enter') => {
      await go(page, name);
      await page.keyboard.press(key);
    };
    await press(/^Messages/);
    await press(/^Thursday game/);
    await expect(page.getByPlaceholder('Type your message...')).toBeFocused();
    await press(/^Dan Dufour: I bring the good cards/, 'r');
    await expect(page.getByTestId('ChatInputReplyTo')).toContainText('Dan Dufour');
    await page.keyboard.type('Not the marked ones?');
    await press('Send');
    await expect(page.getByRole('group', { name: /^You: Not the marked ones\?, .*Sent$/ })).toBeVisible();

    await press('More options');
    await press('View Members');
    await expect(page.getByRole('heading', { name: '4 members' })).toBeFocused();
    await press('Back');
    await expect(page.getByRole('button', { name: 'More options' })).toBeFocused();
  });

  test('the search for players lets the Tab key go on to what stands beside it', async ({ page }) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Social' }).click();
    await page.getByPlaceholder('Search for other players').focus();
    const feed = page.getByTestId('FeedScreen');
    for (const name of ['Add a post', 'Messages']) {
      await page.keyboard.press('Tab');
      await expect(feed.getByRole('button', { name, exact: true }).last()).toBeFocused();
    }
  });
});
