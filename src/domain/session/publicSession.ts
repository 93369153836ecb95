import { sum } from '../lists.ts';
import { memoizeByIdentity } from '../memo.ts';
import { belongsToTotalBuyin } from './money.ts';

/** What the server tells of another player's session, as far as its figures need it. */
export interface PublicSession {
  events?: readonly PublicEvent[] | null;
}
interface PublicEvent {
  __typename?: string;
  amount?: number | null;
  amountCashed?: number | null;
  category?: string | null;
  fromStack?: boolean | null;
}

export const getCashoutPublicSession = (session: PublicSession): number =>
  sum(session.events, (event) => {
    if (event.__typename === 'BustEvent') return event.amountCashed;
    return event.__typename === 'CashoutEvent' || event.__typename === 'BountyEvent' ? event.amount : 0;
  });

const profitBy = (counts: (event: PublicEvent) => boolean) =>
  memoizeByIdentity(
    (session: PublicSession) =>
      getCashoutPublicSession(session) -
      sum(session.events, (event) =>
        event.__typename === 'ExpenseEvent' && counts(event) ? event.amount : 0,
      ),
  );
const profitWithCosts = profitBy((event) => !event.fromStack);
const profitWithoutCosts = profitBy(belongsToTotalBuyin);

export const getProfitPublicSession = (session: PublicSession, withoutCosts = false): number =>
  withoutCosts ? profitWithoutCosts(session) : profitWithCosts(session);
