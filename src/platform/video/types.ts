import type { ImageProps } from 'expo-image';

/** What a picture view can draw. */
export type Thumbnail = NonNullable<ImageProps['source']>;
