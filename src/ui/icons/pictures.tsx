import Svg, { Circle, G, Path } from 'react-native-svg';
import { useTheme } from '../theme';
import { ArrowLeftIcon, ArrowsClockwiseIcon, CaretLeftIcon, PencilSimpleIcon, XIcon } from './glyphs';
import type { Picture, PictureProps } from './types';

/** A sign of fixed size that follows the theme unless it is given a colour. */
function sign(Glyph: typeof XIcon, usual: number): Picture {
  return function Sign({ size = usual, color, style }) {
    const theme = useTheme();
    return <Glyph size={size} color={color ?? theme.general.textColor} style={style} />;
  };
}

export const BackIcon = sign(CaretLeftIcon, 26);
export const BackArrowIcon = sign(ArrowLeftIcon, 30);
export const CloseIcon = sign(XIcon, 24);
export const EditIcon = sign(PencilSimpleIcon, 24);
export const SwitchIcon = sign(ArrowsClockwiseIcon, 24);

export function AddIcon({ size = 24, color, style }: PictureProps) {
  const theme = useTheme();
  return (
    <Svg viewBox="0 0 24 24" width={size} height={size} style={style}>
      <Circle cx={12} cy={12} r={11} fill={color ?? theme.colors.purple} />
      <Path d="M12 7v10M7 12h10" stroke="#fff" strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}

const edge = Array.from({ length: 8 }, (_, i) => i * 45);

/** A cash game. */
export function CashIcon({ size = 34, style }: PictureProps) {
  return (
    <Svg viewBox="0 0 34 34" width={size} height={size} style={style}>
      <Circle cx={17} cy={17} r={15} fill="#6238EB" />
      <G fill="#fff">
        {edge.map((turn) => (
          <Path key={turn} d="M15 2.1h4v4.4h-4z" transform={`rotate(${turn} 17 17)`} />
        ))}
      </G>
      <Circle cx={17} cy={17} r={9} fill="#8b6cf3" stroke="#fff" strokeWidth={1.4} />
      <Path
        fill="#fff"
        d="M17 11.6c1.5 2.4 4.6 3.7 4.6 6a2.3 2.3 0 0 1-4 1.6c.1 1 .5 1.7 1.1 2.4h-3.4c.6-.7 1-1.4 1.1-2.4a2.3 2.3 0 0 1-4-1.6c0-2.3 3.1-3.6 4.6-6Z"
      />
    </Svg>
  );
}

/** A tournament. */
export function TourneyIcon({ size = 34, style }: PictureProps) {
  return (
    <Svg viewBox="0 0 34 34" width={size} height={size} style={style}>
      <Path
        d="M9 7H4.5v2.5A5.5 5.5 0 0 0 10 15M25 7h4.500v2.500A5.500 5.500 0 0 1 24 15"
        stroke="#e39a12"
        strokeWidth={2.4}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M15 20h4v6h-4z" fill="#e39a12" />
      <Path d="M8.500 3.500h17v9.500a8.500 8.500 0 0 1-17 0Z" fill="#fbbf24" />
      <Path d="M17 3.500h8.500v9.500A8.500 8.500 0 0 1 17 21.500Z" fill="#f5ab16" />
      <Path d="M10 27a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v3.500H10Z" fill="#7c4a1e" />
    </Svg>
  );
}
