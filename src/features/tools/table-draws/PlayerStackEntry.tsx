import type { ReactNode } from 'react';
import { View } from 'react-native';
import type {
  ChipCountTableFragmentFragment as ChipCountTable,
  TableDrawFragmentFragment as TableDraw,
} from '@/api/operations';
import { formatBigBlinds, formatCurrency, formatNumber, getSymbolForCurrency } from '@/domain/money';
import { SafeTouchable } from '@/ui/buttons';
import { getCountryFlag } from '@/ui/flags';
import { Image } from '@/ui/icons';
import { Chevron } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { writeSeat } from './figures';

export type SeatedPlayer = TableDraw['players'][number];
export type CountedPlayer = ChipCountTable['players'][number];

interface PlayerStackEntryProps {
  player: Pick<SeatedPlayer, 'name' | 'rank' | 'countryCode'>;
  isOwn: boolean;
  hideRank?: boolean;
  seat?: string;
  /** What the player has, and in what it is counted. */
  stack: readonly [amount: string, unit?: string];
  onPress?: () => void;
  children?: ReactNode;
}

function PlayerStackEntry({ player, isOwn, hideRank, seat, stack, ...props }: PlayerStackEntryProps) {
  const styles = useStyles();
  const flag = getCountryFlag(player.countryCode);
  const [amount, unit] = stack;
  return (
    <SafeTouchable disabled={!props.onPress} onPress={props.onPress} style={styles.entry}>
      {!hideRank && (
        <Text small color="general.textColorLight" style={styles.rank}>
          #{player.rank ?? '?'}
        </Text>
      )}
      {flag && <Image source={flag} style={styles.flag} />}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text medium numberOfLines={1} style={styles.name}>
            {player.name || 'Unknown'}
          </Text>
          {isOwn && (
            <View style={styles.badge}>
              <Text tiny bold white>
                YOU
              </Text>
            </View>
          )}
        </View>
        {seat && (
          <Text small color="general.textColorLight" numberOfLines={1}>
            {seat}
          </Text>
        )}
      </View>
      <View style={styles.stack}>
        <Text medium>{amount}</Text>
        {unit && (
          <Text small color="general.textColorLight">
            {unit}
          </Text>
        )}
      </View>
      {props.children}
    </SafeTouchable>
  );
}

const countStack = (chips: number | null, bigBlind: number | null | undefined) =>
  [formatNumber(chips ?? 0), bigBlind ? `${formatBigBlinds(chips ?? 0, bigBlind)}bbs` : undefined] as const;

interface SeatedPlayerEntryProps {
  player: SeatedPlayer;
  bigBlind: number | null;
  isOwn: boolean;
  hideRank?: boolean;
  /** A press leads to the player's results there. */
  showResultsSiteLogo?: boolean;
  onPress: () => void;
}

export function SeatedPlayerEntry({ showResultsSiteLogo, bigBlind, ...props }: SeatedPlayerEntryProps) {
  const styles = useStyles();
  const { chips, tableNumber, seatNumber } = props.player;
  return (
    <PlayerStackEntry
      {...props}
      seat={writeSeat(tableNumber, seatNumber)}
      stack={countStack(chips, bigBlind)}
    >
      {showResultsSiteLogo && (
        <View accessible accessibilityLabel={'The Hendon Mob'} style={styles.logo}>
          <Text tiny bold white allowFontScaling={false} aria-hidden>
            HM
          </Text>
        </View>
      )}
      <Chevron />
    </PlayerStackEntry>
  );
}

interface CountedPlayerEntryProps {
  player: CountedPlayer;
  bigBlind: number | null | undefined;
  currency: string | null | undefined;
  isOwn: boolean;
}

export function CountedPlayerEntry({ player, bigBlind, currency, isOwn }: CountedPlayerEntryProps) {
  const { payout, chips } = player;
  const isCashed = payout !== null && payout > 0;
  const money = formatCurrency(isCashed ? payout : 0, getSymbolForCurrency(currency));
  const stack = isCashed
    ? ([money, 'cashed'] as const)
    : chips
      ? countStack(chips, bigBlind)
      : ([money, 'busted'] as const);
  return <PlayerStackEntry player={player} isOwn={isOwn} stack={stack} />;
}

export function EmptySeatEntry({
  tableNumber,
  seatNumber,
}: {
  tableNumber: string | null;
  seatNumber: number;
}) {
  const styles = useStyles();
  return (
    <View style={[styles.entry, styles.empty]}>
      <View style={styles.texts}>
        <Text medium>Empty Seat</Text>
        <Text small color="general.textColorLight">
          {writeSeat(tableNumber, seatNumber, 'X')}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  entry: {
    width: '100%',
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 12,
    backgroundColor: theme.tableDraws.playerCard.background,
  },
  empty: { opacity: 0.25 },
  rank: { minWidth: 34 },
  flag: { width: 24, height: 16, borderRadius: 2 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  badge: { paddingHorizontal: 5, paddingVertical: 1, borderRadius: 6, backgroundColor: theme.colors.purple },
  stack: { alignItems: 'flex-end' },
  logo: {
    width: 20,
    height: 20,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.red200,
  },
}));
