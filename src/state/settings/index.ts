export * from './actions';
export { initialSettings, settingsReducer } from './reducer';
export * from './selectors';
