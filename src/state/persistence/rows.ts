import type { RootState } from '../types';

/** What a save does to the stored rows, by their keys; an absent text removes the row. */
export type Changes = Map<string, string | undefined>;

type Slice = Exclude<keyof RootState, 'tmp'>;
interface Item {
  id?: unknown;
}

/** Records are found again in the order of their ranks. */
interface Row {
  key: string;
  rank: number;
  record: Item;
}

interface SavedSlice {
  /** The slice that its rows make. */
  value?: unknown;
  rest?: string;
  records: readonly Item[];
  /** One for each record. */
  rows: readonly Row[];
}
const nothing: SavedSlice = { records: [], rows: [] };

/** Slices whose records have rows of their own, and the field that holds them. The rest of a slice is one row. */
const recordFields: Partial<Record<Slice, string>> = { sessions: 'sessions', packages: 'packages' };
const recordLists: readonly string[] = ['players', 'hands'] satisfies Slice[];

function split(slice: string, value: unknown): [rest: unknown, records: Item[]] {
  if (recordLists.includes(slice)) return [[], value as Item[]];
  const field = recordFields[slice as Slice];
  if (!field) return [value, []];
  const whole = value as Record<string, Item[]>;
  return [{ ...whole, [field]: [] }, whole[field] ?? []];
}

function join(slice: string, rest: unknown, records: Item[]): unknown {
  if (recordLists.includes(slice)) return records;
  const field = recordFields[slice as Slice];
  return field ? { ...(rest as object), [field]: records } : rest;
}

/** Knows what is stored, so that saving a tree costs what changed in it. */
export class Rows {
  private saved = new Map<string, SavedSlice>();

  /** The tree that the stored rows make. */
  read(stored: readonly (readonly [key: string, text: string])[]): Record<string, unknown> {
    this.saved.clear();
    return this.takeIn(stored);
  }

  /** Counts these as stored too, and answers the slices that they change. */
  takeIn(changes: Iterable<readonly [key: string, text: string | undefined]>): Record<string, unknown> {
    const changed = new Map<string, { rest: string; rows: Map<string, Row> }>();
    const find = (slice: string) => {
      const { rest = '', rows } = this.saved.get(slice) ?? nothing;
      const found = changed.get(slice) ?? { rest, rows: new Map(rows.map((row) => [row.key, row])) };
      changed.set(slice, found);
      return found;
    };
    for (const [path, text] of changes) {
      const end = path.indexOf('/');
      if (end < 0) {
        find(path).rest = text ?? '';
        continue;
      }
      const { rows } = find(path.slice(0, end));
      const key = path.slice(end + 1);
      rows.delete(key);
      if (text === undefined) continue;
      const [rank, record] = JSON.parse(text) as [number, Item];
      rows.set(key, { key, rank, record });
    }

    const slices: Record<string, unknown> = {};
    for (const [slice, { rest, rows }] of changed) {
      const sorted = [...rows.values()].sort((a, b) => a.rank - b.rank);
      const records = sorted.map(({ record }) => record);
      const value = join(slice, JSON.parse(rest), records);
      this.saved.set(slice, { value, rest, records, rows: sorted });
      slices[slice] = value;
    }
    return slices;
  }

  /** What must be written so that the rows hold this tree. From then on they count as doing so. */
  save(tree: RootState): Changes {
    const changes: Changes = new Map();
    for (const [slice, value] of Object.entries(tree)) {
      const before = this.saved.get(slice) ?? nothing;
      if (slice === 'tmp' || before.value === value) continue;
      const [whole, records] = split(slice, value);
      const rest = JSON.stringify(whole);
      if (rest !== before.rest) changes.set(slice, rest);
      const rows = arrange(before, records, (key, row) =>
        changes.set(`${slice}/${key}`, row && JSON.stringify([row.rank, row.record])),
      );
      this.saved.set(slice, { value, rest, records, rows });
    }
    return changes;
  }
}

/**
 * Gives each record its row and reports the rows that changed or are left over. Records that are the same
 * objects keep their ranks, and so do changed ones that stay between their neighbours.
 */
function arrange(
  { records: oldRecords, rows: before }: SavedSlice,
  records: readonly Item[],
  report: (key: string, row?: Row) => void,
): readonly Row[] {
  let start = 0;
  while (start < records.length && start < before.length && oldRecords[start] === records[start]) start++;
  let end = records.length;
  let oldEnd = before.length;
  while (end > start && oldEnd > start && oldRecords[oldEnd - 1] === records[end - 1]) {
    end--;
    oldEnd--;
  }
  if (start === end && start === oldEnd) return before;

  const head = before.slice(0, start);
  const tail = before.slice(oldEnd);
  const old = new Map(before.slice(start, oldEnd).map((row) => [row.key, row]));

  // Two records with one id, which no list should hold, still get a row each.
  const given = new Set<string>();
  let others: Set<string> | undefined;
  const findKey = (id: string) => {
    let key = id;
    if (!old.has(id)) {
      others ??= new Set([...head, ...tail].map((row) => row.key));
      for (let copy = 2; others.has(key) || given.has(key); copy++) key = `${id}+${copy}`;
    }
    given.add(key);
    return key;
  };
  const places = records.slice(start, end).map((record) => {
    const key = findKey(String(record.id));
    const was = old.get(key);
    old.delete(key);
    return { key, record, was, below: 0, room: 0 };
  });
  for (const key of old.keys()) report(key);

  let below = tail[0]?.rank ?? Infinity;
  let room = 0;
  for (const place of [...places].reverse()) {
    Object.assign(place, { below, room: ++room });
    if (place.was?.record === place.record && place.was.rank < below) {
      below = place.was.rank;
      room = 0;
    }
  }

  let above = head.at(-1)?.rank ?? -Infinity;
  const middle = places.map(({ key, record, was, below, room }) => {
    const stays = was && above < was.rank && was.rank < below;
    above = stays ? was.rank : rankBetween(above, below, room);
    if (stays && was.record === record) return was;
    const row = { key, rank: above, record };
    report(key, row);
    return row;
  });
  return head.concat(middle, tail);
}

/** The first of as many ranks as there is to be room for. */
function rankBetween(above: number, below: number, room: number): number {
  if (below === Infinity) return above === -Infinity ? 0 : above + 1;
  return above === -Infinity ? below - room : above + (below - above) / (room + 1);
}
