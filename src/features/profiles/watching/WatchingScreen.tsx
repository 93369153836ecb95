import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation';
import { getWatchedSessions } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { BellIcon } from '@/ui/icons';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { WatchedSessionCard } from './WatchedSessionCard';

/** The sessions of others whose updates the player is notified of, the latest first. */
export function WatchingScreen({ navigation }: ScreenProps<'Watching'>) {
  const sessions = useAppSelector(getWatchedSessions);
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="WatchingScreen">
      <ScreenTitle>Watching</ScreenTitle>
      {sessions.length ? (
        <ScreenBody contentContainerStyle={styles.cards}>
          {sessions.map((session) => (
            <WatchedSessionCard key={session.sessionId} session={session} />
          ))}
        </ScreenBody>
      ) : (
        <NoSessions />
      )}
    </ScreenContainer>
  );
}

function NoSessions() {
  const { gray400 } = useTheme().colors;
  return (
    <View style={styles.none}>
      <BellIcon size={42} color={gray400} />
      <Text style={styles.centred}>You are currently not watching any sessions.</Text>
      <Text small color="general.textColorLight" style={styles.centred}>
        You can start watching specific sessions by pressing the bell icon in the top right corner of someone
        else's session. You'll receive notifications whenever they post an update.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8 },
  none: { alignItems: 'center', gap: 12, marginTop: 40, paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
});
