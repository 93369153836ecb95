export * from './actions';
export * from './factories';
export { bankrollsReducer, initialBankrollsState } from './reducer';
export * from './selectors';
