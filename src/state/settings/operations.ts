import { distinct } from '@/domain/lists';
import { getStreakWeeks } from '@/domain/time';
import { getSessions } from '../sessions';
import type { AppThunk } from '../types';
import { setWeekStreaks } from './actions';
import { getUsedStreakSavers, getWeeksStartOnMonday } from './selectors';

/** Sundays move to another week, so that the weeks of the streak are counted anew; savers keep theirs. */
export const setWeeksStartOnMonday =
  (enabled: boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const hasMoved = getWeeksStartOnMonday(state) !== enabled;
    dispatch({ type: 'SET_WEEKS_START_ON_MONDAY', enabled });
    if (!hasMoved) return;
    const played = getStreakWeeks(getSessions(state), { weekStartsOn: enabled ? 1 : 0 });
    const saved = getUsedStreakSavers(state).map(({ usedInWeek }) => Number(usedInWeek));
    dispatch(setWeekStreaks(distinct([...played, ...saved])));
  };
