/*
 * One player opens another's profile, blocks and unblocks them, follows them anew and finally
 * edits their own. Each step starts from the state that the one before has left: unblocking goes
 * through the address because the feed no longer shows the player, and the own profile is reached
 * through the list of followers.
 */
import type { Page } from '@playwright/test';
import { answer, expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

/**
 * One profile can be opened from another, so the last screen is the one in front.
 */
const profile = (page: Page) => page.getByTestId('PublicProfileScreen').last();
const press = (page: Page, name: string | RegExp) =>
  profile(page).getByRole('button', { name, exact: true }).click();
async function choose(page: Page, option: string) {
  await profile(page).getByRole('button', { name: 'Options' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: option, exact: true }).click();
}

test('a player is followed once, blocked everywhere, and back when unblocked', async ({ page, server }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();
  const feed = page.getByTestId('FeedScreen');
  // The way to the profile is cut.
  for (const query of ['PublicProfile', 'ProfileFeed']) await server.disturbNext(query, { status: 500 });
  await feed.getByText('Cleo Castell', { exact: true }).first().click();
  await expect(profile(page).getByText('All sessions are private.')).toHaveCount(0);
  await press(page, 'Try again');
  await expect(profile(page).getByText('Thank you, river.')).toBeVisible();

  await choose(page, 'Block');
  await expect(profile(page).getByText('This user is blocked')).toBeVisible();
  await expect(profile(page).getByText('Thank you, river.')).toHaveCount(0);
  await page.goBack();
  await expect(feed.getByText('Bob Baker').first()).toBeVisible();
  // Bob's posts are awaited first, so that an empty feed can't pass for one without Cleo.
  await expect(feed.getByText('Cleo Castell')).toHaveCount(0);

  await page.goto('/publicprofile/cleo');
  await choose(page, 'Unblock');
  await expect(profile(page).getByText('Thank you, river.')).toBeVisible();

  await choose(page, 'Unfollow');
  await expect(profile(page).getByText('0 followers')).toBeVisible();
  await server.disturbNext('FollowUser', { delay: 4000 });
  const follow = profile(page).getByRole('button', { name: 'Follow', exact: true });
  await follow.click();
  // Half a second into a delay of four, the button still says Follow. The second click must not
  // send another request.
  await page.waitForTimeout(500);
  await follow.click();
  await answer(page, 'Stay in the loop', 'Cancel');
  await expect(profile(page).getByText('1 followers')).toBeVisible();
  // The screen would show one follower even if two requests had gone out, so the server's own list
  // is counted.
  const requests: { name: string }[] = await (await fetch(`${server.url}/test/requests`)).json();
  expect(requests.filter(({ name }) => name === 'FollowUser')).toHaveLength(1);

  await press(page, /followers/);
  await page.getByTestId('FollowersScreen').getByText('Ann Archer').click();
  await press(page, 'Edit Profile');
  const form = page.getByTestId('ProfileScreen');
  await form.getByPlaceholder('John Doe').fill('Ann the Archer');
  await form.getByRole('textbox').first().fill('archer');
  await form.getByRole('button', { name: 'Save changes' }).click();
  // Disabled again means that nothing is left to save, so going back loses no change.
  await expect(form.getByRole('button', { name: 'Save changes' })).toBeDisabled();
  await form.getByRole('button', { name: 'Back' }).click();
  await expect(profile(page).getByRole('heading', { name: 'Ann the Archer' })).toBeVisible();
  await expect(profile(page).getByText('@archer', { exact: true }).first()).toBeVisible();

  await page.goto('/publicprofile/ann');
  // The old handle must lead nowhere once it has been changed.
  await expect(profile(page).getByText('No users found')).toBeVisible();
});
