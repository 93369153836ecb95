import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme';
import { MARK, MARK_WIDTH } from './mark';
import type { PictureProps } from './types';

/** The app's own sign. */
export function AppMark({ size = 24, color, style }: PictureProps) {
  const theme = useTheme();
  return (
    <Svg viewBox="0 0 100 100" width={size} height={size} style={style} fill="none">
      {MARK.map((line) => (
        <Path
          key={line.d}
          {...line}
          stroke={color ?? theme.purpleText}
          strokeWidth={MARK_WIDTH}
          strokeLinecap="round"
        />
      ))}
    </Svg>
  );
}
