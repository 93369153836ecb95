/** What the scanner will answer; tests set it. */
export const scanner: { pages: string[] | Error } = { pages: [] };

export async function scanPaper(_mostPages: number): Promise<string[]> {
  if (scanner.pages instanceof Error) throw scanner.pages;
  return scanner.pages;
}

export const keepPaper = async (uri: string): Promise<string> => uri;
