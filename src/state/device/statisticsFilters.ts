import { none } from '@/domain/lists';
import type { SessionFilter } from '@/domain/statistics/types';
import type { RootState } from '../types';

type State = RootState['statistics'];
const initialState: State = { appliedFilters: [] };

export const setFilters = (value: SessionFilter[]) => ({ type: 'SET_FILTERS' as const, value });

/** The filters of the statistics screens. */
export function statisticsReducer(
  state: State = initialState,
  action: ReturnType<typeof setFilters> | { type: 'RESET' },
): State {
  switch (action.type) {
    case 'SET_FILTERS':
      return { appliedFilters: action.value };
    case 'RESET':
      return initialState;
    default:
      return state;
  }
}

export const getAppliedFilters = (state: RootState): SessionFilter[] =>
  state.statistics?.appliedFilters ?? none;
