import { none } from '@/domain/lists';
import type { RootState, WatchedSession } from '../types';

export const watchSession = (session: WatchedSession) => ({ type: 'WATCH_SESSION' as const, session });
export const unwatchSession = (sessionId: string) => ({ type: 'UNWATCH_SESSION' as const, sessionId });
/** Keeps those that can still be watched. */
export const filterWatchedSessions = (sessionIds: string[]) => ({
  type: 'FILTER_WATCHED_SESSIONS' as const,
  sessionIds,
});

export function watchedSessionsReducer(
  state: WatchedSession[] = [],
  action:
    | ReturnType<typeof watchSession | typeof unwatchSession | typeof filterWatchedSessions>
    | { type: 'RESET' | 'LOGOUT' },
): WatchedSession[] {
  const without = (id: string) => state.filter(({ sessionId }) => sessionId !== id);
  switch (action.type) {
    case 'WATCH_SESSION':
      return [action.session, ...without(action.session.sessionId)];
    case 'UNWATCH_SESSION':
      return without(action.sessionId);
    case 'FILTER_WATCHED_SESSIONS':
      return state.filter(({ sessionId }) => action.sessionIds.includes(sessionId));
    case 'RESET':
    case 'LOGOUT':
      return state.length ? [] : state;
    default:
      return state;
  }
}

export const getWatchedSessions = (state: RootState): WatchedSession[] => state.watchedSessions ?? none;
