import { useEffect, useEffectEvent, useRef } from 'react';
import { useAuthContext } from '@/api/auth';
import { useValidateWatchedSessionsMutation } from '@/api/operations';
import { sources } from '@/domain/sources';
import { useReturnFromBackgroundOrFocus } from '@/navigation';
import { log } from '@/platform/log';
import { filterWatchedSessions, getWatchedSessions } from '@/state/device';
import { store } from '@/state/store';

const TEN_MINUTES = 600_000;

const getWatchedIds = () => getWatchedSessions(store.getState()).map(({ sessionId }) => sessionId);

/** Forgets watched sessions that have ended or aren't shared any more, as the server knows them. */
export function useValidateWatchedSessions(): void {
  const { user } = useAuthContext();
  const [validate] = useValidateWatchedSessionsMutation();
  const checkedAt = useRef<number>(undefined);

  const check = async () => {
    const asked = getWatchedIds();
    const isFresh = checkedAt.current !== undefined && sources.now() - checkedAt.current < TEN_MINUTES;
    if (!user || isFresh || !asked.length) return;
    try {
      const { data } = await validate({ variables: { input: { sessionIds: asked } } });
      if (!data) return;
      // Another one may have been watched meanwhile: the server wasn't asked about it.
      const isKept = (id: string) => !asked.includes(id) || data.validateWatchedSessions.includes(id);
      store.dispatch(filterWatchedSessions(getWatchedIds().filter(isKept)));
      checkedAt.current = sources.now();
    } catch (error) {
      log.warn('The watched sessions could not be checked', error);
    }
  };
  useReturnFromBackgroundOrFocus(() => void check());
  const onKnownUser = useEffectEvent(check);
  // At a start the app doesn't know yet who is signed in.
  const uid = user?.uid;
  useEffect(() => {
    if (uid) void onKnownUser();
  }, [uid]);
}
