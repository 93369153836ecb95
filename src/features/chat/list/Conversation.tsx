/*
 * Draws one row of a conversation list: avatar, title, last text, unread count or mute sign, and
 * date. A press opens the conversation and a long press its settings, unless the parent passes
 * handlers of its own. The row is memoised, so it is drawn anew only for changed props or for what
 * its own hooks report.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { BasicChatFragmentFragment as BasicChat, ChatFragmentFragment as Chat } from '@/api/operations';
import { say } from '@/i18n/phrases';
import { useChatStackNavigation } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { useToday } from '@/state/useToday';
import { SafeTouchable } from '@/ui/buttons';
import { BellSlashIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { ChatAvatar } from '../ChatAvatar';
import { formatListDate } from '../dates';
import { useChatSettings } from '../useChatSettings';

/**
 * The comparison of memo is shallow: a handler created anew on each render of the parent would
 * redraw every row each time. ConversationList passes only the conversation.
 */
interface ConversationProps {
  conversation: BasicChat | Chat;
  /** In place of opening the conversation. */
  onPress?: (conversation: BasicChat | Chat) => void;
  /** In place of its settings, which a row with an `onPress` doesn't offer. */
  onLongPress?: (conversation: BasicChat | Chat) => void;
  disabled?: boolean;
}

/** A conversation in a list. */
export const Conversation = memo(function Conversation({ conversation, ...props }: ConversationProps) {
  // The result isn't used. The call ties the row to the language state, since memo keeps out
  // redraws that come merely from the parent.
  useI18n();
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  const navigation = useChatStackNavigation();
  const settings = useChatSettings(conversation);
  // The date is worded relative to today, so the day comes from a hook: a row whose props stay the
  // same can still follow it past midnight.
  const today = useToday();
  const { title, blurb, avatarUrls, lastMessageAt, unreadCount, isMuted } = conversation;

  const press = props.onPress ?? ((target) => navigation.navigate('ChatConversation', { target }));
  // A handler for long presses wins; with only an `onPress` this is undefined, and the touchable
  // below gets no long press at all; with neither, the settings open.
  const longPress = props.onLongPress ?? (props.onPress ? undefined : () => settings.show());
  // Muting replaces the count with the bell, but the text of an unread conversation stays
  // emphasised. The fallback text stands in for a missing blurb only, not for an empty one.
  return (
    <SafeTouchable
      disabled={props.disabled}
      style={styles.row}
      onPress={() => press(conversation)}
      onLongPress={longPress && (() => longPress(conversation))}
    >
      <ChatAvatar avatarUrls={avatarUrls} />
      <View style={styles.texts}>
        <Text medium numberOfLines={1}>
          {title}
        </Text>
        <Text
          small
          medium={unreadCount > 0}
          numberOfLines={1}
          color={unreadCount > 0 ? 'general.textColor' : 'general.textColorLight'}
        >
          {blurb ?? 'No messages yet'}
        </Text>
      </View>
      {unreadCount > 0 && !isMuted && (
        <View accessible accessibilityLabel={`${say('Unread')}: ${unreadCount}`} style={styles.badge}>
          <Text tiny bold white>
            {unreadCount}
          </Text>
        </View>
      )}
      {isMuted && (
        <View role="img" accessibilityLabel={say('Muted')}>
          <BellSlashIcon size={20} color={textColorLight} />
        </View>
      )}
      <Text small light color="general.textColorLight">
        {lastMessageAt ? formatListDate(lastMessageAt, today) : ''}
      </Text>
    </SafeTouchable>
  );
});

/**
 * Height and least width of the badge are both 21 and the radius is half of that: one digit sits
 * in a circle, and longer numbers stretch it into a pill.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  badge: {
    minWidth: 21,
    height: 21,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 10.5,
    backgroundColor: theme.colors.purple,
  },
}));
