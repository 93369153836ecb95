import { Image as AnyImage, type ImageProps } from 'expo-image';

const silent = { accessibilityLabel: '' };

/** A picture without a name has nothing to say. Of others browsers read out the file's name. */
export const Image = (props: ImageProps) => <AnyImage {...silent} {...props} />;
