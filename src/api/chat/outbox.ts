import { type ApolloClient, CombinedGraphQLErrors } from '@apollo/client';
import { memoizeByIdentity } from '../../domain/memo.ts';
import { changesOf } from '../cacheChanges.ts';
import { type MessageFragmentFragment as Message, SendMessageDocument } from '../operations.ts';
import { liveOf } from './live.ts';
import { loadBefore, loadNewest } from './pages.ts';
import {
  contentOf,
  getOwnId,
  type MessageContent,
  readLastTime,
  readMessage,
  readMessages,
  showAsNewest,
  updateCacheForNewMessage,
} from './records.ts';

/** A message that isn't on the server yet, as far as this device knows. It stands before all others. */
interface PendingMessage {
  /** The conversation, or the person to talk to while there is none with them. */
  place: string;
  chatId?: string;
  /** How it is drawn meanwhile. */
  message: Message;
  /** What the server made of it. It may not be in the list yet. */
  sentId?: string;
}

interface Order {
  place: string;
  content: MessageContent;
  message: Message;
  /** Finds or begins the conversation. */
  open: () => Promise<string>;
  /** Tells the server what it has to know first. */
  prepare?: () => Promise<void>;
  /** Hears of the request before it goes out: the app may be closed before the answer comes. */
  onTry?: (attempt: Attempt) => void;
}

/** A request of which it isn't known whether it arrived. */
export interface Attempt {
  chatId: string;
  content: MessageContent;
  /** The time of the newest message that was known before. */
  after: number;
  pendingId: string;
}

/** A message that may have arrived, though nothing tells so yet. */
export class InDoubt extends Error {
  readonly attempt: Attempt;
  constructor(attempt: Attempt, cause: unknown) {
    super('The message may not have arrived.', { cause });
    this.attempt = attempt;
  }
}

/** How long a sender waits to learn that only the answer was lost. */
const LOOK_FOR_MS = 5000;
/**
 * How long a message's pending row stays once it has arrived: lists draw the message that takes its place a moment
 * after the cache has it.
 */
const PENDING_STAYS_MS = 1000;

const describe = ({ text, imgUris, replyToMessageId, handId, stakingPackageId }: MessageContent) =>
  JSON.stringify([text, imgUris ?? [], replyToMessageId ?? '', handId ?? '', stakingPackageId ?? '']);
const isSameContent = (one: MessageContent, other: MessageContent) => describe(one) === describe(other);

