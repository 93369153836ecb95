import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { liveOf } from '@/api/chat';
import { TypingDocument, type TypingUpdateSubscription, useTypingUpdateSubscription } from '@/api/operations';

type TypingUpdate = TypingUpdateSubscription['typingUpdate'];

/** Somebody counts as typing for so long after their last report. */
const TYPING_FOR_MS = 5000;
/** Who goes on typing reports again before that. */
const REPORT_EVERY_MS = 4000;
/** A report may arrive behind the message that was being typed: it is ignored for so long after the message. */
const LATE_REPORT_MS = 1000;

const keyOf = (chatId: string, userId: string) => `${chatId} ${userId}`;

/** Who is typing in the conversations, in the order in which they began. */
export function useTypingSubscription(chatIds: readonly string[]): readonly TypingUpdate[] {
  const client = useApolloClient();
  const [typing, setTyping] = useState<readonly TypingUpdate[]>([]);
  const expiries = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  const sentAt = useRef(new Map<string, number>());

  const drop = (key: string) => {
    clearTimeout(expiries.current.get(key));
    expiries.current.delete(key);
    setTyping((all) => all.filter(({ chatId, sender }) => keyOf(chatId, sender.id) !== key));
  };

  useTypingUpdateSubscription({
    variables: { input: { chatIds: [...chatIds] } },
    skip: chatIds.length === 0,
    onData({ data: { data } }) {
      if (!data?.typingUpdate) return;
      const { chatId, sender } = data.typingUpdate;
      const key = keyOf(chatId, sender.id);
      if (Date.now() - (sentAt.current.get(key) ?? 0) < LATE_REPORT_MS) return;
      clearTimeout(expiries.current.get(key));
      expiries.current.set(key, setTimeout(drop, TYPING_FOR_MS, key));
      setTyping((all) =>
        all.some((each) => keyOf(each.chatId, each.sender.id) === key) ? all : [...all, data.typingUpdate],
      );
    },
  });

  const onMessage = useEffectEvent((chatId: string, senderId: string) => {
    if (!chatIds.includes(chatId)) return;
    const key = keyOf(chatId, senderId);
    sentAt.current.set(key, Date.now());
    drop(key);
  });
  useEffect(() => {
    const timers = expiries.current;
    const unlisten = liveOf(client).hear((update) => {
      if (update.__typename === 'NewMessageUpdate') onMessage(update.chatId, update.newMessage.senderId);
    });
    return () => {
      unlisten();
      for (const timer of timers.values()) clearTimeout(timer);
    };
  }, [client]);

  return typing.filter(({ chatId }) => chatIds.includes(chatId));
}

/** Tells the others, again and again, as long as the player types. */
export function useTypingReporter(chatId: string | undefined) {
  const client = useApolloClient();
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    if (!isTyping || !chatId) return;
    const report = () =>
      void client
        .mutate({ mutation: TypingDocument, variables: { input: { chatId } }, fetchPolicy: 'no-cache' })
        .catch(() => undefined);
    report();
    const timer = setInterval(report, REPORT_EVERY_MS);
    return () => clearInterval(timer);
  }, [client, chatId, isTyping]);
  return { setIsTyping };
}
