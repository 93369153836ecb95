import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  type ComponentRef,
  type Ref,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  View,
} from 'react-native';
import { toDay } from '@/domain/schedule';
import { Spinner } from '@/ui/icons';
import { dismissOnDrag, useSteadyScroll } from '@/ui/lists';
import { PullToRefresh } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { ConversationMessage } from '../message/ConversationMessage';
import { TypingMessage } from '../message/TypingMessage';
import { describeMessage } from '../quote';
import type { EnrichedChat } from '../state';
import type { ChatMessageItem } from '../types';

type Entry = EnrichedChat['messages'][number];

export interface MessageListHandle {
  scrollToBottom: () => void;
}

interface MessageListProps {
  ref: Ref<MessageListHandle>;
  chat: EnrichedChat;
  /** Both must be the same functions at each render: every message would be drawn anew. */
  onReply: (message: ChatMessageItem) => void;
  onEdit: (message: ChatMessageItem) => void;
}

/** In heights of the list: so near to its top it asks for older messages. */
const ASK_OLDER_WITHIN = 0.9;
/** In heights of the list: from further up it jumps to the bottom instead of scrolling through all that lies between. */
const JUMP_BEYOND = 3;
/** In points: so near to the bottom the player counts as being there. */
const AT_BOTTOM_WITHIN = 20;
/** After a jump to the bottom the last messages are drawn and have their heights. */
const DRAWN_AFTER_MS = 100;
/** Before older messages that didn't come are asked for again. */
const RETRY_AFTER_MS = 3000;

/** The messages of a conversation from the bottom up. */
export function MessageList({ ref, chat, onReply, onEdit }: MessageListProps) {
  const styles = useStyles();
  const { messages, participants, messagesError, messagesLoading, messagesLoadingMore } = chat;
  const list = useRef<FlashListRef<Entry>>(null);
  useSteadyScroll(list);
  const scrollToBottom = useCallback(() => {
    const held = list.current;
    if (!held) return;
    const screen = held.getWindowSize().height;
    const rest = held.getChildContainerDimensions().height - held.getAbsoluteLastScrollOffset() - screen;
    const isNear = rest < JUMP_BEYOND * screen;
    scrollToEnd(held, isNear);
    // The last messages are measured only when they come into view, so the first jump may end above them.
    if (!isNear) setTimeout(scrollToBottom, DRAWN_AFTER_MS);
  }, []);
  useImperativeHandle(ref, () => ({ scrollToBottom }), [scrollToBottom]);

  // The list follows its last message only after it has been scrolled, which may not have happened yet.
  const height = useRef(0);
  const keepBottom = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const before = height.current;
    height.current = layout.height;
    const held = list.current;
    if (!held || layout.height >= before) return;
    const end = held.getAbsoluteLastScrollOffset() + before;
    const isAtBottom =
      held.getChildContainerDimensions().height - end < fromBottom.autoscrollToBottomThreshold * before;
    if (isAtBottom) scrollToEnd(held, false);
  };

  // The list's own following falls behind when many messages come at once. So it is brought to the bottom again unless
  // the player has scrolled up.
  const isFollowing = useRef(true);
  const lastOffset = useRef(0);
  const noteScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (rest < AT_BOTTOM_WITHIN) isFollowing.current = true;
    else if (contentOffset.y < lastOffset.current) isFollowing.current = false;
    lastOffset.current = contentOffset.y;
  };
  const follow = () => {
    if (list.current && isFollowing.current) scrollToEnd(list.current, false);
  };

  const last = messages.find((entry) => entry.type === 'message');
  const sent = last?.status === 'pending' ? last.key : undefined;
  useEffect(() => {
    if (!sent) return;
    const frame = requestAnimationFrame(scrollToBottom);
    return () => cancelAnimationFrame(frame);
  }, [sent, scrollToBottom]);

  const entries = useMemo(() => [...messages].reverse(), [messages]);
  const compare = () => {
    const first = entries[list.current?.computeVisibleIndices().startIndex ?? -1];
    if (first?.type === 'message') void chat.messagesBringUpToDate(first.sentAt.getTime());
  };
  // The list calls `onStartReached` once as its top comes near, also when nothing could be loaded then.
  const askOlder = useEffectEvent(() => {
    const held = list.current;
    if (!held) return;
    if (held.getAbsoluteLastScrollOffset() <= ASK_OLDER_WITHIN * held.getWindowSize().height)
      void chat.messagesFetchMore();
    else compare();
  });
  const count = messages.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew once a page or a refresh has come.
  useEffect(() => {
    if (!messagesLoading) askOlder();
  }, [count, messagesLoading]);
  // Also when older messages were asked for and didn't come.
  useEffect(() => {
    if (messagesLoadingMore) return;
    const timer = setTimeout(() => askOlder(), RETRY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [messagesLoadingMore]);

  const ownId = participants.find(({ isMe }) => isMe)?.id;
  const isGroup = participants.length > 2;

  const renderEntry = (item: Entry, index: number) => {
    const before = entries[index - 1];
    const isAfterSame = before?.senderId === item.senderId;
    if (item.type === 'typing')
      return <TypingMessage sender={item.sender} isGroup={isGroup} messageBeforeIsSameSender={isAfterSame} />;
    return (
      <ConversationMessage
        message={item}
        participants={participants}
        messageBeforeIsSameSender={isAfterSame}
        messageAfterIsSameSender={entries[index + 1]?.senderId === item.senderId}
        showDateLabel={before?.type !== 'message' || toDay(before.sentAt) !== toDay(item.sentAt)}
        onReply={onReply}
        onEdit={onEdit}
      />
    );
  };
  return (
    <>
      <News messages={messages} participants={participants} />
      <FlashList
        ref={list}
        data={entries}
        keyExtractor={getKey}
        getItemType={(item) => (item.type === 'message' && item.senderId === ownId ? 'own' : item.type)}
        renderItem={({ item, index }) => (
          // The list stands on its last row: space below it would be out of sight.
          <View style={index === entries.length - 1 && styles.last}>{renderEntry(item, index)}</View>
        )}
        maintainVisibleContentPosition={fromBottom}
        onLayout={keepBottom}
        onScroll={noteScroll}
        onContentSizeChange={follow}
        {...dismissOnDrag}
        keyboardShouldPersistTaps="handled"
        onStartReached={() => void chat.messagesFetchMore()}
        onStartReachedThreshold={ASK_OLDER_WITHIN}
        onViewableItemsChanged={compare}
        refreshControl={<PullToRefresh onAsyncRefresh={chat.messagesRefresh} />}
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<OlderMessages isLoading={messagesLoadingMore} />}
      />
      {messagesError && (
        <Text small light color="general.textColorLight" style={styles.error}>
          Unable to fetch latest messages.
        </Text>
      )}
    </>
  );
}

