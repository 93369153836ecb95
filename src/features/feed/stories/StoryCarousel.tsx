/*
 * Shows the open stories as pages that turn like a cube, and keeps which story is active and where
 * each was left. Gestures and the calls for the next or previous story move the shared value place
 * on the UI thread; a reaction rounds it and hands the active index to React. Each page gets its
 * item index from here and asks for another through goTo. Focus and picker state also live here,
 * because they switch the gestures off.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { AnimatedPage } from './AnimatedPage';
import { StoryCarouselItem, type StoryCarouselItemHandle } from './StoryCarouselItem';
import type { Story, StoryItem } from './sortStories';
import { useStoryGestures } from './useStoryGestures';

interface StoryCarouselProps {
  isOpen: boolean;
  stories: readonly Story[];
  /** Where it begins. */
  first: number;
  firstItem: number;
  onClose: () => void;
  onOpenComments: (story: Story, item: StoryItem) => void;
  onOpenProfile: (handle: string) => void;
}

/** Where each story was left, by its user. The item may have gone since. */
type Places = Readonly<Record<string, { id?: string; index: number }>>;

export function StoryCarousel({ isOpen, stories, first, firstItem, ...props }: StoryCarouselProps) {
  const { height } = useWindowDimensions();
  // A position that takes fractions during a turn, whereas active is its whole-number copy for
  // rendering. Both begin at the same story.
  const place = useSharedValue(first);
  const [active, setActive] = useState(first);
  // Runs on the first render alone, so later changes of first or firstItem don't move the viewer.
  // A first that points at no story leaves the record empty.
  const [places, setPlaces] = useState<Places>(() => {
    const story = stories[first];
    return story ? { [story.user.id]: { id: story.items[firstItem]?.id, index: firstItem } } : {};
  });
  const [isInputFocused, setIsInputFocused] = useState(false);
  const [isReactionPickerOpen, setIsReactionPickerOpen] = useState(false);
  const page = useRef<StoryCarouselItemHandle>(null);
  // Looks up the ref at the time of the call, so it reaches whichever page is active then, though
  // the function itself stays the same.
  const focusInput = useCallback(() => page.current?.focusInput(), []);

  const { turnTo, translateY, isMoving, composed } = useStoryGestures({
    place,
    first,
    count: stories.length,
    isEnabled: isOpen && !isInputFocused && !isReactionPickerOpen,
    onSwipeDown: props.onClose,
    onSwipeUp: focusInput,
  });
  // Rounds to the nearest page and stays within the list. With three stories, 1.4 gives 1, 1.6
  // gives 2, and an overshoot to 2.6 rounds to 3 and is held at 2.
  useAnimatedReaction(
    () => Math.min(stories.length - 1, Math.max(0, Math.round(place.get()))),
    (now, before) => {
      // The first run has no value before it and is passed over, since active already starts
      // right. After that React hears of whole-page changes, not of each frame.
      if (before !== null && now !== before) scheduleOnRN(setActive, now);
    },
  );
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  // The black behind the page fades as the page is pulled down: with a height of 800, a pull of
  // 200 leaves 0.75.
  const shade = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - translateY.get() / height) }));

  return (
    <View style={styles.fill}>
      {isOpen && <Animated.View style={[StyleSheet.absoluteFill, styles.black, shade]} />}
      <GestureDetector gesture={composed}>
        <Animated.View style={[styles.fill, styles.black, moved]}>
          {stories.map((story, index) => {
            // Just the active page and its direct neighbours are mounted. A page further off loses
            // its own state, which is why places is kept in this component.
            if (Math.abs(index - active) > 1) return null;
            const { id, index: last = 0 } = places[story.user.id] ?? {};
            // Looks for the item by id first, since items before it may have gone. If it has gone
            // itself, its old index is held within the list: left at 4 with three items remaining,
            // it gives 2. A story not yet visited has no id and begins at 0.
            const known = story.items.findIndex((item) => item.id === id);
            const isActive = index === active;
            return (
              <AnimatedPage key={story.user.id} {...{ place, index, isActive }}>
                <StoryCarouselItem
                  ref={isActive ? page : undefined}
                  story={story}
                  index={known >= 0 ? known : Math.min(last, story.items.length - 1)}
                  isFirst={index === 0}
                  isActive={isActive && isOpen}
                  isMoving={isMoving}
                  goTo={(next) =>
                    setPlaces((all) => ({
                      ...all,
                      [story.user.id]: { id: story.items[next]?.id, index: next },
                    }))
                  }
                  goNext={() => scheduleOnUI(turnTo, index + 1)}
                  goPrev={() => scheduleOnUI(turnTo, index - 1)}
                  {...{ isInputFocused, setIsInputFocused, isReactionPickerOpen, setIsReactionPickerOpen }}
                  onClose={props.onClose}
                  onOpenComments={props.onOpenComments}
                  onOpenProfile={props.onOpenProfile}
                />
              </AnimatedPage>
            );
          })}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  black: { backgroundColor: '#000' },
});
