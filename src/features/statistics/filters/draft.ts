import { truthy } from '@/domain/lists';
import { getMinMaxForTimeframe, type SessionFilter, type Timeframe } from '@/domain/statistics';
import { now } from '@/domain/time';

/** The criteria that list what a session may have, and where each keeps its list. */
const lists = {
  game: 'games',
  sessionType: 'sessionTypes',
  stake: 'stakes',
  tableSize: 'tableSizes',
  location: 'locations',
  currency: 'currencies',
  tags: 'tags',
  bankroll: 'selectedBankrolls',
  weekday: 'days',
} as const;
export type ListName = keyof typeof lists;
export const listNames = Object.keys(lists) as ListName[];

/** What the player has chosen so far. Without a bound there is no limit on its side. */
export interface Draft {
  chosen: Partial<Record<ListName, string[]>>;
  minBuyin?: number;
  maxBuyin?: number;
  minProfit?: number;
  maxProfit?: number;
  /** In epoch milliseconds. */
  from?: number;
  to?: number;
  timeframe?: Timeframe;
}

export function toggle(draft: Draft, list: ListName, name: string): Draft {
  const names = draft.chosen[list] ?? [];
  const next = names.includes(name) ? names.filter((other) => other !== name) : [...names, name];
  return { ...draft, chosen: { ...draft.chosen, [list]: next } };
}

/** The interval follows, but doesn't begin before the oldest session. */
export function chooseTimeframe(draft: Draft, timeframe: Timeframe, oldest: number): Draft {
  const { min, max } = getMinMaxForTimeframe(timeframe);
  return { ...draft, timeframe, from: Math.max(min, oldest), to: max };
}

const day = 24 * 3600_000;
/** Up to yesterday or today means up to whenever, so that the next sessions show too. */
export const chooseEnd = (draft: Draft, end: number): Draft => ({
  ...draft,
  timeframe: undefined,
  to: now().getTime() - end < day ? undefined : end,
});

export function toFilters({ chosen, from, to, timeframe, ...bounds }: Draft): SessionFilter[] {
  const { minBuyin, maxBuyin, minProfit, maxProfit } = bounds;
  const isSet = (...values: unknown[]) => values.some((value) => value !== undefined);
  return [
    ...listNames.map((type) => {
      const names = chosen[type] ?? [];
      const values = type === 'tableSize' ? names.map(Number) : names;
      return names.length > 0 && ({ type, [lists[type]]: values } as unknown as SessionFilter);
    }),
    isSet(minBuyin, maxBuyin) && { type: 'buyin' as const, min: minBuyin, max: maxBuyin },
    isSet(minProfit, maxProfit) && { type: 'profit' as const, min: minProfit, max: maxProfit },
    from !== undefined && { type: 'afterDate' as const, date: from },
    to !== undefined && { type: 'beforeDate' as const, date: to },
    timeframe && { type: 'timeframe' as const, timeframe },
  ].filter(truthy);
}

export function toDraft(filters: readonly SessionFilter[], oldest: number): Draft {
  const draft = filters.reduce<Draft>(addFilter, { chosen: {} });
  // Its interval was that of another day.
  return draft.timeframe ? chooseTimeframe(draft, draft.timeframe, oldest) : draft;
}

function addFilter(draft: Draft, filter: SessionFilter): Draft {
  switch (filter.type) {
    case 'buyin':
      return { ...draft, minBuyin: filter.min, maxBuyin: filter.max };
    case 'profit':
      return { ...draft, minProfit: filter.min, maxProfit: filter.max };
    case 'afterDate':
      return { ...draft, from: filter.date };
    case 'beforeDate':
      return { ...draft, to: filter.date };
    case 'timeframe':
      return { ...draft, timeframe: filter.timeframe };
  }
  const list = listNames.find((name) => name === filter.type);
  if (!list) return draft;
  const values = (filter as unknown as Record<string, (string | number)[]>)[lists[list]] ?? [];
  return { ...draft, chosen: { ...draft.chosen, [list]: values.map(String) } };
}
