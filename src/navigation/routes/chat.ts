import type {
  BasicChatFragmentFragment as BasicChat,
  ChatFragmentFragment as Chat,
  SendMessageInput,
  UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import type { StakingPackage } from '@/domain/staking/types';
import { above, within } from './stacks';

/** What a conversation is opened with: its id, what is known of it, or the person to talk to. */
export type ChatTarget = string | BasicChat | Chat | UserSearchResult;

/** The conversation with each person whom the player has opened one with. */
const chatIds = new Map<string, string>();
/** From now on a link to the conversation leads to the screen that was opened with the person, and back. */
export const noteChatWith = (personId: string, chatId: string) => void chatIds.set(personId, chatId);

function getChatKey(target: ChatTarget): string {
  const id = typeof target === 'string' ? target : target.id;
  return chatIds.get(id) ?? id;
}

const page = within('ChatStack');
const step = within('CreateChatStack');

export const routes = {
  ChatConversationList: page(),
  ChatArchivedConversations: page(),
  ChatConversation: page<{ target: ChatTarget }>({ keyedBy: ({ target }) => getChatKey(target) }),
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
