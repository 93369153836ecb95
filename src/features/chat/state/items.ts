import type { outboxOf } from '@/api/chat';
import type { MessageFragmentFragment as Message } from '@/api/operations';
import { memoizeByIdentity } from '@/domain/memo';
import type { ChatMessageItem } from '../types';

/** Begins the id of a message that isn't on the server yet. */
export const PENDING = 'optimistic-';

function toItem(message: Message, key = message.id): ChatMessageItem {
  const { repliedToMessage: replied } = message;
  return {
    type: 'message',
    id: message.id,
    key,
    senderId: message.senderId,
    message: message.text ?? '',
    imgUris: message.imgUris ?? [],
    imgAspectRatios: message.imgAspectRatios ?? [],
    seenByUserIds: message.seenByUserIds,
    sentAt: new Date(message.sentAt),
    status: message.id.startsWith(PENDING) ? 'pending' : undefined,
    edited: message.edited ?? false,
    likes: message.likes ?? [],
    repliedToMessage: replied
      ? {
          id: replied.id,
          senderId: replied.senderId,
          message: replied.text ?? '',
          imgUris: replied.imgUris ?? [],
          actionButton: replied.actionButton ?? undefined,
        }
      : undefined,
    handBlurb: message.handBlurb,
    stakingPackageBlurb: message.stakingPackageBlurb,
    actionButton: message.actionButton ?? undefined,
  };
}

/** An unchanged message stays the same item, so that its row isn't drawn again. */
export const getItemsOf = memoizeByIdentity((outbox: ReturnType<typeof outboxOf>) =>
  memoizeByIdentity((message: Message) => toItem(message, outbox.getPendingId(message.id))),
);
