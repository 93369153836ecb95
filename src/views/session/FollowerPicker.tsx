import { useWindowDimensions, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { ArrowLeftIcon } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { ModalKit } from '@/ui/modals';
import { makeStyles, useTheme } from '@/ui/theme';
import { type ListedUser, UserSearchList, useFollowerSearch } from '../user';

interface FollowerPickerProps {
  selectedIds: readonly string[];
  onToggleUser: (user: ListedUser) => void;
  onBack: () => void;
}

/** Chooses among the player's own followers. */
export function FollowerPicker({ selectedIds, onToggleUser, onBack }: FollowerPickerProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const search = useFollowerSearch(useProfile().data?.profile.id);
  return (
    <ModalKit.Container landscape style={{ height: height * 0.9 }}>
      <ModalKit.Title>{t('Settings.shareThisSession')}</ModalKit.Title>
      <ModalKit.Description>{t('Settings.selectWhichFollowersCanSeethisSession')}</ModalKit.Description>
      <View style={styles.search}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say('Back')}
          style={styles.back}
          onPress={onBack}
        >
          <ArrowLeftIcon size={20} color={theme.general.textColor} />
        </Touchable>
        <SearchInput
          autoFocus
          placeholder={t('Social.searchThroughYourFollowers')}
          query={search.query}
          onQueryChange={search.setQuery}
          loading={search.loading}
          style={styles.field}
        />
      </View>
      <UserSearchList
        selectable
        onlyFollowers
        search={search}
        selectedUsers={selectedIds.map((id) => ({ id }))}
        onToggleSelected={onToggleUser}
      />
    </ModalKit.Container>
  );
}

const useStyles = makeStyles((theme) => ({
  search: { width: '100%', flexDirection: 'row', gap: 8, marginVertical: 16 },
  back: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.feed.input.background,
  },
  field: { flex: 1 },
}));
