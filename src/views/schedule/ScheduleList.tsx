import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import { type Day, type DaySchedule, getListItemsForSchedule, type ScheduleRow } from '@/domain/schedule';
import { useToday } from '@/state/useToday';
import { Touchable } from '@/ui/buttons';
import { useSeenFirst } from '@/ui/lists';
import { PullToRefresh } from '@/ui/screens';
import { Text } from '@/ui/text';
import type { PlayingDayCardProps } from './PlayingDayCard';
import { DATE_SEPERATOR_HEIGHT, ScheduleListItem } from './ScheduleListItem';

interface ScheduleListProps {
  schedule: readonly DaySchedule<PlayingDay>[] | null | undefined;
  /** All of the schedule unless these are given. */
  firstDay?: Day;
  lastDay?: Day;
  /** Past days are folded away at first. Any day can be folded by a press on its date. */
  collapsible?: boolean;
  refetch?: () => Promise<unknown>;
  emptyStateText?: string;
  itemProps?: Omit<PlayingDayCardProps, 'day'>;
  onPressPreviousDays?: () => void;
  onPressCalendar?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A schedule day by day. It fills the room that it is given. */
export function ScheduleList({
  schedule,
  firstDay,
  lastDay,
  collapsible,
  refetch,
  ...props
}: ScheduleListProps) {
  const today = useToday();
  const rows = useMemo(
    () => getListItemsForSchedule({ schedule, firstDay, lastDay }),
    [schedule, firstDay, lastDay],
  );
  const { folded, fold, list } = useFolding(rows, collapsible ? today : undefined);
  const shown = useMemo(
    () => rows.filter(({ type, dateString }) => type === 'DateSeparator' || !folded.has(dateString)),
    [rows, folded],
  );
  const { onPressPreviousDays, onPressCalendar } = props;
  const seenFirst = useSeenFirst();
  return (
    <FlashList
      {...seenFirst}
      ref={list}
      style={styles.list}
      contentContainerStyle={props.contentContainerStyle}
      showsVerticalScrollIndicator={false}
      // Whoever asks for earlier days wants to see them.
      maintainVisibleContentPosition={{ disabled: true }}
      data={shown}
      extraData={[folded, today, props.itemProps]}
      keyExtractor={({ id }) => id}
      getItemType={({ type }) => type}
      refreshControl={refetch && <PullToRefresh onAsyncRefresh={refetch} />}
      renderItem={({ item }) => (
        <ScheduleListItem
          key={item.id}
          item={item}
          today={today}
          isCollapsed={folded.has(item.dateString)}
          onHeaderPress={fold}
          itemProps={props.itemProps}
        />
      )}
      ListHeaderComponent={
        (onPressPreviousDays ?? onPressCalendar) && (
          <View style={styles.top}>
            <Link text="Load previous week" onPress={onPressPreviousDays} />
            <Link text="Show month view" onPress={onPressCalendar} />
          </View>
        )
      }
      ListEmptyComponent={
        <Text color="general.textColorLight" style={styles.empty}>
          {props.emptyStateText ?? 'No schedule available.'}
        </Text>
      }
    />
  );
}

/** A list that begins with folded days moves on to the first open one once the player has seen them. */
function useFolding(rows: readonly ScheduleRow<PlayingDay>[], foldBefore: Day | undefined) {
  const list = useRef<FlashListRef<ScheduleRow<PlayingDay>>>(null);
  const [folded, setFolded] = useState<ReadonlySet<Day> | undefined>();
  // Decided once, as soon as there is something to fold.
  const past = new Set(
    rows.map(({ dateString }) => dateString).filter((day) => foldBefore && day < foldBefore),
  );
  if (!folded && rows.length > 0) setFolded(past);

  const isFilled = folded !== undefined;
  const height = past.size > 4 ? past.size * DATE_SEPERATOR_HEIGHT + 4 : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only once
  useEffect(() => {
    if (!isFilled || height === 0) return;
    const timer = setTimeout(() => {
      if (list.current?.getAbsoluteLastScrollOffset() === 0)
        list.current.scrollToOffset({ offset: height, animated: true });
    }, 1000);
    return () => clearTimeout(timer);
  }, [isFilled]);

  const fold = (day: Day) =>
    setFolded((before) => {
      const next = new Set(before);
      if (!next.delete(day)) next.add(day);
      return next;
    });
  return { list, fold, folded: folded ?? past };
}

const Link = ({ text, onPress }: { text: string; onPress?: () => void }) =>
  onPress ? (
    <Touchable accessibilityRole="button" hitSlop={12} onPress={onPress}>
      <Text small medium color="general.textColorLight">
        {text}
      </Text>
    </Touchable>
  ) : (
    <View />
  );

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: 'stretch' },
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 12 },
  empty: { textAlign: 'center', marginTop: 24 },
});
