import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { useFonts } from 'expo-font';
import { Provider } from 'react-redux';
import { HomeScreen } from '@/features/home/HomeScreen';
import { store } from '@/state/store';
import { getThemeByName, ThemeContext, useThemeName } from '@/ui/theme';

export function App() {
  const [ready, failed] = useFonts({ 'Inter-Regular': Inter_400Regular, 'Inter-Medium': Inter_500Medium });
  if (!ready && !failed) return null;
  return (
    <Provider store={store}>
      <Application />
    </Provider>
  );
}

function Application() {
  return (
    <ThemeContext value={getThemeByName(useThemeName())}>
      <HomeScreen />
    </ThemeContext>
  );
}
