export * from './actions';
export * from './operations';
export { initialSettings, settingsReducer } from './reducer';
export * from './selectors';
