import { getCurrentDayName } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import type { RootRoutes } from '@/navigation';

/** What the form that ends a session is given, wherever it is opened. */
export const getFinishSessionParams = (session: Session): RootRoutes['FinishSession'] => ({
  sessionId: session.id,
  currency: session.currency,
  sessionType: session.type,
  stopAfterCashout: true,
  dayName: getCurrentDayName(session),
  session,
});

/** The same for a new cost. */
export const getExpenseParams = (session: Session): RootRoutes['Expense'] => ({
  session,
  category: 'varia',
  currency: session.currency,
  amount: 5,
  sessionType: session.type,
});
