export * from './chatsSheet';
export * from './hooks';
export * from './links';
export type * from './routes';
export * from './screens';
export * from './tabPress';
export * from './usePick';
