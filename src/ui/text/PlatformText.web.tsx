import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

export const PlatformText = ({ adjustsFontSizeToFit, ...props }: TextProps) =>
  adjustsFontSizeToFit ? <FittingText {...props} /> : <Text {...props} />;

/** What phones do by themselves: a line that is too long for its place is written smaller. */
function FittingText({ minimumFontScale = 0.5, style, ...props }: TextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  const fit = () => {
    const line = text.current as unknown as HTMLElement;
    let scale = 1;
    // Letters don't shrink quite evenly, so the first guess may be short of the mark.
    for (let guess = 0; guess < 3; guess++) {
      line.style.setProperty('--fit', String(Math.max(minimumFontScale, scale)));
      const { clientWidth, scrollWidth } = line;
      if (scrollWidth <= clientWidth) return;
      scale *= (clientWidth - 1) / scrollWidth;
    }
  };
  useLayoutEffect(fit);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const fitted = { fontSize: `calc(${fontSize}px * var(--fit))` } as unknown as TextStyle;
  return <Text {...props} ref={text} onLayout={fit} style={[style, fitted]} />;
}
