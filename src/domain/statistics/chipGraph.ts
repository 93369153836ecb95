/*
 * Turns the events of a session into points over time, in money for a cash game and in chips for a
 * tournament. Both exported functions choose a starting point and a way to read a stack from an
 * event, and createChipGraph does the rest. An event that yields undefined gives no point.
 */
import { getBigBlind, getInitialBuyin, getStackSize } from '../session/index.ts';
import type { Session, SessionEvent } from '../session/types.ts';
import { toDate } from '../time/index.ts';
import type { ChartData, ChartPoint } from './types.ts';

/** What the player had at each moment that tells of it. */
function createChipGraph(
  session: Session,
  start: Pick<ChartPoint, 'value' | 'valueInBB'> | undefined,
  getStack: (event: SessionEvent) => number | undefined,
): ChartPoint[] {
  const { type } = session;
  const bigBlind = getBigBlind(session);
  const points = (session.events ?? []).flatMap((event): ChartPoint[] => {
    // A bust is settled before getStack is asked, since both callers turn a stack of 0 into
    // undefined and the fall to zero would be lost.
    const value = event.type === 'BUSTED' ? 0 : getStack(event);
    return value === undefined
      ? []
      : [{ value, valueInBB: value / bigBlind, date: toDate(event.timestamp), type }];
  });
  if (start) points.unshift({ ...start, date: toDate(session.start), type });
  // The sort is stable, so a start put in front stays ahead of an event of the same moment.
  return points.sort((one, other) => one.date.getTime() - other.date.getTime());
}

export function generateChartDataForCashgameSession(session: Session): ChartData {
  const buyin = getInitialBuyin(session);
  const start = { value: buyin, valueInBB: buyin / getBigBlind(session) };
  return {
    currency: session.currency,
    data: createChipGraph(session, start, (event) =>
      event.type === 'CASHOUT' ? (event.amount ?? 0) : getStackSize(event) || undefined,
    ),
  };
}

export function generateChartDataForTournamentSession(session: Session): ChartData {
  const { startingStack } = session;
  const start = startingStack ? { value: startingStack, valueInBB: 100 } : undefined;
  return {
    currency: 'chips',
    data: createChipGraph(session, start, (event) => getStackSize(event) || undefined),
  };
}
