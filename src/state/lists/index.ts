import type { RootState } from '../types';

export * from './reducers';

/** The lists as they are stored; what sessions use besides is offered too. */
export const getLocations = (state: RootState): string[] => state.locations;
export const getStakes = (state: RootState): string[] => state.stakes;
export const getGameTypes = (state: RootState): string[] => state.games;
