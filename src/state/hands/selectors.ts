import { createSelector } from '@reduxjs/toolkit';
import type { Hand } from '@/domain/hand/types';
import { distinct, none } from '@/domain/lists';
import { isReadableHand } from '@/domain/readable';
import { isVisible } from '../records';
import type { RootState } from '../types';

/** Deleted ones included. */
export const getHandsRaw = (state: RootState): Hand[] => state.hands ?? none;
/** Old hands that couldn't be converted, known by their table, are kept, but nothing can draw them. */
export const getHands = createSelector([getHandsRaw], (hands) =>
  hands.filter((hand) => isVisible(hand) && !('table' in hand) && isReadableHand(hand)),
);
export const getHandById = createSelector(
  [getHands, (_: RootState, id: string | undefined) => id],
  (hands, id) => hands.find((hand) => hand.id === id),
);

export const getMostRecentHandBySessionId = createSelector(
  [getHands, (_: RootState, sessionId: string | undefined) => sessionId],
  (hands, sessionId) => {
    if (!sessionId) return undefined;
    let latest: Hand | undefined;
    for (const hand of hands) {
      if (hand.sessionId === sessionId && hand.timestamp > (latest?.timestamp ?? -Infinity)) latest = hand;
    }
    return latest;
  },
);

export const getGameTypesFromHands = createSelector([getHands], (hands) =>
  distinct(hands.map(({ game }) => game)),
);
export const getLocationsFromHands = createSelector([getHands], (hands) =>
  distinct(hands.map(({ location }) => location)),
);
export const getTablesFromHands = createSelector([getHands], (hands) =>
  distinct(hands.map(({ history }) => history.nbOfSeats)),
);
export const getStakesFromHands = createSelector([getHands], (hands) =>
  distinct(hands.flatMap(({ stake }) => stake || [])),
);
export const getCurrenciesFromHands = createSelector([getHands], (hands) =>
  distinct(hands.flatMap(({ currency }) => currency || [])),
);
