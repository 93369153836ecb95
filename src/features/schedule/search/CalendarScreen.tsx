/*
 * Lets the player search for festivals by text and look at the results as a list or by month. One
 * search object feeds everything: the field writes the query and shows the loading state, and
 * CalendarView shows the results. The view and the selected day are held here, above the part that
 * is swapped.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getToday } from '@/domain/schedule';
import { say } from '@/i18n/phrases';
import type { ScreenProps } from '@/navigation';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { ArrowLeftIcon, Icon } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { ScreenContainer } from '@/ui/screens';
import { makeStyles, useTheme } from '@/ui/theme';
import { CalendarView } from './CalendarView';
import { LocationBanner } from './LocationBanner';
import { useTournamentSearch } from './useTournamentSearch';

/** The search for festivals. */
export function CalendarScreen({ navigation }: ScreenProps<'Calendar'>) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const search = useTournamentSearch();
  // Local to the screen, unlike the view in CalendarTab, which is stored: each new visit starts
  // with the list.
  const [view, setView] = useState<'list' | 'calendar'>('list');
  // Kept outside the month view, so the day is still selected after a detour through the list.
  const [selectedDate, setSelectedDate] = useState(getToday);
  // The button in the bar shows where a press leads, not where the player is: in the list it
  // carries the calendar icon and 'Show month'.
  const isList = view === 'list';

  // Not passed on to CalendarView, which then leaves out its own switch in the list; the one in
  // the bar does the job.
  const toggleView = () => {
    setView(isList ? 'calendar' : 'list');
    hapticSoft();
  };
  return (
    <ScreenContainer white wide testID="CalendarScreen">
      <View style={styles.bar}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say('Back')}
          hitSlop={16}
          onPress={navigation.goBack}
        >
          <ArrowLeftIcon size={20} color={iconColor} />
        </Touchable>
        <SearchInput
          query={search.query}
          onQueryChange={search.setQuery}
          loading={search.loading}
          style={styles.field}
        />
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say(isList ? 'Show month' : 'Show list')}
          hitSlop={16}
          onPress={toggleView}
        >
          <Icon name={isList ? 'CalendarViewLight' : 'ListViewLight'} size={20} />
        </Touchable>
      </View>
      <LocationBanner />
      <View style={styles.results}>
        <CalendarView
          view={view}
          search={search}
          selectedDate={selectedDate}
          setSelectedDate={setSelectedDate}
        />
      </View>
    </ScreenContainer>
  );
}

/**
 * The field fills the room between the two buttons, and the results take the height below the bar
 * and the banner.
 */
const useStyles = makeStyles((theme) => ({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.calendar.dayScreen.seperator,
  },
  field: { flex: 1, alignSelf: 'center' },
  results: { flex: 1, alignSelf: 'stretch' },
}));
