import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { say } from '@/i18n/phrases';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

const SIZE = 140;
const WIDTH = 8;
const radius = (SIZE - WIDTH) / 2;
const length = 2 * Math.PI * radius;

/** How far something is, from 0 to 1. */
export function ProgressCircle({ progress }: { progress: number }) {
  const { colors, settings } = useTheme();
  const percentage = Math.ceil(progress * 100);
  const circle = { cx: SIZE / 2, cy: SIZE / 2, r: radius, strokeWidth: WIDTH, fill: 'none' };
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={say('Loading')}
      aria-valuenow={percentage}
      style={styles.box}
    >
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle {...circle} stroke={settings.itemBorderColor} />
        <Circle
          {...circle}
          stroke={colors.purple}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          strokeDashoffset={length * (1 - progress)}
        />
      </Svg>
      <Text XL bold>
        {percentage}%
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  // Begins at the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
