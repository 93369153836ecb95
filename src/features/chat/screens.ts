import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/chat';

export const screens: ScreensOf<keyof typeof routes> = {
  ChatConversationList: later,
  ChatArchivedConversations: later,
  ChatConversation: later,
  EditChatMembers: later,
  ViewChatMembers: later,
  PickStakingPackageForChatScreen: later,
  CreateChat: later,
  SelectUsersForChat: later,
  CreateGroupChat: later,

  ShareToChatScreen: later,
  ChatSettings: later,
};
