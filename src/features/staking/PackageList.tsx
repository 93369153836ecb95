import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { StakingPackage } from '@/domain/staking';
import { getPackages } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { usePressGuard } from '@/ui/buttons';
import { useScreenBottomInset } from '@/ui/layout';
import { StakingPackageCard } from '@/views/package';
import { StakingEmptyListView } from './StakingEmptyListView';

interface PackageListProps {
  onPress: (pkg: StakingPackage) => void;
  header?: ReactElement;
  hideCreateButton?: boolean;
}

/** All packages of the player, the newest first. */
export function PackageList({ onPress, header, hideCreateButton }: PackageListProps) {
  const paddingBottom = useScreenBottomInset();
  const press = usePressGuard()(onPress);
  return (
    <FlashList
      style={styles.list}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
      showsVerticalScrollIndicator={false}
      data={useAppSelector(getPackages)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <StakingPackageCard pkg={item} onPress={press} />}
      ListHeaderComponent={header}
      ListEmptyComponent={<StakingEmptyListView hideCreateButton={hideCreateButton} />}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, width: '100%' } });
