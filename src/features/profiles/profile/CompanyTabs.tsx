import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { type ReactNode, useState } from 'react';
import { useTableDrawMetadatasOfUserQuery, useTournamentStopsOfUserQuery } from '@/api/operations';
import { now } from '@/domain/time';
import { t } from '@/i18n';
import { ErrorState } from '@/ui/cards';
import { PlayingDayCard, TournamentStopCard } from '@/views/schedule';
import { LoadingState } from '@/views/user';
import { TabNote } from './TabNote';

/** What begins or ends since yesterday, which may still be today where it is played. */
function useUpcoming(handle: string) {
  const [minEpoch] = useState(() => startOfDay(subDays(now(), 1)).getTime());
  return {
    variables: { input: { handle, limit: 8, offset: 0, minEpoch } },
    notifyOnNetworkStatusChange: true,
  };
}

interface ListProps {
  answer: { loading: boolean; error?: Error; refetch: () => Promise<unknown> };
  cards: readonly ReactNode[] | undefined;
  emptyText: string;
}

function List({ answer: { loading, error, refetch }, cards, emptyText }: ListProps) {
  return (
    <>
      {cards}
      {loading && <LoadingState />}
      {!loading && error && <ErrorState onRetry={refetch} />}
      {!loading && !error && cards?.length === 0 && <TabNote text={emptyText} />}
    </>
  );
}

/** A company's next festivals. */
export function CalendarTab({ handle }: { handle: string }) {
  const answer = useTournamentStopsOfUserQuery(useUpcoming(handle));
  const cards = answer.data?.tournamentStopsOfUser.map((stop) => (
    <TournamentStopCard key={stop.id} stop={stop} onSocialTab />
  ));
  return (
    <List
      answer={answer}
      cards={answer.error ? undefined : cards}
      emptyText={t('ProfileCalendarTab.noTournaments')}
    />
  );
}

/** Who sits where on the next days of a company's tournaments. */
export function TableDrawsTab({ handle }: { handle: string }) {
  const answer = useTableDrawMetadatasOfUserQuery(useUpcoming(handle));
  const cards = answer.data?.tableDrawMetadatasOfUser.map(({ id, playingDay }) => (
    <PlayingDayCard key={id} day={playingDay} autoOpenTableDraw />
  ));
  return (
    <List
      answer={answer}
      cards={answer.loading ? undefined : cards}
      emptyText={t('ProfileTableDrawsTab.noTableDraws')}
    />
  );
}
