import { getBigBlind, getTitleForSession, isCashoutEvent } from '@/domain/session';
import { toDate, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { ParamsOf, ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { getSessionById, setCashout, setEnd, setTournamentRank, updateCashout } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AmountCard, SwitchCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { roundTo } from '@/ui/inputs';
import { PostForm } from '@/views/post';
import { BustForm } from './BustForm';
import { VenueBalanceCard } from './cards';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { isWonWith, NO_AMOUNT, useCelebration } from './result';
import { useVenueBooking } from './useVenueBooking';

type FinishSessionParams = ParamsOf<'FinishSession'>;

/** How a session ends: with what the player takes from the table, or with their elimination. */
export const FinishSessionScreen = ({ route: { params } }: ScreenProps<'FinishSession'>) =>
  params.sessionType === 'Tournament' ? <BustForm {...params} /> : <CashoutForm {...params} />;

function CashoutForm({ session, currency, editCashoutId, stopAfterCashout, ...given }: FinishSessionParams) {
  const dispatch = useAppDispatch();
  const celebrate = useCelebration();
  const stored = useAppSelector((state) => getSessionById(state, session.id));
  const edited = session.events?.filter(isCashoutEvent).find(({ id }) => id === editCashoutId);

  const { fields, bind } = useFields(() => ({
    amount: edited?.amount ?? given.amount,
    isInBigBlinds: false,
    time: edited ? toWholeSeconds(toDate(edited.timestamp)) : getDefaultTime(session),
  }));
  const { amount, isInBigBlinds, time } = fields;
  const booking = useVenueBooking(session, 'DEPOSIT', edited);

  const save = useSaveOnce(() => {
    const cashout = isInBigBlinds ? roundTo((amount ?? 0) * getBigBlind(session), 2) : (amount ?? 0);
    if (Number.isNaN(cashout)) return NO_AMOUNT;

    const moment = booking.findMoment(time);
    if (!moment) return;
    if (edited) {
      dispatch(updateCashout(session.id, edited.id, cashout));
    } else {
      dispatch(setCashout(session.id, cashout, moment));
      if (given.rank) dispatch(setTournamentRank(session.id, given.rank));
      track('ADD_CASHOUT_TO_SESSION');
      if (stopAfterCashout) dispatch(setEnd(session.id, toISO(moment)));
    }
    booking.book({ amount: cashout, moment, description: getTitleForSession(session) });
    if (isWonWith(stored, cashout, edited?.amount)) celebrate(session);
  });

  return (
    <PostForm
      name="FinishSessionScreen"
      title={t('SessionScreen.cashout')}
      button={{ text: edited ? t('Common.save') : t('SessionScreen.cashout'), onPress: save }}
    >
      <AmountCard
        autoFocus
        label={t('SessionScreen.amountCashed')}
        currency={currency}
        unit={isInBigBlinds ? 'BB' : undefined}
        {...bind('amount')}
      />
      <SwitchCard label="Cashout in big blinds" {...bind('isInBigBlinds')} />
      <VenueBalanceCard label={t('SessionScreen.paidToBalance')} booking={booking} />
      {!edited && (
        <TimeCard
          label={t('SessionScreen.timeOfCashout')}
          question={t('SessionScreen.whenDidYouBust')}
          {...bind('time')}
          minimum={getMinimumTime(session)}
        />
      )}
    </PostForm>
  );
}
