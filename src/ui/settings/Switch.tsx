import { Platform, Switch as PlatformSwitch, type SwitchProps } from 'react-native';
import { useTheme } from '../theme';

// Only the browser's switch has a colour of its own for the thumb that is on.
const browser = Platform.OS === 'web' ? { activeThumbColor: '#fff' } : undefined;

export function Switch(props: SwitchProps) {
  const { track } = useTheme().switch;
  return (
    <PlatformSwitch
      trackColor={{ true: track.enabled, false: track.disabled }}
      thumbColor="#fff"
      {...browser}
      {...props}
    />
  );
}
