/*
 * Keeps a paging scroll view and the owner's `index` in step, both ways. A swipe reports the page
 * that is nearest, and a new `index` from outside scrolls there without animation.
 */
import { Children, type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

interface PagesProps {
  width: number;
  index: number;
  onIndexChange: (index: number) => void;
  isFixed?: boolean;
  children: ReactNode;
}

/** A row to leaf through, one child at a time. */
export function Pages({ width, index, onIndexChange, isFixed, children }: PagesProps) {
  const count = Children.count(children);
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  // The page that both sides last agreed on. A swipe sets it before the owner hears of it, so the
  // `index` that comes back doesn't scroll again and cut the swipe short.
  const shown = useRef(0);
  useEffect(() => {
    // Without a width each page would lie at 0, so the first jump waits for one.
    if (width && shown.current !== index) {
      ref.current?.scrollTo({ x: index * width, animated: false });
      shown.current = index;
    }
  }, [width, index]);
  return (
    <ScrollView
      ref={ref}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEnabled={count > 1 && !isFixed}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => {
        const next = Math.round(nativeEvent.contentOffset.x / width);
        if (next === shown.current || next >= count) return;
        shown.current = next;
        onIndexChange(next);
      }}
    >
      {Children.map(children, (child) => (
        <View style={{ width }}>{child}</View>
      ))}
    </ScrollView>
  );
}
