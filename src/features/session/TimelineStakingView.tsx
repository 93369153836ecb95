/*
 * Shows the stakes of a session, either through its staking package or as amounts kept on the
 * session itself. The choice is made once at the top; the second view works out the balance with
 * the stakers and leaves its button to useManageStaking. That hook either opens the screen for
 * editing or explains why it can't.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency, getSymbolForCurrency } from '@/domain/money';
import { hasLegacyStaking, isFinished } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { Button } from '@/ui/buttons';
import { HandshakeIcon, IconBubble, InfoIcon } from '@/ui/icons';
import { useConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { SessionStakingPackageComponents } from '@/views/package';
import { SESSION_HORIZONTAL_MARGIN } from './layout';

/** A tournament is staked through a package, unless the player entered the stakes for this session alone. */
export const TimelineStakingView = ({ session }: { session: Session }) => (
  <View style={layout.pane}>
    {session.type === 'Tournament' && !hasLegacyStaking(session) ? (
      <SessionStakingPackageComponents session={session} />
    ) : (
      <LegacyStakingView session={session} />
    )}
  </View>
);

/** What stakers brought in and take out, as the player entered it. */
function LegacyStakingView({ session }: { session: Session }) {
  const styles = useStyles();
  const theme = useTheme();
  const manage = useManageStaking(session);
  // A session without PBT gets no mode and zero amounts, and so the text that no shares were sold.
  // The mode "bought" leads to that text too.
  const { stakeMode, stakeIn = 0, stakeOut = 0 } = session.PBT ?? {};
  // Above zero the player owes the stakers, below zero the stakers owe the player. With 300 in and
  // 1534.5 out it is 1234.5, with 500 in and nothing out it is -500.
  const owed = stakeOut - stakeIn;
  // The sign is dropped because the sentence and the colour carry the direction.
  const amount = formatCurrency(Math.abs(owed), getSymbolForCurrency(session.currency));
  return (
    <>
      <View style={styles.row}>
        <IconBubble Icon={HandshakeIcon} color="#2563eb" />
        <View style={styles.texts}>
          <Text medium>{t('SessionScreen.staking')}</Text>
          <Text small color="general.textColorLight">
            {stakeMode !== 'sold'
              ? t('SessionScreen.youHaventSoldAnyShares')
              : t(owed > 0 ? 'SessionScreen.youOweYourStakers' : 'SessionScreen.youGetFromYourStakers', {
                  amount,
                })}
          </Text>
        </View>
        {stakeMode === 'sold' && (
          <Text medium large color={owed < 0 ? 'general.successColor' : 'general.errorColor'}>
            {amount}
          </Text>
        )}
      </View>
      <Button
        type="secondaryLight"
        text={t('SessionScreen.manageStaking')}
        iconName="Staking"
        iconRight
        flexText
        textAlign="left"
        onPress={manage}
      />
      {session.type === 'Cashgame' && (
        <View style={styles.hint}>
          <InfoIcon size={16} color={theme.general.textColorLight} />
          <Text small light style={styles.texts}>
            {t('SessionScreen.cashgameStakingHint')}
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * Returns the press handler. The order of its checks matters: a session with bought action is
 * refused even when it is finished, and any other has to be finished before its staking can be
 * edited.
 */
function useManageStaking(session: Session): () => void {
  const navigation = useHomeNavigation();
  const { showConfirm } = useConfirm();
  // Has a single button without a handler, so the dialog informs and leaves nothing to choose.
  const refuse = (text: string) =>
    showConfirm({
      title: 'Staking unavailable',
      text,
      buttons: [{ text: 'I understand', type: 'secondary' }],
    });
  return () => {
    // Tracked before the checks, so refused presses count as well.
    track('OPEN_STAKING');
    if (session.PBT?.stakeMode === 'bought') {
      refuse(
        "You cannot edit staking info from sessions that you haven't played yourself. This session is imported from Poker Bankroll Tracker and someone else played this session, where you bought action. We currently to not support this yet.",
      );
    } else if (isFinished(session)) navigation.navigate('ManageStaking', { session });
    else refuse('Staking is only available after your session is finished.');
  };
}

/**
 * Uses nothing from the theme, so it can be built when the module loads, unlike the styles below.
 */
const layout = StyleSheet.create({
  pane: { alignSelf: 'stretch', gap: 8, marginHorizontal: SESSION_HORIZONTAL_MARGIN },
});

/**
 * "texts" takes the free width, which pushes the amount to the end of the row and lets the hint
 * wrap beside its icon.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: theme.post.background,
  },
  texts: { flex: 1 },
  hint: { flexDirection: 'row', gap: 8, padding: 4 },
}));
