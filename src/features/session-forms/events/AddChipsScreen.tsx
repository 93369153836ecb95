import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { getSymbolForCurrency } from '@/domain/money';
import { getCurrentDayName, getTitleForSession } from '@/domain/session';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { addExpense, reEnter } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, TimeCard, useSaveOnce } from '@/ui/forms';
import { DayCard, VenueBalanceCard } from './cards';
import { AmountForm } from './EventForm';
import { findFreeMoment, getDefaultTime, getMinimumTime } from './eventTime';
import { useVenueBooking } from './useVenueBooking';

/** More chips in a cash game. After its end they open it again. */
export function AddChipsScreen({ route }: { route: RouteProp<RootRoutes, 'AddChips'> }) {
  const { session } = route.params;
  const dispatch = useAppDispatch();
  const [typed, setAmount] = useState<number>();
  const amount = typed || 0;
  const [day, setDay] = useState(() => getCurrentDayName(session));
  const [time, setTime] = useState(() => getDefaultTime(session));
  const booking = useVenueBooking(session, 'WITHDRAWAL');

  const save = useSaveOnce(() => {
    const dayName = session.isMultiDay ? day : undefined;
    const moment = findFreeMoment(session, time);
    dispatch(
      session.end
        ? reEnter(session, { amount, dayName, timestamp: moment })
        : addExpense(session.id, 'rebuy', amount, false, dayName, moment),
    );
    booking.book(amount, moment, getTitleForSession(session));
  });

  return (
    <AmountForm
      name="AddChipsScreen"
      title="Add Chips"
      action={`Add ${getSymbolForCurrency(session.currency)}${amount} chips`}
      onSave={save}
    >
      <AmountCard
        autoFocus
        label="Chips to add"
        currency={session.currency}
        value={typed}
        onChange={setAmount}
      />
      {session.isMultiDay && <DayCard value={day} onChange={setDay} />}
      <TimeCard label="Time of rebuy" value={time} onChange={setTime} minimum={getMinimumTime(session)} />
      <VenueBalanceCard label={t('SessionScreen.payFromBalance')} booking={booking} />
    </AmountForm>
  );
}
