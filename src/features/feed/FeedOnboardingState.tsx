/*
 * Explains the feed in two cards that lie above the public posts. The component never hides
 * itself: its button stores a flag, the public feed reads that flag and leaves the cards out from
 * then on. Nothing else here sets the flag, so whoever scrolls past the cards will meet them
 * again.
 */
import { View } from 'react-native';
import { setHasSeenFeedOnboarding } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { Button } from '@/ui/buttons';
import { Card } from '@/ui/cards';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { SessionPermissionLabel } from '@/views/session';

/** Tells a newcomer what the feed is, until they have read it. */
export function FeedOnboardingState() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.panels}>
      <Card style={styles.panel}>
        <Text bold large>
          Welcome to Stackory Social
        </Text>
        <Text>Follow your friends to see what they're up to.</Text>
      </Card>
      <Card style={styles.panel}>
        <Text bold>How it works</Text>
        <Text>
          • You can share a session with selected friends, or you can share it with the Stackory community.
        </Text>
        <Text>• Users can react and comment on your updates.</Text>
        <Text>• Start sharing your session by pressing the "Private" button on your session screen: </Text>
        <View style={styles.label}>
          <SessionPermissionLabel />
        </View>
        <Button
          noFullWidth
          type="secondary"
          text="Got it"
          style={styles.button}
          onPress={() => dispatch(setHasSeenFeedOnboarding(true))}
        />
      </Card>
    </View>
  );
}

/**
 * Children of a card stretch over its width by default. `alignSelf` keeps the permission label at
 * its own width on the left, and puts the button at the right edge.
 */
const useStyles = makeStyles(() => ({
  panels: { gap: 12, padding: 12 },
  panel: { gap: 8, padding: 16 },
  label: { alignSelf: 'flex-start' },
  button: { alignSelf: 'flex-end' },
}));
