/*
 * Shows a month of festivals, and below it the cards of those that run on the selected day. The
 * results of the search go to the month as a whole and are narrowed down to one day for the cards.
 * Month and day row change the same date, which the parent owns, so both and the cards stay in
 * step.
 */
import { useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type Day, getTournamentStopsForDate } from '@/domain/schedule';
import { t } from '@/i18n';
import { CalendarBlankIcon, Spinner } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { PullToRefresh } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { Hint, MonthView, SelectedDayRow, TournamentStopCard } from '@/views/schedule';
import type { TournamentSearch } from './useTournamentSearch';

interface TournamentStopCalendarProps {
  search: TournamentSearch;
  selectedDate: Day;
  setSelectedDate: (day: Day) => void;
  /**
   * Passed on to the month view as it is; CalendarScreen leaves it out, since it has a switch of
   * its own.
   */
  onPressList?: () => void;
}

/** How many festivals run on each day of a month, and which on the selected one. */
export function TournamentStopCalendar({ search, selectedDate, ...props }: TournamentStopCalendarProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const paddingBottom = useScreenBottomInset();
  const { results, loading, error, refetch } = search;
  // Picking another day filters the results already loaded and needs no new request.
  const stops = useMemo(() => getTournamentStopsForDate(selectedDate, results), [selectedDate, results]);
  // Turns true when the first load is over and never back. Later loads, such as after a change of
  // the query, thus keep the calendar in place instead of swapping it for the spinner, which would
  // lose the scroll position.
  const [isReady, setReady] = useState(!loading);
  // Setting state while rendering makes React render again right away, without showing the spinner
  // once more. The check for `!isReady` keeps this from going round in circles.
  if (!isReady && !loading) setReady(true);
  if (!isReady) return <Spinner color={iconColor} style={styles.loading} />;

  // Taps that a child handles still reach it while the keyboard of the search field is open;
  // otherwise the first tap on a day would merely close the keyboard.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullToRefresh onAsyncRefresh={refetch} />}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      <MonthView
        selectedDate={selectedDate}
        onSetSelectedDate={props.setSelectedDate}
        schedule={results}
        dotsColor="#71717a"
        loading={loading}
        onPressList={props.onPressList}
      />
      <SelectedDayRow selectedDate={selectedDate} setSelectedDate={props.setSelectedDate} />
      {error && <CalendarErrorState />}
      <View style={styles.stops}>
        {stops.map((stop) => (
          <TournamentStopCard key={stop.reference} stop={stop} openOnDate={selectedDate} />
        ))}
      </View>
      {stops.length > 0 ? (
        <Hint
          title={t('Calendar.thatsItForThisDay')}
          text={t('Calendar.thatsItForThisDayDescription')}
          button={t('Calendar.letUsKnow')}
        />
      ) : (
        <Hint
          Icon={CalendarBlankIcon}
          iconSize={32}
          title={t('Calendar.noTournaments')}
          text={t('Calendar.noTournamentsDescription')}
        />
      )}
    </ScrollView>
  );
}

/**
 * Sits between the day row and the cards and doesn't replace them, so earlier results remain
 * usable. It has no button: pulling down is the way to try again.
 */
function CalendarErrorState() {
  const styles = useStyles();
  return (
    <View accessibilityRole="alert" style={styles.error}>
      <Text bold>{t('Common.somethingWentWrong')}</Text>
      <Text small>{t('Calendar.fetchCalendarError')}</Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  loading: { marginTop: 48 },
  content: { paddingHorizontal: 12 },
  stops: { gap: 8 },
  error: {
    gap: 4,
    marginVertical: 8,
    padding: 12,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: theme.errorState.border,
    backgroundColor: theme.errorState.background,
  },
}));
