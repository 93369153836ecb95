import { Text, type TextProps } from './Text';
import { useReadFirst } from './useReadFirst';

/** The name of a screen or a sheet: readers begin there. */
export const Heading = (props: TextProps) => (
  <Text accessibilityRole="header" {...props} ref={useReadFirst()} />
);
