import type { RootState } from '../types';

export const packagesReducer = (state: RootState['packages'] = { packages: [] }): RootState['packages'] =>
  state;
