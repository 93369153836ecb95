import type { ReactNode } from 'react';
import { type TextInputProps, View } from 'react-native';
import { getSymbolForCurrency } from '@/domain/money';
import { hasLargeText, isIPhone5 } from '../device';
import { Input, NumberInput, type NumberInputProps } from '../inputs';
import { Switch } from '../rows';
import { makeStyles } from '../theme';
import { InputCard } from './InputCard';

interface NumberFieldProps
  extends Pick<NumberInputProps, 'autoFocus' | 'editable' | 'isFactor' | 'placeholder'> {
  label: string;
  value: number | undefined;
  /** Emptied, the value is 0. A text without a digit is no number. */
  onChange: (value: number | undefined) => void;
  /** Emptied, there is no value. */
  optional?: boolean;
}

export const NumberField = ({ label, value, onChange, optional, ...field }: NumberFieldProps) => (
  <NumberInput
    white
    centerText
    accessibilityLabel={label}
    placeholder="0"
    {...field}
    allowUndefined={optional}
    value={Number.isNaN(value) ? undefined : value}
    onChangeValue={onChange}
    onClear={(rest) => onChange(optional ? undefined : rest ? Number.NaN : 0)}
  />
);

interface NumberCardProps extends NumberFieldProps {
  sublabel?: string;
  /** The currency, or whatever else the number counts. */
  unit?: string;
}

export function NumberCard({ sublabel, unit, ...field }: NumberCardProps) {
  const label = unit ? `${field.label} (${unit})` : field.label;
  return (
    <FieldCard label={label} sublabel={sublabel}>
      <NumberField {...field} label={label} />
    </FieldCard>
  );
}

/** An amount of money. */
export const AmountCard = ({
  currency,
  unit = getSymbolForCurrency(currency),
  ...card
}: NumberCardProps & { currency: string }) => <NumberCard unit={unit} {...card} />;

interface TextCardProps extends Pick<TextInputProps, 'autoFocus' | 'placeholder'> {
  label: string;
  value: string | undefined;
  onChange: (text: string) => void;
}

export function TextCard({ label, value = '', onChange, ...field }: TextCardProps) {
  const styles = useStyles();
  return (
    <FieldCard label={label}>
      <Input
        accessibilityLabel={label}
        autoCorrect={false}
        {...field}
        value={value}
        onChangeText={onChange}
        style={styles.text}
      />
    </FieldCard>
  );
}

function FieldCard(card: { label: string; sublabel?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <InputCard label={card.label} sublabel={card.sublabel}>
      <View style={styles.field}>{card.children}</View>
    </InputCard>
  );
}

interface SwitchCardProps {
  label: string;
  sublabel?: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
}

export const SwitchCard = ({ label, sublabel, value, onChange }: SwitchCardProps) => (
  <InputCard label={label} sublabel={sublabel}>
    <Switch accessibilityLabel={label} value={value} onValueChange={onChange} />
  </InputCard>
);

const useStyles = makeStyles(({ input }) => ({
  field: { width: isIPhone5() && !hasLargeText() ? 112 : 120 },
  text: {
    paddingLeft: 8,
    textAlign: 'center',
    borderRadius: input.border.radius,
    borderWidth: input.border.width,
    borderColor: input.border.color,
    backgroundColor: input.whiteBackground,
  },
}));
