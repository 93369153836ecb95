export * from './reducers';
export * from './selectors';
