import type { ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import { PNG_ICONS } from './table';
import type { Picture } from './types';

interface IconProps {
  name: string;
  size?: number;
  color?: string;
  style?: ViewStyle & { width?: number; height?: number; tintColor?: string };
}

/** An icon of the table by its name; nothing for a name that the table lacks. */
export function Icon({ name, size = 12, color, style = {} }: IconProps) {
  const theme = useTheme();
  const Drawn: Picture | undefined = Object.hasOwn(PNG_ICONS, name)
    ? PNG_ICONS[name as keyof typeof PNG_ICONS]
    : undefined;
  const { width = size, height = size, tintColor = color ?? theme.general.textColor, ...rest } = style;
  return Drawn ? <Drawn size={Math.min(width, height)} color={tintColor} style={rest} /> : null;
}
