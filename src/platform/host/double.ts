/** What the system was asked for, for tests to read; clear it between them. */
export const asked: string[] = [];

export const holdSplash = (): void => undefined;
export const hideSplash = (): void => void asked.push('hideSplash');
export const lockPortrait = (): void => undefined;
export const unlockOrientation = (): void => undefined;
export const restartApp = (): void => void asked.push('restart');
export const keepsTimeZone: boolean = true;
export const newId = (): string => crypto.randomUUID();
export const getTimeToRead = async (ms: number): Promise<number> => ms;
export const setReadingLanguage = (_code: string): void => undefined;
export const buildNumber = '7';
