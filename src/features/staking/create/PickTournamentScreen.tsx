/*
 * Loads one festival by its id and shows its tournaments in a calendar, where a press picks one.
 * The press hands the tournament to onSelect and then takes this screen and the festival search
 * off the stack. While there is no festival, a spinner stands in its place, or an error state with
 * a retry once loading has ended.
 */
import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { type TournamentStopFragmentFragment as Festival, useTournamentStopQuery } from '@/api/operations';
import { type Day, toDay } from '@/domain/schedule';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { Spinner } from '@/ui/icons';
import { Below } from '@/ui/misc';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { useTheme } from '@/ui/theme';
import { FestivalCalendar, ScheduleErrorState } from '@/views/schedule';

/** A festival's tournaments by day. The chosen one goes back to the form that the search began in. */
export function PickTournamentScreen({ route, navigation }: ScreenProps<'PickTournament'>) {
  const { stopId, initialDateEpoch, addedTournamentReferences, onSelect } = route.params;
  const { iconColor } = useTheme().general;
  // React calls the function for the first render only, so the moment stays fixed. Read anew each
  // time, it could move the calendar to another day at midnight.
  const [openedAt] = useState(sources.now);
  // Stays undefined until the user picks a day, so the first day can still be worked out when the
  // festival arrives.
  const [selectedDate, setSelectedDate] = useState<Day>();
  // A cached festival shows at once while the server is asked again. Loading can thus be true with
  // a festival at hand, which is why the festival is tested first below.
  const { data, loading, refetch } = useTournamentStopQuery({
    variables: { input: { id: stopId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const festival = data?.tournamentStop;
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="PickTournamentScreen">
      <ScreenTitle>{t('Staking.pickTournamentTitle')}</ScreenTitle>
      <View style={{ flex: 1, alignSelf: 'stretch' }}>
        {festival ? (
          <Below>
            <FestivalCalendar
              withBanner
              festival={festival}
              selectedDate={selectedDate ?? getFirstDate(festival, initialDateEpoch ?? openedAt)}
              setSelectedDate={setSelectedDate}
              refetch={refetch}
              isAddedToPackage={(day) =>
                Boolean(addedTournamentReferences?.includes(day.tournamentReference))
              }
              onPress={(day) => {
                onSelect({ ...day, date: new Date(day.startDateEpoch), stop: festival });
                // The search for its festival closes too.
                navigation.dispatch(StackActions.pop(2));
              }}
            />
          </Below>
        ) : loading ? (
          <Spinner color={iconColor} style={{ marginTop: 48 }} />
        ) : (
          <ScheduleErrorState
            refreshText={t('Common.tryAgain')}
            refetch={() => refetch().catch(() => undefined)}
          />
        )}
      </View>
    </ScreenContainer>
  );
}

/** As dates where the festival is: there its days have their names. */
function getFirstDate({ startDateEpoch, timezoneIana }: Festival, moment: number): Day {
  // The later moment wins. For a festival that starts on the 10th, a moment on the 5th gives the
  // 10th and one on the 12th gives the 12th.
  return toDay(Math.max(startDateEpoch, moment), timezoneIana);
}
