/*
 * Shows one item of a player's story between a header with progress bars and a footer for answers.
 * When the time runs out or the viewer taps, the handlers move within the story through goTo, or
 * leave it through goNext and goPrev. The index belongs to the parent; local state mostly holds
 * reasons to pause, gathered for useProgress. While the page is active, useSeen records the item,
 * and Fitting scales it down to the free height.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { getShownName } from '@/domain/text';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { log } from '@/platform/log';
import { recordImpressions } from '@/state/device';
import { useAppDispatch } from '@/state/store';
import { markStoryItemAsViewed, setLastKnownEnd } from '@/state/storyViews';
import { useAppState } from '@/state/useAppState';
import { SafeTouchable } from '@/ui/buttons';
import { XIcon } from '@/ui/icons';
import { adjustable } from '@/ui/inputs';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { createImpressionForItem, FeedItem, StoryProvider } from '@/views/post';
import { type Answering, FOOTER_HEIGHT, StoryFooter, type StoryFooterHandle } from './StoryFooter';
import type { Story, StoryItem } from './sortStories';
import { useProgress } from './useProgress';

const HEADER_HEIGHT = 56;
/** An item that was shown for less has not been seen. */
const SEEN_AFTER = 250;
/** A finger that stays longer doesn't tap, but holds the time. */
const HOLD_AFTER = 200;
/**
 * Measured in a straight line between where the finger went down and where it was lifted. Anything
 * longer counts as a drag.
 */
const TAP_DISTANCE = 10;

export interface StoryCarouselItemHandle {
  focusInput: () => void;
}

interface StoryCarouselItemProps extends Answering {
  ref?: Ref<StoryCarouselItemHandle>;
  story: Story;
  /**
   * Held by the parent, which may pass an index that fits no item, such as -1 for an empty story.
   * Nothing is drawn then.
   */
  index: number;
  /** There is no story before it. */
  isFirst: boolean;
  /**
   * True for the page in front while the carousel is open. Neighbouring pages are mounted too, but
   * must neither run their time nor count as seen.
   */
  isActive: boolean;
  /** A finger turns or pulls the page. */
  isMoving: boolean;
  isInputFocused: boolean;
  goTo: (index: number) => void;
  goNext: () => void;
  goPrev: () => void;
  onClose: () => void;
  onOpenComments: (story: Story, item: StoryItem) => void;
  onOpenProfile: (handle: string) => void;
}

