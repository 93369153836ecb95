/*
 * A player steps through a hand, shares it by link with and without names, and sends it to a chat.
 * A visitor without an account then opens both links. The first link is opened only after the
 * second was made, which shows that each keeps the choice it was shared with.
 */
import { expect, signIn, test } from './journey';

test.use({ scene: 'conversations' });

test('a hand is replayed and shared, and its links open without an account', async ({
  page,
  context,
  browser,
  server,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const replayer = page.getByTestId('HandReplayerScreen');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const shareLink = async () => {
    const notice = page.getByText('Copied to clipboard');
    // A notice left from the last copy would pass for the new one, so it has to be gone first.
    await expect(notice).toHaveCount(0);
    await press('Share');
    await press('Share replayer');
    await expect(notice).toBeVisible();
    return page.evaluate(() => {
      // Takes away the property that shadows the browser's own clipboard, if there is one. Without
      // this the second link couldn't be read back.
      Reflect.deleteProperty(navigator, 'clipboard');
      return navigator.clipboard.readText();
    });
  };
  await signIn(page);
  await page.getByText('AK in BTN').click();

  // Of its 23 actions the last two play by themselves. Then it starts over.
  await expect(replayer.getByText('Big Mike')).toBeVisible();
  for (let step = 0; step < 20; step++) await press('Next action');
  await press('Play');
  await expect(replayer.getByText('401')).toBeVisible();
  await expect(replayer.getByRole('button', { name: 'Play' })).toBeVisible();
  await press('Play');
  await expect(replayer.getByText('401')).toHaveCount(0);
  await press('Pause');

  const plain = await shareLink();
  await press('Share');
  await page.getByRole('switch', { name: 'Include player names' }).click();
  await press('Close');
  // As on a page that came without encryption.
  await page.evaluate(() => Object.defineProperty(navigator, 'clipboard', { configurable: true }));
  const named = await shareLink();

  await press('Share');
  await press('Share via DM');
  await page.getByTestId('ShareToChatScreen').getByText('Bob Baker').click();
  await expect(page.getByText('Hand shared to Bob Baker')).toBeVisible();

  // A new context shares neither cookies nor storage with the player's, so the visitor is signed
  // out.
  const visitor = await (await browser.newContext({ baseURL: server.url })).newPage();
  const hand = visitor.getByTestId('PublicHandScreen');
  await visitor.goto(plain);
  await expect(hand.getByText('@ann')).toBeVisible();
  await expect(hand.getByText('Canal Street Club')).toBeVisible();
  // Checked after the club has appeared, so that a page still loading can't pass.
  await expect(hand.getByText('Big Mike')).toHaveCount(0);
  await visitor.goto(named);
  await expect(hand.getByText('Big Mike')).toBeVisible();
  await visitor.goto('/hand/of-nobody');
  await expect(hand.getByText('Something went wrong!')).toBeVisible();
});
