import { Image as AnyImage, type ImageProps } from 'expo-image';

const silent = { accessibilityLabel: '' };

const getUri = (source: ImageProps['source']) =>
  typeof source === 'object' && source && 'uri' in source ? source.uri : undefined;

/**
 * A picture without a name has nothing to say. Of others browsers read out the file's name. In a row that is used
 * again, the last picture doesn't stay until the next one has come.
 */
export const Image = (props: ImageProps) => (
  <AnyImage {...silent} recyclingKey={getUri(props.source)} {...props} />
);
