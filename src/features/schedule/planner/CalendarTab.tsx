/*
 * Shows the festivals as a tab of the planner, with the banner that asks for the position above
 * them. The search hook supplies results, loading state and error; this component decides between
 * spinner, error and CalendarView, to which it hands the whole search.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getToday } from '@/domain/schedule';
import { t } from '@/i18n';
import { getCalendarViewType, setCalendarViewType } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { hapticSoft } from '@/ui/buttons';
import { Spinner } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { ScheduleErrorState } from '@/views/schedule';
import { CalendarView } from '../search/CalendarView';
import { LocationBanner } from '../search/LocationBanner';
import { useTournamentSearch } from '../search/useTournamentSearch';

/** All festivals. */
export function CalendarTab() {
  const { iconColor } = useTheme().general;
  const dispatch = useAppDispatch();
  const view = useAppSelector(getCalendarViewType);
  const search = useTournamentSearch();
  // Passed as a function, so it is called on the first render only.
  const [selectedDate, setSelectedDate] = useState(getToday);
  const { loading, results, error, refetch } = search;

  // Results that are already there stay visible during a reload; the spinner is for an empty
  // start.
  if (loading && results.length === 0) return <Spinner color={iconColor} style={styles.loading} />;
  // An error takes the place of everything, the banner and earlier results included.
  if (error)
    return (
      <View style={styles.error}>
        <ScheduleErrorState refreshText={t('Common.tryAgain')} refetch={refetch} />
      </View>
    );
  const toggleView = () => {
    // The view lives in the store and so outlasts this tab, which is unmounted when the player
    // switches to the other one.
    dispatch(setCalendarViewType(view === 'list' ? 'calendar' : 'list'));
    hapticSoft();
  };
  return (
    <>
      <LocationBanner style={styles.banner} />
      <CalendarView
        view={view}
        toggleView={toggleView}
        search={search}
        selectedDate={selectedDate}
        setSelectedDate={setSelectedDate}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { marginTop: 48 },
  error: { padding: 12 },
  banner: { marginHorizontal: 12, borderRadius: 8 },
});
