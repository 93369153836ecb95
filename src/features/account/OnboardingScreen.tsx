/*
 * Shows the onboarding pages one at a time, with an index as the only state. The flow provider
 * supplies the list of pages, and each page gets a function to move on and learns whether it is
 * the last.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { setHasSeenOnboarding } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { StatusBarPusher } from '@/ui/screens';
import { light, ThemeContext, useTheme } from '@/ui/theme';
import { OnboardingFlowProvider } from './onboarding/OnboardingFlowProvider';

/** Greets a new player, page by page. It counts as seen even when it is left early. */
export function OnboardingScreen() {
  // Read outside the light theme set below, so the status bar follows the player's own theme while
  // the pages are always light.
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { bottom } = usePaddedSafeAreaInsets();
  // Also serves as the key of the animated view: a new index mounts a new view, which makes the
  // old page slide out and the next slide in. Page 0 appears without sliding.
  const [index, setIndex] = useState(0);
  useEffect(() => void dispatch(setHasSeenOnboarding(true)), [dispatch]);
  return (
    <>
      <StatusBarPusher backgroundColor={theme.settings.background} isLight={theme.name === 'light'} />
      <ThemeContext value={light}>
        <OnboardingFlowProvider>
          {({ carouselPages }) => {
            // The index has no upper bound, so the last page must leave by other means than next.
            const Page = carouselPages[index]!;
            return (
              <View
                testID="OnboardingScreen"
                style={[styles.pages, { paddingBottom: Math.max(12, bottom + 8) }]}
              >
                <Animated.View
                  key={index}
                  entering={index ? SlideInRight : undefined}
                  exiting={SlideOutLeft}
                  style={styles.page}
                >
                  <Page next={() => setIndex(index + 1)} isLast={index === carouselPages.length - 1} />
                </Animated.View>
              </View>
            );
          }}
        </OnboardingFlowProvider>
      </ThemeContext>
    </>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1, overflow: 'hidden', backgroundColor: light.backgroundColor },
  page: { flex: 1 },
});
