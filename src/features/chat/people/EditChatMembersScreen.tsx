import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { refreshChats } from '@/api/chat';
import { useChatQuery, useEditChatMembersMutation } from '@/api/operations';
import type { ScreenProps } from '@/navigation';
import { log } from '@/platform/log';
import { useBusy } from '@/ui/buttons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { showToast } from '@/ui/toast';
import { ContactPicker } from './ContactPicker';
import { CornerButton } from './CornerButton';
import { applyChanges, FEWEST_MEMBERS, getLocked, MOST_MEMBERS, noChanges, toggleMember } from './selection';

/** Who belongs to a group, for its admins to change. */
export function EditChatMembersScreen({ navigation, route }: ScreenProps<'EditChatMembers'>) {
  const { chatId, currentMembers, adminIds } = route.params;
  const client = useApolloClient();
  const { data, refetch } = useChatQuery({ variables: { input: { id: chatId } } });
  const [editMembers] = useEditChatMembersMutation();
  const [changes, setChanges] = useState(noChanges);
  const { isBusy: isSaving, oneAtATime } = useBusy();
  const members = data?.chat?.participants ?? currentMembers;
  const selected = applyChanges(members, changes);

  const save = oneAtATime(async () => {
    try {
      // The list becomes the whole group: who has left since would be back.
      const { data } = await refetch();
      const userIds = applyChanges(data?.chat?.participants ?? members, changes).map(({ id }) => id);
      if (userIds.length < FEWEST_MEMBERS) return;
      await editMembers({ variables: { input: { chatId, userIds } } });
      await refreshChats(client);
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      log.error('Error editing chat members:', error);
      showToast({ type: 'error', title: 'Failed to edit members', message: 'Please try again.' });
    }
  });
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        <CornerButton
          text="Save"
          disabled={selected.length < FEWEST_MEMBERS}
          loading={isSaving}
          onPress={() => void save()}
        />
      }
      testID="EditChatMembersScreen"
    >
      <ScreenTitle>Edit Members</ScreenTitle>
      <ContactPicker
        selected={selected}
        locked={getLocked(selected, data?.chat?.adminIds ?? adminIds)}
        onToggle={(person) => setChanges((now) => toggleMember(members, now, person))}
        count={`Selected ${selected.length} / ${MOST_MEMBERS} contacts (minimum ${FEWEST_MEMBERS})`}
      />
    </ScreenContainer>
  );
}
