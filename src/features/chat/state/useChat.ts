import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAuthContext } from '@/api/auth';
import { liveOf, openChatWith } from '@/api/chat';
import { type ChatFragmentFragment as Chat, ChatDocument, useChatQuery } from '@/api/operations';
import { useChatsSheet } from '@/navigation';
import { noteChatWith } from '@/navigation/chatKeys';
import { getChatId } from '@/navigation/routes/chat';
import { log } from '@/platform/log';
import type { ChatTarget } from '../types';
import { getPerson, getWholeChat } from './target';

const RETRY_AFTER_MS = 5000;
/** How soon an open group shows a new name, or that the player was removed from it. */
const REFRESH_GROUP_EVERY_MS = 10_000;

/** Finds what is to be opened. The conversation with a person is begun if there is none. */
export function useChat(target: ChatTarget) {
  const client = useApolloClient();
  const { user } = useAuthContext();
  const person = getPerson(target);
  const [begun, setBegun] = useState<{ personId: string; chat: Chat }>();
  const [isOpening, setIsOpening] = useState(Boolean(person));
  const own = person ? (begun?.personId === person.id ? begun.chat : undefined) : getWholeChat(target);
  const id = person ? own?.id : getChatId(target);
  const query = useChatQuery({ variables: { input: { id: id ?? '' } }, skip: !id || !user });

  const opening = useRef<{ personId: string; id: Promise<string> }>(undefined);
  async function begin(personId: string): Promise<string> {
    setIsOpening(true);
    try {
      const chat = await openChatWith(client, personId);
      noteChatWith(personId, chat.id);
      setBegun({ personId, chat });
      return chat.id;
    } catch (error) {
      opening.current = undefined;
      throw error;
    } finally {
      setIsOpening(false);
    }
  }

  /** Answers the conversation's id, once there is one. A failed attempt to begin it is made anew. */
  function open(): Promise<string> {
    if (!person) return Promise.resolve(getChatId(target));
    if (opening.current?.personId !== person.id)
      opening.current = { personId: person.id, id: begin(person.id) };
    return opening.current.id;
  }

  /** Never fails. */
  async function refresh(): Promise<void> {
    if (!user) return;
    try {
      await (id ? query.refetch() : open());
    } catch (error) {
      log.info('The conversation could not be opened', error);
    }
  }

  const bringUpToDate = useEffectEvent(() => void refresh());
  const personId = person?.id;
  const uid = user?.uid;
  useEffect(() => {
    if (personId && uid) bringUpToDate();
    return liveOf(client).onMissed((isQuiet) => !isQuiet && bringUpToDate());
  }, [client, personId, uid]);

  const chat: Chat | undefined = query.data?.chat ?? own;
  const loading = query.loading || (isOpening && !own);

  // Without its members none of its messages can be drawn. The connection may be back unnoticed.
  const hasFailed = Boolean(uid) && !chat && !loading && Boolean(query.error || person);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => bringUpToDate(), RETRY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasFailed]);

  // The members and the name of a group change without an event.
  const { isOpen } = useChatsSheet();
  const groupId = isOpen && chat?.isGroup ? chat.id : undefined;
  useEffect(() => {
    if (!groupId) return;
    const look = () =>
      void client
        .query({
          query: ChatDocument,
          variables: { input: { id: groupId } },
          fetchPolicy: 'network-only',
        })
        .catch(() => undefined);
    const timer = setInterval(look, REFRESH_GROUP_EVERY_MS);
    return () => clearInterval(timer);
  }, [client, groupId]);

  /** There is none, or none any more, for this player. */
  const isGone = !query.loading && !query.error && query.data?.chat === null;
  return { chat, isGone, loading, open, refresh };
}
