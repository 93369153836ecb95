import { CommonActions } from '@react-navigation/native';
import { useChatsSheet } from '../chatsSheet';
import { getDeeplinkForURL, getLinkPath } from './addresses';
import { closeSheets, followLink, leavePage } from './leavePage';
import { readPath, readSegments } from './paths';

/** Whom a link to the chats is about; an empty text for their list, nothing for any other link. */
export function readChatsLink(path: string): string | undefined {
  const [first, ...target] = readSegments(path) ?? [];
  return first === 'chats' ? target.join('/') : undefined;
}

/** Opens what a link, a link's path or an address of the web leads to. One that leads nowhere changes nothing. */
export function useOpenAppLink(): (link: string) => void {
  const { open, close, isOpenRef, mainNavigationRef, chatNavigationRef } = useChatsSheet();
  return (link) => {
    const path = getLinkPath(getDeeplinkForURL(link));
    const chat = readChatsLink(path);
    if (chat === undefined) {
      if (isOpenRef.current) {
        close();
        closeSheets(chatNavigationRef.current);
      }
      const target = readPath(path);
      const main = mainNavigationRef.current;
      if (!target || !main) return;
      followLink(main, CommonActions.navigate(target.name, target.params, { pop: target.pop }));
      return;
    }
    if (!isOpenRef.current) open();
    const chats = chatNavigationRef.current;
    if (!chats) return;
    leavePage(chats, () => {
      if (chat) chats.navigate('ChatConversation', { target: chat });
      else chats.resetRoot({ routes: [{ name: 'ChatConversationList' }] });
    });
  };
}
