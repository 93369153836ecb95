import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { getSymbolForCurrency } from '@/domain/money';
import { getCurrentDayName, getTitleForSession } from '@/domain/session';
import { toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { track } from '@/platform/analytics';
import { bust, setNrOfTournamentPlayers } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, NumberCard, TimeCard, useSaveOnce } from '@/ui/forms';
import { DayCard, VenueBalanceCard } from './cards';
import { AmountForm } from './EventForm';
import { findFreeMoment, getDefaultTime, getMinimumTime } from './eventTime';
import { NO_AMOUNT, useCelebration } from './result';
import { useVenueBooking } from './useVenueBooking';

/** The player won the tournament. */
export function ShipItScreen({ route }: { route: RouteProp<RootRoutes, 'ShipIt'> }) {
  const { session } = route.params;
  const dispatch = useAppDispatch();
  const celebrate = useCelebration();
  const [amount, setAmount] = useState<number>();
  const [dayName, setDayName] = useState(() => getCurrentDayName(session));
  const [players, setPlayers] = useState(session.nrOfTournamentPlayers);
  const [time, setTime] = useState(() => getDefaultTime(session, 1));
  const booking = useVenueBooking(session, 'DEPOSIT');

  const save = useSaveOnce(() => {
    const amountCashed = amount ?? 0;
    if (Number.isNaN(amountCashed)) return NO_AMOUNT;

    track('TOURNAMENT_WIN');
    const moment = findFreeMoment(session, time);
    dispatch(
      bust(session.id, {
        timestamp: toISO(moment),
        amountCashed,
        finishedPlace: 1,
        dayName: session.isMultiDay ? dayName : undefined,
      }),
    );
    if (players) dispatch(setNrOfTournamentPlayers(session.id, players));
    booking.book(amountCashed, moment, getTitleForSession(session));
    celebrate(session);
  });

  return (
    <AmountForm
      name="ShipItScreen"
      title={t('SessionScreen.shipIt')}
      action={t('SessionScreen.shipItFor', { x: `${getSymbolForCurrency(session.currency)}${amount || 0}` })}
      onSave={save}
    >
      <AmountCard
        autoFocus
        label={t('SessionScreen.amountCashed')}
        currency={session.currency}
        value={amount}
        onChange={setAmount}
      />
      <VenueBalanceCard label={t('SessionScreen.paidToBalance')} booking={booking} />
      {session.isMultiDay && <DayCard value={dayName} onChange={setDayName} />}
      <View style={{ opacity: 0.5 }}>
        <NumberCard
          label={t('SessionScreen.finishedPlace')}
          editable={false}
          value={1}
          onChange={() => undefined}
        />
      </View>
      <NumberCard
        optional
        label={t('SessionScreen.totalPlayers')}
        placeholder="optional"
        value={players}
        onChange={setPlayers}
      />
      <TimeCard
        label={t('SessionScreen.timeOfWinning')}
        value={time}
        onChange={setTime}
        minimum={getMinimumTime(session)}
      />
    </AmountForm>
  );
}
