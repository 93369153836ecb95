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
