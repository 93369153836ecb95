/*
 * Shows a single hand with its replayer, together with the handle of whoever recorded it. The
 * route's handRef goes to useHand, which queries the server for a string and returns a whole hand
 * unchanged without a query. What comes back decides between three views: the replayer, a spinner
 * or an error message.
 */
import { StyleSheet, View } from 'react-native';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { Spinner, WarningCircleIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useOpenProfile } from '@/views/user';
import { HandHistoryReplayer } from '../replay/HandHistoryReplayer';
import { useHand } from './useHand';

/** A hand that somebody shared, for everybody with the link. */
export function PublicHandScreen({ route }: ScreenProps<'PublicHand'>) {
  const { goBack } = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const { hand, user, loading } = useHand(route.params.handRef);
  const handle = user?.handle;
  const openProfile = useOpenProfile(handle);
  // The hand is checked before loading, so a hand that is there is shown in any case. The message
  // stands for everything else that has ended without a hand; the error that useHand returns is
  // not needed to tell.
  return (
    <ScreenContainer white wide withBackButton onClose={goBack} testID="PublicHandScreen">
      <ScreenTitle onPress={openProfile} style={styles.title}>
        {handle ? `@${handle}` : 'Handhistory'}
      </ScreenTitle>
      {hand ? (
        <View style={[styles.hand, { paddingBottom }]}>
          <HandHistoryReplayer allowCopyText hand={hand} />
        </View>
      ) : (
        <View style={styles.centre}>{loading ? <Spinner /> : <Problem />}</View>
      )}
    </ScreenContainer>
  );
}

/**
 * Takes no props and gives the same words whatever the cause. The alert role lets screen readers
 * treat it as an urgent message.
 */
const Problem = () => (
  <View accessibilityRole="alert" style={styles.problem}>
    <WarningCircleIcon size={64} color="#bbb" />
    <Text medium large>
      Something went wrong!
    </Text>
    <Text small color="general.textColorLight" style={styles.advice}>
      Oops! Something didn't work as expected. Please try again shortly.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  hand: { flex: 1, width: '100%' },
  centre: { flex: 1, justifyContent: 'center' },
  problem: { alignItems: 'center', gap: 8, paddingHorizontal: 32 },
  advice: { textAlign: 'center' },
});
