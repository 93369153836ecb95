import { useMemo } from 'react';
import { View } from 'react-native';
import {
  formatCurrency,
  formatMarkup,
  formatMoney,
  formatPercentage,
  formatShare,
  getSymbolForCurrency,
} from '@/domain/money';
import { buildStakerReportPayload, getNameForStaker, getStakerFigures } from '@/domain/staking';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { getTimeFormat } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { ReportSection, Statistic } from '@/ui/cards';
import { Row } from '@/ui/layout';
import { PartialBoldText } from '@/ui/text';
import { Person } from '@/views/package';
import { exportStakerReportToPDF } from './exports';
import { ReportPage } from './ReportPage';
import { Transactions } from './Transactions';

type StakerReportProps = ScreenProps<'StakerReport'>['route']['params'];

/** What one share of a package cost and brought, for the seller as for the staker who holds it. */
export function StakerReportScreen({ route }: ScreenProps<'StakerReport'>) {
  const { report, staker } = route.params;
  const timeFormat = useAppSelector(getTimeFormat);
  return (
    <ReportPage
      title="Staker Report"
      sharePdf={() => exportStakerReportToPDF(buildStakerReportPayload(staker, report, timeFormat))}
      testID="StakerReportScreen"
    >
      {(capturing) => <StakerReport staker={staker} report={report} capturing={capturing} />}
    </ReportPage>
  );
}

function StakerReport({ staker, report, capturing }: StakerReportProps & { capturing: boolean }) {
  const figures = useMemo(() => getStakerFigures(staker, report), [staker, report]);
  const { cost, winnings, netProfit, roi } = figures;
  const { user, markup, percentageBought } = staker;
  const currency = report.currency ?? 'USD';
  const name = getNameForStaker(staker);
  const money = (cents: number) => formatMoney({ currency, amount: cents / 100 });
  const short = (cents: number) => formatCurrency(cents / 100, getSymbolForCurrency(currency));
  return (
    <>
      <Person
        name={name}
        handle={user?.handle}
        avatarUrl={user?.avatarUrl}
        facts={[`- ${formatShare(percentageBought)}`, !!markup && `@ ${formatMarkup(markup)} markup`]}
      />
      <Row style={{ gap: 8 }}>
        <Statistic
          showInfoIcon={!capturing}
          label={t('Staking.Report.netProfit')}
          value={money(netProfit)}
          moneyValue={netProfit}
          hint={`Profit = Share Of Cashes - Stake\n\n${staker.name ?? name}'s profit = ${short(winnings)} - ${short(cost)} = ${short(netProfit)}`}
        />
        <Statistic
          showInfoIcon={!capturing}
          label={t('Staking.Report.effectiveROI')}
          value={formatPercentage(roi)}
          moneyValue={roi}
          hint={t('Staking.Report.effectiveROIHint')}
        />
      </Row>
      <Row style={{ gap: 8 }}>
        <Statistic label="In For" value={money(cost)} />
        <Statistic label="Out For" value={money(winnings)} />
      </Row>
      <Transactions
        rows={figures.rows}
        percentageBought={percentageBought}
        currency={currency}
        capturing={capturing}
      />
      <ReportSection title="How to settle up" style={{ marginTop: 12 }}>
        <View style={{ gap: 8, padding: 12 }}>
          <PartialBoldText small content={describeBalance(name, figures.balance, money)} />
          <PartialBoldText
            small
            content={
              netProfit >= 0
                ? `If ${name} **did not pay up front, he is owed ${money(netProfit)}** by the player.`
                : `If ${name} **did not pay up front, he owes ${money(-netProfit)}** to the player.`
            }
          />
        </View>
      </ReportSection>
    </>
  );
}

const describeBalance = (
  name: string,
  balance: ReturnType<typeof getStakerFigures>['balance'],
  money: (cents: number) => string,
) =>
  balance
    ? `If ${name} **paid up front** (${money(balance.incoming)}), ${
        // What was bought beyond the package may have cost more than that.
        balance.outgoing >= 0
          ? `**he is owed ${money(balance.outgoing)}** by the player.`
          : `**he owes ${money(-balance.outgoing)}** to the player.`
      }`
    : `There are one or more buyins for a tournament that do not match the buyin price indicated in the package. Because of this, we cannot give an accurate amount owed if ${name} paid up front.`;
