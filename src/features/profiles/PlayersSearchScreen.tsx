import { useState } from 'react';
import { View } from 'react-native';
import { type UserSearchResultFragmentFragment, usePublicSearchQuery } from '@/api/operations';
import { getNameForUser } from '@/domain/text';
import { type ScreenProps, useOpenInTab } from '@/navigation';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/** Finds a player and opens their profile. */
export function PlayersSearchScreen({ navigation }: ScreenProps<'PlayersSearchScreen'>) {
  const [query, setQuery] = useState('');
  const { data, loading, previousData } = usePublicSearchQuery({
    variables: { input: { query } },
    notifyOnNetworkStatusChange: true,
  });
  const found = (data ?? (loading ? previousData : undefined))?.searchUsers ?? [];
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="PlayersSearchScreen">
      <ScreenTitle>Search Players</ScreenTitle>
      <SearchInput
        autoFocus
        placeholder="Search"
        query={query}
        onQueryChange={setQuery}
        loading={loading && query !== ''}
      />
      <KeyboardAvoidingScreenBody>
        {found.map((user) => (
          <Player key={user.id} user={user} />
        ))}
      </KeyboardAvoidingScreenBody>
    </ScreenContainer>
  );
}

function Player({ user }: { user: UserSearchResultFragmentFragment }) {
  const styles = useStyles();
  const openInTab = useOpenInTab();
  const { handle } = user;
  return (
    <SafeTouchable
      style={styles.player}
      onPress={handle ? () => openInTab('PublicProfileScreen', { handle }, 'SocialStack') : undefined}
    >
      <AvatarCircle url={user.avatarUrl} size={44} />
      <View style={styles.texts}>
        <Text bold numberOfLines={1}>
          {getNameForUser(user)}
        </Text>
        {handle && (
          <Text small numberOfLines={1}>
            @{handle}
          </Text>
        )}
      </View>
    </SafeTouchable>
  );
}

const useStyles = makeStyles(() => ({
  player: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  texts: { flex: 1 },
}));
