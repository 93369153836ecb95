import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { fromISO, now, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import {
  depositIntoCasinoBalance,
  setCasinoBalance,
  updateTransactionForVenue,
  withdrawFromCasinoBalance,
} from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { FormLayout, InputCard, TimeCard } from '@/ui/forms';
import { NumberInput, TextAreaInput } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { MoneyForm } from '../MoneyForm';

type Type = CasinoBalanceTransaction['type'];

const book = {
  DEPOSIT: depositIntoCasinoBalance,
  WITHDRAWAL: withdrawFromCasinoBalance,
  SET_BALANCE: setCasinoBalance,
} satisfies Record<Type, unknown>;

const getTitle = (type: Type) =>
  t(
    `ToolsScreen.${({ DEPOSIT: 'deposit', WITHDRAWAL: 'withdrawal', SET_BALANCE: 'changeBalance' } as const)[type]}`,
  );

interface Props {
  route: RouteProp<RootRoutes, 'CreateCasinoBalanceTransaction'>;
}

/** Money that the player took to the venue or brought home, beside what sessions book by themselves. */
export function CreateCasinoBalanceTransaction({ route }: Props) {
  const { balanceId, venue, transactionToEdit: edited, transactionType = 'SET_BALANCE' } = route.params;
  const dispatch = useAppDispatch();
  const [amount, setAmount] = useState(edited?.amount ?? 0);
  const [time, setTime] = useState(() => toWholeSeconds(edited ? fromISO(edited.date) : now()));
  const [description, setDescription] = useState(edited?.description ?? '');

  const save = () => {
    const date = toISO(time);
    dispatch(
      edited
        ? updateTransactionForVenue(balanceId, { ...edited, amount, date, description })
        : book[transactionType](balanceId, amount, date, description),
    );
    return true;
  };
  return (
    <MoneyForm
      white
      name="CreateCasinoBalanceTransaction"
      title={getTitle(edited?.type ?? transactionType)}
      action={edited ? 'Update' : 'Add'}
      save={save}
    >
      <FormLayout withAvatar>
        <InputCard label={t('Common.venue')}>
          <Text medium numberOfLines={1}>
            {venue}
          </Text>
        </InputCard>
        <InputCard label={t('Common.amount')}>
          <View style={styles.amount}>
            <NumberInput
              white
              centerText
              autoFocus
              accessibilityLabel={t('Common.amount')}
              placeholder="0"
              value={amount}
              onChangeValue={setAmount}
              onClear={() => setAmount(0)}
            />
          </View>
        </InputCard>
        <TimeCard label={t('ToolsScreen.timeOfTransaction')} value={time} onChange={setTime} />
        <TextAreaInput value={description} onChangeText={setDescription} />
      </FormLayout>
    </MoneyForm>
  );
}

const styles = StyleSheet.create({ amount: { width: 120 } });
