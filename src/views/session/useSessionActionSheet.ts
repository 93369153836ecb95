import { getRunningDurationLabel, isFinished } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import type { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { startDuplicate } from '@/state/bankrolls';
import { deleteSessionWithBookings } from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { useActionSheet } from '@/ui/modals';
import { useSessionExport } from './exports';
import { useAskToDeleteSession } from './useAskToDeleteSession';
import { useDocumentScans } from './useDocumentScans';

interface SessionActionSheetOptions {
  navigation: ReturnType<typeof useHomeNavigation>;
  showStartNewSessionLikeThis?: boolean;
  goHomeAfterDelete?: boolean;
}

/** The menu of one session, wherever it is listed. */
export function useSessionActionSheet({ navigation, ...options }: SessionActionSheetOptions) {
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const ask = useAskToDeleteSession();
  const { scan, loading: isScanning } = useDocumentScans();
  const { exportToPdf, loading: isExporting } = useSessionExport();

  function showSessionActionSheet(session: Session) {
    const { id } = session;

    const startAgain = () => {
      track('SESSION_SHEET_START_DUPLICATE');
      navigation.navigate('Live', { sessionId: dispatch(startDuplicate(session)) });
    };
    const ship = () => {
      track('SESSION_SHEET_SHIP_IT');
      navigation.navigate('ShipIt', { session });
    };
    const edit = () => {
      track('SESSION_INLINE_EDIT_SESSION');
      navigation.navigate('EditSession', { sessionId: id });
    };
    const addBreak = () => {
      track('SESSION_SHEET_ADD_BREAK');
      navigation.navigate('AddBreakScreen', { session });
    };
    const remove = () => {
      if (options.goHomeAfterDelete) navigation.goBack();
      dispatch(deleteSessionWithBookings(id));
    };
    const askToRemove = () => {
      track('SESSION_SHEET_DELETE_SESSION');
      ask(remove);
    };

    showActionSheet({
      title: session.public ? 'Public Session' : 'Private Session',
      text: getRunningDurationLabel(session),
      options: [
        options.showStartNewSessionLikeThis && {
          text: 'Start Duplicate Session',
          iconName: 'Clone',
          onPress: () => startAgain,
        },
        [
          session.type === 'Tournament' &&
            !isFinished(session) && { text: 'Ship it', iconName: 'Award', onPress: () => ship },
          { text: 'Edit Session Info', iconName: 'Edit', onPress: () => edit },
          { text: 'Add Break Time', iconName: 'Coffee', onPress: () => addBreak },
        ],
        [
          { text: 'Scan Document', iconName: 'Scan', onPress: () => () => void scan(id) },
          { text: 'Show PDF Export', iconName: 'PDF', onPress: () => () => void exportToPdf(session) },
        ],
        { text: 'Delete Session', type: 'destructive', iconName: 'Trash', onPress: () => askToRemove },
      ],
    });
  }
  return { showSessionActionSheet, loading: isScanning || isExporting };
}
