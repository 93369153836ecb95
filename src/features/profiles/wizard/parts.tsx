import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { afterTransition } from '@/navigation';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

export function ProgressBar({ label, percent }: { label: string; percent: number }) {
  const styles = useStyles();
  const width = useSharedValue(percent);
  useEffect(() => width.set(withTiming(percent, { duration: 750 })), [width, percent]);
  const fill = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <View role="progressbar" accessibilityLabel={label} aria-valuenow={percent} style={styles.bar}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

/** What it holds comes in from so many units to the right. */
export function Slide({ from, children }: { from: number; children: ReactNode }) {
  const styles = useStyles();
  const offset = useSharedValue(from);
  useEffect(() => offset.set(withTiming(0, { duration: 300 })), [offset]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return <Animated.View style={[styles.whole, place]}>{children}</Animated.View>;
}

interface FieldProps extends Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'multiline'> {
  label: string;
  autoCapitalize: TextInputProps['autoCapitalize'];
}

export function Field({ label, multiline, ...props }: FieldProps) {
  const styles = useStyles();
  const { placeholder } = useTheme().calendar.search.input;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // Browsers would pull a field into view that is still on its way there.
  useEffect(() => afterTransition(() => input.current?.focus()), []);
  return (
    <View style={styles.field}>
      <Text medium>{label}</Text>
      <TextInput
        {...props}
        ref={input}
        accessibilityLabel={label}
        autoCorrect={false}
        multiline={multiline}
        returnKeyType={multiline ? undefined : 'done'}
        textAlignVertical={multiline ? 'top' : undefined}
        placeholderTextColor={placeholder}
        style={[styles.input, multiline && styles.area]}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: {
    alignSelf: 'stretch',
    height: 4,
    marginHorizontal: 20,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: theme.calendar.search.input.background,
  },
  fill: { height: 4, borderRadius: 2, backgroundColor: theme.purpleText },
  whole: { flex: 1 },
  field: { alignSelf: 'stretch', gap: 8 },
  input: {
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 12,
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.regular.fontSize,
    color: theme.general.textColor,
    backgroundColor: theme.calendar.search.input.background,
    outlineWidth: 0,
  },
  area: { minHeight: 128, paddingVertical: 14 },
}));
