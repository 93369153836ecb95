import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { fixedTheme } from './themes';

const { light, regular, medium, bold } = fixedTheme.font.family;

/** What must be loaded before the first text is drawn. */
export const fonts = {
  [light]: Inter_300Light,
  [regular]: Inter_400Regular,
  [medium]: Inter_500Medium,
  [bold]: Inter_700Bold,
};
