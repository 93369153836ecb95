export * from './actions';
export { playersReducer } from './reducer';
export * from './selectors';
