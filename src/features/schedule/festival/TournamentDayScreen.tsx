/*
 * Shows one playing day of a tournament, handed over whole in the route's parameters, so its facts
 * appear without a request. The second tab loads the other days of the tournament when it is
 * opened. The bar at the bottom stands outside the tabs and offers what can be done with the day:
 * view the table draw, view the structure, and open the linked session or start one. Session and
 * favorite are looked up in the app's own state by the references of the day.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type PlayingDayFragmentFragment as PlayingDay, useTournamentScheduleQuery } from '@/api/operations';
import { none } from '@/domain/lists';
import { formatCurrency, formatInteger, getSymbolForCurrency } from '@/domain/money';
import { getPDFUrl, getReentriesText, shortenTournamentName } from '@/domain/schedule';
import { isWebAddress } from '@/domain/text';
import { dateToHumanReadable } from '@/domain/time';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation, useOpenInTab } from '@/navigation';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { structureSites } from '@/platform/settings';
import { getSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Button, type ButtonProps, ButtonRow } from '@/ui/buttons';
import { openLink } from '@/ui/device';
import { Spinner } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { PullToRefresh } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import {
  ScheduleErrorState,
  ScheduleList,
  useIsPlayingDayInSchedule,
  usePlayingDayScheduleActions,
} from '@/views/schedule';
import { CardIcon } from '@/views/session';
import { Banner, DetailPage, Star, Tabs } from './DetailPage';
import { FactRow, TournamentDayDetails, VenueDetails } from './TournamentDayDetails';

/**
 * The keys are the values of the tab state, and their order is the order on screen.
 */
const tabs = { info: 'Info', schedule: 'Playing Days' };

/** One day of a tournament: its facts, its other days, and the player's session of it. */
export function TournamentDayScreen({ route }: ScreenProps<'TournamentDayScreen'>) {
  const { day, linkToFestival } = route.params;
  const { reference, tournamentReference } = day;
  const [tab, setTab] = useState<keyof typeof tabs>('info');
  // Read from the schedule and not kept here, so the star follows a change made elsewhere too.
  const isFavorite = useIsPlayingDayInSchedule(reference);
  const { addPlayingDayToSchedule, removePlayingDayFromSchedule } = usePlayingDayScheduleActions();
  const styles = useStyles();

  // Picks the action by the present state and calls it with the same two references either way.
  // The result is dropped, as the press handler has no use for it.
  const mark = () =>
    void (isFavorite ? removePlayingDayFromSchedule : addPlayingDayToSchedule)(
      reference,
      tournamentReference,
    );
  // Only the chosen tab is mounted. The query for the playing days therefore does not run until
  // that tab is opened, and the scroll position of a tab is lost on a switch.
  return (
    <DetailPage
      title="Tournament"
      icon={<CardIcon name="Tournament" />}
      star={<Star isFavorite={isFavorite} color="#525252" onPress={mark} />}
      testID="TournamentDayScreen"
    >
      <Text color="general.textColorLight" style={styles.name}>
        {day.stopName}
      </Text>
      <Text medium style={[styles.name, styles.last]}>
        {shortenTournamentName(day.name)}
      </Text>
      <Banner uri={day.bannerUrl} />
      <Tabs tabs={tabs} selectedTabKey={tab} onTabChange={setTab} />
      <View style={styles.content}>
        {tab === 'info' ? <Info day={day} linkToFestival={linkToFestival} /> : <PlayingDays day={day} />}
      </View>
      <ActionBar day={day} />
    </DetailPage>
  );
}

/**
 * Writes a dash for null and for 0 alike, so a missing stack does not read as zero chips. The unit
 * follows without a space: 30 with "'" becomes "30'".
 */
const writeNumber = (value: number | null, unit = '') => (value ? formatInteger(value) + unit : '-');

/**
 * Prefers the title to the name and adds the day in brackets. Where the word for day is "Day", a
 * title "Main Event" with day "1A" gives "Main Event (Day 1A)" before shortening. Without a day
 * the trim removes the space left behind the word.
 */
const writeName = ({ title, name, isMultiday, day }: PlayingDay) =>
  shortenTournamentName(
    `${title ?? name} (${isMultiday ? `${t('SessionScreen.day')} ${day ?? ''}`.trim() : 'single day'})`,
  );

