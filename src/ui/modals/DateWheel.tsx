import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { useTimeFormat } from '@/state/figures';
import { useTheme } from '../theme';
import { changePart, type DatePart, getPart, listValues } from './dateParts';
import { rowHeight, Wheel } from './Wheel';

interface DateWheelProps {
  parts: readonly DatePart[];
  date: Date;
  onDate: (date: Date) => void;
  onSpin?: (isSpinning: boolean) => void;
  min?: Date;
  max?: Date;
}

/** A wheel for each part of the moment; none turns past the bounds. */
export function DateWheel({ parts, date, onDate, onSpin, ...bounds }: DateWheelProps) {
  const theme = useTheme();
  const timeFormat = useTimeFormat();
  const spinning = useRef(new Set<DatePart>());
  const spin = (part: DatePart, isSpinning: boolean) => {
    if (isSpinning) spinning.current.add(part);
    else spinning.current.delete(part);
    onSpin?.(spinning.current.size > 0);
  };
  const write = (part: DatePart, value: number) => {
    if (part === 'month') return formatDate(new Date(2000, value), 'MMM');
    if (part === 'hour') return formatDate(new Date(2000, 0, 1, value), timeFormat === '12h' ? 'h a' : 'HH');
    return String(value).padStart(part === 'minute' ? 2 : 1, '0');
  };
  return (
    <View style={styles.wheels}>
      <View style={[styles.band, { backgroundColor: theme.general.cardBackground }]} />
      {parts.map((part) => {
        const values = listValues(part, date, bounds);
        return (
          <Wheel
            key={part}
            label={say(part)}
            items={values.map((value) => write(part, value))}
            index={Math.max(0, values.indexOf(getPart(date, part)))}
            onIndex={(index) => onDate(changePart(date, part, values[index] ?? 0, bounds))}
            onSpin={(isSpinning) => spin(part, isSpinning)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', width: '100%', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: rowHeight * 2,
    left: 0,
    right: 0,
    height: rowHeight,
    borderRadius: 10,
  },
});
