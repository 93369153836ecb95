import { sources } from '../sources.ts';
import { now, toISO } from '../time/index.ts';
import { getFirstBuyin } from './money.ts';
import type { Session } from './types.ts';

const sameAgain = [
  'location',
  'currency',
  'environment',
  'stake',
  'tableSize',
  'game',
  'type',
  'mttName',
  'startingStack',
  'nrOfTournamentPlayers',
  'isAddon',
  'bankrollId',
  'keywords',
  'isMultiDay',
  'startingDay',
  'isBounty',
  'handsPerHourOverride',
] as const satisfies (keyof Session)[];

/** A session like another one that starts now, with the same first buy-in. */
export function duplicateSession(session: Session): Session {
  const start = toISO(now());
  const same = Object.fromEntries(sameAgain.map((field) => [field, session[field]]));
  return {
    ...(same as Pick<Session, (typeof sameAgain)[number]>),
    version: 3,
    id: sources.newId(),
    start,
    note: '',
    expenses: [
      {
        id: sources.newId(),
        category: 'rebuy',
        amount: getFirstBuyin(session)?.amount ?? 0,
        timestamp: start,
      },
    ],
    bounties: [],
    players: [],
    hands: [],
  };
}
