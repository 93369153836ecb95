import { later, type Screens } from '@/navigation';

export const screens = {
  ChatConversationList: later,
  ChatArchivedConversations: later,
  ChatConversation: later,
  EditChatMembers: later,
  ViewChatMembers: later,
  PickStakingPackageForChatScreen: later,
  ShareToChatScreen: later,
  ChatSettings: later,
} satisfies Screens;
