import { getSymbolForCurrency } from '@/domain/money';
import { cleanAmount } from '@/domain/session';
import { toWholeSeconds } from '@/domain/time';
import { dateToHumanReadable } from '@/state/figures';
import { useNativeDatePicker } from '../modals';
import { SettingsItem, type SettingsItemProps } from '../rows';

type FieldProps = Omit<SettingsItemProps, 'type' | 'label' | 'details'> & { caption: string };

/** The value on top, below it what it is. */
export const FieldRow = ({ caption, isLast, ...field }: FieldProps & { isLast?: boolean }) => (
  <SettingsItem type="input" labelInput details={caption} borderSize={isLast ? 0 : 1} {...field} />
);

interface AmountRowProps {
  caption: string;
  currency: string;
  value: string;
  onChange: (amount: string) => void;
  errorMessage?: string;
  isLast?: boolean;
}

export const AmountRow = ({ currency, onChange, ...props }: AmountRowProps) => (
  <FieldRow
    {...props}
    prefix={getSymbolForCurrency(currency)}
    placeholder="0"
    keyboardType="decimal-pad"
    onValueChange={(text) => onChange(cleanAmount(text, currency))}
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
