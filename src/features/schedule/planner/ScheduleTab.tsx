/*
 * Shows the player's own tournaments, as a list or as a month with one selected day. Before either
 * view come the states that replace it, in a fixed order: not logged in, loading, failed, nothing
 * planned yet. The view type sits in the store, while the range of the list and the selected day
 * last only as long as the tab is mounted.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { useMySchedule } from '@/api/schedule';
import { addDays, getToday } from '@/domain/schedule';
import { useReturnFromBackgroundOrFocus } from '@/navigation';
import { usePersistedAtom } from '@/state/persistedAtom';
import { getScheduleViewType, setScheduleViewType } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Spinner } from '@/ui/icons';
import { PullToRefresh } from '@/ui/screens';
import { makeStyles, useTheme } from '@/ui/theme';
import {
  MonthView,
  ScheduleErrorState,
  ScheduleList,
  SelectedDayRow,
  SelectedDaySchedule,
} from '@/views/schedule';
import { ScheduleEmptyState, ScheduleNotLoggedInState } from './WelcomeCard';

/**
 * Shared by the list and the selected day, so a tournament's card looks the same in both. Defined
 * outside the component, it stays the same object on each render.
 */
const cardLook = { showBannerSticker: true, showLocation: true, linkToFestival: true };

/** The tournaments that the player has marked, day by day or by month. */
export function ScheduleTab() {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const dispatch = useAppDispatch();
  const { user } = useAuthContext();
  const { schedule, playingDays, loading, error, refetch } = useMySchedule();
  const view = useAppSelector(getScheduleViewType);
  const [selectedDate, setSelectedDate] = useState(getToday);
  const [firstDay, setFirstDay] = useState(getToday);
  // Fixed on the first render and not moved along with `firstDay`. Opened on 1 March 2025, the
  // list ends on 1 March 2026; one press for previous days moves the start to 22 February and
  // leaves the end alone.
  const [lastDay] = useState(() => addDays(firstDay, 365));

  // A failure is told by `error`.
  const refresh = () => refetch().catch(() => undefined);
  // Without a user there is no schedule to bring up to date, so nothing is fetched.
  useReturnFromBackgroundOrFocus(() => void (user && refresh()));

  const hasPlayingDays = Boolean(playingDays?.length);
  // Turns true as soon as there is a playing day and is never set back here. A player who later
  // removes everything therefore gets the empty list, not the welcome again.
  const [hasPlanned, setHasPlanned] = usePersistedAtom('hasSeenEmptyStateSchedule', false);
  useEffect(() => {
    if (hasPlayingDays && !hasPlanned) setHasPlanned(true);
  }, [hasPlayingDays, hasPlanned, setHasPlanned]);

  if (!user) return <ScheduleNotLoggedInState />;
  // A reload with days on display goes on in the background; only a start without days shows the
  // spinner.
  if (loading && !hasPlayingDays) return <Spinner color={iconColor} style={styles.loading} />;
  if (error || !schedule)
    return (
      <View style={styles.card}>
        <ScheduleErrorState refetch={refresh} />
      </View>
    );
  // Has to come after the loading and error checks, since until then no playing days may just mean
  // no answer yet.
  if (!hasPlayingDays && !hasPlanned) return <ScheduleEmptyState />;
  if (view === 'list')
    return (
      <ScheduleList
        schedule={schedule}
        firstDay={firstDay}
        lastDay={lastDay}
        refetch={refresh}
        itemProps={cardLook}
        onPressPreviousDays={() => setFirstDay(addDays(firstDay, -7))}
        onPressCalendar={() => dispatch(setScheduleViewType('calendar'))}
        contentContainerStyle={styles.list}
      />
    );
  // Without playing days this is reached only by somebody who has planned before. The empty state
  // stays inside the scroll view, so pulling to refresh still works.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh onAsyncRefresh={refresh} />}
      contentContainerStyle={hasPlayingDays ? styles.month : styles.empty}
    >
      {hasPlayingDays ? (
        <>
          <MonthView
            selectedDate={selectedDate}
            onSetSelectedDate={setSelectedDate}
            schedule={schedule}
            loading={loading}
            onPressList={() => dispatch(setScheduleViewType('list'))}
          />
          <SelectedDayRow selectedDate={selectedDate} setSelectedDate={setSelectedDate} />
          <SelectedDaySchedule {...cardLook} selectedDate={selectedDate} schedule={schedule} />
        </>
      ) : (
        <ScheduleEmptyState />
      )}
    </ScrollView>
  );
}

/**
 * `empty` lets the content grow to the full height, which the welcome card needs to sit at the
 * bottom.
 */
const useStyles = makeStyles(() => ({
  loading: { marginTop: 128 },
  card: { padding: 12 },
  list: { paddingHorizontal: 12, paddingBottom: 16 },
  empty: { flexGrow: 1 },
  month: { paddingHorizontal: 12, paddingBottom: 16 },
}));
