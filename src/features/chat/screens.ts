import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/chat';
import { ChatConversationScreen } from './conversation/ChatConversationScreen';
import { ChatSettingsScreen } from './conversation/ChatSettingsScreen';
import { ChatArchivedConversationsScreen } from './list/ChatArchivedConversationsScreen';
import { ChatConversationListScreen } from './list/ChatConversationListScreen';
import { CreateChatScreen } from './people/CreateChatScreen';
import { CreateGroupChatScreen } from './people/CreateGroupChatScreen';
import { EditChatMembersScreen } from './people/EditChatMembersScreen';
import { SelectUsersForChatScreen } from './people/SelectUsersForChatScreen';
import { ViewChatMembersScreen } from './people/ViewChatMembersScreen';
import { PickStakingPackageForChatScreen } from './share/PickStakingPackageForChatScreen';
import { ShareToChatScreen } from './share/ShareToChatScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  ChatConversationList: () => ChatConversationListScreen,
  ChatArchivedConversations: () => ChatArchivedConversationsScreen,
  ChatConversation: () => ChatConversationScreen,
  EditChatMembers: () => EditChatMembersScreen,
  ViewChatMembers: () => ViewChatMembersScreen,
  PickStakingPackageForChatScreen: () => PickStakingPackageForChatScreen,
  CreateChat: () => CreateChatScreen,
  SelectUsersForChat: () => SelectUsersForChatScreen,
  CreateGroupChat: () => CreateGroupChatScreen,

  ShareToChatScreen: () => ShareToChatScreen,
  ChatSettings: () => ChatSettingsScreen,
};
