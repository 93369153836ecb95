import { LayoutAnimation } from 'react-native';
import { getUnreadNotificationStates, setNotificationStackItemRead } from '@/state/device';
import { useAppDispatch, useAppSelector } from '@/state/store';
import type { NotificationCard } from '@/state/types';
import { hapticSoft } from '@/ui/buttons';
import { FeedbackCard } from './FeedbackCard';
import { PermissionCard } from './PermissionCard';
import { RegularCard } from './RegularCard';
import { WhatsNewCard } from './WhatsNewCard';

/** The card that lies on top of the stack. Closing it uncovers the next. */
export function SmartNotificationStackSection() {
  const dispatch = useAppDispatch();
  const top = useAppSelector(getUnreadNotificationStates).at(-1);
  if (!top) return null;

  const close = () => {
    const { easeInEaseOut } = LayoutAnimation.Types;
    LayoutAnimation.configureNext(LayoutAnimation.create(300, easeInEaseOut, 'scaleXY'));
    dispatch(setNotificationStackItemRead(top.id));
    hapticSoft();
  };
  return <SmartNotificationItem key={top.id} item={top.item} onClose={close} />;
}

function SmartNotificationItem({ item, onClose }: { item: NotificationCard; onClose: () => void }) {
  switch (item.type) {
    case 'feedback':
      return <FeedbackCard onClose={onClose} />;
    case 'location-permission':
    case 'notification-permission':
      return <PermissionCard type={item.type} onClose={onClose} />;
    case 'whats-new':
      return <WhatsNewCard item={item} onClose={onClose} />;
    case 'regular':
      return <RegularCard item={item} onClose={onClose} />;
    default:
      return null;
  }
}
