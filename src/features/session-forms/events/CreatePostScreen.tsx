import { useEffect, useEffectEvent } from 'react';
import { createPostEvent, getBigBlind, isPostEvent } from '@/domain/session';
import { t } from '@/i18n';
import { afterTransition, type ScreenProps, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { addSessionEvent, updatePostEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { FormattingOptions, NumberCard, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput, useAddPicture } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { FieldCards, useTournamentField } from './tournamentField';
import { useWayOut } from './useWayOut';

/** What happened at the table, in words, figures and pictures. */
export function CreatePostScreen({ route }: ScreenProps<'CreatePost'>) {
  const { session, editPostId, text: sharedText, openCamera } = route.params;
  const dispatch = useAppDispatch();
  const edited = session.events?.filter(isPostEvent).find(({ id }) => id === editPostId);
  const isTournament = session.type === 'Tournament';

  const { fields, bind } = useFields(() => ({
    text: edited?.text ?? sharedText ?? '',
    chipStack: edited?.chipStack,
    bigBlind: edited?.bigBlind ?? (isTournament ? undefined : getBigBlind(session) || undefined),
  }));
  const comment = bind('text');
  const field = useTournamentField(session, edited);
  const pictures = usePictures(edited);
  useCameraOnOpening(openCamera, pictures.openCamera);

  const save = useSaveOnce(
    () => {
      const data = { ...fields, ...field.data, ...pictures.data };
      if (edited) {
        dispatch(updatePostEvent({ id: session.id, postEventId: edited.id, data }));
      } else {
        track('CREATE_SESSION_POST');
        dispatch(addSessionEvent(session.id, createPostEvent(data)));
      }
    },
    { close: useWayOut(route.params) },
  );
  const hasContent = Boolean(pictures.uris.length || Object.values(fields).some(Boolean));

  return (
    <PostForm
      name="CreatePostScreen"
      title={t('SessionScreen.newSessionUpdate')}
      comment={comment}
      pictures={pictures}
      toggles={field.toggles}
      button={{
        text: edited ? t('Common.save') : t('Social.post'),
        disabled: !hasContent,
        onPress: save,
      }}
    >
      <TextAreaInput
        autoFocus
        autoCorrect={false}
        placeholder={t('SessionScreen.whatHappened')}
        value={comment.value}
        onChangeText={comment.onChange}
      />
      <NumberCard optional label={t('SessionScreen.chipStack')} {...bind('chipStack')} />
      {isTournament && <NumberCard optional label={t('SessionScreen.bigBlind')} {...bind('bigBlind')} />}
      <FieldCards of={field} />
      <Pictures of={pictures} />
      {session.public && session.showOnProfile && (
        <Text small color="general.textColorLight">
          {t('SessionScreen.yourSessionIsPublicNotice')}
        </Text>
      )}
      <FormattingOptions />
    </PostForm>
  );
}

/** Once the form stands, as if the player had pressed the bar's camera. */
function useCameraOnOpening(isWanted: boolean | undefined, openCamera: () => void) {
  const navigation = useHomeNavigation();
  const addPicture = useAddPicture();
  const open = useEffectEvent(() => {
    navigation.setParams({ openCamera: undefined });
    afterTransition(() => addPicture(openCamera));
  });
  useEffect(() => {
    if (isWanted) open();
  }, [isWanted]);
}
