/** The addresses opened so far, for tests to read. */
export const openedPages: string[] = [];

export const openPage = (url: string): void => void openedPages.push(url);
