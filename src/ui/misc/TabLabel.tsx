/*
 * Draws one tab with an optional dot for unread content and leaves the selection to its owner: a
 * press only calls back, and `selected` decides the look.
 */
import { say } from '@/i18n/phrases';
import { hapticSoft, Touchable } from '../buttons';
import { isIPhone5 } from '../device';
import { Text } from '../text';
import { makeStyles } from '../theme';
import { Dot } from './Dot';

interface TabLabelProps {
  label: string;
  selected: boolean;
  /**
   * Also called when the tab is selected already.
   */
  onPress: () => void;
  /** Takes its share of the row. */
  flex?: boolean;
  unread?: boolean;
}

/** One of the tabs that stand side by side above what they show. */
export function TabLabel({ label, selected, onPress, flex, unread }: TabLabelProps) {
  const styles = useStyles();
  // One word picks both the background, as a key of the styles, and the text colour, as the end of
  // a theme path. The names in `useStyles` and in the theme have to match it.
  const look = selected ? 'selected' : 'default';
  const press = () => {
    onPress();
    hapticSoft();
  };
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={selected}
      hitSlop={8}
      style={[styles.tab, flex && styles.flex, styles[look]]}
      onPress={press}
    >
      {unread && <Dot role="img" accessibilityLabel={say('Unread')} />}
      <Text small medium maxFontSizeMultiplier={1.4} color={`session.tabs.text.${look}`}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The backgrounds come from the theme, while the narrower padding on the smallest phones leaves
 * more room for the labels.
 */
const useStyles = makeStyles(({ session: { tabs } }) => ({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: isIPhone5() ? 9 : 12,
    paddingVertical: 6,
    borderRadius: 8,
  },
  flex: { flex: 1, justifyContent: 'center' },
  default: { backgroundColor: tabs.background.default },
  selected: { backgroundColor: tabs.background.selected },
}));
