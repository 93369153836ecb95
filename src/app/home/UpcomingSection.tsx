import { useMySchedule } from '@/api/schedule';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { useToday } from '@/state/useToday';
import { SectionListContainer, SectionTitle } from '@/ui/sections';
import { PlayingDayCard } from '@/views/schedule/PlayingDayCard';

/** The tournament days that the player has marked for today. */
export function UpcomingSection() {
  const navigation = useHomeNavigation();
  const { playingDays } = useMySchedule('cache-only');
  const today = useToday();
  const days = playingDays?.filter(({ dateString }) => dateString === today);
  if (!days?.length) return null;

  const openCalendar = () => {
    track('UPCOMING_GO_TO_CALENDAR');
    navigation.navigate('CalendarStack', { screen: 'Calendar' });
  };
  return (
    <SectionListContainer>
      <SectionTitle
        iconName="CalendarStarDuotone"
        customIconSize={22}
        title="Scheduled Today"
        onAddPress={openCalendar}
      />
      {days.map((day) => (
        <PlayingDayCard key={day.reference} day={day} showLocation showBannerSticker />
      ))}
    </SectionListContainer>
  );
}
