/*
 * Draws a small centred pill that names the day of a date. The label is worked out from both the
 * date and the current value of useToday, so it can change while the date stays the same.
 */
import { View } from 'react-native';
import { useToday } from '@/state/useToday';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { formatDayLabel } from '../dates';

/** Stands above the first message of a day. */
export function DateLabel({ date }: { date: Date }) {
  const styles = useStyles();
  return (
    <View style={styles.label}>
      <Text mini medium>
        {formatDayLabel(date, useToday())}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  label: {
    alignSelf: 'center',
    marginVertical: 12,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: theme.name === 'dark' ? 'rgba(255, 255, 255, 0.2)' : 'rgba(0, 0, 0, 0.05)',
  },
}));
