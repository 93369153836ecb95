import { useState } from 'react';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { hapticFail } from '@/ui/buttons';
import { FormattingOptions, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { useCreatePost, useEditPost } from './usePosts';

/** A post for everybody, which belongs to no session. */
export function CreatePublicPostScreen({ route }: ScreenProps<'CreatePublicPost'>) {
  const edited = route.params?.postToEdit;
  const { fields, bind } = useFields(() => ({ text: edited?.text ?? '' }));
  const comment = bind('text');
  const pictures = usePictures(edited);
  const createPost = useCreatePost();
  const [editPost] = useEditPost();
  const [isSending, setSending] = useState(false);

  const content = { text: fields.text.trim(), ...pictures.data };
  const isEmpty = !content.text && content.imgUris.length === 0;

  const send = useSaveOnce(
    async () => {
      setSending(true);
      try {
        track(edited ? 'EDIT_PUBLIC_POST' : 'CREATE_PUBLIC_POST');
        if (edited) await editPost({ variables: { input: { id: edited.id, ...content } } });
        else await createPost(content);
      } catch (error) {
        log.error('The post was not sent', error);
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
        loading: isSending || pictures.loading,
        // A picture on its way belongs to the post.
        onPress: pictures.loading ? undefined : send,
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
