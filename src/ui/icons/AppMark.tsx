import Svg, { Rect } from 'react-native-svg';
import { useTheme } from '../theme';
import { MARK } from './mark';
import type { PictureProps } from './types';

/** The app's own sign. */
export function AppMark({ size = 24, color, style }: PictureProps) {
  const theme = useTheme();
  return (
    <Svg viewBox="0 0 100 100" width={size} height={size} style={style}>
      {MARK.map((chip) => (
        <Rect key={chip.y} {...chip} fill={color ?? theme.colors.purple} />
      ))}
    </Svg>
  );
}
