import { useEffect, useState } from 'react';
import { sources } from '@/domain/sources';
import { onAppStateChange } from '@/platform/app-state';
import { setTimeZone } from '@/state/device';
import { useAppDispatch } from '@/state/store';

const OFTEN = 10_000;

/** A flight takes the phone to another time zone: what was drawn and worked out before follows it there. */
export function TimeZoneEffect() {
  const dispatch = useAppDispatch();
  const [start] = useState(sources.timeZone);
  useEffect(() => {
    const look = () => {
      const timeZone = sources.timeZone();
      dispatch(setTimeZone(timeZone === start ? undefined : timeZone));
    };
    const timer = setInterval(look, OFTEN);
    const stop = onAppStateChange(look);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [dispatch, start]);
  return null;
}
