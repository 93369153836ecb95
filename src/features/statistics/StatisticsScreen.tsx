import { ScrollView, View } from 'react-native';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { getDiscreteMode, getSelectedStatsTab, setStatsScreenTab } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Touchable } from '@/ui/buttons';
import { EyeSlashIcon, XIcon } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { TabView } from '@/ui/misc';
import { PlainScreenContainer, StatusBarPusher } from '@/ui/screens';
import { useTurnOffFocusMode } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { StatisticsTab } from './StatisticsTab';
import { cashgames, general, tournaments } from './tabs';

export function StatisticsScreen() {
  useI18n();
  const isFocusMode = useAppSelector(getDiscreteMode);
  return (
    <PlainScreenContainer testID="StatisticsScreen">
      <StatusBarPusher />
      {isFocusMode ? <PerformanceScreen /> : <Tabs />}
    </PlainScreenContainer>
  );
}

function Tabs() {
  const styles = useStyles();
  const { left, right } = usePaddedSafeAreaInsets();
  const dispatch = useAppDispatch();
  const selected = useAppSelector(getSelectedStatsTab);
  const select = (key: typeof selected) => {
    dispatch(setStatsScreenTab(key));
    track(`STATS_${key.toUpperCase()}_TAB`);
  };
  return (
    <View style={[styles.fill, { marginLeft: left, marginRight: right }]}>
      <TabView
        tabs={[
          { key: 'general', name: t('StatisticsScreen.all'), flex: 3 },
          { key: 'cashgames', name: t('StatisticsScreen.cashgames'), flex: 4 },
          { key: 'tournaments', name: t('StatisticsScreen.tournaments'), flex: 4 },
        ]}
        selectedKey={selected}
        onSelectKey={select}
        style={styles.tabs}
      />
      {selected === 'general' && <StatisticsTab key={selected} content={general} />}
      {selected === 'cashgames' && <StatisticsTab key={selected} content={cashgames} />}
      {selected === 'tournaments' && <StatisticsTab key={selected} content={tournaments} />}
    </View>
  );
}

/** In place of all figures in focus mode. */
function PerformanceScreen() {
  const styles = useStyles();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.calm}>
      <FocusBadge />
      <Text small color="general.textColorLight" style={styles.explanation}>
        {t('StatisticsScreen.whileInFocusModeDescription')}
      </Text>
    </ScrollView>
  );
}

function FocusBadge() {
  const styles = useStyles();
  const { textColor } = useTheme().general;
  const { onPress } = useTurnOffFocusMode();
  return (
    <Touchable accessibilityRole="button" hitSlop={12} style={styles.badge} onPress={onPress}>
      <EyeSlashIcon size={18} color={textColor} />
      <Text medium>{t('HomeScreen.focusMode')}</Text>
      <XIcon size={14} weight="bold" color={textColor} />
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  tabs: { marginTop: 12 },
  calm: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  explanation: { textAlign: 'center' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 24,
    opacity: 0.9,
    backgroundColor: theme.focusBadge.background,
  },
}));
