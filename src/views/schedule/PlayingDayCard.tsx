import { StyleSheet, View } from 'react-native';
import type { PlayingDayFragmentFragment } from '@/api/operations';
import { formatAbbreviated, formatDouble, formatInteger, getSymbolForCurrency } from '@/domain/money';
import { formatDate } from '@/domain/time';
import { useHomeNavigation } from '@/navigation';
import { Icon } from '@/ui/icons';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

interface PlayingDayCardProps {
  day: PlayingDayFragmentFragment;
  showLocation?: boolean;
}

/** A tournament's day: when it starts, what it costs and where it is. */
export function PlayingDayCard({ day, showLocation }: PlayingDayCardProps) {
  const navigation = useHomeNavigation();
  const { textColorLight } = useTheme().general;
  const buyin = day.buyin === null ? '' : getSymbolForCurrency(day.currency || 'EUR') + writeBuyin(day.buyin);
  return (
    <PressCard
      style={styles.card}
      onPress={() => navigation.navigate('CalendarStack', { screen: 'TournamentDayScreen', params: { day } })}
    >
      <View style={styles.row}>
        <Text bold>{formatDate(day.startDate ?? day.startDateEpoch, 'p', day.timezoneIana)}</Text>
        <View style={[styles.rule, { backgroundColor: textColorLight }]} />
        <Text medium numberOfLines={2} style={styles.title}>
          {buyin} {day.name}
        </Text>
      </View>
      {showLocation && day.location && (
        <View style={styles.row}>
          <Icon name="Location" size={13} color={textColorLight} />
          <Text small color="general.textColorLight" numberOfLines={1} style={styles.title}>
            {day.location}
          </Text>
        </View>
      )}
    </PressCard>
  );
}

const writeBuyin = (buyin: number) =>
  buyin >= 10_000
    ? formatAbbreviated(buyin)
    : Number.isInteger(buyin)
      ? formatInteger(buyin)
      : formatDouble(buyin);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rule: { width: 1, height: 16 },
  title: { flex: 1 },
});
