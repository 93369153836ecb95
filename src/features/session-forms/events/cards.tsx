import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney, getBalanceFromTransactions } from '@/domain/money';
import { t } from '@/i18n';
import { hasLargeText } from '@/ui/device';
import { InputCard, NumberField, SwitchCard, TextCard } from '@/ui/forms';
import { Text } from '@/ui/text';
import type { VenueBooking } from './useVenueBooking';

export const DayCard = (field: Omit<ComponentProps<typeof TextCard>, 'label'>) => (
  <TextCard label={`${t('SessionScreen.day')} (1A, 2AB, 3, ...)`} placeholder="optional" {...field} />
);

interface FieldSize {
  playersLeft?: number;
  totalEntries?: number;
}

interface FieldSizeCardProps {
  value: FieldSize;
  onChange: (change: FieldSize) => void;
}

export function FieldSizeCard({ value, onChange }: FieldSizeCardProps) {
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

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Four digits, in large letters too.
  half: { width: hasLargeText() ? 96 : 64 },
});
