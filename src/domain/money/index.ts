export * from './casinoBalance.ts';
export * from './conversion.ts';
export * from './countries.ts';
export * from './format.ts';
export * from './rateHistory.ts';
export * from './typedAmount.ts';
export type * from './types.ts';
