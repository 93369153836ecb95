import { StatusBar, View } from 'react-native';
import { usePaddedSafeAreaInsets } from '../layout';
import { useTheme } from '../theme';

/** Fills the area under the system's status bar, whose signs are light on it. */
export function StatusBarPusher({ backgroundColor }: { backgroundColor?: string }) {
  const theme = useTheme();
  const { top } = usePaddedSafeAreaInsets();
  return (
    <View style={{ width: '100%', height: top, backgroundColor: backgroundColor ?? theme.statusBarPusher }}>
      <StatusBar barStyle="light-content" />
    </View>
  );
}
