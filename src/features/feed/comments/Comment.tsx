/*
 * Draws one row of a thread: avatar, bubble with the text, reactions, and the actions below. The
 * rows come flat, each with its depth and the comment it answers, so nesting is shown by padding
 * alone and no row contains another. Likes and deletion are left to hooks that get the subject
 * together with the comment, while answering is handed up to the parent, which also tells the row
 * whether it is selected.
 */
import { View } from 'react-native';
import { useProfile } from '@/api/profile';
import { getShownName } from '@/domain/text';
import { formatDistanceShortAndFuzzy, now, toDate } from '@/domain/time';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { AvatarCircle } from '@/ui/avatar';
import { hapticSuccess, Touchable } from '@/ui/buttons';
import { DotsThreeIcon, WarningCircleIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { joinDiscord } from '@/ui/sections';
import { RichText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getReactionCounts, ReactionChips } from '@/views/post';
import { useOpenProfile } from '@/views/user';
import type { CommentRow } from './extendComments';
import { useCommentDelete } from './useCommentDelete';
import { getCommentTarget, useCommentLike } from './useCommentLike';
import type { CommentRecord, Subject } from './useComments';

interface CommentProps extends CommentRow<CommentRecord> {
  subject: Subject;
  /** It is being answered. */
  isSelected: boolean;
  onReplyPress: (comment: CommentRecord) => void;
  refresh: () => Promise<unknown>;
}

/** Answers further down stand no further in, so that they keep their width, and name whom they answer. */
const DEEPEST = 2;

/**
 * Used for the head of a row and for the line that names whom it answers, so a player is called
 * the same in both.
 */
export const getAuthor = ({ playerName, playerHandle }: CommentRecord): string =>
  getShownName(playerName, playerHandle);

/**
 * The indent is min(depth, 2) * 28: depth 1 stands at 28, depth 2 at 56, and depth 5 at 56 as
 * well. From depth 3 on a row is level with the one it answers, which is why only then the
 * answered author is named. Rows at depth 0 have the larger avatar.
 */
export function Comment({ comment, depth, answered, subject, ...props }: CommentProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const openProfile = useOpenProfile(comment.playerHandle);
  // Undefined while the profile is loading, so the counts must do without knowing whose likes are
  // the player's own.
  const selfUserId = useProfile().data?.profile.id;
  const { onLikeToggle, onLikePress } = useCommentLike(subject, comment);
  const counts = getReactionCounts({ likes: comment.likes, selfUserId });
  return (
    <View style={[styles.row, { paddingLeft: Math.min(depth, DEEPEST) * INDENT }]}>
      <AvatarCircle url={comment.playerAvatarUrl} size={depth ? 20 : 32} onPress={openProfile} />
      <View style={styles.body}>
        <View style={[styles.bubble, props.isSelected && styles.selected]}>
          <View style={styles.header}>
            <Text small bold numberOfLines={1} style={styles.shrink} onPress={openProfile}>
              {getAuthor(comment)}
            </Text>
            <Text mini color="commentScreen.comment.date">
              {formatDistanceShortAndFuzzy(toDate(comment.ts), now())}
            </Text>
            <Menu {...{ comment, subject }} refresh={props.refresh} />
          </View>
          {answered && depth > DEEPEST && (
            <Text mini numberOfLines={1} color="commentScreen.comment.date">
              ↳ {getAuthor(answered)}
            </Text>
          )}
          <RichText value={comment.text} enableMentions color="commentScreen.comment.text" />
        </View>
        {counts.length > 0 && (
          <ReactionChips
            counts={counts}
            onToggle={onLikeToggle}
            onOpenList={() => navigation.navigate('LikesScreen', getCommentTarget(subject, comment))}
          />
        )}
        <View style={styles.actions}>
          <Action text={t('Comment.like')} onPress={onLikePress} />
          <Action text={t('Comment.reply')} onPress={() => props.onReplyPress(comment)} />
        </View>
      </View>
    </View>
  );
}

function Menu({ comment, subject, refresh }: Pick<CommentProps, 'comment' | 'subject' | 'refresh'>) {
  const styles = useStyles();
  const theme = useTheme();
  // Until the profile is there the comparison is with undefined, so deleting isn't offered yet,
  // not even for the player's own comment.
  const isOwn = useProfile().data?.profile.id === comment.userId;
  const { showActionSheet } = useActionSheet();
  const { onDelete } = useCommentDelete(subject, comment, refresh);
  // The haptic comes with the press itself, but `joinDiscord` is returned and not called. The
  // delete option hands back its function in the same way, so running it is left to the caller of
  // `onPress`.
  const report = () => {
    hapticSuccess();
    return joinDiscord;
  };
  // For a comment by somebody else the delete entry is false and not missing, so the sheet gets a
  // list with a gap in it.
  const open = () =>
    showActionSheet({
      title: t('Social.comment'),
      options: [
        { text: t('Social.report'), type: 'secondary', IconComponent: WarningCircleIcon, onPress: report },
        isOwn && {
          text: t('Social.delete'),
          type: 'destructive',
          iconName: 'Trash',
          onPress: () => onDelete,
        },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  // The icon of 18 with 12 added on each side gives a touch area of 42, without making the head of
  // the bubble any higher.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('SessionScreen.options')}
      hitSlop={12}
      style={styles.menu}
      onPress={open}
    >
      <DotsThreeIcon size={18} weight="bold" color={theme.commentScreen.comment.option} />
    </Touchable>
  );
}

/**
 * The slop of 8 on each side fills the gap of 16 between two actions exactly. With more, their
 * touch areas would overlap.
 */
const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Text mini medium color="commentScreen.comment.option">
      {text}
    </Text>
  </Touchable>
);

/**
 * The small avatar of 20 and the gap of 8. The bubble at depth 1 thus starts at 28 + 28 = 56, just
 * where the avatar at depth 2 stands.
 */
const INDENT = 28;

/**
 * A long name shrinks to one cut line, so that date and menu keep their place, and the automatic
 * margin pushes the menu to the right edge. The actions are padded by 12 like the bubble, which
 * lines them up with its text.
 */
const useStyles = makeStyles(({ commentScreen: { comment } }) => ({
  row: { flexDirection: 'row', gap: 8, marginBottom: 12 },
  body: { flex: 1, gap: 6 },
  bubble: {
    gap: 2,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: comment.background,
  },
  selected: { backgroundColor: comment.backgroundSelected },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  menu: { marginLeft: 'auto' },
  actions: { flexDirection: 'row', gap: 16, paddingLeft: 12 },
}));
