/*
 * Draws the row of controls under the table: the analysis on the left, the tabs in the middle and
 * the switch for the hole cards on the right. It keeps no state of its own; the selected tab and
 * the visibility of the cards come in as props, and presses go back to the parent through
 * callbacks. The analysis depends on a feature flag for being shown and on a signed-in user for
 * being opened.
 */
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import type { Hand } from '@/domain/hand/types';
import { useHomeNavigation } from '@/navigation';
import { useFeatureFlag } from '@/state/remote-config';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { hasLargeText } from '@/ui/device';
import { Icon, SparkleIcon } from '@/ui/icons';
import { TabLabel } from '@/ui/misc';
import { useLoginConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { BetaBadge } from '../BetaBadge';

/**
 * The keys are the values that the parent stores and compares, the texts are just labels.
 * ReplayerTab is derived from the keys and the bar draws them in this order, so a tab added here
 * appears in both; the parent still has to render something for it.
 */
const TABS = { replayer: 'History', note: 'Notes' };
export type ReplayerTab = keyof typeof TABS;

interface ControlBarProps {
  hand: Hand;
  tab: ReplayerTab;
  onSelectTab: (tab: ReplayerTab) => void;
  /**
   * Whether the hole cards of the other players are shown. It picks both icon and label, which
   * name what a press will do: true gives "Hide cards".
   */
  isRevealed: boolean;
  onToggleCards: () => void;
}

/** Between the table and what stands below it. */
export function ControlBar({ hand, tab, onSelectTab, isRevealed, onToggleCards }: ControlBarProps) {
  const color = useTheme().general.textColor;
  // With large text the bar may wrap, and the outer columns go from equal flexible widths to a
  // limit of 90 each.
  const isLarge = hasLargeText();
  const { navigate } = useHomeNavigation();
  const hasAnalysis = useFeatureFlag('ai_exploit_analysis');
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  // The user is checked on the press and not when drawing, so the button is visible to signed-out
  // users too and leads them to the login prompt.
  const analyze = () => {
    if (user) navigate('ExploitAnalysis', { hand });
    else showLoginConfirm({ text: 'You need to be signed in to have your hand analyzed.' });
  };
  const toggleCards = () => {
    hapticSoft();
    onToggleCards();
  };
  // The left column is rendered even when the flag is off and it is empty. Both sides have flex 1
  // at normal text size, and without the empty one the tabs would move out of the middle.
  return (
    <View style={[styles.bar, isLarge && styles.wrapping]}>
      <View style={isLarge ? styles.narrow : styles.side}>
        {hasAnalysis && (
          <Touchable accessibilityRole="button" hitSlop={8} style={styles.control} onPress={analyze}>
            <View style={styles.icon}>
              <SparkleIcon size={20} color={color} />
              <BetaBadge />
            </View>
            <Text mini medium numberOfLines={1}>
              AI Exploits
            </Text>
          </Touchable>
        )}
      </View>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {(Object.keys(TABS) as ReplayerTab[]).map((key) => (
          <TabLabel key={key} label={TABS[key]} selected={key === tab} onPress={() => onSelectTab(key)} />
        ))}
      </View>
      <View style={isLarge ? styles.narrow : [styles.side, styles.right]}>
        <Touchable accessibilityRole="button" hitSlop={8} style={styles.control} onPress={toggleCards}>
          <Icon name={isRevealed ? 'HideHoleCards' : 'ShowHoleCards'} size={20} color={color} />
          <Text mini medium numberOfLines={1}>
            {isRevealed ? 'Hide cards' : 'Show cards'}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The side columns share the width that the tabs leave over, and differ only in which edge their
 * content keeps to. Control stacks an icon over its label, while icon sets the sparkle and the
 * badge side by side.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  side: { flex: 1, alignItems: 'flex-start' },
  wrapping: { flexWrap: 'wrap', justifyContent: 'space-between' },
  // Beside the tabs there is room for one of the two.
  narrow: { maxWidth: 90 },
  right: { alignItems: 'flex-end' },
  control: { alignItems: 'center', gap: 2 },
  icon: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  tabs: { flexDirection: 'row', gap: 4 },
});
