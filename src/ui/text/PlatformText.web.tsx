import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

export const PlatformText = ({ adjustsFontSizeToFit, ...props }: TextProps) =>
  adjustsFontSizeToFit ? <FittingText {...props} /> : <Text {...props} />;

/** What phones do by themselves: a line that is too long for its place is written smaller. */
function FittingText({ minimumFontScale = 1, style, ...props }: TextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  const fit = () => {
    const line = text.current as unknown as HTMLElement;
    // Most lines fit and are only measured, so that a screen full of them is laid out once.
    if (line.style.getPropertyValue('--fit')) {
      line.style.removeProperty('--fit');
      line.style.removeProperty('--end');
    }
    // Letters don't shrink quite evenly, so the first guess may be short of the mark.
    for (let guess = 0, scale = 1; guess < 3; guess++) {
      const { clientWidth, scrollWidth } = line;
      if (scrollWidth <= clientWidth) return;
      scale *= (clientWidth - 1) / scrollWidth;
      line.style.setProperty('--fit', String(Math.max(minimumFontScale, scale)));
    }
    if (line.scrollWidth > line.clientWidth) line.style.setProperty('--end', 'ellipsis');
  };
  useLayoutEffect(fit);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const fitted = {
    fontSize: `calc(${fontSize}px * var(--fit, 1))`,
    // A part of a pixel too much can't be measured, and would cost the last letters.
    textOverflow: 'var(--end, clip)',
  } as unknown as TextStyle;
  return <Text {...props} ref={text} onLayout={fit} style={[style, fitted]} />;
}
