import type { Bankroll } from '../money/types.ts';
import type { Session } from '../session/types.ts';

export interface FoundSessions {
  sessions: Session[];
  /** How many rows didn't become one. */
  sessionsFailed: number;
}

/** What was found in a file of another app. All of it is new. */
export interface ImportResult extends FoundSessions {
  /** In the order in which the file first names them. */
  bankrolls: Bankroll[];
}
