import { Pressable, View } from 'react-native';
import { type Day, formatDay } from '@/domain/schedule';
import { PlusIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface DayViewProps {
  currentDayString: Day;
  dayNumber: number;
  /** Of another month, or outside the festival. */
  greyedOut: boolean;
  isToday: boolean;
  isSelected: boolean;
  nbOfDots: number;
  dotsColor?: string;
  /** The last of its week. */
  isLast: boolean;
  onPress: () => void;
}

const MOST_DOTS = 4;

/** A day of a month view. */
export function DayView({ dayNumber, nbOfDots, onPress, ...props }: DayViewProps) {
  const styles = useStyles();
  const { dot } = useTheme().calendar.monthView.day;
  const color = props.dotsColor ?? dot;
  const date = formatDay(props.currentDayString, 'PPPP');
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={nbOfDots > 0 ? `${date}: ${nbOfDots}` : date}
      aria-checked={props.isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.cell,
        !props.isLast && styles.divided,
        props.greyedOut && styles.greyedOut,
        props.isSelected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.disc, props.isToday && styles.today]}>
        <Text
          small
          medium
          maxFontSizeMultiplier={1.3}
          color={`calendar.monthView.day.text.${props.isToday ? 'today' : props.greyedOut ? 'greyedOut' : 'default'}`}
        >
          {dayNumber}
        </Text>
      </View>
      <View style={styles.dots}>
        {Array.from({ length: Math.min(nbOfDots, MOST_DOTS) }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: dots are alike.
          <View key={place} style={[styles.dot, { backgroundColor: color }]} />
        ))}
        {nbOfDots > MOST_DOTS && <PlusIcon size={7} weight="bold" color={color} />}
      </View>
    </Pressable>
  );
}

const useStyles = makeStyles((theme) => {
  const { background, border } = theme.calendar.monthView.day;
  return {
    cell: {
      flex: 1,
      aspectRatio: 1.38,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: background.default,
    },
    divided: { borderRightWidth: 1, borderRightColor: border },
    greyedOut: { backgroundColor: background.greyedOut },
    selected: { backgroundColor: background.selected },
    pressed: { opacity: 0.8 },
    disc: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
    today: { backgroundColor: '#dc2626' },
    dots: { height: 7, flexDirection: 'row', alignItems: 'center', gap: 3 },
    dot: { width: 4, height: 4, borderRadius: 2 },
  };
});
