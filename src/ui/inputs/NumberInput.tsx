import { useState } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import { getSymbolForCurrency } from '@/domain/money';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';
import { amountOf, cleanAmountString, cleanNumberString, numberOf, showAmount } from './numbers';
import { selectOnFocus } from './selectOnFocus';

type FieldProps =
  | 'accessibilityLabel'
  | 'autoFocus'
  | 'editable'
  | 'maxFontSizeMultiplier'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyLabel'
  | 'returnKeyType'
  | 'style'
  | 'testID';

export interface UnstyledNumberInputProps extends Pick<TextInputProps, FieldProps> {
  value?: number | null;
  onChangeValue: (value: number) => void;
  /** The text is no number any more. What is left of it may be a lone "." or "-". */
  onClear?: (rest: string) => void;
  /** Left empty the field stays so, instead of becoming 0. */
  allowUndefined?: boolean;
  clearOnFocus?: boolean;
  /** A share or a markup: "1.125" is no thousand, and shows all its decimals. */
  isFactor?: boolean;
  /** Says what always holds: the keypad has digits only. */
  forceNumpad?: boolean;
}

export function UnstyledNumberInput({
  value,
  onChangeValue,
  onClear,
  allowUndefined,
  clearOnFocus,
  isFactor,
  forceNumpad: _,
  ...field
}: UnstyledNumberInputProps) {
  const [read, write] = isFactor ? [numberOf, String] : [amountOf, showAmount];
  const [text, setText] = useState(value ? write(value) : '');
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(value);
    // "1.50" stays while the value is 1.5, and a field that was emptied stays empty while that counts as 0.
    if (typeof value === 'number' && value !== (read(text) ?? 0)) setText(write(value));
    else if (typeof value !== 'number' && allowUndefined) setText('');
  }

  const edit = (typed: string) => {
    const cleaned = isFactor ? cleanNumberString(typed) : cleanAmountString(typed);
    const number = read(cleaned);
    setText(cleaned);
    if (number === undefined) onClear?.(cleaned);
    else onChangeValue(number);
  };
  const leave: TextInputProps['onBlur'] = (event) => {
    if (text === '' && !allowUndefined) {
      setText('0');
      onChangeValue(0);
    }
    field.onBlur?.(event);
  };

  return (
    <TextInput
      maxFontSizeMultiplier={1.35}
      {...field}
      keyboardType="decimal-pad"
      value={text}
      onChangeText={edit}
      {...(clearOnFocus ? { clearTextOnFocus: true, onFocus: () => setText('') } : selectOnFocus)}
      onBlur={leave}
    />
  );
}

export interface NumberInputProps extends UnstyledNumberInputProps {
  /** Its symbol stands before the field. */
  currency?: string;
  white?: boolean;
  centerText?: boolean;
  lessPadding?: boolean;
}

export function NumberInput({ currency, white, centerText, lessPadding, style, ...props }: NumberInputProps) {
  const styles = useStyles();
  const theme = useTheme();
  const symbol = currency && getSymbolForCurrency(currency);
  return (
    <View style={[styles.box, white && styles.white]}>
      {symbol && (
        <Text aria-hidden style={styles.symbol}>
          {symbol}
        </Text>
      )}
      <UnstyledNumberInput
        placeholderTextColor={theme.input.placeholder}
        {...props}
        accessibilityLabel={symbol ? `${props.accessibilityLabel} (${symbol})` : props.accessibilityLabel}
        style={[
          styles.field,
          styles.inBox,
          lessPadding && styles.lessPadding,
          centerText && styles.centred,
          style,
        ]}
      />
    </View>
  );
}

/** A plain field in the look of `NumberInput`, without its box. */
export function Input({ style, ...props }: TextInputProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <TextInput
      maxFontSizeMultiplier={1.35}
      placeholderTextColor={theme.input.placeholder}
      {...props}
      style={[styles.field, style]}
    />
  );
}

const useStyles = makeStyles(({ input }) => ({
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: input.border.radius,
    borderWidth: input.border.width,
    borderColor: input.border.color,
    backgroundColor: input.background,
  },
  white: { backgroundColor: input.whiteBackground },
  symbol: { marginLeft: 12, fontSize: 16, color: input.text },
  field: {
    height: input.height,
    padding: 8,
    paddingLeft: 12,
    fontFamily: input.font.family,
    fontSize: input.font.size,
    color: input.text,
    outlineWidth: 0,
  },
  inBox: { flex: 1, minWidth: 0 },
  lessPadding: { paddingLeft: 4 },
  centred: { paddingLeft: 8, textAlign: 'center' },
}));
