/*
 * Posts are written, reacted to and edited while requests are late, fail or lose their answers.
 * The first test repeats one attempt and expects a single post, while the second sends the same
 * words on purpose and expects two. Both rely on the composer keeping its content until the server
 * has taken the post. The helpers hold locators that are looked up anew at each use, so they can
 * be made before the page shows anything.
 */
import type { Page } from '@playwright/test';
import { answer, expect, push, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

/**
 * Takes the last match, since screens and dialogs opened later stand further down in the page.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function addPhoto(page: Page, name: string) {
  // The wait starts before the press, as the chooser may open at once and its event would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Photo');
  await (await chooser).setFiles(`server/scenes/pictures/${name}.jpg`);
}

function writePosts(page: Page) {
  const composer = page.getByTestId('CreatePublicPostScreen');
  return {
    feed: page.getByTestId('FeedScreen'),
    composer,
    text: composer.getByPlaceholder('What happened?'),
    send: composer.getByRole('button', { name: 'Post', exact: true }),
  };
}

test('a post arrives once whatever happens on its way, gets a reaction and is edited', async ({
  page,
  server,
}) => {
  const { feed, composer, text, send } = writePosts(page);
  const sheet = page.getByRole('dialog');
  // Somebody without a profile yet.
  const account = { email: 'new@example.org', password: 'secret' };
  // Registers straight at the server, past the app's own screens.
  await fetch(`${server.url}/identity/sign-up`, { method: 'POST', body: JSON.stringify(account) });
  await signIn(page, account.email);
  await page.getByRole('tab', { name: 'Social' }).click();

  await press(page, 'Add a post');
  await text.fill('  \n ');
  // Spaces and line breaks alone don't make a post.
  await expect(send).toBeDisabled();
  await server.disturbNext('GetSignedUploadUrl', { delay: 3000 });
  await addPhoto(page, 'chips');
  // The picture is still on its way, and belongs to the post.
  await push(page, 'push-opened', { data: { followerHandle: 'bob' } });
  // The text is still blank here, so the picture alone must be enough for the question. Cancel
  // keeps the composer open.
  await answer(page, 'Discard changes?', 'Cancel');
  await text.fill('  Doubled with AsAd!  ');
  await press(page, 'Format Cards');
  await send.click();
  // Pressing Post must not send the words off without their picture: the composer is still there
  // and holds it.
  await expect(composer.getByRole('button', { name: 'Remove' })).toBeVisible();

  await server.disturbNext('CreatePost', { loseAnswer: true });
  await send.dblclick();
  await expect(send).toHaveAttribute('aria-busy', 'false');
  // After the lost answer the form keeps the text just as typed, spaces included. The next attempt
  // has to be recognised as the same post, which the count of one below shows.
  await expect(text).toHaveValue('  Doubled with [As][Ad]!  ');
  await send.dblclick();
  await expect(composer).toHaveCount(0);
  const post = feed.getByText('Doubled with');
  // The smallest part of the page that holds both.
  const inPost = (name: string) => {
    const button = page.getByRole('button', { name, exact: true });
    return feed
      .locator('div')
      .filter({ has: page.getByText('Doubled with') })
      .filter({ has: button })
      .last()
      .getByRole('button', { name });
  };
  await expect(post).toHaveCount(1);
  await expect(post).toBeInViewport();

  await inPost('React').click();
  await sheet.getByRole('tab', { name: 'Animals & Nature' }).click();
  await sheet.getByRole('textbox').fill('shark');
  await sheet.getByRole('button', { name: '🦈' }).click();
  await expect(feed.getByRole('button', { name: '🦈 1' })).toBeVisible();
  await inPost('React').click();
  await expect(sheet.getByText('Recent')).toBeVisible();
  // Picking the same reaction again, even twice, must leave the count at 1.
  await sheet.getByRole('button', { name: '🦈' }).first().dblclick();
  await expect(sheet).toHaveCount(0);
  await expect(feed.getByRole('button', { name: '🦈 1' })).toBeVisible();

  // Given and taken back before the server has heard of it.
  const heart = feed.getByRole('button', { name: /^❤️/ }).first();
  await server.disturbNext('AddPostLike', { delay: 2000 });
  // Listens before the first tap, so that the answer to the withdrawal can't be missed.
  const taken = page.waitForResponse((each) => /DeletePostLike/.test(each.request().postData() ?? ''));
  await heart.click();
  await expect(heart).toHaveAccessibleName('❤️ 1');
  // Far shorter than the delay of 2000 ms, so the second tap falls while the first is still
  // unanswered. The count follows each tap at once, and late answers must not bring the 1 back.
  await page.waitForTimeout(300);
  await heart.click();
  await expect(heart).toHaveAccessibleName('❤️ 0');
  await taken;
  await expect(heart).toHaveAccessibleName('❤️ 0');

  await inPost('Options').click();
  await press(page, 'Edit');
  // The outer spaces are gone from the stored post, while the card notation stays.
  await expect(text).toHaveValue('Doubled with [As][Ad]!');
  await text.fill('Busted.');
  await press(page, 'Remove');
  await sheet.getByRole('button', { name: 'Remove' }).click();
  await press(page, 'Save');
  await expect(feed.getByText('Busted.')).toHaveCount(1);
  // The edit replaces the old text instead of adding a post beside it.
  await expect(post).toHaveCount(0);
});

test('a post that could not be sent waits in its form, and the same words can be posted again', async ({
  page,
  server,
}) => {
  const { feed, composer, text, send } = writePosts(page);
  const open = () => press(page, 'Add a post');
  await signIn(page);
  await page.getByRole('tab', { name: 'Social' }).click();

  await open();
  await text.fill('Seat open!');
  await send.click();
  // This first post has the same words as the next one, which must not be mistaken for a
  // repetition of it.
  await expect(feed.getByText('Seat open!')).toHaveCount(1);

  await open();
  await addPhoto(page, 'chips');
  await expect(composer.getByRole('button', { name: 'Remove' })).toBeVisible();
  await text.fill('Seat open!');
  await server.disturbNext('CreatePost', { status: 500 });
  await send.click();
  await expect(send).toHaveAttribute('aria-busy', 'false');
  await page.goBack();
  await open();
  // The app is closed before it can hear of the next failure.
  await server.disturbNext('CreatePost', { delay: 3000, status: 500 });
  const sending = page.waitForRequest((request) => /CreatePost/.test(request.postData() ?? ''));
  await send.click();
  // The reload may come only once the request is out. With an answer 3 seconds away, the app can't
  // learn how it ended.
  await sending;
  await page.goBack();
  await page.reload();
  await open();
  await expect(text).toHaveValue('Seat open!');
  // Text and picture both have to outlive the reload.
  await expect(composer.getByRole('button', { name: 'Remove' })).toBeVisible();
  await send.click();
  await expect(composer).toHaveCount(0);
  await expect(feed.getByText('Seat open!')).toHaveCount(2);
  await open();
  // A post that got through clears the draft, so the next form starts empty.
  await expect(text).toHaveValue('');
});
