/*
 * Lists the people of a search, or featured accounts while nothing is typed and the caller wants
 * them. The chosen source supplies the results as well as the paging state and the retry. Its
 * results pass the company filter, and each becomes a row whose marks are looked up by id in the
 * caller's lists.
 */
import { type ReactElement, useEffect, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useFeaturedAccountsQuery } from '@/api/operations';
import { onePage, type Pages } from '@/api/usePages';
import { PagedList, useTopOf } from '@/ui/lists';
import type { ListedUser } from './ListedUser';
import { EmptyState, ErrorState } from './listStates';
import { UserResult, type UserResultProps } from './UserResult';
import type { UserSearch } from './useUserSearch';

/**
 * Only ids are compared, so anything that has one will do.
 */
type Some = readonly { id: string }[];

interface UserSearchListProps
  extends Pick<UserResultProps, 'hideFollowButton' | 'hideBio' | 'selectable' | 'completeProfileMode'> {
  search: UserSearch;
  ListHeaderComponent?: ReactElement;
  /** Shows well-known players while nothing is typed. */
  enableFeaturedAccounts?: boolean;
  selectedUsers?: Some;
  disabledUsers?: Some;
  hideCompanies?: boolean;
  /** Shows them all while nothing is typed: who has none is not invited to search. */
  onlyFollowers?: boolean;
  /**
   * Takes the presses only if there is no `onUserPress`, which goes first.
   */
  onToggleSelected?: (user: ListedUser) => void;
  onUserPress?: (user: ListedUser) => void;
}

const nobody: Some = [];
/**
 * Compares by id, because the same person may come as different objects from different queries.
 */
const has = (users: Some, { id }: ListedUser) => users.some((user) => user.id === id);

/** The people that a search has found. */
export function UserSearchList({ search, ListHeaderComponent, ...props }: UserSearchListProps) {
  const { selectedUsers = nobody, disabledUsers = nobody } = props;
  const featured = useFeatured(props.enableFeaturedAccounts);
  // Only the exact empty string counts as nothing typed: a single space already switches to the
  // search.
  const pages: Pages<ListedUser> = featured && search.query === '' ? featured : search;
  // Filters what has been loaded, so a page of 20 with 3 companies adds 17 rows.
  const results = useMemo(
    () => (props.hideCompanies ? pages.results.filter(({ company }) => !company) : pages.results),
    [pages.results, props.hideCompanies],
  );
  const list = useTopOf<ListedUser>(search.query);
  // Only the results are swapped for the filtered ones; the rest of the pages stays that of the
  // chosen source, and so does the refresh behind the retry.
  return (
    <PagedList
      ref={list}
      pages={{ ...pages, results }}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <UserResult
          user={item}
          style={styles.row}
          hideFollowButton={props.hideFollowButton}
          hideBio={props.hideBio}
          selectable={props.selectable}
          completeProfileMode={props.completeProfileMode}
          selected={has(selectedUsers, item)}
          disabled={has(disabledUsers, item)}
          onPress={props.onUserPress ?? props.onToggleSelected}
        />
      )}
      extraData={[selectedUsers, disabledUsers]}
      ListHeaderComponent={ListHeaderComponent}
      emptyState={<EmptyState hasQuery={props.onlyFollowers || search.query !== ''} />}
      errorState={<ErrorState onRetry={pages.refresh} />}
      footer={<KeyboardRoom />}
    />
  );
}

/**
 * Asks for at most 10 accounts and presents them as a single page. When it is off, the query is
 * skipped and undefined makes the caller fall back on the search. The hook itself runs either way,
 * as hooks must.
 */
function useFeatured(isOn = false): Pages<ListedUser> | undefined {
  const { data, loading, refetch } = useFeaturedAccountsQuery({
    variables: { input: { limit: 10 } },
    skip: !isOn,
  });
  if (!isOn) return undefined;
  return onePage({ results: data?.featuredAccounts ?? [], loading, refresh: () => refetch() });
}

/** The last rows can be scrolled above the keyboard. */
function KeyboardRoom() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ];
    // Without this the listeners would outlive the list and pile up with each new one.
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown && <View style={styles.keyboard} />;
}

/**
 * The room for the keyboard is a fixed 150, not its measured height.
 */
const styles = StyleSheet.create({ row: { marginBottom: 8 }, keyboard: { height: 150 } });
