/*
 * Offers a function that opens a sheet with a single OK button, worded by the reason why a report
 * is empty.
 */
import { useActionSheet } from '@/ui/modals';

/** Says why there is nothing to report on. */
export function useEmptyReportAlert() {
  const { showActionSheet } = useActionSheet();
  const showEmptyReportAlert = ({ emptyDueToFilters }: { emptyDueToFilters: boolean }) => {
    // Reads on after "Please" in the text below, so it has to start with a verb.
    const remedy = emptyDueToFilters ? 'adjust your filters' : 'add a session to Stackory';
    showActionSheet({
      title: 'Not enough data',
      text: `This report requires a minimum of 1 session to provide you with relevant data. Please ${remedy} to view this report.`,
      withoutCancel: true,
      options: [{ type: 'secondary', text: 'OK' }],
    });
  };
  return { showEmptyReportAlert };
}
