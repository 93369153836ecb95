import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { useAuthContext } from '@/api/auth';
import { useUploadImage } from '@/api/uploads';
import { log } from '@/platform/log';
import { media } from '@/platform/media';
import { getPhotosWaitingForUpload } from '@/state/device';
import { getSessionById, setPhotoUri } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import type { PhotoToUpload, RootState } from '@/state/types';
import { useRetryEffect } from '@/state/useRetryEffect';

const PAUSE = 1000;

/** Sends the pictures of sessions, one after the other. One that fails waits until the network or the player is back. */
export function PhotoUploadEffect() {
  const store = useStore<RootState>();
  const queue = useAppSelector(getPhotosWaitingForUpload);
  const here = useAppSelector(
    (state) => queue.filter(({ sessionId }) => getSessionById(state, sessionId)).length,
  );
  const isSignedIn = useAuthContext().user !== null;
  const { upload } = useUploadImage();
  const isBusy = useRef(false);
  const failed = useRef(new Set<string>());

  async function send({ id, sessionId, filePath }: PhotoToUpload) {
    try {
      const asset = { uri: filePath, type: 'image', ...(await media.getPictureSize(filePath)) };
      const picked = { canceled: false, assets: [asset] };
      const url = await upload(picked, { prefix: 'scan', maxDimension: 1200 });
      // Its session has left with the account: it waits until they are back.
      if (!getSessionById(store.getState(), sessionId)) return;
      if (url) return void store.dispatch(setPhotoUri(sessionId, id, url));
    } catch (error) {
      log.warn('A picture could not be read', error);
    }
    failed.current.add(id);
  }

  // Those of an account that has signed out wait until it is back.
  const findNext = () =>
    getPhotosWaitingForUpload(store.getState()).find(
      ({ id, sessionId }) => !failed.current.has(id) && getSessionById(store.getState(), sessionId),
    );

  async function sendAll() {
    if (isBusy.current || !isSignedIn) return;
    isBusy.current = true;
    while (findNext()) {
      await new Promise((done) => setTimeout(done, PAUSE));
      const next = findNext();
      if (next) await send(next);
    }
    isBusy.current = false;
  }

  const onChange = useEffectEvent(() => void sendAll());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the queue may bring work, and so may a session that comes back.
  useEffect(() => onChange(), [queue, here, isSignedIn]);

  useRetryEffect(() => {
    failed.current.clear();
    void sendAll();
  });
  return null;
}
