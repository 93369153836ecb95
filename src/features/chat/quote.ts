import { getMessageBlurb } from '@/domain/text/messageBlurb';
import type { ChatMessageItem, ChatParticipant } from './types';

/** Who wrote a message that is quoted. Its author may have left the conversation since. */
export function getQuotedName(participants: readonly ChatParticipant[], senderId: string): string {
  const sender = participants.find(({ id }) => id === senderId);
  return sender?.isMe ? 'You' : sender?.name || 'Unknown';
}

const withoutMarks = (text: string) => text.replaceAll('**', '');
/** Marks for bold around nothing are the text itself. */
export const hasOnlyMarks = (text: string): boolean => withoutMarks(text).trim() === '';

/** Who says what, for readers. */
export function describeMessage(participants: readonly ChatParticipant[], item: ChatMessageItem): string {
  const { senderId, message, imgUris, handBlurb, stakingPackageBlurb } = item;
  const text = hasOnlyMarks(message) ? message : withoutMarks(message);
  const cards = { handId: handBlurb?.id, stakingPackageId: stakingPackageBlurb?.id };
  return `${getQuotedName(participants, senderId)}: ${getMessageBlurb({ text, imgUris, ...cards })}`;
}

const MOST_CHARACTERS = 60;

export function getQuotedText(message: string): string {
  const characters = [...message];
  if (characters.length > MOST_CHARACTERS) return `${characters.slice(0, MOST_CHARACTERS).join('')}...`;
  return message || 'Photo';
}
