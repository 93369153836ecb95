import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { useAuthContext } from '@/api/auth';
import {
  AddPlayingDayToScheduleDocument,
  AddTournamentStopToScheduleDocument,
  RemovePlayingDayFromScheduleDocument,
  RemoveTournamentStopFromScheduleDocument,
  UserCalendarFavoritesDocument,
  useUserCalendarFavoritesQuery,
} from '@/api/operations';
import { refreshMySchedule } from '@/api/schedule';
import { sendOrFind } from '@/api/sendOrFind';
import { sources } from '@/domain/sources';
import { log } from '@/platform/log';
import { hapticSuccess } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import { showToast } from '@/ui/toast';

type Marks = 'favoritedTournamentStopReferences' | 'favoritedPlayingDayReferences';

function useIsMarked(marks: Marks, reference: string | null | undefined): boolean {
  const { user } = useAuthContext();
  const { data } = useUserCalendarFavoritesQuery({ fetchPolicy: 'cache-first', skip: !user });
  return Boolean(user && reference && data?.userCalendarFavorites[marks].includes(reference));
}

/** Whether the player has marked the whole festival. */
export const useIsTournamentStopInSchedule = (reference: string | null | undefined): boolean =>
  useIsMarked('favoritedTournamentStopReferences', reference);

export const useIsPlayingDayInSchedule = (reference: string | null | undefined): boolean =>
  useIsMarked('favoritedPlayingDayReferences', reference);

const noMarks = {
  __typename: 'UserCalendarFavorites' as const,
  favoritedTournamentStopReferences: [],
  favoritedPlayingDayReferences: [],
};

interface Change {
  marks: Marks;
  reference: string;
  isAdded: boolean;
  /** Every star shows the change before the server has answered. */
  isShownAtOnce: boolean;
}

/** Changes whose answers are still to come; what they change is asked for once the last is there. */
const waiting = { count: 0, isOutdated: false };

/** The player's last press must win: changes of one mark reach the server one after the other. */
const inTurn = (reference: string) => ({ turn: reference });

function useChange() {
  const client = useApolloClient();
  const isSignedIn = Boolean(useAuthContext().user);
  const { showLoginConfirm } = useLoginConfirm();

  return useMemo(() => {
    /** Answers how to take it back. Where another change is taken back, the client applies this one anew. */
    function showMark({ marks, reference, isAdded }: Change) {
      const id = sources.newId();
      client.cache.batch({
        optimistic: id,
        update: (cache) =>
          void cache.updateQuery({ query: UserCalendarFavoritesDocument }, (data) => {
            const favorites = data?.userCalendarFavorites ?? noMarks;
            const others = favorites[marks].filter((each) => each !== reference);
            return {
              userCalendarFavorites: { ...favorites, [marks]: isAdded ? [...others, reference] : others },
            };
          }),
      });
      return () => client.cache.removeOptimistic(id);
    }

    /** Answers whether the server has the change. */
    async function find({ marks, reference, isAdded }: Change): Promise<true | undefined> {
      const query = UserCalendarFavoritesDocument;
      // Past the cache, which still shows the change.
      const { data } = await client.query({ query, fetchPolicy: 'no-cache', context: { timeout: 5000 } });
      if (!data) return undefined;
      client.writeQuery({ query, data });
      return data.userCalendarFavorites[marks].includes(reference) === isAdded || undefined;
    }

    return async (change: Change, send: () => Promise<unknown>): Promise<void> => {
      const isFestival = change.marks === 'favoritedTournamentStopReferences';
      const [verb, preposition] = change.isAdded ? ['add', 'to'] : ['remove', 'from'];
      if (!isSignedIn) {
        const what = isFestival ? 'tournament stop' : 'playing day';
        showLoginConfirm({ text: `You must be logged in to ${verb} a ${what} ${preposition} your schedule` });
        return;
      }
      const hideMark = change.isShownAtOnce ? showMark(change) : undefined;
      waiting.count += 1;
      try {
        await sendOrFind(send, () => find(change));
        waiting.isOutdated = true;
        hapticSuccess();
      } catch (error) {
        log.warn('The schedule could not be changed', error);
        const verbing = change.isAdded ? 'adding' : 'removing';
        const what = isFestival ? 'tournament stop' : 'tournament';
        showToast({
          type: 'error',
          title: `Error ${verbing} ${what} ${preposition} schedule`,
          message: 'Check your internet connection or try again later.',
        });
      } finally {
        hideMark?.();
        waiting.count -= 1;
      }
      if (waiting.count === 0 && waiting.isOutdated) {
        waiting.isOutdated = false;
        void refreshMySchedule(client);
      }
    };
  }, [client, isSignedIn, showLoginConfirm]);
}

/** Marks all that is played at a festival, or takes it out. Failures are told to the player. */
export function useTournamentStopScheduleActions() {
  const client = useApolloClient();
  const change = useChange();
  return useMemo(() => {
    const mark = (reference: string, isAdded: boolean) =>
      change({ marks: 'favoritedTournamentStopReferences', reference, isAdded, isShownAtOnce: true }, () =>
        client.mutate({
          mutation: isAdded ? AddTournamentStopToScheduleDocument : RemoveTournamentStopFromScheduleDocument,
          variables: { input: { tournamentStopReference: reference } },
          context: inTurn(reference),
        }),
      );
    return {
      addTournamentStopToSchedule: (reference: string) => mark(reference, true),
      removeTournamentStopFromSchedule: (reference: string) => mark(reference, false),
    };
  }, [client, change]);
}

/** The same for a single day. Without the optimistic response the star waits for the server. */
export function usePlayingDayScheduleActions({ disableOptimisticResponse = false } = {}) {
  const client = useApolloClient();
  const change = useChange();
  return useMemo(() => {
    const mark = (playingDayReference: string, tournamentReference: string, isAdded: boolean) =>
      change(
        {
          marks: 'favoritedPlayingDayReferences',
          reference: playingDayReference,
          isAdded,
          isShownAtOnce: !disableOptimisticResponse,
        },
        () =>
          client.mutate({
            mutation: isAdded ? AddPlayingDayToScheduleDocument : RemovePlayingDayFromScheduleDocument,
            variables: { input: { playingDayReference, tournamentReference } },
            context: inTurn(playingDayReference),
          }),
      );
    return {
      addPlayingDayToSchedule: (playingDay: string, tournament: string) => mark(playingDay, tournament, true),
      removePlayingDayFromSchedule: (playingDay: string, tournament: string) =>
        mark(playingDay, tournament, false),
    };
  }, [client, change, disableOptimisticResponse]);
}
