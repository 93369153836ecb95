// A player's devices may change one record apart from each other. Each notes when it changed what (`changed`), and what it
// took out (`removed`). By these notes the server, or a device that hears of the other's copy, makes one of the two.
import { distinct, none } from './lists.ts';
import { isSame } from './memo.ts';
import { sources } from './sources.ts';

/** When a field was last changed. */
export type Stamps = { [field: string]: number };
export interface Stamped {
  changed?: Stamps;
}

/** An entry that was taken out of a record: noted, so that a device which still has it doesn't bring it back. */
export interface Removal {
  id: string;
  userId?: string;
  at: number;
  /** It was put in again. */
  isBack?: boolean;
}

/** When an entry itself was last changed, and not only moved along with its record. */
export function getChangedAt({ changed = {} }: Stamped): number {
  const { moved, timestamp = 0, ...others } = changed;
  return Math.max(0, timestamp === moved ? 0 : timestamp, ...Object.values(others));
}

type Fields = Record<string, unknown>;
const read = (item: object | undefined, name: string) => (item as Fields | undefined)?.[name];

export function stampFields<Item extends Stamped>(
  item: Item,
  before: Item | undefined,
  names: readonly string[],
  at: number,
): Item {
  const changed = names.filter((name) => !before || !isSame(read(before, name), read(item, name)));
  return changed.length ? { ...item, changed: { ...before?.changed, ...stampsOf(changed, at) } } : item;
}

const stampsOf = (names: readonly string[], at: number): Stamps =>
  Object.fromEntries(names.map((name) => [name, at]));

/** Takes each field from the device that changed it last: one may mark who has paid, while another changes the share. */
export function joinFields<Item extends Stamped>(
  item: Item,
  other: Item | undefined,
  names: readonly string[] = Object.keys(other?.changed ?? {}),
): Item {
  const { changed = {} } = item;
  const newer = names.filter((name) => (other?.changed?.[name] ?? 0) > (changed[name] ?? 0));
  if (!other || !newer.length) return item;
  const joined = { ...item, changed: { ...changed } } as Fields & { changed: Stamps };
  for (const name of newer) {
    joined.changed[name] = other.changed![name]!;
    if (read(other, name) === undefined) delete joined[name];
    else joined[name] = read(other, name);
  }
  return joined as Item;
}

/** Of two notes on one entry the later counts. */
export function joinRemovals(some: readonly Removal[], others: readonly Removal[]): Removal[] {
  const known = new Map(others.map((removal) => [removal.id, removal]));
  const pickLater = (removal: Removal) => {
    const other = known.get(removal.id);
    return other && other.at > removal.at ? other : removal;
  };
  return addMissing(some.map(pickLater), others);
}

export const keep = <Item>(items: readonly Item[], test: (item: Item) => boolean): readonly Item[] =>
  items.every(test) ? items : items.filter(test);

export function addMissing<Item extends { id?: string }>(
  items: readonly Item[],
  others: readonly Item[],
): Item[] {
  const known = new Set(items.map(({ id }) => id));
  return [...items, ...others.filter(({ id }) => !known.has(id))];
}

interface Joinable extends Stamped {
  id: string;
  version?: number;
  deletedAt?: number;
  removed?: Removal[];
}

/** All other fields of a record are joined one by one. */
interface Shape<Item> {
  /** A record that can't be read is left as it came. */
  isReadable: (item: Item) => boolean;
  /** Lists of what was entered, each with an id of its own. */
  entries?: readonly string[];
  /** Lists of ids alone. */
  references?: readonly string[];
  /** Groups of fields that make sense only together: they are all taken from the same device. */
  together?: readonly (readonly string[])[];
}

/** Fields that tell of no change by the player, and the path of a file, which is on one device alone. */
const BOOKKEEPING = [
  'filePath',
  'id',
  'version',
  'lastUpdatedAt',
  'lastSyncedAt',
  'deletedAt',
  'packageUpdatedAt',
  'changed',
  'removed',
];

/** Older ones are forgotten: no device still has what was taken out before so many others. */
const KEPT_REMOVALS = 200;

type Entry = Stamped & { id?: string };
const hasId = ({ id }: Entry) => Boolean(id);

/** What two devices made of one record apart from each other. */
export interface Copies<Item> {
  earlier: Item;
  /** Changed last: it holds where both tell of the same. */
  later: Item;
}

