/*
 * Lets the viewer comment on a story item, react with an emoji or open its comments. Focusing the
 * field brings up the emoji panel and hides the buttons for comments and reacting; sending or
 * choosing an emoji normally leaves the field again. Focus and draft are reported upwards, where
 * they pause the story. Whatever sends a like or a comment goes through signedIn, while focusing
 * the field and opening the picker don't.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import {
  type ComponentRef,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { TextInput, View } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { onPageLeft } from '@/navigation';
import { log } from '@/platform/log';
import { SafeTouchable, useOneAtATime } from '@/ui/buttons';
import { ChatCircleIcon, GlobeHemisphereWestIcon, HeartIcon, PaperPlaneRightIcon, Spinner } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { BottomSheet } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { type FeedRecord, ReactionPickerContent, useSignedIn } from '@/views/post';
import { useFieldFocus } from '../useFieldFocus';
import { useSocialInfo, useStoryComment, useStoryLike } from './answers';
import { InlineEmojiList } from './InlineEmojiList';

/**
 * Exported because the page around it has to keep this height free under its content.
 */
export const FOOTER_HEIGHT = 60;

/**
 * For the page around it, which focuses the field after a swipe and leaves it after a tap beside
 * it.
 */
export interface StoryFooterHandle {
  focusInput: () => void;
  leaveInput: () => void;
}

/**
 * This state is held above the pages, so that typing or an open picker can also switch off the
 * gestures of the carousel.
 */
export interface Answering {
  setIsInputFocused: (isFocused: boolean) => void;
  isReactionPickerOpen: boolean;
  setIsReactionPickerOpen: (isOpen: boolean) => void;
}

interface StoryFooterProps extends Answering {
  ref: Ref<StoryFooterHandle>;
  item: FeedRecord;
  /** Something is written and not sent. */
  setHasDraft: (hasDraft: boolean) => void;
  onCommentsPress: () => void;
}

