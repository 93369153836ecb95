/*
 * Two notices for the screen of a shared session: since when it is paused, and what stake the
 * viewer holds, with a press that opens the purchased package. Both draw what they are given and
 * leave it to the caller whether they appear.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { View } from 'react-native';
import type { PublicSessionFragmentFragment as PublicSession } from '@/api/operations';
import { formatShare } from '@/domain/money';
import { now, toDate } from '@/domain/time';
import { useOpenPage } from '@/navigation';
import { dateToHumanReadable } from '@/state/figures';
import { TouchableCard } from '@/ui/cards';
import { CaretRightIcon, HandshakeIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

export function PausedBanner({ since }: { since: string }) {
  const styles = useStyles();
  // Calendar days are compared, not hours. A pause begun at 23:50 and looked at ten minutes after
  // midnight already gets its date; one begun this morning shows its time alone.
  const stringFormat = isSameDay(toDate(since), now()) ? 'p' : 'p (MMM d)';
  return (
    <View style={styles.paused}>
      <Text medium style={styles.pausedText}>
        Paused since {dateToHumanReadable(since, { stringFormat })}
      </Text>
    </View>
  );
}

/** The viewer's share of the player's action. */
export function StakeRow({ stake }: { stake: NonNullable<PublicSession['stakingInfo']> }) {
  const styles = useStyles();
  const { textColorLight, textColor } = useTheme().general;
  const openPage = useOpenPage();
  // JSX drops the whitespace at line breaks, so the explicit spaces keep the bold share apart from
  // the words around it.
  return (
    <TouchableCard
      style={styles.stake}
      onPress={() => openPage('PurchasedPackage', { pkgId: stake.packageId })}
    >
      <HandshakeIcon size={20} color={textColor} />
      <Text small style={styles.share}>
        You have a{' '}
        <Text small bold>
          {formatShare(stake.percentage)}
        </Text>{' '}
        stake.
      </Text>
      <Text small color="general.textColorLight" style={styles.link}>
        view package
      </Text>
      <CaretRightIcon size={14} color={textColorLight} />
    </TouchableCard>
  );
}

/**
 * The sentence grows and so pushes link and caret to the right edge. Both texts may shrink, which
 * leaves the caret its room on narrow screens.
 */
const useStyles = makeStyles((theme) => ({
  paused: {
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: '#f59e0b66',
    backgroundColor: '#f59e0b26',
  },
  pausedText: { color: theme.name === 'dark' ? '#fbbf24' : '#92400e' },
  stake: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  share: { flexGrow: 1, flexShrink: 1 },
  link: { flexShrink: 1 },
}));
