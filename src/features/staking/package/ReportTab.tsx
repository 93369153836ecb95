import { StyleSheet, View } from 'react-native';
import type { PackageReportFragmentFragment as PackageReport } from '@/api/operations';
import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { STAKING_INTRODUCTION } from '@/i18n/addresses';
import { getSessionsByPackageId } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Button, ButtonRow } from '@/ui/buttons';
import { ErrorState, ReportSectionTitle, SmallError } from '@/ui/cards';
import { openLink } from '@/ui/device';
import { ArrowsClockwiseIcon, Spinner } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { EmptyReportState, MostRecentReportCard, ReportCard } from '@/views/package';
import type { useReports } from './useReports';

interface ReportTabProps {
  pkg: StakingPackage;
  reports: ReturnType<typeof useReports>;
}

/** What the package brought in, as the server worked it out: the newest report first. */
export function ReportTab({ pkg, reports: { query, generate, isGenerating } }: ReportTabProps) {
  const { iconColor } = useTheme().general;
  const hasSessions = useAppSelector((state) => getSessionsByPackageId(state, pkg.id).length > 0);
  const reports = query.data?.packageReports;
  if (reports?.length === 0) {
    return (
      <EmptyReportState
        title={t('Staking.reportEmptyStateTitle')}
        text={t('Staking.reportEmptyStateDescription')}
      >
        <ButtonRow>
          <Button
            type="secondary"
            text={t('HomeScreen.learnMore')}
            onPress={() => openLink(STAKING_INTRODUCTION)}
          />
          {hasSessions && pkg.stakers.length > 0 && (
            <Button
              text={t('Staking.reportEmptyStateCTA')}
              loading={isGenerating}
              onPress={() => void generate()}
            />
          )}
        </ButtonRow>
      </EmptyReportState>
    );
  }
  if (!reports && query.loading) return <Spinner color={iconColor} style={styles.loading} />;
  if (query.error) return <ErrorState onRetry={query.refetch} />;
  const [newest, ...older] = reports ?? [];
  return (
    <View style={styles.tab}>
      <Button
        type="secondaryLight"
        text="Generate new report"
        textAlign="left"
        flexText
        iconRight
        Icon={isGenerating ? Spinner : ArrowsClockwiseIcon}
        onPress={() => void generate()}
      />
      {newest && (
        <>
          <ReportSectionTitle style={styles.title}>Most recent report</ReportSectionTitle>
          <MostRecentReportCard report={newest}>
            <OutdatedNotice report={newest} />
          </MostRecentReportCard>
        </>
      )}
      {older.length > 0 && <ReportSectionTitle style={styles.title}>Previous reports</ReportSectionTitle>}
      {older.map((report) => (
        <ReportCard key={report.id} report={report} />
      ))}
    </View>
  );
}

/** What was played or corrected since is not in the report. */
function OutdatedNotice({ report: { packageId, timestamp } }: { report: PackageReport }) {
  const isOutdated = useAppSelector((state) =>
    getSessionsByPackageId(state, packageId).some(({ lastUpdatedAt = 0 }) => lastUpdatedAt > timestamp),
  );
  return (
    isOutdated && (
      <SmallError text="This report might be out of date. You have changed or played sessions since it was generated. Please generate a new report." />
    )
  );
}

const styles = StyleSheet.create({
  tab: { width: '100%', gap: 8 },
  loading: { marginTop: 48 },
  title: { marginTop: 16 },
});
