/**
 * Keeps a record's figure as long as the record itself. Records are replaced, never changed, so a changed one
 * is worked out anew.
 */
export function memoizeByIdentity<Record extends object, Value>(
  calculate: (record: Record) => Value,
): (record: Record) => Value {
  const known = new WeakMap<Record, { value: Value }>();
  return (record) => {
    let entry = known.get(record);
    if (!entry) {
      entry = { value: calculate(record) };
      known.set(record, entry);
    }
    return entry.value;
  };
}

/** Whether two records or lists hold the same, whatever was made anew. Functions are the same only by identity. */
export const isSame = (one: unknown, other: unknown): boolean =>
  Object.is(one, other) ||
  (isObject(one) &&
    isObject(other) &&
    Object.is(timeOf(one), timeOf(other)) &&
    Object.keys(one).length === Object.keys(other).length &&
    Object.keys(one).every((key) => isSame(one[key], other[key])));

/** A date has no fields that could differ. */
const timeOf = (value: object) => (value instanceof Date ? value.getTime() : undefined);

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
