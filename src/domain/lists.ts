/** A new list with the first element of that id replaced; the very same list where none has it. */
export function updateId<Item extends { id: string }>(
  list: readonly Item[],
  id: string,
  update: (item: Item) => Item,
): Item[] {
  return updateOptionalId(list, id, update);
}

/** The same for lists whose elements may lack an id: none given selects the first without one. */
export function updateOptionalId<Item extends { id?: string }>(
  list: readonly Item[],
  id: string | undefined,
  update: (item: Item) => Item,
): Item[] {
  const index = list.findIndex((item) => item.id === id);
  return index < 0 ? (list as Item[]) : updateAtIndex(list, index, update);
}

export function updateAtIndex<Item>(
  list: readonly Item[],
  index: number,
  update: (item: Item) => Item,
): Item[] {
  // Copied in one go: a player's list may be long.
  const next = list.slice();
  if (index in next) next[index] = update(next[index] as Item);
  return next;
}

/** A new list with every element that passes the test replaced; the very same list where none does. */
export const updateWhere = <Item>(
  list: readonly Item[],
  test: (item: Item) => boolean,
  update: (item: Item) => Item,
): Item[] => (list.some(test) ? list.map((item) => (test(item) ? update(item) : item)) : (list as Item[]));

/** The list without the value, or with it at the end where it lacks it. */
export const toggleValue = <Value>(list: readonly Value[], value: Value): Value[] =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value];

/** What the items add up to; one without a value counts nothing. */
export const sum = <Item>(
  items: readonly Item[] | null | undefined,
  value: (item: Item) => number | null | undefined,
): number => (items ?? []).reduce((total, item) => total + (value(item) ?? 0), 0);

/** 0 for the trace that is left where decimals should cancel out, as in 3.3 - (1.1 + 2.2). */
export const settle = (amount: number): number => (Math.abs(amount) < 1e-6 ? 0 : amount);

/** One empty list for all that have nothing, so that their readers don't redraw for another. */
export const none: never[] = [];

/** Each value once, at its first place. */
export const distinct = <Value>(values: readonly Value[]): Value[] => [...new Set(values)];

/** How often each value occurs. */
export function countEach<Value>(values: readonly Value[]): Map<Value, number> {
  const counts = new Map<Value, number>();
  for (const value of values) counts.set(value, (counts.get(value) ?? 0) + 1);
  return counts;
}

/** Leaves out what is null, absent or false; 0 and the empty text stay. */
export const truthy = <Value>(value: Value | null | undefined | false): value is Value =>
  value !== null && value !== undefined && value !== false;
