import { getMessageBlurb } from '@/domain/text/messageBlurb';
import type { ChatMessageItem, ChatParticipant } from './types';

/** Who wrote a message that is quoted. Its author may have left the conversation since. */
export function getQuotedName(participants: readonly ChatParticipant[], senderId: string): string {
  const sender = participants.find(({ id }) => id === senderId);
  return sender?.isMe ? 'You' : sender?.name || 'Unknown';
}

/** Who says what, for readers. */
export function describeMessage(participants: readonly ChatParticipant[], item: ChatMessageItem): string {
  const { senderId, message, imgUris, handBlurb, stakingPackageBlurb } = item;
  const plain = message.replaceAll('**', '');
  const text = plain.trim() ? plain : message;
  const cards = { handId: handBlurb?.id, stakingPackageId: stakingPackageBlurb?.id };
  return `${getQuotedName(participants, senderId)}: ${getMessageBlurb({ text, imgUris, ...cards })}`;
}

const MOST_CHARACTERS = 60;

export function getQuotedText(message: string): string {
  const characters = [...message];
  if (characters.length > MOST_CHARACTERS) return `${characters.slice(0, MOST_CHARACTERS).join('')}...`;
  return message || 'Photo';
}
