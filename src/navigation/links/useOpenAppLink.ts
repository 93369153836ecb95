import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { useChatsSheet } from '../chatsSheet';
import { getDeeplinkForURL, getLinkPath } from './addresses';
import { announceLink } from './beforeLink';
import { readPath, readSegments } from './paths';

/** Whom a link to the chats is about; an empty text for their list, nothing for any other link. */
export function readChatsLink(path: string): string | undefined {
  const [first, ...target] = readSegments(path) ?? [];
  return first === 'chats' ? target.join('/') : undefined;
}

/** Whether a link leads there, and not the screen that is in front. */
export const isLink = (action: NavigationAction): boolean => 'isLink' in action;

/** Opens what a link, a link's path or an address of the web leads to. One that leads nowhere changes nothing. */
export function useOpenAppLink(): (link: string) => void {
  const chats = useChatsSheet();
  return (link) => {
    const path = getLinkPath(getDeeplinkForURL(link));
    const chat = readChatsLink(path);
    if (chat === undefined) {
      if (chats.isOpenRef.current) chats.close();
      const target = readPath(path);
      if (!target) return;
      const { name, params, pop } = target;
      const action = { ...CommonActions.navigate(name, params, { pop }), isLink: true };
      const main = chats.mainNavigationRef.current;
      const before = main?.getRootState();
      main?.dispatch(action);
      // A form may hold it, and stays as it is until the player has answered.
      if (main?.getRootState() !== before) announceLink();
      return;
    }
    if (!chats.isOpenRef.current) chats.open();
    if (chat) chats.chatNavigationRef.current?.navigate('ChatConversation', { target: chat });
    else chats.chatNavigationRef.current?.resetRoot({ routes: [{ name: 'ChatConversationList' }] });
  };
}
