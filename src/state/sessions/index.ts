export * from './actions';
export { sessionsReducer } from './reducer';
export * from './selectors';
