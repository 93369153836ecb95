import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons';
import { ScreenContainer, type ScreenContainerProps, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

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
};

export function FramesPage() {
  const { card } = useTheme();
  return Object.entries(frames).map(([name, frame]) => (
    <Specimen key={name} title={`ScreenContainer ${name}`}>
      <View style={[styles.screen, { borderColor: card.border }]}>
        <ScreenContainer {...frame}>
          <ScreenTitle>A rather long title of a screen</ScreenTitle>
          <Text>What the screen holds</Text>
        </ScreenContainer>
      </View>
    </Specimen>
  ));
}

const styles = StyleSheet.create({
  screen: { height: 140, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
});
