import { useEffect } from 'react';
import { setBadgeCount } from '@/platform/push';
import { useUnreadChats } from '../useUnreadChats';

/** The app's icon tells how many conversations hold something new. */
export function BadgeCountEffect() {
  const count = useUnreadChats();
  useEffect(() => setBadgeCount(count), [count]);
  return null;
}