/** Where the viewer answers what a story shows. */
export function StoryFooter({ ref, item, onCommentsPress, ...props }: StoryFooterProps) {
  const { setIsInputFocused, isReactionPickerOpen, setIsReactionPickerOpen } = props;
  const styles = useStyles();
  const { bottom } = usePaddedSafeAreaInsets();
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // Focus is heard on the field, but blur on the view around the field and the emoji panel, to
  // which belongingsRef points as well.
  const { isFocused, belongingsRef, onFocus, onBlur, leave } = useFieldFocus();
  const { text, textRef, setText } = useText();
  const [notice, setNotice] = useState('');
  const { nrOfComments } = useSocialInfo(item);
  const { onComment, keepComment, commentLoading } = useStoryComment(item);
  const { onLike } = useStoryLike(item);
  const signedIn = useSignedIn();
  const oneAtATime = useOneAtATime();

  // As an effect event it calls the latest callback without being a dependency, so the effect
  // below runs when the focus changes and not when the parent passes a new function.
  const tellFocus = useEffectEvent(setIsInputFocused);
  useEffect(() => {
    if (!isFocused) return;
    tellFocus(true);
    // Also runs if the footer goes away while focused. Without it the parent would go on believing
    // that someone types, and the gestures would stay off.
    return () => tellFocus(false);
  }, [isFocused]);

  // Spaces count as a draft too, since the text isn't trimmed here.
  const hasDraft = text !== '';
  const tellDraft = useEffectEvent(props.setHasDraft);
  // Tells the parent when the field turns from empty to filled or back, not at each letter.
  useEffect(() => tellDraft(hasDraft), [hasDraft]);

  const navigation = use(NavigationContainerRefContext);
  // Subscribed once per navigation object, yet it hands over the text as it is when the page is
  // left.
  const keepDraft = useEffectEvent(() => keepComment(text));
  useEffect(() => onPageLeft(navigation, keepDraft), [navigation]);

  const focusInput = () => input.current?.focus();
  // Blurring the field does nothing if the focus is elsewhere in the panel, so the focus state is
  // ended by leave as well.
  const leaveInput = () => {
    input.current?.blur();
    leave();
  };
  // Without a dependency list the handle is renewed on each render, so it doesn't hold on to old
  // functions.
  useImperativeHandle(ref, () => ({ focusInput, leaveInput }));

  const clearInput = () => {
    setText('');
    leaveInput();
  };
  const tell = (message: string) => {
    setNotice(message);
    setTimeout(() => setNotice(''), 2000);
  };
  // The text is the one from the render in which sending began, and it stays the same through the
  // wait. What the field holds afterwards has to come from textRef.
  const onSendComment = oneAtATime(async () => {
    try {
      if (await onComment(text)) tell('Message sent');
      // What was typed meanwhile stays.
      const { current } = textRef;
      // If "Nice" was sent and the field now reads "Nice catch", "catch" remains. A field changed
      // to "Wow" no longer starts with what was sent and stays whole. An unchanged one leaves
      // nothing, and the field is cleared and left.
      const rest = current.startsWith(text) ? current.slice(text.length).trimStart() : current;
      if (rest) setText(rest);
      else clearInput();
    } catch (error) {
      // The text isn't touched on this path, so the viewer can send it again.
      tell('Message failed to send');
      log.warn('A comment could not be sent', error);
    }
  });
  // The like isn't waited for: the field is cleared and the panel closes at once.
  const onInlineEmojiPress = (emoji: string) => {
    void onLike(emoji);
    clearInput();
  };
  // Leaves the field first and opens the sheet 100 ms later, so the two changes don't fall
  // together.
  const onOpenReactionPicker = () => {
    clearInput();
    setTimeout(() => setIsReactionPickerOpen(true), 100);
  };
  const closePicker = () => setIsReactionPickerOpen(false);

  return (
    <>
      <KeyboardStickyView offset={{ opened: bottom }} style={[styles.footer, { bottom }]}>
        <View ref={belongingsRef} onBlur={onBlur}>
          {isFocused && (
            <>
              <InlineEmojiList
                onEmojiPress={signedIn(onInlineEmojiPress)}
                onOpenReactionPicker={onOpenReactionPicker}
              />
              <View style={[styles.note, styles.dark]}>
                <GlobeHemisphereWestIcon size={14} color="#fff" />
                <Text mini white>
                  comments are visible to everyone
                </Text>
              </View>
            </>
          )}
          <View style={[styles.row, isFocused && styles.dark]}>
            {!isFocused && (
              <SafeTouchable
                accessibilityLabel={`${say('Comments')}: ${nrOfComments}`}
                hitSlop={4}
                style={styles.button}
                onPress={onCommentsPress}
              >
                <ChatCircleIcon size={36} color="#fff" />
                <View style={styles.count}>
                  <Text mini medium style={nrOfComments > 0 ? styles.white : styles.grey}>
                    {nrOfComments}
                  </Text>
                </View>
              </SafeTouchable>
            )}
            <TextInput
              ref={input}
              accessibilityLabel={t('Social.writeAComment')}
              placeholder="Add comment..."
              placeholderTextColor="#fff"
              returnKeyType="send"
              submitBehavior="submit"
              maxFontSizeMultiplier={1.2}
              value={text}
              onChangeText={setText}
              onFocus={onFocus}
              onSubmitEditing={signedIn(onSendComment)}
              style={styles.input}
            />
            {hasDraft && (
              <SafeTouchable
                accessibilityLabel={say('Send')}
                aria-busy={commentLoading}
                hitSlop={4}
                style={styles.button}
                onPress={signedIn(onSendComment)}
              >
                {commentLoading ? (
                  <Spinner size="small" color="#fff" />
                ) : (
                  <PaperPlaneRightIcon size={26} color="#fff" weight="fill" />
                )}
              </SafeTouchable>
            )}
            {!isFocused && (
              <SafeTouchable
                accessibilityLabel={say('React')}
                hitSlop={4}
                style={styles.button}
                onPress={focusInput}
              >
                <HeartIcon size={32} color="#fff" />
              </SafeTouchable>
            )}
          </View>
        </View>
      </KeyboardStickyView>
      {notice !== '' && (
        <View pointerEvents="none" accessibilityLiveRegion="polite" style={styles.middle}>
          <View style={styles.notice}>
            <Text white>{notice}</Text>
          </View>
        </View>
      )}
      <BottomSheet visible={isReactionPickerOpen} backdropOpacity={0} onClose={closePicker}>
        <ReactionPickerContent
          small
          forceDarkMode
          bottomInset={0}
          options={{ onSelect: signedIn((emoji: string) => void onLike(emoji)) }}
          onClose={closePicker}
        />
      </BottomSheet>
    </>
  );
}

/** What is typed, also for whoever has waited since it was drawn. */
function useText() {
  const [text, setText] = useState('');
  // The state draws the field, while the ref can be read after an await, when the text of an old
  // render is out of date.
  const textRef = useRef('');
  return {
    text,
    textRef,
    // The sole way to change the text, because the ref and the state have to change together. The
    // ref has the new value at once, the state from the next render.
    setText(next: string) {
      textRef.current = next;
      setText(next);
    },
  };
}

/**
 * The row has the fixed height that the page reserves. The input takes the width left by the
 * buttons, and minWidth 0 lets it become narrower than its own content in a browser. The count
 * lies over the whole comments button, which centres it on the icon.
 */
const useStyles = makeStyles((theme) => ({
  footer: { position: 'absolute', left: 0, right: 0 },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  row: { height: FOOTER_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  note: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingBottom: 4 },
  button: { width: 36, height: 40, alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  white: { color: '#fff' },
  grey: { color: '#aaa' },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.regular.fontSize,
    color: '#fff',
    outlineWidth: 0,
  },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  notice: { paddingHorizontal: 16, paddingVertical: 12, borderRadius: 12, backgroundColor: '#000' },
}));
