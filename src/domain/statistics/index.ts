export * from './streaks.ts';
export type * from './types.ts';
