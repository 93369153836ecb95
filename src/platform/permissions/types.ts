/** "denied" may still be asked; the others that aren't "granted" only change in the system's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';
