/*
 * Draws a row of tabs in a rounded bar and marks the one whose key is `selectedKey`. It keeps no
 * selection of its own: a press hands the key to `onSelectKey`, and the look changes once the
 * owner passes that key back.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { getSwitchHeight } from '../device';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';

export interface Tab<Key extends string = string> {
  /**
   * Has to differ from tab to tab, as it serves both as the React key and to find the selected
   * one.
   */
  key: Key;
  name: string;
  /** Its share of the width, 1 unless given. */
  flex?: number;
  unread?: boolean;
}

interface TabViewProps<Key extends string = string> {
  tabs: readonly Tab<Key>[];
  /**
   * When no tab has this key, none is marked.
   */
  selectedKey: Key;
  onSelectKey: (key: Key) => void;
  /** No space at the sides. */
  wide?: boolean;
  /** The colours for a modal sheet. */
  modalBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Read once when the module loads, and shared by every bar.
 */
const height = getSwitchHeight();

/** Selects one of a few tabs. */
export function TabView<Key extends string>({ tabs, selectedKey, onSelectKey, ...look }: TabViewProps<Key>) {
  const styles = useStyles();
  const { tabView } = useTheme();
  // On a sheet only the backgrounds of the bar and of the unselected tabs differ; the selected tab
  // and the text colours stay as they are.
  const others = look.modalBackground ? tabView.tab.defaultModalBackground : tabView.tab.default;
  return (
    <View style={[styles.outer, !look.wide && styles.inset, look.style]}>
      <View
        accessibilityRole="tablist"
        style={[
          styles.switch,
          { backgroundColor: look.modalBackground ? tabView.modalBackground : tabView.background },
        ]}
      >
        {tabs.map(({ key, name, flex = 1, unread }) => (
          <Touchable
            key={key}
            accessibilityRole="tab"
            aria-selected={key === selectedKey}
            activeOpacity={0.6}
            onPress={() => onSelectKey(key)}
            style={[
              styles.tab,
              { flex, backgroundColor: (key === selectedKey ? tabView.tab.selected : others).background },
            ]}
          >
            <Text
              mini
              bold
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.4}
              color={key === selectedKey ? 'tabView.tab.selected.color' : 'tabView.tab.default.color'}
              style={styles.name}
            >
              {name}
            </Text>
            {unread && <View role="img" accessibilityLabel={say('Unread')} style={styles.dot} />}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The tabs stretch to the height of the bar less 4 above and below. In a room 390 wide the inset
 * leaves 358, the padding 350 and the gap between two tabs 346, so that each gets 173 when their
 * shares are equal.
 */
const useStyles = makeStyles(() => ({
  outer: { width: '100%', zIndex: 1 },
  inset: { paddingHorizontal: 16 },
  switch: { height, flexDirection: 'row', gap: 4, padding: 4, borderRadius: 12 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderRadius: 9,
  },
  name: { flexShrink: 1 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: '#dc2626' },
}));
