import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme';

/** The lower edge of the coloured area, in a drawing of 1440 by 320. */
const edges = {
  home: 'V150C1260 90 1060 60 800 118S330 232 0 150',
  session: 'V118C1240 178 1010 214 720 166S250 74 0 142',
  profile: 'V96C1310 202 1130 246 950 176S640 26 430 92 140 250 0 178',
  tools: 'V168C1290 60 1130 34 950 112S620 268 410 196 130 52 0 112',
};

export type WaveType = keyof typeof edges;

interface SvgWaveProps {
  type: WaveType;
  /** By how far the wave reaches further down. */
  lowerWaveWith?: number;
  /** How far it goes on below what it stands in, however high that grows. */
  reachBelow?: number;
}

/** The coloured, wavy ground behind a screen's header. It takes no room and no touches. */
export function SvgWave({ type, lowerWaveWith = 0, reachBelow }: SvgWaveProps) {
  const { wave } = useTheme();
  const { width } = useWindowDimensions();
  const height = width / 4.5;
  // The two overlap by a point, or a hair of light would show between them.
  const minHeight = 1000 + 146 + lowerWaveWith + 1;
  const bottom = reachBelow && -reachBelow;
  return (
    <View style={[styles.ground, { width, minHeight, bottom, backgroundColor: wave }]}>
      <Svg width={width} height={height} viewBox="0 0 1440 320" style={[styles.band, { bottom: 1 - height }]}>
        <Path fill={wave} d={`M0 0H1440${edges[type]}Z`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: -1000, left: 0, pointerEvents: 'none' },
  band: { position: 'absolute', left: 0 },
});