/**
 * The festival is a link unless the caller says otherwise, for example when the player came from
 * there.
 */
function Info({ day, linkToFestival = true }: { day: PlayingDay; linkToFestival?: boolean }) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  // Falls back to the epoch value when there is no written start date. A start that cannot be read
  // is logged as a warning and does not stop the page.
  const start = dateToHumanReadable(day.startDate ?? day.startDateEpoch, { includeTime: true }, (error) =>
    log.warn('A start could not be read', error),
  );
  const openFestival = () =>
    navigation.navigate('CalendarStack', {
      screen: 'TournamentStopScreen',
      params: { tournamentStopReference: day.tournamentStopReference },
    });
  // The buy-in is compared with null and not tested for truth, so a free tournament shows an
  // amount of 0 where the numbers below would show a dash. A missing or empty currency is written
  // as euros.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh onAsyncRefresh={async () => undefined} />}
      contentContainerStyle={styles.facts}
    >
      <FactRow>
        <TournamentDayDetails label={t('Calendar.tournamentName')} value={writeName(day)} />
      </FactRow>
      <FactRow>
        <TournamentDayDetails
          label={t('Calendar.festival')}
          value={day.stopName ?? '-'}
          onPress={linkToFestival ? openFestival : undefined}
        />
      </FactRow>
      <FactRow>
        <TournamentDayDetails label={t('Calendar.start')} value={start} />
        <TournamentDayDetails
          label={t('Common.buyin')}
          value={
            day.buyin === null ? '-' : formatCurrency(day.buyin, getSymbolForCurrency(day.currency || 'EUR'))
          }
        />
      </FactRow>
      <FactRow>
        <TournamentDayDetails label="Starting chips" icon="ChipsLight" value={writeNumber(day.startStack)} />
        <TournamentDayDetails
          label="Level duration"
          icon="Duration"
          value={writeNumber(day.levelDurationInMinutes, "'")}
        />
      </FactRow>
      <FactRow>
        <TournamentDayDetails label={t('Common.game')} icon="Cards" value={day.game ?? '-'} />
        <TournamentDayDetails
          label="Re-entry"
          icon="AgainLight"
          value={getReentriesText(day.maxReEntries) ?? '-'}
        />
      </FactRow>
      <FactRow>
        <TournamentDayDetails label={t('Common.bounty')} value={day.isBounty ? 'Yes' : 'No'} />
        <TournamentDayDetails
          label={t('Calendar.registrationOpen')}
          value={day.registerable ? 'Yes' : 'No'}
        />
      </FactRow>
      <FactRow>
        <VenueDetails label={t('Common.venue')} location={day.location} coordinate={day.coordinate} />
      </FactRow>
    </ScrollView>
  );
}

/** All days of the same tournament. */
function PlayingDays({ day: { tournamentReference } }: { day: PlayingDay }) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  // With the network status observed, loading turns true again during a refetch. After a failure,
  // a press on "try again" thus brings back the spinner instead of leaving the error in place.
  const { data, loading, error, refetch } = useTournamentScheduleQuery({
    variables: { input: { tournamentReference } },
    notifyOnNetworkStatusChange: true,
  });
  const days = data?.tournamentSchedule.days;
  // Spinner and error appear only while there are no days. Days already loaded stay on screen
  // during a refetch, and also if it fails.
  if (!days && loading) return <Spinner color={iconColor} style={styles.loading} />;
  // The failure of a retry reaches this component through the hook's error. The promise's own
  // rejection is caught only so that it does not go unhandled.
  if (!days && error)
    return (
      <ScheduleErrorState
        refreshText={t('Common.tryAgain')}
        refetch={() => refetch().catch(() => undefined)}
      />
    );
  // A list with just this one day would tell nothing new, so one day counts as none and the empty
  // text is shown instead.
  return (
    <ScheduleList
      collapsible
      schedule={days && days.length > 1 ? days : none}
      emptyStateText="This is a single day tournament."
      contentContainerStyle={styles.list}
    />
  );
}

/** The first of the player's sessions that began on this day of the tournament. */
const useLinkedSession = ({ tournamentReference, day }: PlayingDay) =>
  useAppSelector((state) =>
    getSessions(state).find(
      (session) =>
        session.tournamentReference === tournamentReference && (session.startingDay ?? '') === (day ?? ''),
    ),
  );

