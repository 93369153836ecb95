/*
 * Reads a shared session by its id and draws it: title, notices of a pause or a stake, the updates
 * and a button to share it. SharedSession owns the query and hands the session down to the parts.
 * One refetch serves pulling down, retrying, coming back to the screen and opening it again. A
 * session that is gone or couldn't be read gives way to Problem, which can still end its
 * notifications.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { type PublicSessionFragmentFragment as PublicSession, usePublicSessionQuery } from '@/api/operations';
import { getMaxCollapsedIndex } from '@/domain/session';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation, useReturnFromBackgroundOrFocus } from '@/navigation';
import { log } from '@/platform/log';
import { getWatchedSessions, recordImpressions } from '@/state/device';
import { getSessions } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { Card, ErrorState } from '@/ui/cards';
import { ShareNetworkIcon, Spinner } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { PlainScreenContainer, PullToRefresh, ScreenBody, SvgWave } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { SessionUpdate } from '@/views/post';
import { shareSessionId } from '@/views/session';
import { Header } from './Header';
import { PausedBanner, StakeRow } from './notices';
import { useWatch } from './useWatch';

type Props = ScreenProps<'PublicSessionScreen'>;

/** Somebody's session as they share it. */
export const PublicSessionScreen = (props: Props) => (
  // A notification may lead from one session to another on the same screen.
  <SharedSession key={props.route.params.sessionId} {...props} />
);

/**
 * Mounted afresh for each session id, so previousData, the params remembered by useOpenedAgain and
 * the collapsed list never carry over from another session.
 */
function SharedSession({ navigation, route }: Props) {
  const styles = useStyles();
  const { sessionId } = route.params;
  const { data, previousData, error, loading, refetch } = usePublicSessionQuery({
    variables: { input: { id: sessionId } },
    notifyOnNetworkStatusChange: true,
  });
  // While data is undefined, the previous answer stays on screen. An answer whose session is null
  // does not fall back to the older one, since the first ?? looks at data as a whole; that is what
  // lets isGone take effect.
  const session = (data ?? previousData)?.session ?? undefined;
  // The server answers with nothing once a session was deleted or isn't shared any more.
  const isGone = Boolean(data && !session);
  const { top } = usePaddedSafeAreaInsets();

  // Nobody waits for this promise, so a failure is caught and logged here; what the player sees
  // comes from the query's error. Pulling down gets refetch itself instead, as its control takes
  // an async function.
  const refresh = () => void refetch().catch((problem) => log.info('A session was not read again', problem));
  useReturnFromBackgroundOrFocus(refresh);
  useOpenedAgain(route.params, refresh);
  useLinkedComments(navigation, route.params, session);

  // Problem waits until loading has ended, so it disappears during a retry and comes back only if
  // there is still no session. The title card is left out whenever there is an error or the
  // session is gone, and shows a spinner during the first read.
  return (
    <PlainScreenContainer testID="PublicSessionScreen">
      <Header session={session} />
      <ScreenBody
        paddingBottom={64}
        overScrollMode="never"
        refreshControl={<PullToRefresh tintColor="#fff" onAsyncRefresh={refetch} />}
      >
        <SvgWave type="session" lowerWaveWith={top - 170} />
        {!error && !isGone && <TitleCard session={session} />}
        {!session && !loading && (error || isGone) && (
          <Problem sessionId={sessionId} isGone={isGone} onRetry={refresh} />
        )}
        {session && (
          <View style={styles.column}>
            {session.pausedSince && <PausedBanner since={session.pausedSince} />}
            {session.stakingInfo && <StakeRow stake={session.stakingInfo} />}
            <Updates session={session} />
            <Button
              type="secondaryLight"
              text={t('Common.share')}
              Icon={ShareNetworkIcon}
              onPress={() => void shareSessionId(session.id)}
            />
          </View>
        )}
      </ScreenBody>
    </PlainScreenContainer>
  );
}

/** Whoever presses the notification of a session that lies open wants to see what is new. */
function useOpenedAgain(params: Props['route']['params'], refresh: () => void) {
  // Navigating here again with the same id brings a new params object, so the objects are compared
  // and not their contents. On mounting both are the same, and the query's own first read is
  // enough. The setParams call in useLinkedComments makes a new object too and so causes another
  // read.
  const opened = useRef(params);
  // refresh is a new function on each render. As an effect event it is called in its latest form
  // without being a dependency, which would run the effect after each render.
  const onOpen = useEffectEvent(refresh);
  useEffect(() => {
    if (opened.current !== params) onOpen();
    opened.current = params;
  }, [params]);
}

