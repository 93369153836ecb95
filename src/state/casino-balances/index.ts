export * from './actions';
export * from './bookings';
export * from './factories';
export { casinoBalancesReducer, initialCasinoBalances } from './reducer';
export * from './removal';
export * from './selectors';
