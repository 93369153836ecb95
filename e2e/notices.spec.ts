import type { Page } from '@playwright/test';
import { answer, expect, push, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

function atHand(page: Page) {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  return {
    press,
    dialog: page.getByRole('dialog'),
    profile: page.getByTestId('PublicProfileScreen'),
    home: () => page.getByRole('tab', { name: 'Home' }).click(),
    async pressNotice() {
      const body = 'Bob started following you';
      await push(page, 'push', { title: 'Stackory', body, data: { followerHandle: 'bob' } });
      await page.getByText(body, { exact: true }).last().click();
    },
  };
}

test('a notice that is pressed takes an open sheet along, and answers nothing in it', async ({ page }) => {
  const { press, dialog, profile, home, pressNotice } = atHand(page);
  await signIn(page);
  await page.getByText('Grand Deepstack').first().click();
  await press('Just Me');
  await dialog.getByText('Everyone', { exact: true }).click();
  await pressNotice();
  await expect(profile).toBeVisible();
  await expect(dialog).toHaveCount(0);
  await home();
  await expect(page.getByRole('button', { name: 'Just Me' })).toBeVisible();

  await press('Options');
  await expect(dialog.getByText('Delete')).toBeVisible();
  await pressNotice();
  await expect(profile).toBeVisible();
  await expect(dialog).toHaveCount(0);
});

test('a notice leaves room for what the player is doing, however long its text', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await push(page, 'push', { title: 'Bob', body: 'It was a long night. '.repeat(200), data: {} });
  await expect(page.getByRole('alert')).toBeInViewport({ ratio: 0.9 });
  expect((await page.getByRole('alert').boundingBox())!.height).toBeLessThan(200);
});

test('a form that holds a notice stays as it is, with its sheets', async ({ page }) => {
  const { press, dialog, profile, pressNotice } = atHand(page);
  const preset = dialog.getByText('Friday', { exact: true });
  const buyIn = page.getByRole('textbox', { name: 'Initial buy-in' });
  await signIn(page);
  await press('Cash game');
  await press('Start New Cash game');
  await press('Presets');
  await press('Create preset');
  await page.getByPlaceholder('Preset name').fill('Friday');
  await press('Save preset');
  await expect(dialog).toHaveCount(0);

  await buyIn.fill('700');
  await press('Presets');
  await pressNotice();
  await answer(page, 'Discard changes?', 'Cancel');
  await preset.click({ delay: 700 });
  await expect(dialog.getByText('Are you sure you want to delete Friday?')).toBeVisible();
  await pressNotice();
  await answer(page, 'Discard changes?', 'Cancel');
  await expect(dialog).toHaveCount(0);
  await expect(buyIn).toHaveValue('700');
  await press('Presets');
  await expect(preset).toBeVisible();

  await pressNotice();
  await answer(page, 'Discard changes?', 'Discard changes');
  await expect(profile).toBeVisible();
  await expect(dialog).toHaveCount(0);
});

test('what was typed into any form is only lost after a question', async ({ page }) => {
  const { pressNotice } = atHand(page);
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  for (const [screen, name] of [
    ['CompleteProfile', 'Your name'],
    ['CreateHand', 'Effective Stack'],
  ] as const) {
    await page.goto(`/screen/${screen}`);
    await page.getByLabel(name).fill('75');
    await pressNotice();
    await answer(page, 'Discard changes?', 'Cancel');
    await expect(page.getByLabel(name)).toHaveValue('75');
  }
});

test('a comment that was begun is only lost after a question, and kept where a story closes', async ({
  page,
}) => {
  const { profile, pressNotice } = atHand(page);
  const comment = page.getByRole('textbox', { name: 'Write a comment' });
  const feed = page.getByTestId('FeedScreen');
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();
  await feed.getByRole('button', { name: 'bob', exact: true }).click();
  await page.getByRole('dialog', { name: 'Stories' }).getByRole('textbox').first().fill('Good luck today');
  await pressNotice();
  await expect(profile).toBeVisible();
  await page.getByRole('tab', { name: 'Social' }).click();

  await feed.getByRole('button', { name: /^Comments: [1-9]/ }).click();
  await expect(comment).toHaveValue('Good luck today');
  await comment.fill('');
  await comment.fill('See you there');
  await pressNotice();
  await answer(page, 'Discard changes?', 'Cancel');
  await expect(comment).toHaveValue('See you there');
  await pressNotice();
  await answer(page, 'Discard changes?', 'Discard changes');
  await expect(profile).toBeVisible();
});
