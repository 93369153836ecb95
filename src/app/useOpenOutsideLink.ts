import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthContext } from '@/api/auth';
import { getDeeplinkForURL, getLinkPath, readChatsLink, useChatsSheet, useOpenAppLink } from '@/navigation';

/** Opens a link that somebody followed from outside the app. One to a chat first leads to the way in, and then there. */
export function useOpenOutsideLink(): (link: string) => void {
  const openAppLink = useOpenAppLink();
  const { mainNavigationRef } = useChatsSheet();
  const { user, initializing } = useAuthContext();
  const [awaited, setAwaited] = useState<string>();

  const goOn = useEffectEvent(() => {
    if (!awaited || initializing) return;
    if (!user) return mainNavigationRef.current?.navigate('LoginScreenOnboarding');
    setAwaited(undefined);
    openAppLink(awaited);
  });
  const uid = user?.uid;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may be what it waited for.
  useEffect(() => goOn(), [awaited, uid, initializing]);

  return (link) => {
    const target = getDeeplinkForURL(link);
    if (!user && readChatsLink(getLinkPath(target)) !== undefined) setAwaited(target);
    else openAppLink(target);
  };
}
