import { View } from 'react-native';
import { getSymbolForCurrency } from '@/domain/money';
import { getCurrentDayName, getTitleForSession } from '@/domain/session';
import { toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { bust, setNrOfTournamentPlayers } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, NumberCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { AmountForm } from './AmountForm';
import { DayCard, VenueBalanceCard } from './cards';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { NO_AMOUNT, useCelebration } from './result';
import { useVenueBooking } from './useVenueBooking';

interface Fields {
  amount?: number;
  dayName?: string;
  players?: number;
  time: Date;
}

/** The player won the tournament. */
export function ShipItScreen({ route }: ScreenProps<'ShipIt'>) {
  const { session } = route.params;
  const dispatch = useAppDispatch();
  const celebrate = useCelebration();
  const { fields, bind } = useFields<Fields>(() => ({
    dayName: getCurrentDayName(session),
    players: session.nrOfTournamentPlayers,
    time: getDefaultTime(session, 1),
  }));
  const { amount, players, time } = fields;
  const booking = useVenueBooking(session, 'DEPOSIT');

  const save = useSaveOnce(() => {
    const amountCashed = amount ?? 0;
    if (Number.isNaN(amountCashed)) return NO_AMOUNT;

    track('TOURNAMENT_WIN');
    const moment = booking.findMoment(time);
    if (!moment) return;
    const dayName = session.isMultiDay ? fields.dayName : undefined;
    dispatch(bust(session.id, { timestamp: toISO(moment), amountCashed, finishedPlace: 1, dayName }));
    if (players) dispatch(setNrOfTournamentPlayers(session.id, players));
    booking.book({ amount: amountCashed, moment, description: getTitleForSession(session) });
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
        {...bind('amount')}
      />
      <VenueBalanceCard label={t('SessionScreen.paidToBalance')} booking={booking} />
      {session.isMultiDay && <DayCard {...bind('dayName')} />}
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
        {...bind('players')}
      />
      <TimeCard
        label={t('SessionScreen.timeOfWinning')}
        {...bind('time')}
        minimum={getMinimumTime(session)}
      />
    </AmountForm>
  );
}
