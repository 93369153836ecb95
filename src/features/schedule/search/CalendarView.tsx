/*
 * Draws the results of a search that its parent owns, as a list with controls on top or as a
 * calendar. It holds no state: the view, the selected day and the sort order all come in through
 * props and change through the callbacks that come with them. That lets screens with different
 * ways of storing the view share it.
 */
import { View } from 'react-native';
import type { Day } from '@/domain/schedule';
import { hasLocationPermission } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { FestivalList } from '@/views/schedule';
import { TournamentStopCalendar } from './TournamentStopCalendar';
import type { TournamentSearch } from './useTournamentSearch';

interface CalendarViewProps {
  search: TournamentSearch;
  view: 'list' | 'calendar';
  /** Offered within the view itself. */
  toggleView?: () => void;
  /**
   * This and its setter matter only to the calendar; they travel there together as `days`, and the
   * list doesn't get them.
   */
  selectedDate: Day;
  setSelectedDate: (day: Day) => void;
}

/** The festivals that were found: one below the other, or by month. */
export const CalendarView = ({ view, toggleView, search, ...days }: CalendarViewProps) =>
  view === 'list' ? (
    <ListView search={search} toggleView={toggleView} />
  ) : (
    <TournamentStopCalendar search={search} onPressList={toggleView} {...days} />
  );

/**
 * The controls are given to the list as its header. The switch to the month is drawn only if the
 * parent passed a callback.
 */
function ListView({ search, toggleView }: Pick<CalendarViewProps, 'search' | 'toggleView'>) {
  const styles = useStyles();
  return (
    <FestivalList
      search={search}
      header={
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
    />
  );
}

/** Without a position nothing is near or far. */
function SortToggle({ search: { sortMethod, setSortMethod } }: Pick<CalendarViewProps, 'search'>) {
  const styles = useStyles();
  const isLocationAllowed = useAppSelector(hasLocationPermission);
  // The empty view holds the left place in the row. With `space-between` and a single child, the
  // month switch would slide over to the left.
  if (!isLocationAllowed) return <View />;

  const toggle = () => {
    // Goes back and forth between the two orders; the label shows the current one, not the one a
    // press leads to.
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

/**
 * The lower margin belongs to the controls and not to the row, so a row without any takes up just
 * its 12 points of top padding.
 */
const useStyles = makeStyles(() => ({
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 12 },
  control: { marginBottom: 12 },
  sort: { flexDirection: 'row', alignItems: 'center', gap: 6 },
}));
