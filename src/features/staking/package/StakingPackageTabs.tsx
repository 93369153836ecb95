import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { TabLabel } from '@/ui/misc';
import { CopilotStep } from '@/ui/walkthrough';

const tabs = [
  { key: 'overview', label: () => t('Staking.overview'), hint: 'Overview of your package' },
  { key: 'sessions', label: () => t('Staking.sessions'), hint: 'Sessions you played in this package' },
  {
    key: 'stakers',
    label: () => t('Staking.stakers'),
    hint: 'Manage the stakers that bought your action',
  },
  {
    key: 'report',
    label: () => t('Staking.report'),
    hint: 'After playing all tournaments, generate a detailed breakdown here',
  },
] as const;
export type PackageTabKey = (typeof tabs)[number]['key'];

export const toTabKey = (text: string | undefined): PackageTabKey =>
  tabs.find(({ key }) => key === text)?.key ?? 'overview';

interface StakingPackageTabsProps {
  selectedTabKey: PackageTabKey;
  onTabChange: (key: PackageTabKey) => void;
  /** Buyers who wait for an answer. */
  nbOfRequests: number;
}

export const StakingPackageTabs = ({
  selectedTabKey,
  onTabChange,
  nbOfRequests,
}: StakingPackageTabsProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {tabs.map(({ key, label, hint }, place) => (
      <CopilotStep key={key} name={`stakingtab_${place}`} order={place} text={hint}>
        <TabLabel
          label={label()}
          selected={key === selectedTabKey}
          unread={key === 'stakers' && nbOfRequests > 0}
          onPress={() => onTabChange(key)}
        />
      </CopilotStep>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tabs: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: 12 },
});
