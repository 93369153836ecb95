/*
 * Lists the reports of a bought package, with the newest set apart and the older ones below. The
 * query belongs to the screen above, which also uses it for the unread mark, so nothing is fetched
 * here. Opening the newest report marks it as seen on the server.
 */
import { StyleSheet, View } from 'react-native';
import {
  type PurchasedPackageReportFragmentFragment as PurchasedPackageReport,
  useMarkPurchasedPackageReportAsSeenMutation,
  type usePurchasedPackageReportsQuery,
} from '@/api/operations';
import { log } from '@/platform/log';
import { ErrorState, ReportSectionTitle } from '@/ui/cards';
import { Dot } from '@/ui/misc';
import { useTheme } from '@/ui/theme';
import { EmptyReportState, MostRecentReportCard, ReportCard } from '@/views/package';

interface ReportTabProps {
  query: Pick<ReturnType<typeof usePurchasedPackageReportsQuery>, 'data' | 'loading' | 'error' | 'refetch'>;
}

/** The reports that the player sent of a package that the reader holds a share of, the newest first. */
export function ReportTab({ query: { data, loading, error, refetch } }: ReportTabProps) {
  const reports = data?.purchasedPackageReports;
  // Nothing is shown during the first load. A reload keeps the reports that are there.
  if (!reports && loading) return null;
  // Undefined doesn't equal zero, so a failed first load isn't taken for an empty list and goes on
  // to the error below.
  if (reports?.length === 0) {
    return (
      <EmptyReportState
        title="No report available yet"
        text="After all sessions that belong to this package are played, the player can generate a detailed breakdown report which will appear here."
      />
    );
  }
  // Relies on the server's order, as nothing is sorted here. Of three reports the first is the
  // newest and two are older; without data there is neither, and just the error can show.
  const [newest, ...older] = reports ?? [];
  return (
    <View style={styles.tab}>
      {error && <ErrorState onRetry={refetch} />}
      {newest && <NewestReport report={newest} />}
      {older.length > 0 && <ReportSectionTitle style={styles.title}>Previous reports</ReportSectionTitle>}
      {older.map((report) => (
        <ReportCard key={report.id} report={report} />
      ))}
    </View>
  );
}

function NewestReport({ report }: { report: PurchasedPackageReport }) {
  const { background } = useTheme().whatsnew.bubble;
  const [markAsSeen] = useMarkPurchasedPackageReportAsSeenMutation();
  const { id, seen } = report;
  // Runs when the card is opened, not when it is displayed, so a glance at the tab leaves the
  // report unread.
  const mark = () => {
    // A report already seen needs no further request.
    if (seen) return;
    markAsSeen({ variables: { input: { id } } }).catch((error) =>
      log.warn('A staking report was not marked as seen', error),
    );
  };
  return (
    <>
      <View style={styles.row}>
        {!seen && <Dot color={background} />}
        <ReportSectionTitle>{seen ? 'Most recent report' : 'New report available'}</ReportSectionTitle>
      </View>
      <MostRecentReportCard report={report} onOpen={mark} />
    </>
  );
}

const styles = StyleSheet.create({
  tab: { width: '100%', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { marginTop: 16 },
});
