import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useFeaturedAccountsQuery } from '@/api/operations';
import { useReturnFromBackgroundOrFocus } from '@/navigation';
import { log } from '@/platform/log';
import { getBlockedUserIds } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { SEARCH_HEIGHT, TABS_HEIGHT } from '@/views/post';
import { UserResult } from '@/views/user';

interface FeaturedAccountsProps {
  /** Among the posts, or in place of them for whoever follows nobody yet. */
  mode?: 'feed' | 'onboarding';
  /** What the top bar has grown by. */
  extraHeaderHeight?: number;
  /** The player has followed somebody and wants to see the feed. */
  onDone?: () => void;
}

/** Players whom many follow. */
export function FeaturedAccounts({ mode = 'feed', extraHeaderHeight = 0, onDone }: FeaturedAccountsProps) {
  const styles = useStyles();
  const [hasFollowed, setHasFollowed] = useState(false);
  const isOnboarding = mode === 'onboarding';
  const { data, refetch } = useFeaturedAccountsQuery({
    variables: { input: { limit: isOnboarding ? 8 : 3 } },
  });
  // Somebody may have been followed elsewhere. Here the row stays, so that no other one slips under the finger.
  useReturnFromBackgroundOrFocus(() => {
    if (!isOnboarding) refetch().catch((error) => log.info('The suggestions stay as they were', error));
  });
  const blocked = useAppSelector(getBlockedUserIds);
  const featured = data?.featuredAccounts.filter(({ id }) => !blocked.includes(id));
  if (!featured?.length) return null;

  const users = featured.map((user) => (
    <UserResult
      key={user.id}
      hideBio
      showFollowersCount
      user={user}
      onUserFollowed={() => setHasFollowed(true)}
    />
  ));
  if (!isOnboarding) {
    return (
      <View style={styles.panel}>
        <Text small color="general.textColorLight" style={styles.label}>
          Suggested Users
        </Text>
        {users}
      </View>
    );
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingTop: TOP_HEIGHT + extraHeaderHeight }]}
    >
      <Text bold style={styles.label}>
        Follow some users to get started:
      </Text>
      {users}
      {hasFollowed && <Button text="Let's go" style={styles.button} onPress={onDone} />}
    </ScrollView>
  );
}

const TOP_HEIGHT = TABS_HEIGHT + SEARCH_HEIGHT + 16;

const useStyles = makeStyles((theme) => ({
  panel: { paddingVertical: 8, borderRadius: 8, backgroundColor: theme.post.background },
  page: { paddingBottom: 24, paddingHorizontal: 12, gap: 8 },
  label: { paddingHorizontal: 12 },
  button: { marginTop: 8 },
}));
