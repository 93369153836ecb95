import { isSameDay } from 'date-fns/isSameDay';
import { memo } from 'react';
import { View } from 'react-native';
import { getStartDate, getTitleForSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { formatDate, now } from '@/domain/time';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { pauseSession, resumeSession } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { hapticSuccess, SafeTouchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { CardIcon, VisibilityBadge } from '@/views/session';
import { getBreakState, useLiveText } from '../liveState';
import { getClock } from './clock';
import { useQuickActions } from './useQuickActions';

const onBreakColor = '#d97706';
const BUTTON_HEIGHT = 44;

/** A running session: a press opens it, its buttons do what is asked for most at the table. */
export const LiveSessionCard = memo(function LiveSessionCard({ session }: { session: Session }) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const openQuickActions = useQuickActions(session);
  useI18n();
  const open = () => {
    track('OPEN_LIVE_SESSION');
    navigation.navigate('Live', { sessionId: session.id });
  };
  const write = (openCamera?: true) =>
    navigation.navigate('CreatePost', { session, openCamera, navigateToSessionOnComplete: true });

  return (
    <View>
      <PressCard style={styles.card} onPress={open} onLongPress={openQuickActions} delayLongPress={300}>
        <View style={styles.header}>
          <CardIcon name={session.type} />
          <Text medium numberOfLines={2} style={styles.title}>
            {getTitleForSession(session)}
          </Text>
        </View>
        <View style={styles.times}>
          <Clock session={session} />
          <StartLine session={session} />
        </View>
      </PressCard>
      {/* Screen readers don't find a button within a button, so these lie on the card. */}
      <View style={styles.buttons}>
        <PauseButton session={session} />
        <CardButton label={say('Write an update')} icon="Write" onPress={() => write()} />
        <CardButton label={say('Take a photo')} icon="Camera" onPress={() => write(true)} />
        <CardButton label={say('Quick actions')} icon="Ellipsis" onPress={openQuickActions} />
      </View>
      <VisibilityBadge session={session} />
    </View>
  );
});

function Clock({ session }: { session: Session }) {
  const styles = useStyles();
  const state = useLiveText(() => getBreakState(session));
  const isOnBreak = state !== 'playing';
  const clock = useLiveText(() => getClock(session));
  const name = state === 'timed break' ? t('SessionScreen.break') : say('Time played');
  return (
    <View style={styles.clock}>
      <Text
        XXL
        medium
        accessibilityLabel={`${name}: ${clock}`}
        style={[styles.digits, isOnBreak && styles.onBreak]}
      >
        {clock}
      </Text>
      {isOnBreak && <Icon name="Pause" size={16} color={onBreakColor} />}
    </View>
  );
}

function StartLine({ session }: { session: Session }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  const { formatTimeForLocale } = useFigures();
  const start = getStartDate(session);
  const time = formatTimeForLocale(start);
  const text = isSameDay(start, now()) ? time : `${formatDate(start, 'EEEE')} ${time}`;
  return (
    <View style={styles.start}>
      <Icon name="Start" size={13} color={textColorLight} />
      <Text small color="general.textColorLight">
        {session.start ? text : '-'}
      </Text>
    </View>
  );
}

function PauseButton({ session }: { session: Session }) {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const state = useLiveText(() => getBreakState(session));
  const toggle = () => {
    if (state === 'playing' && session.type === 'Tournament') {
      navigation.navigate('AddBreakScreen', { session, navigateToSessionOnComplete: true });
      return;
    }
    dispatch(state === 'playing' ? pauseSession(session.id) : resumeSession(session.id));
    hapticSuccess();
  };
  return state === 'playing' ? (
    <CardButton label={t('SessionScreen.pause')} icon="Pause" onPress={toggle} />
  ) : (
    <CardButton
      label={t('SessionScreen.resume')}
      icon="Play"
      disabled={state === 'timed break'}
      onPress={toggle}
    />
  );
}

interface CardButtonProps {
  label: string;
  icon: IconName;
  disabled?: boolean;
  onPress: () => void;
}

function CardButton({ label, icon, disabled, onPress }: CardButtonProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().home.liveSessionCard;
  return (
    <SafeTouchable
      accessibilityLabel={label}
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled]}
      onPress={onPress}
    >
      <Icon name={icon} size={20} color={iconColor} />
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  card: { gap: 12, padding: 12, paddingBottom: 12 + BUTTON_HEIGHT + 12 },
  header: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 28 },
  title: { flex: 1 },
  times: {
    flexDirection: 'row',
    // With large letters the start stands below the clock.
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  clock: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  digits: { color: '#059669', fontVariant: ['tabular-nums'] },
  onBreak: { color: onBreakColor },
  start: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  buttons: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 12,
    flexDirection: 'row',
    gap: 8,
    pointerEvents: 'box-none',
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: BUTTON_HEIGHT,
    borderRadius: 10,
    backgroundColor: theme.cards.backgroundDark,
  },
  disabled: { opacity: 0.5 },
}));
