import { clamp } from 'date-fns/clamp';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import type { StyleProp, ViewStyle } from 'react-native';
import { formatDate } from '@/domain/time';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { useWheelDatePicker } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { IntervalSlider } from './IntervalSlider';

const firstMoment = (date: Date | number) => startOfDay(date).getTime();
const lastMoment = (date: Date | number) => endOfDay(date).getTime();
const day = 24 * 3600_000;

interface DateIntervalSliderProps {
  min?: number;
  max?: number;
  /** Without a moment there is no limit on that side. */
  setMin: (ms?: number) => void;
  setMax: (ms?: number) => void;
  minDateBoundary: number;
  maxDateBoundary: number;
}

/** Whole days, in epoch milliseconds. */
export function DateIntervalSlider({ setMin, setMax, ...props }: DateIntervalSliderProps) {
  const { showDatePicker } = useWheelDatePicker();
  const { minDateBoundary: low, maxDateBoundary: high, min: from = low, max: to = high } = props;
  if (high - low < day) return null;

  const chooseDate = (side: string, date: number, onConfirm: (date: Date) => void) => {
    // The wheel keeps the time of day, which must not put the first or the last day out of bounds.
    const bounds = { start: startOfDay(low), end: endOfDay(high) };
    showDatePicker({
      title: 'Choose a date',
      message: `Only sessions on or ${side} this date will be shown.`,
      mode: 'date',
      softBoundaries: true,
      startDate: clamp(date, bounds),
      min: bounds.start,
      max: bounds.end,
      onConfirm,
    });
  };
  // A day pushes a limit along that it lies beyond, but sets none where there was none.
  const chooseStart = () =>
    chooseDate('after', from, (date) => {
      if (firstMoment(date) > (props.max ?? Number.POSITIVE_INFINITY)) setMax(lastMoment(date));
      setMin(firstMoment(date));
    });
  const chooseEnd = () =>
    chooseDate('before', to, (date) => {
      if (lastMoment(date) < (props.min ?? Number.NEGATIVE_INFINITY)) setMin(firstMoment(date));
      setMax(lastMoment(date));
    });

  return (
    <IntervalSlider
      title={t('StatisticsScreen.sessionsBetween')}
      low={low}
      high={high}
      from={from}
      to={to}
      onSlidingEnd={(left, right) => {
        // A thumb on the day at its end sets no limit: what is played later still shows.
        setMin(firstMoment(left) <= low ? undefined : firstMoment(left));
        setMax(lastMoment(right) >= high ? undefined : lastMoment(right));
      }}
    >
      {(left, right) => [
        <TouchableInput key="from" value={formatDate(left, 'PP')} onPress={chooseStart} />,
        <TouchableInput key="to" value={formatDate(right, 'PP')} onPress={chooseEnd} />,
      ]}
    </IntervalSlider>
  );
}

interface TouchableInputProps {
  value: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a field, but opens something to choose from. */
function TouchableInput({ value, onPress, style }: TouchableInputProps) {
  const styles = useStyles();
  return (
    <Touchable accessibilityRole="button" style={[styles.box, style]} onPress={onPress}>
      <Text color="input.text" numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles(({ input }) => ({
  box: {
    minHeight: input.height,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: input.border.radius,
    borderWidth: input.border.width,
    borderColor: input.border.color,
    backgroundColor: input.background,
  },
}));
