import { createSelector } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { log } from '@/platform/log';
import { getHandsRaw } from '@/state/hands';
import { getPackagesRaw } from '@/state/packages';
import { getPlayersRaw } from '@/state/players';
import { getSessionsRaw } from '@/state/sessions';
import { getSettingsForSync } from '@/state/settings';
import type { RootState } from '@/state/types';
import { useRetryEffect } from '@/state/useRetryEffect';
import { useAuthContext } from '../auth';
import { changes } from '../sendFirst';
import { debouncedSync, isBusy, retrySoon, sendChanges, syncWithServer, welcome } from './syncWithServer';

// Here: the sync's own module first runs some time after the screens are there.
changes.send = () => sendChanges();

/** Another object after each change of something that is sent. */
const getSent = createSelector(
  [getSessionsRaw, getHandsRaw, getPlayersRaw, getPackagesRaw, getSettingsForSync],
  (...sent) => sent,
);

/** Starts a sync with the app, at each return to it or of the network, and after changes. Draws nothing. */
export function SyncEffect() {
  const store = useStore<RootState>();
  const { user, initializing } = useAuthContext();
  const isSignedIn = user !== null;
  const uid = user?.uid;

  useEffect(() => {
    // At once: the sign-in may end before a run gets through.
    if (uid) welcome().catch((error) => log.warn('The last account could not be put away', error));
  }, [uid]);

  const onStart = useEffectEvent(() => {
    log.info('Syncing because startup');
    // With nobody signed in this ends a run that the app died in.
    if (!isBusy()) void syncWithServer();
  });
  useEffect(() => {
    if (!initializing) onStart();
  }, [initializing]);

  useRetryEffect((cause) => {
    log.info(`Syncing because ${cause}`);
    if (!isSignedIn) return;
    retrySoon();
    if (!isBusy()) void syncWithServer();
  });

  useEffect(() => {
    if (!isSignedIn) return;
    let last: unknown;
    const onChange = () => {
      const sent = getSent(store.getState());
      // A run sees what changes while it lasts, and is followed by another.
      if (sent === last || isBusy()) return;
      last = sent;
      log.info('Syncing because of local changes');
      debouncedSync({ onlyIfLocalUpdates: true });
    };
    onChange();
    return store.subscribe(onChange);
  }, [isSignedIn, store]);

  return null;
}
