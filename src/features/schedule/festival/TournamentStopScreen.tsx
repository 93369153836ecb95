/*
 * Loads one festival by its reference and shows it in three tabs: a day-by-day schedule, a
 * calendar and a page of facts. The outer component owns the query, the star and the choice
 * between content, spinner and error; the inner one is mounted only once a festival is there, so
 * it can read the festival's fields without checks. Pulling to refresh in any tab runs the same
 * query again, and the new festival flows down through the props.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type TournamentStopFragmentFragment as Festival, useTournamentStopQuery } from '@/api/operations';
import { type Day, getTournamentStopSchedule, toDay } from '@/domain/schedule';
import { sources } from '@/domain/sources';
import { dateToHumanReadable } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { Spinner } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { PullToRefresh } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import {
  FestivalCalendar,
  ScheduleErrorState,
  ScheduleList,
  useFavoriteTournamentStopActionSheet,
  useIsTournamentStopInSchedule,
} from '@/views/schedule';
import { Banner, DetailPage, Star, Tabs } from './DetailPage';
import { FactRow, TournamentDayDetails, VenueDetails } from './TournamentDayDetails';

/**
 * The keys double as the type of the selected tab. Each key needs its own branch in FestivalTabs,
 * or choosing that tab leaves the space below the tab bar blank.
 */
const tabs = { schedule: 'Schedule', calendar: 'Calendar', info: 'Info' };

/** A festival: what is played on which day, as a list and as a calendar, and where it is. */
export function TournamentStopScreen({ route, navigation }: ScreenProps<'TournamentStopScreen'>) {
  const { tournamentStopReference: reference, selectedDate, tournamentDayScreen } = route.params;
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  // A cached festival shows at once while the network is asked for a newer one. `loading` also
  // turns true during a refetch, so that trying again after a failure swaps the error for the
  // spinner.
  const { data, loading, refetch } = useTournamentStopQuery({
    variables: { input: { reference } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  // Undefined until an answer arrives. The festival is checked before `loading` below, so a reload
  // keeps the tabs mounted, and with them the chosen tab and day.
  const festival = data?.tournamentStop;
  const { show } = useFavoriteTournamentStopActionSheet({ hidePickSpecific: true });
  // Hooks have to run on each render, so this one is also called without a reference while the
  // festival is still on its way.
  const isFavorite = useIsTournamentStopInSchedule(festival?.reference);

  // Some ways lead to a day of the festival, with the festival below it.
  useEffect(() => {
    if (!tournamentDayScreen) return;
    // With the parameter gone, the next run of the effect stops at the check above. Left in place,
    // it would open the day again whenever this screen is mounted anew with the same parameters.
    navigation.setParams({ tournamentDayScreen: undefined });
    navigation.navigate('TournamentDayScreen', tournamentDayScreen);
  }, [navigation, tournamentDayScreen]);

  return (
    <DetailPage
      title="Poker Festival"
      star={festival && <Star isFavorite={isFavorite} color="#475569" onPress={() => show(festival)} />}
      testID="TournamentStopScreen"
    >
      {festival ? (
        <FestivalTabs festival={festival} selectedDate={selectedDate} refetch={refetch} />
      ) : loading ? (
        <Spinner color={iconColor} style={styles.loading} />
      ) : (
        <ScheduleErrorState
          refreshText={t('Common.tryAgain')}
          refetch={() => refetch().catch(() => undefined)}
        />
      )}
    </DetailPage>
  );
}

interface FestivalTabsProps {
  festival: Festival;
  selectedDate?: Day;
  /**
   * Handed to all three tabs, so whichever is open can reload the whole festival.
   */
  refetch: () => Promise<unknown>;
}

function FestivalTabs({ festival, selectedDate, refetch }: FestivalTabsProps) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const [tab, setTab] = useState<keyof typeof tabs>('schedule');
  // Kept here and not in the calendar, which is unmounted while another tab is open. The start
  // value is taken once, on mount: the day from the route if there is one, else today in the
  // festival's own timezone, which can differ from the player's date. A later change of
  // `selectedDate` doesn't move it.
  const [day, setDay] = useState(() => selectedDate ?? toDay(sources.now(), festival.timezoneIana));
  // Worked out again only when the query yields a new festival object, not when the player changes
  // the tab or the day.
  const schedule = useMemo(() => getTournamentStopSchedule(festival), [festival]);
  return (
    <>
      <Text medium style={styles.name}>
        {festival.name}
      </Text>
      <Banner uri={festival.bannerUrl} />
      <Tabs tabs={tabs} selectedTabKey={tab} onTabChange={setTab} />
      <View style={styles.content}>
        {tab === 'schedule' && (
          <ScheduleList
            collapsible
            schedule={schedule}
            refetch={refetch}
            contentContainerStyle={[styles.page, { paddingBottom }]}
          />
        )}
        {tab === 'calendar' && (
          <FestivalCalendar
            festival={festival}
            selectedDate={day}
            setSelectedDate={setDay}
            refetch={refetch}
          />
        )}
        {tab === 'info' && (
          <ScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={<PullToRefresh onAsyncRefresh={refetch} />}
            contentContainerStyle={[styles.page, { paddingBottom }]}
          >
            <Info festival={festival} />
          </ScrollView>
        )}
      </View>
    </>
  );
}

/**
 * Gives start and end the same look. A missing date is passed on as null, not handled here.
 */
const writeDate = (date: string | null) => dateToHumanReadable(date, { stringFormat: 'PP' });

function Info({ festival }: { festival: Festival }) {
  const styles = useStyles();
  return (
    <View style={styles.facts}>
      <FactRow>
        <TournamentDayDetails label={t('Calendar.festival')} value={festival.name} />
      </FactRow>
      <FactRow>
        <TournamentDayDetails label={t('Calendar.start')} value={writeDate(festival.startDate)} />
        <TournamentDayDetails label="Ending on" value={writeDate(festival.endDate)} />
      </FactRow>
      <FactRow>
        <TournamentDayDetails label="Tournaments" value={`${festival.nrOfTournaments} tournaments`} />
        <TournamentDayDetails label="Timezone" value={festival.timezoneIana} />
      </FactRow>
      <FactRow>
        <VenueDetails
          label={t('Common.venue')}
          location={festival.location}
          coordinate={festival.coordinate}
        />
      </FactRow>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  loading: { marginVertical: 96 },
  name: { textAlign: 'center', marginBottom: 12 },
  content: { flex: 1, alignSelf: 'stretch' },
  page: { paddingTop: 12 },
  facts: { gap: 8 },
}));
