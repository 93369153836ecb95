import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDate, getStartOfDay, keepOffset, now } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { getWeeksStartOnMonday } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Touchable } from '../buttons';
import { CaretDownIcon, CaretLeftIcon, CaretRightIcon, CaretUpIcon } from '../icons';
import { Text } from '../text';
import { useTheme } from '../theme';
import { DateWheel } from './DateWheel';
import { listValues } from './dateParts';

interface MonthCalendarProps {
  date: Date;
  onDate: (date: Date) => void;
  min?: Date;
  max?: Date;
}

const dayKey = (date: Date) => formatDate(date, 'yyyy-MM-dd');

/** The days of a month; its title leads to any other month and year. */
export function MonthCalendar({ date, onDate, min, max }: MonthCalendarProps) {
  const theme = useTheme();
  const [month, setMonth] = useState(() => getStartOfDay(date.getFullYear(), date.getMonth()));
  const [isChoosingMonth, setChoosingMonth] = useState(false);
  const Caret = isChoosingMonth ? CaretUpIcon : CaretDownIcon;
  const step = (months: number) => setMonth(getStartOfDay(month.getFullYear(), month.getMonth() + months));
  const hasBefore = !min || month > min;
  const hasAfter = !max || getStartOfDay(month.getFullYear(), month.getMonth() + 1) <= max;
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Step
          label={say('Previous month')}
          Icon={CaretLeftIcon}
          isOpen={hasBefore}
          onPress={() => step(-1)}
        />
        <Touchable
          accessibilityRole="button"
          style={styles.month}
          onPress={() => setChoosingMonth(!isChoosingMonth)}
        >
          <Text medium large>
            {formatDate(month, 'MMMM yyyy')}
          </Text>
          <Caret size={14} weight="bold" color={theme.settings.itemChevronColor} />
        </Touchable>
        <Step label={say('Next month')} Icon={CaretRightIcon} isOpen={hasAfter} onPress={() => step(1)} />
      </View>
      {isChoosingMonth ? (
        <View style={styles.body}>
          <DateWheel
            parts={['month', 'year']}
            date={month}
            onDate={setMonth}
            min={min && getStartOfDay(min.getFullYear(), min.getMonth())}
            max={max}
          />
        </View>
      ) : (
        <Days month={month} date={date} onDate={onDate} min={min} max={max} />
      )}
    </View>
  );
}

interface StepProps {
  label: string;
  Icon: typeof CaretLeftIcon;
  isOpen: boolean;
  onPress: () => void;
}

function Step({ label, Icon, isOpen, onPress }: StepProps) {
  const theme = useTheme();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!isOpen}
      hitSlop={12}
      style={[styles.step, !isOpen && styles.closed]}
      onPress={onPress}
    >
      <Icon size={20} weight="bold" color={theme.general.textColor} />
    </Touchable>
  );
}

function Days({ month, date, onDate, min, max }: MonthCalendarProps & { month: Date }) {
  const theme = useTheme();
  const firstWeekday = useAppSelector(getWeeksStartOnMonday) ? 1 : 0;
  const blanks = (month.getDay() - firstWeekday + 7) % 7;
  const cells = [
    ...Array.from({ length: blanks }, () => undefined),
    ...listValues('day', month, {}).map((day) => getStartOfDay(month.getFullYear(), month.getMonth(), day)),
  ];
  const isOpen = (day: Date) => (!min || dayKey(day) >= dayKey(min)) && (!max || dayKey(day) <= dayKey(max));
  const choose = (day: Date) => {
    const chosen = new Date(date);
    chosen.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
    onDate(keepOffset(chosen, date));
  };
  return (
    <View accessibilityRole="radiogroup" style={[styles.body, styles.grid]}>
      {weekdays.map((_, place) => {
        const weekday = weekdays[(place + firstWeekday) % 7];
        return (
          <View key={weekday} style={styles.cell}>
            <Text small color="general.textColorLight">
              {weekday}
            </Text>
          </View>
        );
      })}
      {cells.map((day, place) => {
        // biome-ignore lint/suspicious/noArrayIndexKey: blanks are alike.
        if (!day) return <View key={place} style={styles.cell} />;
        const isChosen = dayKey(day) === dayKey(date);
        const isToday = dayKey(day) === dayKey(now());
        return (
          <Pressable
            key={dayKey(day)}
            accessibilityRole="radio"
            accessibilityLabel={formatDate(day, 'PPPP')}
            aria-checked={isChosen}
            disabled={!isOpen(day)}
            style={[styles.cell, !isOpen(day) && styles.closed]}
            onPress={() => choose(day)}
          >
            <View style={[styles.day, isChosen && { backgroundColor: theme.colors.purple }]}>
              <Text
                medium={isChosen || isToday}
                maxFontSizeMultiplier={1.4}
                color={isChosen ? 'colors.white' : isToday ? 'purpleText' : 'general.textColor'}
              >
                {day.getDate()}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const weekdays = Array.from({ length: 7 }, (_, day) => formatDate(new Date(2023, 0, 1 + day), 'EEEEEE'));

const styles = StyleSheet.create({
  calendar: { width: '100%', gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 8 },
  step: { padding: 8 },
  closed: { opacity: 0.3 },
  // Six weeks and their heading, so that the sheet keeps its height from month to month.
  body: { height: 7 * 42, justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start', alignContent: 'flex-start' },
  cell: { width: `${100 / 7}%`, height: 42, alignItems: 'center', justifyContent: 'center' },
  day: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
});
