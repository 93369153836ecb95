import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasLargeText } from '@/ui/device';
import { TabLabel } from '@/ui/misc';
import { CopilotStep } from '@/ui/walkthrough';

interface Tab {
  key: string;
  label: () => string;
  /** What the walkthrough says of it. */
  hint: string;
}

interface PackageTabsProps<Key extends string> {
  tabs: readonly (Tab & { key: Key })[];
  selectedKey: string;
  onTabChange: (key: Key) => void;
  /** The tab with something new. */
  unreadKey?: Key | false;
  equalWidths?: boolean;
}

/** The tab that a link asked for, until another is chosen. A further link may lead to the screen while it is open. */
export function usePackageTab<Key extends string>(tabs: readonly { key: Key }[], params: { tab?: string }) {
  const [choice, setChoice] = useState<{ tab: Key; params: object }>();
  const asked = tabs.find(({ key }) => key === params.tab) ?? tabs[0]!;
  const tab = choice?.params === params ? choice.tab : asked.key;
  return [tab, (next: Key) => setChoice({ tab: next, params })] as const;
}

/** The parts of a package, whoever looks at it. */
export function PackageTabs<Key extends string>({ tabs, unreadKey, ...props }: PackageTabsProps<Key>) {
  const equalWidths = props.equalWidths && !hasLargeText();
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({ key, label, hint }, place) => (
        <CopilotStep
          key={key}
          name={`stakingtab_${place}`}
          order={place}
          text={hint}
          style={equalWidths && styles.equal}
        >
          <TabLabel
            flex={equalWidths}
            label={label()}
            selected={key === props.selectedKey}
            unread={key === unreadKey}
            onPress={() => props.onTabChange(key)}
          />
        </CopilotStep>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: 12 },
  equal: { flex: 1 },
});
