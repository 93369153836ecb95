import { View } from 'react-native';
import { formatDouble, formatInteger, formatOrdinal, getSymbolForCurrency } from '@/domain/money';
import {
  getCashout,
  getSumOfExpensesIncludingRebuys,
  getTotalBuyInWithRebuys,
  isFinished,
} from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useFigures } from '@/state/figures';
import { getTournamentOfSession } from '@/state/packages';
import { getDiscreteMode } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { Card } from '@/ui/cards';
import { EyeSlashIcon } from '@/ui/icons';
import { useTurnOffFocusMode } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { CompactSessionTimer } from './timers';

/** Large amounts go without cents, so that they stay readable across a table. */
function writeAmount(amount: number, currency: string): string {
  const size = Math.abs(amount);
  const sign = amount < 0 ? '-' : '';
  return sign + getSymbolForCurrency(currency) + (size > 1000 ? formatInteger(size) : formatDouble(size));
}

function getResultLine(session: Session, isSold: boolean): string {
  const { type, currency, tournamentRank, nrOfTournamentPlayers } = session;
  if (type !== 'Tournament') {
    const buyin = writeAmount(getTotalBuyInWithRebuys(session), currency);
    return `in for ${buyin}, out for ${writeAmount(getCashout(session), currency)}`;
  }
  if (isSold) return `(${t('HomeScreen.afterStakingAndMarkup')})`;
  if (!tournamentRank) return t('SessionScreen.sessionFinished');
  const place = formatOrdinal(tournamentRank);
  return nrOfTournamentPlayers
    ? `${place} place out of ${nrOfTournamentPlayers} ${t('SessionScreen.players')}`
    : `${place} ${t('SessionScreen.place')}`;
}

function getExpensesLine(session: Session): string {
  const spent = getSumOfExpensesIncludingRebuys(session);
  return spent === getTotalBuyInWithRebuys(session)
    ? t('SessionScreen.noExpensesAddedYet')
    : `(${writeAmount(spent, session.currency)} ${t('SessionScreen.inclExpenses')})`;
}

/** What the session has cost so far, or what it brought. */
export function SessionDetailsCard({ session }: { session: Session }) {
  const styles = useStyles();
  const isFocusMode = useAppSelector(getDiscreteMode);
  const { getProfit } = useFigures();
  const tournament = useAppSelector((state) => getTournamentOfSession(state, session));
  const isSold = session.PBT?.stakeMode === 'sold' || tournament !== undefined;
  const isOver = isFinished(session);
  const amount = isOver ? getProfit(session) : getTotalBuyInWithRebuys(session);
  const headline = !isOver
    ? t('SessionScreen.inFor')
    : !isFocusMode && t(amount >= 0 ? 'SessionScreen.youWon' : 'SessionScreen.youLost');
  const tellsResult = isOver && session.type === 'Tournament';

  return (
    <Card style={styles.card}>
      {/* Read as one. */}
      <View accessible={!isFocusMode} style={styles.result}>
        <Text regularSpacious medium color="session.detailsCard.inFor">
          {headline}
        </Text>
        {isFocusMode ? (
          <FocusIcon />
        ) : (
          <Text
            bold
            numberOfLines={1}
            adjustsFontSizeToFit
            color="session.detailsCard.money"
            style={styles.amount}
          >
            {writeAmount(amount, session.currency)}
          </Text>
        )}
        <Text small color="session.detailsCard.expenses" style={styles.line}>
          {!isOver
            ? getExpensesLine(session)
            : !(isFocusMode && tellsResult) && getResultLine(session, isSold)}
        </Text>
      </View>
      <CompactSessionTimer session={session} />
    </Card>
  );
}

function FocusIcon() {
  const styles = useStyles();
  const { icon } = useTheme().sessionCard;
  const { onPress } = useTurnOffFocusMode();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('HomeScreen.focusMode')}
      hitSlop={16}
      style={styles.focus}
      onPress={onPress}
    >
      <EyeSlashIcon size={24} color={icon} />
    </Touchable>
  );
}

const useStyles = makeStyles(() => ({
  card: {
    width: '70%',
    // Of the same size without its figures, so that it rests on the wave behind it.
    minHeight: 132,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 28,
    paddingTop: 18,
    paddingBottom: 28,
    paddingHorizontal: 12,
  },
  result: { width: '100%', alignItems: 'center' },
  amount: { fontSize: 36, lineHeight: 44 },
  line: { textAlign: 'center' },
  focus: { height: 44, justifyContent: 'center' },
}));
