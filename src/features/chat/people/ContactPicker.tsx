/*
 * Puts a contact search field, a count and a selectable result list under one another. The field
 * and the list share one search object, so typing in the first changes what the second shows. Who
 * is selected belongs to the caller: a press only reports the person through onToggle.
 */
import { StyleSheet } from 'react-native';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { SearchInput } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { UserSearchList, useContactSearch } from '@/views/user';
import type { Person } from './selection';

interface ContactPickerProps {
  selected: readonly Person[];
  /** They can't be chosen or taken out. */
  locked?: readonly Person[];
  /**
   * Called for results of type UserSearchResult alone; a press on any other kind does nothing.
   */
  onToggle: (person: Person) => void;
  /** How many there are, and may be. */
  count: string;
}

/** A search for the people of a group. */
export function ContactPicker({ selected, locked, onToggle, count }: ContactPickerProps) {
  const search = useContactSearch(useProfile().data?.profile.id);
  return (
    <>
      <ContactSearchInput search={search} />
      <Text small color="general.textColorLight" style={styles.count}>
        {count}
      </Text>
      <UserSearchList
        selectable
        search={search}
        selectedUsers={selected}
        disabledUsers={locked}
        onToggleSelected={(user) => user.__typename === 'UserSearchResult' && onToggle(user)}
      />
    </>
  );
}

/**
 * Takes the search from outside, so that a screen can pair the field with its own list.
 */
export const ContactSearchInput = ({ search }: { search: ReturnType<typeof useContactSearch> }) => (
  <SearchInput
    placeholder={t('Chats.searchForContacts')}
    query={search.query}
    onQueryChange={search.setQuery}
    loading={search.loading}
  />
);

const styles = StyleSheet.create({ count: { alignSelf: 'flex-start', marginVertical: 12 } });
