import { View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getBankrolls } from '@/state/bankrolls';
import { getAppliedFilters } from '@/state/device';
import { hasSeenCurrencyNoticeInStats, setHasSeenCurrencyNoticeInStats } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { Box } from '@/ui/cards';
import { CaretRightIcon, FunnelSimpleIcon, InfoIcon, XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

/** Tells a player with several currencies once which one the figures are in. */
export function CurrencyNotice() {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(hasSeenCurrencyNoticeInStats);
  const currencies = new Set(useAppSelector(getBankrolls).map(({ currency }) => currency));
  if (isSeen || currencies.size < 2) return null;
  return (
    <View style={styles.notice}>
      <InfoIcon size={20} color={iconColor} />
      <Text small style={styles.fill}>
        {t('StatisticsScreen.currencyNotice')}
      </Text>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={say('Dismiss')}
        hitSlop={12}
        style={styles.dismiss}
        onPress={() => dispatch(setHasSeenCurrencyNoticeInStats(true))}
      >
        <XIcon size={16} weight="bold" color={iconColor} />
      </Touchable>
    </View>
  );
}

export function FilterButton() {
  const styles = useStyles();
  const { icon } = useTheme().filterButton;
  const navigation = useHomeNavigation();
  const isFiltered = useAppSelector((state) => getAppliedFilters(state).length > 0);
  const open = () => {
    track('STATS_FILTER_BUTTON');
    navigation.navigate('StatisticsFiltersScreen', { mode: 'stats' });
  };
  return (
    <View>
      <Box accessibilityLabel={t('StatisticsScreen.filters')} style={styles.filter} onPress={open}>
        <FunnelSimpleIcon size={24} color={icon} />
      </Box>
      {isFiltered && <View style={styles.dot} />}
    </View>
  );
}

export function ReportButton({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = useStyles();
  const { chevron } = useTheme().reportButton;
  return (
    <Box style={styles.report} onPress={onPress}>
      <Text numberOfLines={1} adjustsFontSizeToFit color="reportButton.subtleText" style={styles.fill}>
        {t('StatisticsScreen.statisticsBy')} <Text medium>{label}</Text>
      </Text>
      <CaretRightIcon size={16} weight="bold" color={chevron} />
    </Box>
  );
}

const useStyles = makeStyles(({ stats, button, general }) => ({
  notice: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: stats.card.background,
  },
  fill: { flex: 1 },
  dismiss: { padding: 8, borderRadius: 8, backgroundColor: button.secondary.background },
  filter: { flexGrow: 0, flexBasis: 80, width: 80, alignItems: 'center' },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: general.errorColor,
  },
  report: {
    flexGrow: 0,
    flexBasis: 52,
    width: '100%',
    height: 52,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
  },
}));
