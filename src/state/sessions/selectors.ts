import { createSelector } from '@reduxjs/toolkit';
import { distinct, none, truthy } from '@/domain/lists';
import { memoizeByIdentity } from '@/domain/memo';
import { isReadableSession } from '@/domain/readable';
import { getStartDate, getTags, isFinished, orderByStart, sortSessionsByStart } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import type { HandFilter, SessionFilter } from '@/domain/statistics/types';
import { isVisible } from '../records';
import type { RootState, SessionsState } from '../types';

const empty: SessionsState = {
  sessions: none,
  sessionsV1: none,
  sessionsV2: none,
  appliedFilters: none,
  handFilters: none,
};

export const getState = (state: RootState): SessionsState => state.sessions ?? empty;
export const getSessionFilters = (state: RootState): SessionFilter[] =>
  getState(state).appliedFilters ?? none;
export const getHandFilters = (state: RootState): HandFilter[] => getState(state).handFilters ?? none;
/** Deleted ones included. */
export const getSessionsRaw = (state: RootState): Session[] => getState(state).sessions ?? none;

// After a change all but one are as they were.
const isShown = memoizeByIdentity((session: Session) => isVisible(session) && isReadableSession(session));
export const getSessions = createSelector([getSessionsRaw], (sessions) => sessions.filter(isShown));
export const getSessionById = createSelector(
  [getSessions, (_: RootState, id: string | undefined) => id],
  (sessions, id) => sessions.find((session) => session.id === id),
);
export const getSessionsByPackageId = createSelector(
  [getSessions, (_: RootState, packageId: string | undefined) => packageId],
  (sessions, packageId) => sessions.filter((session) => session.packageId === packageId),
);

const FEW = 20;

/** Sorts as `orderByStart` does. A press changes one of many: the others keep the order that they had. */
function createOrder() {
  let ordered: readonly Session[] = none;
  return (sessions: readonly Session[]): readonly Session[] => {
    const changed = new Set(sessions);
    const next = ordered.filter((session) => changed.delete(session));
    const isBefore = (one: Session, other: Session) =>
      sortSessionsByStart(one, other) < 0 &&
      // They start together.
      (sortSessionsByStart(other, one) > 0 || sessions.indexOf(one) > sessions.indexOf(other));
    for (const session of changed.size > FEW ? none : changed) {
      let from = 0;
      for (let to = next.length; from < to; ) {
        const middle = (from + to) >> 1;
        if (isBefore(session, next[middle]!)) to = middle;
        else from = middle + 1;
      }
      next.splice(from, 0, session);
    }
    ordered = changed.size > FEW ? orderByStart(sessions) : next;
    return ordered;
  };
}

const getUnfinishedSessions = createSelector([getSessions], (sessions) =>
  sessions.filter((session) => !isFinished(session)),
);
export const getLiveSessions = createSelector([getUnfinishedSessions], orderByStart);
export const getSessionsByStart = createSelector([getSessions], createOrder());
export const getFinishedSessions = createSelector([getSessionsByStart], (sessions) =>
  sessions.filter(isFinished),
);
/** Depends on the clock, so it looks anew each time. */
export const getCurrentLiveSession = (state: RootState): Session | undefined =>
  getUnfinishedSessions(state).find((session) => getStartDate(session).getTime() <= sources.now());

// What occurs in the player's sessions, each value once

export const getGameTypesFromSessions = createSelector([getSessions], (sessions) =>
  distinct(sessions.map(({ game }) => game)),
);
export const getDerivedGameOptions = getGameTypesFromSessions;
export const getLocationsFromSessions = createSelector([getSessions], (sessions) =>
  distinct(sessions.map(({ location }) => location)),
);
export const getDerivedLocationOptions = createSelector([getLocationsFromSessions], (locations) =>
  locations.filter(truthy),
);
export const getRecentLocationsFromSessions = createSelector([getFinishedSessions], (sessions) =>
  distinct(sessions.map(({ location }) => location).filter(truthy)).slice(0, 5),
);
export const getTablesFromSessions = createSelector([getSessions], (sessions) =>
  distinct(sessions.map(({ tableSize }) => tableSize)),
);
export const getCurrenciesFromSessions = createSelector([getSessions], (sessions) =>
  distinct(sessions.map(({ currency }) => currency)),
);
export const getDerivedTags = createSelector([getSessions], (sessions) =>
  distinct(sessions.flatMap(getTags)),
);
/** Of cash games, by their last blind; a stake without a number stands last. */
export const getStakesFromSessions = createSelector([getSessions], (sessions) => {
  const blind = (stake: string) => {
    const last = Number.parseFloat(stake.split('/').at(-1) ?? '');
    return Number.isNaN(last) ? Number.MAX_VALUE : last;
  };
  return distinct(sessions.filter(({ type }) => type === 'Cashgame').map(({ stake }) => stake)).sort(
    (a, b) => blind(a) - blind(b),
  );
});
