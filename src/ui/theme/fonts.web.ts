import { fixedTheme } from './themes';

const { light, regular, medium, bold } = fixedTheme.font.family;

/** Packed, and without what no text of the app is written in. */
export const fonts = {
  [light]: require('../../../assets/fonts/Inter_300Light.woff2'),
  [regular]: require('../../../assets/fonts/Inter_400Regular.woff2'),
  [medium]: require('../../../assets/fonts/Inter_500Medium.woff2'),
  [bold]: require('../../../assets/fonts/Inter_700Bold.woff2'),
};
