import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { SearchInput } from '@/ui/inputs';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { type UserSearch, UserSearchList, useFollowerSearch, useFollowingSearch } from '@/views/user';

/** Who follows a user. */
export const FollowerScreen = ({ route }: ScreenProps<'Followers'>) => (
  <People
    title="Followers"
    placeholder={t('Social.searchThroughYourFollowers')}
    search={useFollowerSearch(route.params.userId)}
  />
);

/** Whom a user follows. */
export const FollowingScreen = ({ route }: ScreenProps<'Following'>) => (
  <People
    title="Following"
    placeholder="Search followed users"
    search={useFollowingSearch(route.params.userId)}
  />
);

interface PeopleProps {
  title: string;
  placeholder: string;
  search: UserSearch;
}

function People({ title, placeholder, search }: PeopleProps) {
  const { goBack } = useHomeNavigation();
  return (
    <ScreenContainer white withBackButton onClose={goBack} testID={`${title}Screen`}>
      <ScreenTitle>{title}</ScreenTitle>
      <SearchInput
        placeholder={placeholder}
        query={search.query}
        onQueryChange={search.setQuery}
        loading={search.loading}
        style={styles.search}
      />
      <UserSearchList search={search} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ search: { marginBottom: 12 } });
