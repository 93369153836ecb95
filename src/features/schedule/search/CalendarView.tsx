import { FlashList } from '@shopify/flash-list';
import { ActivityIndicator, View } from 'react-native';
import type { BasicTournamentStopFragmentFragment as Festival } from '@/api/operations';
import type { Day } from '@/domain/schedule';
import { t } from '@/i18n';
import { hasLocationPermission } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { Icon, MagnifyingGlassIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { useSeenFirst, useTopOf } from '@/ui/lists';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { ScheduleErrorState, TournamentStopCard } from '@/views/schedule';
import { Hint } from './Hint';
import { TournamentStopCalendar } from './TournamentStopCalendar';
import type { TournamentSearch } from './useTournamentSearch';

interface CalendarViewProps {
  search: TournamentSearch;
  view: 'list' | 'calendar';
  /** Offered within the view itself. */
  toggleView?: () => void;
  selectedDate: Day;
  setSelectedDate: (day: Day) => void;
}

/** The festivals that were found: one below the other, or by month. */
export const CalendarView = ({ view, toggleView, search, ...days }: CalendarViewProps) =>
  view === 'list' ? (
    <FestivalList search={search} toggleView={toggleView} />
  ) : (
    <TournamentStopCalendar search={search} onPressList={toggleView} {...days} />
  );

function FestivalList({ search, toggleView }: Pick<CalendarViewProps, 'search' | 'toggleView'>) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const { results, query, sortMethod } = search;
  const list = useTopOf<Festival>(query, sortMethod);
  const seenFirst = useSeenFirst();
  return (
    <FlashList
      {...seenFirst}
      ref={list}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom }]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      data={results}
      keyExtractor={({ reference }) => reference}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <TournamentStopCard stop={item} />
        </View>
      )}
      ListHeaderComponent={
        <View style={styles.top}>
          <SortToggle search={search} />
          {toggleView && (
            <Touchable accessibilityRole="button" hitSlop={12} onPress={toggleView} style={styles.control}>
              <Text small medium color="general.textColorLight">
                Show month view
              </Text>
            </Touchable>
          )}
        </View>
      }
      ListEmptyComponent={<NothingFound search={search} />}
    />
  );
}

/** Without a position nothing is near or far. */
function SortToggle({ search: { sortMethod, setSortMethod } }: Pick<CalendarViewProps, 'search'>) {
  const styles = useStyles();
  const isLocationAllowed = useAppSelector(hasLocationPermission);
  if (!isLocationAllowed) return <View />;

  const toggle = () => {
    setSortMethod(sortMethod === 'Distance' ? 'Date' : 'Distance');
    hapticSoft();
  };
  return (
    <Touchable accessibilityRole="button" hitSlop={12} onPress={toggle} style={[styles.control, styles.sort]}>
      <Icon name="Sort" size={12} color="#71717a" />
      <Text small medium color="general.textColorLight">
        {sortMethod === 'Distance' ? 'By distance' : 'By date'}
      </Text>
    </Touchable>
  );
}

function NothingFound({ search: { loading, error, refetch } }: Pick<CalendarViewProps, 'search'>) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  if (loading) return <ActivityIndicator color={iconColor} style={styles.loading} />;
  // Nobody knows whether there is one.
  if (error) return <ScheduleErrorState refreshText={t('Common.tryAgain')} refetch={refetch} />;
  return (
    <Hint
      Icon={MagnifyingGlassIcon}
      iconSize={64}
      title={t('Calendar.noTournamentsFound')}
      text={t('Calendar.noTournamentsFoundDescription')}
    />
  );
}

const useStyles = makeStyles(() => ({
  list: { flex: 1, alignSelf: 'stretch' },
  content: { paddingHorizontal: 12 },
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 12 },
  control: { marginBottom: 12 },
  sort: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  item: { paddingBottom: 8 },
  loading: { marginTop: 48 },
}));
