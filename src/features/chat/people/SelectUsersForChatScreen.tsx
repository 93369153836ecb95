import { useState } from 'react';
import { useCreateChatStackNavigation } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { ContactPicker } from './ContactPicker';
import { CornerButton } from './CornerButton';
import { MOST_MEMBERS, type Person, togglePerson } from './selection';

/** Chooses the members of a new group. */
export function SelectUsersForChatScreen() {
  const navigation = useCreateChatStackNavigation();
  const [selected, setSelected] = useState<readonly Person[]>([]);
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        <CornerButton
          text="next"
          disabled={selected.length === 0}
          onPress={() => navigation.navigate('CreateGroupChat', { participants: [...selected] })}
        />
      }
      testID="SelectUsersForChatScreen"
    >
      <ScreenTitle>Create Group Chat</ScreenTitle>
      <ContactPicker
        selected={selected}
        onToggle={(person) => setSelected((people) => togglePerson(people, person))}
        count={`Selected ${selected.length} / ${MOST_MEMBERS} contacts`}
      />
    </ScreenContainer>
  );
}
