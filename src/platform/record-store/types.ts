/** Rows that are put, and keys of those that are removed. */
type Changes = [puts: readonly [key: string, text: string][], removals: readonly string[]];

/** Many records, each a row of its own: a key and the record as text. */
export interface RecordStore {
  readAll(): Promise<[key: string, text: string][]>;
  /**
   * All puts and removals take effect together, or none does, also when the process is killed. Writes take
   * effect in the order of their calls; a failed one doesn't hold up the next.
   */
  write(...changes: Changes): Promise<void>;
  /** Where several run side by side, as tabs of a browser do: tells what the others write. */
  onWrittenElsewhere?(listener: (...changes: Changes) => void): void;
}

/** The little of SQLite that the phone's half needs, so that it also runs on other SQLite bindings. */
export interface SqlHandle {
  exec(sql: string): Promise<void>;
  all(sql: string): Promise<unknown[]>;
  /** Runs the statements in one transaction; a failure undoes them all. */
  transaction(statements: [sql: string, values: string[]][]): Promise<void>;
}
