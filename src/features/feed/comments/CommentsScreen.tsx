import type { FlashListRef } from '@shopify/flash-list';
import { type ComponentRef, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { onePage } from '@/api/usePages';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useReturnFromBackgroundOrFocus } from '@/navigation';
import { openUnsent } from '@/state/unsent';
import { hapticSuccess } from '@/ui/buttons';
import { ChatCircleIcon } from '@/ui/icons';
import { useSoftInputModeResize } from '@/ui/inputs';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';
import { PagedList } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { ErrorState, ListState } from '@/views/user';
import { Comment } from './Comment';
import { CommentBar } from './CommentBar';
import { CommentedPost, CommentedUpdate, useCommentedPost } from './CommentedItem';
import { type CommentRow, extendComments, getCommentRows } from './extendComments';
import { type CommentRecord, getPlace, type Subject, type UnsentComment, useComments } from './useComments';
import { useRecordImpression } from './useRecordImpression';

/** What players say to a post, or to an event of a session. */
export function CommentsScreen({ navigation, route: { params } }: ScreenProps<'CommentsScreen'>) {
  const { postId, sessionId = '', targetId = '', showPost } = params;
  const subject: Subject = postId ? { postId } : { sessionId, targetId };
  const post = useCommentedPost(params);
  const { comments, loading, error, refresh } = useComments(subject);
  const rows = useMemo(() => getCommentRows(extendComments(comments)), [comments]);
  const [unsent] = useState(() => openUnsent<UnsentComment>(getPlace(subject)));
  const [answeredId, setAnsweredId] = useState(unsent.begun?.commentId);
  // It may be deleted while its answer is written, which then stands by itself.
  const answered = comments.find(({ id }) => id === answeredId);
  const list = useRef<FlashListRef<CommentRow<CommentRecord>>>(null);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const { bottom } = usePaddedSafeAreaInsets();

  useSoftInputModeResize();
  useRecordImpression(subject);
  useOnClose(navigation, params.onClose);
  useReturnFromBackgroundOrFocus(() => refresh().catch(() => undefined));
  const isBare = !showPost && !loading && !error && rows.length === 0;
  useEffect(() => {
    if (isBare) input.current?.focus();
  }, [isBare]);

  const reply = (comment: CommentRecord) => {
    setAnsweredId(comment.id);
    input.current?.focus();
  };
  const onSent = (sent?: CommentRecord) => {
    setAnsweredId((current) => (current === sent?.id ? undefined : current));
    setTimeout(() => {
      list.current?.scrollToEnd({ animated: true });
      hapticSuccess();
    }, 125);
  };
  return (
    <ScreenContainer wide withBackButton onClose={navigation.goBack} testID="CommentsScreen">
      <ScreenTitle>{t(postId ? 'Social.post' : 'Social.commentsTitle')}</ScreenTitle>
      {post === null ? (
        <ListState Icon={ChatCircleIcon} title={say('This post was deleted.')} />
      ) : (
        <AvoidKeyboard keyboardVerticalOffset={-bottom} style={styles.content}>
          <PagedList
            ref={list}
            pages={onePage({ results: rows, loading, error, refresh })}
            keyExtractor={({ comment }) => comment.id}
            renderItem={({ item }) => (
              <Comment
                {...item}
                subject={subject}
                isSelected={item.comment.id === answered?.id}
                onReplyPress={reply}
                refresh={refresh}
              />
            )}
            extraData={answered}
            contentContainerStyle={styles.list}
            ListHeaderComponent={
              showPost ? (
                <View style={styles.above}>
                  {postId ? post && <CommentedPost post={post} /> : <CommentedUpdate {...params} />}
                </View>
              ) : undefined
            }
            emptyState={<CommentEmptyState />}
            errorState={<ErrorState onRetry={refresh} />}
          />
          <CommentBar
            input={input}
            subject={subject}
            unsent={unsent}
            comments={loading || error ? undefined : comments}
            answered={answered}
            onReplyEnd={() => setAnsweredId(undefined)}
            refresh={refresh}
            onSent={onSent}
          />
        </AvoidKeyboard>
      )}
    </ScreenContainer>
  );
}

const CommentEmptyState = () => <ListState Icon={ChatCircleIcon} title={t('Social.commentsEmptyState')} />;

/** The screen's caller hears of it once the screen has gone, in whatever way. */
function useOnClose(navigation: ScreenProps<'CommentsScreen'>['navigation'], onClose?: () => void) {
  useEffect(
    () => onClose && navigation.addListener('beforeRemove', () => void setTimeout(onClose, 100)),
    [navigation, onClose],
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  list: { paddingHorizontal: 12 },
  above: { marginBottom: 16 },
});
