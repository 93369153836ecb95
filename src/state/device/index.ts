import type { RootState } from '../types';

export * from './emojis';
export * from './impressions';
export * from './notificationStack';
export * from './permissions';
export * from './photos';
export * from './pushToken';
export * from './statisticsFilters';
export * from './sync';
export * from './watchedSessions';
export * from './whatsNew';

/** A scratch pad that is never stored. */
export const tmpReducer = (state: RootState['tmp'] = {}, action: { type: 'RESET' }): RootState['tmp'] =>
  action.type === 'RESET' && Object.keys(state).length ? {} : state;
