// biome-ignore lint/style/noRestrictedImports: this is what everybody else uses instead
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Reach } from './Reach';

export type TouchableProps = TouchableOpacityProps;

/** What can be pressed, also beside its edges as far as its `hitSlop` goes. */
export const Touchable = ({ children, ...props }: TouchableProps) => (
  <TouchableOpacity {...props}>
    {props.hitSlop && !props.disabled && <Reach by={props.hitSlop} />}
    {children}
  </TouchableOpacity>
);
