export * from './duration.ts';
export * from './events.ts';
export * from './formChecks.ts';
export * from './money.ts';
export * from './publicSession.ts';
export * from './stake.ts';
export * from './timeline.ts';
export * from './titles.ts';
export type * from './types.ts';
