export * from './hooks';
export type * from './routes';
export * from './screens';
export * from './tabPress';
