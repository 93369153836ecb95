/** What was logged, for tests to read; clear it between them. */
export const entries: [level: 'info' | 'warn' | 'error', event: string, ...details: unknown[]][] = [];

const keep =
  (level: 'info' | 'warn' | 'error') =>
  (event: string, ...details: unknown[]): void =>
    void entries.push([level, event, ...details]);

export const log = { info: keep('info'), warn: keep('warn'), error: keep('error') };
