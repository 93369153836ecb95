import { StyleSheet } from 'react-native';
import type { UserSearchResultFragmentFragment as UserSearchResult } from '@/api/operations';
import type { ScreenProps } from '@/navigation';
import { usePressGuard } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { UserSearchList, useUserSearch } from '@/views/user';

/** Chooses anybody who uses the app. */
export function PickFollowerScreen({ navigation, route }: ScreenProps<'PickFollowerScreen'>) {
  const search = useUserSearch();
  const guard = usePressGuard();
  const choose = guard((user: UserSearchResult) => {
    navigation.goBack();
    route.params.onSelect(user);
  });
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="PickFollowerScreen">
      <ScreenTitle>Choose User</ScreenTitle>
      <SearchInput
        autoFocus
        placeholder="Search for any user"
        query={search.query}
        onQueryChange={search.setQuery}
        loading={search.loading}
        style={styles.search}
      />
      <UserSearchList
        hideCompanies
        hideBio
        hideFollowButton
        search={search}
        onUserPress={(user) => user.__typename === 'UserSearchResult' && choose(user)}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ search: { marginBottom: 12 } });
