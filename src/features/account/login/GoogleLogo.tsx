/*
 * Four thick arcs, joined end to end, form the ring, and the last turns inward as a bar; size
 * scales the whole drawing.
 */
import Svg, { Path } from 'react-native-svg';

export const GoogleLogo = ({ size = 20 }: { size?: number }) => (
  <Svg viewBox="0 0 48 48" width={size} height={size} fill="none">
    <Path d="M36.7 11.3A18 18 0 0 0 8.4 15" stroke="#ea4335" strokeWidth={8} />
    <Path d="M8.4 15a18 18 0 0 0 0 18" stroke="#fbbc05" strokeWidth={8} />
    <Path d="M8.4 33a18 18 0 0 0 27.2 4.8" stroke="#34a853" strokeWidth={8} />
    <Path d="M35.6 37.8A18 18 0 0 0 42 24H24" stroke="#4285f4" strokeWidth={8} />
  </Svg>
);
