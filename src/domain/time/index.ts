export * from './format.ts';
export * from './moments.ts';
export * from './weeks.ts';
