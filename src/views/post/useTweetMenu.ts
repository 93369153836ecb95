import { useApolloClient } from '@apollo/client/react';
import { HidePostFromDiscoverDocument, HideSessionUpdateFromDiscoverDocument } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { ADMIN_IDS } from '@/platform/settings';
import { ChartLineUpIcon, EyeSlashIcon, ProhibitIcon, WarningCircleIcon } from '@/ui/icons';
import { type ActionSheetOption, useConfirm } from '@/ui/modals';
import { joinDiscord } from '@/ui/sections';
import type { TweetProps } from './tweetProps';
import type { TweetRoot } from './tweetRoot';
import { useDeletePost } from './useDeletePost';

export type TweetMenuProps = Pick<TweetProps, 'root' | 'author' | 'onEdit' | 'onRemove'>;

/** What the viewer may do with a post beside answering it. */
export function useTweetMenu({ root, author, onEdit, onRemove }: TweetMenuProps) {
  const navigation = useHomeNavigation();
  const profile = useProfile().data?.profile;
  const askToDelete = useAskToDelete(root, onRemove);
  const askToHide = useAskToHide(root);
  const isPost = root.type === 'Post';
  const authorId = root.originalObject?.playerId;
  // The player's own records name no author.
  const isOwn =
    author.handle == null ||
    (profile !== undefined && (authorId === profile.id || author.handle === (profile.handle || undefined)));
  const isAdmin = profile !== undefined && ADMIN_IDS.includes(profile.id);

  // What an option answers runs once the sheet has gone.
  const options: (ActionSheetOption | false | undefined)[] = [
    !isOwn && {
      text: t('Common.report'),
      type: 'destructive',
      IconComponent: WarningCircleIcon,
      onPress: () => joinDiscord,
    },
    !isOwn && { text: t('Common.showLess'), IconComponent: EyeSlashIcon },
    isOwn && onEdit && { text: 'Edit', iconName: 'Edit', onPress: () => onEdit },
    isAdmin && {
      text: 'View analytics',
      IconComponent: ChartLineUpIcon,
      onPress: () =>
        navigation.navigate(
          'PostAnalytics',
          isPost ? { postId: root.id } : { sessionId: root.sessionId, targetId: root.targetId },
        ),
    },
    (onRemove || (isPost && (isOwn || isAdmin))) && {
      text: 'Delete',
      type: 'destructive',
      iconName: 'Trash',
      onPress: () => askToDelete,
    },
    isAdmin && {
      text: 'Hide from discover',
      type: 'destructive',
      IconComponent: ProhibitIcon,
      onPress: () => askToHide,
    },
  ];
  return options.filter((option): option is ActionSheetOption => Boolean(option));
}

function useAskToDelete(root: TweetRoot, onRemove?: () => void) {
  const { showConfirm } = useConfirm();
  const deletePost = useDeletePost();
  const remove = () => {
    if (root.type !== 'Post') return;
    track('DELETE_POST');
    deletePost(root.id).catch((error) => log.warn('A post could not be deleted', error));
  };
  return () =>
    showConfirm({
      title: 'Delete',
      text: 'Are you sure you want to delete this post?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: () => onRemove ?? remove() },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
}

function useAskToHide(root: TweetRoot) {
  const { showConfirm } = useConfirm();
  const client = useApolloClient();
  const hide = () => {
    const answer: Promise<unknown> =
      root.type === 'Post'
        ? client.mutate({
            mutation: HidePostFromDiscoverDocument,
            variables: { input: { postId: root.id } },
          })
        : client.mutate({
            mutation: HideSessionUpdateFromDiscoverDocument,
            variables: { input: { sessionId: root.sessionId, targetId: root.targetId } },
          });
    answer.catch((error) => log.warn('A post could not be hidden', error));
  };
  return () =>
    showConfirm({
      title: 'Hide from discover',
      text: 'Are you sure you want to hide this post from discover?',
      buttons: [
        { text: 'Hide', type: 'destructive', onPress: hide },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
}
