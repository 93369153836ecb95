import { useEffect, useEffectEvent } from 'react';
import { sources } from '@/domain/sources';
import { recordImpressions } from '@/state/device';
import { useAppDispatch } from '@/state/store';
import type { Subject } from './useComments';

/** Who opens the comments has seen what they are about. */
export function useRecordImpression(subject: Subject) {
  const dispatch = useAppDispatch();
  const record = useEffectEvent(() => {
    if (!('postId' in subject || subject.targetId)) return;
    const epoch = sources.now();
    dispatch(
      recordImpressions([
        'postId' in subject
          ? { type: 'Post', epoch, postId: subject.postId }
          : { type: 'SessionUpdate', epoch, ...subject },
      ]),
    );
  });
  useEffect(() => record(), []);
}
