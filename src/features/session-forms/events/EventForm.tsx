import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation, useOpenInTab } from '@/navigation';
import { Button, type ButtonProps } from '@/ui/buttons';
import { FormLayout, FormScreen, useImagePickerState } from '@/ui/forms';
import { KeyboardUtility, type KeyboardUtilityOption } from '@/ui/inputs';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';
import { PhotoCarousel } from '@/views/post';

interface WayHere {
  session: Session;
  navigateToSessionOnComplete?: boolean;
}

/** Where an event's form leads when it has saved: on to its session if the way here asks for it, else back. */
export function useWayOut({ session, navigateToSessionOnComplete }: WayHere) {
  const openInTab = useOpenInTab();
  return navigateToSessionOnComplete ? () => openInTab('Live', { sessionId: session.id }) : undefined;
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

type FormProps = Omit<ComponentProps<typeof FormScreen>, 'white' | 'bar'>;

interface EventFormProps extends FormProps {
  withAvatar?: boolean;
  toggles?: readonly (KeyboardUtilityOption | false | undefined)[];
  pictures?: ReturnType<typeof useImagePickerState>;
  /** Free text, in which the bar finds cards in shorthand. */
  comment?: { value: string; onChange: (comment: string) => void };
  button: ButtonProps;
}

/** An event of a session: who tells it, what there is to tell, and the bar that adds more and sends it off. */
export function EventForm({
  withAvatar = true,
  toggles = [],
  pictures,
  comment,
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
    <FormScreen
      white
      {...screen}
      bar={
        <KeyboardUtility
          options={[...toggles, ...pictureToggles]}
          inputText={comment?.value}
          onCardsFormatted={comment?.onChange}
          button={{ loading: pictures?.loading, ...button }}
        />
      }
    >
      <FormLayout withAvatar={withAvatar}>{children}</FormLayout>
    </FormScreen>
  );
}

/** The pictures of an event, with what its record says of them. */
export function usePictures(edited?: { imgUris?: string[]; imgAspectRatios?: number[] }) {
  const pictures = useImagePickerState(edited?.imgUris, edited?.imgAspectRatios);
  return { ...pictures, data: { imgUris: pictures.uris, imgAspectRatios: pictures.aspectRatios } };
}

export const Pictures = ({ of: { uris, aspectRatios, removeUri, uploadLoading } }: PicturesProps) => (
  <PhotoCarousel uris={uris} aspectRatios={aspectRatios} onRemoveUri={removeUri} loading={uploadLoading} />
);
interface PicturesProps {
  of: ReturnType<typeof useImagePickerState>;
}

interface AmountFormProps extends FormProps {
  /** What the button does, with the amount. */
  action: string;
  onSave: () => void;
}

/** An event that is little more than an amount, which its button repeats. */
export function AmountForm({ action, onSave, children, ...screen }: AmountFormProps) {
  const navigation = useHomeNavigation();
  const { bottom } = usePaddedSafeAreaInsets();
  return (
    <FormScreen
      white
      {...screen}
      bar={
        <AvoidKeyboard keyboardVerticalOffset={-bottom}>
          <View style={[styles.buttons, { marginBottom: bottom + 16 }]}>
            <Button text={action} onPress={onSave} />
            <Button type="cancel" text={t('Common.cancel')} onPress={navigation.goBack} />
          </View>
        </AvoidKeyboard>
      }
    >
      <FormLayout>{children}</FormLayout>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 8, paddingHorizontal: 16, paddingTop: 8 } });
