/** What the scanner will answer; tests set it. */
export const scanner: { pages: string[] | Error } = { pages: [] };

export async function scanPaper(_mostPages: number): Promise<string[]> {
  if (scanner.pages instanceof Error) throw scanner.pages;
  return scanner.pages;
}

/** Pages that can't be read. */
export const damaged = new Set<string>();

export async function keepPaper(uri: string): Promise<string> {
  if (damaged.has(uri)) throw new Error('Not a picture');
  return uri;
}
