import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useDerivedValue,
  useScrollOffset,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getFirstCard, getNextStep, hasPosition } from '@/domain/hand';
import type { Hand } from '@/domain/hand/types';
import { ClosingTile } from './ClosingTile';
import { PlayingHistoryItem } from './PlayingHistoryItem';
import { STEP, TILE_WIDTH } from './tile';

export interface PlayingHistoryHandle {
  next: () => void;
  prev: () => void;
  /** Brings the action of that place to the middle; the number of actions brings the end. */
  goTo: (index: number) => void;
}

interface PlayingHistoryProps {
  ref?: Ref<PlayingHistoryHandle>;
  hand: Hand;
  /** Gets the number of actions that were made by then, whenever another tile is in the middle. */
  onChangeTimeTravelIndex: (index: number, isEnd: boolean) => void;
  /** "Action on" was pressed. */
  onActionPressed?: () => void;
  /** Gets the place of the street's first card on the board; the showdown has none. */
  onDealerActionPressed?: (firstCard: number | undefined) => void;
  /** A new action is shown at once. */
  autoScrollToEndOnChange?: boolean;
  /** The tile in the middle counts as played; else it is what comes next. */
  isReplayer?: boolean;
}

/** The actions of a hand in a strip, in which one goes back and forth in time. */
export function PlayingHistory({ ref, hand, isReplayer = false, ...props }: PlayingHistoryProps) {
  const { actions } = hand.history;
  const [width, setWidth] = useState(0);
  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(list);
  const currentIndex = useDerivedValue(
    () => Math.floor(Math.max(0, offset.get() + TILE_WIDTH / 2) / STEP) + (isReplayer ? 1 : 0),
  );

  const goTo = (index: number) => list.current?.scrollTo({ x: index * STEP, animated: false });
  const step = (by: number) => goTo(currentIndex.get() - (isReplayer ? 1 : 0) + by);
  useImperativeHandle(ref, () => ({ goTo, next: () => step(1), prev: () => step(-1) }));

  const tell = useEffectEvent(props.onChangeTimeTravelIndex);
  const [report] = useState(() => (index: number, isEnd: boolean) => tell(index, isEnd));
  const { length } = actions;
  useAnimatedReaction(
    () => currentIndex.get(),
    (index, last) => {
      // Told late, a number alone would lead back once another action has been added.
      if (index !== (last ?? 0)) scheduleOnRN(report, index, index >= length);
    },
  );

  const isLaidOut = width > 0;
  const showEnd = () => {
    if (props.autoScrollToEndOnChange && isLaidOut) goTo(length);
  };
  const follow = useEffectEvent(showEnd);
  // A browser reports no new size when only the space around the tiles has grown, as it does at first.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was entered is shown.
  useEffect(() => follow(), [actions, isLaidOut]);

  const nextStep = useMemo(() => getNextStep(hand.history), [hand.history]);
  return (
    <Animated.ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      // Slower, a phone would leave out the last event of a quick series.
      scrollEventThrottle={16}
      onContentSizeChange={showEnd}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
      contentContainerStyle={[styles.tiles, { paddingHorizontal: Math.max(0, width - TILE_WIDTH) / 2 }]}
    >
      {actions.map((action, index) => (
        <PlayingHistoryItem
          // biome-ignore lint/suspicious/noArrayIndexKey: an action is known by its place alone.
          key={index}
          index={index}
          currentIndex={currentIndex}
          action={action}
          currency={hand.currency}
          onPress={
            hasPosition(action) ? undefined : () => props.onDealerActionPressed?.(getFirstCard(action))
          }
        />
      ))}
      <ClosingTile
        nextStep={nextStep}
        index={length}
        currentIndex={currentIndex}
        onPress={props.onActionPressed}
      />
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, width: '100%' },
  tiles: { alignItems: 'center', gap: STEP - TILE_WIDTH },
});