/** A notification of a comment leads on to the comments of its update. */
function useLinkedComments(
  navigation: Props['navigation'],
  { sessionId, screenToOpen, targetId }: Props['route']['params'],
  session: PublicSession | undefined,
) {
  // Clears the params first, so that coming back from the comments doesn't lead there again, and a
  // later notification with the same target is still noticed as a change. Params that name another
  // screen are cleared and otherwise ignored. The session may still be undefined here, as this
  // doesn't wait for the query; the ids go along in any case.
  const open = useEffectEvent((screen: string, target: string) => {
    navigation.setParams({ screenToOpen: undefined, targetId: undefined });
    if (screen !== 'comments') return;
    navigation.navigate('CommentsScreen', { sessionId, targetId: target, showPost: true, session });
  });
  // Needs both values. Once open has cleared them the effect runs again and stops at this check.
  useEffect(() => {
    if (screenToOpen && targetId) open(screenToOpen, targetId);
  }, [screenToOpen, targetId]);
}

function TitleCard({ session }: { session: PublicSession | undefined }) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const navigation = useHomeNavigation();
  // The viewer's own session is recognised by its id among the sessions in the store, which adds
  // the button that leads to it under Live.
  const isOwn = useAppSelector((state) => getSessions(state).some(({ id }) => id === session?.id));
  return (
    <Card style={styles.title}>
      {session ? (
        <>
          <Text bold style={styles.centred}>
            {session.title}
          </Text>
          {session.location && (
            <Text small color="general.textColorLight" style={styles.centred}>
              {session.location}
            </Text>
          )}
          {isOwn && (
            <Button
              small
              type="secondaryLight"
              text={t('PublicSessionScreen.goToYourSession')}
              onPress={() => navigation.navigate('Live', { sessionId: session.id })}
              style={styles.own}
            />
          )}
        </>
      ) : (
        <Spinner color={iconColor} />
      )}
    </Card>
  );
}

interface ProblemProps {
  sessionId: string;
  isGone: boolean;
  onRetry: () => void;
}

function Problem({ sessionId, isGone, onRetry }: ProblemProps) {
  const styles = useStyles();
  const { disableNotifications, loading } = useWatch();
  // There is no session here whose isWatching could be asked, so the list on the device tells
  // whether notifications are left to turn off.
  const isWatched = useAppSelector((state) =>
    getWatchedSessions(state).some((watched) => watched.sessionId === sessionId),
  );
  // A session that is gone gets a title and no text; a failed read gets a text and passes no
  // title.
  return (
    <View style={styles.problem}>
      <ErrorState
        title={isGone ? t('SessionScreen.sessionNotFound') : undefined}
        text={isGone ? undefined : t('SessionScreen.fetchSessionError')}
        onRetry={onRetry}
      >
        {isWatched && (
          <Button
            small
            noFullWidth
            type="secondary"
            text={t('SessionScreen.disableNotifications')}
            loading={loading}
            onPress={() => void disableNotifications(sessionId)}
          />
        )}
      </ErrorState>
    </View>
  );
}

/** What happened in the session, newest first. */
function Updates({ session }: { session: PublicSession }) {
  const dispatch = useAppDispatch();
  const [isCollapsed, setCollapsed] = useState(true);
  const { id, events } = session;
  const collapsedLength = getMaxCollapsedIndex(session);
  // 999 stands for the whole list, since slice simply stops at the end of a shorter one. With 12
  // events and a collapsed length of 5, the first five are recorded at first and all twelve after
  // expanding.
  const shownLength = isCollapsed ? collapsedLength : 999;
  // Runs again when the list expands or the events change, and then dispatches the events seen
  // before once more, with a new epoch.
  useEffect(() => {
    const epoch = sources.now();
    const seen = events.slice(0, shownLength);
    dispatch(
      recordImpressions(
        seen.map((event) => ({ type: 'SessionUpdate', sessionId: id, targetId: event.id, epoch })),
      ),
    );
  }, [dispatch, id, events, shownLength]);

  // Cashouts count towards the length but aren't drawn: with a collapsed length of 5 and one
  // cashout among the first five events, four updates appear.
  const shown = isCollapsed ? events.slice(0, collapsedLength) : events;
  return (
    <>
      {shown.map(
        (event) =>
          event.__typename !== 'CashoutEvent' && (
            <SessionUpdate key={event.id} exactTime hideSessionBanner session={session} event={event} />
          ),
      )}
      {isCollapsed && events.length > collapsedLength && (
        <Button
          type="secondaryLight"
          text={t('SessionScreen.showAllUpdates')}
          onPress={() => setCollapsed(false)}
        />
      )}
    </>
  );
}

const useStyles = makeStyles(() => ({
  title: { width: '70%', gap: 4, marginTop: 16, padding: 16 },
  own: { marginTop: 8 },
  centred: { textAlign: 'center' },
  problem: { alignSelf: 'stretch', marginTop: 16, marginHorizontal: 16 },
  column: { alignSelf: 'stretch', gap: 8, marginTop: 16, marginHorizontal: 16 },
}));
