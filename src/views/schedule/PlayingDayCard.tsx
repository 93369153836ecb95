import { memo, useState } from 'react';
import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import { isSame } from '@/domain/memo';
import { useMyScheduleStackNavigation } from '@/navigation';
import { EventCard, type EventCardLook } from './EventCard';
import { useIsPlayingDayInSchedule, usePlayingDayScheduleActions } from './useFavorites';

export interface PlayingDayCardProps extends EventCardLook {
  day: PlayingDay;
  /** Leads to the day's table draw once it is published. */
  autoOpenTableDraw?: boolean;
  /** False where the day's screen is to name its festival without leading there. */
  linkToFestival?: boolean;
  /** In place of the way to the day's screen. */
  onPress?: (day: PlayingDay) => void;
}

/** A tournament's day with the star that marks it. In a recycled row it needs the day's reference for a key. */
export const PlayingDayCard = memo(
  ({ day, autoOpenTableDraw, linkToFestival, onPress, ...look }: PlayingDayCardProps) => {
    const navigation = useMyScheduleStackNavigation();
    const isFavorite = useIsPlayingDayInSchedule(day.reference);
    const [isFavoriteLoading, setFavoriteLoading] = useState(false);
    const actions = usePlayingDayScheduleActions({ disableOptimisticResponse: true });

    const changeFavorite = async () => {
      setFavoriteLoading(true);
      const change = isFavorite ? actions.removePlayingDayFromSchedule : actions.addPlayingDayToSchedule;
      await change(day.reference, day.tournamentReference);
      setFavoriteLoading(false);
    };
    const open = () => {
      const { tableDrawId } = day;
      if (onPress) onPress(day);
      else if (autoOpenTableDraw && tableDrawId)
        navigation.navigate('TableDrawStack', { screen: 'TableDraw', params: { tableDrawId } });
      else
        navigation.navigate('CalendarStack', {
          screen: 'TournamentDayScreen',
          params: { day, linkToFestival },
        });
    };
    return (
      <EventCard
        {...look}
        day={day}
        isFavorite={isFavorite}
        isFavoriteLoading={isFavoriteLoading}
        onFavoritePress={changeFavorite}
        onPress={open}
      />
    );
  },
  isSame,
);
PlayingDayCard.displayName = 'PlayingDayCard';
