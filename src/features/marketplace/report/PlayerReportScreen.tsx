/*
 * Breaks down the player's own result of one report into profit without markups, markup revenue
 * and the rows behind them. The report comes from the route and isn't fetched again; the profile
 * adds just the name and picture. One set of figures feeds the statistics and both lists. The
 * content is a function that ReportPage calls with its capturing flag, which goes on to the rows.
 * The PDF is built from the same report, but by its own payload builder.
 */
import { useMemo } from 'react';
import { useProfile } from '@/api/profile';
import { formatMoney, formatPercentage } from '@/domain/money';
import { buildPlayerReportPayload, getPlayerFigures } from '@/domain/staking';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { useFigures } from '@/state/figures';
import { getTimeFormat } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { ReportSection, Statistic } from '@/ui/cards';
import { Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { Person } from '@/views/package';
import { exportPlayerReportToPDF } from './exports';
import { ReportPage } from './ReportPage';
import { TransactionRows, Transactions } from './Transactions';

/** What the seller's own part of a package cost and brought, and what the stakers' markups added. */
export function PlayerReportScreen({ route }: ScreenProps<'PlayerReport'>) {
  const { report } = route.params;
  // A report without a currency is shown in USD, here and in the rows below.
  const currency = report.currency ?? 'USD';
  const profile = useProfile().data?.profile;
  // Not used on the screen: the time format goes into the PDF's payload.
  const timeFormat = useAppSelector(getTimeFormat);
  const { formatCardDate } = useFigures();
  // Recalculated when another report comes in, so a render caused by the capture or the profile
  // keeps the same rows.
  const figures = useMemo(() => getPlayerFigures(report), [report]);
  const { kept, withoutMarkup, markup, netProfit } = figures;
  // Takes cents, so 1999 is formatted as 19.99. The figures stay in cents everywhere else on this
  // screen.
  const money = (cents: number) => formatMoney({ currency, amount: cents / 100 });
  // Shared by both lists, so the markup rows are shown under the same terms as the others. The
  // percentage is the part the player kept, and the owner flag tells the rows whose view it is.
  const view = { currency, percentageBought: kept, isOwner: true };
  return (
    <ReportPage
      title={`${report.packageName ?? 'Staking Package'} Report`}
      sharePdf={() => exportPlayerReportToPDF(buildPlayerReportPayload(report, profile, timeFormat))}
      testID="PlayerReportScreen"
    >
      {(capturing) => (
        <>
          <Person
            name={profile?.name || profile?.handle || 'Player'}
            handle={profile?.handle}
            avatarUrl={profile?.avatarUrl}
            facts={[`- ${formatPercentage(kept, 0)}`]}
          />
          <Text small color="general.textColorLight">
            {t('Staking.Report.reportFrom')} {formatCardDate(report.timestamp)}
          </Text>
          <Row style={{ gap: 8 }}>
            <Statistic
              label={t('Staking.Report.myProfitExclMarkup')}
              value={money(withoutMarkup)}
              moneyValue={withoutMarkup}
            />
            <Statistic label="Markup Revenue" value={money(markup)} moneyValue={1} />
          </Row>
          <Row>
            <Statistic
              label="My Profit Including Markup"
              value={money(netProfit)}
              moneyValue={netProfit}
              postfix={`(${money(withoutMarkup)} + ${money(markup)})`}
            />
          </Row>
          <Transactions {...view} rows={figures.rows} capturing={capturing} />
          <ReportSection title="Markups" style={{ marginTop: 12 }}>
            <TransactionRows {...view} rows={figures.markupRows} capturing={capturing} />
          </ReportSection>
        </>
      )}
    </ReportPage>
  );
}
