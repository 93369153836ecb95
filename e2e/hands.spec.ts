/*
 * Records poker hands in the editor, as quickly as somebody would between two deals, and follows
 * them through replays, search, filters and player notes. The helpers turn a short notation into
 * presses and keep a tally in `counted`, which the first test resets just before a hand and holds
 * against a limit after saving it. The hands of that test build on one another: the player linked
 * in the second must sit in the third and be found in the notes.
 */
import type { Page } from '@playwright/test';
import { answer, expect, signIn, test } from './journey';

/**
 * Ranks have no entry: `cards` presses such a key under its own name, so 'Ah' becomes 'A' and then
 * 'Hearts'.
 */
const suits: Record<string, string> = { h: 'Hearts', c: 'Clubs', d: 'Diamonds', s: 'Spades' };

/** The table on the phone of a player who has a moment between two hands. */
function onThePhone(page: Page) {
  const counted = { taps: 0 };
  const press = async (name: string | RegExp) => {
    counted.taps++;
    const slot = page.getByRole('radio', { name, exact: true });
    // Some choices are radios instead of buttons, so either kind is accepted under the same name.
    await page.getByRole('button', { name, exact: true }).or(slot).last().click();
  };
  const editor = page.getByTestId('HandEditorScreen');
  return {
    counted,
    press,
    editor,
    // A seat's button is named after the player and the stack, as in 'Ben 500'.
    seat: (name: string) => press(new RegExp(`^${name} [\\d,.]+$`)),
    async foldTo(name: string) {
      counted.taps++;
      // The seat is held for 700 ms instead of tapped, which brings the action to it for the price
      // of one tap.
      await page.getByRole('button', { name: new RegExp(`^${name} `) }).click({ delay: 700 });
    },
    async bet(kind: string, amount: string) {
      await press(kind);
      // Each typed character counts as a tap: a raise to 25 costs 1 + 2 + 1 = 4.
      counted.taps += amount.length;
      await page.getByRole('textbox', { name: 'Sizing' }).fill(amount);
      await press('Confirm');
    },
    async cards(cards: string) {
      // 'AhAd' takes four presses here and a fifth for 'Done'.
      for (const key of cards) await press(suits[key] ?? key);
      await press('Done');
    },
  };
}

test('a hand is entered between two others, and the next one knows who sits there', async ({ page }) => {
  const { counted, press, editor, seat, foldTo, bet, cards } = onThePhone(page);
  await page.goto('/');
  await press('Skip');
  await press('Cash game');
  await press('Start New Cash game');
  await page.getByRole('textbox', { name: 'Initial buy-in' }).fill('500');
  await press('Start new session');
  for (let step = 0; step < 7; step++) await press('Next');
  await press('Finish');

  // Starting the session and closing its tour are not part of what a hand costs.
  counted.taps = 0;
  await press('Add an action');
  await press('Add hand');
  await expect(page.getByText('$5 / $10').last()).toBeVisible();
  await press('Start recording hand');
  await expect(editor.getByText('Action on')).toBeInViewport({ ratio: 1 });
  await seat('HERO');
  await cards('AhAd');
  await foldTo('CO');
  await bet('Raise', '25');
  await bet('Raise', '80');
  await press('Skip to Flop →');
  await press('Call');
  await cards('Kh7c2s');
  await press('Check');
  await bet('Bet', '100');
  // With the 80 from before the flop this makes 500, the whole stack.
  await bet('All-in for...', '420');
  await press('Call');
  await press('Show');
  await cards('KsQs');
  await press('Show');
  await expect(editor.getByText('Hand is Over')).toBeVisible();
  await press('Board');
  await press('Card 4');
  await cards('4d9c');
  await expect(editor.getByText('1,015')).toBeVisible(); // two stacks and the blinds
  // This is tap 54 since the reset, which leaves five to spare under the limit.
  await press('Save');
  // A tap a second.
  expect(counted.taps).toBeLessThan(60);
  await expect(page.getByText('$1,015 Pot')).toBeVisible();

  await press('Add an action');
  await press('Add hand');
  await press('Start recording hand');
  await seat('CO');
  await press('Link Player');
  await press('Add player');
  await page.getByRole('textbox', { name: 'Name' }).fill('Ben');
  await press('Add');
  await press('Done');

  // A call that was none, corrected where it happened.
  await foldTo('HERO');
  await press('Call');
  await press('Fold');
  await press('Check');
  await cards('');
  // The wheel acts under the mouse, so the row of actions is hovered first and then turned
  // sideways, back to the call.
  await editor.getByText('Action on').hover();
  await page.mouse.wheel(-4 * 92, 0);
  await expect(editor.getByRole('button', { name: 'Call' })).toBeVisible();
  // The raise takes the place of the call, and what came after it is entered anew: two folds now
  // end the hand.
  await bet('Raise', '30');
  await press('Fold');
  await press('Fold');
  await expect(editor.getByText('Hand is Over')).toBeVisible();
  await press('Save');

  await press('Add an action');
  await press('Add hand');
  await press('Start recording hand');
  // Nobody has been linked in this hand, so the name must come from the one before.
  await expect(editor.getByRole('button', { name: 'Ben 500' })).toBeVisible();
  await page.keyboard.press('Escape');
  await press('Continue editing');
  await page.getByRole('tab', { name: 'Home' }).click();
  await press('Discard');
  await expect(page.getByText('Hand Replays')).toBeVisible();

  // From the settings, too, the way back from a hand leads to the player.
  await press('Settings');
  await press('Manage player notes');
  await press('Ben');
  // Ben's seat was folded on the way to the hero, so he put nothing in voluntarily and this filter
  // would keep the hand out.
  await press('Showing only VPIP hands');
  await page.getByText('Unknown hand in BTN').last().click();
  await expect(page.getByTestId('HandReplayerScreen')).toBeVisible();
  await press('Back');
  await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Ben');
});

test.describe('on a phone that has a hand', () => {
  test.use({ scene: 'conversations' });

  test('it is found, left out by a filter, and deleted; notes on players keep their names', async ({
    page,
  }) => {
    const { press } = onThePhone(page);
    await signIn(page);
    await page.getByRole('tab', { name: 'More' }).click();
    await press(/^Hand Replayer/);
    const hand = page.getByTestId('HandsScreen').getByText('AK in BTN');
    const search = page.getByRole('textbox', { name: 'Search hands' });
    const nothing = page.getByText('Nothing found for this filter.');
    await search.fill('club 6');
    await expect(hand).toBeVisible();
    await search.fill('club 9');
    await expect(nothing).toBeVisible();
    await press('Clear');
    await press('Filters');
    await press('Result');
    await page.getByRole('checkbox', { name: 'Hero lost' }).click();
    // The one hand there is was not lost by the hero, hence 0 of 1.
    await expect(page.getByText(/ 0\/1 hands/)).toBeVisible();
    await press('Apply filters');
    await expect(nothing).toBeVisible();
    await press('Back');

    await press(/^Hand Replayer/);
    // The hand is there again although a filter left it out before: the filter does not outlast
    // the screen.
    await hand.click({ delay: 700 });
    await answer(page, 'Delete Hand', 'Delete');
    await press('Create Hand Replay');
    await page.goBack();
    await press('Back');

    await press(/^Player Notes/);
    await press('Add player');
    await page.getByRole('textbox', { name: 'Name' }).fill('Big Mike');
    // Going back is enough to keep the name; nothing is pressed to save it.
    await page.goBack();
    await press('Big Mike');
    await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Big Mike');
  });
});
