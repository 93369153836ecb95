import { useApprovePackageReportMutation } from '@/api/operations';
import { log } from '@/platform/log';

/** Sends a report to its stakers. Screens show it as sent at once; that is taken back when it wasn't. */
export function useApprovePackageReport() {
  const [approve, { loading }] = useApprovePackageReportMutation({
    optimisticResponse: { approvePackageReport: true },
    update(cache, { data }, { variables }) {
      if (!data?.approvePackageReport) return;
      const id = cache.identify({ __typename: 'PackageReport', id: variables!.input.reportId });
      cache.modify({ id, fields: { approved: () => true } });
    },
  });
  /** Answers whether the server took it. */
  const approveReport = async (reportId: string): Promise<boolean> => {
    try {
      const { data } = await approve({ variables: { input: { reportId } } });
      return data?.approvePackageReport === true;
    } catch (error) {
      log.warn('A staking report was not sent to the stakers', error);
      return false;
    }
  };
  return { approveReport, loading };
}
