/*
 * Draws a switch from a track and a knob and animates both from one progress value, which runs
 * from 0 for off to 1 for on. The position belongs to the caller: a press reports the opposite of
 * `value`, and the knob moves once the new `value` comes back. A caller that ignores the report
 * therefore leaves the switch where it was.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { Touchable } from '../buttons';
import { useTheme } from '../theme';

interface SwitchProps {
  value?: boolean;
  onValueChange?: (isOn: boolean) => void;
  disabled?: boolean;
  /**
   * Either side may be given alone; the other then comes from the theme.
   */
  trackColor?: { true?: string; false?: string };
  /**
   * Colours the knob in both positions, and the ring while the switch is off.
   */
  thumbColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Takes what the platform's switch takes, and looks the same everywhere. */
export function Switch({ value = false, onValueChange, disabled, trackColor, ...props }: SwitchProps) {
  const { colors, switch: look } = useTheme();
  const off = trackColor?.false ?? look.track.disabled;
  const on = trackColor?.true ?? look.track.enabled;
  const thumb = props.thumbColor ?? '#fff';
  // Its track is as light as a light row and, on a dark one, as a switch that is on: knob and ring tell the state.
  const quiet = props.thumbColor ?? colors.tw.gray[500];
  // Starts anew when `value` changes, taking 160 ms to reach the other end.
  const progress = useDerivedValue(() => withTiming(value ? 1 : 0, { duration: 160 }));
  // When on, the ring takes the track's colour and so disappears into it.
  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on]),
    borderColor: interpolateColor(progress.get(), [0, 1], [quiet, on]),
  }));
  // The knob travels 20: the track's 48 less a border and a padding of 1 on each side and the
  // knob's own 24. Changing one of these sizes means changing the 20 too.
  const thumbStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [quiet, thumb]),
    transform: [{ translateX: progress.get() * 20 }],
  }));
  return (
    <Touchable
      activeOpacity={1}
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
        <Animated.View style={[styles.thumb, thumbStyle]} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  track: {
    width: 48,
    height: 28,
    padding: 1,
    borderRadius: 14,
    borderWidth: 1,
  },
  thumb: { width: 24, height: 24, borderRadius: 12, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)' },
});
