import { useEffect, useEffectEvent, useState } from 'react';
import { hasLocationPermission, hasNotificationPermission } from '@/state/device';
import { requestLocationPermission, requestNotificationsPermissions } from '@/state/permissions';
import { useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { NotificationFrame } from './NotificationFrame';

const permissions = {
  'location-permission': {
    title: 'Location permission',
    text: 'Find games, events, and players around you - turn on location to start exploring.',
    button: 'Allow location access',
    isAllowed: hasLocationPermission,
    request: requestLocationPermission,
  },
  'notification-permission': {
    title: 'Notification permission',
    text: 'Allow notifications to receive important updates.',
    button: 'Allow notifications',
    isAllowed: hasNotificationPermission,
    request: () => requestNotificationsPermissions(true),
  },
};

interface PermissionCardProps {
  type: keyof typeof permissions;
  onClose: () => void;
}

export function PermissionCard({ type, onClose }: PermissionCardProps) {
  const { title, text, button, isAllowed, request } = permissions[type];
  const [isPressed, setIsPressed] = useState(false);
  const isDone = useAppSelector(isAllowed) && isPressed;

  // The player may have allowed it in the system's settings, and come back.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isDone) close();
  }, [isDone]);

  const ask = async () => {
    setIsPressed(true);
    if (await request()) setTimeout(onClose, 50);
  };
  return (
    <NotificationFrame title={title} text={text} onClose={onClose}>
      <Button small noFullWidth text={button} onPress={ask} />
    </NotificationFrame>
  );
}
