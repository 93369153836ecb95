import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import type { Picture } from './types';

/** What the icon family lacks, drawn on its grid of 256 with its line of 16. */
function drawing(draw: (color: string) => ReactNode): Picture {
  return ({ size = 24, color = '#000', style }) => (
    <Svg viewBox="0 0 256 256" width={size} height={size} style={style} fill="none">
      {draw(color)}
    </Svg>
  );
}

const line = (stroke: string) =>
  ({ stroke, strokeWidth: 16, strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;

export const DiamondSuit = drawing((color) => (
  <Path
    fill={color}
    d="M118 24a13 13 0 0 1 20 0c17 33 42 65 70 94a14 14 0 0 1 0 20c-28 29-53 61-70 94a13 13 0 0 1-20 0c-17-33-42-65-70-94a14 14 0 0 1 0-20c28-29 53-61 70-94Z"
  />
));

export const ChipPlus = drawing((color) => (
  <G {...line(color)}>
    <Path d="M128 198A88 88 0 1 1 198 128" />
    <Circle cx={112} cy={112} r={40} />
    <Path d="M112 24v48M24 112h48M152 112h48M112 152v48M200 164v72M164 200h72" />
  </G>
));

export const TrophyPlus = drawing((color) => (
  <G {...line(color)}>
    <Path d="M56 40h112v60a56 56 0 0 1-112 0ZM56 60H24v12a36 36 0 0 0 36 36M168 60h32v12a36 36 0 0 1-36 36M112 156v56M80 212h64M204 160v72M168 196h72" />
  </G>
));

/** Each entry into a tournament is one bullet. */
export const BulletPair = drawing((color) => (
  <G {...line(color)}>
    <Path d="M44 216V112c0-34 12-58 32-76 20 18 32 42 32 76v104ZM148 216V112c0-34 12-58 32-76 20 18 32 42 32 76v104ZM44 176h64M148 176h64" />
  </G>
));

export const CalendarClock = drawing((color) => (
  <>
    <Path fill={color} opacity={0.2} d="M40 48h168a8 8 0 0 1 8 8v32H32V56a8 8 0 0 1 8-8Z" />
    <Circle cx={180} cy={180} r={48} fill={color} opacity={0.2} />
    <G {...line(color)}>
      <Path d="M112 208H40a8 8 0 0 1-8-8V56a8 8 0 0 1 8-8h168a8 8 0 0 1 8 8v52M32 88h184M80 24v32M168 24v32M180 156v24h22" />
      <Circle cx={180} cy={180} r={48} />
    </G>
  </>
));

export const PlaceFinder = drawing((color) => (
  <>
    <Circle cx={116} cy={116} r={84} fill={color} opacity={0.2} />
    <G {...line(color)}>
      <Circle cx={116} cy={116} r={84} />
      <Path d="m176 176 48 48M116 164c-22-20-34-38-34-54a34 34 0 0 1 68 0c0 16-12 34-34 54Z" />
    </G>
    <Circle cx={116} cy={110} r={12} fill={color} />
  </>
));
