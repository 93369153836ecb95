import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { CheckIcon } from '../icons';
import { useTheme } from '../theme';

const colors = ['#f39c12', '#3498db', '#9b59b6', '#f1c40f'];
const sparks = Array.from({ length: 12 }, (_, number) => ({
  number,
  angle: (number / 12) * 2 * Math.PI,
  // Every second one flies less far.
  reach: number % 2 ? 0.9 : 0.68,
}));

/** A check mark that pops up once, in place of a picture. */
export function SuccessAnimation() {
  const { successColor } = useTheme().general;
  const width = useWindowDimensions().width * 0.75;
  const height = width * 0.6;
  const size = height * 0.5;
  return (
    <View aria-hidden style={[styles.stage, { width, height }]}>
      {sparks.map(({ number, angle, reach }) => (
        <Animated.View
          key={number}
          style={[
            styles.spark,
            { backgroundColor: colors[number % colors.length] },
            play(flight(angle, size * reach), 700, 150),
          ]}
        />
      ))}
      <Animated.View
        style={[
          styles.disc,
          { width: size, height: size, borderRadius: size / 2, backgroundColor: successColor },
          play(pop, 500),
        ]}
      >
        <Animated.View style={play(pop, 400, 250)}>
          <CheckIcon size={size * 0.56} weight="bold" color="#fff" />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/** The screen slides in first. */
const PAUSE = 200;
const play = (animationName: CSSAnimationKeyframes, animationDuration: number, delay = 0) => ({
  animationName,
  animationDuration,
  animationDelay: PAUSE + delay,
  animationTimingFunction: 'ease-out' as const,
  animationFillMode: 'both' as const,
});

const pop: CSSAnimationKeyframes = {
  '0%': { transform: [{ scale: 0 }] },
  '65%': { transform: [{ scale: 1.12 }] },
  '100%': { transform: [{ scale: 1 }] },
};

function flight(angle: number, distance: number): CSSAnimationKeyframes {
  const at = (share: number, opacity: number) => ({
    opacity,
    transform: [
      { translateX: Math.cos(angle) * distance * share },
      { translateY: Math.sin(angle) * distance * share },
    ],
  });
  return { '0%': at(0.4, 0), '20%': at(0.7, 1), '70%': at(1, 1), '100%': at(1.05, 0) };
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center' },
  spark: { position: 'absolute', width: 8, height: 8, borderRadius: 4 },
});
