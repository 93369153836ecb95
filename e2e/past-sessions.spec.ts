/*
 * Sessions are entered after the fact and then looked at under a clock that the tests control. The
 * first test fills the form from a preset and corrects the result, the second changes the time
 * zone under open screens, and the third checks that a filter on dates lets later sessions in. The
 * clock is installed before the page loads, so the app sees the chosen time from its start. The
 * tests share only the helper that ties buttons and fields to one of the two session forms.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';

/**
 * Looks up controls within one form, so that the same label on another screen doesn't match. A
 * name given as text matches any part of a label, whatever its case: "buy-in" also finds "Initial
 * buy-in".
 */
const inForm = (page: Page, form: 'CreateSessionScreen' | 'EditSessionScreen') => {
  const screen = page.getByTestId(form);
  return {
    press: (name: string | RegExp) => screen.getByRole('button', { name }).click(),
    enter: (field: string, text: string) => screen.getByRole('textbox', { name: field }).fill(text),
    toggle: (name: string) => screen.getByRole('switch', { name }).click(),
  };
};

test('last night’s tournament is entered from a preset, and corrected', async ({ page }) => {
  // Months count from zero, so this is September 12, a Saturday, at 11:00, and last night was a
  // Friday.
  await page.clock.install({ time: new Date(2026, 8, 12, 11) });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Session History: add' }).click();

  const create = inForm(page, 'CreateSessionScreen');
  await page.getByRole('tab', { name: 'Tournament' }).click();
  await create.enter('Name', 'Friday Bounty');
  await create.enter('Buy-in', '110');
  await create.toggle('Bounties');
  await create.press('Presets');
  await page.getByRole('button', { name: 'Create preset' }).click();
  await page.getByRole('textbox', { name: /NLHE/ }).fill('My Friday');
  // The second click must not save the preset twice: with two of them, the click on "My Friday"
  // below would match two buttons and fail.
  await page.getByRole('button', { name: 'Save preset' }).dblclick();
  // Leaves the tournament form first, so that the preset has to bring back its kind, name and
  // buy-in.
  await page.getByRole('tab', { name: 'Cash Game' }).click();
  await create.press('Presets');
  await page.getByRole('button', { name: 'My Friday' }).click();

  await create.toggle('Session completed');
  await create.enter('Total Cashout', '460');
  await create.press('Add new session');
  const session = page.getByTestId('SessionScreen');
  // 460 − 110 = 350, which also shows that the buy-in came from the preset.
  await expect(session.getByText('$350.00')).toBeVisible();
  await expect(session.getByText('2h', { exact: true })).toBeVisible();

  // It took two bullets for one, and an hour longer.
  for (let step = 0; step < 7; step++) await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Finish' }).click();
  await session.getByText('Friday Bounty').first().click();
  const edit = inForm(page, 'EditSessionScreen');
  await edit.enter('Initial buy-in', '220');
  await edit.press(/Session starting time/);
  // The first Confirm leads on to the hour wheel, the second one closes the picker.
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByLabel('hour', { exact: true }).hover();
  // One notch back starts the session an hour earlier, so 2h become 3h. With the second bullet the
  // profit is 460 − 220 = 240.
  await page.mouse.wheel(0, -40);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await edit.press('Save');
  await expect(session.getByText('$240.00')).toBeVisible();
  await expect(session.getByText('3h', { exact: true })).toBeVisible();
});

test('what was open over a flight tells the times of where the player lands', async ({ page }) => {
  // The time zone has to change while the page is running. The context option is fixed when the
  // context is created, so this goes through the DevTools protocol, which needs Chromium.
  const phone = await page.context().newCDPSession(page);
  const flyTo = (timezoneId: string) => phone.send('Emulation.setTimezoneOverride', { timezoneId });
  await flyTo('Europe/Berlin');
  await page.clock.install({ time: '2027-01-01T07:00:00+01:00' });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Session History: add' }).click();
  const create = inForm(page, 'CreateSessionScreen');
  await create.toggle('Session completed');
  await create.press('Add new session');
  for (let step = 0; step < 7; step++) await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Finish' }).click();
  const session = page.getByTestId('SessionScreen');
  // The form proposes a start two hours before now: 7:00 in Berlin gives 5:00.
  await expect(session.getByText('Jan 1, 5:00 AM')).toBeVisible();
  await session.getByRole('button', { name: 'Add chips' }).click();
  const chips = page.getByRole('textbox', { name: 'Chips to add' });
  await chips.fill('123');

  await flyTo('America/Los_Angeles');
  // Lets the timers of the next ten seconds fire, which gives the app its chance to notice the new
  // zone.
  await page.clock.runFor(10_000);
  // 7:00 in Berlin is 22:00 of the day before in Los Angeles. The text stops after "10:0" because
  // the clock keeps running and the minute may have moved on.
  await expect(page.getByText('Today at 10:0')).toBeVisible();
  // The new zone must not rebuild the open form and lose what was typed.
  await expect(chips).toHaveValue('123');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(session.getByText('Dec 31, 8:00 PM')).toBeVisible();
  await session.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Thu Dec 31, 8:00 PM')).toBeVisible();

  await page.getByRole('tab', { name: 'Stats' }).click();
  await page.getByRole('button', { name: 'Statistics by Month' }).click();
  const report = page.getByTestId('GeneralMonthByMonthReportScreen');
  // The same session falls into 2026 in Los Angeles and into 2027 in Berlin, so the month report
  // has to regroup it while it is open.
  await expect(report.getByText('2026')).toBeVisible();
  await flyTo('Europe/Berlin');
  await page.clock.runFor(10_000);
  await expect(report.getByText('2027')).toBeVisible();
});

test('whoever looks at their results from some day on sees the next ones, too', async ({ page }) => {
  const pass = (days: number) => page.clock.fastForward(days * 24 * 3600_000);
  const create = inForm(page, 'CreateSessionScreen');
  const play = async (cashout: string) => {
    await page.getByRole('button', { name: 'Session History: add' }).click();
    await create.enter('buy-in', '100');
    await create.enter('Total Cashout', cashout);
    await create.press('Add new session');
    await page.goBack();
  };
  await page.clock.install({ time: new Date(2026, 8, 1, 11) });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Session History: add' }).click();
  // The form is left without saving. It must remember the switch, since play() fills in a cashout
  // without ever turning it on.
  await create.toggle('Session completed');
  await page.getByTestId('CreateSessionScreen').getByRole('button', { name: 'Back' }).click();
  await play('700');
  await pass(9);
  await play('1100');
  await pass(3);

  await page.getByRole('tab', { name: 'Stats' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  const filters = page.getByTestId('StatisticsFiltersScreen');
  const { x, y } = (await filters.getByText('Sessions between').boundingBox())!;
  // Drags the start of the range to the right, past the first session. The steps in between make
  // it a drag and not a jump.
  await page.mouse.move(x + 12, y + 40);
  await page.mouse.down();
  await page.mouse.move(x + 100, y + 40, { steps: 8 });
  await page.mouse.up();
  await expect(filters.getByText(/show 1\/2/)).toBeVisible();
  await filters.getByRole('button', { name: 'Apply filters' }).click();
  // Only the second session is left: 1,100 − 100. The first one would add 600.
  await expect(page.getByText('$1,000.00').first()).toBeVisible();

  await page.getByRole('tab', { name: 'Home' }).click();
  await pass(1);
  await play('350');
  await page.getByRole('tab', { name: 'Stats' }).click();
  // 1,000 + (350 − 100). The range was set a day before this session, so its end has to move along
  // with today.
  await expect(page.getByText('$1,250.00').first()).toBeVisible();
});
