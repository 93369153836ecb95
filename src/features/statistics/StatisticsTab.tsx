import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatMoney } from '@/domain/money';
import type { Session } from '@/domain/session/types';
import type { ChartData, ChartPoint } from '@/domain/statistics';
import { formatDate } from '@/domain/time';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { getAppliedFilters } from '@/state/device';
import { useFigures } from '@/state/figures';
import { getFinishedSessions } from '@/state/sessions';
import { getHandsPerHour } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Statistic } from '@/ui/cards';
import { ChartCard } from '@/ui/charts';
import { Spinner } from '@/ui/icons';
import { JoinDiscordSection } from '@/ui/sections';
import { useTheme } from '@/ui/theme';
import {
  FilterNotice,
  getLabelForStatProperty,
  useEmptyReportAlert,
  useStats,
  writeFigure,
} from '@/views/statistics';
import type { Card, TabContent } from './tabs';
import { CurrencyNotice, FilterButton, ReportButton } from './widgets';

/** The figures of all finished sessions of a kind that pass the filters. */
export function StatisticsTab<Stats extends { profit: number }>({ content }: { content: TabContent<Stats> }) {
  const { iconColor } = useTheme().general;
  const { shown, total } = useShownSessions(content.kind);
  const stats = useStats(shown, content.calculate);
  if (!stats) return <Spinner color={iconColor} style={styles.spinner} />;

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <CurrencyNotice />
      <FilterNotice pressable showing={shown.length} total={total} shownSessions={shown} />
      <ProfitOverTime
        profit={stats.profit}
        hint={t(content.profitHint)}
        chartData={content.getChart(stats)}
        showing={shown.length}
        total={total}
        disableBB={content.kind === 'Tournament'}
      />
      {content.cards.map((row) => (
        <View key={row[0].of} style={styles.row}>
          {row.map((card) => (
            <Figure key={card.of} card={card} value={Number(stats[card.of])} />
          ))}
        </View>
      ))}
      <Reports reports={content.reports} sessions={shown} total={total} />
      <JoinDiscordSection />
    </ScrollView>
  );
}

/** Oldest first, and how many there would be without filters. */
function useShownSessions(kind?: Session['type']) {
  const finished = useAppSelector(getFinishedSessions);
  const filters = useAppSelector(getAppliedFilters);
  const { applySessionFilters } = useFigures();
  return useMemo(() => {
    const all = finished.filter(({ type }) => !kind || type === kind).reverse();
    return { shown: applySessionFilters(filters, all), total: all.length };
  }, [finished, filters, kind, applySessionFilters]);
}

interface ProfitOverTimeProps {
  profit: number;
  hint: string;
  chartData: ChartData;
  showing: number;
  total: number;
  disableBB: boolean;
}

/** All that was won, up to the point of the chart under the finger. */
function ProfitOverTime({ profit, hint, ...chart }: ProfitOverTimeProps) {
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const [point, setPoint] = useState<ChartPoint>();
  const amount = point?.value ?? profit;
  return (
    <>
      <View style={styles.row}>
        <Statistic
          label={
            point
              ? t('StatisticsScreen.totalProfitOn', { date: formatDate(point.date, 'PP') })
              : t('StatisticsScreen.totalProfit')
          }
          value={formatMoney({ currency, amount })}
          moneyValue={amount}
          hint={point ? undefined : hint}
        />
        <FilterButton />
      </View>
      <ChartCard {...chart} setSelectedPoint={setPoint} />
    </>
  );
}

function Figure<Stats>({ card, value }: { card: Card<Stats>; value: number }) {
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const handsPerHour = useAppSelector(getHandsPerHour);
  return (
    <Statistic
      label={card.label ? t(card.label) : getLabelForStatProperty(card.of)}
      hint={card.hint && t(card.hint, { handsPerHour })}
      {...writeFigure(value, card.look, currency)}
    />
  );
}

interface ReportsProps {
  reports: TabContent<unknown>['reports'];
  sessions: Session[];
  total: number;
}

function Reports({ reports, sessions, total }: ReportsProps) {
  const navigation = useHomeNavigation();
  const { showEmptyReportAlert } = useEmptyReportAlert();
  const open = (route: ReportsProps['reports'][number][1]) =>
    sessions.length > 0
      ? navigation.navigate(route, { sessions, filterNoticeTotalNbOfSessions: total })
      : showEmptyReportAlert({ emptyDueToFilters: total > 0 });
  return reports.map(([label, route]) => (
    <ReportButton key={route} label={t(label)} onPress={() => open(route)} />
  ));
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  content: { gap: 8, padding: 16, paddingTop: 12, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 8 },
});
