/** What was reported, for tests to read; clear it between them. */
export const reported: unknown[] = [];

export const captureException = (error: unknown): void => void reported.push(error);
