import type { ApolloClient } from '@apollo/client';
import { memoizeByIdentity } from '../../domain/memo.ts';
import { changesOf } from '../cacheChanges.ts';
import { type MessageFragmentFragment as Message, MessagesDocument } from '../operations.ts';
import { noteReader, readToldUntil } from './records.ts';

export const DEFAULT_MESSAGES_LIMIT = 30;
/** So many are fetched at once after a time away. Whoever missed more finds the others by scrolling up. */
const MOST_MISSED = 1000;
/** The server answers no larger ones. */
const LARGE_PAGE = 100;

const ask = async (
  client: ApolloClient,
  input: { chatId: string; limit: number; beforeTimestamp?: number },
) => {
  const { data } = await client.query({
    query: MessagesDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
    // An answer that is on its way already may be older than what this one is asked for.
    context: { queryDeduplication: false },
  });
  return data!.messages as Message[];
};

interface Page {
  limit: number;
  beforeTimestamp?: number;
}

const write = (client: ApolloClient, chatId: string, page: Page, messages: Message[]) =>
  client.cache.writeQuery({
    query: MessagesDocument,
    variables: { input: { chatId, ...page } },
    data: { messages },
  });

/** The last request for each conversation that was answered. */
const answeredOf = memoizeByIdentity((_: ApolloClient) => new Map<string, number>());
let lastRequest = 0;

/**
 * Brings a conversation up to date, and answers from when on. Further pages close the gap to what is held, so that a
 * reader further up stays there. Who has just opened it sees the newest messages sooner without them.
 */
export async function loadNewest(client: ApolloClient, chatId: string, isOpening = false): Promise<number> {
  const { cache } = client;
  const request = ++lastRequest;
  const answered = answeredOf(client);
  const end = changesOf(cache).begin();
  try {
    const messages = await ask(client, { chatId, limit: DEFAULT_MESSAGES_LIMIT });
    let isWhole = messages.length < DEFAULT_MESSAGES_LIMIT;
    const toldUntil = readToldUntil(cache, chatId) ?? Number.POSITIVE_INFINITY;
    while (!isOpening && !isWhole && messages.at(-1)!.sentAt > toldUntil && messages.length < MOST_MISSED) {
      const beforeTimestamp = messages.at(-1)!.sentAt;
      const page = await ask(client, { chatId, limit: LARGE_PAGE, beforeTimestamp });
      messages.push(...page);
      isWhole = page.length < LARGE_PAGE;
    }
    const from = messages.at(-1)?.sentAt ?? 0;
    // A later request may have been answered sooner.
    if ((answered.get(chatId) ?? 0) > request) return from;
    answered.set(chatId, request);
    cache.batch({
      optimistic: false,
      update() {
        write(client, chatId, { limit: messages.length + Number(isWhole) }, messages);
        // Whoever has seen one of them has seen all before it, also those that are held further back.
        const read = new Map<string, number>();
        for (const { seenByUserIds, sentAt } of messages)
          for (const id of seenByUserIds) if (!read.has(id)) read.set(id, sentAt);
        for (const [id, until] of read) noteReader(cache, chatId, id, until);
      },
    });
    return from;
  } finally {
    end();
  }
}

/**
 * Brings the messages before a time up to date, of which some may be held, and answers from when on; nothing where
 * there are none.
 */
export async function loadBefore(
  client: ApolloClient,
  chatId: string,
  beforeTimestamp: number,
  limit = DEFAULT_MESSAGES_LIMIT,
): Promise<number | undefined> {
  const end = changesOf(client.cache).begin();
  try {
    const messages: Message[] = [];
    let page: Message[];
    do {
      page = await ask(client, {
        chatId,
        limit: Math.min(limit - messages.length, LARGE_PAGE),
        beforeTimestamp: messages.at(-1)?.sentAt ?? beforeTimestamp,
      });
      messages.push(...page);
    } while (page.length === LARGE_PAGE && messages.length < limit);
    write(client, chatId, { limit, beforeTimestamp }, messages);
    return messages.at(-1)?.sentAt;
  } finally {
    end();
  }
}
