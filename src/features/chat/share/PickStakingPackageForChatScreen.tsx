import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StakingPackage } from '@/domain/staking/types';
import type { ScreenProps } from '@/navigation';
import { getPackages } from '@/state/packages';
import { useAppSelector } from '@/state/store';
import { usePressGuard } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { useTopOf } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { StakingPackageCard } from '@/views/package';

/** Chooses one of the player's own packages for a message. */
export function PickStakingPackageForChatScreen({
  navigation,
  route,
}: ScreenProps<'PickStakingPackageForChatScreen'>) {
  const [query, setQuery] = useState('');
  const packages = useAppSelector(getPackages);
  const sought = query.toLowerCase();
  const shown = packages.filter(({ name }) => (name ?? '').toLowerCase().includes(sought));
  const list = useTopOf<StakingPackage>(query);
  const guard = usePressGuard();
  const paddingBottom = useScreenBottomInset();
  const choose = guard((stakingPackage: StakingPackage) => {
    route.params.onSelect(stakingPackage);
    navigation.goBack();
  });
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      testID="PickStakingPackageForChatScreen"
    >
      <ScreenTitle>Choose Staking Package</ScreenTitle>
      <SearchInput placeholder="Find a package" query={query} onQueryChange={setQuery} />
      <FlashList
        ref={list}
        style={styles.list}
        contentContainerStyle={{ paddingTop: 12, paddingBottom }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <StakingPackageCard pkg={item} onPress={() => choose(item)} />}
        ListEmptyComponent={
          <Text color="general.textColorLight" style={styles.none}>
            {query ? 'No packages found' : 'You have no staking packages to share'}
          </Text>
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  none: { paddingVertical: 84, textAlign: 'center' },
});
