import { useIsFocused } from '@react-navigation/native';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { getTitleForSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation, useReturnFromBackgroundOrFocus } from '@/navigation';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { getSessionById, getSessions, setSessionNote } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Touchable } from '@/ui/buttons';
import { BackIcon, EditIcon, Spinner } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Below, useLastKnown } from '@/ui/misc';
import {
  HeaderwithWaves,
  KeyboardAvoidingScreenBody,
  PlainScreenContainer,
  PullToRefresh,
  SvgWave,
  useKeyboardAwareScrollToTop,
} from '@/ui/screens';
import { JoinDiscordSection } from '@/ui/sections';
import { Heading, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { CopilotStep, useCopilotState, withCopilot } from '@/ui/walkthrough';
import { Note } from '@/views/note';
import {
  getFinishSessionParams,
  SessionPermissionLabel,
  useDocumentScans,
  useSessionExport,
  useSessionLikesAndComments,
  useSessionPermissionModal,
} from '@/views/session';
import { FloatingActionButton } from './FloatingActionButton';
import { SESSION_HORIZONTAL_MARGIN } from './layout';
import { MorePane } from './MorePane';
import { BreakNotice, LegacyStakingNotice, ScheduledNotice } from './notices';
import { Players } from './Players';
import { SessionDetailsCard } from './SessionDetailsCard';
import { type SessionTabKey, SessionTabs } from './SessionTabs';
import { Shortcuts } from './Shortcuts';
import { getDateLine } from './sessionTimes';
import { CashgameSessionStats, TournamentSessionStats } from './statistics';
import { TimelineStakingView } from './TimelineStakingView';
import { TimelineView } from './timeline/TimelineView';
import { useFloatingActionButtonActionSheet } from './useFloatingActionButtonActionSheet';
import { useOpeningActions } from './useOpeningActions';

/** One of the player's own sessions: while it runs, before it starts and after it has ended. */
export const SessionScreen = withCopilot(function SessionScreen({ route }: ScreenProps<'Live'>) {
  const found = useAppSelector((state) => getSessionById(state, route.params.sessionId));
  const isFocused = useIsFocused();
  const last = useLastKnown(found);
  const session = found ?? (isFocused ? undefined : last);
  // Times are told as of when it was last looked at.
  const minute = useLastKnown(isFocused ? Math.floor(sources.now() / 60_000) : undefined);
  const { goBack } = useHomeNavigation();
  useReturnFromBackgroundOrFocus(() => {
    // Its package took it along.
    if (last && !found) goBack();
  });
  return (
    <PlainScreenContainer testID="SessionScreen">
      {session ? (
        <KnownSession key={session.id} session={session} minute={minute} />
      ) : (
        <HeaderwithWaves wave="session" title={t('SessionScreen.sessionNotFound')} />
      )}
    </PlainScreenContainer>
  );
});

interface KnownSessionProps {
  session: Session;
  /** A later one has it drawn anew. */
  minute?: number;
}

/** All that the player sees: much to draw, and the same whether the screen is in front or not. */
const KnownSession = memo(function KnownSession({ session }: KnownSessionProps) {
  useI18n();
  const styles = useStyles();
  const { ref, scrollToTop } = useKeyboardAwareScrollToTop();
  const [tab, setTab] = useState<SessionTabKey>('timeline');
  const navigation = useHomeNavigation();
  const { showActionSheet } = useFloatingActionButtonActionSheet(session);
  const { scan, loading: isOpeningScan } = useDocumentScans({ forSessionId: session.id });
  const [isScanning, setScanning] = useState(false);
  const { exportToPdf, loading: isExporting } = useSessionExport();
  const isBusy = isOpeningScan || isScanning || isExporting;
  useOpeningActions([
    { flag: 'openBounty', act: () => navigation.navigate('Bounty', { session }) },
    { flag: 'openBag', act: () => navigation.navigate('Bag', { session }) },
    { flag: 'openScan', prepare: () => setTab('more'), act: () => void scan() },
    {
      flag: 'openStop',
      act: () => navigation.navigate('FinishSession', getFinishSessionParams(session)),
    },
    { flag: 'openAddButton', act: showActionSheet },
  ]);

  const { user } = useAuthContext();

  return (
    <>
      <Tour />
      <HeaderBar session={session} isBusy={isBusy} />
      <KeyboardAvoidingScreenBody
        ref={ref}
        paddingBottom={94}
        refreshControl={user ? <AnswersRefresh session={session} /> : undefined}
      >
        <View style={styles.head}>
          <SvgWave type="session" reachBelow={64} />
          <Title session={session} />
        </View>
        <SessionDetailsCard session={session} />
        <BreakNotice session={session} />
        <ScheduledNotice session={session} />
        <Shortcuts session={session} />
        <LegacyStakingNotice session={session} />
        <SessionTabs selectedTabKey={tab} onTabChange={setTab} />
        <Below>
          {tab === 'timeline' && <TimelineView session={session} />}
          {tab === 'notes' && <NotesPane session={session} />}
          {tab === 'staking' && <TimelineStakingView session={session} />}
          {tab === 'stats' && <Statistics session={session} />}
          {tab === 'more' && (
            <MorePane
              session={session}
              isBusy={isBusy}
              onScanning={setScanning}
              onExport={() => void exportToPdf(session)}
              onScrollToTop={scrollToTop}
            />
          )}
          <View style={styles.community}>
            <JoinDiscordSection />
          </View>
        </Below>
      </KeyboardAvoidingScreenBody>
      <FloatingActionButton session={session} />
    </>
  );
});

function Tour() {
  const isExperienced = useAppSelector((state) => getSessions(state).length > 3);
  useCopilotState({ walkthroughId: 'session', disabled: isExperienced });
  return null;
}

/** Asks what others answered, when the player pulls and when they return. */
function AnswersRefresh({ session, ...control }: { session: Session }) {
  const { refetch } = useSessionLikesAndComments(session);
  useReturnFromBackgroundOrFocus(() => void refetch().catch(() => undefined));
  return <PullToRefresh {...control} onAsyncRefresh={refetch} />;
}

/** The notes that nobody else sees. */
function NotesPane({ session }: { session: Session }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.pane}>
      <Note value={session.note} onChangeText={(text) => void dispatch(setSessionNote(session.id, text))} />
      <Players session={session} />
      <Text small light color="general.textColorLight">
        Looking for your hands? They are now shown in your timeline on the session tab!
      </Text>
    </View>
  );
}

