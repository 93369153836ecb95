import { useEffect } from 'react';
import { getCurrentWeekNumber } from '@/domain/time';
import { addNotificationStackItem } from '@/state/device';
import { useStreaks } from '@/state/figures';
import {
  addStreakSaver,
  getEnableStreaks,
  getStreakSavers,
  getUsedStreakSavers,
  getWeekStreaks,
  getWeeksStartOnMonday,
} from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';

const earnsSaver = (weeks: number) => weeks === 3 || (weeks >= 5 && weeks % 5 === 0);

/** Rewards a streak with a saver, once for each length that earns one. */
export function StreakSaversEffect() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getEnableStreaks);
  const weekStartsOn = useAppSelector(getWeeksStartOnMonday) ? 1 : 0;
  const thisWeek = getCurrentWeekNumber({ weekStartsOn });
  const lastPlayed = useAppSelector(getWeekStreaks).findLast((week) => week <= thisWeek);
  const { currentStreak } = useStreaks();
  const savers = [...useAppSelector(getStreakSavers), ...useAppSelector(getUsedStreakSavers)];
  // The last played week, not this one: a streak that rests earns nothing by a new week. Nor does it by a week that
  // starts on another day, which may number the last played one anew.
  const ids = [0, -1, 1].map((moved) => `saver-week-${(lastPlayed ?? 0) + moved}-streak-${currentStreak}`);
  const id = ids.find((each) => savers.some((saver) => saver.id === each)) ?? ids[0]!;

  useEffect(() => {
    if (!isOn || !earnsSaver(currentStreak)) return;
    dispatch(addStreakSaver(id));
    dispatch(
      addNotificationStackItem(
        {
          type: 'regular',
          title: `You have a ${currentStreak} week streak!`,
          description:
            'By increasing your streak, you have unlocked a new streak saver. Use it to extend your streak when you need it!',
          imageSource: 'flame',
          buttonText: 'View Streak →',
          deepLink: 'stackory://streaks',
          asLink: true,
        },
        { oneTimeId: id, replaceInsteadOfSkip: true },
      ),
    );
  }, [isOn, currentStreak, id, dispatch]);
  return null;
}
