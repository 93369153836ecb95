/*
 * Draws a card that says how many of the sessions the figures cover, and nothing when that is all
 * of them. The text can lead to the filters screen, the icon at its end to a modal with the
 * sessions themselves. The two are separate touchables side by side, so either can work without
 * the other.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { InfoIcon, ListBulletsIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface FilterNoticeProps {
  /** How many sessions the figures cover, and of how many. */
  showing: number;
  total: number;
  /** A press opens the filters. */
  pressable?: boolean;
  /** Offers the list of them. */
  shownSessions?: Session[];
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** Tells that figures leave sessions out. */
export function FilterNotice({ showing, total, pressable, shownSessions = [], style }: FilterNoticeProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const navigation = useHomeNavigation();
  // Has to stay below the hooks, which must run in the same order on every render. With 12 of 12
  // nothing is drawn, with 9 of 12 the card is.
  if (showing === total) return null;
  return (
    <View style={[styles.card, style]}>
      <Touchable
        accessibilityRole={pressable ? 'button' : 'none'}
        disabled={!pressable}
        activeOpacity={0.8}
        style={styles.notice}
        onPress={() => navigation.navigate('StatisticsFiltersScreen', { mode: 'stats' })}
      >
        <InfoIcon size={20} color={iconColor} />
        <Text small style={styles.text}>
          {t('StatisticsScreen.showingDataForXYSessions', { selected: showing, total })}
        </Text>
      </Touchable>
      {shownSessions.length > 0 && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('StatisticsScreen.shownSessions')}
          hitSlop={8}
          style={styles.list}
          onPress={() => navigation.navigate('FilteredSessionsListModal', { sessions: shownSessions })}
        >
          <ListBulletsIcon size={18} color={iconColor} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The notice takes the width that the list button leaves, and its text wraps within that.
 */
const useStyles = makeStyles(({ stats, button }) => ({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: stats.card.background,
  },
  notice: { flex: 1, minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  text: { flex: 1 },
  list: { marginRight: 12, padding: 8, borderRadius: 8, backgroundColor: button.secondary.background },
}));
