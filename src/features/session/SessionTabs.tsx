import { ScrollView, TouchableOpacity, useWindowDimensions } from 'react-native';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { hapticSoft } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { CopilotStep } from '@/ui/walkthrough';
import { SESSION_HORIZONTAL_MARGIN } from './layout';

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
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const press = (key: SessionTabKey) => {
    track(`PRESS_SESSION_TAB_${key.toUpperCase()}`);
    onTabChange(key);
    hapticSoft();
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={[styles.tabs, { minWidth: width }]}
    >
      {tabs.map(({ key, label, hint }, place) => {
        const look = key === selectedTabKey ? 'selected' : 'default';
        return (
          <CopilotStep key={key} name={key} order={place + 4} text={hint}>
            <TouchableOpacity
              accessibilityRole="tab"
              aria-selected={key === selectedTabKey}
              hitSlop={8}
              style={[styles.tab, styles[look]]}
              onPress={() => press(key)}
            >
              <Text small medium color={`session.tabs.text.${look}`}>
                {label()}
              </Text>
            </TouchableOpacity>
          </CopilotStep>
        );
      })}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ session: { tabs } }) => ({
  bar: { flexGrow: 0, alignSelf: 'stretch', marginTop: 12, marginBottom: 24 },
  tabs: { justifyContent: 'space-between', gap: 6, paddingHorizontal: SESSION_HORIZONTAL_MARGIN },
  tab: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
  default: { backgroundColor: tabs.background.default },
  selected: { backgroundColor: tabs.background.selected },
}));
