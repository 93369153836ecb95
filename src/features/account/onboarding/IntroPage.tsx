/*
 * Greets a new player with a page that appears piece by piece and ends with the button that moves
 * the flow on. The order comes from delays that must be kept in step by hand: 500 for the
 * greeting, 900 for the chips, then 2250, 2750 and 3250 for the line, the badge and the button.
 * The chips wait on a timer of their own and the rest on FadeIn.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Ellipse, G } from 'react-native-svg';
import { useTrackingEvent } from '@/platform/analytics';
import { Button } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { ChipStacks } from '../login/ChipStacks';
import type { PageProps } from './flow';
import { BottomBar, FadeIn, Page, Stars } from './parts';
import { useDefaultCurrency } from './useDefaultCurrency';

export function IntroPage({ next }: PageProps) {
  // Shared by the laurel and the stars, so that the badge has one colour.
  const gold = useTheme().colors.tw.yellow500;
  useTrackingEvent('ONBOARDING_INTRO_PAGE');
  useDefaultCurrency();
  return (
    <Page>
      <View style={styles.content}>
        <FadeIn delay={500}>
          <Text XXL bold>
            Hi, welcome to
          </Text>
        </FadeIn>
        <Greeting />
        <FadeIn delay={2250} style={styles.line}>
          <Text large style={styles.centred}>
            Join other poker players on their journey
          </Text>
        </FadeIn>
        <FadeIn delay={2750} style={styles.badge}>
          <View style={styles.laurel}>
            <Laurel color={gold} />
            <Text XXL bold>
              #1
            </Text>
          </View>
          <Stars color={gold} size={18} />
          <Text>Your poker companion</Text>
        </FadeIn>
      </View>
      <FadeIn delay={3250} style={styles.bar}>
        <BottomBar>
          <Button text="Get started" onPress={next} />
        </BottomBar>
      </FadeIn>
    </Page>
  );
}

/** Keeps its place until the chips fall. */
function Greeting() {
  // Grows with the window: a width of 400 gives 400 * 0.45 + 80 = 260. The height is fixed before
  // the chips are there, so the texts around them don't jump when they appear.
  const height = useWindowDimensions().width * 0.45 + 80;
  const [isPlaying, setPlaying] = useState(false);
  // Runs once for each mount. The cleanup stops the timer when the player leaves within the 900
  // ms, so it can't set state for a greeting that is gone.
  useEffect(() => {
    const timer = setTimeout(() => setPlaying(true), 900);
    return () => clearTimeout(timer);
  }, []);
  return <View style={[styles.greeting, { height }]}>{isPlaying && <ChipStacks withName />}</View>;
}

/** Two branches of eight leaves. */
const Laurel = ({ color }: { color: string }) => (
  <Svg viewBox="0 0 100 80" width={100} height={80} style={{ position: 'absolute' }}>
    {[1, -1].map((side) => (
      <G key={side} transform={`translate(50 40) scale(${side} 1)`}>
        {[-50, -30, -10, 10, 30, 50, 70].map((angle) => (
          <Ellipse
            key={angle}
            cx={38}
            rx={4}
            ry={8}
            fill={color}
            transform={`rotate(${angle}) rotate(${-25} 38 0)`}
          />
        ))}
      </G>
    ))}
  </Svg>
);

/**
 * The laurel box has the same 100 by 80 as the drawing. The drawing is positioned absolutely and
 * takes no room, so the #1 is centred between the branches.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  greeting: { alignItems: 'center' },
  line: { maxWidth: 350, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  badge: { alignItems: 'center', gap: 6 },
  laurel: { width: 100, height: 80, alignItems: 'center', justifyContent: 'center' },
  bar: { width: '100%' },
});
