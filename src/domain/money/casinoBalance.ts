import type { Copies } from '../joining.ts';
import { settle, sum } from '../lists.ts';
import { toDate } from '../time/index.ts';
import type { CasinoBalance, CasinoBalanceTransaction } from './types.ts';

/** What is on account now, from movements given newest first: the newest amount set, and what moved since. */
export function getBalanceFromTransactions(transactions: readonly CasinoBalanceTransaction[]): number {
  const set = transactions.findIndex(({ type }) => type === 'SET_BALANCE');
  const since = set < 0 ? transactions : transactions.slice(0, set);
  return settle(
    since.reduceRight(
      (balance, { type, amount }) => (type === 'DEPOSIT' ? balance + amount : balance - amount),
      transactions[set]?.amount ?? 0,
    ),
  );
}

export interface Movement {
  id: string;
  date?: string;
}

const isIn = (list: readonly Movement[]) => {
  const ids = new Set(list.map(({ id }) => id));
  return ({ id }: Movement) => ids.has(id);
};

/**
 * What two devices have, newest first. Each keeps the order in which it booked, whatever the dates: these only tell
 * which came first of what was booked apart from each other.
 */
export function joinMovements<Item extends Movement>({ earlier, later }: Copies<readonly Item[]>): Item[] {
  const [isInEarlier, isInLater] = [isIn(earlier), isIn(later)];
  /** What only one has, by the movement before it that both have. */
  const since = new Map<string | undefined, { item: Item; at: number }[]>();
  for (const list of [earlier, later]) {
    let last: string | undefined;
    let at = 0;
    for (const item of list.toReversed()) {
      if (isInEarlier(item) && isInLater(item)) {
        last = item.id;
        at = 0;
      } else {
        at = Math.max(at, Date.parse(item.date ?? '') || 0);
        since
          .set(last, since.get(last) ?? [])
          .get(last)!
          .push({ item, at });
      }
    }
  }
  const getSince = (last?: string) => {
    const items = since.get(last) ?? [];
    // An id may be there twice.
    since.delete(last);
    return items
      .reverse()
      .sort((one, other) => other.at - one.at)
      .map(({ item }) => item);
  };
  return [...later.filter(isInEarlier).flatMap((item) => [...getSince(item.id), item]), ...getSince()];
}

type Transactions = readonly CasinoBalanceTransaction[];

const newestFirst = (transactions: Transactions) =>
  [...transactions].sort((a, b) => toDate(b.date).getTime() - toDate(a.date).getTime());

/** Movements of two balances as those of one, which is worth what both were. */
function joinTransactions(one: Transactions, other: Transactions): CasinoBalanceTransaction[] {
  const known = new Set(one.map(({ id }) => id));
  const lists = [one, other.filter(({ id }) => !known.has(id))];
  const places = lists.map((list) => list.findIndex(({ type }) => type === 'SET_BALANCE'));
  const since = newestFirst(
    lists.flatMap((list, at) => (places[at]! < 0 ? list : list.slice(0, places[at]))),
  );
  const older = lists.flatMap((list, at) => (places[at]! < 0 ? [] : list.slice(places[at])));
  const sets = lists.flatMap((list, at) => list[places[at]!] ?? []);
  if (sets.length < 2) return [...since, ...older];
  // Each amount set counts for its own balance alone. Every device must come to the same.
  const [latest] = newestFirst(sets);
  const both = {
    ...latest!,
    id: sets.map(({ id }) => id).join('+'),
    amount: sum(sets, ({ amount }) => amount),
  };
  return [...since, both, ...newestFirst(older)];
}

/** One balance for each venue and currency; the very same list where that is so. */
export function joinCasinoBalances(balances: CasinoBalance[]): CasinoBalance[] {
  const joined = new Map<string, CasinoBalance>();
  for (const balance of balances) {
    const key = JSON.stringify([balance.venue, balance.currency]);
    const first = joined.get(key);
    const transactions = first && joinTransactions(first.transactions, balance.transactions);
    joined.set(key, first ? { ...first, transactions: transactions! } : balance);
  }
  return joined.size === balances.length ? balances : [...joined.values()];
}
