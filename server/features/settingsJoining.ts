import { isDeepStrictEqual } from 'node:util';
import { joinMovements, type Movement } from '../../src/domain/money/index.ts';
import { joinTexts } from '../../src/domain/text/index.ts';
import type { SettingsForSync, SyncSettings } from '../schema.ts';

type Bankroll = NonNullable<NonNullable<SyncSettings['bankrollsState']>['bankrolls']>[number];

/** A new installation begins with one. Its name and currency may have been chosen since. */
export const isUntouched = ({ isDefaultBankroll, initialAmount, transactions }: Bankroll) =>
  isDefaultBankroll && !initialAmount && !transactions?.length;

/** One who has written nothing yet sends no text at all. */
export const readSettings = (data: unknown): SettingsForSync => ({
  notepad: '',
  ...JSON.parse(String(data)),
});

type Fields = Record<string, unknown>;
const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

interface Versions<Value> {
  base: Value;
  earlier: Value;
  later: Value;
}

/**
 * Joins what two devices made of `base`, apart from each other. All bankrolls and casino balances stand in the
 * settings, so neither may undo the other's entries; only where both changed one value does the later win.
 */
export function join({ base, earlier, later }: Versions<unknown>, name = ''): unknown {
  if (isDeepStrictEqual(later, base)) return earlier;
  if (isDeepStrictEqual(earlier, base)) return later;
  if (Array.isArray(earlier) && Array.isArray(later)) {
    const [common, added] = joinLists({ base: Array.isArray(base) ? base : [], earlier, later });
    // Each may have removed what the other kept. There is always a bankroll, which both must know.
    if (name === 'bankrolls' && !common.length && !added.length) return later;
    const joined = [...common, ...added];
    // Balances are worked out from the newest movement backwards; all other lists grow at their end.
    if (name === 'transactions') {
      const entries = byKey(joined);
      const pick = (list: unknown[]) => list.flatMap((entry) => entries.get(keyOf(entry)) ?? []);
      return joinMovements({ earlier: pick(earlier) as Movement[], later: pick(later) as Movement[] });
    }
    return name === 'balances' ? moveAlong(base as Balance[] | undefined, joined as Balance[]) : joined;
  }
  if (name === 'notepad') {
    const texts = { earlier: String(earlier ?? ''), later: String(later ?? '') };
    return joinTexts({ base: base as string | undefined, ...texts });
  }
  if (!isFields(earlier) || !isFields(later)) return later;
  const before = isFields(base) ? base : {};
  const names = Object.keys({ ...earlier, ...later });
  return Object.fromEntries(
    names.map((each) => [
      each,
      join({ base: before[each], earlier: earlier[each], later: later[each] }, each),
    ]),
  );
}

type Balance = NonNullable<NonNullable<SyncSettings['casinoBalancesState']>['balances']>[number];

/**
 * Money that one device moved to another venue, with its session, leaves the old one. It takes along what the other
 * device corrected there.
 */
function moveAlong(base: Balance[] = [], joined: Balance[]): Balance[] {
  const list = (balances: Balance[]) =>
    balances.flatMap(({ id, transactions }) =>
      (transactions ?? []).map((booked) => ({ place: `${id} ${booked.id}`, booked })),
    );
  const before = new Map(list(base).map(({ place, booked }) => [place, booked]));
  const pick = (isOld: boolean) =>
    new Map(
      list(joined)
        .filter(({ place }) => before.has(place) === isOld)
        .map((entry) => [entry.booked.id, entry]),
    );
  const [old, moved] = [pick(true), pick(false)];
  return joined.map((balance) => ({
    ...balance,
    transactions: balance.transactions?.flatMap((booked) => {
      const left = old.get(booked.id);
      if (!left || !moved.has(booked.id)) return booked;
      if (left.booked === booked) return [];
      return join({ base: before.get(left.place), earlier: left.booked, later: booked }) as typeof booked;
    }),
  }));
}

const keyOf = (entry: unknown) => (isFields(entry) && entry.id) || JSON.stringify(entry);

/** Another bankroll became the default one: that brings back none that was deleted elsewhere. */
const contentOf = (entry: unknown) => (isFields(entry) ? { ...entry, isDefaultBankroll: undefined } : entry);

/** The first of each key. A list may hold years of bookings. */
const byKey = (list: unknown[]) => new Map(list.toReversed().map((entry) => [keyOf(entry), entry]));

/** What both have, and what only one of them has and the other didn't remove. */
function joinLists({ base, earlier, later }: Versions<unknown[]>): [unknown[], unknown[]] {
  const [before, there, here] = [byKey(base), byKey(earlier), byKey(later)];
  const missing = (list: unknown[], from: Map<unknown, unknown>) =>
    list.filter(
      (entry) =>
        !from.get(keyOf(entry)) && !isDeepStrictEqual(contentOf(before.get(keyOf(entry))), contentOf(entry)),
    );
  const common = later
    .filter((entry) => there.get(keyOf(entry)))
    // Only the first of an id: each would else get all that the other device's has inside.
    .map((entry) =>
      here.get(keyOf(entry)) === entry
        ? join({ base: before.get(keyOf(entry)), earlier: there.get(keyOf(entry)), later: entry })
        : entry,
    );
  return [common, [...missing(earlier, here), ...missing(later, there)]];
}
