// Plays invented hands, for developers to fill the app with. It shares no record with the players' own hands.
export { Bot } from './bot.ts';
export { formatAction } from './records.ts';
export { Store as Hand } from './store.ts';
export type * from './types.ts';
