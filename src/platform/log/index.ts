/** The one place that writes to the console. Never hand it tokens, passwords or what players write. */
export const log = {
  info: (event: string, ...details: unknown[]): void => console.info(event, ...details),
  warn: (event: string, ...details: unknown[]): void => console.warn(event, ...details),
  error: (event: string, ...details: unknown[]): void => console.error(event, ...details),
};
