/** The events so far, for tests to read; clear it between them. */
export const tracked: [name: string, properties?: Record<string, unknown>][] = [];

export const track = (name: string, properties?: Record<string, unknown>): void =>
  void tracked.push(properties ? [name, properties] : [name]);
