import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDouble, formatInteger, formatMoney, formatPercentage } from '@/domain/money';
import { getCompactRunningDurationLabel } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import {
  type ChartData,
  type ExtendedSession,
  generateChartDataForCashgameSession,
  generateChartDataForTournamentSession,
} from '@/domain/statistics';
import { t } from '@/i18n';
import { getCurrencyRatesHistory } from '@/state/currency-rates';
import { useFigures } from '@/state/figures';
import { getHandsPerHour, getIncludeExpenses, getWeeksStartOnMonday } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Statistic } from '@/ui/cards';
import { SESSION_HORIZONTAL_MARGIN } from '../layout';
import { asPlayed } from '../sessionTimes';
import { SessionChartCard } from './SessionChartCard';

interface SessionStatsProps {
  session: Session;
}

export function CashgameSessionStats({ session }: SessionStatsProps) {
  const chartData = useMemo(() => generateChartDataForCashgameSession(session), [session]);
  const figures = useExtendedSession(session);
  if (!figures) return null;
  const { rawProfit, bbProfit, minutesRunning } = figures;
  const hours = minutesRunning / 60;
  return (
    <Pane session={session} chartData={chartData}>
      <Row>
        <Amount label={t('SessionScreen.profit')} amount={rawProfit} of={session} />
        <Statistic
          label={t('SessionScreen.profitInBB')}
          value={formatInteger(bbProfit)}
          moneyValue={bbProfit}
        />
      </Row>
      <Row>
        <Amount label={t('SessionScreen.proftiPerHour')} amount={rawProfit / hours} of={session} />
        <Statistic
          label={t('SessionScreen.bbPerHour')}
          value={formatDouble(bbProfit / hours)}
          moneyValue={bbProfit}
        />
      </Row>
      <Played figures={figures} session={session} />
    </Pane>
  );
}

export function TournamentSessionStats({ session }: SessionStatsProps) {
  const chartData = useMemo(() => generateChartDataForTournamentSession(session), [session]);
  const figures = useExtendedSession(session);
  if (!figures) return null;
  const { rawProfit, minutesRunning, staking } = figures;
  return (
    <Pane session={session} chartData={chartData}>
      <Row>
        <Amount
          label={t(staking ? 'SessionScreen.netProfit' : 'SessionScreen.profit')}
          amount={rawProfit}
          of={session}
        />
        <Amount
          label={t('SessionScreen.proftiPerHour')}
          amount={rawProfit / (minutesRunning / 60)}
          of={session}
        />
      </Row>
      {staking && (
        <Row>
          <Amount label={t('Staking.Report.markupRevenue')} amount={staking.markupRevenue} of={session} />
          <Statistic label={t('Staking.percentageSold')} value={formatPercentage(staking.soldPercentage)} />
        </Row>
      )}
      <Played figures={figures} session={session} />
    </Pane>
  );
}

/** The session with its figures, in its own currency. */
function useExtendedSession(session: Session): ExtendedSession | undefined {
  const rates = useAppSelector(getCurrencyRatesHistory);
  const weeksStartOnMonday = useAppSelector(getWeeksStartOnMonday);
  const includeExpenses = useAppSelector(getIncludeExpenses);
  const { toExtendedSession } = useFigures();
  return toExtendedSession(session, rates, session.currency, weeksStartOnMonday, includeExpenses);
}

/** What both kinds of sessions tell last. */
function Played({ figures, session }: SessionStatsProps & { figures: ExtendedSession }) {
  const usualHandsPerHour = useAppSelector(getHandsPerHour);
  const handsPerHour = figures.handsPerHourOverride || usualHandsPerHour;
  const { currency } = session;
  return (
    <>
      <Row>
        <Statistic
          label={t('SessionScreen.handsPlayed')}
          value={formatInteger((handsPerHour * figures.minutesRunning) / 60)}
        />
        <Statistic
          label={t('SessionScreen.playingTime')}
          value={getCompactRunningDurationLabel(asPlayed(session))}
        />
      </Row>
      <Row>
        <Statistic
          label={t('SessionScreen.totalBuyin')}
          value={formatMoney({ currency, amount: figures.rawTotalBuyin })}
          moneyValue={-1}
        />
        <Statistic
          label={t('SessionScreen.totalCashout')}
          value={formatMoney({ currency, amount: figures.rawTotalCashout })}
          moneyValue={1}
        />
      </Row>
    </>
  );
}

const Amount = ({ label, amount, of: { currency } }: { label: string; amount: number; of: Session }) => (
  <Statistic label={label} value={formatMoney({ currency, amount })} moneyValue={amount} />
);

interface PaneProps extends SessionStatsProps {
  chartData: ChartData;
  children: ReactNode;
}

const Pane = ({ session, chartData, children }: PaneProps) => (
  <View style={styles.pane}>
    <SessionChartCard session={session} chartData={chartData} />
    {children}
  </View>
);

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  pane: { alignSelf: 'stretch', gap: 8, marginHorizontal: SESSION_HORIZONTAL_MARGIN },
  row: { flexDirection: 'row', gap: 8 },
});
