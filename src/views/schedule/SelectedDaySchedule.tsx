import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import { type Day, type DaySchedule, getPlayingDaysForDate } from '@/domain/schedule';
import { t } from '@/i18n';
import { CalendarBlankIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { PlayingDayCard, type PlayingDayCardProps } from './PlayingDayCard';

interface SelectedDayScheduleProps extends Omit<PlayingDayCardProps, 'day' | 'addedToPackage'> {
  selectedDate: Day;
  schedule: readonly DaySchedule<PlayingDay>[];
  /** Which cards bear the badge of those that a package already holds. */
  isAddedToPackage?: (day: PlayingDay) => boolean;
}

/** What is played on the selected day, the earliest start first. */
export function SelectedDaySchedule({
  selectedDate,
  schedule,
  isAddedToPackage,
  ...card
}: SelectedDayScheduleProps) {
  const days = useMemo(() => getPlayingDaysForDate(selectedDate, schedule), [selectedDate, schedule]);
  if (days.length === 0) return <FreeDay />;
  return (
    <View style={styles.list}>
      {days.map((day) => (
        <PlayingDayCard key={day.reference} {...card} day={day} addedToPackage={isAddedToPackage?.(day)} />
      ))}
    </View>
  );
}

function FreeDay() {
  const { icon } = useTheme().calendar.emptySchedule;
  return (
    <View style={styles.free}>
      <CalendarBlankIcon size={32} color={icon} />
      <Text medium color="calendar.emptySchedule.text" style={styles.centred}>
        {t('Calendar.nothingScheduledToday')}
      </Text>
      <Text small color="calendar.emptySchedule.text" style={styles.centred}>
        {t('Calendar.enjoyYourDayOff')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', gap: 8 },
  free: { width: '100%', alignItems: 'center', gap: 6, paddingVertical: 24 },
  centred: { textAlign: 'center' },
});
