import type { Theme } from './themes';

type Step = string | number;
type PathsOf<Table> = {
  [Key in keyof Table & Step]: Table[Key] extends string
    ? `${Key}`
    : Table[Key] extends number
      ? never
      : `${Key}.${PathsOf<Table[Key]>}`;
}[keyof Table & Step];

/** The way to a colour of the theme: "general.textColor", "colors.tw.gray.900". */
export type ColorPath = PathsOf<Omit<Theme, 'name' | 'font'>>;

export function colorAt(theme: Theme, path: ColorPath): string | undefined {
  let entry: unknown = theme;
  for (const step of path.split('.')) entry = (entry as Record<string, unknown> | undefined)?.[step];
  return typeof entry === 'string' ? entry : undefined;
}
