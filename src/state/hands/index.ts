export * from './actions';
export { handsReducer } from './reducer';
export * from './selectors';
