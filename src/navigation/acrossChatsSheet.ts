import { CommonActions } from '@react-navigation/native';
import { afterTransition } from './afterTransition';
import { useChatsSheet } from './chatsSheet';
import type { useHomeNavigation } from './hooks';
import { followLink } from './links/leavePage';
import type { ParamsOf } from './routes';

/**
 * From the chats into the app: `leaveChats((navigate) => navigate('PublicHandStack', …))`, and
 * `leaveChats((navigate) => openInTab(navigate, 'PublicProfileScreen', { handle }, 'SocialStack'))` for a tab's page.
 */
export function useLeaveChats() {
  const { close, mainNavigationRef } = useChatsSheet();
  return (open: (navigate: ReturnType<typeof useHomeNavigation>['navigate']) => void): void => {
    close();
    afterTransition(() => {
      const app = mainNavigationRef.current;
      if (!app?.isReady()) return;
      const navigate = (...to: Parameters<typeof CommonActions.navigate>) =>
        followLink(app, CommonActions.navigate(...to));
      open(navigate as typeof app.navigate);
    });
  };
}

/** From the app into a conversation: a person's, or one that is there already. */
export function useOpenConversation() {
  const { open, isOpenRef, chatNavigationRef } = useChatsSheet();
  return (target: ParamsOf<'ChatConversation'>['target']): void => {
    if (!isOpenRef.current) open();
    afterTransition(() => {
      const chats = chatNavigationRef.current;
      if (chats?.isReady()) chats.navigate('ChatConversation', { target });
    });
  };
}
