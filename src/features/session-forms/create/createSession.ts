/*
 * Builds a session record from the form's fields and leaves storing it to the caller. A base
 * record serves both kinds; a cash game needs little more, while a tournament lays its own fields
 * over it. The end decides the rest: with one, the session is over and gets a closing event,
 * without one it is live.
 */
import type { Bankroll } from '@/domain/money/types';
import {
  createBustEvent,
  createCashoutEvent,
  type Session,
  type SessionKind,
  strToNum,
} from '@/domain/session';
import { sources } from '@/domain/sources';
import { toISO } from '@/domain/time';
import type { CreateSessionParams } from '@/navigation/routes/session-forms';
import type { SessionFields } from '../fields';

interface Surroundings {
  /**
   * Given by the caller, who thus knows the id before the record exists.
   */
  id: string;
  bankroll: Bankroll;
  /** Units of the bankroll's currency for one of the session's. */
  exchangeRate: string;
  /** What a tournament of the schedule or of a package brings along. */
  origin?: CreateSessionParams;
}

/** The record of a session that starts now, or that was played already. */
export function createSession(type: SessionKind, fields: SessionFields, given: Surroundings): Session {
  const { bankroll } = given;
  const start = toISO(fields.start);
  const end = fields.end && toISO(fields.end);
  // The buy-in becomes the first expense, stamped with the start; text that gives no amount counts
  // as 0. The rate is that of the form, so "1.25" is stored as 1.25 along with the bankroll's
  // currency.
  const session: Session = {
    version: 3,
    id: given.id,
    type,
    environment: 'Live',
    location: fields.location,
    currency: fields.currency,
    exchangeRateOverride: Number(given.exchangeRate),
    exchangeRateOverrideCurrency: bankroll.currency,
    bankrollId: bankroll.id,
    stake: fields.stake,
    tableSize: fields.tableSize,
    game: fields.game,
    public: false,
    start,
    end,
    note: '',
    expenses: [
      {
        id: sources.newId(),
        category: 'rebuy',
        amount: strToNum(fields.buyin, fields.currency) ?? 0,
        timestamp: start,
      },
    ],
    bounties: [],
    events: [],
    players: [],
    hands: [],
    createdAt: sources.now(),
    wasLiveSession: !end,
  };
  // Goes into the closing event only, so a cashout left in the form of a live session has no
  // effect.
  const won = strToNum(fields.cashout, fields.currency);
  if (type === 'Cashgame') {
    return end ? { ...session, events: [createCashoutEvent({ timestamp: end, amount: won })] } : session;
  }

  const { origin = {} } = given;
  // An empty day becomes undefined, both here and on the buy-in.
  const startingDay = fields.startingDay || undefined;
  // The spread has to come first, as the keys after it replace those of the base: stake, expenses,
  // events and `public`. With stakers ['bob'] the session is public and followed by bob; with none
  // it is private and the whitelist is empty.
  return {
    ...session,
    stake: '5/10',
    mttName: fields.mttName || undefined,
    startingStack: strToNum(fields.startingStack),
    isMultiDay: fields.isMultiDay,
    startingDay,
    isBounty: fields.isBounty,
    isAddon: fields.isAddon,
    nrOfTournamentPlayers: strToNum(fields.entries),
    tournamentRank: strToNum(fields.rank),
    expenses: session.expenses.map((buyin) => ({ ...buyin, dayName: startingDay })),
    events: end ? [createBustEvent({ timestamp: end, amountCashed: won })] : [],
    public: Boolean(origin.stakerIds?.length),
    followerWhitelist: origin.stakerIds ?? [],
    tournamentStopReference: origin.tournamentStopReference,
    tournamentReference: origin.tournamentReference,
    tournamentDayReference: origin.tournamentDayReference,
    bannerUrl: origin.bannerUrl,
    packageId: origin.packageId,
    packageTournamentId: origin.packageTournamentId,
  };
}
