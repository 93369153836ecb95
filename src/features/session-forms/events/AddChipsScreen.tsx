import { getSymbolForCurrency } from '@/domain/money';
import { getCurrentDayName, getTitleForSession } from '@/domain/session';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { addExpense, reEnter } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { AmountForm } from './AmountForm';
import { DayCard, VenueBalanceCard } from './cards';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { useVenueBooking } from './useVenueBooking';

/** More chips in a cash game. After its end they open it again. */
export function AddChipsScreen({ route }: ScreenProps<'AddChips'>) {
  const { session } = route.params;
  const dispatch = useAppDispatch();
  const { fields, bind } = useFields<{ amount?: number; day?: string; time: Date }>(() => ({
    day: getCurrentDayName(session),
    time: getDefaultTime(session),
  }));
  const amount = fields.amount || 0;
  const booking = useVenueBooking(session, 'WITHDRAWAL');

  const save = useSaveOnce(() => {
    const moment = booking.findMoment(fields.time);
    if (!moment) return;
    const dayName = session.isMultiDay ? fields.day : undefined;
    dispatch(
      session.end
        ? reEnter(session, { amount, dayName, timestamp: moment })
        : addExpense(session.id, 'rebuy', amount, false, dayName, moment),
    );
    booking.book({ amount, moment, description: getTitleForSession(session) });
  });

  return (
    <AmountForm
      name="AddChipsScreen"
      title="Add Chips"
      action={`Add ${getSymbolForCurrency(session.currency)}${amount} chips`}
      onSave={save}
    >
      <AmountCard autoFocus label="Chips to add" currency={session.currency} {...bind('amount')} />
      {session.isMultiDay && <DayCard {...bind('day')} />}
      <TimeCard label="Time of rebuy" {...bind('time')} minimum={getMinimumTime(session)} />
      <VenueBalanceCard label={t('SessionScreen.payFromBalance')} booking={booking} />
    </AmountForm>
  );
}