/**
 * Collects the buttons that apply to this day. The table draw has a line to itself above the
 * others, which share a row.
 */
function ActionBar({ day }: { day: PlayingDay }) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const navigation = useHomeNavigation();
  const openInTab = useOpenInTab();
  const session = useLinkedSession(day);
  const { tableDrawId, webLink } = day;

  // Sends the same description of the day with each event, so that presses on different buttons
  // can be compared.
  const trackPress = (event: string) =>
    track(event, {
      name: day.name,
      tournamentStopReference: day.tournamentStopReference,
      tournamentReference: day.tournamentReference,
      tournamentDayReference: day.reference,
    });
  const openTableDraw = (id: string) => {
    trackPress('PRESS_PLAYING_DAY_TABLE_DRAW');
    navigation.navigate('TableDrawStack', { screen: 'TableDraw', params: { tableDrawId: id } });
  };
  // Opens the form for a new session with the day's facts filled in. Null values become undefined,
  // which leaves the field unset as if it had not been passed. The tournament's reference and the
  // day's name are what a session is later matched by, so without them this bar would not find it
  // again.
  const start = () => {
    trackPress('PRESS_PLAYING_DAY_CREATE');
    navigation.navigate('CreateSession', {
      type: 'Tournament',
      buyin: day.buyin ?? undefined,
      startingStack: day.startStack ?? undefined,
      game: day.game ?? undefined,
      location: day.location ?? undefined,
      mttName: day.name,
      currency: day.currency ?? undefined,
      tournamentStopReference: day.tournamentStopReference,
      tournamentReference: day.tournamentReference,
      bannerUrl: day.bannerUrl ?? undefined,
      tournamentDayReference: day.reference,
      isMultiDay: day.isMultiday,
      dayName: day.day ?? undefined,
      isBounty: day.isBounty,
      tableSize: day.tableSize ?? undefined,
    });
  };
  const openSession = (sessionId: string) => {
    trackPress('PRESS_PLAYING_DAY_GO_TO_SESSION');
    openInTab('Live', { sessionId });
  };

  // The second entry is the web link itself if it is a web address, and otherwise false.
  const links = [getPDFUrl(day, structureSites), isWebAddress(webLink) && webLink];
  // Keeps only the strings, so a day without any link gets no button for the structure. If both
  // links exist, two buttons with the same text appear, each opening its own.
  const buttons: ButtonProps[] = links
    .filter((link) => typeof link === 'string')
    .map((link) => ({ type: 'secondaryLight', text: 'View structure', onPress: () => openLink(link) }));
  // A session that exists takes precedence, even while registration is open, so the player is led
  // back to it and not to a second one. With no session and registration closed, neither button is
  // added.
  if (session) buttons.push({ text: t('Calendar.goToSession'), onPress: () => openSession(session.id) });
  else if (day.registerable) buttons.push({ text: t('Calendar.startSession'), onPress: start });
  // Without this an empty bar would still draw its line and take up its padding.
  if (!tableDrawId && buttons.length === 0) return null;
  return (
    <View style={[styles.bar, { paddingBottom }]}>
      {tableDrawId && (
        <Button
          type="secondaryLight"
          text={t('Calendar.viewTableDraw')}
          onPress={() => openTableDraw(tableDrawId)}
        />
      )}
      {buttons.length > 0 && (
        <ButtonRow>
          {buttons.map((button, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same name.
            <Button key={place} {...button} />
          ))}
        </ButtonRow>
      )}
    </View>
  );
}

/**
 * The bar's negative margin of 12 cancels the space at the sides of the page, and its padding of
 * 12 puts the buttons back in line with the content. Only the line on top runs from edge to edge.
 */
const useStyles = makeStyles((theme) => ({
  name: { textAlign: 'center' },
  last: { marginTop: 4, marginBottom: 12 },
  content: { flex: 1, alignSelf: 'stretch' },
  facts: { gap: 16, paddingVertical: 16 },
  list: { paddingVertical: 12 },
  loading: { marginVertical: 48 },
  bar: {
    // Across the whole window.
    alignSelf: 'stretch',
    marginHorizontal: -12,
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: theme.calendar.dayScreen.seperator,
  },
}));
