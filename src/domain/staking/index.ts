export * from './buyins.ts';
export * from './factories.ts';
export * from './figures.ts';
export * from './money.ts';
export * from './payloads.ts';
export * from './report.ts';
export * from './shares.ts';
export * from './stakers.ts';
export type * from './types.ts';