/** Sends messages in the order in which they were written, each once. */
function createOutbox(client: ApolloClient) {
  const { cache } = client;
  const changes = changesOf(cache);
  let pending: readonly PendingMessage[] = [];
  const listeners = new Set<() => void>();
  const queues = new Map<string, Promise<unknown>>();
  /** The id of the pending message by that of the server's, and the other way round. */
  const pendingIds = new Map<string, string>();
  const sentIds = new Map<string, string>();
  let underway: Attempt[] = [];
  let doubtful: Attempt[] = [];
  /** Another object after each sign-out. */
  let account = {};

  function setPending(next: readonly PendingMessage[]) {
    pending = next;
    for (const listener of listeners) listener();
  }
  const update = (id: string, fields: Partial<PendingMessage>) =>
    setPending(pending.map((each) => (each.message.id === id ? { ...each, ...fields } : each)));
  const remove = (id: string) => setPending(pending.filter(({ message }) => message.id !== id));

  function settle({ chatId, pendingId }: Attempt, newMessage: Message) {
    pendingIds.set(newMessage.id, pendingId);
    sentIds.set(pendingId, newMessage.id);
    changes.make((root) =>
      updateCacheForNewMessage({ chatId, newMessage, cache: root, incrementUnreadCount: false }),
    );
    update(pendingId, { sentId: newMessage.id });
    setTimeout(remove, PENDING_STAYS_MS, pendingId);
  }

  const isArrived = ({ pendingId }: Attempt) => sentIds.has(pendingId);
  const getSentId = (id: string) => sentIds.get(id) ?? id;

  /** Answers whether the server has the message after all, from this attempt or from an earlier one. */
  async function look(attempt: Attempt, earlier?: Attempt): Promise<boolean> {
    await loadNewest(client, attempt.chatId);
    // The newest page may not reach back to the attempt.
    let from = readMessages(cache, attempt.chatId).at(-1)?.sentAt;
    while (from && from > attempt.after) from = await loadBefore(client, attempt.chatId, from);
    const ownId = getOwnId(cache);
    const messages = readMessages(cache, attempt.chatId, attempt.after);
    // "Yes", an answer, "Yes" are two messages: what stands behind an answer is not the lost one, sent once more.
    const answer = earlier ? messages.findIndex(({ senderId }) => senderId !== ownId) : -1;
    const found = messages
      .slice(0, answer < 0 ? undefined : answer)
      .filter(({ id, senderId }) => {
        // A message that is known to come from another attempt doesn't count.
        const pendingId = pendingIds.get(id);
        return senderId === ownId && (!pendingId || pendingId === earlier?.pendingId);
      })
      .map(({ id }) => readMessage(cache, id)!)
      .findLast((message) => isSameContent(contentOf(message), attempt.content));
    if (found) settle(attempt, found);
    return isArrived(attempt);
  }

  /** When the server doesn't answer in time, the message counts as not arrived, and its text goes back to the input. */
  const lookInTime = (attempt: Attempt) =>
    Promise.race([
      look(attempt).catch(() => false),
      new Promise<false>((done) => setTimeout(done, LOOK_FOR_MS, false)),
    ]);

  async function deliver({ content: written, message, open, prepare, onTry }: Order, hasLeft: () => boolean) {
    const chatId = await open();
    if (hasLeft()) return;
    update(message.id, { chatId });
    const end = changes.propose((layer) => showAsNewest(layer, chatId, message));
    try {
      await prepare?.();
      if (hasLeft()) return;
      // The message that it answers may itself have been on its way, and got its id since.
      const replyToMessageId = written.replyToMessageId && getSentId(written.replyToMessageId);
      const content = { ...written, replyToMessageId };
      // The player may be sending again what got no answer, though it had arrived.
      const earlier = doubtful.find((each) => each.chatId === chatId && isSameContent(each.content, content));
      const after = earlier?.after ?? readLastTime(cache, chatId);
      const attempt = { chatId, content, after, pendingId: message.id };
      onTry?.(attempt);
      const isThere =
        earlier &&
        (await look(attempt, earlier).catch((error) => {
          throw new InDoubt(earlier, error);
        }));
      if (hasLeft()) return;
      doubtful = doubtful.filter((each) => each !== earlier);
      if (!isThere) await request(attempt, hasLeft);
    } finally {
      // Also when it has arrived: the cache has the message itself by now.
      end(false);
    }
  }

  async function request(attempt: Attempt, hasLeft: () => boolean) {
    underway.push(attempt);
    try {
      const { data } = await client.mutate({
        mutation: SendMessageDocument,
        variables: { input: { chatId: attempt.chatId, ...attempt.content } },
        fetchPolicy: 'no-cache',
      });
      if (!hasLeft()) settle(attempt, data!.sendMessage);
    } catch (error) {
      if (hasLeft() || isArrived(attempt)) return;
      if (CombinedGraphQLErrors.is(error)) throw error;
      if ((await lookInTime(attempt)) || hasLeft()) return;
      doubtful.push(attempt);
      throw new InDoubt(attempt, error);
    } finally {
      underway = underway.filter((each) => each !== attempt);
    }
  }

  // The user's other devices write too, and a server may tell the sender of its own message before it answers.
  liveOf(client).hear((event) => {
    if (event.__typename !== 'NewMessageUpdate' || event.newMessage.senderId !== getOwnId(cache)) return;
    const { chatId, newMessage } = event;
    if (pendingIds.has(newMessage.id)) return;
    const attempt = [...underway, ...doubtful].find(
      (each) =>
        !isArrived(each) &&
        each.chatId === chatId &&
        each.after < newMessage.sentAt &&
        isSameContent(each.content, contentOf(newMessage)),
    );
    if (attempt) settle(attempt, newMessage);
  });

  // The connection is back: what is in doubt can be looked for again.
  liveOf(client).onMissed((isQuiet) => {
    if (!isQuiet)
      for (const attempt of doubtful) if (!isArrived(attempt)) look(attempt).catch(() => undefined);
  });

  // What an account has not sent yet must not go out in the next one's name.
  changes.onForget(() => {
    account = {};
    queues.clear();
    doubtful = [];
    setPending([]);
  });

  /**
   * Whether a message that counted as lost has arrived after all. From then on the same words are a new message, not
   * another try.
   */
  function tellArrival(attempt: Attempt): boolean {
    if (!isArrived(attempt)) return false;
    doubtful = doubtful.filter(({ pendingId }) => pendingId !== attempt.pendingId);
    return true;
  }

  return {
    /** Fails when the message didn't arrive. */
    async send(order: Order): Promise<void> {
      const { place, message } = order;
      const sender = account;
      /** Whether the sender has signed out. */
      const hasLeft = () => account !== sender;
      setPending([{ place, message }, ...pending]);
      const turn = Promise.resolve(queues.get(place)).then(() =>
        hasLeft() ? undefined : deliver(order, hasLeft),
      );
      queues.set(
        place,
        turn.catch(() => undefined),
      );
      try {
        await turn;
      } catch (error) {
        remove(message.id);
        if (!hasLeft()) throw error;
      }
    },

    tellArrival,
    /** Looks for it first. It may have been given up before the app was started. */
    async findArrival(attempt: Attempt): Promise<boolean> {
      if (!doubtful.some(({ pendingId }) => pendingId === attempt.pendingId)) doubtful.push(attempt);
      if (!isArrived(attempt)) await lookInTime(attempt);
      return tellArrival(attempt);
    },

    getPending: () => pending,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** What stood for the message before it had its id: it is still the same row. */
    getPendingId: (id: string) => pendingIds.get(id),
    /** A menu may have been opened over a message before it had its id. */
    getSentId,
  };
}

export const outboxOf = memoizeByIdentity(createOutbox);
