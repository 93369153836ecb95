import { useApolloClient } from '@apollo/client/react';
import { useGeneratePackageReportMutation, usePackageReportsQuery } from '@/api/operations';
import { refreshQueries } from '@/api/refreshQueries';
import { sendOrFind } from '@/api/sendOrFind';
import { sendChanges } from '@/api/sync';
import { setHasGeneratedReport } from '@/domain/staking';
import { log } from '@/platform/log';
import { changePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { useBusy } from '@/ui/buttons';
import { useTellFailure } from '@/ui/modals';

/** The reports that the server made of a package, and the way to a new one. */
export function useReports(packageId: string) {
  const client = useApolloClient();
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  const query = usePackageReportsQuery({ variables: { input: { packageId, limit: 10, offset: 0 } } });
  const [generateReport] = useGeneratePackageReportMutation();
  const { isBusy: isGenerating, oneAtATime } = useBusy();

  const findNewest = async () => (await query.refetch()).data?.packageReports[0]?.id;

  const generate = oneAtATime(async () => {
    try {
      // The server works with the sessions that it has.
      await sendChanges();
      const before = await findNewest();
      await sendOrFind(
        () => generateReport({ variables: { input: { id: packageId } } }),
        async () => ((await findNewest()) === before ? undefined : {}),
      );
      dispatch(
        changePackage(packageId, (pkg) => (pkg.hasGeneratedReport ? pkg : setHasGeneratedReport(pkg, true))),
      );
      await refreshQueries(client, 'PackageReports');
    } catch (error) {
      log.warn('A staking report was not generated', error);
      tellFailure();
    }
  });
  return { query, generate, isGenerating };
}
