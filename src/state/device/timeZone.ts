import type { RootState } from '../types';

export const setTimeZone = (timeZone: string | undefined) => ({ type: 'SET_TIME_ZONE', timeZone }) as const;

/** The part of the tree that is never stored. */
export const tmpReducer = (
  state: RootState['tmp'] = {},
  { type, timeZone }: ReturnType<typeof setTimeZone>,
): RootState['tmp'] => (type === 'SET_TIME_ZONE' && timeZone !== state.timeZone ? { timeZone } : state);

/** The time zone that the phone has come to since the app started; nothing while it is still the same. */
export const getTimeZone = (state: RootState): string | undefined => state.tmp.timeZone;
