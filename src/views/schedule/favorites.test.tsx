import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { AuthContext } from '@/api/auth';
import { createCache } from '@/api/cache';
import { createTurns } from '@/api/client';
import { UserCalendarFavoritesDocument } from '@/api/operations';
import { renderInApp } from '../../../test/render';
import { useIsTournamentStopInSchedule, useTournamentStopScheduleActions } from '.';

const favorites = (...stops: string[]) => ({
  __typename: 'UserCalendarFavorites' as const,
  favoritedTournamentStopReferences: stops,
  favoritedPlayingDayReferences: [],
});

/** Changes wait until the test answers them; the rest stays unanswered. */
const answers = new Map<string, (marked: string[] | undefined) => Promise<void>>();
const link = new ApolloLink(
  ({ operationName, variables }) =>
    new Observable((observer) => {
      if (!operationName?.startsWith('Add')) return observer.error(new Error('No connection'));
      answers.set(variables.input.tournamentStopReference, (marked) =>
        act(async () => {
          if (!marked) return observer.error(new Error('Refused'));
          const update = { __typename: 'UserScheduleUpdate', favorites: favorites(...marked), days: [] };
          observer.next({ data: { addTournamentStopToSchedule: update } });
          observer.complete();
        }),
      );
    }),
);

function Stop({ name }: { name: string }) {
  const isMarked = useIsTournamentStopInSchedule(name);
  const { addTournamentStopToSchedule } = useTournamentStopScheduleActions();
  return (
    <button type="button" aria-pressed={isMarked} onClick={() => void addTournamentStopToSchedule(name)}>
      {name}
    </button>
  );
}

function show(user: object | null) {
  const client = new ApolloClient({ cache: createCache(), link: ApolloLink.from([createTurns(), link]) });
  client.writeQuery({
    query: UserCalendarFavoritesDocument,
    data: { userCalendarFavorites: favorites('quay') },
  });
  renderInApp(
    <AuthContext value={{ user: user as never, initializing: false }}>
      <ApolloProvider client={client}>
        {['quay', 'dunes', 'river'].map((name) => (
          <Stop key={name} name={name} />
        ))}
      </ApolloProvider>
    </AuthContext>,
  );
}
const getMarked = () => screen.queryAllByRole('button', { pressed: true }).map((star) => star.textContent);
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

test('stars fill at once, and only the refused one empties again', async () => {
  show({ uid: '1' });
  expect(getMarked()).toEqual(['quay']);
  await press('dunes');
  await press('river');
  expect(getMarked()).toEqual(['quay', 'dunes', 'river']);
  await answers.get('dunes')!(undefined);
  await waitFor(() => expect(getMarked()).toEqual(['quay', 'river']));
  await answers.get('river')!(['quay', 'river']);
  expect(getMarked()).toEqual(['quay', 'river']);
});

test('a second press of a star goes out once the first has its answer', async () => {
  answers.clear();
  show({ uid: '1' });
  await press('dunes');
  const first = answers.get('dunes')!;
  await press('dunes');
  expect(answers.get('dunes')).toBe(first);
  await first(undefined);
  await waitFor(() => expect(answers.get('dunes')).not.toBe(first));
  await answers.get('dunes')!(['quay', 'dunes']);
});

test('nobody’s stars are empty, and ask for an account', async () => {
  answers.clear();
  show(null);
  expect(getMarked()).toEqual([]);
  await press('quay');
  expect(await screen.findByText(/You must be logged in to add a tournament stop/)).toBeTruthy();
  expect(answers.size).toBe(0);
});
