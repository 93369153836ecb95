import { TextInput, type TextInputProps } from 'react-native';
import { makeStyles, useTheme } from '../theme';

type TextAreaInputProps = Pick<
  TextInputProps,
  'value' | 'autoCorrect' | 'autoFocus' | 'onChangeText' | 'placeholder' | 'style'
>;

/** A box for a few sentences. */
export function TextAreaInput({ placeholder = 'Comment', style, ...props }: TextAreaInputProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <TextInput
      accessibilityLabel={placeholder}
      multiline
      autoCapitalize="sentences"
      textAlignVertical="top"
      placeholder={placeholder}
      placeholderTextColor={theme.input.placeholder}
      {...props}
      style={[styles.box, style]}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    alignSelf: 'stretch',
    minHeight: 128,
    padding: 14,
    borderRadius: 12,
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.regular.fontSize,
    color: theme.input.text,
    backgroundColor: theme.stats.card.background,
    outlineWidth: 0,
    // As high as its text. Browsers need to be told.
    ...{ fieldSizing: 'content' },
  },
}));
