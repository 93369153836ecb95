import {
  getCurrentDayName,
  getEventStake,
  getFirstBuyin,
  getStackSize,
  getStakeFromBigBlind,
  hasBigBlind,
} from '@/domain/session';
import type { Session } from '@/domain/session/types';
import type { ParamsOf } from '@/navigation';
import type { CreateHandParams } from '@/navigation/routes/hands';

/** What the form that ends a session is given, wherever it is opened. */
export const getFinishSessionParams = (session: Session): ParamsOf<'FinishSession'> => ({
  sessionId: session.id,
  currency: session.currency,
  sessionType: session.type,
  stopAfterCashout: true,
  dayName: getCurrentDayName(session),
  session,
});

/** The same for a new cost. */
export const getExpenseParams = (session: Session): ParamsOf<'Expense'> => ({
  session,
  category: 'varia',
  currency: session.currency,
  amount: 5,
  sessionType: session.type,
});

const FIRST_BIG_BLIND = 200;

/** The same for a new hand: the blinds and the stack are those that the player noted last, where there are any. */
export function getCreateHandParams(session: Session): CreateHandParams {
  const { id: sessionId, tableSize, location, stake, currency, mttName, events = [] } = session;
  if (session.type === 'Cashgame') {
    return {
      sessionId,
      tableSize,
      location,
      stake,
      currency,
      effStackSize: getFirstBuyin(session)?.amount || undefined,
      enableBbAnte: false,
      enableStraddles: true,
    };
  }
  const blinds = events.findLast(hasBigBlind);
  return {
    sessionId,
    tableSize,
    location,
    mttName,
    currency: '',
    stake: (blinds && getEventStake(blinds)) ?? getStakeFromBigBlind(FIRST_BIG_BLIND),
    effStackSize: getStackSize(events.findLast(getStackSize)) ?? (session.startingStack || undefined),
    enableBbAnte: true,
    enableStraddles: false,
  };
}
