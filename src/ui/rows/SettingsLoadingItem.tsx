/*
 * Draws a full-width box, at least as high as a settings row, with a small spinner in it; its
 * bottom line is left out unless a `borderSize` is given.
 */
import { View } from 'react-native';
import { Spinner } from '../icons';
import { useTheme } from '../theme';

/** Stands for rows that are on their way. */
export function SettingsLoadingItem({ borderSize = 0 }: { borderSize?: number }) {
  const { itemBorderColor } = useTheme().settings;
  return (
    <View
      style={{
        width: '100%',
        minHeight: 44,
        justifyContent: 'center',
        borderBottomWidth: borderSize,
        borderBottomColor: itemBorderColor,
      }}
    >
      <Spinner size={12} />
    </View>
  );
}
