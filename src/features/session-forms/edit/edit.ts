import { writeTypedAmount } from '@/domain/money';
import type { CasinoBalance } from '@/domain/money/types';
import {
  type Expense,
  findFreeMoment,
  getExchangeRateForSession,
  getFirstBuyin,
  getShift,
  getTitleForSession,
  isBustEvent,
  isCashoutEvent,
  moveAlong,
  moveEntry,
  type Session,
  strToNum,
} from '@/domain/session';
import type { Moment, SessionEvent } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { toDate, toISO } from '@/domain/time';
import { getBankrollOfSession, getDefaultBankroll } from '@/state/bankrolls';
import {
  bookForSession,
  getCasinoBalances,
  isBookingOf,
  updateTransactionForVenue,
} from '@/state/casino-balances';
import { getHands, saveHand } from '@/state/hands';
import { editSession, getSessionById } from '@/state/sessions';
import { getHandsPerHour } from '@/state/settings';
import type { AppThunk, RootState } from '@/state/types';
import type { SessionFields, SessionForm } from '../fields';

type Held = Pick<SessionForm, 'fields' | 'bankroll' | 'exchangeRate'>;
type Changed = Held & Pick<SessionForm, 'changed'>;

/** What a venue's balance paid for the session's first buy-in. */
export const findBuyinBooking = (balances: readonly CasinoBalance[], { id, start }: Session) =>
  balances
    .flatMap(({ transactions }) => transactions)
    .find((one) => one.type === 'WITHDRAWAL' && isBookingOf(one, id, start));

/** What the editor begins with. */
export function readSession(session: Session, state: RootState): SessionFields {
  return {
    location: session.location,
    game: session.game,
    currency: session.currency,
    stake: session.stake,
    tableSize: session.tableSize,
    bankrollId: session.bankrollId ?? getDefaultBankroll(state).id,
    buyin: writeTypedAmount(getFirstBuyin(session)?.amount ?? 0),
    paysFromBalance: findBuyinBooking(getCasinoBalances(state), session) !== undefined,
    start: toDate(session.start),
    end: session.end ? toDate(session.end) : undefined,
    cashout: '',
    mttName: session.mttName ?? '',
    startingStack: session.startingStack ? writeTypedAmount(session.startingStack) : '',
    isMultiDay: session.isMultiDay ?? false,
    startingDay: session.startingDay ?? '',
    isBounty: session.isBounty ?? false,
    isAddon: session.isAddon ?? false,
    entries: String(session.nrOfTournamentPlayers || ''),
    rank: String(session.tournamentRank || ''),
    handsPerHour: String(session.handsPerHourOverride || getHandsPerHour(state)),
  };
}

/** What the player changed, and all else as it is by now: another device may have changed it since the editor opened. */
function catchUp(opened: Session, session: Session, form: Changed, state: RootState): Held {
  const { changed } = form;
  const { start, end, currency, bankrollId } = form.fields;
  const fields = { ...readSession(session, state), ...changed };
  // Of a session that has moved to another day the player saw both times on the old one.
  if ((changed.start || changed.end) && getShift(opened, session)) {
    Object.assign(fields, { start, end: end ?? fields.end });
  }
  // A rate leads from one currency into another.
  if ('currency' in changed || 'bankrollId' in changed) {
    return { ...form, fields: { ...fields, currency, bankrollId } };
  }
  const bankroll = getBankrollOfSession(state, session);
  return { fields, bankroll, exchangeRate: String(getExchangeRateForSession(session, bankroll.currency)) };
}

/** Stores what the player changed in the editor, and keeps the balances of the venues in step with it. */
export const saveEdit =
  (opened: Session, changed: Changed): AppThunk =>
  (dispatch, getState) => {
    const { id } = opened;
    const session = getSessionById(getState(), id);
    if (!session) return;
    const form = catchUp(opened, session, changed, getState());
    const handsPerHour = Number.parseInt(form.fields.handsPerHour ?? '', 10);
    const changes = {
      ...getCommonChanges(session, form),
      handsPerHourOverride:
        handsPerHour > 0 && Number.isFinite(handsPerHour) ? handsPerHour : getHandsPerHour(getState()),
    };
    if (session.type === 'Tournament') Object.assign(changes, getTournamentChanges(form));
    const edited = { ...session, ...changes };

    dispatch(editSession(id, changes));
    dispatch(moveBookings(session, edited));
    dispatch(moveHands(session, edited));
    dispatch(
      bookForSession({
        session: edited,
        type: 'WITHDRAWAL',
        amount: form.fields.paysFromBalance ? (getFirstBuyin(edited)?.amount ?? 0) : 0,
        moment: edited.start,
        description: getTitleForSession(edited),
      }),
    );
  };

