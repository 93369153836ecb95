import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { useStreaks } from '@/state/figures';
import { Touchable } from '@/ui/buttons';
import { FlameIcon, WarningIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

/** How many weeks in a row the player has played. */
export function MyStreakCount() {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const { currentStreak, isStreakStillActive, isInGracePeriod } = useStreaks();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${say('Weekly streak')}: ${currentStreak}`}
      hitSlop={8}
      style={styles.pill}
      onPress={() => navigation.navigate('Streaks')}
    >
      <FlameIcon
        size={20}
        weight="fill"
        color={isStreakStillActive ? '#f97316' : theme.general.textColorLight}
      />
      <Text medium>{currentStreak}</Text>
      {isInGracePeriod && <WarningIcon size={12} weight="fill" color="#fbbf24" />}
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 8,
    paddingRight: 12,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: theme.cards.background,
  },
}));
