import { useEffect, useEffectEvent, useState } from 'react';
import type { PostInputType } from '@/api/operations';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { openUnsent } from '@/state/unsent';
import { hapticFail } from '@/ui/buttons';
import { FormattingOptions, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { type FirstTry, useCreatePost, useEditPost } from './usePosts';

interface UnsentPost extends PostInputType {
  firstTry?: FirstTry;
}

/** A post for everybody, which belongs to no session. */
export function CreatePublicPostScreen({ route }: ScreenProps<'CreatePublicPost'>) {
  const edited = route.params?.postToEdit;
  const place = edited ? `post ${edited.id}` : 'post';
  const [unsent] = useState(() => openUnsent<UnsentPost>(place));
  const begun = unsent.begun ?? edited;
  const { fields, bind } = useFields(() => ({ text: begun?.text ?? '' }));
  const comment = bind('text');
  const pictures = usePictures(begun);
  const createPost = useCreatePost(unsent.begun?.firstTry);
  const [editPost] = useEditPost();
  const [isSending, setSending] = useState(false);

  const content = { text: fields.text.trim(), ...pictures.data };
  const isEmpty = !content.text && content.imgUris.length === 0;
  const onChange = useEffectEvent(() => unsent.change(isEmpty ? undefined : content));
  const uris = String(content.imgUris);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what waits follows each change.
  useEffect(() => onChange(), [content.text, uris]);

  const send = useSaveOnce(
    async () => {
      setSending(true);
      const { keep, settle } = unsent.hold();
      try {
        track(edited ? 'EDIT_PUBLIC_POST' : 'CREATE_PUBLIC_POST');
        const sending = edited
          ? editPost({ variables: { input: { id: edited.id, ...content } } })
          : createPost.send(content);
        keep({ ...content, firstTry: createPost.tries.first });
        await sending;
        settle();
      } catch (error) {
        log.error('The post was not sent', error);
        settle({ ...content, firstTry: createPost.tries.first });
        return 'not sent';
      } finally {
        setSending(false);
      }
    },
    // The form stays as it is, to be sent again.
    { showError: hapticFail },
  );

  return (
    <PostForm
      name="CreatePublicPostScreen"
      title={t(edited ? 'CreatePostScreen.editTitle' : 'CreatePostScreen.title')}
      comment={comment}
      pictures={pictures}
      button={{
        text: t(edited ? 'CreatePostScreen.editPostButton' : 'CreatePostScreen.postButton'),
        disabled: isEmpty,
        loading: isSending,
        onPress: send,
      }}
    >
      <TextAreaInput
        autoFocus
        placeholder={t('CreatePostScreen.inputPlaceholder')}
        value={comment.value}
        onChangeText={comment.onChange}
      />
      <Pictures of={pictures} />
      <Text small color="general.textColorLight">
        {t('CreatePostScreen.publicDisclaimer')}
      </Text>
      <FormattingOptions />
    </PostForm>
  );
}
