import type { ReactNode } from 'react';
import { type TextInputProps, View } from 'react-native';
import { formatMoney, getBalanceFromTransactions, getSymbolForCurrency } from '@/domain/money';
import { t } from '@/i18n';
import { InputCard } from '@/ui/forms';
import { Input, NumberInput, type NumberInputProps } from '@/ui/inputs';
import { Switch } from '@/ui/rows';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import type { VenueBooking } from './useVenueBooking';

interface NumberFieldProps extends Pick<NumberInputProps, 'autoFocus' | 'editable' | 'placeholder'> {
  label: string;
  value: number | undefined;
  /** Emptied, the value is 0. A text without a digit is no number. */
  onChange: (value: number | undefined) => void;
  /** Emptied, there is no value. */
  optional?: boolean;
}

const NumberField = ({ label, value, onChange, optional, ...field }: NumberFieldProps) => (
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

export const NumberCard = ({ sublabel, unit, ...field }: NumberCardProps) => (
  <FieldCard label={unit ? `${field.label} (${unit})` : field.label} sublabel={sublabel}>
    <NumberField {...field} />
  </FieldCard>
);

/** An amount in the session's money. */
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

export const DayCard = (field: Omit<TextCardProps, 'label'>) => (
  <TextCard label={`${t('SessionScreen.day')} (1A, 2AB, 3, ...)`} placeholder="optional" {...field} />
);

function FieldCard(card: { label: string; sublabel?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <InputCard label={card.label} sublabel={card.sublabel}>
      <View style={styles.field}>{card.children}</View>
    </InputCard>
  );
}

interface FieldSize {
  playersLeft?: number;
  totalEntries?: number;
}

interface FieldSizeCardProps {
  value: FieldSize;
  onChange: (change: FieldSize) => void;
}

export function FieldSizeCard({ value, onChange }: FieldSizeCardProps) {
  const styles = useStyles();
  const label = t('SessionScreen.playersLeft');
  return (
    <InputCard label={label}>
      <View style={styles.pair}>
        <View style={styles.half}>
          <NumberField
            optional
            label={label}
            placeholder="12"
            value={value.playersLeft}
            onChange={(playersLeft) => onChange({ playersLeft })}
          />
        </View>
        <Text>of</Text>
        <View style={styles.half}>
          <NumberField
            optional
            label="Total entries"
            placeholder="345"
            value={value.totalEntries}
            onChange={(totalEntries) => onChange({ totalEntries })}
          />
        </View>
      </View>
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

/** Only where the player keeps money at the venue in the session's currency. */
export function VenueBalanceCard({ label, booking }: { label: string; booking: VenueBooking }) {
  const { balance, isOn, setOn } = booking;
  if (!balance) return null;
  const amount = formatMoney({
    amount: getBalanceFromTransactions(balance.transactions),
    currency: balance.currency,
  });
  return (
    <SwitchCard
      label={label}
      sublabel={t('SessionScreen.currentBalance', { balance: amount })}
      value={isOn}
      onChange={setOn}
    />
  );
}

const useStyles = makeStyles(({ input }) => ({
  field: { width: 120 },
  text: {
    paddingLeft: 8,
    textAlign: 'center',
    borderRadius: input.border.radius,
    borderWidth: input.border.width,
    borderColor: input.border.color,
    backgroundColor: input.whiteBackground,
  },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  half: { width: 64 },
}));
