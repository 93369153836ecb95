/*
 * Puts together one message of a conversation: a date label if asked for, the images, the bubble
 * and, once needed, the modal for reactions. From the participants and the neighbouring messages
 * it works out whose message it is, where it stands in a run and how far it has got, and passes
 * that down. Replying is offered through the swipe and the bubble alike, while a reaction starts
 * in the bubble and opens the modal here.
 */
import { memo, useState } from 'react';
import { useI18n } from '@/state/useI18n';
import { MessageReactionModal } from '../reactions/MessageReactionModal';
import type { ChatMessageItem, ChatParticipant } from '../types';
import { DateLabel } from './DateLabel';
import { InMessageImageVisual } from './InMessageImageVisual';
import { MessageBubble, REACTIONS_HEIGHT } from './MessageBubble';
import { MessageRow } from './MessageRow';
import { SwipeableMessage } from './SwipeableMessage';

interface ConversationMessageProps {
  message: ChatMessageItem;
  /**
   * Compared by identity in memo: a new array with the same people in it redraws every message.
   */
  participants: readonly ChatParticipant[];
  /** The next older entry of the list. */
  messageBeforeIsSameSender: boolean;
  /** The next newer entry of the list. */
  messageAfterIsSameSender: boolean;
  showDateLabel: boolean;
  onReply?: (message: ChatMessageItem) => void;
  onEdit?: (message: ChatMessageItem) => void;
}

/** One message of a conversation. Thousands stand in a list: it is drawn anew only when something about it changes. */
export const ConversationMessage = memo(function ConversationMessage({
  message,
  participants,
  messageBeforeIsSameSender,
  messageAfterIsSameSender,
  showDateLabel,
  onReply,
  onEdit,
}: ConversationMessageProps) {
  useI18n();
  // Not a flag: a row that is used again would open the reactions of another message.
  const [reactingTo, setReactingTo] = useState<string>();
  // `key` identifies the row and the message being reacted to, while `id` is what the modal gets
  // as the message's id.
  const { id, key, imgUris, likes } = message;

  // Somebody who has left is no longer found. Their message then counts as another's and has
  // neither name nor avatar address.
  const sender = participants.find(({ id }) => id === message.senderId);
  const isMine = sender?.isMe === true;
  const isGroup = participants.length > 2;
  const isDelivered = message.status !== 'pending';
  // The player's own id among those who saw it doesn't count, nor do ids of people who have left.
  // In a group a single other reader is enough.
  const isRead = isMine && participants.some(({ id, isMe }) => !isMe && message.seenByUserIds.includes(id));
  // A message of images alone has no bubble, and so no room is kept for reactions below it even if
  // it has likes.
  const hasBubble = message.message || message.handBlurb || message.stakingPackageBlurb;
  // Undefined for own messages, which switches off replying in both the swipe and the bubble.
  const reply = !isMine && onReply ? () => onReply(message) : undefined;
  // If Bob sends three messages in a row, his name stands at the first and his avatar at the
  // third, which alone is the last of the run. The modal isn't mounted before the first reaction;
  // closing sets an empty string instead of undefined, so it stays mounted and merely becomes
  // invisible.
  return (
    <>
      {showDateLabel && <DateLabel date={message.sentAt} />}
      <SwipeableMessage onReply={reply}>
        <MessageRow
          id={key}
          isGroup={isGroup}
          isApart={isMine && !messageBeforeIsSameSender}
          avatar={isMine || messageAfterIsSameSender ? undefined : { url: sender?.avatarUrl }}
          name={isMine || messageBeforeIsSameSender ? undefined : sender?.name}
          raisedBy={hasBubble && likes.length ? REACTIONS_HEIGHT : 0}
        >
          {imgUris.length > 0 && (
            <InMessageImageVisual
              messageId={key}
              imgUris={imgUris}
              imgAspectRatios={message.imgAspectRatios}
              alignment={isMine ? 'flex-end' : 'flex-start'}
              showCheckmark={isMine}
              isDelivered={isDelivered}
              isRead={isRead}
            />
          )}
          {hasBubble && (
            <MessageBubble
              message={message}
              participants={participants}
              side={isMine ? 'me' : 'other'}
              isLastOfRun={!messageAfterIsSameSender}
              isDelivered={isDelivered}
              isRead={isRead}
              onEdit={onEdit}
              onReply={reply}
              onReact={() => setReactingTo(key)}
            />
          )}
        </MessageRow>
      </SwipeableMessage>
      {reactingTo !== undefined && (
        <MessageReactionModal
          visible={reactingTo === key}
          onClose={() => setReactingTo('')}
          messageId={id}
          likes={likes}
          participants={participants}
          currentUserId={participants.find(({ isMe }) => isMe)?.id}
        />
      )}
    </>
  );
});
