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

/** Fails for a tree that the conversions couldn't bring into the present shape: it must not be stored. */
export function assertCurrent(tree: Partial<RootState>, current: RootState): void {
  for (const [slice, value] of Object.entries(tree)) {
    const expected = current[slice as keyof RootState];
    if (!expected || value === null) continue;
    if (typeof value !== 'object' || Array.isArray(value) !== Array.isArray(expected)) {
      throw new Error(`The stored ${slice} have another shape`);
    }
  }
  const sessions = tree.sessions?.sessions ?? [];
  if (!Array.isArray(sessions) || sessions.some((session) => session?.version !== 3)) {
    throw new Error('Stored sessions could not be converted');
  }
}
