export * from './cards.ts';
export * from './positions.ts';
export * from './pots.ts';
export * from './streets.ts';
export * from './strength.ts';
export * from './summary.ts';
export * from './table.ts';
export type * from './types.ts';
