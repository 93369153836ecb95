import type {
  ChatFragmentFragment as Chat,
  UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import { none } from '@/domain/lists';
import { DEFAULT_AVATAR } from '@/ui/avatar';
import type { ChatParticipant, ChatTarget } from '../types';

export const getPerson = (target: ChatTarget): UserSearchResult | undefined =>
  typeof target === 'object' && target.__typename === 'UserSearchResult' ? target : undefined;
const getRecord = (target: ChatTarget) =>
  typeof target === 'object' && target.__typename !== 'UserSearchResult' ? target : undefined;
export const getWholeChat = (target: ChatTarget): Chat | undefined => {
  const record = getRecord(target);
  return record?.__typename === 'Chat' ? record : undefined;
};

export function getChatAvatars(target: ChatTarget): readonly string[] {
  const person = getPerson(target);
  if (person) return person.avatarUrl ? [person.avatarUrl] : none;
  return getRecord(target)?.avatarUrls ?? none;
}

export const getChatTitle = (target: ChatTarget): string =>
  getRecord(target)?.title || getPerson(target)?.name || 'Chat';

export function getChatSubtitle(target: ChatTarget): string {
  if (typeof target === 'string') return 'Loading...';
  return getPerson(target) ? 'Chat' : (getRecord(target)?.subtitle ?? '');
}

/** A conversation that is being begun has its two already: the first words stand there at once. */
const getPair = (person: UserSearchResult | undefined, myUserId: string | undefined) =>
  person && myUserId ? [person, { id: myUserId, avatarUrl: null, name: null }] : undefined;

export const getParticipants = (
  target: ChatTarget,
  { myUserId }: { myUserId?: string },
): readonly ChatParticipant[] =>
  (getWholeChat(target)?.participants ?? getPair(getPerson(target), myUserId))?.map(
    ({ id, avatarUrl, name }) => ({
      id,
      avatarUrl: avatarUrl || DEFAULT_AVATAR,
      name: name ?? '',
      isMe: id === myUserId,
    }),
  ) ?? none;
