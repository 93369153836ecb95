import type { RootState } from '../types';

export const setTimeZone = (timeZone: string | undefined) => ({ type: 'SET_TIME_ZONE', timeZone }) as const;

/** What is never stored. */
export const tmpReducer = (
  state: RootState['tmp'] = {},
  { type, timeZone }: ReturnType<typeof setTimeZone>,
): RootState['tmp'] => (type === 'SET_TIME_ZONE' && timeZone !== state.timeZone ? { timeZone } : state);

/** Where the phone has come to since the app started; nothing while it is in the time zone of then. */
export const getTimeZone = (state: RootState): string | undefined => state.tmp.timeZone;
