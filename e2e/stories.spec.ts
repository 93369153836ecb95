import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

const stories = (page: Page) => {
  const viewer = page.getByRole('dialog', { name: 'Stories' });
  return {
    viewer,
    open: (handle: string) =>
      page.getByTestId('FeedScreen').getByRole('button', { name: handle, exact: true }).click(),
    /** Whose story is shown, and which item of it. */
    async expectPlace(handle: string, item: string) {
      // It has slid in.
      await expect(viewer).toBeInViewport({ ratio: 0.99 });
      await expect(viewer.getByRole('link', { name: handle, exact: true })).toBeVisible();
      await expect(viewer.getByRole('slider').and(page.locator(`[aria-valuetext="${item}"]`))).toBeVisible();
    },
    async drag(from: { x: number; y: number }, to: { x: number; y: number }) {
      await page.mouse.move(from.x, from.y);
      await page.mouse.down();
      await page.mouse.move(to.x, to.y, { steps: 8 });
      await page.mouse.up();
    },
  };
};

test('stories are paged, held, answered once, and go on where they were left', async ({ page, server }) => {
  const { viewer, open, expectPlace, drag } = stories(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();

  await open('bob');
  await expectPlace('bob', '1/5');
  await viewer.getByRole('button', { name: '👍 0' }).first().click();
  await expect(viewer.getByRole('button', { name: '👍 1' })).toBeVisible();
  await expectPlace('bob', '1/5');

  // Longer than an item lasts.
  await page.mouse.move(300, 200);
  await page.mouse.down();
  await page.waitForTimeout(6000);
  await page.mouse.up();
  await expectPlace('bob', '1/5');

  // However far it goes, a drag turns by one player.
  const width = page.viewportSize()!.width;
  await drag({ x: width - 5, y: 200 }, { x: 5, y: 200 });
  await expectPlace('dan_d', '1/2');
  await drag({ x: 5, y: 200 }, { x: width - 5, y: 200 });
  await expectPlace('bob', '1/5');

  await drag({ x: 200, y: 500 }, { x: 200, y: 300 });
  await page.keyboard.type('Good luck!');
  await server.disturbNext('AddPostComment', { loseAnswer: true });
  await viewer.getByRole('button', { name: 'Send' }).dblclick();
  await expect(viewer.getByText('Message sent')).toBeVisible();
  await viewer
    .getByRole('button', { name: /^Comments/ })
    .first()
    .click();
  const comments = page.getByTestId('CommentsScreen');
  await expect(comments.getByText('Good luck!')).toHaveCount(1);
  await page.goBack();
  await expectPlace('bob', '1/5');

  await drag({ x: 200, y: 200 }, { x: 200, y: 400 });
  await expect(viewer).toHaveCount(0);
  await open('bob');
  await expectPlace('bob', '2/5');

  await viewer.getByRole('link', { name: 'bob', exact: true }).click();
  await page.getByRole('button', { name: 'Options' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Block' }).click();
  await page.goBack();
  await open('dan_d');
  await expectPlace('dan_d', '2/2');
  await expect(page.getByTestId('FeedScreen').getByText('bob', { exact: true })).toHaveCount(0);
});

test('a story waits for a draft, and lets the player turn back from its end', async ({ page }) => {
  const { viewer, open, expectPlace, drag } = stories(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();
  await open('cleo');
  await expectPlace('cleo', '1/5');

  // What was written for an item isn't sent to the next one.
  const field = viewer.getByRole('textbox').first();
  await field.fill('Aces!');
  await page.mouse.click(350, 150);
  await page.waitForTimeout(5500);
  await expectPlace('cleo', '1/5');
  await field.fill('');
  await page.mouse.click(350, 150);
  await page.waitForTimeout(500);

  for (let item = 2; item <= 5; item++) {
    if (item === 3) await page.keyboard.press('Enter');
    else await page.mouse.click(350, 150);
    await expectPlace('cleo', `${item}/5`);
  }
  // Longer than an item lasts.
  await page.waitForTimeout(5500);
  await drag({ x: 100, y: 150 }, { x: 200, y: 150 });
  await expect(viewer.getByRole('link', { name: 'cleo', exact: true })).toBeHidden();
  await expectPlace('harbour', '1/2');
});

test('a film in a story is watched while the story waits, and tells nobody where it was taken', async ({
  page,
  browser,
  baseURL,
}) => {
  const place = '+50.8503';
  expect(readFileSync('e2e/film.mp4', 'latin1')).toContain(place);
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();
  await page.getByRole('button', { name: 'Add a post', exact: true }).last().click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photo', exact: true }).last().click();
  await (await chooser).setFiles('e2e/film.mp4');
  const stored = await page.waitForResponse(/\/files\/post-.*mp4$/);
  await page.getByPlaceholder('What happened?').fill('Watch this');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(page.getByTestId('CreatePublicPostScreen')).toHaveCount(0);
  const film = Buffer.from(await (await fetch(stored.url())).arrayBuffer());
  expect(film.toString('latin1')).not.toContain(place);

  const other = await (await browser.newContext({ baseURL })).newPage();
  const { viewer, open, expectPlace } = stories(other);
  await signIn(other, 'bob@example.org');
  await other.getByRole('tab', { name: 'Social' }).click();
  await open('ann');
  await expect(viewer.getByText('Watch this')).toBeVisible();
  const item = await viewer.getByRole('slider').first().getAttribute('aria-valuetext');
  await viewer.getByRole('button', { name: 'Play video' }).click();
  const player = other.getByRole('dialog', { name: 'Video' });
  await expect
    .poll(() => player.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(1);
  // Longer than an item lasts.
  await other.waitForTimeout(5500);
  await player.getByRole('button', { name: 'Close' }).click();
  await expectPlace('ann', item!);
});