/** One player's story, an item at a time. */
export function StoryCarouselItem({ ref, story, index, isActive, ...props }: StoryCarouselItemProps) {
  const { isInputFocused, isReactionPickerOpen, onClose } = props;
  const { width } = useWindowDimensions();
  const { top, bottom } = usePaddedSafeAreaInsets();
  const footer = useRef<StoryFooterHandle>(null);
  // Set by a long press and cleared when the press ends, so time stands still for as long as the
  // finger rests.
  const [isHeld, setIsHeld] = useState(false);
  /** Also on what takes the press itself, such as a card or the name. */
  const [isTouched, setIsTouched] = useState(false);
  const [hasDraft, setHasDraft] = useState(false);
  const [isWatching, setIsWatching] = useState(false);
  // Its count is part of the turn handed to useProgress, so raising it makes a new turn out of the
  // same item.
  const [restarts, setRestarts] = useState(0);
  const isAway = useAppState() !== 'active';
  const item = story.items[index];

  // Of three items, index 1 leads to goTo(2), and index 2, the last, leads to the next story. Both
  // the end of the time and a tap on the right half come here.
  const goToNextFeedItem = () => (index < story.items.length - 1 ? props.goTo(index + 1) : props.goNext());
  // At the first item there is nothing to go back to within the story, so the previous story is
  // asked for. The very first story has none before it, and its item starts again instead.
  const goToPrevFeedItem = () => {
    if (index > 0) props.goTo(index - 1);
    else if (props.isFirst) setRestarts((count) => count + 1);
    else props.goPrev();
  };
  // The turn changes with the item and with a restart, for instance from "a 0" to "a 1". The time
  // is off for a page that isn't active or has the picker open; the other reasons merely pause it,
  // and one of them is enough.
  const { progress, stop } = useProgress({
    turn: `${item?.id} ${restarts}`,
    isOff: !isActive || isReactionPickerOpen,
    // With a draft, so that it isn't sent to the next item.
    isPaused: isHeld || isTouched || props.isMoving || isInputFocused || hasDraft || isWatching || isAway,
    onEnd: goToNextFeedItem,
  });
  useSeen(story, item, isActive);
  useImperativeHandle(ref, () => ({ focusInput: () => footer.current?.focusInput() }));

  // Minus infinity makes the time since the last answer infinite, so that before the first answer
  // no tap is taken for a part of one.
  const answeredAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    if (!isInputFocused) return;
    // As a cleanup this runs when the focus ends, so the time noted is the end of answering and
    // not its start.
    return () => {
      answeredAt.current = performance.now();
    };
  }, [isInputFocused]);
  // A ref, because the values are needed by the press that follows and changing them needn't draw
  // anything.
  const touch = useRef({ x: 0, y: 0, wasAnswering: false });
  const onPressIn = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    // The second tap of a double tap on a reaction finds the page where the reaction was.
    const wasAnswering = isInputFocused || performance.now() - answeredAt.current < 400;
    // Whether the viewer was answering is settled when the finger goes down, as the field may have
    // lost its focus by the time it is lifted. If the field was left at 1000 ms and the tap starts
    // at 1250 ms, the 250 ms still count as answering.
    touch.current = { x: pageX, y: pageY, wasAnswering };
  };
  const onPress = ({ nativeEvent }: Partial<GestureResponderEvent>) => {
    const { x, y, wasAnswering } = touch.current;
    // Must come before the tests of place: a tap beside the field ends the answer and leaves the
    // story where it is.
    if (wasAnswering) return footer.current?.leaveInput();
    // In a browser the Enter key presses what was clicked, at no place.
    if (!nativeEvent) return goToNextFeedItem();
    const { pageX, pageY } = nativeEvent;
    // A finger that moved 8 across and 7 down has gone about 10.6, which is too far for a tap.
    if (Math.hypot(pageX - x, pageY - y) > TAP_DISTANCE) return;
    // On a window 390 wide, 194 goes back and 195 goes forward.
    if (pageX < width / 2) goToPrevFeedItem();
    else goToNextFeedItem();
  };
  // Stands below the hooks, which have to run in the same order on each render, with or without an
  // item.
  if (!item) return null;
  const openProfile = () => story.user.handle && props.onOpenProfile(story.user.handle);
  // Serves both the comments button in the footer and the link to read more in the card.
  const openComments = () => {
    props.onOpenComments(story, item);
    setLastKnownEnd(story.user.id, item.timestamp);
  };
  return (
    <View
      style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
      onTouchStart={() => setIsTouched(true)}
      onTouchEnd={() => setIsTouched(false)}
      onTouchCancel={() => setIsTouched(false)}
    >
      <LinearGradient colors={['#3b1d8f', '#1b1145', '#0b0820']} style={[styles.back, { top, bottom }]} />
      <View style={styles.header}>
        <LinearGradient colors={['rgba(0, 0, 0, 0.7)', 'transparent']} style={StyleSheet.absoluteFill} />
        <View
          {...adjustable({
            label: say('Stories'),
            value: index,
            maximum: story.items.length - 1,
            text: `${index + 1}/${story.items.length}`,
            onChange: props.goTo,
          })}
          style={styles.bars}
        >
          {story.items.map(({ id }, place) => (
            <View key={id} style={styles.bar}>
              {place < index && <View style={[styles.elapsed, styles.whole]} />}
              {place === index && <Elapsed progress={progress} />}
            </View>
          ))}
        </View>
        <View style={styles.title}>
          <SafeTouchable accessibilityRole="link" hitSlop={8} style={styles.name} onPress={openProfile}>
            <Text bold white numberOfLines={1}>
              {getShownName(story.user.handle, story.user.name)}
            </Text>
          </SafeTouchable>
          <SafeTouchable accessibilityLabel={t('Common.close')} hitSlop={12} onPress={onClose}>
            <XIcon size={24} color="#fff" />
          </SafeTouchable>
        </View>
      </View>
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID="story"
        delayLongPress={HOLD_AFTER}
        onPressIn={onPressIn}
        onLongPress={() => setIsHeld(true)}
        onPressOut={() => setIsHeld(false)}
        onPress={onPress}
        style={styles.body}
      >
        <StoryProvider
          value={{
            onPressAvatar: onClose,
            onPressReadMore: openComments,
            onPressLink: stop,
            onWatch: setIsWatching,
          }}
        >
          <Fitting>
            <FeedItem key={item.id} item={item.item} />
          </Fitting>
        </StoryProvider>
      </Pressable>
      <StoryFooter
        ref={footer}
        item={item.item}
        setHasDraft={setHasDraft}
        setIsInputFocused={props.setIsInputFocused}
        isReactionPickerOpen={isActive && isReactionPickerOpen}
        setIsReactionPickerOpen={props.setIsReactionPickerOpen}
        onCommentsPress={openComments}
      />
    </View>
  );
}

