import { useMemo } from 'react';
import type { BasicTournamentStopFragmentFragment as Festival } from '@/api/operations';
import type { Day } from '@/domain/schedule';
import { useMyScheduleStackNavigation } from '@/navigation';
import { MinusIcon, PlusIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { useTournamentStopScheduleActions } from './useFavorites';

/** Asks how much of a festival the player wants to see in the schedule. */
export function useFavoriteTournamentStopActionSheet({ hidePickSpecific = false } = {}) {
  const { showActionSheet } = useActionSheet();
  const navigation = useMyScheduleStackNavigation();
  const { addTournamentStopToSchedule, removeTournamentStopFromSchedule } =
    useTournamentStopScheduleActions();
  return useMemo(
    () => ({
      show(stop: Pick<Festival, 'name' | 'reference'> | null | undefined, selectedDate?: Day) {
        if (!stop) return;
        const { name, reference } = stop;
        const choose = () =>
          navigation.navigate('CalendarStack', {
            screen: 'TournamentStopScreen',
            params: { tournamentStopReference: reference, selectedDate },
          });
        showActionSheet({
          title: name,
          text: 'Which action would you like to take for your schedule?',
          options: [
            {
              text: 'Add all events',
              type: 'secondary',
              IconComponent: PlusIcon,
              onPress: () => void addTournamentStopToSchedule(reference),
            },
            {
              text: 'Remove all events',
              type: 'secondary',
              IconComponent: MinusIcon,
              onPress: () => void removeTournamentStopFromSchedule(reference),
            },
            !hidePickSpecific && {
              text: 'Choose specific events',
              type: 'secondary',
              IconComponent: PlusIcon,
              onPress: choose,
            },
            { text: 'Cancel', type: 'secondary' },
          ],
        });
      },
    }),
    [
      showActionSheet,
      navigation,
      addTournamentStopToSchedule,
      removeTournamentStopFromSchedule,
      hidePickSpecific,
    ],
  );
}
