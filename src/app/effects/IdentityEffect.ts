import { useEffect } from 'react';
import { useAuthContext } from '@/api/auth';
import { setupPushNotifications, withdrawDeviceToken } from '@/api/push';
import { setTraits } from '@/platform/analytics';
import { setDeviceId, setUser } from '@/platform/crash-reports';
import { setPushContact } from '@/platform/push';
import { getDeviceId } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useRetryEffect } from '@/state/useRetryEffect';

/** Tells the makers' services which device this is and who is signed in on it. */
export function IdentityEffect() {
  const deviceId = useAppSelector(getDeviceId);
  const { user, initializing } = useAuthContext();
  const { uid, email } = user ?? {};

  useEffect(() => {
    if (!deviceId) return;
    setTraits({ deviceId });
    setDeviceId(deviceId);
  }, [deviceId]);

  useEffect(() => {
    if (initializing) return;
    if (!uid) {
      setTraits({ firebaseId: null, email: null });
      setPushContact(undefined);
      return;
    }
    setTraits({ firebaseId: uid, email: email ?? 'unknown' });
    setUser({ id: uid, email: email ?? 'undefined' });
    // Whoever has signed out by then is not made known.
    const timer = setTimeout(() => setPushContact({ uid, email: email ?? undefined }), 300);
    return () => clearTimeout(timer);
  }, [uid, email, initializing]);

  const isSignedIn = Boolean(uid);
  useEffect(() => {
    if (initializing) return;
    if (!isSignedIn) return void withdrawDeviceToken();
    const timer = setTimeout(setupPushNotifications, 3000);
    return () => clearTimeout(timer);
  }, [isSignedIn, initializing]);
  useRetryEffect(() => {
    if (!initializing) void (isSignedIn ? setupPushNotifications() : withdrawDeviceToken());
  });
  return null;
}
