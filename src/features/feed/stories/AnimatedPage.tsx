import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface AnimatedPageProps {
  place: SharedValue<number>;
  index: number;
  isActive: boolean;
  children: ReactNode;
}

/** One side of the cube that the pages turn on. */
export function AnimatedPage({ place, index, isActive, children }: AnimatedPageProps) {
  const { width } = useWindowDimensions();
  const turned = useAnimatedStyle(() => {
    const away = index - place.get();
    return {
      opacity: Math.abs(away) < 1 ? 1 : 0,
      // It turns about the edge that it shares with its neighbour.
      transformOrigin: away > 0 ? 'left' : 'right',
      transform: [{ perspective: width * 2.5 }, { translateX: away * width }, { rotateY: `${away * 90}deg` }],
    };
  });
  return (
    <Animated.View
      aria-hidden={!isActive}
      pointerEvents={isActive ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, turned]}
    >
      {children}
    </Animated.View>
  );
}
