import type { SessionsState } from '../types';

export const sessionsReducer = (
  state: SessionsState = {
    sessions: [],
    sessionsV1: [],
    sessionsV2: [],
    appliedFilters: [],
    handFilters: [],
  },
): SessionsState => state;
