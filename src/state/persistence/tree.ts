import { areSessionsConverted } from '../migrations';
import type { RootState } from '../types';

/** Stored slices lie over the present ones: lists replace them whole, records field by field. */
export function mergeStored(current: RootState, stored: Partial<RootState>): RootState {
  const merge = <Slice extends keyof RootState>(slice: Slice): RootState[Slice] => {
    const value = slice === 'tmp' ? undefined : stored[slice];
    if (value === undefined || value === null) return current[slice];
    return (Array.isArray(value) ? value : { ...current[slice], ...value }) as RootState[Slice];
  };
  const slices = Object.keys(current) as (keyof RootState)[];
  return Object.fromEntries(slices.map((slice) => [slice, merge(slice)])) as unknown as RootState;
}

/** Fails for a tree that the migrations couldn't bring into the present shape: it must not be stored. */
export function assertCurrent(tree: Partial<RootState>, current: RootState): void {
  for (const slice of Object.keys(current) as (keyof RootState)[]) {
    const value = tree[slice] ?? current[slice];
    if (typeof value !== 'object' || Array.isArray(value) !== Array.isArray(current[slice])) {
      throw new Error(`The stored ${slice} have another shape`);
    }
  }
  if (!areSessionsConverted(tree)) throw new Error('Stored sessions could not be converted');
}
