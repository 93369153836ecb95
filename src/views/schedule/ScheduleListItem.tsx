import { memo } from 'react';
import { View } from 'react-native';
import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import { isSame } from '@/domain/memo';
import { type Day, formatDay, type ScheduleRow } from '@/domain/schedule';
import { Touchable } from '@/ui/buttons';
import { CaretDownIcon, CaretRightIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { PlayingDayCard, type PlayingDayCardProps } from './PlayingDayCard';

/** Every header is as high, so that the list knows how far folded days reach. */
export const DATE_SEPERATOR_HEIGHT = 32;

interface ScheduleListItemProps {
  item: ScheduleRow<PlayingDay>;
  today: Day;
  isCollapsed: boolean;
  onHeaderPress: (day: Day) => void;
  itemProps?: Omit<PlayingDayCardProps, 'day'>;
}

/** A date, what is played on it, or that nothing is. */
export const ScheduleListItem = memo(
  ({ item, today, isCollapsed, onHeaderPress, itemProps }: ScheduleListItemProps) => {
    const styles = useStyles();
    if (item.type === 'PlayingDay')
      return (
        <View style={styles.row}>
          <PlayingDayCard {...itemProps} day={item.playingDay} />
        </View>
      );
    if (item.type === 'EmptyState')
      return (
        <View style={styles.row}>
          <CalendarListEmptyState description="Nothing scheduled." />
        </View>
      );
    return (
      <CalendarListHeaderTitle
        title={writeDate(item.dateString, today)}
        highlight={item.dateString === today}
        collapsed={isCollapsed}
        onPress={() => onHeaderPress(item.dateString)}
      />
    );
  },
  isSame,
);
ScheduleListItem.displayName = 'ScheduleListItem';

function writeDate(day: Day, today: Day) {
  if (day === today) return 'Today';
  const isLater = day.slice(0, 4) > today.slice(0, 4);
  return formatDay(day, isLater ? 'MMM d, yyyy - EEEE' : 'MMM d - EEEE');
}

interface HeaderProps {
  title: string;
  highlight: boolean;
  collapsed: boolean;
  onPress: () => void;
}

function CalendarListHeaderTitle({ title, highlight, collapsed, onPress }: HeaderProps) {
  const styles = useStyles();
  const { textColor } = useTheme().general;
  const Caret = collapsed ? CaretRightIcon : CaretDownIcon;
  return (
    <Touchable
      accessibilityRole="button"
      aria-expanded={!collapsed}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.header}
    >
      <Text
        bold
        numberOfLines={1}
        allowFontScaling={false}
        color={highlight ? 'general.errorColor' : 'general.textColor'}
        style={styles.title}
      >
        {title}
      </Text>
      <Caret size={16} color={textColor} />
    </Touchable>
  );
}

export function CalendarListEmptyState({ description = 'Nothing here.' }: { description?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Text small color="general.textColorLight" style={styles.description}>
        {description}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { width: '100%', paddingBottom: 4 },
  header: {
    width: '100%',
    height: DATE_SEPERATOR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  title: { flex: 1 },
  empty: {
    alignItems: 'center',
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: theme.importDataCTA.background,
  },
  description: { maxWidth: '80%', textAlign: 'center' },
}));
