import { useApolloClient } from '@apollo/client/react';
import { useStore } from 'react-redux';
import { type Attempt, getNextTime, type MessageContent, outboxOf, readMessage } from '@/api/chat';
import {
  GetProfileDocument,
  type MessageFragmentFragment as Message,
  type SendMessageInput,
} from '@/api/operations';
import { sendChanges } from '@/api/sync';
import { sources } from '@/domain/sources';
import { getHandById } from '@/state/hands';
import { getPackageById } from '@/state/packages';
import type { RootState } from '@/state/types';
import { convertHandToHandBlurb, convertPackageToBlurb } from '../cards/blurbs';
import { PENDING } from './items';

function quote(message: Message | null): Message['repliedToMessage'] {
  if (!message) return null;
  const { seenByUserIds, edited, likes, repliedToMessage, ...quoted } = message;
  return { ...quoted, __typename: 'RepliedToMessage' };
}

/**
 * Sends a message, which stands in its conversation at once. Fails when it didn't arrive. Where there is no
 * conversation with a person yet, `chatId` is the person's, and `open` begins one.
 */
export function useSendMessage() {
  const client = useApolloClient();
  const store = useStore<RootState>();

  function preview({ text, imgUris, imgAspectRatios, replyToMessageId, ...cards }: MessageContent): Message {
    const state = store.getState();
    const hand = cards.handId ? getHandById(state, cards.handId) : undefined;
    const stakingPackage = cards.stakingPackageId ? getPackageById(state, cards.stakingPackageId) : undefined;
    const { cache } = client;
    const profile = cache.readQuery({ query: GetProfileDocument })?.profile;
    return {
      __typename: 'Message',
      id: `${PENDING}${sources.newId()}`,
      senderId: profile?.id ?? '',
      text,
      seenByUserIds: [],
      imgUris: imgUris ?? [],
      imgAspectRatios: imgAspectRatios ?? [],
      sentAt: getNextTime(cache),
      likes: [],
      repliedToMessage: replyToMessageId ? quote(readMessage(cache, replyToMessageId)) : null,
      edited: false,
      handBlurb: hand ? convertHandToHandBlurb(hand) : null,
      stakingPackageBlurb: stakingPackage && profile ? convertPackageToBlurb(stakingPackage, profile) : null,
      actionButton: null,
    };
  }

  return (
    { chatId, ...content }: SendMessageInput,
    open = () => Promise.resolve(chatId),
    onTry?: (attempt: Attempt) => void,
  ): Promise<void> =>
    outboxOf(client).send({
      onTry,
      place: chatId,
      content,
      message: preview(content),
      open,
      // A hand or package may be a moment old. An older one doesn't need it, so the server has the last word.
      prepare: async () => {
        if (content.handId || content.stakingPackageId) await sendChanges().catch(() => undefined);
      },
    });
}
