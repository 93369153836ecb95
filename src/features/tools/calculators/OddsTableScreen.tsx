import { useState } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { useTrackingEvent } from '@/platform/analytics';
import { Touchable } from '@/ui/buttons';
import { SwitchIcon } from '@/ui/icons';
import { roundTo } from '@/ui/inputs';
import { ScreenWithHeader } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { OUTS_DATA, RANDOM_STATS } from './odds';

const toPercent = (chance: number) => `${chance}%`;
const toOdds = (chance: number) => `${roundTo((100 - chance) / chance, 1).toFixed(1)} to 1`;

export function OddsTableScreen() {
  useTrackingEvent('OPEN_POKER_ODDS');
  const styles = useStyles();
  const [showsOdds, setShowsOdds] = useState(false);
  const write = showsOdds ? toOdds : toPercent;
  return (
    <ScreenWithHeader
      title={t('ToolsScreen.pokerOddsTitle')}
      subtitle={t('ToolsScreen.pokerOddsSubtitle')}
      renderChildren={() => (
        <Touchable
          accessibilityRole="switch"
          accessibilityLabel={t('ToolsScreen.pokerOdds')}
          aria-checked={showsOdds}
          hitSlop={8}
          onPress={() => setShowsOdds(!showsOdds)}
        >
          <SwitchIcon size={32} />
        </Touchable>
      )}
      testID="OddsTableScreen"
    >
      {OUTS_DATA.map(({ num, description, p1, p2 }) => (
        <View key={num} style={styles.line}>
          <Named name={`${num} ${num === 1 ? 'out' : 'outs'}`} description={description} />
          <Figure value={write(p2)} label={t('ToolsScreen.onTheTurn')} />
          <Figure value={write(p1)} label={t('ToolsScreen.onTheRiver')} />
        </View>
      ))}
      <Text bold style={styles.heading}>
        {t('ToolsScreen.oddsOfFlopping')}
      </Text>
      {RANDOM_STATS.map(({ name, description, p1, p2 }) => (
        <View key={name} style={styles.line}>
          <Named name={name} description={description} />
          <Text medium maxFontSizeMultiplier={1.5}>{`${p1} ${t('OddsTableScreen.or')} ${p2}`}</Text>
        </View>
      ))}
    </ScreenWithHeader>
  );
}

function Named({ name, description }: { name: string; description: string }) {
  const styles = useStyles();
  return (
    <View style={styles.named}>
      <Text medium color="tools.pokerOdds.mainText">
        {name}
      </Text>
      <Text small color="tools.pokerOdds.exampleText">
        {description}
      </Text>
    </View>
  );
}

function Figure({ value, label }: { value: string; label: string }) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <Text bold maxFontSizeMultiplier={1.5} color="tools.pokerOdds.mainText">
        {value}
      </Text>
      <Text mini color="tools.pokerOdds.exampleText">
        {label}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  line: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: theme.card.border,
  },
  named: { flex: 1 },
  figure: { width: 76, alignItems: 'flex-end' },
  heading: { alignSelf: 'flex-start', marginTop: 32, marginBottom: 8 },
}));
