// The page has neither a start picture nor a say in how the device is held.
export const holdSplash = (): void => undefined;
export const hideSplash = (): void => undefined;
export const lockPortrait = (): void => undefined;
export const unlockOrientation = (): void => undefined;

/** Begins at the first page: the one that is open may be what went wrong. */
export const restartApp = (): void => window.location.assign('/');

export const keepsTimeZone: boolean = false;

/** Browsers have `crypto.randomUUID` for safe addresses alone, and another machine's begins with "http:". */
export function newId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  bytes[6] = (bytes[6]! & 0x0f) | 0x40;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

export const getTimeToRead = async (ms: number): Promise<number> => ms;

/** Chooses the voice that reads the page out. */
export const setReadingLanguage = (code: string): void => {
  document.documentElement.lang = code;
};

export const buildNumber: string = 'web';

// The press handlers take the space bar for buttons alone; it also turns switches, checks boxes and chooses tabs.
window.addEventListener('keydown', (event) => {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !['switch', 'checkbox', 'radio', 'tab'].includes(control.role ?? '')) return;
  event.preventDefault();
  if (!event.repeat) control.click();
});
