/*
 * Offers two ways into a conversation: pressing a contact in the search results goes straight to
 * showChat, while the group button leads on to the screen where several people are selected. The
 * field and the list below it work on the same search object, so they can't show different
 * queries.
 */
import { StyleSheet } from 'react-native';
import { useProfile } from '@/api/profile';
import { useCreateChatStackNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { UsersThreeIcon } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { UserSearchList, useContactSearch } from '@/views/user';
import { ContactSearchInput } from './ContactPicker';
import { useShowNewChat } from './useShowNewChat';

/** Chooses whom to talk to. */
export function CreateChatScreen() {
  const navigation = useCreateChatStackNavigation();
  // The profile may not be there yet, and the id is then undefined.
  const search = useContactSearch(useProfile().data?.profile.id);
  // CreateGroupChatScreen ends in the same hook, there with a created chat instead of a person.
  const showChat = useShowNewChat();
  return (
    <ScreenContainer
      white
      withBackButton
      xInsteadOfBack
      onClose={navigation.goBack}
      testID="CreateChatScreen"
    >
      <ScreenTitle>New Chat</ScreenTitle>
      <ContactSearchInput search={search} />
      <Button
        iconRight
        flexText
        type="secondaryLight"
        textAlign="left"
        text="Create group chat"
        Icon={UsersThreeIcon}
        style={styles.group}
        onPress={() => navigation.navigate('SelectUsersForChat')}
      />
      <UserSearchList
        hideFollowButton
        hideBio
        search={search}
        onUserPress={(user) => user.__typename === 'UserSearchResult' && showChat(user)}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ group: { marginVertical: 12 } });
