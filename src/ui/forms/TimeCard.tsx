import { StyleSheet } from 'react-native';
import { toWholeMinutes } from '@/domain/time';
import { useFigures } from '@/state/figures';
import { Button } from '../buttons';
import { useNativeDatePicker } from '../modals';
import { Text } from '../text';
import { Box } from './InputCard';

interface TimeCardProps {
  label: string;
  /** What the picker asks. */
  question?: string;
  value: Date;
  onChange: (time: Date) => void;
  minimum?: Date;
  format?: (time: Date) => string;
}

/** A moment, and the picker that changes it. */
export function TimeCard({ label, question = label, value, onChange, ...props }: TimeCardProps) {
  const { formatRelativeDate } = useFigures();
  const { minimum, format = formatRelativeDate } = props;
  const { showDatePicker } = useNativeDatePicker();
  const pick = () =>
    showDatePicker({
      title: question,
      defaultValue: value,
      minValue: minimum,
      mode: 'datetime',
      // Players pick a minute, and mean its beginning.
      onSelect: (time) => onChange(toWholeMinutes(time)),
    });
  return (
    <Box style={styles.box}>
      <Text small medium color="inputCard.label">
        {label}
      </Text>
      <Button small type="secondary" text={format(value)} onPress={pick} />
    </Box>
  );
}

const styles = StyleSheet.create({ box: { flexDirection: 'column', alignItems: 'stretch', gap: 8 } });
