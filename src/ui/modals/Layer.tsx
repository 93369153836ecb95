import { View, type ViewProps } from 'react-native';

export interface LayerProps extends ViewProps {
  /** Lies under an open sheet: not there for screen readers, nor for keys. */
  isCovered: boolean;
  /** When it came up: the second tap of the double tap that opened it isn't meant for it. */
  openedAt?: number;
  /** Closes already: the focus doesn't go there any more. */
  isLeaving?: boolean;
}

export const Layer = ({
  isCovered,
  openedAt = Number.NEGATIVE_INFINITY,
  isLeaving: _,
  ...props
}: LayerProps) => (
  <View
    pointerEvents="box-none"
    // Android would else take the whole screen out of this view and put it back as it is covered.
    collapsable={false}
    {...props}
    aria-hidden={isCovered}
    onStartShouldSetResponderCapture={() => performance.now() - openedAt < 250}
  />
);
