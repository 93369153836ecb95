import { useApolloClient } from '@apollo/client/react';
import type { LinkingOptions } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/api/auth';
import { refreshChats } from '@/api/chat/lists';
import { isFromBlocked, refreshInbox, useMarkAsRead } from '@/api/inbox';
import { clearNotificationsForThreadId } from '@/api/push';
import {
  getAddress,
  getDeeplinkForMessage,
  getLinkPath,
  linkPrefixes,
  type RoutesIn,
  readPath,
  useChatsSheet,
} from '@/navigation';
import { track } from '@/platform/analytics';
import { onAddress } from '@/platform/app-links';
import { onMessage, onMessageOpened, type PushMessage } from '@/platform/push';
import { getBlockedUserIds } from '@/state/settings';
import { store } from '@/state/store';
import { showInAppNotification } from '@/ui/toast';
import { StartContext } from './start';
import { useOpenOutsideLink } from './useOpenOutsideLink';

function getStateFromPath(path: string) {
  const target = readPath(path);
  if (!target) return undefined;
  const { name, params } = target;
  return { routes: name === 'Main' ? [{ name, params }] : [{ name: 'Main' }, { name, params }] };
}

const linking: LinkingOptions<RoutesIn<'Root'>> = {
  prefixes: linkPrefixes,
  // Both are done below, in one way for phones and browsers, and for the chats too.
  getInitialURL: () => null,
  subscribe: () => () => undefined,
  getStateFromPath,
  getPathFromState: getAddress,
};

/** Leads every link, address and message to its screen: the one that started the app, and all later ones. */
export function useDeeplinkingConfig() {
  const openAppLink = useOpenOutsideLink();
  const chats = useChatsSheet();
  const client = useApolloClient();
  const [markAsRead] = useMarkAsRead();
  const { user, initializing } = useAuthContext();
  const { link, message } = use(StartContext);

  /** Conversations are marked by their own screen. */
  const markRead = ({ id, chatId }: PushMessage['data']) => {
    if (id && !chatId)
      setTimeout(() => markAsRead({ variables: { input: { id } } }).catch(() => undefined), 500);
  };

  const onOpened = useEffectEvent((opened: PushMessage) => {
    track('OPEN_PUSH_NOTIFICATION');
    markRead(opened.data);
    void clearNotificationsForThreadId(opened.data.threadId);
  });

  const openMessage = useEffectEvent((opened: PushMessage) => {
    onOpened(opened);
    const target = getDeeplinkForMessage(opened.data);
    if (target) openAppLink(target);
  });

  const receiveMessage = useEffectEvent(({ title, body, data }: PushMessage) => {
    // It is for whoever has signed out.
    if (!user && !initializing) return;
    if (data.id && !data.chatId) void refreshInbox(client);
    if (isFromBlocked(getBlockedUserIds(store.getState()), data.subjectId, data.packageId)) return;
    if (chats.isOpenRef.current && data.chatId) return;
    // Closed, the sheet hears of no message, and its count stands on the home screen.
    if (data.chatId) void refreshChats(client);
    const onPress = () => {
      const target = getDeeplinkForMessage(data);
      if (!target) return;
      markRead(data);
      openAppLink(target);
    };
    showInAppNotification({ title, message: body ?? 'You have new unread notifications', onPress });
  });

  const openAddress = useEffectEvent(openAppLink);

  useEffect(() => {
    if (message) onOpened(message);
  }, [message]);

  useEffect(() => {
    const ends = [
      onAddress((address) => openAddress(address)),
      onMessageOpened((opened) => openMessage(opened)),
      onMessage((received) => receiveMessage(received)),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);

  return {
    linking,
    initialState: link ? getStateFromPath(getLinkPath(link)) : undefined,
  };
}
