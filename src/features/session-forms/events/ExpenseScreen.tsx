import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { ExpenseCategory } from '@/domain/session/types';
import { now, toDate, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { track } from '@/platform/analytics';
import { dateToHumanReadable } from '@/state/figures';
import { addExpense, updateExpense } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, TimeCard, useSaveOnce } from '@/ui/forms';
import { Categories } from './Categories';
import { VenueBalanceCard } from './cards';
import { EventForm, useShownFields, useWayOut } from './EventForm';
import { findFreeMoment } from './eventTime';
import { StackOption } from './StackOption';
import { useVenueBooking } from './useVenueBooking';

/** What a session costs beside its buy-ins. The rebuys of a cash game are corrected here too. */
export function ExpenseScreen({ route }: { route: RouteProp<RootRoutes, 'Expense'> }) {
  const { session, currency, sessionType, editExpenseId } = route.params;
  const dispatch = useAppDispatch();
  const edited = session.expenses.find(({ id }) => id === editExpenseId);
  const isRebuy = edited?.category === 'rebuy';

  const [amount, setAmount] = useState(edited?.amount);
  const [category, setCategory] = useState<ExpenseCategory>(
    edited?.category ?? route.params.category ?? 'varia',
  );
  const [fromStack, setFromStack] = useState(edited?.fromStack ?? false);
  const [initialTime] = useState(() => toWholeSeconds(edited ? toDate(edited.timestamp) : now()));
  const [time, setTime] = useState(initialTime);
  const booking = useVenueBooking(session, 'WITHDRAWAL', edited && initialTime);
  const { shown, toggle } = useShownFields({ timestamp: false });

  const save = useSaveOnce(
    () => {
      const cost = amount || 0;
      const moment = findFreeMoment(session, time, edited?.id);
      if (edited) {
        const data = { category, amount: cost, fromStack, timestamp: toISO(moment), text: edited.text };
        dispatch(updateExpense({ id: session.id, expenseId: edited.id, data }));
      } else {
        track('ADD_EXPENSE', { type: category, amount, fromStack });
        dispatch(addExpense(session.id, category, cost, fromStack, undefined, moment));
      }
      booking.book(cost, moment);
    },
    { close: useWayOut(route.params) },
  );

  return (
    <EventForm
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
        value={amount}
        onChange={setAmount}
      />
      <VenueBalanceCard label={t('SessionScreen.payFromBalance')} booking={booking} />
      {!isRebuy && <Categories selected={category} onSelect={setCategory} />}
      {!isRebuy && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfExpense')}
          question={t('SessionScreen.whenDidThisOccur')}
          format={(date) => dateToHumanReadable(date, { includeTime: true })}
          value={time}
          onChange={setTime}
        />
      )}
      {!isRebuy && sessionType === 'Cashgame' && (
        <StackOption isPaidWithChipsFromStack={fromStack} onChange={setFromStack} />
      )}
    </EventForm>
  );
}
