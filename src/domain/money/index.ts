export * from './casinoBalance.ts';
export * from './format.ts';
export type * from './types.ts';
