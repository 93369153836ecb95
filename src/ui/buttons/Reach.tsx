import type { TouchableOpacityProps } from 'react-native';

export interface ReachProps {
  by: NonNullable<TouchableOpacityProps['hitSlop']>;
}

/** Stands in whatever has a `hitSlop`. Phones need no more than that. */
export const Reach = (_: ReachProps) => null;
