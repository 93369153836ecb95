import type {
  SendMessageInput,
  UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import type { StakingPackage } from '@/domain/staking/types';
import { above, within } from './stacks';

const page = within('ChatStack');
const step = within('CreateChatStack');

export const routes = {
  ChatConversationList: page(),
  ChatArchivedConversations: page(),
  /** A chat's id, or the person to talk to. */
  ChatConversation: page<{ target: string | UserSearchResult }>(),
  EditChatMembers: page<{ chatId: string; currentMembers: UserSearchResult[]; adminIds: string[] }>(),
  ViewChatMembers: page<{ members: UserSearchResult[]; adminIds: string[] }>(),
  PickStakingPackageForChatScreen: page<{ onSelect: (stakingPackage: StakingPackage) => void }>(),

  CreateChat: step(),
  SelectUsersForChat: step(),
  CreateGroupChat: step<{ participants: UserSearchResult[] }>(),

  ShareToChatScreen: above<{
    messageInput: Omit<SendMessageInput, 'chatId'>;
    title?: string;
    successMessage?: string;
  }>(),
  ChatSettings: above<{ chat: object }>(),
};
