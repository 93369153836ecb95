import type { ExpenseCategory } from '@/domain/session/types';
import { now, toDate, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { dateToHumanReadable } from '@/state/figures';
import { addExpense, updateExpense } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { PostForm } from '@/views/post';
import { Categories } from './Categories';
import { VenueBalanceCard } from './cards';
import { StackOption } from './StackOption';
import { useShownFields } from './useShownFields';
import { useVenueBooking } from './useVenueBooking';
import { useWayOut } from './useWayOut';

/** What a session costs beside its buy-ins. The rebuys of a cash game are corrected here too. */
export function ExpenseScreen({ route }: ScreenProps<'Expense'>) {
  const { session, currency, sessionType, editExpenseId } = route.params;
  const dispatch = useAppDispatch();
  const edited = session.expenses.find(({ id }) => id === editExpenseId);
  const isRebuy = edited?.category === 'rebuy';

  const { fields, change, bind } = useFields(() => ({
    amount: edited?.amount,
    category: edited?.category ?? route.params.category ?? ('varia' satisfies ExpenseCategory),
    fromStack: edited?.fromStack ?? false,
    time: toWholeSeconds(edited ? toDate(edited.timestamp) : now()),
  }));
  const booking = useVenueBooking(session, 'WITHDRAWAL', edited);
  const { shown, toggle } = useShownFields({ timestamp: false });

  const save = useSaveOnce(
    () => {
      const { category, fromStack, time } = fields;
      const amount = fields.amount || 0;
      if (!edited) track('ADD_EXPENSE', { type: category, amount: fields.amount, fromStack });
      const moment = booking.findMoment(time);
      if (!moment) return;
      if (edited) {
        const data = { category, amount, fromStack, timestamp: toISO(moment), text: edited.text };
        dispatch(updateExpense({ id: session.id, expenseId: edited.id, data }));
      } else {
        dispatch(addExpense(session.id, category, amount, fromStack, undefined, moment));
      }
      booking.book({ amount, moment });
    },
    { close: useWayOut(route.params) },
  );

  return (
    <PostForm
      name="ExpenseScreen"
      title={isRebuy ? 'Edit Rebuy' : edited ? 'Edit Expense' : 'Add Expense'}
      withAvatar={false}
      toggles={[!isRebuy && toggle('timestamp')]}
      button={{ text: edited ? t('Common.save') : t('Common.add'), onPress: save }}
    >
      <AmountCard
        autoFocus
        label={isRebuy ? 'Rebuy' : t('SessionScreen.expenseCost')}
        currency={currency}
        {...bind('amount')}
      />
      <VenueBalanceCard label={t('SessionScreen.payFromBalance')} booking={booking} />
      {!isRebuy && <Categories selected={fields.category} onSelect={(category) => change({ category })} />}
      {!isRebuy && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfExpense')}
          question={t('SessionScreen.whenDidThisOccur')}
          format={(date) => dateToHumanReadable(date, { includeTime: true })}
          {...bind('time')}
        />
      )}
      {!isRebuy && sessionType === 'Cashgame' && <StackOption {...bind('fromStack')} />}
    </PostForm>
  );
}
