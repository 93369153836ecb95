import { StatusBar, View } from 'react-native';
import { usePaddedSafeAreaInsets } from '../layout';
import { useTheme } from '../theme';

interface StatusBarPusherProps {
  backgroundColor?: string;
  /** The system's signs are dark on it. */
  isLight?: boolean;
}

/** Fills the area under the system's status bar. */
export function StatusBarPusher({ backgroundColor, isLight }: StatusBarPusherProps) {
  const theme = useTheme();
  const { top } = usePaddedSafeAreaInsets();
  return (
    <View style={{ width: '100%', height: top, backgroundColor: backgroundColor ?? theme.statusBarPusher }}>
      <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />
    </View>
  );
}
