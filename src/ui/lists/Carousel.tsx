/*
 * Lays pages of one width side by side and shrinks and shifts each by its distance from the
 * middle. The scroll position goes two ways: a shared value drives the look of the pages, and
 * scroll events become the index told to the owner. The owner turns pages through the ref.
 */
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
} from 'react-native-reanimated';

export interface CarouselHandle {
  /** Turns to that page. */
  show: (index: number) => void;
}

interface CarouselProps<Item> {
  ref?: Ref<CarouselHandle>;
  items: readonly Item[];
  /** Width by height, unless the height is given. */
  aspectRatio?: number;
  height?: number;
  renderItem: (item: Item) => ReactNode;
  /** The page that is nearest to the middle. */
  onIndex: (index: number) => void;
}

/** One page for each item, as wide as the window; the neighbours peep in at the sides. */
export function Carousel<Item extends { id: string }>({
  items,
  renderItem,
  onIndex,
  ...props
}: CarouselProps<Item>) {
  const width = Math.min(useWindowDimensions().width, widest);
  // A window 390 wide and a ratio of 1.5 give pages of 390 by 260.
  const height = props.height ?? width / (props.aspectRatio ?? 1);
  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(list);
  // With no dependency list the handle is renewed at each render, so `show` uses the present
  // width.
  useImperativeHandle(props.ref, () => ({
    show: (index) => list.current?.scrollTo({ x: index * width, animated: true }),
  }));

  // At a width of 400, 590 gives page 1 and 610 page 2. The same index may be told many times in a
  // row.
  const tellNearest = (x: number) => onIndex(Math.min(items.length - 1, Math.max(0, Math.round(x / width))));
  return (
    <Animated.ScrollView
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => tellNearest(nativeEvent.contentOffset.x)}
      style={[styles.carousel, { width }]}
    >
      {items.map((item, index) => (
        <Page key={item.id} {...{ index, width, height, offset }}>
          {renderItem(item)}
        </Page>
      ))}
    </Animated.ScrollView>
  );
}

/** Of the windows that are wider than a hand. */
const widest = 480;

interface PageProps {
  index: number;
  width: number;
  height: number;
  offset: SharedValue<number>;
  children: ReactNode;
}

function Page({ index, width, height, offset, children }: PageProps) {
  const style = useAnimatedStyle(() => {
    const distance = index - offset.get() / width;
    const scale = interpolate(Math.abs(distance), [0, 1], [0.92, 0.8], 'clamp');
    // At a width of 400 the next page shrinks to 320, which frees 40 at each side, and moves 48 to
    // the left: its edge comes 8 into view.
    return { transform: [{ translateX: -distance * width * 0.12 }, { scale }] };
  });
  return <Animated.View style={[{ width, height }, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ carousel: { flexGrow: 0, alignSelf: 'center' } });
