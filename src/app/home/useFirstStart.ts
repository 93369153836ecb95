import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAuthContext } from '@/api/auth';
import { sources } from '@/domain/sources';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getSessions } from '@/state/sessions';
import {
  getHasSentFirstBootEvent,
  getInstallEpoch,
  hasSeenOnboarding,
  setHasSentFirstBootEvent,
} from '@/state/settings';
import { store, useAppDispatch, useAppSelector } from '@/state/store';

const THREE_MINUTES = 3 * 60 * 1000;

/** Leads a new installation to the way in, once a page that a link opened is closed. Later it no longer disturbs. */
export function useOnboarding() {
  const { navigate } = useHomeNavigation();
  const { user, initializing } = useAuthContext();
  const hasSeenIt = useAppSelector(hasSeenOnboarding);
  const installedAt = useAppSelector(getInstallEpoch);
  const isInFront = useIsFocused();
  const wasLed = useRef(false);
  useEffect(() => {
    const isNew = sources.now() - installedAt <= THREE_MINUTES;
    if (!isInFront || wasLed.current || !isNew || hasSeenIt || initializing || user) return;
    wasLed.current = true;
    navigate('LoginScreenOnboarding');
  }, [navigate, hasSeenIt, initializing, user, installedAt, isInFront]);
}

export function useFirstBootEvent() {
  const dispatch = useAppDispatch();
  const isSent = useAppSelector(getHasSentFirstBootEvent);
  useEffect(() => track('START_UP'), []);
  useEffect(() => {
    if (isSent) return;
    if (!getSessions(store.getState()).length) track('FIRST_START_UP');
    dispatch(setHasSentFirstBootEvent(true));
  }, [isSent, dispatch]);
}
