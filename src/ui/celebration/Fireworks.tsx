import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

const palette = ['#e74c3c', '#f39c12', '#f1c40f', '#3498db', '#2ecc71'];
const radius = 400;
const rings = [
  { sparks: 22, reach: 1 },
  { sparks: 16, reach: 0.62 },
  { sparks: 10, reach: 0.3 },
];

/** Four bursts at places of their own. They take no touches. */
export function Fireworks() {
  const { width, height } = useWindowDimensions();
  const [{ colors, places }] = useState(() => {
    const left = Math.floor(Math.random() * palette.length);
    return {
      colors: palette.filter((_, place) => place !== left),
      places: [0, 1, 2, 3].map((number) => ({
        delay: number * 260,
        x: Math.random() * width,
        y: Math.random() * height,
      })),
    };
  });
  return (
    <View style={styles.sky} aria-hidden>
      {places.map(({ delay, x, y }) => (
        <View key={delay} style={[styles.burst, { left: x, top: y }]}>
          <Burst colors={colors} delay={delay} />
        </View>
      ))}
    </View>
  );
}

function Burst({ colors, delay }: { colors: string[]; delay: number }) {
  const [sparks] = useState(() =>
    rings.flatMap(({ sparks, reach }) =>
      Array.from({ length: sparks }, (_, number) => {
        const angle = ((number + Math.random() * 0.5) / sparks) * 2 * Math.PI;
        const distance = radius * reach * (0.8 + Math.random() * 0.2);
        return { key: `${reach} ${number}`, color: colors[number % colors.length], angle, distance };
      }),
    ),
  );
  return sparks.map(({ key, color, angle, distance }) => (
    <Animated.View
      key={key}
      style={[
        styles.spark,
        { backgroundColor: color },
        {
          animationName: flight(angle, distance),
          animationDuration: 1600,
          animationDelay: delay,
          animationTimingFunction: 'linear',
          animationFillMode: 'both',
        },
      ]}
    />
  ));
}

/** Fast at first, then hanging in the air and sinking while it fades. */
function flight(angle: number, distance: number): CSSAnimationKeyframes {
  const at = (share: number, sunk: number, scale: number, opacity: number) => ({
    opacity,
    transform: [
      { translateX: Math.cos(angle) * distance * share },
      { translateY: Math.sin(angle) * distance * share + sunk },
      { rotate: `${angle}rad` },
      { scaleX: scale },
      { scaleY: Math.min(scale, 1) },
    ],
  });
  return {
    '0%': at(0, 0, 0.2, 0),
    '5%': at(0.2, 0, 2.5, 1),
    '25%': at(0.68, 0, 2, 1),
    '50%': at(0.9, 12, 1.2, 1),
    '100%': at(1, 70, 0.3, 0),
  };
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, zIndex: 1, overflow: 'hidden', pointerEvents: 'none' },
  burst: { position: 'absolute', width: 0, height: 0 },
  spark: { position: 'absolute', width: 7, height: 5, borderRadius: 3 },
});
