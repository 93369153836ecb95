/*
 * Draws four growing stacks of chips that drop in one after another, with the logo fading in below
 * if it is asked for. All sizes derive from the width of the window. One counter runs through the
 * stacks during rendering and gives each chip a later start than the one before.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, FadeIn, FadeInUp, FadeOut } from 'react-native-reanimated';
import { Logo } from './Logo';

const PURPLE = '#6238eb';
const RED = '#e5484d';
const GOLD = '#f5b942';

/** A bankroll that grows, from the bottom chip of each stack to the top. */
const stacks = [
  [PURPLE, GOLD],
  [RED, PURPLE, PURPLE],
  [PURPLE, PURPLE, RED, GOLD],
  [GOLD, PURPLE, RED, PURPLE, PURPLE, GOLD],
];
/**
 * In milliseconds. The 15 chips make ALL_FALLEN 675: the last chip starts at 630 and moves for
 * 220, so the name begins to appear during its fall.
 */
const BETWEEN_CHIPS = 45;
const ALL_FALLEN = stacks.flat().length * BETWEEN_CHIPS;

/** Chips fall into their stacks, once, and the app says who it is. */
export function ChipStacks({ withName }: { withName: boolean }) {
  const width = useWindowDimensions().width * 0.75;
  // Four stacks take 4 of the 5.6 chip widths. The other 1.6 are shared by the three gaps, about
  // half a chip each.
  const chip = width / 5.6;
  // Starts at 0 in each render, and map visits the chips from left to right and from bottom to
  // top. Entering animations run only when a chip mounts, so later renders do not repeat the fall.
  let fallen = 0;
  return (
    <View aria-hidden style={[styles.table, { width, height: width * 0.6 }]}>
      {stacks.map((colors, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the stacks never change.
        <View key={place} style={styles.stack}>
          {colors.map((color, height) => (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: nor do their chips.
              key={height}
              entering={FadeInUp.delay(fallen++ * BETWEEN_CHIPS)
                .duration(220)
                .easing(Easing.quad)}
              style={[styles.chip, { width: chip, height: chip * 0.22, backgroundColor: color }]}
            >
              <View style={[styles.stripe, { width: chip * 0.1 }]} />
              <View style={[styles.stripe, { width: chip * 0.1 }]} />
              <View style={[styles.stripe, { width: chip * 0.1 }]} />
            </Animated.View>
          ))}
        </View>
      ))}
      {withName && (
        <Animated.View
          entering={FadeIn.delay(ALL_FALLEN)}
          exiting={FadeOut.duration(150)}
          style={styles.name}
        >
          <Logo />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The reversed column puts the first colour at the bottom. The name is placed absolutely below the
 * table, so its coming and going does not move the stacks.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  name: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    alignItems: 'center',
    marginTop: 28,
  },
  stack: { flexDirection: 'column-reverse', gap: 1.5 },
  chip: { flexDirection: 'row', justifyContent: 'space-evenly', borderRadius: 5, overflow: 'hidden' },
  stripe: { height: '100%', backgroundColor: '#ffffff80' },
});
