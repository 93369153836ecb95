/*
 * Gives the onboarding pages their common look: a centred column that fills the height, content
 * that fades in after a delay, a bar at the bottom and a row of stars.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { FadeIn as Fading } from 'react-native-reanimated';
import { StarIcon } from '@/ui/icons';
import { makeStyles } from '@/ui/theme';

/**
 * The caller's style comes last and wins where both set the same property; the other props,
 * children included, pass through.
 */
export function Page({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.page, style]} />;
}

interface FadeInProps {
  /** In milliseconds. */
  delay: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The fade takes 500 ms once the delay is over. It belongs to the mounting of the view, so a new
 * delay on a later render doesn't replay it.
 */
export const FadeIn = ({ delay, ...props }: FadeInProps) => (
  <Animated.View entering={Fading.delay(delay).duration(500)} {...props} />
);

/** The page's button, below a thin line. */
export function BottomBar({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.bar}>{children}</View>;
}

/**
 * The number of stars is fixed at five. They are decoration, and hidden from screen readers.
 */
export function Stars({ color, size }: { color: string; size: number }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.stars}>
      {[1, 2, 3, 4, 5].map((star) => (
        <StarIcon key={star} size={size} weight="fill" color={color} />
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, width: '100%', alignItems: 'center' },
  bar: {
    width: '100%',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: theme.home.section.seperator,
  },
  stars: { flexDirection: 'row', gap: 2 },
}));
