import { memo } from 'react';
import { View } from 'react-native';
import { none } from '@/domain/lists';
import { addMonths, type Countable, type Day, formatDay } from '@/domain/schedule';
import { formatDate } from '@/domain/time';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { CaretLeftIcon, CaretRightIcon, Image, Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { DayView } from './DayView';
import { type Series, useMonthViewProperties } from './useMonthViewProperties';

/** With both bounds of a festival that is short enough, its own weeks stand in place of a month. */
interface MonthViewProps extends Series {
  selectedDate: Day;
  onSetSelectedDate: (day: Day) => void;
  /** What the dots count. */
  schedule?: Countable;
  dotsColor?: string;
  /** A title above the weekdays takes the place of the month picker. */
  hideMonthPicker?: boolean;
  hideTodayButton?: boolean;
  loading?: boolean;
  bannerUri?: string | null;
  onPressList?: () => void;
}

/** A month, or a short festival, with a dot for each thing on a day. */
export const MonthView = memo(
  ({ selectedDate, onSetSelectedDate, schedule = none, dotsColor, ...props }: MonthViewProps) => {
    const styles = useStyles();
    const { titleColor, todayColor } = useMonthColors();
    const { startOfSeries, endOfSeries, timezone, hideMonthPicker } = props;
    const { calendar, weekdayChars, showMonthView, today } = useMonthViewProperties({
      selectedDate,
      schedule,
      startOfSeries,
      endOfSeries,
      timezone,
    });
    const hasToday = !props.hideTodayButton && selectedDate !== today;
    const title = showMonthView
      ? formatDay(selectedDate, 'LLLL yyyy')
      : `${formatDate(startOfSeries!, 'PP', timezone)} - ${formatDate(endOfSeries!, 'PP', timezone)}`;
    const turn = (months: number) => onSetSelectedDate(addMonths(selectedDate, months));
    return (
      <View style={styles.calendar}>
        {props.bannerUri && (
          <Image source={{ uri: props.bannerUri }} contentFit="cover" style={styles.banner} />
        )}
        {!(hideMonthPicker && props.hideTodayButton && !props.loading && !props.onPressList) && (
          <View style={styles.header}>
            <View style={styles.left}>
              {hasToday && (
                <Touchable accessibilityRole="button" hitSlop={12} onPress={() => onSetSelectedDate(today)}>
                  <Text small medium numberOfLines={1} maxFontSizeMultiplier={1.15} style={todayColor}>
                    {t('Common.today')}
                  </Text>
                </Touchable>
              )}
              {props.loading && <Loading />}
            </View>
            {!hideMonthPicker && <MonthTitle title={title} onTurn={showMonthView ? turn : undefined} />}
            <View style={styles.right}>
              {props.onPressList && (
                <Touchable accessibilityRole="button" hitSlop={12} onPress={props.onPressList}>
                  <Text small medium numberOfLines={1} maxFontSizeMultiplier={1.15} style={todayColor}>
                    Show list
                  </Text>
                </Touchable>
              )}
            </View>
          </View>
        )}
        {hideMonthPicker && (
          <View style={[styles.titleBar, props.bannerUri && styles.belowBanner]}>
            <MonthTitle title={title} onTurn={showMonthView ? turn : undefined} color={titleColor} />
          </View>
        )}
        <View style={styles.weekdays}>
          {weekdayChars.map((letter, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two weekdays share a letter.
            <Text key={place} mini color="calendar.monthView.weekdayText" style={styles.weekday}>
              {letter}
            </Text>
          ))}
        </View>
        <View accessibilityRole="radiogroup" style={styles.grid}>
          {calendar.map((week, number) => (
            <View key={week[0]!.currentDayString} style={[styles.week, number > 0 && styles.divided]}>
              {week.map((day, place) => (
                <DayView
                  key={day.currentDayString}
                  {...day}
                  isLast={place === 6}
                  isSelected={day.currentDayString === selectedDate}
                  dotsColor={dotsColor}
                  onPress={() => onSetSelectedDate(day.currentDayString)}
                />
              ))}
            </View>
          ))}
        </View>
      </View>
    );
  },
);
MonthView.displayName = 'MonthView';

function useMonthColors() {
  const { todayText } = useTheme().calendar.monthView;
  return { titleColor: '#9CA3AF', todayColor: { color: todayText } };
}

function Loading() {
  const { activityIndicator } = useTheme().calendar.monthView;
  return <Spinner size="small" color={activityIndicator} />;
}

interface MonthTitleProps {
  title: string;
  /** Without it there are no other months to turn to. */
  onTurn?: (months: number) => void;
  color?: string;
}

function MonthTitle({ title, onTurn, color }: MonthTitleProps) {
  const styles = useStyles();
  const { icon } = useTheme().calendar.daySelector;
  const arrow = (label: string, Icon: typeof CaretLeftIcon, months: number) =>
    onTurn && (
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={16}
        onPress={() => onTurn(months)}
      >
        <Icon size={18} weight="bold" color={color ?? icon} />
      </Touchable>
    );
  return (
    <View style={styles.month}>
      {arrow(say('Previous month'), CaretLeftIcon, -1)}
      <Text medium numberOfLines={1} maxFontSizeMultiplier={1.25} style={styles.title}>
        {title}
      </Text>
      {arrow(say('Next month'), CaretRightIcon, 1)}
    </View>
  );
}

const useStyles = makeStyles((theme) => {
  const { day, titleBackground } = theme.calendar.monthView;
  const side = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 } as const;
  return {
    calendar: { width: '100%' },
    banner: {
      width: '100%',
      height: 98,
      borderWidth: 1,
      borderColor: day.border,
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
    },
    header: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
    left: side,
    right: { ...side, justifyContent: 'flex-end' },
    month: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
    title: { minWidth: 120, textAlign: 'center' },
    titleBar: {
      paddingVertical: 10,
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
      backgroundColor: titleBackground,
    },
    belowBanner: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
    weekdays: { flexDirection: 'row', paddingVertical: 6 },
    weekday: { flex: 1, textAlign: 'center' },
    grid: { borderWidth: 1, borderColor: day.border, borderRadius: 8, overflow: 'hidden' },
    week: { flexDirection: 'row' },
    divided: { borderTopWidth: 1, borderTopColor: day.border },
  };
});
