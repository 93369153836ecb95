/*
 * Walks through the social feed: a load that fails, the return to a scroll position, the search
 * for players, and the first steps of somebody who follows nobody yet. Search and feed share a
 * screen, so the tests end a search by emptying and leaving its field, and then look for the posts
 * again. Following somebody is checked twice over, by the button that goes away and by the posts
 * that come in.
 */
import type { Page } from '@playwright/test';
import { answer, expect, logIn, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const search = (page: Page) => page.getByPlaceholder('Search for other players');

test('a feed keeps its place, also while others are looked for and followed', async ({ page, server }) => {
  // Set before signing in, so that the first load of the feed fails. One answer is disturbed and
  // no more, so 'Try again' gets through.
  await server.disturbNext('PublicFeed', { status: 500 });
  await signIn(page);
  await tab(page, 'Social').click();
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Table of death, but the coffee is good.')).toBeVisible();

  const post = page.getByText('Main event today. Selling the last few percent, see my profile.');
  // The wheel turns where the mouse is, so the mouse has to be over the list first.
  await page.mouse.move(200, 500);
  // Scrolls 300 pixels, looks for the post for up to 300 ms, and repeats until it shows.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(post).toBeInViewport({ timeout: 300 });
  }).toPass();
  // The bar has given way.
  await page.waitForTimeout(500);
  const getPlace = async () => (await post.boundingBox())!.y;
  // Taken once the bar has come to rest, since its movement could shift the post and spoil the
  // comparison.
  const place = await getPlace();
  await page.getByRole('button', { name: 'Comments: 2' }).first().click();
  await page.getByTestId('CommentsScreen').waitFor();
  await page.goBack();
  await expect(page.getByTestId('CommentsScreen')).toBeHidden();
  // But for what rounding moves it by.
  expect(Math.abs((await getPlace()) - place)).toBeLessThan(2);

  // The least way up brings the bar back.
  await expect(async () => {
    await page.mouse.wheel(0, -40);
    // The short timeout lets a click fail quickly while the field is still out of reach, so that
    // the next round scrolls again.
    await search(page).click({ timeout: 1000 });
  }).toPass();
  const coach = page.getByRole('button', { name: 'Follow @coach' });
  await coach.dblclick();
  await answer(page, 'Stay in the loop', 'Cancel');
  await expect(coach).toBeHidden();
  await search(page).fill('coa');
  await expect(page.getByText('@dan_d', { exact: true })).toBeHidden();
  await expect(page.getByText('@coach', { exact: true })).toBeVisible();
  // With the name already in view, a missing button means followed, and not just a list that has
  // yet to load.
  await expect(coach).toBeHidden();
  await search(page).fill('nobody at all');
  await expect(page.getByText('No users found')).toBeVisible();
  await search(page).fill('');
  await search(page).blur();
  await expect(post).toBeInViewport();
});

test('who is new to the feed learns what to do next', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await tab(page, 'Social').click();
  await page.getByRole('button', { name: 'Got it' }).click();
  await expect(page.getByText('Welcome to Stackory Social')).toBeHidden();
  await tab(page, 'Following').click();
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await logIn(page, 'harbour@example.org');

  await tab(page, 'Social').click();
  await tab(page, 'Following').click();
  await expect(page.getByText('Follow some users to get started:')).toBeVisible();
  await page.getByRole('button', { name: 'Follow @cleo' }).click();
  await answer(page, 'Stay in the loop', 'Cancel');
  await page.getByRole('button', { name: "Let's go" }).click();
  await expect(page.getByText('This is what I play for.')).toBeVisible();
  await expect(page.getByText('Table of death, but the coffee is good.')).toBeHidden();

  // Whoever is found and followed is there on the way back.
  await search(page).fill('bob');
  await page.getByRole('button', { name: 'Follow back @bob' }).click();
  await expect(page.getByRole('button', { name: 'Follow back @bob' })).toBeHidden();
  await search(page).fill('');
  await search(page).blur();
  await expect(page.getByText('Table of death, but the coffee is good.')).toBeVisible();
});
