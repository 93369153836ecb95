import { ActivityIndicator, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { useTheme } from '../theme';

/** Stands for rows that are on their way. */
export function SettingsLoadingItem({ borderSize = 0 }: { borderSize?: number }) {
  const { itemBorderColor } = useTheme().settings;
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={say('Loading')}
      style={{
        width: '100%',
        minHeight: 44,
        justifyContent: 'center',
        borderBottomWidth: borderSize,
        borderBottomColor: itemBorderColor,
      }}
    >
      <ActivityIndicator size={12} />
    </View>
  );
}
