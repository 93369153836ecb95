import type { ComponentRef, Ref } from 'react';
import { PixelRatio, type TextProps as PlatformTextProps, StyleSheet, type TextStyle } from 'react-native';
import { type ColorPath, colorAt, colors, fixedTheme, type Theme, useTheme } from '../theme';
import { PlatformText } from './PlatformText';

type Face = keyof Theme['font']['family'];
type Size = keyof Theme['font']['size'];
type PaletteName = Exclude<keyof typeof colors, 'tw'>;
type Flags = { [Flag in Face | Size | PaletteName | 'withoutLineHeight' | 'underline' | 'strike']?: boolean };

export interface TextProps extends PlatformTextProps, Flags {
  ref?: Ref<ComponentRef<typeof PlatformText>>;
  /** The way to a colour of the theme. Without it a palette flag decides, then the sign of `moneyValue`. */
  color?: ColorPath;
  moneyValue?: number | null;
}

const firstSet = <Name extends string>(table: Record<Name, unknown>, props: Flags) =>
  (Object.keys(table) as Name[]).find((name) => props[name as keyof Flags]);

export const getFontFamily = (theme: Theme, props: Flags): string =>
  theme.font.family[firstSet(theme.font.family, props) ?? 'regular'];

export const getFontSizeAndLineHeight = (theme: Theme, props: Flags) =>
  theme.font.size[firstSet(theme.font.size, props) ?? 'regular'];

export const getColor = (theme: Theme, props: { color?: ColorPath }): string =>
  (props.color && colorAt(theme, props.color)) || theme.general.textColor;

export const fontFamilyFromProps = ({ theme, ...props }: Flags & { theme: Theme }) => ({
  fontFamily: getFontFamily(theme, props),
});

export function fontSizeFromProps({ theme, ...props }: Flags & { theme: Theme }): TextStyle {
  const { fontSize, lineHeight } = getFontSizeAndLineHeight(theme, props);
  return props.withoutLineHeight ? { fontSize } : { fontSize, lineHeight };
}

function chooseColor(theme: Theme, props: TextProps): string {
  if (props.color) return getColor(theme, props);
  const flag = Object.keys(props).find((name) => name in paletteFlags && props[name as PaletteName]);
  if (flag) return colors[flag as PaletteName];
  if (!props.moneyValue && !Number.isNaN(props.moneyValue)) return theme.general.textColor;
  return Number(props.moneyValue) > 0 ? theme.money.positive : theme.money.negative;
}

const { tw: _shades, ...paletteFlags } = colors;
const ownProps = new Set([
  ...Object.keys(paletteFlags),
  ...Object.keys(fixedTheme.font.family),
  ...Object.keys(fixedTheme.font.size),
  ...['withoutLineHeight', 'underline', 'strike', 'color', 'moneyValue'],
]);

const keepProps = (props: TextProps, own: boolean): TextProps =>
  Object.fromEntries(Object.entries(props).filter(([name]) => ownProps.has(name) === own));

/** What a run within a text must repeat to look like it. */
export const withoutPlatformProps = (props: TextProps) => keepProps(props, true);

const isLarge = (theme: Theme, props: TextProps) =>
  (StyleSheet.flatten(props.style)?.fontSize ?? getFontSizeAndLineHeight(theme, props).fontSize) >= 20;

/** Enough for what `lines` hold in letters of the usual size; where words wrap, some room is lost. */
const getLines = (lines: number) => Math.ceil(lines * PixelRatio.getFontScale() + 0.5);

/** Every word that the app draws. */
export function Text(props: TextProps) {
  const theme = useTheme();
  const color = chooseColor(theme, props);
  const line = props.underline ? 'underline' : props.strike ? 'line-through' : undefined;
  const isHeading = isLarge(theme, props);
  // An amount stays whole. Smaller letters would be hard to read: labels end in "…" instead.
  const isAmount = props.adjustsFontSizeToFit && isHeading;
  const { numberOfLines, allowFontScaling = true, maxFontSizeMultiplier = 2 } = props;
  const grows = allowFontScaling && Number(maxFontSizeMultiplier) > 1.4 && PixelRatio.getFontScale() > 1;
  return (
    <PlatformText
      // What is large already would leave no room for the rest.
      maxFontSizeMultiplier={isHeading ? 1.5 : 2.5}
      minimumFontScale={isAmount ? 0.5 : 0.85}
      {...keepProps(props, false)}
      {...(numberOfLines &&
        grows &&
        !isAmount && { numberOfLines: getLines(numberOfLines), adjustsFontSizeToFit: false })}
      style={[
        // The face carries the weight; a weight beside it would make Android thicken it once more.
        { fontWeight: 'normal', includeFontPadding: false, color },
        fontFamilyFromProps({ ...props, theme }),
        fontSizeFromProps({ ...props, theme }),
        line && { textDecorationLine: line, textDecorationColor: color },
        props.style,
      ]}
    />
  );
}
