import type { ComponentProps } from 'react';
import type { ButtonProps } from '@/ui/buttons';
import { FormLayout, FormScreen, useImagePickerState } from '@/ui/forms';
import { KeyboardUtility, type KeyboardUtilityOption } from '@/ui/inputs';
import { PhotoCarousel } from './PhotoCarousel';

interface PostFormProps extends Omit<ComponentProps<typeof FormScreen>, 'white' | 'bar'> {
  withAvatar?: boolean;
  toggles?: readonly (KeyboardUtilityOption | false | undefined)[];
  pictures?: ReturnType<typeof useImagePickerState>;
  /** Free text, in which the bar finds cards in shorthand. */
  comment?: { value: string; onChange: (comment: string) => void };
  button: ButtonProps;
}

/** A post, or an event of a session: who tells it, what there is to tell, and the bar that adds more and sends it off. */
export function PostForm({
  withAvatar = true,
  toggles = [],
  pictures,
  comment,
  button,
  children,
  ...screen
}: PostFormProps) {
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
          // A picture that is still on its way belongs to it.
          button={pictures?.loading ? { ...button, loading: true, onPress: undefined } : button}
        />
      }
    >
      <FormLayout withAvatar={withAvatar}>{children}</FormLayout>
    </FormScreen>
  );
}

/** The pictures of a post or an event, with what its record says of them. */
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
