type Signal = 'soft' | 'success' | 'fail';

/** The signals given so far, for tests to read. */
export const signals: Signal[] = [];

export const vibrate = (signal: Signal): void => void signals.push(signal);
