import { TextInput, type TextInputProps, View } from 'react-native';
import { Text } from '../text';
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
  return (
    <View style={styles.card}>
      <Text small color="input.text">
        {label}
      </Text>
      <TextInput
        accessibilityLabel={label}
        {...props}
        value={value}
        onChangeText={change}
        onBlur={leave}
        style={[styles.field, style]}
      />
      {error && (
        <Text mini medium color="general.errorColor" accessibilityRole="alert">
          {error}
        </Text>
      )}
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
