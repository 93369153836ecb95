import { getTitleForSession, isBustEvent } from '@/domain/session';
import { toDate, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { ParamsOf } from '@/navigation';
import { track } from '@/platform/analytics';
import {
  bust,
  getSessionById,
  setNrOfTournamentPlayers,
  setTournamentRank,
  updateBustEvent,
} from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AmountCard, NumberCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { DayCard, VenueBalanceCard } from './cards';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { isWonWith, NO_AMOUNT, useCelebration } from './result';
import { useShownFields } from './useShownFields';
import { useVenueBooking } from './useVenueBooking';

/** A tournament ends with the player's elimination. */
export function BustForm({ session, currency, editBustId, ...given }: ParamsOf<'FinishSession'>) {
  const dispatch = useAppDispatch();
  const celebrate = useCelebration();
  const stored = useAppSelector((state) => getSessionById(state, session.id));
  const edited = session.events?.filter(isBustEvent).find(({ id }) => id === editBustId);

  const { fields, bind } = useFields(() => ({
    amount: edited?.amountCashed ?? given.amount,
    finishedPlace: edited?.finishedPlace ?? given.rank,
    players: session.nrOfTournamentPlayers,
    dayName: edited?.dayName ?? given.dayName,
    text: edited?.text ?? '',
    time: edited ? toWholeSeconds(toDate(edited.timestamp)) : getDefaultTime(session),
  }));
  const comment = bind('text');
  const pictures = usePictures(edited);
  const booking = useVenueBooking(session, 'DEPOSIT', edited);
  const { shown, toggle } = useShownFields({
    currentDay: Boolean(edited),
    timestamp: false,
    finishedPlace: true,
    totalEntries: true,
  });

  const save = useSaveOnce(() => {
    const { amount: amountCashed = 0, players, time, finishedPlace, dayName, text } = fields;
    if (Number.isNaN(amountCashed)) return NO_AMOUNT;

    const moment = booking.findMoment(time);
    if (!moment) return;
    const data = { amountCashed, finishedPlace, dayName, text, ...pictures.data };
    if (edited) {
      dispatch(updateBustEvent({ id: session.id, bustEventId: edited.id, data }));
      // The session goes by the place of its last bust.
      const isLast = edited === session.events?.findLast(isBustEvent);
      if (isLast && finishedPlace !== edited.finishedPlace) {
        dispatch(setTournamentRank(session.id, finishedPlace));
      }
    } else {
      track('TOURNAMENT_BUSTOUT');
      dispatch(bust(session.id, { ...data, timestamp: toISO(moment) }));
      if (players) dispatch(setNrOfTournamentPlayers(session.id, players));
    }
    booking.book({ amount: amountCashed, moment, description: getTitleForSession(session) });
    if (!edited && isWonWith(stored, amountCashed)) celebrate(session);
  });

  return (
    <PostForm
      name="FinishSessionScreen"
      title={t('SessionScreen.bust')}
      comment={comment}
      pictures={pictures}
      toggles={[
        session.isMultiDay && toggle('currentDay'),
        !edited && toggle('timestamp'),
        toggle('finishedPlace'),
        !edited && toggle('totalEntries'),
      ]}
      button={{ text: edited ? t('Common.save') : t('SessionScreen.bust'), onPress: save }}
    >
      <AmountCard
        autoFocus
        label={t('SessionScreen.amountCashed')}
        sublabel={session.isBounty ? t('SessionScreen.exclBounties') : undefined}
        currency={currency}
        {...bind('amount')}
      />
      <VenueBalanceCard label={t('SessionScreen.paidToBalance')} booking={booking} />
      <TextAreaInput
        placeholder={t('Social.comment')}
        value={comment.value}
        onChangeText={comment.onChange}
      />
      {session.isMultiDay && shown.currentDay && <DayCard autoFocus={!edited} {...bind('dayName')} />}
      {!edited && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfBusting')}
          question={t('SessionScreen.whenDidYouBust')}
          {...bind('time')}
          minimum={getMinimumTime(session)}
        />
      )}
      {shown.finishedPlace && (
        <NumberCard
          optional
          label={t('SessionScreen.finishedPlace')}
          placeholder="optional"
          {...bind('finishedPlace')}
        />
      )}
      {!edited && shown.totalEntries && (
        <NumberCard
          optional
          label={t('SessionScreen.totalPlayers')}
          placeholder="optional"
          {...bind('players')}
        />
      )}
      <Pictures of={pictures} />
    </PostForm>
  );
}
