import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, TextInput, type TextInputKeyPressEvent, View } from 'react-native';
import type { Hand } from '@/domain/hand/types';
import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { afterTransition, useChatsSheet } from '@/navigation';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { MinusIcon, PaperPlaneTiltIcon, PlusIcon, XIcon } from '@/ui/icons';
import { useSoftInputModeResize } from '@/ui/inputs';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';
import { makeStyles, useTheme } from '@/ui/theme';
import type { ChatMessageItem, ChatParticipant, Outcome, OutgoingMessage } from '../types';
import { ChatInputEditingMessage, ChatInputReplyTo } from './bands';
import { ChatInputImageGallery } from './ChatInputImageGallery';
import { ChatInputOptionsGrid } from './ChatInputOptionsGrid';
import { ChatInputHandPreview, ChatInputStakingPackagePreview } from './cardPreviews';
import { hasVideo } from './draft';
import { ShareTip } from './ShareTip';
import { useDraft } from './useDraft';

interface ChatInputUtilityProps {
  /** Sends the message, or changes the one that is being edited, and answers whether it arrived. */
  onSend?: (message: OutgoingMessage) => Promise<Outcome>;
  /** What messages that didn't arrive are kept under. */
  places?: readonly string[];
  setIsTyping?: (isTyping: boolean) => void;
  replyingToMessage?: ChatMessageItem;
  onRemoveReply?: () => void;
  editingMessage?: ChatMessageItem;
  onCancelEdit?: () => void;
  /** An answer or a change didn't arrive, and is in the field again. */
  onReply?: (message: ChatMessageItem) => void;
  onEdit?: (message: ChatMessageItem) => void;
  participants?: readonly ChatParticipant[];
  onOpenHandPicker?: (choose: (hand: Hand) => void) => void;
  onOpenStakingPackagePicker?: (choose: (stakingPackage: StakingPackage) => void) => void;
  onScrollToBottom?: () => void;
  autoFocus?: boolean;
}