function scrollToEnd(list: FlashListRef<Entry>, animated: boolean): void {
  const scroller = list.getNativeScrollRef() as ComponentRef<typeof ScrollView> | null;
  scroller?.scrollToEnd({ animated });
}

const getKey = (item: Entry) => (item.type === 'message' ? item.key : `${item.senderId}-typing`);

const fromBottom = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 0.2,
  animateAutoScrollToBottom: false,
};

/** Tells readers of what others write while the conversation is open. */
function News({ messages, participants }: Pick<EnrichedChat, 'messages' | 'participants'>) {
  const styles = useStyles();
  const last = messages.find((entry) => entry.type === 'message');
  const [known] = useState(last?.key);
  const isMine = participants.some(({ id, isMe }) => isMe && id === last?.senderId);
  return (
    <View aria-live="polite" pointerEvents="none" style={styles.news}>
      {last && last.key !== known && !isMine && <Text>{describeMessage(participants, last)}</Text>}
    </View>
  );
}

/** Keeps its height when the spinner goes, or the messages below would jump. */
function OlderMessages({ isLoading }: { isLoading: boolean }) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  return <View style={styles.older}>{isLoading && <Spinner size="small" color={iconColor} />}</View>;
}

const useStyles = makeStyles(() => ({
  list: { flex: 1 },
  content: { paddingHorizontal: 12 },
  last: { paddingBottom: 12 },
  news: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  older: { height: 36, alignItems: 'center', justifyContent: 'center' },
  error: { textAlign: 'center', marginBottom: 8 },
}));
