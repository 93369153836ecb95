import type { Hand } from '../hand/types.ts';
import { getStartDate } from '../session/duration.ts';
import { getProfit, type KnownPackages } from '../session/money.ts';
import type { Session } from '../session/types.ts';

export type SortOrder = `${'Date' | 'Profit'} ${'asc' | 'desc'}`;

/** In place. The profit of a hand is its pot. */
export const sortHands = (hands: Hand[], order: SortOrder): Hand[] =>
  sort(hands, order, {
    Date: ({ timestamp }) => timestamp,
    Profit: ({ extendedData }) => extendedData?.potSize ?? 0,
  });

/** In place. */
export const sortSessions = (sessions: Session[], order: SortOrder, known: KnownPackages): Session[] =>
  sort(sessions, order, {
    Date: (session) => getStartDate(session).getTime(),
    Profit: (session) => getProfit(session, false, known),
  });

/** What is equal keeps its order, in either direction. */
function sort<Item>(items: Item[], order: SortOrder, values: Record<string, (item: Item) => number>): Item[] {
  const [name = '', direction = ''] = order.split(' ');
  const measure = values[name];
  const sign = { asc: 1, desc: -1 }[direction];
  return measure && sign ? items.sort((a, b) => sign * (measure(a) - measure(b))) : items;
}