/** Where a message is written, with all that it will carry. */
export function ChatInputUtility({ participants, ...props }: ChatInputUtilityProps) {
  const { replyingToMessage: answered, editingMessage: edited } = props;
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = usePaddedSafeAreaInsets();
  const { isFocused: isInFront } = useNavigation();
  const { isOpenRef } = useChatsSheet();
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [showsOptions, setShowsOptions] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // Uploads and requests end long after the render in which they began: they read from here what is shown by then.
  const shown = useRef({ answered, edited, showsOptions });
  useEffect(() => {
    shown.current = { answered, edited, showsOptions };
  });
  const { draft, ...field } = useDraft(edited, props.places, {
    onReturn: (returned) => {
      if (!shown.current.answered) props.onReply?.(returned);
    },
    onWithdraw: (withdrawn) => {
      if (shown.current.answered?.id === withdrawn.id) props.onRemoveReply?.();
    },
  });
  useSoftInputModeResize();
  useTypingReport(isFocused && draft.text !== '', props.setIsTyping);

  const write = () => {
    setShowsOptions(false);
    input.current?.focus();
  };
  const onWrite = useEffectEvent(write);
  // A screen that comes or a menu that goes would take the focus along.
  useEffect(() => afterTransition(() => onWrite()), []);
  const editedId = edited?.id;
  useEffect(() => (editedId ? afterTransition(() => onWrite()) : undefined), [editedId]);
  const answeredId = answered?.id;
  useEffect(() => {
    if (answeredId) onWrite();
  }, [answeredId]);

  const toggleOptions = () => {
    if (showsOptions) return write();
    Keyboard.dismiss();
    setShowsOptions(true);
  };
  const cancelEdit = () => {
    field.dropChange();
    props.onCancelEdit?.();
  };
  const attach: typeof field.attach = (card) => {
    field.attach(card);
    afterTransition(write);
  };

  const addImage: typeof field.addImage = (image) => {
    field.addImage(image);
    if (shown.current.showsOptions && isOpenRef.current && isInFront()) write();
  };
  /** A double tap sends one message, not the one that waits behind it too. Whoever has typed since means it. */
  const sentAt = useRef(Number.NEGATIVE_INFINITY);
  const setText = (text: string) => {
    sentAt.current = Number.NEGATIVE_INFINITY;
    field.setText(text);
  };
  const send = async () => {
    if (performance.now() - sentAt.current <= DOUBLE_TAP_WITHIN_MS) return;
    sentAt.current = performance.now();
    hapticSoft();
    const { onSend } = props;
    if (!onSend || (await field.send(onSend, answered))) return;
    if (edited && !shown.current.edited) props.onEdit?.(edited);
  };

  const [label, LeftIcon, pressLeft] = edited
    ? ([t('Common.cancel'), XIcon, cancelEdit] as const)
    : ([say('Attach'), showsOptions ? MinusIcon : PlusIcon, toggleOptions] as const);
  return (
    <AvoidKeyboard keyboardVerticalOffset={10 - bottom}>
      {answered && participants && (
        <ChatInputReplyTo
          message={answered}
          participants={participants}
          onRemoveReply={props.onRemoveReply}
        />
      )}
      {edited && participants && <ChatInputEditingMessage message={edited} participants={participants} />}
      {draft.hand && (
        <ChatInputHandPreview hand={draft.hand} onRemove={() => field.attach({ hand: undefined })} />
      )}
      {draft.stakingPackage && (
        <ChatInputStakingPackagePreview
          stakingPackage={draft.stakingPackage}
          onRemove={() => field.attach({ stakingPackage: undefined })}
        />
      )}
      {draft.images.length > 0 && (
        <ChatInputImageGallery images={draft.images} onRemoveImage={edited ? undefined : field.removeImage} />
      )}
      {!showsOptions && <ShareTip />}
      <View style={[styles.bar, { paddingBottom: 8 + bottom }]}>
        <View style={styles.row}>
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={label}
            aria-expanded={edited ? undefined : showsOptions}
            hitSlop={12}
            style={styles.left}
            onPress={pressLeft}
          >
            <LeftIcon size={24} color={theme.general.textColorLight} />
          </Touchable>
          <TextInput
            ref={input}
            multiline
            autoFocus={props.autoFocus}
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            placeholderTextColor={theme.general.textColor}
            value={draft.text}
            onChangeText={setText}
            onKeyPress={(event) => sendOnEnter(event, () => void send())}
            onFocus={() => {
              setShowsOptions(false);
              setIsFocused(true);
              props.onScrollToBottom?.();
            }}
            onBlur={() => setIsFocused(false)}
            style={styles.input}
          />
          <View {...keepsFocus}>
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={say('Send')}
              style={styles.send}
              onPress={() => void send()}
            >
              <PaperPlaneTiltIcon size={22} weight="fill" color="#fff" />
            </Touchable>
          </View>
        </View>
        {/* An upload goes on, and is still seen there, when the player writes meanwhile. */}
        <View style={(!showsOptions || edited) && styles.hidden}>
          <ChatInputOptionsGrid
            hasVideo={hasVideo(draft.images)}
            onImageUrl={addImage}
            onHandSelected={() => props.onOpenHandPicker?.((hand) => attach({ hand }))}
            onStakingPackageSelected={() =>
              props.onOpenStakingPackagePicker?.((stakingPackage) => attach({ stakingPackage }))
            }
          />
        </View>
      </View>
    </AvoidKeyboard>
  );
}

const placeholder = 'Type your message...';
const DOUBLE_TAP_WITHIN_MS = 250;

type Keys = Partial<Pick<KeyboardEvent, 'key' | 'shiftKey' | 'isComposing' | 'repeat'>>;

/** At a desk Enter sends, and begins a line only with Shift. A phone's keyboard has no other key for that. */
function sendOnEnter(event: TextInputKeyPressEvent, send: () => void): void {
  const { key, shiftKey, isComposing, repeat }: Keys = event.nativeEvent;
  if (key !== 'Enter' || shiftKey || isComposing) return;
  if (!globalThis.matchMedia?.('(pointer: fine)').matches) return;
  event.preventDefault();
  // Enter that is still held after an edit was saved would send the next message too.
  if (!repeat) send();
}

/** For buttons beside the text field: in a browser a press would take the focus from it. */
const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

function useTypingReport(isTyping: boolean, setIsTyping?: (isTyping: boolean) => void) {
  const report = useEffectEvent((isTyping: boolean) => setIsTyping?.(isTyping));
  useEffect(() => report(isTyping), [isTyping]);
}

const useStyles = makeStyles((theme) => ({
  bar: { paddingTop: 8, paddingHorizontal: 12, backgroundColor: theme.chat.utilityBackground },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  left: { height: 44, justifyContent: 'center' },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 120,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: theme.chat.inputBackground,
    fontFamily: theme.font.family.regular,
    fontSize: 15,
    color: theme.general.textColor,
    outlineWidth: 0,
    // As high as its text, and its last line clear of the edge. Browsers need to be told.
    ...{ fieldSizing: 'content', scrollPaddingBlock: 12 },
  },
  send: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.colors.purple,
  },
  hidden: { display: 'none' },
}));
