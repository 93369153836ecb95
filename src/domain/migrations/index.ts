export * from './hands.ts';
export * from './sessions.ts';
export type * from './types.ts';
