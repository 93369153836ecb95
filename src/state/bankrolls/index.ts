export * from './actions';
export * from './balances';
export * from './factories';
export * from './operations';
export { bankrollsReducer, initialBankrollsState, withDefault } from './reducer';
export * from './selectors';
