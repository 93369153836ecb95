/*
 * Plays whole sessions from buy-in to cash-out on a faked clock and checks the money and the
 * playing time shown at the end. The steps go through one set of helpers bound to the page, and
 * `later` moves the time on, so that the presses fall at known hours. The figures build on each
 * other: a step left out or moved shifts the totals after it.
 */
import type { Page } from '@playwright/test';
import { answer, expect, test } from './journey';

/** The evening of a cash game, told as a player would tell it. */
function atTheTable(page: Page) {
  // Screens lie over each other and can repeat a button's name, so the last match is taken: the
  // first 'Cashout' opens the form, the second sends it.
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  const enter = (field: string, amount: string) =>
    page.getByRole('textbox', { name: field }).last().fill(amount);
  async function closeTour() {
    for (let step = 0; step < 7; step++) await press('Next');
    await press('Finish');
  }
  return {
    press,
    enter,
    closeTour,
    /** Begins a player's first session, for $500. */
    async sitDown() {
      await page.goto('/');
      await press('Skip');
      await press('Cash game');
      await press('Start New Cash game');
      await enter('Initial buy-in', '500');
      await press('Start new session');
      await closeTour();
    },
    later: (time: string) => page.clock.fastForward(time),
    /** Looks at the card of a won session, and presses beside it. */
    async admire(caption: string | RegExp) {
      // The card gets two faked seconds to come up. Waiting until no dialog is left keeps it from
      // catching the next press.
      await page.clock.fastForward('00:02');
      await expect(page.getByRole('dialog').getByText(caption)).toBeVisible();
      await page.mouse.click(195, 40);
      await expect(page.getByRole('dialog')).toHaveCount(0);
    },
  };
}

test('an evening of rebuys, a pause and a cash-out that was entered wrong first', async ({ page }) => {
  // Months count from zero, so 8 is September. The 19 is 7 PM in the zone of the test runner, and
  // the hours expected below need the browser to be in the same zone.
  await page.clock.install({ time: new Date(2026, 8, 11, 19) });
  const { press, later, enter, sitDown, admire } = atTheTable(page);
  const tellsOf = (text: string) => expect(page.getByTestId('SessionScreen').getByText(text)).toBeVisible();

  await sitDown();

  await later('01:00:00');
  await press('Add chips');
  await enter('Chips to add', '300');
  await press('Add $300 chips');
  await tellsOf('$800.00');

  await later('30:00');
  await press('Pause');
  await tellsOf('Paused since 8:30 PM');
  await later('20:00');
  await press('Resume');
  await press('Resume now');

  await press('Expense');
  await enter('Expense cost', '24.5');
  await page.getByText('Food & Drinks').click();
  await press('Add');
  await tellsOf('($824.50 Incl. expenses)');

  await later('02:40:00');
  await press('Cashout');
  await enter('Amount cashed', '1250');
  await press('Cashout');
  await admire('Total Profit');
  // 1,250 less buy-ins of 800 and costs of 24.50 leaves 425.50. From 7 PM to 11:30 PM is 4h30m, of
  // which the pause takes 20 minutes.
  await tellsOf('$425.50');
  await tellsOf('4h10m');

  // It was too early: without the cash-out the session runs on.
  await page.getByRole('button', { name: 'Options' }).first().click();
  await press('Delete');
  await answer(page, 'Are you sure', 'Delete');
  await answer(page, 'Are you sure', 'Remove');
  await tellsOf('In for');
  await later('15:00');
  await press('Cashout');
  await enter('Amount cashed', '1300');
  await press('Cashout');
  await admire('Total Profit');
  await tellsOf('$475.50');
  // The expense lowers the profit, 1,300 - 824.50 = 475.50, but is left out of what the player is
  // in for.
  await tellsOf('in for $800.00, out for $1,300');
  await tellsOf('4h25m');

  await press('Back');
  await expect(page.getByText('Ongoing sessions will show up here.')).toBeVisible();
  await expect(page.getByText('+$475.50')).toBeVisible();
});

