import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { TextInput, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { log } from '@/platform/log';
import type { Unsent } from '@/state/unsent';
import { AvatarCircle } from '@/ui/avatar';
import { Button, Touchable, useBusy } from '@/ui/buttons';
import { hasLargeText } from '@/ui/device';
import { useHoldLinks } from '@/ui/forms';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useSignedIn } from '@/views/post';
import { getAuthor } from './Comment';
import type { CommentRecord, Subject, UnsentComment } from './useComments';
import { useSendComment } from './useSendComment';

interface CommentBarProps {
  input: RefObject<ComponentRef<typeof TextInput> | null>;
  subject: Subject;
  /** What was written before and couldn't be sent. */
  unsent: Unsent<UnsentComment>;
  /** Unless they are still on their way. */
  comments?: readonly CommentRecord[];
  /** The comment that is being answered. */
  answered?: CommentRecord;
  onReplyEnd: () => void;
  refresh: () => Promise<unknown>;
  onSent: (answered?: CommentRecord) => void;
}

/** Where a comment is written. */
export function CommentBar({ input, subject, unsent, answered, onReplyEnd, ...props }: CommentBarProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = usePaddedSafeAreaInsets();
  const profile = useProfile().data?.profile;
  const [text, setText] = useState(unsent.begun?.text ?? '');
  const isEmpty = !text.trim();
  useEffect(() => unsent.change(isEmpty ? undefined : { text }), [isEmpty, text, unsent]);
  const send = useSendComment(subject);
  const signedIn = useSignedIn();
  const { isBusy: isSending, oneAtATime } = useBusy();
  // What is on its way, or failed, stands there again.
  useHoldLinks(!isEmpty && !isSending && !unsent.getOwn());

  const press = oneAtATime(async () => {
    try {
      await send({ text, commentId: answered?.id ?? null }, unsent, props.comments);
    } catch (error) {
      return log.warn('A comment could not be sent', error);
    }
    await props.refresh().catch(() => undefined);
    // What was typed meanwhile stays.
    setText((current) => (current.startsWith(text) ? current.slice(text.length).trimStart() : current));
    props.onSent(answered);
  });
  const isLarge = hasLargeText();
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
      <View style={[styles.row, isLarge && styles.wrapping]}>
        <AvatarCircle url={profile?.avatarUrl} size={32} />
        <TextInput
          ref={input}
          multiline
          accessibilityLabel={t('Social.writeAComment')}
          placeholder={t('Social.writeAComment')}
          placeholderTextColor={theme.commentScreen.input.placeholder}
          value={text}
          onChangeText={setText}
          style={[styles.input, isLarge && styles.wide]}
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
  // Beside the button a field in large letters would hold a word a line.
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  wide: { minWidth: '75%' },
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
