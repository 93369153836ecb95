import { type ComponentRef, useEffect, useLayoutEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { adjustable } from '../inputs/adjustable';
import { Text } from '../text';

export const rowHeight = 40;
const rowsShown = 5;
const margin = (rowHeight * (rowsShown - 1)) / 2;

interface WheelProps {
  label: string;
  items: readonly string[];
  index: number;
  onIndex: (index: number) => void;
  /** Told when it starts to turn and when it has come to rest. */
  onSpin?: (isSpinning: boolean) => void;
}

/** A column of texts, the middle one of which is chosen. */
export function Wheel({ label, items, index, onIndex, onSpin }: WheelProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useLayoutEffect(() => {
    list.current?.scrollTo({ y: index * rowHeight, animated: false });
  }, [index]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const turn = (y: number) => {
    // It was put there, not turned.
    if (rest.current === undefined && Math.abs(y - index * rowHeight) < 1) return;
    if (rest.current === undefined) onSpin?.(true);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      rest.current = undefined;
      onSpin?.(false);
      const next = Math.min(items.length - 1, Math.max(0, Math.round(y / rowHeight)));
      if (next !== index) onIndex(next);
      else list.current?.scrollTo({ y: index * rowHeight, animated: true });
    }, 120);
  };
  return (
    <View
      {...adjustable({
        label,
        value: index,
        maximum: items.length - 1,
        text: items[index],
        onChange: onIndex,
      })}
      style={styles.wheel}
    >
      <View aria-hidden style={styles.whole}>
        <ScrollView
          ref={list}
          tabIndex={-1}
          style={styles.list}
          contentContainerStyle={styles.items}
          contentOffset={{ x: 0, y: index * rowHeight }}
          showsVerticalScrollIndicator={false}
          snapToInterval={rowHeight}
          decelerationRate="fast"
          nestedScrollEnabled
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => turn(nativeEvent.contentOffset.y)}
        >
          {items.map((item, place) => {
            const distance = Math.abs(place - index);
            return (
              <Pressable
                key={item}
                tabIndex={-1}
                style={styles.item}
                onPress={() => list.current?.scrollTo({ y: place * rowHeight, animated: true })}
              >
                <View style={{ opacity: distance === 0 ? 1 : distance === 1 ? 0.5 : 0.25 }}>
                  <Text large medium={distance === 0} numberOfLines={1} maxFontSizeMultiplier={1.2}>
                    {item}
                  </Text>
                </View>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: rowHeight * rowsShown },
  whole: { flex: 1 },
  // Browsers snap through CSS, phones by the list's own properties.
  list: { flex: 1, ...{ scrollSnapType: 'y mandatory' } },
  items: { paddingVertical: margin },
  item: {
    height: rowHeight,
    alignItems: 'center',
    justifyContent: 'center',
    ...{ scrollSnapAlign: 'center' },
  },
});
