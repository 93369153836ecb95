/*
 * Runs getStreakState through a table of played weeks and saver balances, with week 100 as the
 * current one. Each row names only the fields it cares about, since toMatchObject ignores the
 * rest.
 */
import { getStreakState } from './index.ts';

const lost = { currentStreak: 0, isStreakStillActive: false, isInGracePeriod: false };
const alive = { isStreakStillActive: true, isInGracePeriod: false, streakSaversRequiredToExitGracePeriod: 0 };

// After weeks 97 and 98 only week 99 is missed, so one saver keeps the streak of 2 and none loses
// it. Without a played week up to 100, the current week stands in as the last played: the streak
// is 0 but still active.
test.each([
  // played weeks, savers
  [[], 0, { ...alive, currentStreak: 0, hasToPlayThisWeek: false, longestStreak: 0 }],
  [[100], 0, { ...alive, currentStreak: 1, hasToPlayThisWeek: false }],
  [[95, 98, 99, 100], 0, { ...alive, currentStreak: 3, longestStreak: 3 }],
  [[98, 99], 2, { ...alive, currentStreak: 2, hasToPlayThisWeek: true, streakSaverBalance: 2 }],
  [
    [97, 98],
    1,
    {
      currentStreak: 2,
      isStreakStillActive: false,
      isInGracePeriod: true,
      streakSaversRequiredToExitGracePeriod: 1,
      hasToPlayThisWeek: false,
    },
  ],
  [[97, 98], 0, { ...lost, streakSaversRequiredToExitGracePeriod: 1, longestStreak: 2 }],
  [[96, 97], 1, { ...lost, streakSaversRequiredToExitGracePeriod: 2 }],
  [[98], 3, { ...lost, streakSaversRequiredToExitGracePeriod: 1 }], // one week is no streak to save
  [[101, 102], 0, { ...alive, currentStreak: 0, longestStreak: 2 }],
  [[1, 2, 3, 7, 8], 0, { ...lost, longestStreak: 3 }],
])('in week 100, after playing in weeks %j, with %i savers', (weeks, savers, expected) => {
  expect(getStreakState(weeks, 100, savers)).toMatchObject(expected);
});
