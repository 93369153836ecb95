import { useState } from 'react';
import { writeTypedAmount } from '@/domain/money';
import { fromISO, now, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import {
  addBankrollTransaction,
  createBankrollDepositTransaction,
  createBankrollWithdrawalTransaction,
  editBankrollTransaction,
  getBankrolls,
} from '@/state/bankrolls';
import { useFigures } from '@/state/figures';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AmountRow, FieldRow, FormScreen, useFields, useSaveOnce } from '@/ui/forms';
import { KeyboardUtility } from '@/ui/inputs';
import { useWheelDatePicker } from '@/ui/modals';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { readAmount } from './amounts';

type Props = ScreenProps<'CreateBankrollTransaction'>;

export function CreateBankrollTransactionScreen({ route }: Props) {
  const { bankrollId, type, editTransactionId } = route.params;
  const dispatch = useAppDispatch();
  const { showDatePicker } = useWheelDatePicker();
  const { formatCardDate } = useFigures();
  const bankroll = useAppSelector(getBankrolls).find(({ id }) => id === bankrollId);
  const edited = bankroll?.transactions.find(({ id }) => id === editTransactionId);
  const [openedAt] = useState(() => toWholeSeconds(now()));
  const [error, setError] = useState<string>();
  const { fields, change, bind } = useFields({
    amount: edited ? writeTypedAmount(edited.amount) : '',
    description: edited?.description ?? '',
    date: edited ? fromISO(edited.date) : openedAt,
  });

  const save = () => {
    const { description } = fields;
    const amount = readAmount(fields.amount);
    const date = toISO(fields.date);
    if (!bankroll) return t('BankrollDetailsScreen.error');
    if (amount === undefined) return 'invalid amount';
    if (edited) {
      const transaction = { ...edited, amount, date, description: description || undefined };
      dispatch(editBankrollTransaction(bankrollId, transaction));
    } else {
      const create =
        type === 'DEPOSIT' ? createBankrollDepositTransaction : createBankrollWithdrawalTransaction;
      dispatch(addBankrollTransaction(bankrollId, create(amount, date, description)));
    }
  };
  const press = useSaveOnce(save, { showError: setError });

  return (
    <FormScreen
      name="CreateBankrollTransactionScreen"
      title={t(type === 'DEPOSIT' ? 'ToolsScreen.deposit' : 'ToolsScreen.withdrawal')}
      bar={<KeyboardUtility button={{ text: t('Common.save'), onPress: press }} />}
    >
      <SettingsSection error={error}>
        <AmountRow caption={t('Common.amount')} placeholder="required" autoFocus {...bind('amount')} />
        <FieldRow caption={t('Common.description')} placeholder="optional" {...bind('description')} isLast />
      </SettingsSection>
      <SettingsSection>
        <SettingsItem
          label={formatCardDate(fields.date)}
          details={t('Common.date')}
          borderSize={0}
          onPress={() => showDatePicker({ onConfirm: (date) => change({ date: toWholeSeconds(date) }) })}
        />
      </SettingsSection>
    </FormScreen>
  );
}
