import type { ChatParticipant } from './types';

/** Who wrote a message that is quoted. Its author may have left the conversation since. */
export function getQuotedName(participants: readonly ChatParticipant[], senderId: string): string {
  const sender = participants.find(({ id }) => id === senderId);
  return sender?.isMe ? 'You' : sender?.name || 'Unknown';
}

const LENGTH = 60;

export function getQuotedText(message: string): string {
  const characters = [...message];
  if (characters.length > LENGTH) return `${characters.slice(0, LENGTH).join('')}...`;
  return message || 'Photo';
}
