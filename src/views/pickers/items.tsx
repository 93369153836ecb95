import { getSymbolForCurrency } from '@/domain/money';
import { formatBlindsWithCurrencySymbol } from '@/domain/session';
import { t } from '@/i18n';
import { flags, getCurrencyFlag } from '@/ui/flags';
import { SettingsItem } from '@/ui/rows';
import { useBlindsPicker, useCurrencyPicker, useVenuePicker } from './pickers';

/** Rows of a form that show a value and open its picker. */
interface ItemProps<Value> {
  value: Value;
  onChange: (value: Value) => void;
  isLast?: boolean;
}

const border = (isLast?: boolean) => (isLast ? 0 : 1);

export function BlindsItem({ value, onChange, currency, isLast }: ItemProps<string> & { currency: string }) {
  const picker = useBlindsPicker();
  return (
    <SettingsItem
      label={formatBlindsWithCurrencySymbol(value, getSymbolForCurrency(currency))}
      details={t('HomeScreen.blinds')}
      borderSize={border(isLast)}
      onPress={() => picker.show({ title: t('HomeScreen.selectTheBlinds'), onSelect: onChange })}
    />
  );
}

export function VenueItem({ value, onChange, isLast }: ItemProps<string | undefined>) {
  const picker = useVenuePicker();
  return (
    <SettingsItem
      label={value || '-'}
      details={t('Common.venue')}
      borderSize={border(isLast)}
      onPress={() =>
        picker.show({
          title: t('HomeScreen.selectAVenue'),
          onSelect: onChange,
          emptyValueButtonLabel: t('HomeScreen.skipVenue'),
          onEmptyValueSelected: () => onChange(undefined),
        })
      }
    />
  );
}

interface CurrencyItemProps extends ItemProps<string> {
  /** It is settled elsewhere. */
  disabled?: boolean;
}

export function CurrencyItem({ value, onChange, isLast, disabled }: CurrencyItemProps) {
  const picker = useCurrencyPicker();
  return (
    <SettingsItem
      label={`${value} (${getSymbolForCurrency(value)})`}
      details={t('Common.currency')}
      iconSrc={getCurrencyFlag(value) ?? flags.$$$}
      borderSize={border(isLast)}
      disabled={disabled}
      onPress={
        disabled
          ? undefined
          : () => picker.show({ title: t('HomeScreen.selectCurrency'), onSelect: onChange })
      }
    />
  );
}
