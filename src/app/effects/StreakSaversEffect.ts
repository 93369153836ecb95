import { useEffect } from 'react';
import { getCurrentWeekNumber } from '@/domain/time';
import { addNotificationStackItem } from '@/state/device';
import { useStreaks } from '@/state/figures';
import { addStreakSaver, getEnableStreaks, getWeekStreaks, getWeeksStartOnMonday } from '@/state/settings';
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

  useEffect(() => {
    if (!isOn || !earnsSaver(currentStreak)) return;
    // The last played week, not this one: a streak that rests earns nothing by a new week.
    const id = `saver-week-${lastPlayed}-streak-${currentStreak}`;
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
  }, [isOn, currentStreak, lastPlayed, dispatch]);
  return null;
}
