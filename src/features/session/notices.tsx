import type { ReactNode } from 'react';
import { View } from 'react-native';
import { formatInteger, getSymbolForCurrency } from '@/domain/money';
import { isScheduled } from '@/domain/session';
import type { LegacyStaking, Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { GrayCard } from '@/ui/cards';
import { CoffeeIcon, Icon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { SESSION_HORIZONTAL_MARGIN } from './layout';
import { useLiveState } from './liveState';
import { getBreakLines } from './sessionTimes';
import { StartingInTextComponent } from './timers';

export function BreakNotice({ session }: { session: Session }) {
  const styles = useStyles();
  useLiveState(session);
  const lines = getBreakLines(session);
  if (!lines) return null;
  return (
    <View style={[styles.notice, styles.break]}>
      <CoffeeIcon size={20} weight="fill" color="#d97706" />
      <View>
        {lines.map((line) => (
          <Text key={line} medium style={styles.breakText}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

export function ScheduledNotice({ session }: { session: Session }) {
  const styles = useStyles();
  useLiveState(session);
  if (!isScheduled(session)) return null;
  const kind = t(session.type === 'Tournament' ? 'SessionScreen.tournament' : 'SessionScreen.cashgame');
  return (
    <View style={[styles.notice, styles.scheduled]}>
      <Text medium>{t('SessionScreen.thisIsScheduled', { x: kind })}</Text>
      <StartingInTextComponent session={session} />
    </View>
  );
}

/** For sessions of somebody else, in whom the player had a share. */
export function LegacyStakingNotice({ session }: { session: Session }) {
  if (session.PBT?.stakeMode !== 'bought') return null;
  return <BoughtAction staking={session.PBT} currency={session.currency} />;
}

function BoughtAction({ staking, currency }: { staking: LegacyStaking; currency: string }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  const write = (amount = 0) =>
    (amount < 0 ? '-' : '') + getSymbolForCurrency(currency) + formatInteger(Math.abs(amount));
  return (
    <GrayCard style={styles.card}>
      <View style={styles.title}>
        <Icon name="HistoryDuotone" size={20} color={textColorLight} />
        <Text medium>{t('SessionScreen.pbtNoticeTitle')}</Text>
      </View>
      <Text small>{t('SessionScreen.pbtNoticeDescription')}</Text>
      <Fact label={t('SessionScreen.stakingMode')}>{t('SessionScreen.boughtAction')}</Fact>
      <Fact label={t('SessionScreen.incomingShares')}>{write(staking.stakeIn)}</Fact>
      <Fact label={t('SessionScreen.outgoingShares')}>{write(staking.stakeOut)}</Fact>
    </GrayCard>
  );
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Text small>
    {label}: {children}
  </Text>
);

const useStyles = makeStyles((theme) => ({
  notice: {
    alignSelf: 'stretch',
    marginHorizontal: SESSION_HORIZONTAL_MARGIN,
    marginBottom: 16,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
  },
  break: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderColor: '#f59e0b66',
    backgroundColor: '#f59e0b26',
  },
  breakText: { color: theme.name === 'dark' ? '#fbbf24' : '#92400e' },
  scheduled: {
    gap: 2,
    borderColor: theme.errorState.border,
    backgroundColor: theme.errorState.background,
  },
  card: { width: 'auto', alignSelf: 'stretch', marginHorizontal: SESSION_HORIZONTAL_MARGIN, marginTop: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
}));
