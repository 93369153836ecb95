import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { isFinished } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { pauseSession, resumeSession, setKeywords } from '@/state/sessions';
import { isDevModeEnabled } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, type ButtonProps, hapticSuccess, usePressGuard } from '@/ui/buttons';
import { makeStyles } from '@/ui/theme';
import { getFinishSessionParams, useSessionPermissionModal, useSessionWonModal } from '@/views/session';
import { Keywords, ScannedDocumentsSection } from './documents';
import { SESSION_HORIZONTAL_MARGIN } from './layout';
import { useDeleteSession } from './useDeleteSession';

interface MorePaneProps {
  session: Session;
  /** Something is being scanned or written. */
  isBusy: boolean;
  onScanning: (isScanning: boolean) => void;
  onExport: () => void;
  onScrollToTop: () => void;
}

/** What players need less often. */
export function MorePane({ session, isBusy, onScanning, onExport, onScrollToTop }: MorePaneProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const askToDelete = useDeleteSession(session);
  const guard = usePressGuard();
  const { user } = useAuthContext();
  const { showSessionPermissionModal } = useSessionPermissionModal();
  const { showSessionWonModal } = useSessionWonModal();
  const isDevMode = useAppSelector(isDevModeEnabled);
  const { id, pausedSince } = session;
  const isOver = isFinished(session);

  const share = () => {
    if (!user) return navigation.navigate('LoginScreen');
    setTimeout(() => {
      track('SESSION_SCREEN_SHARE_INLINE_SHEET');
      showSessionPermissionModal({ session });
    }, 50);
  };
  const edit = () => {
    track('SESSION_INLINE_EDIT_SESSION');
    navigation.navigate('EditSession', { sessionId: id });
  };
  const ship = () => {
    track('SESSION_SHEET_SHIP_IT');
    navigation.navigate('ShipIt', { session });
  };
  const addBreak = () => {
    track('SESSION_INLINE_ADD_BREAK');
    navigation.navigate('AddBreakScreen', { session });
  };
  const pauseOrResume = () => {
    dispatch(pausedSince ? resumeSession(id) : pauseSession(id));
    onScrollToTop();
    hapticSuccess();
  };

  return (
    <View style={styles.pane}>
      <ScannedDocumentsSection
        session={session}
        onStartLoading={() => onScanning(true)}
        onEndLoading={() => onScanning(false)}
      />
      <Entry text={t('SessionScreen.shareSession')} iconName="Share" onPress={share} />
      <Entry text={t('SessionScreen.editSessionInfo')} iconName="Edit" onPress={edit} />
      <Entry text={t('SessionScreen.generatePDFExport')} iconName="PDF" loading={isBusy} onPress={onExport} />
      {session.type === 'Tournament' && !isOver && (
        <Entry text={t('SessionScreen.shipIt')} iconName="Award" onPress={ship} />
      )}
      {(isOver || isDevMode) && (
        <Entry text="Share results image" iconName="Share" onPress={() => showSessionWonModal({ session })} />
      )}
      {!isOver && (
        <Entry
          text={t(pausedSince ? 'SessionScreen.resumeSession' : 'SessionScreen.pauseSession')}
          iconName={pausedSince ? 'Play' : 'Coffee'}
          onPress={guard(pauseOrResume)}
        />
      )}
      <Entry text={t('SessionScreen.addBreakTimeInMins')} iconName="Coffee" onPress={addBreak} />
      {!isOver && (
        <Entry
          text={t('SessionScreen.endSession')}
          iconName="Exit"
          onPress={() => navigation.navigate('FinishSession', getFinishSessionParams(session))}
        />
      )}
      <Entry type="danger" text={t('SessionScreen.deleteSession')} iconName="Trash" onPress={askToDelete} />
      <Keywords
        value={session.keywords ?? ''}
        onEndEditing={(text) => void dispatch(setKeywords(id, text))}
      />
    </View>
  );
}

const Entry = (props: ButtonProps) => (
  <Button type="secondaryLight" iconRight flexText textAlign="left" {...props} />
);

const useStyles = makeStyles(() => ({
  pane: { alignSelf: 'stretch', gap: 8, marginHorizontal: SESSION_HORIZONTAL_MARGIN },
}));
