/*
 * Asks during onboarding which features matter to the player and reports the answer to analytics.
 * The picks live in the onboarding flow, so they outlast this page. Pressing a tile hands the flow
 * a changed list, and the tiles are drawn from that list again. Continue stays disabled until
 * something is picked, then sends the events and calls next.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { toggleValue } from '@/domain/lists';
import { track, useTrackingEvent } from '@/platform/analytics';
import { Button, hapticSoft, Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Logo } from '../login/Logo';
import { type PageProps, useOnboardingFlowLogic } from './flow';
import { BottomBar, Page } from './parts';

/**
 * The key is what gets stored and tracked, while the name is just shown. Rewording a name is
 * harmless, but changing a key changes the name of its event.
 */
const features: [key: string, name: string, picture: IconName][] = [
  ['tracking', 'Tracking sessions', 'StopwatchDuotone'],
  ['calendar', 'Tournament calendar', 'CalendarDuotone'],
  ['hands', 'Recording hands', 'CardsDuotone'],
  ['staking', 'Staking', 'BoxDuotone'],
  ['scanning', 'Scanning tickets', 'CameraDuotone'],
  ['pdf-exports', 'PDF exports', 'PDFDuotone'],
  ['social', 'Supporting others', 'MegaphoneDuotone'],
  ['social-profile', 'Build a following', 'PlayersDuotone'],
];

/** Only tells the makers what players come for. */
export function FeatureListPage({ next }: PageProps) {
  const { selectedFeatures, setSelectedFeatures } = useOnboardingFlowLogic();
  useTrackingEvent('ONBOARDING_FEATURELIST_PAGE');

  const toggle = (key: string) => {
    // The setter takes a whole list and not an updater function, so the new list is worked out
    // from the picks of this render.
    setSelectedFeatures(toggleValue(selectedFeatures, key));
    hapticSoft();
  };
  const goOn = () => {
    track('ONBOARDING_FEATURES_SELECTED');
    // One event for each pick, after the one for the step: two picks make three events. Hyphens
    // stay as they are, so 'pdf-exports' is sent as ONBOARDING_FEATURE_PDF-EXPORTS.
    for (const key of selectedFeatures) track(`ONBOARDING_FEATURE_${key.toUpperCase()}`);
    next();
  };
  return (
    <Page>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Logo />
        <Text large medium style={styles.centred}>
          Which features are most important to you?
        </Text>
        <View style={styles.tiles}>
          {features.map(([key, name, picture]) => (
            <Feature
              key={key}
              name={name}
              picture={picture}
              selected={selectedFeatures.includes(key)}
              onPress={() => toggle(key)}
            />
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <Button text="Continue" disabled={!selectedFeatures.length} onPress={goOn} />
        <Text small color="general.textColorLight" style={styles.centred}>
          We use this to optimize your Stackory experience.
        </Text>
      </BottomBar>
    </Page>
  );
}

interface FeatureProps {
  name: string;
  picture: IconName;
  selected: boolean;
  onPress: () => void;
}

/**
 * The role and aria-checked tell a screen reader what others see from the colours, since the tile
 * shows no tick.
 */
function Feature({ name, picture, selected, onPress }: FeatureProps) {
  const theme = useTheme();
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={selected}
      onPress={onPress}
      style={[styles.tile, selected && styles.selected]}
    >
      <Icon name={picture} size={36} color={selected ? CHOSEN : theme.general.iconColorLight} />
      <Text medium style={styles.centred}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * Has to stand above the styles, which read it as soon as the module loads. Feature reads it
 * later, when it renders.
 */
const CHOSEN = '#4f46e5';

/**
 * Two tiles of 48% fill a row and leave 4% between them, so the eight features make four rows.
 * Each tile has the wide border from the start, almost invisible, so selecting one changes colours
 * and doesn't shift the layout.
 */
const styles = StyleSheet.create({
  body: { flex: 1, width: '100%' },
  content: { alignItems: 'center', gap: 20, padding: 16, paddingTop: 24 },
  centred: { textAlign: 'center' },
  tiles: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
  },
  tile: {
    width: '48%',
    minHeight: 112,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 4,
    borderRadius: 14,
    borderColor: '#00000005',
    backgroundColor: '#00000008',
  },
  selected: { borderColor: CHOSEN, backgroundColor: '#e0e7ff' },
});
