import { createSelector } from '@reduxjs/toolkit';
import { getStartDate, getTotalBuyInWithRebuys, rawProfit } from '@/domain/session';
import { now } from '@/domain/time';
import { getHands } from '@/state/hands';
import { getFinishedSessions, getSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';

/** A slider has a thousand steps at most, and none below one unit. */
export const getStepSize = (low: number, high: number): number =>
  Math.max(1, Math.trunc((high - low) / 1000));

function getRange(values: readonly number[]) {
  const low = values.reduce((lowest, value) => Math.min(lowest, value), Number.POSITIVE_INFINITY);
  const high = values.reduce((highest, value) => Math.max(highest, value), Number.NEGATIVE_INFINITY);
  return { low, high, shouldHide: values.length < 2 || low === high };
}

const getProfitRange = createSelector([getSessions], (sessions) => getRange(sessions.map(rawProfit)));
const getBuyinRange = createSelector([getSessions], (sessions) =>
  getRange(sessions.map(getTotalBuyInWithRebuys)),
);
const getPotRange = createSelector([getHands], (hands) =>
  getRange(hands.map(({ extendedData }) => extendedData?.potSize ?? 0)),
);

/** In epoch milliseconds. */
export function useSessionDateBoundaries() {
  const sessions = useAppSelector(getFinishedSessions);
  const startOf = (session = sessions[0]) => (session ? getStartDate(session) : now()).getTime();
  return { minDateBoundary: startOf(sessions.at(-1)), maxDateBoundary: startOf() };
}

export const useMinMaxBuyins = () => useAppSelector(getBuyinRange);

export function useMinMaxSessions() {
  const { low, high, shouldHide } = useAppSelector(getProfitRange);
  return { minProfitBoundary: low, maxProfitBoundary: high, shouldHide };
}

export function useMinMaxHands() {
  const { low, high, shouldHide } = useAppSelector(getPotRange);
  return { minPotSizeBoundary: low, maxPotSizeBoundary: high, shouldHide };
}
