import { distinct } from '@/domain/lists';
import type { Bankroll, CasinoBalance, CasinoBalanceTransaction } from '@/domain/money/types';
import type { Session } from '@/domain/session/types';
import { getFallbackBankroll, isUntouchedBankroll, withDefault } from '@/state/bankrolls';

interface Entry {
  id: string;
}

/**
 * What is gone comes back in its place, what is still there stays as it is. What a reset or a new installation
 * begins with counts as gone, also where it bears the id of what it replaced.
 */
export function restoreEntries<Item extends Entry>(
  present: Item[],
  stored: Item[],
  isUntouched: (item: Item) => boolean,
): Item[] {
  const kept = present.filter((item) => !isUntouched(item));
  return inOrderOf(stored, [...kept, ...stored.filter((item) => !isIn(kept, item))]);
}

const isIn = (list: Entry[], { id }: Entry): boolean => list.some((entry) => entry.id === id);

/** What the backup doesn't know comes last. */
function inOrderOf<Item extends Entry>(stored: Item[], items: Item[]): Item[] {
  const places = new Map(stored.map(({ id }, place) => [id, place]));
  const placeOf = ({ id }: Item) => places.get(id) ?? stored.length;
  return items.sort((a, b) => placeOf(a) - placeOf(b));
}

/** A default bankroll that comes back is the default again. */
export function restoreBankrolls(present: Bankroll[], stored: Bankroll[]): Bankroll[] {
  const restored = restoreEntries(present, stored, isUntouchedBankroll);
  const gone = stored.filter((bankroll) => !isIn(present, bankroll));
  const chosen = [...gone, ...present, ...stored].find(
    (bankroll) => bankroll.isDefaultBankroll && isIn(restored, bankroll),
  );
  return withDefault(restored, (chosen ?? restored[0])?.id);
}

/**
 * A backup names no bankroll where there was only a new one, which all its sessions were played from. Older backups
 * name none at all, so what has been the default since stays it.
 */
export function findUnnamedBankroll(present: Bankroll[], sessions: Session[]): Bankroll[] | undefined {
  const [id, ...others] = distinct(sessions.map(({ bankrollId }) => bankrollId));
  const isGone = id && !others.length && !isIn(present, { id });
  return isGone ? [{ ...getFallbackBankroll(), id, isDefaultBankroll: false }] : undefined;
}

/** Sessions come back as they were, and so does what they booked. What the player entered here by hand stays as it is. */
export function restoreCasinoBalances(present: CasinoBalance[], stored: CasinoBalance[]): CasinoBalance[] {
  // Balances that two devices had begun for a venue are joined under one id, and known by their transactions.
  const holders = new Map(
    present.flatMap((balance) => [balance, ...balance.transactions].map(({ id }) => [id, balance])),
  );
  const lists = new Map<CasinoBalance, CasinoBalanceTransaction[]>();
  const gone: CasinoBalance[] = [];
  for (const balance of stored) {
    const known = [balance, ...balance.transactions].find(({ id }) => holders.has(id));
    if (known) lists.set(holders.get(known.id)!, balance.transactions);
    // One that was begun anew has taken the place of the old one.
    else if (!present.some((one) => one.venue === balance.venue && one.currency === balance.currency)) {
      gone.push(balance);
    }
  }
  const kept = present.map((balance) => ({
    ...balance,
    transactions: restoreBookings(balance.transactions, lists.get(balance) ?? []),
  }));
  return inOrderOf(stored, [...kept, ...gone]);
}

/** Newest first: an amount that was set since the backup still holds, whatever comes back behind it. */
function restoreBookings(
  present: CasinoBalanceTransaction[],
  stored: CasinoBalanceTransaction[],
): CasinoBalanceTransaction[] {
  const next = present.filter(({ sessionId }) => !sessionId);
  let place = next.length;
  for (const transaction of [...stored].reverse()) {
    if (transaction.sessionId) {
      next.splice(place, 0, transaction);
    } else {
      const at = next.findIndex(({ id }) => id === transaction.id);
      if (at >= 0) place = at;
    }
  }
  return next;
}

/** For a backup that knows nothing of the venues: sessions that it deletes take along what they had booked. */
export function forgetBookings(present: CasinoBalance[], deleted: readonly Entry[]): CasinoBalance[] {
  const ids = new Set<string | undefined>(deleted.map(({ id }) => id));
  return present.map((balance) => ({
    ...balance,
    transactions: balance.transactions.filter(({ sessionId }) => !ids.has(sessionId)),
  }));
}
