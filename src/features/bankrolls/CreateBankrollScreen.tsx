import { useEffect, useEffectEvent, useState } from 'react';
import { writeTypedAmount } from '@/domain/money';
import { getExchangeRateError } from '@/domain/session';
import { t } from '@/i18n';
import { afterTransition, type ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { createBankroll, editBankroll, getBankrolls, updateSessionExchangeRates } from '@/state/bankrolls';
import { useFigures } from '@/state/figures';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AmountRow, FieldRow, FormScreen, useFields, useSaveOnce } from '@/ui/forms';
import { KeyboardUtility } from '@/ui/inputs';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { useCurrencyPicker } from '@/views/pickers';
import { readAmount } from './amounts';

/** For a new bankroll, or for what one is called, begins with and is kept in. */
export function CreateBankrollScreen({ route }: ScreenProps<'CreateBankroll'>) {
  const { editBankrollId, focusField } = route.params ?? {};
  const dispatch = useAppDispatch();
  const currencyPicker = useCurrencyPicker();
  const { getCurrentExchangeRateToCurrency } = useFigures();
  const bankroll = useAppSelector(getBankrolls).find(({ id }) => id === editBankrollId);
  const [error, setError] = useState<string>();
  const { fields, change, bind } = useFields({
    name: bankroll?.name ?? '',
    initialAmount: bankroll ? writeTypedAmount(bankroll.initialAmount) : '',
    currency: bankroll?.currency ?? 'USD',
    typedRate: undefined as string | undefined,
  });
  const { name, initialAmount, currency, typedRate } = fields;

  const oldCurrency = bankroll?.currency ?? currency;
  const isConverted = currency !== oldCurrency;
  const rate = typedRate ?? String(getCurrentExchangeRateToCurrency(oldCurrency, currency));
  const rateError = isConverted ? getExchangeRateError(rate) : undefined;

  const pickCurrency = () =>
    currencyPicker.show({
      title: t('HomeScreen.selectCurrency'),
      onSelect: (code) => change({ currency: code, typedRate: undefined }),
    });
  const pickAtOpening = useEffectEvent(pickCurrency);
  useEffect(() => {
    if (focusField === 'currency') return afterTransition(pickAtOpening);
  }, [focusField]);

  const save = () => {
    // Its field tells it.
    if (rateError) return '';
    const amount = readAmount(initialAmount);
    if (!name) return 'use a valid name';
    if (amount === undefined) return 'invalid amount';
    if (bankroll) {
      if (isConverted) dispatch(updateSessionExchangeRates(bankroll.id, currency, Number(rate)));
      dispatch(editBankroll(bankroll.id, { name, currency, initialAmount: amount }));
    } else {
      dispatch(createBankroll(name, currency, amount));
    }
    track('CREATE_NEW_BANKROLL');
  };
  const press = useSaveOnce(save, { showError: setError });

  return (
    <FormScreen
      name="CreateBankrollScreen"
      title={t(editBankrollId ? 'Settings.editBankroll' : 'Settings.createBankroll')}
      bar={<KeyboardUtility button={{ text: 'Save', onPress: press }} />}
    >
      <SettingsSection error={error || undefined}>
        <FieldRow
          caption={t('Common.description')}
          placeholder="required"
          autoFocus={focusField === 'description'}
          {...bind('name')}
        />
        <AmountRow
          caption={`${t('Settings.startingBalance')} (${t('Settings.default')} 0)`}
          placeholder={t('Common.optional')}
          autoFocus={focusField === 'amount'}
          {...bind('initialAmount')}
          isLast
        />
      </SettingsSection>
      <SettingsSection>
        <SettingsItem label={currency} details={t('Common.currency')} borderSize={0} onPress={pickCurrency} />
      </SettingsSection>
      {isConverted && (
        <SettingsSection>
          <FieldRow
            caption={`${t('HomeScreen.exchangeRate')} (${oldCurrency} ${t('Common.to')} ${currency})`}
            placeholder="1.05"
            keyboardType="decimal-pad"
            {...bind('typedRate')}
            value={rate}
            errorMessage={rateError}
            isLast
          />
        </SettingsSection>
      )}
    </FormScreen>
  );
}