/** How two devices' copies of one record become one again, so that nothing that either entered is lost. */
export function createJoining<Item extends Joinable>({
  isReadable,
  entries = none,
  references = none,
  together = none,
}: Shape<Item>) {
  const listOf = <Each>(record: Item, name: string): readonly Each[] => {
    const list = read(record, name);
    return Array.isArray(list) ? list : none;
  };
  const entriesOf = (record: Item, name: string) => listOf<Entry>(record, name);
  const idsOf = (record: Item, names: readonly string[]): string[] =>
    names.flatMap((name) =>
      entries.includes(name)
        ? entriesOf(record, name).flatMap(({ id }) => id ?? none)
        : listOf<string>(record, name),
    );
  /** Entries without an id, such as imported bounties, are joined as one field. */
  const readField = (record: Item, name: string) =>
    entries.includes(name) ? entriesOf(record, name).filter((entry) => !hasId(entry)) : read(record, name);

  /** Notes what a change took out of a record and what else it changed, for devices that don't know of it yet. */
  function noteChange(before: Item, after: Item): Item {
    if (after === before || after.deletedAt || ![before, after].every(isReadable)) return after;
    const removedBefore = before.removed ?? none;
    const stamps = [before, ...entries.flatMap((name) => entriesOf(before, name))].flatMap(
      ({ changed = {} }: Stamped) => Object.values(changed),
    );
    // Also when the clock was set back.
    const last = Math.max(0, ...stamps, ...removedBefore.map((removal) => removal.at));
    const at = Math.max(sources.now(), last + 1);

    const fields = distinct([...Object.keys(before), ...Object.keys(after)]).filter(
      (name) =>
        !BOOKKEEPING.includes(name) &&
        !references.includes(name) &&
        !isSame(readField(before, name), readField(after, name)),
    );
    const partners = together.filter((group) => group.some((name) => fields.includes(name))).flat();
    const record = { ...after } as Fields & Joinable;
    const changed = { ...before.changed, ...stampsOf([...fields, ...partners], at) };
    if (Object.keys(changed).length) record.changed = changed;

    const lists = [...entries, ...references].filter((name) => read(before, name) !== read(after, name));
    if (!lists.length) return record as Joinable as Item;
    const left = new Set(removedBefore.map(({ id }) => id));
    for (const name of entries) {
      if (!lists.includes(name) || !read(after, name)) continue;
      const earlier = new Map(entriesOf(before, name).map((entry) => [entry.id, entry]));
      record[name] = entriesOf(after, name).map((entry) => {
        const own = earlier.get(entry.id);
        // A new entry needs no notes, but one that was put in again tells that it is newer than its removal.
        if (own === entry || !entry.id || (!own && !left.has(entry.id))) return entry;
        const names = distinct([...Object.keys(own ?? {}), ...Object.keys(entry)]);
        return stampFields(
          entry,
          own,
          names.filter((field) => !BOOKKEEPING.includes(field)),
          at,
        );
      });
    }

    const held = idsOf(before, lists);
    const kept = new Set(idsOf(after, lists));
    const taken = held.flatMap((id) => (kept.has(id) ? none : { id, at }));
    const returned = removedBefore
      .filter(({ id, isBack }) => !isBack && kept.has(id) && !held.includes(id))
      .map((removal) => ({ ...removal, at, isBack: true }));
    const removed = joinRemovals([...taken, ...returned], removedBefore);
    if (removed.length) record.removed = removed.sort((a, b) => b.at - a.at).slice(0, KEPT_REMOVALS);
    return record as Joinable as Item;
  }

  /**
   * The later copy, which loses nothing that the other device entered or changed: the very same record where it knew
   * all of that. `doubles` are entries that tell what another one tells already.
   */
  function join({ earlier, later }: Copies<Item>, doubles: readonly Removal[] = none): Item {
    // Deleted records are joined, too: a later change may bring them back.
    if (later.version !== earlier.version || ![later, earlier].every(isReadable)) return later;
    const removed = joinRemovals(joinRemovals(later.removed ?? none, earlier.removed ?? none), doubles);
    const gone = new Map(removed.filter(({ isBack }) => !isBack).map(({ id, at }) => [id, at]));
    const twins = new Set(doubles.map(({ id }) => id));
    // An entry that one device took out stays if the other changed it after that.
    const isThere = (entry: Entry) =>
      !entry.id || !gone.has(entry.id) || (!twins.has(entry.id) && getChangedAt(entry) > gone.get(entry.id)!);

    const joined = { ...joinFields(later, earlier) } as Fields & Joinable;
    for (const name of entries) {
      const own = entriesOf(later, name);
      const others = entriesOf(earlier, name).filter(hasId);
      const othersById = new Map(others.map((entry) => [entry.id, entry]));
      // As a changed field, the list means its entries without an id alone.
      const isTaken = joined[name] !== read(later, name);
      const held = isTaken ? [...own.filter(hasId), ...(readField(earlier, name) as Entry[])] : own;
      const joinOther = (entry: Entry) => {
        const other = othersById.get(entry.id);
        // An id that stands there again gets nothing more.
        othersById.delete(entry.id);
        return joinFields(entry, other);
      };
      const all = addMissing(held.map(joinOther), others).filter(isThere);
      if (all.length || read(later, name)) joined[name] = all;
      else delete joined[name];
    }
    for (const name of references) {
      const ids = distinct([...listOf<string>(later, name), ...listOf<string>(earlier, name)]);
      if (ids.length || read(later, name)) joined[name] = ids.filter((id) => !gone.has(id));
    }
    if (removed.length) joined.removed = removed;
    return isSame(joined, later) ? later : (joined as Joinable as Item);
  }

  return { noteChange, join };
}
