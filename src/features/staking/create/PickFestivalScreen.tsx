/*
 * Searches the tournament calendar for festivals and sends the chosen one on to the screen with
 * its tournaments. The typed text goes into the query's variables, and the three groups of the
 * answer become one list, with current festivals first and past ones last. Given a previousStopId,
 * the screen moves on by itself and stays below in the stack, so that going back leads to the
 * search.
 */
import { useEffect, useState } from 'react';
import { useTournamentCalendarQuery } from '@/api/operations';
import { none } from '@/domain/lists';
import { t } from '@/i18n';
import { type ScreenProps, useStakingPackageStackNavigation } from '@/navigation';
import { SearchInput } from '@/ui/inputs';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { FestivalList } from '@/views/schedule';

/** The way to a tournament of the calendar: first its festival, then its day. */
export function PickFestivalScreen({ route }: ScreenProps<'PickFestival'>) {
  const navigation = useStakingPackageStackNavigation();
  // What remains in pick is handed on as it came, including the onSelect that the next screen
  // calls.
  const { previousStopId, previousTournamentEpoch, ...pick } = route.params;
  const [query, setQuery] = useState('');
  const { data, previousData, loading, error, refetch } = useTournamentCalendarQuery({
    variables: { input: { query } },
    notifyOnNetworkStatusChange: true,
  });
  // What was found last stays until there is an answer.
  const found = (data ?? (loading ? previousData : undefined))?.tournamentCalendar;
  const results = found ? [...found.current, ...found.upcoming, ...found.past] : none;

  // Most packages are made of one festival's tournaments.
  useEffect(() => {
    if (!previousStopId) return;
    // The effect has no dependency list and runs after each render. Clearing the parameter makes
    // the jump happen once; otherwise coming back from the tournaments could send the user forward
    // again.
    navigation.setParams({ previousStopId: undefined });
    navigation.navigate('PickTournament', {
      ...pick,
      stopId: previousStopId,
      initialDateEpoch: previousTournamentEpoch,
    });
  });

  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="PickFestivalScreen">
      <ScreenTitle>{t('Staking.pickFestivalTitle')}</ScreenTitle>
      <SearchInput
        autoFocus={!previousStopId}
        query={query}
        onQueryChange={setQuery}
        placeholder={t('Staking.searchForFestivals')}
        loading={loading && results.length > 0}
        style={{ marginHorizontal: 12, marginBottom: 12 }}
      />
      <FestivalList
        compact
        disableFavStar
        search={{ query, results, loading, error, refetch: () => refetch().catch(() => undefined) }}
        emptyTexts={
          query === ''
            ? {
                title: t('Calendar.searchForTournaments'),
                text: t('Calendar.searchForTournamentsDescription'),
              }
            : undefined
        }
        onPress={({ id }) => navigation.navigate('PickTournament', { ...pick, stopId: id })}
      />
    </ScreenContainer>
  );
}
