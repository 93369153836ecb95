import { useState } from 'react';
import { View } from 'react-native';
import type { StakingPackage } from '@/domain/staking';
import { t } from '@/i18n';
import { useStakingPackageStackNavigation } from '@/navigation';
import { Button, Touchable } from '@/ui/buttons';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { ModeExplanationModal } from './ModeExplanationModal';

type Mode = StakingPackage['type'];

const modes: { mode: Mode; name: string; lines: string[] }[] = [
  {
    mode: 'SIMPLE',
    name: 'Simple',
    lines: [
      '• Sell action for one tournament',
      '**OR**',
      '• Sell the **same percentage for multiple tournaments**',
      '• Markups can still differ between tournaments',
    ],
  },
  {
    mode: 'ADVANCED',
    name: 'Advanced',
    lines: [
      '• Sell a **varying percentage for multiple tournaments**',
      '• Markups can still differ between tournaments',
    ],
  },
];

/** The first step to a new package: whether its tournaments are sold alike. */
export function ChoosePackageTypeScreen() {
  const styles = useStyles();
  const navigation = useStakingPackageStackNavigation();
  const [selected, select] = useState<Mode>('SIMPLE');
  const [explained, explain] = useState<Mode>();
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="ChoosePackageTypeScreen">
      <ScreenTitle>Pick a mode</ScreenTitle>
      <ScreenBody contentContainerStyle={styles.body}>
        <View role="radiogroup" style={styles.cards}>
          {modes.map(({ mode, name, lines }) => (
            <View key={mode} style={[styles.card, mode === selected && styles.selected]}>
              <Touchable
                accessibilityRole="radio"
                aria-checked={mode === selected}
                activeOpacity={0.8}
                onPress={() => select(mode)}
                style={styles.texts}
              >
                <Text large medium>
                  {name}
                </Text>
                {lines.map((line) => (
                  <PartialBoldText key={line} small useBoldInsteadOfMedium content={line} />
                ))}
              </Touchable>
              <Touchable
                accessibilityRole="button"
                accessibilityLabel={`${name}: View example`}
                hitSlop={10}
                onPress={() => explain(mode)}
                style={styles.link}
              >
                <Text small medium color="purpleText">
                  View example
                </Text>
              </Touchable>
            </View>
          ))}
        </View>
        <Button
          text={t('Common.continue')}
          onPress={() => navigation.navigate('CreatePackage', { type: selected })}
        />
      </ScreenBody>
      <ModeExplanationModal mode={explained} onClose={() => explain(undefined)} />
    </ScreenContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  body: { gap: 20, paddingHorizontal: 4 },
  cards: { width: '100%', gap: 12 },
  card: {
    borderRadius: 12,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: theme.importDataCTA.background,
  },
  selected: { borderColor: theme.button.primary.background },
  texts: { gap: 8, padding: 16, paddingBottom: 10 },
  link: { alignSelf: 'flex-start', marginHorizontal: 16, marginBottom: 16 },
}));
