import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme';

/** A stack that went over: what the player sees when the app did. */
export function FallingChips({ size = 200 }: { size?: number }) {
  const { colors, name } = useTheme();
  const ground = name === 'dark' ? '#ffffff14' : '#0000000f';
  return (
    <Svg viewBox="0 0 200 150" width={size} height={size * 0.75} fill="none">
      <Ellipse cx={100} cy={134} rx={86} ry={9} fill={ground} />
      <Chip x={62} y={126} color={colors.purple} />
      <Chip x={64} y={110} color="#e5484d" />
      <Chip x={61} y={94} color={colors.purple} />
      <Chip x={70} y={78} turn={7} color="#f5b942" />
      <Chip x={88} y={58} turn={21} color={colors.purple} />
      <Chip x={119} y={40} turn={44} color="#e5484d" />
      <Chip x={155} y={66} turn={78} color="#f5b942" />
      <Chip x={152} y={125} turn={-4} color={colors.purple} />
      <Path
        d="M84 30q14-13 32-13M134 16q17 3 27 16"
        stroke={name === 'dark' ? '#ffffff55' : '#00000033'}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  );
}

/** From the side, with the stripes of its edge. */
const Chip = ({ x, y, turn = 0, color }: { x: number; y: number; turn?: number; color: string }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn})`}>
    <Rect x={-34} y={-7} width={68} height={14} rx={4} fill={color} />
    <Path d="M-20-7v14M0-7v14M20-7v14" stroke="#fff" strokeWidth={7} strokeOpacity={0.85} />
  </G>
);
