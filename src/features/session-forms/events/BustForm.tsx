import { useState } from 'react';
import { getTitleForSession, isBustEvent } from '@/domain/session';
import { toDate, toISO, toWholeSeconds } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { track } from '@/platform/analytics';
import { bust, getSessionById, setNrOfTournamentPlayers, updateBustEvent } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AmountCard, NumberCard, TimeCard, useImagePickerState, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { DayCard, VenueBalanceCard } from './cards';
import { EventForm, Pictures, useShownFields } from './EventForm';
import { findFreeMoment, getDefaultTime, getMinimumTime } from './eventTime';
import { isWonWith, NO_AMOUNT, useCelebration } from './result';
import { useVenueBooking } from './useVenueBooking';

/** A tournament ends with the player's elimination. */
export function BustForm({ session, currency, editBustId, ...given }: RootRoutes['FinishSession']) {
  const dispatch = useAppDispatch();
  const celebrate = useCelebration();
  const stored = useAppSelector((state) => getSessionById(state, session.id));
  const edited = session.events?.filter(isBustEvent).find(({ id }) => id === editBustId);

  const [amount, setAmount] = useState(edited?.amountCashed ?? given.amount);
  const [place, setPlace] = useState(edited?.finishedPlace ?? given.rank);
  const [players, setPlayers] = useState(session.nrOfTournamentPlayers);
  const [dayName, setDayName] = useState(edited?.dayName ?? given.dayName);
  const [comment, setComment] = useState(edited?.text ?? '');
  const pictures = useImagePickerState(edited?.imgUris, edited?.imgAspectRatios);
  const [time, setTime] = useState(() =>
    edited ? toWholeSeconds(toDate(edited.timestamp)) : getDefaultTime(session),
  );
  const booking = useVenueBooking(session, 'DEPOSIT', edited && time);
  const { shown, toggle } = useShownFields({
    currentDay: Boolean(edited),
    timestamp: false,
    finishedPlace: true,
    totalEntries: true,
  });

  const save = useSaveOnce(() => {
    const amountCashed = amount ?? 0;
    if (Number.isNaN(amountCashed)) return NO_AMOUNT;

    const { uris: imgUris, aspectRatios: imgAspectRatios } = pictures;
    const data = { amountCashed, finishedPlace: place, dayName, text: comment, imgUris, imgAspectRatios };
    const moment = edited ? time : findFreeMoment(session, time);
    if (edited) {
      dispatch(updateBustEvent({ id: session.id, bustEventId: edited.id, data }));
    } else {
      track('TOURNAMENT_BUSTOUT');
      dispatch(bust(session.id, { ...data, timestamp: toISO(moment) }));
      if (players) dispatch(setNrOfTournamentPlayers(session.id, players));
      if (isWonWith(stored, amountCashed)) celebrate(session);
    }
    booking.book(amountCashed, moment, getTitleForSession(session));
  });

  return (
    <EventForm
      name="FinishSessionScreen"
      title={t('SessionScreen.bust')}
      comment={comment}
      onComment={setComment}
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
        value={amount}
        onChange={setAmount}
      />
      <VenueBalanceCard label={t('SessionScreen.paidToBalance')} booking={booking} />
      <TextAreaInput placeholder={t('Social.comment')} value={comment} onChangeText={setComment} />
      {session.isMultiDay && shown.currentDay && (
        <DayCard autoFocus={!edited} value={dayName} onChange={setDayName} />
      )}
      {!edited && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfBusting')}
          question={t('SessionScreen.whenDidYouBust')}
          value={time}
          onChange={setTime}
          minimum={getMinimumTime(session)}
        />
      )}
      {shown.finishedPlace && (
        <NumberCard
          optional
          label={t('SessionScreen.finishedPlace')}
          placeholder="optional"
          value={place}
          onChange={setPlace}
        />
      )}
      {!edited && shown.totalEntries && (
        <NumberCard
          optional
          label={t('SessionScreen.totalPlayers')}
          placeholder="optional"
          value={players}
          onChange={setPlayers}
        />
      )}
      <Pictures of={pictures} />
    </EventForm>
  );
}
