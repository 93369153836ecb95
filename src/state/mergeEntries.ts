interface Entry {
  id: string;
  transactions?: Entry[];
}

interface Lists<Item> {
  server: readonly Item[];
  local: readonly Item[];
  /** The local list as the sync had read it. */
  read?: readonly Item[];
  isNewestFirst?: boolean;
}

/**
 * The server's list, but what the player added, changed or removed here since the sync read the tree stays:
 * it goes out with the next run.
 */
export function mergeEntries<Item extends Entry>({
  server,
  local,
  read = local,
  isNewestFirst = false,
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
      isNewestFirst: true,
    });
    return { ...entry, ...Object.fromEntries(changed), transactions };
  }

  const sent = new Set(server.map((entry) => entry.id));
  const merged = server.filter(({ id }) => kept.has(id) || !known.has(id)).map(merge);
  const added = local.filter((entry) => !sent.has(entry.id) && known.get(entry.id) !== entry);
  return isNewestFirst ? [...added, ...merged] : [...merged, ...added];
}

/** The server may leave an empty list out. */
export const withTransactions = <Item extends Entry>(entry: Item): Item =>
  entry.transactions ? entry : { ...entry, transactions: [] };
