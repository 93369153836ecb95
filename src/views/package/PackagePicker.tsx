/*
 * Lists packages under a search field and hands the pressed one to the caller. The query is the
 * only state held here: it filters the packages by name, is passed to the hook that provides the
 * list's ref, and decides which text stands in an empty list. With a query that is "No packages
 * found", without one it is the caller's text.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StakingPackage } from '@/domain/staking';
import { holdsText } from '@/domain/text';
import { usePressGuard } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { useTopOf } from '@/ui/lists';
import { Text } from '@/ui/text';
import { StakingPackageCard } from './StakingPackageCard';

interface PackagePickerProps {
  packages: readonly StakingPackage[];
  onPick: (pkg: StakingPackage) => void;
  /** Said when there is none to choose from. */
  emptyText: string;
}

/** Chooses one of the player's own packages. */
export function PackagePicker({ packages, onPick, emptyText }: PackagePickerProps) {
  const [query, setQuery] = useState('');
  // Derived on each render instead of being stored, so it follows a new query as well as a change
  // of packages, and keeps the order in which they were given.
  const shown = packages.filter(({ name }) => holdsText([name], query));
  const list = useTopOf<StakingPackage>(query);
  // One guarded function serves every card, in place of one for each row.
  const pick = usePressGuard()(onPick);
  const paddingBottom = useScreenBottomInset();
  return (
    <>
      <SearchInput placeholder="Find a package" query={query} onQueryChange={setQuery} />
      <FlashList
        ref={list}
        style={styles.list}
        contentContainerStyle={{ paddingTop: 12, paddingBottom }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <StakingPackageCard pkg={item} onPress={pick} />}
        ListEmptyComponent={
          <Text color="general.textColorLight" style={styles.none}>
            {query ? 'No packages found' : emptyText}
          </Text>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  none: { paddingVertical: 84, textAlign: 'center' },
});
