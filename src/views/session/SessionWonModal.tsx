import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { formatMoney } from '@/domain/money';
import { getCashout, getTitleForSession, getTotalBuyInWithRebuys } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { formatDate, now } from '@/domain/time';
import { t } from '@/i18n';
import { webAddress } from '@/i18n/addresses';
import { say } from '@/i18n/phrases';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { getSessionById } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Avatar } from '@/ui/avatar';
import { Button } from '@/ui/buttons';
import { AppMark, CashIcon, TourneyIcon } from '@/ui/icons';
import { BottomSheet, createModalService, type HostProps } from '@/ui/modals';
import { useShareImage } from '@/ui/share-image';
import { Text, type TextProps } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface SessionWonOptions {
  session: Session;
}

/** The result of a session as a card that can be shared. */
function SessionWonModal({ options, showing, visible, hide }: HostProps<SessionWonOptions>) {
  const styles = useStyles();
  const card = useRef<ComponentRef<typeof View>>(null);
  // The caller's copy is older than the cash-out that was just made.
  const session = useAppSelector((state) => getSessionById(state, options.session.id));
  const handle = useProfile().data?.profile?.handle;
  const { showShareImage, capturing } = useShareImage();

  const share = async () => {
    track('SESSION_WON_MODAL_SHARED');
    await showShareImage({ ref: card, handle, delayInMs: 1000 });
    hide();
  };
  return (
    <BottomSheet
      fullScreen
      visible={visible}
      label={say('Your result')}
      showing={showing}
      onClose={hide}
      backdropOpacity={0.9}
    >
      <View style={styles.screen}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={hide} />
        <View style={styles.panel}>
          <View ref={card} collapsable={false} style={styles.card}>
            <Result session={session} />
            {handle && <Signature handle={handle} />}
          </View>
          <Button
            type="secondary"
            iconName="Share"
            text={t('Common.share')}
            loading={capturing}
            onPress={() => void share()}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

const [SessionWonModalProvider, useModal] = createModalService('show', SessionWonModal);

export { SessionWonModalProvider };

export function useSessionWonModal() {
  const { show } = useModal();
  return {
    showSessionWonModal: ({ session, delayInMs = 50 }: SessionWonOptions & { delayInMs?: number }) =>
      void setTimeout(() => {
        track('SESSION_WON_MODAL_SHOWN');
        show({ session });
      }, delayInMs),
  };
}

function Result({ session }: { session: Session | undefined }) {
  const styles = useStyles();
  const { getProfit } = useFigures();
  const isTournament = session?.type === 'Tournament';
  const write = (amount: number) => formatMoney({ currency: session?.currency || 'USD', amount });
  const cashout = session ? getCashout(session) : 0;
  const profit = session ? getProfit(session) : 0;
  const isGood = session !== undefined && (isTournament ? cashout > 0 : profit >= 0);
  const bounties = session?.bounties ?? [];
  const wonBounties = bounties.reduce((sum, { amount }) => sum + amount, 0);

  const Sign = isTournament ? TourneyIcon : CashIcon;
  const day = formatDate(session?.start ?? now(), 'MMM dd');
  return (
    <>
      <View style={styles.row}>
        <Sign size={24} />
        <Line bold large minimumFontScale={0.8} style={styles.shrink}>
          {session ? getTitleForSession(session) : 'Poker Session'}
        </Line>
      </View>
      <Line color="general.textColorLight">{[day, session?.location].filter(Boolean).join(' - ')}</Line>
      {isTournament ? (
        <Place session={session} />
      ) : (
        <Line>
          In for {write(session ? getTotalBuyInWithRebuys(session) : 0)}, out for {write(cashout)}
        </Line>
      )}
      <Line
        bold
        allowFontScaling={false}
        color={isGood ? 'general.successColor' : 'general.errorColor'}
        style={styles.amount}
      >
        {write(isTournament ? cashout : profit)}
      </Line>
      <Line small>
        {isTournament ? 'Total Prize' : 'Total Profit'}
        {bounties.length > 0 && ` (incl. ${write(wonBounties)} in bounties)`}
      </Line>
      <View style={styles.tracked}>
        <Text mini color="general.textColorLight">
          Tracked with
        </Text>
        <AppMark size={10} />
        <Text mini color="general.textColorLight">
          Stackory
        </Text>
      </View>
    </>
  );
}

function Place({ session: { tournamentRank, nrOfTournamentPlayers } }: { session: Session }) {
  if (!tournamentRank) return null;
  return (
    <Line>
      <Text bold XL>
        {tournamentRank}
      </Text>{' '}
      / {nrOfTournamentPlayers || 'x'}
    </Line>
  );
}

/** Shrinks rather than break. */
const Line = ({ style, ...props }: TextProps & { children: ReactNode }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit {...props} style={[{ textAlign: 'center' }, style]} />
);

function Signature({ handle }: { handle: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.row, styles.signature]}>
      <Avatar withoutMargin size={20} />
      <Text small medium numberOfLines={1} style={styles.shrink}>
        <Text small color="general.textColorLight">
          {new URL(webAddress).host}/@
        </Text>
        {handle}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  panel: { width: '100%', maxWidth: 420, gap: 12 },
  card: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 16,
    backgroundColor: theme.modal.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  shrink: { flexShrink: 1 },
  amount: { fontSize: 48, lineHeight: 56 },
  tracked: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  signature: { marginTop: 8 },
}));
