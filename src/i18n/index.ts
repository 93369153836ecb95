import { en } from './en.ts';

/** Every path to a text: a namespace and a key, or with a sub-record between them. */
type PathsOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string ? Key : `${Key}.${PathsOf<Table[Key]>}`;
}[keyof Table & string];
export type TextKey = PathsOf<typeof en>;

export function t(key: TextKey): string {
  let entry: unknown = en;
  for (const name of key.split('.')) entry = (entry as Record<string, unknown>)[name];
  return entry as string;
}
