import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './types';

type Cut = 'light' | 'regular' | 'bold' | 'fill' | 'duotone';

type GlyphProps<Drawn extends Cut> = PictureProps &
  ('regular' extends Drawn ? { weight?: Drawn } : { weight: Drawn });

/** An icon of the family in the cuts that the app shows. A duotone one has its pale part first, after it a line end. */
export function glyph<Drawn extends Cut>(cuts: Record<Drawn, string>) {
  return ({ size = 24, color = '#000', style, weight }: GlyphProps<Drawn>) => {
    const [drawing = '', pale] = cuts[weight ?? ('regular' as Drawn)].split('\n').reverse();
    return (
      <Svg viewBox="0 0 256 256" width={size} height={size} style={style} fill={color}>
        {pale && <Path d={pale} opacity={0.2} />}
        <Path d={drawing} />
      </Svg>
    );
  };
}