test.describe('in the night in which summer time begins', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('two days of a tournament, with a second bullet that wins it', async ({ page }) => {
    await page.clock.install({ time: '2027-03-13T18:00:00-05:00' });
    const { press, later, enter, closeTour } = atTheTable(page);
    const session = page.getByTestId('SessionScreen');
    const tellsOf = (text: string) => expect(session.getByText(text)).toBeVisible();

    await page.goto('/');
    await press('Skip');
    await press('Tourney');
    await press('Start New Tournament');
    await enter('Buy-in', '500');
    await page.getByRole('switch', { name: 'Multiple days' }).click();
    await page.getByRole('switch', { name: 'Bounties' }).click();
    await press('Start new session');
    await closeTour();

    await later('02:00:00');
    await press('Break');
    await enter('Break minutes', '15');
    await press('Post');
    await later('01:00:00');
    await press('Add bounty');
    await enter('Bounty amount', '100');
    await press('Add');
    await later('02:00:00');
    await press('Bag');
    await enter('Chips bagged', '60000');
    await press('Bag');
    await tellsOf('Paused since 11:00 PM');

    // Noon is twelve hours later. A break lasts whole minutes, counted from just after the bag.
    await later('12:00:10');
    // The hour from 2 to 3 AM is skipped in this night, so twelve hours after 11 PM the clock
    // reads noon and not 11 AM.
    await press('Resume');
    await press('Resume now');
    await later('01:00:00');
    await press('Bust');
    await enter('Finished place', '33');
    await press('Bust');
    await tellsOf('-$400.00');
    await later('30:00');
    await press('Re-enter');
    await page.getByTestId('ReEnterScreen').getByRole('button', { name: 'Re-enter' }).click();
    await later('03:00:00');
    await press('Add an action');
    await press('Ship it');
    await enter('Amount cashed', '4000');
    await press('Ship it for $4000');

    // 4,000 and the bounty of 100, less two buy-ins of 500, make 3,100. Day one counts 5h less the
    // break of 15 minutes, day two 1h before the bust and 3h after the re-entry: 4h45m + 4h. The
    // night and the half hour between bust and re-entry do not count.
    await tellsOf('$3,100');
    await tellsOf('8h45m');
  });
});

test.describe('in the night in which summer time ends', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('times that are picked in its second 1 AM stay there', async ({ page }) => {
    await page.clock.install({ time: '2026-10-31T20:00:00-04:00' });
    const { press, later, enter, sitDown } = atTheTable(page);
    const session = page.getByTestId('SessionScreen');
    const confirmPicker = async () => {
      await press('Confirm');
      await press('Confirm');
    };

    await sitDown();

    // Six hours and ten minutes after 8 PM the clock reads 1:10 AM for the second time, having
    // gone back from 2 to 1.
    await later('06:10:00');
    await press('Pause');
    await later('20:00');
    await press('Resume');
    await press('I forgot to resume earlier');
    await confirmPicker();
    // Had the picker fallen back to the first 1:30 AM, the player would have resumed 40 minutes
    // before the pause.
    await expect(session.getByText(/Break.*20/)).toBeVisible();

    await press('Cashout');
    await enter('Amount cashed', '300');
    await press('Today at 1:30 AM');
    await confirmPicker();
    await press('Cashout');
    // 6h30m less the break of 20 minutes is 6h10m; an end at the first 1:30 AM would take an hour
    // off and fail here.
    await expect(session.getByText(/^6h/)).toBeVisible();

    await press(/8:00 PM - 1:30 AM/);
    await press(/Session end time/);
    await confirmPicker();
    await press('Save');
    await expect(page.getByTestId('EditSessionScreen')).toHaveCount(0);
    await expect(session.getByText(/^6h/)).toBeVisible();
  });
});
