import { useState } from 'react';
import { getSymbolForCurrency, readTypedAmount } from '@/domain/money';
import { dropSymbol, isNumericText } from '@/domain/session';
import { toWholeSeconds } from '@/domain/time';
import { dateToHumanReadable } from '@/state/figures';
import { keepNumberText, showAmount } from '../inputs';
import { useNativeDatePicker } from '../modals';
import { SettingsItem, type SettingsItemProps } from '../rows';

interface FieldRowProps
  extends Pick<SettingsItemProps, 'autoFocus' | 'errorMessage' | 'keyboardType' | 'placeholder' | 'prefix'> {
  caption: string;
  value: string | undefined;
  onChange: (text: string) => void;
  isLast?: boolean;
}

/** The value on top, below it what it is. */
export const FieldRow = ({ caption, onChange, isLast, ...field }: FieldRowProps) => (
  <SettingsItem
    type="input"
    labelInput
    details={caption}
    borderSize={isLast ? 0 : 1}
    onValueChange={onChange}
    {...field}
  />
);

interface AmountRowProps extends Omit<FieldRowProps, 'keyboardType' | 'prefix'> {
  /** Its symbol stands in front. */
  currency?: string;
  /** As it was typed: `strToNum` reads it. What the app fills in comes from `writeTypedAmount`. */
  value: string;
}

/** Money or chips. An amount that nobody typed shows two decimals, and keeps the others until it is touched. */
export function AmountRow({ currency, value, onChange, ...row }: AmountRowProps) {
  const [typed, setTyped] = useState<string>();
  const plain = readTypedAmount(value);
  const edit = (text: string) => {
    const amount = dropSymbol(text, currency);
    setTyped(amount);
    onChange(amount);
  };
  return (
    <FieldRow
      prefix={currency && getSymbolForCurrency(currency)}
      placeholder="0"
      keyboardType="decimal-pad"
      {...row}
      value={value === typed || !isNumericText(plain) ? value : showAmount(Number(plain))}
      onChange={edit}
    />
  );
}

interface NumberRowProps extends Omit<FieldRowProps, 'keyboardType' | 'prefix'> {
  value: string;
  /** The most decimals. */
  precision?: number;
}

/** A factor or a percentage, as it is typed. */
export const NumberRow = ({ value, onChange, precision = 2, ...row }: NumberRowProps) => (
  <FieldRow
    keyboardType="decimal-pad"
    {...row}
    value={value}
    onChange={(typed) => onChange(keepNumberText(typed, value, precision))}
  />
);

interface SwitchRowProps {
  label: string;
  details?: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
  isLast?: boolean;
}

export const SwitchRow = ({ onChange, isLast, ...row }: SwitchRowProps) => (
  <SettingsItem
    type="switch"
    borderSize={isLast ? 0 : 1}
    onPress={(isOn) => onChange(isOn === true)}
    {...row}
  />
);

interface DateRowProps {
  caption: string;
  title: string;
  value: Date | undefined;
  onChange: (date: Date) => void;
  isLast?: boolean;
}

export function DateRow({ caption, title, value, onChange, isLast }: DateRowProps) {
  const { showDatePicker } = useNativeDatePicker();
  return (
    <SettingsItem
      label={dateToHumanReadable(value, { includeTime: true })}
      details={caption}
      borderSize={isLast ? 0 : 1}
      onPress={() =>
        showDatePicker({
          title,
          mode: 'datetime',
          defaultValue: value,
          onSelect: (date) => onChange(toWholeSeconds(date)),
        })
      }
    />
  );
}
