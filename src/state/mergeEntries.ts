/**
 * The server's list, but what the player added, changed or removed here since the sync read the tree stays:
 * it goes out with the next run.
 */
export function mergeEntries<Entry extends { id: string }>(
  server: readonly Entry[],
  local: readonly Entry[],
  read: readonly Entry[],
): Entry[] {
  const known = new Set(read);
  const changed = new Map(local.filter((entry) => !known.has(entry)).map((entry) => [entry.id, entry]));
  const kept = new Set(local.map((entry) => entry.id));
  const removed = new Set(read.filter((entry) => !kept.has(entry.id)).map((entry) => entry.id));
  const merged = server
    .filter((entry) => !removed.has(entry.id))
    .map((entry) => changed.get(entry.id) ?? entry);
  const sent = new Set(server.map((entry) => entry.id));
  return [...merged, ...[...changed.values()].filter((entry) => !sent.has(entry.id))];
}
