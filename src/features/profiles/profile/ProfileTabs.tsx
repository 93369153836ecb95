import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { TabLabel } from '@/ui/misc';

export type ProfileTabKey = 'feed' | 'staking' | 'calendar' | 'table_draws';

const feed = { key: 'feed', label: () => t('ProfileScreen.tabs.feed') } as const;
const ofCompany = [
  feed,
  { key: 'calendar', label: () => t('ProfileScreen.tabs.calendar') },
  { key: 'table_draws', label: () => t('ProfileScreen.tabs.tableDraws') },
] as const;
const ofPlayer = [feed, { key: 'staking', label: () => t('ProfileScreen.tabs.staking') }] as const;

export const getProfileTabs = (isCompany: boolean) => (isCompany ? ofCompany : ofPlayer);

interface ProfileTabsProps {
  isCompany: boolean;
  selectedTabKey: ProfileTabKey;
  onTabChange: (key: ProfileTabKey) => void;
}

export function ProfileTabs({ isCompany, selectedTabKey, onTabChange }: ProfileTabsProps) {
  const tabs = getProfileTabs(isCompany);
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({ key, label }) => (
        <TabLabel
          key={key}
          flex
          label={label()}
          selected={key === selectedTabKey}
          onPress={() => onTabChange(key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 6, marginTop: 12, paddingHorizontal: 16 },
});
