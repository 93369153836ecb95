/*
 * Moves back and forth between a tournament and its festival, has a change to the schedule
 * refused, and starts a session from the tournament. Each step forward puts another screen on top
 * of those before, so the counts of both kinds tell how deep the player is. The session begins
 * when the way back has left a single tournament screen.
 */
import { expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

test('a player goes from a tournament to its festival and back, and plays it', async ({ page, server }) => {
  await signIn(page);
  const scheduled = page.getByRole('button', { name: /€1,100 Harbour Main Event/ });
  await scheduled.first().click();
  const days = page.getByTestId('TournamentDayScreen');
  const festivals = page.getByTestId('TournamentStopScreen');
  await days.getByRole('link', { name: 'Harbour Series' }).click();
  await festivals.getByText('Harbour Main Event').first().click();
  await expect(days).toHaveCount(2);
  // The earlier screens stay in the page, so `last` picks the one on top.
  await days.last().getByRole('link', { name: 'Harbour Series' }).click();
  await expect(festivals).toHaveCount(2);

  // The server refuses: the star is as it was.
  await server.disturbNext('RemoveTournamentStopFromSchedule', { status: 500, delay: 1000 });
  const star = festivals.last().getByRole('button', { name: 'Favorite', exact: true });
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  await star.click();
  await page.getByRole('button', { name: 'Remove all events' }).click();
  // The star changes before the answer is there, which the delay of a second makes visible, and
  // changes back once the 500 arrives.
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await expect(page.getByText('Error removing tournament stop from schedule')).toBeVisible();
  await expect(star).toHaveAttribute('aria-pressed', 'true');

  // The stack is day, festival, day, festival, and each step back takes off the top one.
  for (const [festivalsLeft, daysLeft] of [
    [1, 2],
    [1, 1],
    [0, 1],
  ] as const) {
    await page.goBack();
    await expect(festivals).toHaveCount(festivalsLeft);
    await expect(days).toHaveCount(daysLeft);
  }

  await days.getByRole('button', { name: 'Start session' }).click();
  const form = page.getByTestId('CreateSessionScreen');
  await expect(form.getByText('Harbour Hall, Rotterdam')).toBeVisible();
  await form.getByRole('button', { name: 'Start new session' }).click();
  const session = page.getByTestId('SessionScreen');
  await expect(session.getByText('€1,100 Harbour Main Event')).toBeVisible();
  await session.getByRole('button', { name: 'Back' }).click();
  await page
    .getByRole('button', { name: /PM.*Harbour Main Event/ })
    .first()
    .click();
  // The day now leads to the session that runs, where it offered 'Start session' before.
  await days.getByRole('button', { name: 'Go to session' }).click();
  await expect(session.getByText('€1,100 Harbour Main Event')).toBeVisible();
});
