/*
 * Plays out the comments below one post with players in separate browser contexts, while the
 * server is told to delay, refuse or lose certain answers. The first test covers writing,
 * replying, reacting and deleting; the second deletes the whole post and looks at who has seen it.
 * `openComments` hands out locators, and both tests use these on screens that are left and opened
 * again.
 */
import type { Browser, Page } from '@playwright/test';
import { answer, expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

/** What a player sees and does below Bob's post. */
async function openComments(page: Page) {
  await page.getByRole('tab', { name: 'Social' }).click();
  const feed = page.getByTestId('FeedScreen');
  const post = feed.getByText('Main event today.');
  // No other post has any.
  await feed.getByRole('button', { name: /^Comments: / }).click();
  const screen = page.getByTestId('CommentsScreen');
  const field = screen.getByRole('textbox', { name: 'Write a comment' });
  // Locators search the page anew at each use, so these still work after the screen was closed and
  // reopened.
  return { feed, post, screen, field, send: screen.getByRole('button', { name: 'Comment', exact: true }) };
}

/**
 * Each call makes its own context, so several players can be signed in at once.
 */
async function open(browser: Browser, url: string, email: string) {
  const context = await browser.newContext({ baseURL: url, viewport: { width: 360, height: 740 } });
  const page = await context.newPage();
  await signIn(page, email);
  return page;
}

test('players answer and react to each other, and whatever gets lost on its way is told once', async ({
  page,
  browser,
  server,
}) => {
  await signIn(page);
  const ann = await openComments(page);
  // Blanks alone are no comment.
  await ann.field.fill('  ');
  await expect(ann.send).toBeDisabled();

  await server.disturbNext('AddPostComment', { delay: 1000 });
  await ann.field.fill('Good luck!');
  // A double click must send one comment. The delay keeps the request open while more is typed,
  // and only the text that was sent may vanish from the field.
  await ann.send.dblclick();
  await ann.field.press('End');
  await ann.field.pressSequentially(' And');
  await expect(ann.screen.getByText('Good luck!', { exact: true })).toHaveCount(1);
  // Typed before the answer or after it.
  await expect(ann.field).toHaveValue(/^ ?And$/);

  // The answer is lost, yet the field must empty and the comment stand there once, not twice.
  await server.disturbNext('AddPostComment', { loseAnswer: true });
  await ann.field.fill('See you there.');
  await ann.send.click();
  await expect(ann.field).toHaveValue('');
  await expect(ann.screen.getByText('See you there.')).toHaveCount(1);
  await expect(ann.screen.getByText('Good luck!', { exact: true })).toHaveCount(1);

  const bobsPage = await open(browser, server.url, 'bob@example.org');
  const bob = await openComments(bobsPage);
  await bob.screen.getByRole('button', { name: 'Reply' }).last().click();
  await expect(bob.screen.getByText('Replying to Ann Archer')).toBeVisible();
  await bob.field.fill('Table 7.');
  await server.disturbNext('AddPostComment', { status: 500 });
  await bob.send.click();
  // Waiting for the end of the attempt matters: checked sooner, the text would still be there
  // whether or not a failure keeps it.
  await expect(bob.send).toHaveAttribute('aria-busy', 'false');
  await expect(bob.field).toHaveValue('Table 7.');
  // Nothing tells that it failed, so players leave.
  await bob.screen.getByRole('button', { name: 'Back' }).click();
  await bob.feed.getByRole('button', { name: /^Comments: / }).click();
  await expect(bob.field).toHaveValue('Table 7.');
  await expect(bob.screen.getByText('Replying to Ann Archer')).toBeVisible();
  await bob.send.click();
  await expect(bob.field).toHaveValue('');
  await expect(bob.screen.getByText('Table 7.')).toBeVisible();
  await expect(bob.screen.getByText('Replying to')).toHaveCount(0);

  await ann.screen.getByRole('button', { name: 'Back' }).click();
  // Ann's two comments and Bob's one make three, so the fourth was there before.
  await ann.feed.getByRole('button', { name: 'Comments: 4' }).click();
  await expect(ann.screen.getByText('Table 7.')).toBeVisible();
  const react = async () => {
    await ann.screen.getByRole('button', { name: 'Like' }).last().click();
    await page.getByRole('dialog').getByRole('textbox').fill('shark');
    await page.getByRole('dialog').getByRole('button', { name: '🦈' }).first().click();
  };
  const shark = ann.screen.getByRole('button', { name: '🦈 1' });
  // The reaction shows before the server answers, and the delay gives time to see it. The refusal
  // must then take it away again.
  await server.disturbNext('AddPostLike', { delay: 1000, status: 500 });
  await react();
  await expect(shark).toBeVisible();
  await expect(shark).toHaveCount(0);
  await react();
  // 'Pressed' tells that the one reaction counted is Ann's own.
  await expect(shark).toHaveAttribute('aria-pressed', 'true');

  // What Ann answers goes meanwhile: her answer stands by itself.
  await ann.screen.getByRole('button', { name: 'Reply' }).last().click();
  await ann.field.fill('Coming over.');
  await bob.screen.getByRole('button', { name: 'Options' }).last().click();
  await bobsPage.getByRole('button', { name: 'Delete' }).click();
  await answer(bobsPage, 'Are you sure you want to delete this comment?', 'Delete');
  await expect(bob.screen.getByText('Table 7.')).toHaveCount(0);
  // The first press still sends a reply to the deleted comment. It posts nothing, but drops the
  // reference and keeps the text, so that the second press sends it as a comment of its own.
  await ann.send.click();
  await expect(ann.screen.getByText('Replying to')).toHaveCount(0);
  // Pressed while the first attempt is still running, the button might not send again.
  await expect(ann.send).toHaveAttribute('aria-busy', 'false');
  await ann.send.click();
  await expect(ann.field).toHaveValue('');
  await expect(ann.screen.getByText('Coming over.')).toBeVisible();
});

test('a deleted post is gone from the feeds, and administrators see who read one', async ({
  page,
  browser,
  server,
}) => {
  // The pattern asks for a list with at least one entry, so a report of no impressions does not
  // end the wait.
  const report = page.waitForResponse((each) =>
    /"postImpressions":\[\{/.test(each.request().postData() ?? ''),
  );
  await signIn(page, 'bob@example.org');
  const bob = await openComments(page);
  // Bob's visit must have been reported before Ivy opens the analytics, or his name could be
  // missing there.
  await report;

  const ivysPage = await open(browser, server.url, 'ivy@example.org');
  const ivy = await openComments(ivysPage);
  await ivy.screen.getByRole('button', { name: 'Options' }).first().click();
  await ivysPage.getByRole('button', { name: 'View analytics' }).click();
  await expect(ivysPage.getByTestId('PostAnalyticsScreen').getByText('Bob Baker')).toBeVisible();

  await server.disturbNext('DeletePost', { loseAnswer: true });
  await bob.screen.getByRole('button', { name: 'Options' }).first().click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await answer(page, 'Are you sure you want to delete this post?', 'Delete');
  await expect(bob.screen.getByText('This post was deleted.')).toBeVisible();
  await bob.screen.getByRole('button', { name: 'Back' }).click();
  // Seeing another post first proves that the feed has loaded; an empty feed would pass the next
  // check for the wrong reason.
  await expect(
    bob.feed.getByText('The Harbour Series is on.').or(bob.feed.getByText('Day 1A')).first(),
  ).toBeVisible();
  await expect(bob.post).toHaveCount(0);

  // Whoever finds out leaves it behind too.
  await ivysPage.getByTestId('PostAnalyticsScreen').getByRole('button', { name: 'Back' }).click();
  await expect(ivy.screen.getByText('This post was deleted.')).toBeVisible();
  await ivy.screen.getByRole('button', { name: 'Back' }).click();
  await expect(ivy.post).toHaveCount(0);
});
