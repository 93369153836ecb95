import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '../theme';

interface SwitchProps {
  value?: boolean;
  onValueChange?: (isOn: boolean) => void;
  disabled?: boolean;
  trackColor?: { true?: string; false?: string };
  thumbColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Takes what the platform's switch takes, and looks the same everywhere. */
export function Switch({ value = false, onValueChange, disabled, trackColor, ...props }: SwitchProps) {
  const { track } = useTheme().switch;
  const off = trackColor?.false ?? track.disabled;
  const on = trackColor?.true ?? track.enabled;
  const progress = useDerivedValue(() => withTiming(value ? 1 : 0, { duration: 160 }));
  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on]),
  }));
  const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * 20 }] }));
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={props.accessibilityLabel}
      aria-checked={value}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onValueChange?.(!value)}
      testID={props.testID}
      style={[disabled && styles.disabled, props.style]}
    >
      <Animated.View style={[styles.track, trackStyle]}>
        <Animated.View style={[styles.thumb, { backgroundColor: props.thumbColor ?? '#fff' }, thumbStyle]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  track: {
    width: 48,
    height: 28,
    padding: 2,
    borderRadius: 14,
    // A track that is off has nearly the colour of a light row.
    boxShadow: 'inset 0 0 0 1px rgba(0, 0, 0, 0.08)',
  },
  thumb: { width: 24, height: 24, borderRadius: 12, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)' },
});
