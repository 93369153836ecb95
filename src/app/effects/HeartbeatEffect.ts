import { useEffect } from 'react';
import { getApolloClient } from '@/api/apollo';
import { getAccessToken, useAuthContext } from '@/api/auth';
import { HeartBeatDocument } from '@/api/operations';
import { sources } from '@/domain/sources';
import { log } from '@/platform/log';
import { useAppState } from '@/state/useAppState';
import { getLocationSafe } from '@/ui/device/location';

async function beat() {
  try {
    const input = { timezoneIana: sources.timeZone(), ...(await getLocationSafe()) };
    await getApolloClient().mutate({ mutation: HeartBeatDocument, variables: { input } });
  } catch (error) {
    log.warn('Heartbeat failed', error);
  }
}

/** Tells the server where and in which time zone a player opens the app. */
export function HeartbeatEffect() {
  const isHere = useAppState() === 'active';
  const isSignedIn = useAuthContext().user !== null;
  useEffect(() => {
    if (!isHere || !isSignedIn || !getAccessToken()) return;
    const timer = setTimeout(beat, 100);
    return () => clearTimeout(timer);
  }, [isHere, isSignedIn]);
  return null;
}
