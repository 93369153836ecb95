// biome-ignore lint/style/noRestrictedImports: this is what everybody else uses instead
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { say } from '@/i18n/phrases';
import { useTheme } from '../theme';

/** Something is on its way; screen readers say so. */
export function Spinner(props: ActivityIndicatorProps) {
  const { iconColor } = useTheme().general;
  return <ActivityIndicator accessibilityLabel={say('Loading')} color={iconColor} {...props} />;
}
