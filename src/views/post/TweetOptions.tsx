import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { DotsThreeIcon } from '@/ui/icons';
import { useActionSheet, useConfirm } from '@/ui/modals';
import { useTheme } from '@/ui/theme';
import type { TweetProps } from './tweetProps';

type TweetOptionsProps = Pick<TweetProps, 'author' | 'onEdit' | 'onRemove'>;

/** The author's menu of a post; none where it would be empty. */
export function TweetOptions({ author, onEdit, onRemove }: TweetOptionsProps) {
  const theme = useTheme();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  const ownHandle = useProfile().data?.profile?.handle;
  const isOwn = (author.handle ?? ownHandle) === ownHandle;
  if (!isOwn || (!onEdit && !onRemove)) return null;

  const askToDelete = () =>
    showConfirm({
      title: 'Delete',
      text: 'Are you sure you want to delete this post?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: () => onRemove },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
  const open = () =>
    showActionSheet({
      title: 'Options',
      options: [
        onEdit && { text: 'Edit', iconName: 'Edit', onPress: () => onEdit },
        onRemove && { text: 'Delete', iconName: 'Trash', type: 'destructive', onPress: () => askToDelete },
      ],
    });
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('SessionScreen.options')}
      hitSlop={12}
      onPress={open}
    >
      <DotsThreeIcon size={20} weight="bold" color={theme.post.date} />
    </Touchable>
  );
}
