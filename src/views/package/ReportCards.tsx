/*
 * Draws the reports of a package: the newest with its profit and a button, an outdated one as a
 * plain card, and a placeholder for when there is none. Seller and staker share these cards
 * through one union type, and the presence of a stakers field tells the two apart. That decides
 * both whose profit is shown and, in useOpenReport, which screen opens.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type {
  PackageReportFragmentFragment as PackageReport,
  PurchasedPackageReportFragmentFragment as PurchasedPackageReport,
} from '@/api/operations';
import { isSame } from '@/domain/memo';
import { formatMoney } from '@/domain/money';
import { getNetProfitOfPlayer, getNetProfitOfStaker } from '@/domain/staking';
import { formatDate } from '@/domain/time';
import { useHomeNavigation } from '@/navigation';
import { useFigures } from '@/state/figures';
import { useI18n } from '@/state/useI18n';
import { Button } from '@/ui/buttons';
import { GrayCard, TouchableCard } from '@/ui/cards';
import { FilesIcon, NewspaperIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

/** The seller's own, with all stakers, or what a staker was sent of it. */
interface ReportCardProps {
  /**
   * The checks with 'stakers' in report look for the field and not at its value, so an empty list
   * still means the seller. The purchased kind must therefore never gain a field of that name.
   */
  report: PackageReport | PurchasedPackageReport;
}

/** The seller opens the whole report, a staker the own part. */
function useOpenReport(report: ReportCardProps['report']): () => void {
  const navigation = useHomeNavigation();
  return () =>
    'stakers' in report
      ? navigation.navigate('PackageReport', { report })
      : navigation.navigate('StakerReport', { report, staker: report.staker });
}

interface MostRecentReportCardProps extends ReportCardProps {
  /** Runs before the report opens. */
  onOpen?: () => void;
  /** What is to be said of this report. */
  children?: ReactNode;
}

/** The newest report of a package, with what the reader won or lost. */
export function MostRecentReportCard({ report, onOpen, children }: MostRecentReportCardProps) {
  const { formatCardDate } = useFigures();
  const open = useOpenReport(report);
  const isSeller = 'stakers' in report;
  // Both functions count in cents, and the division below turns 12345 into an amount of 123.45.
  const cents = isSeller ? getNetProfitOfPlayer(report) : getNetProfitOfStaker(report.staker, report);
  return (
    <GrayCard>
      <View style={styles.texts}>
        <Text>
          {isSeller ? 'My profit: ' : 'Net profit: '}
          <Text bold>{formatMoney({ currency: report.currency, amount: cents / 100 })}</Text>
        </Text>
        <Text small color="general.textColorLight">
          Generated on {formatCardDate(report.timestamp)}
        </Text>
      </View>
      <Button
        text="View report"
        onPress={() => {
          // Its result is not awaited, and if it throws, the report does not open.
          onOpen?.();
          open();
        }}
      />
      {children}
    </GrayCard>
  );
}

/** A report that a newer one has replaced. */
export const ReportCard = memo(({ report }: ReportCardProps) => {
  // Called without using its result: memo holds back redraws that come from the parent, so it
  // takes a hook in the card itself to bring the formatted date up to date when the language
  // changes.
  useI18n();
  const { general, colors } = useTheme();
  // useOpenReport is a hook although it is called within the JSX, so no early return may be put
  // before this.
  return (
    <TouchableCard style={styles.card} onPress={useOpenReport(report)}>
      <View style={[styles.badge, { backgroundColor: general.cardBackground }]}>
        <FilesIcon size={18} color={colors.gray400} />
      </View>
      <View style={[styles.texts, styles.fill]}>
        <Text medium numberOfLines={2}>
          Outdated Report
        </Text>
        <Text small color="general.textColorLight">
          Generated on {formatDate(report.timestamp, "PP 'at' p")}
        </Text>
      </View>
    </TouchableCard>
  );
}, isSame);
// The arrow function is passed straight to memo and has no name of its own, so React's tools get
// one here.
ReportCard.displayName = 'ReportCard';

interface EmptyReportStateProps {
  title: string;
  text: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** Stands where a package's reports will be. */
export function EmptyReportState({ title, text, children }: EmptyReportStateProps) {
  const { gray400 } = useTheme().colors;
  return (
    <GrayCard style={styles.empty}>
      <NewspaperIcon size={64} weight="light" color={gray400} />
      <Text medium>{title}</Text>
      <Text small style={styles.centred}>
        {text}
      </Text>
      {children}
    </GrayCard>
  );
}

/**
 * The badge is a circle because its radius of 18 is half of its side of 36.
 */
const styles = StyleSheet.create({
  texts: { gap: 2 },
  fill: { flex: 1 },
  card: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  badge: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  empty: { alignItems: 'center', paddingVertical: 24 },
  centred: { textAlign: 'center' },
});
