import { joinMovements } from '@/domain/money';

interface Entry {
  id: string;
  transactions?: Entry[];
}

interface Lists<Item> {
  server: readonly Item[];
  local: readonly Item[];
  /** The local list as the sync had read it. */
  read?: readonly Item[];
  /** Movements of money stand with the newest first. */
  areMovements?: boolean;
}

/**
 * The server's list, but what the player added, changed or removed here since the sync read the tree stays:
 * it goes out with the next run.
 */
export function mergeEntries<Item extends Entry>({
  server,
  local,
  read = local,
  areMovements = false,
}: Lists<Item>): Item[] {
  const known = new Map(read.map((entry) => [entry.id, entry]));
  const kept = new Map(local.map((entry) => [entry.id, entry]));

  function merge(entry: Item): Item {
    const own = kept.get(entry.id);
    const before = known.get(entry.id);
    if (!own || own === before) return entry;
    if (!own.transactions) return own;
    const changed = Object.entries(own).filter(([name, value]) => value !== before?.[name as keyof Item]);
    const transactions = mergeEntries({
      server: entry.transactions ?? [],
      local: own.transactions,
      read: before?.transactions ?? [],
      areMovements: true,
    });
    return { ...entry, ...Object.fromEntries(changed), transactions };
  }

  const sent = new Set(server.map((entry) => entry.id));
  // Its session has such an entry again: whoever corrects one brings it back. Money that was entered elsewhere keeps its
  // bankroll or venue, as where the server joins the two.
  const isCorrected = (entry: Item): boolean => {
    const before = known.get(entry.id);
    if (areMovements) return hasNews(entry, before);
    const movements = new Map(before?.transactions?.map((movement) => [movement.id, movement]));
    return entry.transactions?.some((movement) => hasNews(movement, movements.get(movement.id))) ?? false;
  };
  const merged = server
    .filter((entry) => kept.has(entry.id) || !known.has(entry.id) || isCorrected(entry))
    .map(merge);
  const added = local.filter((entry) => !sent.has(entry.id) && known.get(entry.id) !== entry);
  if (!areMovements) return [...merged, ...added];
  const left = new Map([...merged, ...added].map((entry) => [entry.id, entry]));
  return joinMovements({ earlier: merged, later: local.flatMap(({ id }) => left.get(id) ?? []) });
}

const hasNews = (entry: Entry, before: Entry | undefined): boolean =>
  Object.entries(entry).some(([name, value]) => value !== before?.[name as keyof Entry]);

/** The server may leave an empty list out. */
export const withTransactions = <Item extends Entry>(entry: Item): Item =>
  entry.transactions ? entry : { ...entry, transactions: [] };
