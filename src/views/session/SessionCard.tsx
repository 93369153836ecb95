import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getSessionDurationTextReadable, getStartDate, getTitleForSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { getDiscreteMode, setHasAlreadyLongPressedSession } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Profit } from '@/ui/cards';
import { Icon, type IconName } from '@/ui/icons';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { CardIcon } from './CardIcon';
import { useSessionActionSheet } from './useSessionActionSheet';
import { VisibilityBadge } from './VisibilityBadge';

interface SessionCardProps {
  session: Session;
  /** Without it a press does nothing, unless `onPress` is given: the session may not be stored. */
  clickable?: boolean;
  /** In place of opening the session. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A finished session. */
export const SessionCard = memo(function SessionCard({
  session,
  clickable = true,
  onPress,
  style,
}: SessionCardProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const isFocusMode = useAppSelector(getDiscreteMode);
  const { showSessionActionSheet } = useSessionActionSheet({ navigation, showStartNewSessionLikeThis: true });
  const { formatCardDate } = useFigures();
  useI18n();

  const open = () => {
    track('OPEN_PAST_SESSION');
    navigation.navigate('Live', { sessionId: session.id });
  };
  const openMenu = () => {
    track('HOME_LONG_PRESS_FOR_SESSION_MENU');
    showSessionActionSheet(session);
    // Once the menu has opened.
    setTimeout(() => dispatch(setHasAlreadyLongPressedSession(true)), 750);
  };

  return (
    <View style={style}>
      <PressCard
        style={styles.card}
        onPress={onPress ?? (clickable ? open : undefined)}
        onLongPress={clickable ? openMenu : undefined}
      >
        <View style={styles.title}>
          <CardIcon name={session.type} />
          <Text medium numberOfLines={2} style={styles.fill}>
            {getTitleForSession(session)}
          </Text>
        </View>
        <View style={styles.body}>
          <View style={styles.facts}>
            <Fact icon="Location" text={session.location || 'Unknown Location'} />
            <View style={styles.times}>
              <Fact icon="Date" lines={2} text={formatCardDate(getStartDate(session))} />
              <Fact icon="Duration" text={getSessionDurationTextReadable(session)} />
            </View>
          </View>
          {!isFocusMode && <Result session={session} />}
        </View>
      </PressCard>
      {clickable && <VisibilityBadge session={session} />}
    </View>
  );
});

function Fact({ icon, text, lines = 1 }: { icon: IconName; text: string; lines?: number }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={13} color={textColorLight} />
      <Text small color="general.textColorLight" numberOfLines={lines} style={styles.shrink}>
        {text}
      </Text>
    </View>
  );
}

function Result({ session }: { session: Session }) {
  const styles = useStyles();
  const { getProfit, getProfitInBigBlinds } = useFigures();
  const entries = session.expenses.filter(({ category }) => category === 'rebuy').length;
  return (
    <View style={styles.result}>
      <Profit color value={getProfit(session)} currency={session.currency} style={styles.profit} />
      {session.type === 'Tournament' ? (
        <Text small color="general.textColorLight">
          {entries} {entries > 1 ? 'entries' : 'entry'}
        </Text>
      ) : (
        <Profit
          value={getProfitInBigBlinds(session)}
          currency=""
          format="0,0"
          postfix=" BB"
          style={styles.bigBlinds}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  card: { gap: 10, padding: 12 },
  title: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 28 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  body: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  facts: { flexShrink: 1, gap: 6 },
  times: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 6 },
  fact: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  result: { alignItems: 'flex-end', gap: 4 },
  profit: theme.font.size.regular,
  bigBlinds: {
    ...theme.font.size.small,
    fontFamily: theme.font.family.regular,
    color: theme.general.textColorLight,
  },
}));
