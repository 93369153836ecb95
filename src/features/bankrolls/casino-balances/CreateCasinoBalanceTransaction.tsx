import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { fromISO, now, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import {
  depositIntoCasinoBalance,
  setCasinoBalance,
  updateTransactionForVenue,
  withdrawFromCasinoBalance,
} from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { FormLayout, FormScreen, InputCard, NumberCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { KeyboardUtility, TextAreaInput } from '@/ui/inputs';
import { Text } from '@/ui/text';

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

/** Money that the player took to the venue or brought home, beside what sessions book by themselves. */
export function CreateCasinoBalanceTransaction({ route }: ScreenProps<'CreateCasinoBalanceTransaction'>) {
  const { balanceId, venue, transactionToEdit: edited, transactionType = 'SET_BALANCE' } = route.params;
  const dispatch = useAppDispatch();
  const { fields, bind } = useFields(() => ({
    amount: edited?.amount as number | undefined,
    time: toWholeSeconds(edited ? fromISO(edited.date) : now()),
    description: edited?.description ?? '',
  }));

  const save = useSaveOnce(() => {
    const { description } = fields;
    const amount = fields.amount || 0;
    const date = toISO(fields.time);
    dispatch(
      edited
        ? updateTransactionForVenue(balanceId, { ...edited, amount, date, description })
        : book[transactionType](balanceId, amount, date, description),
    );
  });
  return (
    <FormScreen
      white
      name="CreateCasinoBalanceTransaction"
      title={getTitle(edited?.type ?? transactionType)}
      bar={<KeyboardUtility button={{ text: edited ? 'Update' : 'Add', onPress: save }} />}
    >
      <FormLayout withAvatar>
        <InputCard label={t('Common.venue')}>
          <Text medium numberOfLines={1}>
            {venue}
          </Text>
        </InputCard>
        <NumberCard autoFocus label={t('Common.amount')} {...bind('amount')} />
        <TimeCard label={t('ToolsScreen.timeOfTransaction')} {...bind('time')} />
        <TextAreaInput value={fields.description} onChangeText={bind('description').onChange} />
      </FormLayout>
    </FormScreen>
  );
}