/** Notes what has been shown: for the ring and the order of the stories, and for the author. */
function useSeen(story: Story, item: StoryItem | undefined, isActive: boolean) {
  const dispatch = useAppDispatch();
  // An effect event reads the story and item of the latest render when the timer fires, without
  // making them dependencies. The time of the story's last item goes along with that of the item
  // seen; an empty story has none, and nothing is marked.
  const see = useEffectEvent(() => {
    const end = story.items.at(-1);
    if (item && end) markStoryItemAsViewed(story.user.id, item.timestamp, end.timestamp);
  });
  const recordImpression = useEffectEvent(() => {
    // An error thrown inside an effect would take the screen down with it, so it is logged and the
    // story goes on.
    try {
      const impression = item && createImpressionForItem(item.item);
      if (impression) dispatch(recordImpressions([impression]));
    } catch (error) {
      log.error('What was seen could not be noted', error);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each item counts for itself.
  useEffect(() => {
    // The impression is recorded at once, but the item is marked as viewed after 250 ms. Going on
    // after 200 ms clears the timer and leaves the impression alone. As the effect follows the id,
    // fresh data for the same item doesn't count again.
    if (!isActive) return;
    recordImpression();
    const timer = setTimeout(() => see(), SEEN_AFTER);
    return () => clearTimeout(timer);
  }, [isActive, item?.id]);
}

/**
 * Turns the progress into a width, so 0.4 fills 40% of the bar. The shared value is read in the
 * animated style, which spares the page a render on each frame.
 */
function Elapsed({ progress }: { progress: SharedValue<number> }) {
  const style = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  return <Animated.View style={[styles.elapsed, style]} />;
}

/** Makes what is too high as small as it has to be. */
function Fitting({ children }: { children: ReactNode }) {
  // Both heights are 0 until layout has reported them, and the scale stays 1 until then. With room
  // for 600 and a content of 800 it becomes 0.75. The scale is a transform, which doesn't alter
  // the measured layout, so shrinking can't set off another measurement.
  const room = useSharedValue(0);
  const height = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    transform: [{ scale: height.get() > room.get() && room.get() > 0 ? room.get() / height.get() : 1 }],
  }));
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => room.set(nativeEvent.layout.height)}>
      <Animated.View style={style} onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * The footer is laid over the page, so the body keeps FOOTER_HEIGHT free below itself. The room
 * takes its height from the body and not from its content, as Fitting compares the two.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  back: { position: 'absolute', left: 0, right: 0 },
  header: { height: HEADER_HEIGHT, paddingHorizontal: 16, paddingTop: 8, gap: 8 },
  bars: { flexDirection: 'row', gap: 4 },
  bar: {
    flex: 1,
    height: 3,
    borderRadius: 1.5,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
  },
  elapsed: { height: 3, backgroundColor: '#fff' },
  whole: { width: '100%' },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  name: { flexShrink: 1 },
  body: { flex: 1, marginBottom: FOOTER_HEIGHT, paddingHorizontal: 16, paddingVertical: 8, cursor: 'auto' },
  // On a phone as wide as the window.
  room: { flex: 1, width: '100%', maxWidth: 640, alignSelf: 'center', justifyContent: 'center' },
});
