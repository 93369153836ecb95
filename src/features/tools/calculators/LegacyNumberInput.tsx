import { TextInput, View } from 'react-native';
import { EditIcon } from '@/ui/icons';
import { amountOf, cleanAmountString, selectOnFocus } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { LabelIcon, type LabelName } from './LabelIcon';

interface LegacyNumberInputProps {
  label: LabelName;
  /** For screen readers: others see the picture. */
  name: string;
  prefix?: string;
  text: string;
  onUpdate: (text: string) => void;
}

/** A number that always stands for something: emptied it is 0, which the next digit replaces. */
export function LegacyNumberInput({ label, name, prefix, text, onUpdate }: LegacyNumberInputProps) {
  const styles = useStyles();
  const theme = useTheme();
  const edit = (typed: string) =>
    onUpdate(typed === '' && amountOf(text) ? '0' : cleanAmountString(typed.replace(/^0+(?=\d)/, '')));
  return (
    <View style={styles.line}>
      <LabelIcon label={label} />
      {prefix && <Text bold>{prefix}</Text>}
      <TextInput
        accessibilityLabel={name}
        placeholder="Click to select"
        placeholderTextColor={theme.input.placeholder}
        maxLength={15}
        keyboardType="decimal-pad"
        returnKeyType="done"
        {...selectOnFocus}
        value={text}
        onChangeText={edit}
        style={styles.field}
      />
      <EditIcon size={12} color={theme.general.textColorLight} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  line: { width: '100%', height: 40, flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 40,
    padding: 0,
    paddingLeft: 4,
    fontFamily: theme.font.family.regular,
    fontSize: 16,
    color: theme.legacyNumber.text,
    outlineWidth: 0,
  },
}));
