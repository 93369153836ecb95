export { afterTransition } from './afterTransition';
export * from './chatsSheet';
export * from './hooks';
export * from './links';
export * from './routes';
export { type StackName, stacks } from './routes/stacks';
export * from './screens';
export * from './tabPress';
export * from './usePick';