const Statistics = ({ session }: { session: Session }) =>
  session.type === 'Cashgame' ? (
    <CashgameSessionStats session={session} />
  ) : (
    <TournamentSessionStats session={session} />
  );

function HeaderBar({ session, isBusy }: { session: Session; isBusy: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const { top } = usePaddedSafeAreaInsets();
  // Clear of the title, however large the letters are.
  const [corner, setCorner] = useState(0);
  const { showSessionPermissionModal } = useSessionPermissionModal();
  const share = () => {
    track('SESSION_SCREEN_SHARE_HEADER');
    showSessionPermissionModal({ session });
  };
  return (
    <View style={[styles.header, { height: top + 40, paddingTop: top }]}>
      <View style={styles.side}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say('Back')}
          hitSlop={12}
          onPress={navigation.goBack}
        >
          <BackIcon color={theme.sceneTitleColor} />
        </Touchable>
      </View>
      <Heading
        bold
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.4}
        color="sceneTitleColor"
        style={styles.shrink}
      >
        {session.type === 'Cashgame' ? 'Cash Game' : 'Tournament'}
      </Heading>
      <View style={[styles.side, styles.right, { minWidth: corner }]}>
        <View style={styles.corner} onLayout={({ nativeEvent }) => setCorner(nativeEvent.layout.width)}>
          {isBusy && <Spinner size="small" color={theme.sceneTitleColor} />}
          <Touchable
            accessibilityRole="button"
            accessibilityHint={say('change who can see this session')}
            hitSlop={8}
            onPress={share}
          >
            <SessionPermissionLabel showOnProfile={session.showOnProfile} isPublic={session.public} />
          </Touchable>
        </View>
      </View>
    </View>
  );
}

function Title({ session }: { session: Session }) {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const figures = useFigures();
  const edit = () => {
    track('SESSION_SCREEN_HEADER_EDIT');
    navigation.navigate('EditSession', { sessionId: session.id });
  };
  return (
    <CopilotStep name="details" order={1} text="Press to edit session details" style={styles.wide}>
      <Touchable accessibilityRole="button" style={styles.title} onPress={edit}>
        <View style={styles.name}>
          <Text bold large numberOfLines={1} color="sceneTitleColor" style={[styles.shrink, styles.centered]}>
            {getTitleForSession(session)}
          </Text>
          <EditIcon size={14} color={theme.sceneTitleColor} />
        </View>
        <Text small color="sceneTitleColor" style={styles.centered}>
          {getDateLine(session, figures)}
        </Text>
        <Text small numberOfLines={1} color="sceneTitleColor" style={styles.centered}>
          {t('Common.at')} {session.location || 'unknown'}
        </Text>
      </Touchable>
    </CopilotStep>
  );
}

const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: SESSION_HORIZONTAL_MARGIN,
    backgroundColor: theme.wave,
  },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  right: { justifyContent: 'flex-end' },
  corner: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  head: { width: '100%', alignItems: 'center' },
  title: { alignItems: 'center', gap: 4, paddingTop: 12, paddingHorizontal: 24 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  wide: { maxWidth: '100%' },
  shrink: { flexShrink: 1 },
  centered: { textAlign: 'center' },
  pane: { alignSelf: 'stretch', gap: 16, marginHorizontal: SESSION_HORIZONTAL_MARGIN },
  community: { alignSelf: 'stretch', marginHorizontal: SESSION_HORIZONTAL_MARGIN, marginTop: 24 },
}));
