/*
 * Shows ScreenContainer with different corners and widths, then the full-screen loader, each in a
 * small bordered box in place of a whole screen. The variants are plain props in a table: a new
 * entry there is enough for another specimen.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons';
import {
  FullScreenLoader,
  ScreenContainer,
  type ScreenContainerProps,
  ScreenTitle,
  ShareCorner,
} from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

/**
 * Each key completes the title of its specimen, as in "ScreenContainer with a back button", and
 * serves as the React key too.
 */
const frames: Record<string, ScreenContainerProps> = {
  'with a back button': { withBackButton: true },
  'with a cross, white': { withBackButton: true, xInsteadOfBack: true, white: true },
  'with more options': { withBackButton: true, onMorePress: () => undefined },
  'with a component of its own, wide': {
    withBackButton: true,
    xInsteadOfBack: true,
    wide: true,
    topRightComponent: <Button small noFullWidth text="Save" />,
  },
  'with a ShareCorner': {
    withBackButton: true,
    topRightComponent: <ShareCorner onPress={() => undefined} />,
  },
  'with a busy ShareCorner': {
    withBackButton: true,
    topRightComponent: <ShareCorner busy onPress={() => undefined} />,
  },
};

export function FramesPage() {
  const { card } = useTheme();
  // The border takes its colour from the current theme, so the boxes follow a change between light
  // and dark.
  const screen = [styles.screen, { borderColor: card.border }];
  return (
    <>
      {Object.entries(frames).map(([name, frame]) => (
        <Specimen key={name} title={`ScreenContainer ${name}`}>
          <View style={screen}>
            <ScreenContainer {...frame}>
              <ScreenTitle>A rather long title of a screen</ScreenTitle>
              <Text>What the screen holds</Text>
            </ScreenContainer>
          </View>
        </Specimen>
      ))}
      <Specimen title="FullScreenLoader, dark and light">
        <View style={screen}>
          <FullScreenLoader label="Your sessions are being imported" />
        </View>
        <View style={screen}>
          <FullScreenLoader light label="Your sessions are being imported" />
        </View>
      </Specimen>
    </>
  );
}

/**
 * The fixed height gives the content a screen to fill, and overflow cuts off what exceeds it and
 * rounds the corners.
 */
const styles = StyleSheet.create({
  screen: { height: 140, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
});
