import { useApolloClient } from '@apollo/client/react';
import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { latestChats, openChatWith } from '@/api/chat';
import { useChatsQuery } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { type ScreenProps, useOpenConversation } from '@/navigation';
import { getChatId } from '@/navigation/routes/chat';
import { log } from '@/platform/log';
import { useBusy } from '@/ui/buttons';
import { Spinner } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { type ListedUser, UserSearchList, useContactSearch } from '@/views/user';
import { getConversations } from '../conversations';
import { Conversation } from '../list/Conversation';
import { useSendMessage } from '../state';
import type { ChatTarget } from '../types';

/** Passes something on in a conversation, which may be a new one. */
export function ShareToChatScreen({ navigation, route: { params } }: ScreenProps<'ShareToChatScreen'>) {
  const { title = 'Share via DM', successMessage = 'Shared successfully' } = params;
  const styles = useStyles();
  const { user } = useAuthContext();
  const chats = useChatsQuery({
    variables: latestChats,
    skip: !user,
    notifyOnNetworkStatusChange: true,
  });
  const conversations = useMemo(() => getConversations(chats.data?.chats ?? []), [chats.data]);
  const search = useContactSearch(useProfile().data?.profile.id);
  const { isBusy: isSending, oneAtATime } = useBusy();
  const openConversation = useOpenConversation();
  const client = useApolloClient();
  const sendMessage = useSendMessage();

  const share = oneAtATime(async (name: string, target: ChatTarget, open?: () => Promise<string>) => {
    try {
      await sendMessage({ ...params.messageInput, chatId: getChatId(target) }, open);
      showToast({ type: 'success', title: `${successMessage} to ${name}` });
      // The player may have gone elsewhere while it was on its way.
      if (!navigation.isFocused()) return;
      navigation.goBack();
      openConversation(target);
    } catch (error) {
      log.warn('Nothing shared', error);
      showToast({ type: 'error', title: 'Failed to share' });
    }
  });

  const shareWithPerson = (person: ListedUser) => {
    if (person.__typename !== 'UserSearchResult') return;
    void share(person.name || person.handle || 'Chat', person, async () => {
      const { id } = await openChatWith(client, person.id);
      return id;
    });
  };
  const isSearching = search.query !== '';
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="ShareToChatScreen">
      <ScreenTitle>{title}</ScreenTitle>
      <View style={styles.search}>
        <SearchInput
          placeholder="Search for a user or conversation"
          query={search.query}
          onQueryChange={search.setQuery}
          loading={search.loading || chats.loading}
          editable={!isSending}
        />
        <Text small medium>
          {isSearching ? 'Search results' : 'Your conversations'}
        </Text>
      </View>
      <View style={[styles.list, isSearching && styles.inset]}>
        {isSearching ? (
          <UserSearchList
            hideFollowButton
            hideBio
            hideCompanies
            search={search}
            onUserPress={shareWithPerson}
          />
        ) : (
          <FlashList
            data={conversations}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <Conversation
                conversation={item}
                disabled={isSending}
                onPress={({ id, title }) => void share(title || 'Chat', id)}
              />
            )}
            extraData={isSending}
            ListEmptyComponent={chats.loading ? undefined : <NoConversations />}
          />
        )}
      </View>
      {isSending && (
        <View style={styles.sending}>
          <Spinner size="large" color="#fff" />
          <Text white>Sending...</Text>
        </View>
      )}
    </ScreenContainer>
  );
}

function NoConversations() {
  const styles = useStyles();
  return (
    <View style={styles.none}>
      <Text medium style={styles.centred}>
        No conversations yet
      </Text>
      <Text small color="general.textColorLight" style={styles.centred}>
        Search for a user above to start a new conversation
      </Text>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  search: { alignSelf: 'stretch', gap: 12, paddingHorizontal: 12, paddingBottom: 8 },
  list: { flex: 1, alignSelf: 'stretch' },
  inset: { paddingHorizontal: 12 },
  sending: {
    position: 'absolute',
    zIndex: 2,
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  none: { alignItems: 'center', gap: 8, paddingVertical: 84, paddingHorizontal: 48 },
  centred: { textAlign: 'center' },
}));
