import type {
  BasicChatFragmentFragment as BasicChat,
  ChatFragmentFragment as Chat,
  SendMessageInput,
  UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import type { StakingPackage } from '@/domain/staking/types';
import { getChatKey } from '../chatKeys';
import { above, within } from './stacks';

/** What a conversation is opened with: its id, what is known of it, or the person to talk to. */
export type ChatTarget = string | BasicChat | Chat | UserSearchResult;

/** While there is no conversation with a person, their own id stands for it. */
export const getChatId = (target: ChatTarget): string => (typeof target === 'string' ? target : target.id);

const page = within('ChatStack');
const step = within('CreateChatStack');

export const routes = {
  ChatConversationList: page(),
  ChatArchivedConversations: page(),
  ChatConversation: page<{ target: ChatTarget }>({ keyedBy: ({ target }) => getChatKey(getChatId(target)) }),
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
  ChatSettings: above<{ chat: ChatTarget }>(),
};
