import { intervalToDuration } from 'date-fns/intervalToDuration';
import { StyleSheet, View } from 'react-native';
import { getCompactRunningDurationLabel, getStartDate, isScheduled } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { formatDistancePretty, now } from '@/domain/time';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Icon } from '@/ui/icons';
import { useRerenderInterval, withRenderQueue } from '@/ui/misc';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { TimeText } from '@/views/session';
import { asPlayed } from './sessionTimes';

/** How long the player has played, at the bottom left of its container. */
export const CompactSessionTimer = withRenderQueue(function CompactSessionTimer({
  session,
}: {
  session: Session;
}) {
  useRerenderInterval(1000);
  const { subTitle } = useTheme().sessionCard;
  if (isScheduled(session)) return null;
  const played = getCompactRunningDurationLabel(asPlayed(session));
  return (
    <View style={styles.timer}>
      <Icon name="Duration" size={12} color={subTitle} />
      <Text tiny color="sessionCard.subTitle" accessibilityLabel={`${say('Time played')}: ${played}`}>
        {played}
      </Text>
    </View>
  );
});

export function StartingInTextComponent({ session }: { session: Session }) {
  useRerenderInterval(30_000);
  return (
    <TimeText>
      {t('SessionCard.startingIn')}{' '}
      {formatDistancePretty(intervalToDuration({ start: now(), end: getStartDate(session) }))}
    </TimeText>
  );
}

const styles = StyleSheet.create({
  timer: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    padding: 6,
  },
});
