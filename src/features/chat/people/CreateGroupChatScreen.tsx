/*
 * Takes the people chosen earlier from the route, asks for a name and creates the group with both.
 * The list of people is for reading only, so a change of members has to happen before this screen.
 * While the request runs, the corner button gives way to a spinner; success leads to the new chat,
 * and failure leaves the name and the people in place for another try.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCreateGroup } from '@/api/chat';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { log } from '@/platform/log';
import { useBusy } from '@/ui/buttons';
import { Box } from '@/ui/forms';
import { Input } from '@/ui/inputs';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { showToast } from '@/ui/toast';
import { UserResult } from '@/views/user';
import { CornerButton } from './CornerButton';
import { useShowNewChat } from './useShowNewChat';

/** Names a group and begins it. */
export function CreateGroupChatScreen({ navigation, route }: ScreenProps<'CreateGroupChat'>) {
  const { participants } = route.params;
  const [name, setName] = useState('');
  const createGroup = useCreateGroup();
  const showChat = useShowNewChat();
  const { isBusy: isCreating, oneAtATime } = useBusy();

  // Errors are caught inside, so the button can start this without waiting for its promise.
  const create = oneAtATime(async () => {
    try {
      const userIds = participants.map(({ id }) => id);
      // A name is optional. 'Friends' adds title: 'Friends', while an empty name spreads an empty
      // string, which adds no title key at all.
      const chat = await createGroup({ userIds, ...(name && { title: name }) });
      // The request takes time, and somebody who has left the screen meanwhile shouldn't be pulled
      // into the chat.
      if (chat && navigation.isFocused()) showChat(chat);
    } catch (error) {
      log.error('Error creating group chat:', error);
      showToast({ type: 'error', title: 'Failed to create group chat', message: 'Please try again.' });
    }
  });
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={<CornerButton text="next" loading={isCreating} onPress={() => void create()} />}
      testID="CreateGroupChatScreen"
    >
      <ScreenTitle>Create Group Chat</ScreenTitle>
      <Box>
        <Input
          autoFocus
          accessibilityLabel={t('Chats.enterNameForGroupChat')}
          placeholder={t('Chats.enterNameForGroupChat')}
          value={name}
          onChangeText={setName}
          style={styles.name}
        />
      </Box>
      <KeyboardAvoidingScreenBody contentContainerStyle={styles.people}>
        {participants.map((person) => (
          <UserResult key={person.id} readOnly hideFollowButton hideBio user={person} />
        ))}
      </KeyboardAvoidingScreenBody>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, paddingHorizontal: 0 },
  people: { alignItems: 'stretch', gap: 8, paddingTop: 12 },
});
