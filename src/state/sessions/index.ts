export * from './actions';
export { sessionsReducer } from './reducer';
