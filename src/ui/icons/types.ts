import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PictureProps {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A drawing of one colour that a button, a row or a section title can carry. */
export type Picture = ComponentType<PictureProps>;
