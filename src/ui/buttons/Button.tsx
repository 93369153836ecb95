import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type IconName, Icon as NamedIcon, type Picture, Spinner } from '../icons';
import { Text } from '../text';
import { type Theme, useTheme } from '../theme';
import { darken } from '../theme/darken';

export type ButtonType = keyof Theme['button'];

export interface ButtonProps {
  text?: string;
  /** Names a button that has only a picture. */
  accessibilityLabel?: string;
  type?: ButtonType;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner takes the place of pictures and label; presses still count. */
  loading?: boolean;
  small?: boolean;
  noFullWidth?: boolean;
  Icon?: Picture;
  iconName?: IconName;
  iconRight?: boolean;
  textAlign?: TextStyle['textAlign'];
  /** The label takes all the free width. */
  flexText?: boolean;
  showRedDot?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Button({ text, type = 'primary', onPress, disabled, loading, small, ...look }: ButtonProps) {
  const { Icon, iconName, iconRight, textAlign = 'center', flexText, noFullWidth } = look;
  const theme = useTheme();
  const colors = theme.button[type];
  const own = StyleSheet.flatten(look.style);
  const pressedBackground = own?.backgroundColor ?? darken(colors.background, 5);
  // Where the label doesn't make the width, a long one may come closer to the edges.
  const hasGivenWidth = !flexText && (!noFullWidth || own?.flex !== undefined);

  const iconColor = !iconRight ? colors.icon : type === 'primary' ? theme.colors.white : colors.text;
  const pictures = (
    <>
      {Icon && <Icon size={20} color={iconColor} />}
      {iconName && <NamedIcon name={iconName} size={20} color={iconColor} />}
    </>
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={look.accessibilityLabel ?? text}
      aria-busy={Boolean(loading)}
      disabled={disabled}
      onPress={onPress}
      testID={look.testID}
      style={({ pressed }) => [
        styles.button,
        !noFullWidth && styles.fullWidth,
        { backgroundColor: colors.background, opacity: disabled ? 0.5 : 1 },
        look.style,
        { height: undefined, minHeight: small ? 36 : 44 },
        pressed && { backgroundColor: pressedBackground },
      ]}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.content,
            !noFullWidth && styles.fullWidth,
            hasGivenWidth && styles.closer,
            pressed && styles.pressed,
          ]}
        >
          {look.showRedDot && (
            <View style={[styles.dot, { backgroundColor: theme.whatsnew.bubble.background }]} />
          )}
          {loading ? (
            <Spinner color={colors.text} />
          ) : (
            <>
              {!iconRight && pictures}
              {text !== undefined && (
                <Text
                  medium
                  withoutLineHeight
                  // Half a small phone holds "Einzahlung" and an icon, in letters of this size.
                  maxFontSizeMultiplier={1.45}
                  numberOfLines={small ? 1 : 2}
                  adjustsFontSizeToFit
                  style={[styles.label, { color: colors.text, textAlign }, flexText && styles.fill]}
                >
                  {text}
                </Text>
              )}
              {iconRight && pictures}
            </>
          )}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  fullWidth: { width: '100%' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    flexShrink: 1,
    paddingHorizontal: 16,
    // Around two lines.
    paddingVertical: 5,
  },
  closer: { paddingHorizontal: 8 },
  pressed: { opacity: 0.85 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { flexShrink: 1 },
  fill: { flex: 1 },
});
