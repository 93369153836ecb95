import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { TextInput, View } from 'react-native';
import { useAddCommentMutation, useAddPostCommentMutation } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { getUnsent, holdUnsent, setUnsent } from '@/state/unsent';
import { AvatarCircle } from '@/ui/avatar';
import { Button, Touchable, useBusy } from '@/ui/buttons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useSignedIn } from '@/views/post';
import { getAuthor } from './Comment';
import { type CommentRecord, getPlace, type Subject, type UnsentComment } from './useComments';

interface CommentBarProps {
  input: RefObject<ComponentRef<typeof TextInput> | null>;
  subject: Subject;
  comments: readonly CommentRecord[];
  /** The comment that is being answered. */
  answered?: CommentRecord;
  onReplyEnd: () => void;
  refresh: () => Promise<readonly CommentRecord[]>;
  onSent: (answered?: CommentRecord) => void;
}

/** Where a comment is written. */
export function CommentBar({ input, subject, answered, onReplyEnd, ...props }: CommentBarProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = usePaddedSafeAreaInsets();
  const profile = useProfile().data?.profile;
  const place = getPlace(subject);
  const [text, setText] = useState(() => getUnsent<UnsentComment>(place)?.text ?? '');
  const isEmpty = !text.trim();
  useEffect(() => {
    if (isEmpty) setUnsent(place);
  }, [isEmpty, place]);
  const send = useSend({ subject, answered, ...props });
  const signedIn = useSignedIn();
  const { isBusy: isSending, oneAtATime } = useBusy();

  const press = oneAtATime(async () => {
    const hasArrived = await send(text);
    if (!hasArrived) return;
    // What was typed meanwhile stays.
    setText((current) => (current.startsWith(text) ? current.slice(text.length).trimStart() : current));
    props.onSent(answered);
  });
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 8 }]}>
      {answered && (
        <View style={styles.row}>
          <Text small numberOfLines={1} style={styles.fill}>
            {t('Comment.replyingTo')} <Text medium>{getAuthor(answered)}</Text>
          </Text>
          <Touchable accessibilityRole="button" hitSlop={8} onPress={onReplyEnd}>
            <Text small medium color="purpleText">
              {t('Common.cancel')}
            </Text>
          </Touchable>
        </View>
      )}
      <View style={styles.row}>
        <AvatarCircle url={profile?.avatarUrl} size={32} />
        <TextInput
          ref={input}
          multiline
          accessibilityLabel={t('Social.writeAComment')}
          placeholder={t('Social.writeAComment')}
          placeholderTextColor={theme.commentScreen.input.placeholder}
          value={text}
          onChangeText={setText}
          style={styles.input}
        />
        <Button
          small
          noFullWidth
          text={t('Social.comment')}
          disabled={isEmpty}
          loading={isSending}
          style={styles.send}
          onPress={signedIn(press)}
        />
      </View>
    </View>
  );
}

type Sending = Pick<CommentBarProps, 'subject' | 'answered' | 'comments' | 'refresh'>;

/** For a function that sends a comment and answers whether it has arrived. */
function useSend({ subject, answered, comments, refresh }: Sending) {
  const userId = useProfile().data?.profile.id;
  const [addComment] = useAddCommentMutation();
  const [addPostComment] = useAddPostCommentMutation();
  const commentId = answered?.id ?? null;
  const place = getPlace(subject);

  const add = (text: string): Promise<unknown> =>
    'postId' in subject
      ? addPostComment({ variables: { input: { ...subject, commentId, text } } })
      : addComment({ variables: { input: { ...subject, commentId, text } } });

  return async (text: string): Promise<boolean> => {
    track('ADD_COMMENT');
    const last = getUnsent<UnsentComment>(place);
    const before = last?.text === text && last.commentId === commentId ? last.known : undefined;
    const known = before ?? comments.map(({ id }) => id);
    const isSent = (each: CommentRecord) =>
      !known.includes(each.id) &&
      each.userId === userId &&
      each.text === text &&
      each.commentId === commentId;
    // Where only the answer was lost, another press would send it twice.
    const hasArrived = () =>
      refresh().then(
        (list) => list.some(isSent),
        () => false,
      );
    const keep = holdUnsent(place);
    const settle = (isThere: boolean) => {
      keep(isThere ? undefined : ({ text, commentId, known } satisfies UnsentComment));
      return isThere;
    };
    if (before && (await hasArrived())) return settle(true);
    try {
      await add(text);
      await refresh().catch(() => undefined);
      return settle(true);
    } catch (error) {
      log.warn('A comment could not be sent', error);
      return settle(await hasArrived());
    }
  };
}

const useStyles = makeStyles(({ commentScreen: { bottomFloater, input }, font }) => ({
  bar: {
    gap: 8,
    paddingTop: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: bottomFloater.border,
    backgroundColor: bottomFloater.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  // The field keeps its width while a spinner takes the label's place.
  send: { minWidth: 102 },
  input: {
    flex: 1,
    minHeight: 36,
    maxHeight: 120,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: input.border,
    backgroundColor: input.background,
    fontFamily: font.family.regular,
    fontSize: font.size.regular.fontSize,
    color: input.text,
    outlineWidth: 0,
    // As high as its text. Browsers need to be told.
    ...{ fieldSizing: 'content' },
  },
}));
