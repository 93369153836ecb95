/*
 * Wraps the platform's text field in a themed row with an optional icon. The caller owns the text:
 * value comes in, and each change goes out through onValueChange.
 */
import { type KeyboardTypeOptions, TextInput as PlatformInput, View } from 'react-native';
import type { Picture } from '@/ui/icons';
import { makeStyles, useTheme } from '@/ui/theme';

interface Props {
  placeholder: string;
  value: string;
  onValueChange: (value: string) => void;
  autoFocus?: boolean;
  Icon?: Picture;
  type?: 'text' | 'password';
  keyboardType?: KeyboardTypeOptions;
  /** What a password manager is to offer. */
  autoComplete?: 'email' | 'current-password' | 'new-password';
  onSubmit?: () => void;
}

/**
 * What is taken out here is renamed or handled below; the rest goes to the platform field
 * unchanged. It is spread first, so the settings written after it win.
 */
export function TextInput({ Icon, type, onValueChange, onSubmit, ...props }: Props) {
  const styles = useStyles();
  // The colours are those of the calendar's search field, so a change there shows here too.
  const { search } = useTheme().calendar;
  return (
    <View style={styles.row}>
      {Icon && <Icon size={16} color="#bbb" />}
      <PlatformInput
        {...props}
        accessibilityLabel={props.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={search.input.placeholder}
        returnKeyType="done"
        secureTextEntry={type === 'password'}
        style={styles.input}
        onChangeText={onValueChange}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

/**
 * The input takes the width the icon leaves, and minWidth 0 lets it shrink. On the web,
 * outlineWidth 0 removes the browser's focus ring.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.calendar.search.input.background,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    fontFamily: theme.font.family.regular,
    fontSize: 16,
    color: theme.general.textColor,
    outlineWidth: 0,
  },
}));
