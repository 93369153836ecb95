export * from './duration.ts';
export * from './events.ts';
export * from './money.ts';
export * from './publicSession.ts';
export * from './stake.ts';
export type * from './types.ts';
