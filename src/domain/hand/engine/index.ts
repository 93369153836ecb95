export { Bot } from './bot.ts';
export { formatAction } from './records.ts';
export { Store as Hand } from './store.ts';
export type * from './types.ts';
