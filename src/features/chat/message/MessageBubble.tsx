/*
 * Draws one chat message as a bubble: cards first, then the quoted message, the text, an action
 * button and the time, with the edited note and the reactions beneath. One long-press handler
 * serves the bubble, its cards and its links, and branches on side: a message from the other side
 * calls onReact, an own one opens an action sheet. The ref wasHeld is shared with MessageText,
 * where a link reads it to tell a tap from the end of a hold. The group's spoken label comes from
 * describe.
 */
import { useRef } from 'react';
import { type AccessibilityActionEvent, Pressable, View } from 'react-native';
import { formatDate, now } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { copyText } from '@/platform/clipboard';
import { hapticSoft, longPress } from '@/ui/buttons';
import { ArrowUpRightIcon, CopyIcon, PencilSimpleIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { MiniButton } from '@/ui/sections';
import { Text } from '@/ui/text';
import { colors, makeStyles, useTheme } from '@/ui/theme';
import { HandBlurbMessage } from '../cards/HandBlurbMessage';
import { StakingPackageBlurbMessage } from '../cards/StakingPackageBlurbMessage';
import { describeMessage } from '../quote';
import { MessageReactionBubble } from '../reactions/MessageReactionBubble';
import type { ChatMessageItem, ChatParticipant } from '../types';
import { DoubleCheckMark, getProgress } from './DoubleCheckMark';
import { MessageText } from './MessageText';
import { ReplyPreview } from './ReplyPreview';
import { useHandleUrlPress } from './useHandleUrlPress';

/** The avatar beside the message stands higher by it. */
export const REACTIONS_HEIGHT = 34;

/**
 * In milliseconds, and the limit itself still counts: a message sent 120,000 ms ago can be edited,
 * one sent 120,001 ms ago can't.
 */
const TWO_MINUTES = 120_000;

/** Later than that others have read it, and an edit would change what they answered. */
const canEdit = ({ status, sentAt }: Pick<ChatMessageItem, 'status' | 'sentAt'>): boolean =>
  status !== 'pending' && now().getTime() - sentAt.getTime() <= TWO_MINUTES;

interface MessageBubbleProps {
  message: ChatMessageItem;
  participants: readonly ChatParticipant[];
  /**
   * Completes style names such as meSide and meLast, and decides what a long press does.
   */
  side: 'me' | 'other';
  /**
   * Tightens the bottom corner on the message's own side from a radius of 16 to 4.
   */
  isLastOfRun: boolean;
  isDelivered: boolean;
  isRead: boolean;
  /**
   * Without it, the sheet of an own message offers copying alone.
   */
  onEdit?: (message: ChatMessageItem) => void;
  /**
   * Runs on a long press of the other side's message, and on a press of the reactions under any
   * bubble.
   */
  onReact: () => void;
  /** What a swipe does, for whoever can't swipe. */
  onReply?: () => void;
}

/** What a message says. A long press offers what can be done with it. */
export function MessageBubble({ message, side, onEdit, onReact, onReply, ...props }: MessageBubbleProps) {
  const styles = useStyles();
  const { showActionSheet } = useActionSheet();
  const { handBlurb, stakingPackageBlurb, repliedToMessage, actionButton, likes } = message;
  const hasCard = Boolean(handBlurb || stakingPackageBlurb);

  // A browser makes a click of it too, which is no press on the link that lies there.
  const wasHeld = useRef(false);
  // The flag is set before anything else, because the side check returns early and a held link
  // must stay quiet on both sides. The cards and the links get this same function, so a hold does
  // the same thing wherever in the bubble it lands.
  const handleLongPress = () => {
    wasHeld.current = true;
    hapticSoft();
    if (side === 'other') return onReact();
    showActionSheet({
      options: [
        { text: 'Copy text', IconComponent: CopyIcon, onPress: () => copyText(message.message) },
        onEdit &&
          canEdit(message) && {
            text: 'Edit message',
            IconComponent: PencilSimpleIcon,
            onPress: () => onEdit(message),
          },
      ],
    });
  };
  // Stays undefined without onReply, and spreading undefined adds no props. The R among the
  // shortcuts is listened for in SwipeableMessage, not here.
  const replying = onReply && {
    'aria-keyshortcuts': 'Shift+F10 R',
    accessibilityActions: [
      { name: 'longpress', label: say('React') },
      { name: 'reply', label: say('Reply') },
    ],
    // Two actions are declared, so any name but 'reply' is the long press and takes the same path
    // as a finger would.
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      nativeEvent.actionName === 'reply' ? onReply() : handleLongPress(),
  };
  // Used on the block, the pressable area and the action button's wrapper, so that all three keep
  // to the same edge.
  const sided = styles[`${side}Side`];
  return (
    <View style={[styles.block, sided]}>
      <Pressable
        role="group"
        aria-label={describe(message, props)}
        delayLongPress={300}
        onPointerDown={() => {
          // Cleared when a new press begins and not when the old one ends: a link's onPress can
          // come after the hold, and must still find the flag true then.
          wasHeld.current = false;
        }}
        {...longPress(handleLongPress, side === 'other' ? say('React') : undefined)}
        {...replying}
        style={[styles.area, sided, hasCard && styles.wide]}
      >
        <View
          style={[
            styles.bubble,
            styles[side],
            props.isLastOfRun && styles[`${side}Last`],
            hasCard && styles.stretched,
          ]}
        >
          {hasCard && (
            <View style={styles.cards}>
              {handBlurb && <HandBlurbMessage handBlurb={handBlurb} onLongPress={handleLongPress} />}
              {stakingPackageBlurb && (
                <StakingPackageBlurbMessage
                  stakingPackageBlurb={stakingPackageBlurb}
                  onLongPress={handleLongPress}
                />
              )}
            </View>
          )}
          {repliedToMessage && (
            <ReplyPreview message={repliedToMessage} participants={props.participants} side={side} />
          )}
          <MessageText text={message.message} side={side} wasHeld={wasHeld} onLongPress={handleLongPress} />
          {actionButton && (
            <View style={sided}>
              <ActionButton {...actionButton} />
            </View>
          )}
          <View style={styles.time} pointerEvents="none">
            <Text medium allowFontScaling={false} style={[styles.hour, styles[`${side}Hour`]]}>
              {formatDate(message.sentAt, 'HH:mm')}
            </Text>
            {side === 'me' && <DoubleCheckMark isDelivered={props.isDelivered} isRead={props.isRead} />}
          </View>
        </View>
        {message.edited && (
          <Text allowFontScaling={false} color="general.textColorLight" style={styles.edited}>
            edited
          </Text>
        )}
        {likes.length > 0 && (
          <View style={styles.reactions}>
            <MessageReactionBubble likes={likes} onPress={onReact} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

/** Sides and colours tell who wrote it, and little marks how far it has come. */
function describe(
  message: ChatMessageItem,
  { participants, isDelivered, isRead }: Pick<MessageBubbleProps, 'participants' | 'isDelivered' | 'isRead'>,
) {
  // Looked up in the participants, not taken from side. A sender who isn't in the list counts as
  // somebody else, and the label then ends with the time, without 'Read', 'Sent' or 'Sending'.
  const isMine = participants.some(({ id, isMe }) => isMe && id === message.senderId);
  return [
    // Its photos stand beside the bubble.
    describeMessage(participants, { ...message, imgUris: [] }),
    formatDate(message.sentAt, 'HH:mm'),
    ...(isMine ? [getProgress(isDelivered, isRead)] : []),
  ].join(', ');
}

/**
 * The deeplink goes through the same handler as links in the text, so the app's own addresses lead
 * to a screen and others open outside.
 */
function ActionButton({ text, deeplink }: NonNullable<ChatMessageItem['actionButton']>) {
  const styles = useStyles();
  const handleUrlPress = useHandleUrlPress();
  return (
    <MiniButton style={styles.button} onPress={() => handleUrlPress(deeplink)}>
      <Text small medium>
        {text}
      </Text>
      <ArrowUpRightIcon size={16} color={useTheme().button.secondaryLight.text} />
    </MiniButton>
  );
}

/**
 * Names that end in Side, Last and Hour are put together from the side at run time, so each needs
 * both a me and an other form, and renaming one here means changing the template that builds it. A
 * card lifts the 85% limit through wide, and stretched makes the bubble fill that width.
 */
const useStyles = makeStyles(({ chat: { message } }) => ({
  block: { width: '100%' },
  meSide: { alignItems: 'flex-end' },
  otherSide: { alignItems: 'flex-start' },
  area: { maxWidth: '85%' },
  wide: { width: '100%', maxWidth: '100%' },
  bubble: {
    minHeight: 36,
    // A long word, as an address, breaks.
    maxWidth: '100%',
    justifyContent: 'flex-end',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
  },
  stretched: { alignSelf: 'stretch' },
  me: { backgroundColor: message.background.me },
  other: { backgroundColor: message.background.other },
  meLast: { borderBottomRightRadius: 4 },
  otherLast: { borderBottomLeftRadius: 4 },
  button: { marginVertical: 4 },
  cards: { gap: 4, marginBottom: 4, marginHorizontal: -4 },
  time: { position: 'absolute', right: 6, bottom: 4, flexDirection: 'row', alignItems: 'center', gap: 2 },
  hour: { fontSize: 10, lineHeight: 14 },
  meHour: { color: colors.tw.gray[300] },
  otherHour: { color: colors.tw.gray[400] },
  edited: { fontSize: 10, lineHeight: 14, opacity: 0.6 },
  reactions: { height: REACTIONS_HEIGHT, justifyContent: 'center' },
}));
