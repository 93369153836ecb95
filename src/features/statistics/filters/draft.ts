import { toggleValue, truthy } from '@/domain/lists';
import {
  getMinMaxForTimeframe,
  type HandFilter,
  type SessionFilter,
  type Timeframe,
} from '@/domain/statistics';
import { now } from '@/domain/time';

/** The criteria that list what a session or a hand may have, and where each keeps its list. */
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
const listNames = Object.keys(lists) as ListName[];

/** What the player has chosen so far. Without a bound there is no limit on its side. */
export interface Draft {
  chosen: Partial<Record<ListName, string[]>>;
  minBuyin?: number;
  maxBuyin?: number;
  minProfit?: number;
  maxProfit?: number;
  minPot?: number;
  maxPot?: number;
  /** In epoch milliseconds. */
  from?: number;
  to?: number;
  timeframe?: Timeframe;
  result?: 'win' | 'lose';
}

type Filter = SessionFilter | HandFilter;

export function toggle(draft: Draft, list: ListName, name: string): Draft {
  return { ...draft, chosen: { ...draft.chosen, [list]: toggleValue(draft.chosen[list] ?? [], name) } };
}

/** The interval follows, but doesn't begin before the oldest session. */
export function chooseTimeframe(draft: Draft, timeframe: Timeframe, oldest: number): Draft {
  const { min, max } = getMinMaxForTimeframe(timeframe);
  return { ...draft, timeframe, from: Math.max(min, oldest), to: max };
}

const day = 24 * 3600_000;
/** Up to yesterday or today means up to whenever, so that the next sessions show too. */
export const chooseEnd = (draft: Draft, end?: number): Draft => ({
  ...draft,
  timeframe: undefined,
  to: end !== undefined && now().getTime() - end < day ? undefined : end,
});

/** The end that a timeframe has filled in was nobody's choice. */
export const chooseStart = ({ timeframe, ...draft }: Draft, from?: number): Draft => ({
  ...draft,
  from,
  to: timeframe ? undefined : draft.to,
});

/** The owner of the list asks for its own criteria, and sets no others. */
export function toFilters<Own extends Filter>({
  chosen,
  from,
  to,
  timeframe,
  result,
  ...bounds
}: Draft): Own[] {
  const { minBuyin, maxBuyin, minProfit, maxProfit, minPot, maxPot } = bounds;
  const isSet = (...values: unknown[]) => values.some((value) => value !== undefined);
  const filters = [
    ...listNames.map((type) => {
      const names = chosen[type] ?? [];
      const values = type === 'tableSize' ? names.map(Number) : names;
      return names.length > 0 && ({ type, [lists[type]]: values } as unknown as Filter);
    }),
    isSet(minBuyin, maxBuyin) && { type: 'buyin' as const, min: minBuyin, max: maxBuyin },
    isSet(minProfit, maxProfit) && { type: 'profit' as const, min: minProfit, max: maxProfit },
    isSet(minPot, maxPot) && { type: 'potsize' as const, min: minPot, max: maxPot },
    from !== undefined && { type: 'afterDate' as const, date: from },
    to !== undefined && { type: 'beforeDate' as const, date: to },
    timeframe && { type: 'timeframe' as const, timeframe },
    result && { type: 'result' as const, result },
  ];
  return filters.filter(truthy) as Own[];
}

export function toDraft(filters: readonly Filter[], oldest: number): Draft {
  const draft = filters.reduce<Draft>(addFilter, { chosen: {} });
  // Its interval was that of another day.
  return draft.timeframe ? chooseTimeframe(draft, draft.timeframe, oldest) : draft;
}

function addFilter(draft: Draft, filter: Filter): Draft {
  switch (filter.type) {
    case 'buyin':
      return { ...draft, minBuyin: filter.min, maxBuyin: filter.max };
    case 'profit':
      return { ...draft, minProfit: filter.min, maxProfit: filter.max };
    case 'potsize':
      return { ...draft, minPot: filter.min, maxPot: filter.max };
    case 'result':
      return { ...draft, result: filter.result };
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
