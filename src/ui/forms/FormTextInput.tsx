import { type ComponentRef, useRef } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import { useFault } from '../inputs';
import { ErrorText, Text } from '../text';
import { makeStyles } from '../theme';
import { useFormField } from './form';

interface FormTextInputProps extends TextInputProps {
  /** The form's field. */
  name: string;
  label: string;
}

export function FormTextInput({ name, label, style, ...props }: FormTextInputProps) {
  const styles = useStyles();
  const { value, error, change, leave } = useFormField(name);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useFault(field, Boolean(error));
  return (
    <View style={styles.card}>
      <Text small color="input.text">
        {label}
      </Text>
      <TextInput
        ref={field}
        accessibilityLabel={label}
        {...props}
        value={value}
        onChangeText={change}
        onBlur={leave}
        style={[styles.field, style]}
      />
      <ErrorText medium>{error}</ErrorText>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  card: {
    width: '100%',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: theme.input.background,
  },
  field: {
    paddingVertical: 2,
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.large.fontSize,
    color: theme.input.text,
    outlineWidth: 0,
  },
}));
