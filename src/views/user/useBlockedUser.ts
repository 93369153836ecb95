import { useMemo } from 'react';
import { blockUserId, getBlockedUserIds, unBlockUserId } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether the player wants to see nothing of a user. This device alone knows it. */
export function useBlockedUser(userId: string | undefined) {
  const dispatch = useAppDispatch();
  const isBlocked = useAppSelector((state) => Boolean(userId && getBlockedUserIds(state).includes(userId)));
  return useMemo(() => {
    const block = () => userId && dispatch(blockUserId(userId));
    const unblock = () => userId && dispatch(unBlockUserId(userId));
    return { isBlocked, block, unblock, toggleBlocked: isBlocked ? unblock : block };
  }, [dispatch, userId, isBlocked]);
}
