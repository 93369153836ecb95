import { StyleSheet, View } from 'react-native';
import { addDays, type Day, formatDay } from '@/domain/schedule';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useToday } from '@/state/useToday';
import { Touchable } from '@/ui/buttons';
import { CaretLeftIcon, CaretRightIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

interface SelectedDayRowProps {
  selectedDate: Day;
  setSelectedDate: (day: Day) => void;
}

/** Names the selected day, and leads to the one before and the one after. */
export function SelectedDayRow({ selectedDate, setSelectedDate }: SelectedDayRowProps) {
  const { icon } = useTheme().calendar.daySelector;
  const isToday = selectedDate === useToday();
  const arrow = (label: string, Icon: typeof CaretLeftIcon, days: number) => (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={12}
      onPress={() => setSelectedDate(addDays(selectedDate, days))}
    >
      <Icon size={18} weight="bold" color={icon} />
    </Touchable>
  );
  return (
    <View style={styles.row}>
      {arrow(say('Previous day'), CaretLeftIcon, -1)}
      <Text medium numberOfLines={1} adjustsFontSizeToFit style={styles.day}>
        {isToday ? t('Common.today') : formatDay(selectedDate, 'PPPP')}
      </Text>
      {arrow(say('Next day'), CaretRightIcon, 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 16,
  },
  day: { flexShrink: 1, textAlign: 'center' },
});
