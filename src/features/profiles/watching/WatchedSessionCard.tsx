/*
 * Draws a watched session from the entry it is given, without asking the server. A press hands on
 * just the id, and PublicSessionScreen reads the session itself.
 */
import { View } from 'react-native';
import { getShownName } from '@/domain/text';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import type { WatchedSession } from '@/state/types';
import { AvatarCircle } from '@/ui/avatar';
import { TouchableCard } from '@/ui/cards';
import { BellRingingIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

export function WatchedSessionCard({ session }: { session: WatchedSession }) {
  const styles = useStyles();
  const { purpleText } = useTheme();
  const navigation = useHomeNavigation();
  // useWatch stores undefined for what a session lacks. Without a title the first line stays
  // empty; the second leaves it to getShownName to choose from name and handle.
  const { sessionId, sessionName, playerName, handle, avatarUrl } = session;
  return (
    <TouchableCard
      style={styles.card}
      onPress={() => navigation.navigate('PublicSessionScreen', { sessionId })}
    >
      <View>
        <AvatarCircle url={avatarUrl} size={34} />
        <View style={styles.dot} />
      </View>
      <View style={styles.names}>
        <Text medium numberOfLines={1}>
          {sessionName}
        </Text>
        <Text small numberOfLines={1} color="general.textColorLight">
          {getShownName(playerName, handle)}
        </Text>
      </View>
      <Text mini medium color="purpleText">
        {t('WatchedSessionCard.watching')}
      </Text>
      <BellRingingIcon size={20} color={purpleText} />
    </TouchableCard>
  );
}

/**
 * The dot hangs over the avatar's lower right corner: 16 wide and 4 outside, it spans 22 to 38 on
 * an avatar of 34. Its border has the card's background colour and so looks like a gap around a
 * core of 12.
 */
const useStyles = makeStyles((theme) => ({
  card: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  dot: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: theme.card.background,
    backgroundColor: theme.successColor,
  },
  names: { flex: 1, marginLeft: 4, gap: 2 },
}));
