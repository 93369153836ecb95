/** The addresses opened so far, over the app and outside it, for tests to read. */
export const openedPages: string[] = [];

export const openPage = (url: string): void => void openedPages.push(url);
export const openOutside = openPage;
