import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type {
  TournamentStopFragmentFragment as Festival,
  PlayingDayFragmentFragment as PlayingDay,
} from '@/api/operations';
import { type Day, getTournamentStopSchedule } from '@/domain/schedule';
import { useScreenBottomInset } from '@/ui/layout';
import { PullToRefresh } from '@/ui/screens';
import { MonthView } from './MonthView';
import { SelectedDayRow } from './SelectedDayRow';
import { SelectedDaySchedule } from './SelectedDaySchedule';

interface FestivalCalendarProps {
  festival: Festival;
  selectedDate: Day;
  setSelectedDate: (day: Day) => void;
  refetch: () => Promise<unknown>;
  withBanner?: boolean;
  isAddedToPackage?: (day: PlayingDay) => boolean;
  /** In place of the way to the day's screen. */
  onPress?: (day: PlayingDay) => void;
}

/** A festival's days, and what is played on the selected one. */
export function FestivalCalendar({
  festival,
  selectedDate,
  setSelectedDate,
  refetch,
  withBanner,
  ...cards
}: FestivalCalendarProps) {
  const paddingBottom = useScreenBottomInset();
  const schedule = useMemo(() => getTournamentStopSchedule(festival), [festival]);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh onAsyncRefresh={refetch} />}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    >
      <MonthView
        hideTodayButton
        hideMonthPicker
        bannerUri={withBanner ? festival.bannerUrl : undefined}
        startOfSeries={festival.startDateEpoch}
        endOfSeries={festival.endDateEpoch}
        timezone={festival.timezoneIana}
        selectedDate={selectedDate}
        onSetSelectedDate={setSelectedDate}
        schedule={schedule}
        dotsColor="#71717a"
      />
      <SelectedDayRow selectedDate={selectedDate} setSelectedDate={setSelectedDate} />
      <SelectedDaySchedule {...cards} selectedDate={selectedDate} schedule={schedule} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12 } });
