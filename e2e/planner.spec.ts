/*
 * A player searches the calendar, marks a festival with all its events and finds one of them in
 * the schedule. On the way the phone gives no position, a search answer comes late and a schedule
 * request fails. Each disturbance hits the next request of its name, so the test waits for earlier
 * requests to leave before it sets up another.
 */
import { expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse', permissions: ['geolocation'] });

test('a player finds a festival on a slow network, and plans it', async ({ page, server }) => {
  // Indoors the phone doesn't find out where it is.
  await page.addInitScript(() => {
    // Calls neither callback, so the app waits for a position forever although the permission is
    // granted. The script has to be added before signIn loads the page.
    navigator.geolocation.getCurrentPosition = () => undefined;
  });
  const waitForRequest = (words: string) =>
    page.waitForRequest((request) => request.postData()?.includes(words) ?? false);
  await signIn(page, 'bob@example.org');
  await page.getByRole('tab', { name: 'Calendar' }).click();
  const planner = page.getByTestId('MyScheduleScreen');
  await planner.getByRole('tab', { name: 'My Schedule' }).click();
  await planner.getByRole('button', { name: 'Discover tournaments' }).click();

  const search = page.getByTestId('CalendarScreen');
  const stars = search.getByRole('button', { name: /^Favorite/ });
  await expect(stars).toHaveCount(4);
  // The answer to the first words comes after that to the next ones.
  await server.disturbNext('TournamentCalendar', { delay: 1500 });
  const asked = waitForRequest('harb');
  await search.getByRole('textbox').fill('harb');
  // The first search must have left before the words change, or the delay would hit the search for
  // "dune" instead.
  await asked;
  await search.getByRole('textbox').fill('dune');
  await expect(stars).toHaveCount(1);
  // Gives the late answer to "harb" time to arrive. It must not replace the single result for
  // "dune".
  await page.waitForTimeout(1500);
  await expect(stars).toHaveAccessibleName('Favorite: Dune Classic');
  await stars.click();
  const refreshed = waitForRequest('UserSchedule');
  await page.getByRole('button', { name: 'Add all events' }).click();
  await expect(stars).toHaveAttribute('aria-pressed', 'true');
  // Without this wait the refresh that follows adding the events could use up the failure meant
  // for the next one.
  await refreshed;

  // Back in the planner the schedule is asked for anew, and the server has a bad moment.
  await server.disturbNext('UserSchedule', { status: 500 });
  await search.getByRole('button', { name: 'Back' }).click();
  await planner.getByRole('button', { name: 'Refresh my schedule' }).click();
  await planner.getByRole('button', { name: 'Show list' }).click();
  await planner.getByText('Nothing scheduled.').first().waitFor();
  // The wheel scrolls whatever lies under the pointer, so the pointer goes over the list first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 900);
  await expect(planner.getByText('€75 Dune Warm-up')).toBeVisible();
});
