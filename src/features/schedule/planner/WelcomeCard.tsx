/*
 * Greets a player who has no schedule to show, either for want of a login or because nothing is
 * planned yet. Both cases share one card with the same title and description, and differ in the
 * button, where it leads and the footnote.
 */
import { StyleSheet, View } from 'react-native';
import { useMyScheduleStackNavigation } from '@/navigation';
import type { ButtonProps } from '@/ui/buttons';
import { Image } from '@/ui/icons';
import { ScheduleStateCard } from '@/views/schedule';

/**
 * The parts that differ between the two cases; they are spread onto ScheduleStateCard as they are.
 */
interface WelcomeCardProps {
  button: ButtonProps;
  footnote: string;
}

/** What a schedule is good for, over a picture of one. */
const WelcomeCard = (props: WelcomeCardProps) => (
  <View style={styles.page}>
    <Image source={require('../../../../assets/pictures/schedule.svg')} style={styles.picture} />
    <ScheduleStateCard
      {...props}
      title="Your poker calendar starts here."
      description="Schedule your upcoming tournaments, sync them to your calendar, and never miss a stop again. Planning your grind has never been easier."
    />
  </View>
);

export function ScheduleNotLoggedInState() {
  const { navigate } = useMyScheduleStackNavigation();
  return (
    <WelcomeCard
      button={{
        text: 'Sign in with Stackory',
        iconName: 'ShieldDuotone',
        onPress: () => navigate('LoginScreen'),
      }}
      footnote="Your data is always private."
    />
  );
}

export function ScheduleEmptyState() {
  const { navigate } = useMyScheduleStackNavigation();
  return (
    <WelcomeCard
      button={{
        text: 'Discover tournaments',
        iconName: 'MagnifyingGlassLocationDuotone',
        // Opens the same search as the magnifying glass in the header of the planner.
        onPress: () => navigate('CalendarStack', { screen: 'Calendar' }),
      }}
      footnote="Discover tournaments near you."
    />
  );
}

/**
 * The picture is taken out of the layout and drawn first, so it lies behind the card, which
 * `flex-end` holds at the bottom. Its height follows from its width: 366 points wide makes about
 * 690 high, and what sticks out of the page is cut off.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', padding: 12, overflow: 'hidden' },
  picture: { position: 'absolute', top: 4, left: 4, right: 4, aspectRatio: 0.53, borderRadius: 8 },
});
