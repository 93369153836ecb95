// biome-ignore lint/style/noRestrictedImports: this is what everybody else uses instead
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { say } from '@/i18n/phrases';

/** Something is on its way; screen readers say so. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel={say('Loading')} {...props} />
);
