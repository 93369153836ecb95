/**
 * What the calculations can't know by themselves. The app sets the device's answers at its start, tests set
 * their own; nothing in src/domain asks the clock, the random numbers or the device directly.
 */
interface Sources {
  /** Epoch milliseconds. */
  now: () => number;
  /** A new UUID, version 4. */
  newId: () => string;
  /** The device's locale identifier: "en-US". */
  locale: () => string;
  /** The time zone that the device is in: "Europe/Brussels". */
  timeZone: () => string;
}

export const sources: Sources = {
  now: () => Date.now(),
  newId: () => globalThis.crypto.randomUUID(),
  // Phones add a script, and what the player prefers in their region: "zh-Hans-CN", "en-BE-u-fw-mon".
  locale: () => new Intl.DateTimeFormat().resolvedOptions().locale.replace(/-u-.*|-[A-Z][a-z]{3}(?=-)/g, ''),
  timeZone: () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
};
