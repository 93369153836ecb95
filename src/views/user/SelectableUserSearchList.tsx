/*
 * Shows the results of a follower search as rows with a check box. The selection belongs to the
 * caller: the ids come in, a press hands the user out, and a row changes its mark only when new
 * ids arrive. Paging is left to PagedList, which gets the search state as it is.
 */
import { View } from 'react-native';
import type { UserSearchResultFragmentFragment as UserSearchResult } from '@/api/operations';
import { getNameForUser } from '@/domain/money';
import { t } from '@/i18n';
import { AvatarCircle } from '@/ui/avatar';
import { hapticSoft } from '@/ui/buttons';
import { UsersThreeIcon } from '@/ui/icons';
import { PagedList } from '@/ui/lists';
import { CheckBox } from '@/ui/rows';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import type { FollowerSearchState } from './useFollowerSearch';

interface SelectableUserSearchListProps {
  search: FollowerSearchState;
  /**
   * Goes to the list as extraData too, by which lists know to redraw rows whose item is still the
   * same. Pass a new array for each change instead of altering the old one.
   */
  selectedIds: readonly string[];
  /**
   * Called for checking and unchecking alike. The caller tells them apart by whether the id is
   * among its selected ones.
   */
  onToggleUser: (user: UserSearchResult) => void;
}

/** The users that a search has found, each to be checked. */
export function SelectableUserSearchList({ search, selectedIds, ...props }: SelectableUserSearchListProps) {
  return (
    <PagedList
      pages={search}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <SelectableUserResult
          user={item}
          selected={selectedIds.includes(item.id)}
          onPress={() => props.onToggleUser(item)}
        />
      )}
      extraData={selectedIds}
      keyboardDismissMode="on-drag"
      emptyState={<EmptyState />}
    />
  );
}

interface SelectableUserResultProps {
  user: UserSearchResult;
  selected: boolean;
  onPress: () => void;
}

function SelectableUserResult({ user, selected, onPress }: SelectableUserResultProps) {
  const styles = useStyles();
  // The caller hears of the press first, then the haptic confirms it.
  const press = () => {
    onPress();
    hapticSoft();
  };
  return (
    <CheckBox label={getNameForUser(user)} checked={selected} onPress={press}>
      <AvatarCircle url={user.avatarUrl} size={32} />
      <View style={styles.name}>
        <Text medium numberOfLines={1}>
          {getNameForUser(user)}
        </Text>
        <Text mini numberOfLines={1} color="general.textColorLight">
          @{user.handle}
        </Text>
        {user.bio && (
          <Text small numberOfLines={2}>
            {user.bio}
          </Text>
        )}
      </View>
    </CheckBox>
  );
}

function EmptyState() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.empty}>
      <UsersThreeIcon size={64} color={theme.colors.gray400} />
      <Text medium>{t('Social.noUsersFound')}</Text>
      <Text small color="general.textColorLight" style={styles.centred}>
        {t('Social.noUsersFoundDescription')}
      </Text>
    </View>
  );
}

/**
 * The flex gives the texts the width beside the avatar, so a long name is cut at one line and a
 * bio at two, rather than running out of the row.
 */
const useStyles = makeStyles(() => ({
  name: { flex: 1 },
  empty: { alignItems: 'center', gap: 8, padding: 32 },
  centred: { textAlign: 'center' },
}));
