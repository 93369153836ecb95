// biome-ignore lint/style/noRestrictedImports: this is what everybody else uses instead
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { longPress } from './longPress';
import { Reach } from './Reach';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'onLongPress'> {
  onLongPress?: () => void;
  /** What a long press does, for screen readers. */
  longPressLabel?: string;
}

/** What can be pressed, also beside its edges as far as its `hitSlop` goes. */
export const Touchable = ({ children, onLongPress, longPressLabel, ...props }: TouchableProps) => (
  <TouchableOpacity {...props} {...longPress(onLongPress, longPressLabel)}>
    {props.hitSlop && !props.disabled && <Reach by={props.hitSlop} />}
    {children}
  </TouchableOpacity>
);
