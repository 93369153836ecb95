import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { useHomeNavigation, useOpenInTab } from '@/navigation';
import { Button, type ButtonProps, hapticFail, hapticSuccess } from '@/ui/buttons';
import { FormLayout, type useImagePickerState } from '@/ui/forms';
import { KeyboardUtility, type KeyboardUtilityOption } from '@/ui/inputs';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { makeStyles } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { PhotoCarousel } from '@/views/post';

/**
 * The confirm of an event's form: it saves once, however often it is pressed, and leaves the form. `save` answers
 * what is wrong where it saved nothing. `openSession` is the session to go on to instead of back.
 */
export function useSaveEvent(save: () => string | undefined, openSession?: string): () => void {
  const navigation = useHomeNavigation();
  const openInTab = useOpenInTab();
  const isSaved = useRef(false);
  return () => {
    if (isSaved.current) return;
    const error = save();
    if (error) {
      hapticFail();
      return showToast({ type: 'error', message: error });
    }
    isSaved.current = true;
    hapticSuccess();
    if (!openSession) return navigation.goBack();
    openInTab('Live', { sessionId: openSession });
  };
}

type FieldName = KeyboardUtilityOption['type'];

/** Which optional fields a form shows, with the toggles that show and hide them. */
export function useShownFields<Name extends FieldName>(initial: Record<Name, boolean>) {
  const [shown, setShown] = useState(initial);
  const toggle = (type: Name): KeyboardUtilityOption => ({
    type,
    enabled: shown[type],
    onPress: () => setShown((last) => ({ ...last, [type]: !last[type] })),
  });
  return { shown, toggle };
}

interface EventScreenProps {
  name: string;
  title: string;
  /** Stays on top of the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

export function EventScreen({ name, title, footer, children }: EventScreenProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID={name}>
      <ScreenTitle>{title}</ScreenTitle>
      <KeyboardAvoidingScreenBody contentContainerStyle={styles.body}>{children}</KeyboardAvoidingScreenBody>
      {footer}
    </ScreenContainer>
  );
}

interface EventFormProps extends Omit<EventScreenProps, 'footer'> {
  withAvatar?: boolean;
  toggles?: readonly (KeyboardUtilityOption | false | undefined)[];
  pictures?: ReturnType<typeof useImagePickerState>;
  /** Free text, in which the bar finds cards in shorthand. */
  comment?: string;
  onComment?: (comment: string) => void;
  button: ButtonProps;
}

/** An event of a session: who tells it, what there is to tell, and the bar that adds more and sends it off. */
export function EventForm({
  withAvatar = true,
  toggles = [],
  pictures,
  comment,
  onComment,
  button,
  children,
  ...screen
}: EventFormProps) {
  const pictureToggles: KeyboardUtilityOption[] = pictures
    ? [
        { type: 'photo', onPress: pictures.openPicker },
        { type: 'camera', onPress: pictures.openCamera },
      ]
    : [];
  return (
    <EventScreen
      {...screen}
      footer={
        <KeyboardUtility
          options={[...toggles, ...pictureToggles]}
          inputText={comment}
          onCardsFormatted={onComment}
          button={{ loading: pictures?.loading, ...button }}
        />
      }
    >
      <FormLayout withAvatar={withAvatar}>{children}</FormLayout>
    </EventScreen>
  );
}

export const Pictures = ({ of: { uris, aspectRatios, removeUri, uploadLoading } }: PicturesProps) => (
  <PhotoCarousel uris={uris} aspectRatios={aspectRatios} onRemoveUri={removeUri} loading={uploadLoading} />
);
interface PicturesProps {
  of: ReturnType<typeof useImagePickerState>;
}

interface AmountFormProps extends Omit<EventScreenProps, 'footer'> {
  /** What the button does, with the amount. */
  action: string;
  onSave: () => void;
}

/** An event that is little more than an amount, which its button repeats. */
export function AmountForm({ action, onSave, children, ...screen }: AmountFormProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const { bottom } = usePaddedSafeAreaInsets();
  return (
    <EventScreen
      {...screen}
      footer={
        <AvoidKeyboard keyboardVerticalOffset={-bottom}>
          <View style={[styles.buttons, { marginBottom: bottom + 16 }]}>
            <Button text={action} onPress={onSave} />
            <Button type="cancel" text={t('Common.cancel')} onPress={navigation.goBack} />
          </View>
        </AvoidKeyboard>
      }
    >
      <FormLayout>{children}</FormLayout>
    </EventScreen>
  );
}

const useStyles = makeStyles(() => ({
  body: { paddingHorizontal: 16 },
  buttons: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
}));
