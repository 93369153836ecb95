import { useEffect, useState } from 'react';
import { addDays, type Day, getToday, toLocalDate } from '@/domain/schedule';
import { sources } from '@/domain/sources';
import { getTimeZone } from './device';
import { useAppSelector } from './store';
import { useAppState } from './useAppState';

/** The device's date, also after midnight and after a flight. */
export function useToday(): Day {
  const [, setDrawnAt] = useState(0);
  const today = getToday();
  // Timers stand still while the phone sleeps: whoever comes back is drawn anew, and waits from there.
  const appState = useAppState();
  const timeZone = useAppSelector(getTimeZone);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const wait = toLocalDate(addDays(today, 1)).getTime() - sources.now();
    const timer = setTimeout(() => setDrawnAt(sources.now()), Math.max(wait, 0) + 100);
    return () => clearTimeout(timer);
  }, [today, appState, timeZone]);
  return today;
}