function getCommonChanges(session: Session, { fields, bankroll, exchangeRate }: Held) {
  const { location, game, currency, stake, tableSize, startingDay } = fields;
  const old = getFirstBuyin(session);
  const closes = (event: SessionEvent) =>
    (isCashoutEvent(event) || isBustEvent(event)) && isSameMoment(event.timestamp, session.end);
  const finishedPlace = strToNum(fields.rank);
  const tellsPlace = (event: SessionEvent) =>
    isBustEvent(event) && event.finishedPlace && event.finishedPlace === session.tournamentRank;
  const moving = [old?.id, session.events?.find(closes)?.id];
  const shift = getShift(session, { start: toISO(fields.start), end: fields.end && toISO(fields.end) });
  const move = <Entry extends { timestamp: Moment }>(entry: Entry) => moveEntry(entry, session, shift);
  // No two entries may have the same moment. Where all of them move, none is in the way.
  const findMoment = (time: Date) => toISO(shift ? time : findFreeMoment(session, time, ...moving));
  const start = findMoment(fields.start);
  const end = fields.end && findMoment(fields.end);
  const buyin: Expense = {
    ...(old ?? { id: sources.newId(), category: 'rebuy' }),
    amount: strToNum(fields.buyin, currency) ?? 0,
    dayName: startingDay || undefined,
    timestamp: start,
  };
  const changes: Partial<Session> = {
    start,
    end,
    exchangeRateOverride: Number(exchangeRate),
    exchangeRateOverrideCurrency: bankroll.currency,
    bankrollId: bankroll.id,
    location,
    game,
    currency,
    stake,
    tableSize,
    expenses: old
      ? session.expenses.map((expense) => (expense === old ? buyin : move(expense)))
      : [buyin, ...session.expenses],
    // What ended the session ends it still. Breaks follow its times by themselves.
    events: end
      ? session.events?.map((event) => {
          if (closes(event)) return { ...event, timestamp: end, ...(tellsPlace(event) && { finishedPlace }) };
          return event.type === 'BREAK' ? event : move(event);
        })
      : session.events,
  };
  if (shift && session.bounties) changes.bounties = session.bounties.map(move);
  return changes;
}

const getTournamentChanges = ({ fields }: Held): Partial<Session> => ({
  mttName: fields.mttName || undefined,
  startingStack: strToNum(fields.startingStack),
  isMultiDay: fields.isMultiDay,
  startingDay: fields.startingDay || undefined,
  isBounty: fields.isBounty,
  isAddon: fields.isAddon,
  nrOfTournamentPlayers: strToNum(fields.entries),
  tournamentRank: strToNum(fields.rank),
});

const isSameMoment = (one: string | Date, other: string | undefined) =>
  other !== undefined && toDate(one).getTime() === toDate(other).getTime();

/** All that the session has booked goes with it to other times and to another venue. */
const moveBookings =
  (before: Session, after: Session): AppThunk =>
  (dispatch, getState) => {
    const shift = getShift(before, after);
    const getBookings = () =>
      getCasinoBalances(getState()).flatMap(({ id: balanceId, transactions }) =>
        transactions
          .filter(({ sessionId }) => sessionId === before.id)
          .map((booked) => ({ balanceId, booked })),
      );
    for (const { balanceId, booked } of getBookings()) {
      const { type, date } = booked;
      let moment = moveAlong(date, before, shift);
      if (type === 'WITHDRAWAL' && isSameMoment(date, before.start)) moment = after.start;
      if (type === 'DEPOSIT' && isSameMoment(date, before.end)) moment = after.end ?? date;
      if (isSameMoment(moment, date)) continue;
      dispatch(updateTransactionForVenue(balanceId, { ...booked, date: moment }));
    }
    if (before.location === after.location && before.currency === after.currency) return;
    for (const { booked } of getBookings()) {
      const { type, date, amount, description } = booked;
      if (type === 'SET_BALANCE') continue;
      dispatch(bookForSession({ session: after, type, amount, moment: date, description }));
    }
  };

/** Those played in it stand in its timeline, too. */
const moveHands =
  (before: Session, after: Session): AppThunk =>
  (dispatch, getState) => {
    const shift = getShift(before, after);
    for (const hand of getHands(getState())) {
      const moment = new Date(hand.timestamp);
      const moved = before.hands.includes(hand.id) ? moveAlong(moment, before, shift) : moment;
      if (moved !== moment) dispatch(saveHand({ ...hand, timestamp: toDate(moved).getTime() }));
    }
  };
