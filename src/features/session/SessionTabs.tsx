/*
 * Draws the tab bar of a session as a row that scrolls sideways. It holds no selection of its own:
 * the parent passes in the selected key, a press is tracked and handed back through onTabChange,
 * and the bar changes once the parent passes the new key. Every tab is also a step of the
 * walkthrough.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { TabLabel } from '@/ui/misc';
import { CopilotStep } from '@/ui/walkthrough';
import { SESSION_HORIZONTAL_MARGIN } from './layout';

/**
 * Labels are functions so that they are translated at each render rather than once when the module
 * loads. "as const" keeps the keys literal, which SessionTabKey is built from.
 */
const tabs = [
  { key: 'timeline', label: () => t('SessionScreen.session'), hint: 'Timeline of your session' },
  { key: 'notes', label: () => t('SessionScreen.notes'), hint: 'Take private notes & record hands' },
  { key: 'staking', label: () => t('SessionScreen.staking'), hint: 'Manage your staking package' },
  { key: 'stats', label: () => t('SessionScreen.stats'), hint: 'View your chip graph and more stats' },
  {
    key: 'more',
    label: () => t('SessionScreen.more'),
    hint: 'Scan documents, generate PDF exports & more',
  },
] as const;
export type SessionTabKey = (typeof tabs)[number]['key'];

interface SessionTabsProps {
  selectedTabKey: SessionTabKey;
  onTabChange: (key: SessionTabKey) => void;
}

export function SessionTabs({ selectedTabKey, onTabChange }: SessionTabsProps) {
  const { width } = useWindowDimensions();
  const press = (key: SessionTabKey) => {
    // The key becomes part of the event name: "notes" is tracked as PRESS_SESSION_TAB_NOTES, so
    // renaming a key renames its event too.
    track(`PRESS_SESSION_TAB_${key.toUpperCase()}`);
    onTabChange(key);
  };
  // The minimum width lets "space-between" spread few or short tabs over the whole window, while
  // longer ones still scroll. Walkthrough orders run from 4 to 8 here, right after the 3 that the
  // shortcuts take.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={[styles.tabs, { minWidth: width }]}
    >
      {tabs.map(({ key, label, hint }, place) => (
        <CopilotStep key={key} name={key} order={place + 4} text={hint}>
          <TabLabel label={label()} selected={key === selectedTabKey} onPress={() => press(key)} />
        </CopilotStep>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, alignSelf: 'stretch', marginTop: 4, marginBottom: 16 },
  tabs: {
    justifyContent: 'space-between',
    gap: 6,
    // The tabs answer above and below their edges, but not beyond those of the list.
    paddingVertical: 8,
    paddingHorizontal: SESSION_HORIZONTAL_MARGIN,
  },
});
