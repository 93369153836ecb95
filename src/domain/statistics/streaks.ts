/** How many weeks in a row the player has played. */
export interface StreakState {
  /** 0 once it is lost. */
  currentStreak: number;
  /** The last played week is this one or the one before. */
  isStreakStillActive: boolean;
  /** Weeks were missed, but the player has the savers to fill them all. */
  isInGracePeriod: boolean;
  /** The missed weeks. */
  streakSaversRequiredToExitGracePeriod: number;
  hasToPlayThisWeek: boolean;
  streakSaverBalance: number;
  longestStreak: number;
}

/** Takes the numbers of the played weeks in ascending order. */
export function getStreakState(
  playedWeeks: readonly number[],
  currentWeek: number,
  streakSaverBalance: number,
): StreakState {
  const played = new Set(playedWeeks);
  const lastPlayed = playedWeeks.findLast((week) => week <= currentWeek) ?? currentWeek;
  const weeksSince = currentWeek - lastPlayed;
  let length = 0;
  while (played.has(lastPlayed - length)) length += 1;

  const missed = Math.max(0, weeksSince - 1);
  const isStreakStillActive = missed === 0;
  const isInGracePeriod = length >= 2 && missed > 0 && streakSaverBalance >= missed;
  return {
    currentStreak: isStreakStillActive || isInGracePeriod ? length : 0,
    isStreakStillActive,
    isInGracePeriod,
    streakSaversRequiredToExitGracePeriod: missed,
    hasToPlayThisWeek: weeksSince === 1,
    streakSaverBalance,
    longestStreak: getLongestStreak(played),
  };
}

function getLongestStreak(played: ReadonlySet<number>): number {
  let longest = 0;
  let length = 0;
  for (const week of played) {
    length = played.has(week - 1) ? length + 1 : 1;
    longest = Math.max(longest, length);
  }
  return longest;
}
