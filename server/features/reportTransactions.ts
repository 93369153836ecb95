import { stackoryRateHistory } from '../../src/domain/money/index.ts';
import {
  belongsToTotalBuyin,
  convertValueForSession,
  getTimelineElements,
} from '../../src/domain/session/index.ts';
import type { Session } from '../../src/domain/session/types.ts';
import type { PackageTournament, StakingPackage } from '../../src/domain/staking/types.ts';
import type { PackageReportTransaction } from '../schema.ts';

/** All money that a package's tournaments cost and brought, and the bullets that were not played. */
export const reportTransactions = (pkg: StakingPackage, sessions: Session[]): PackageReportTransaction[] =>
  pkg.tournaments.flatMap((tournament) =>
    transactionsOf(
      tournament,
      sessions.filter(({ packageTournamentId }) => packageTournamentId === tournament.id),
      pkg.currency,
    ),
  );

function transactionsOf(tournament: PackageTournament, sessions: Session[], currency: string) {
  const rows: PackageReportTransaction[] = [];
  let bullets = 0;
  const add = (type: string, deltaInCents: number, markup: number, details: object) => {
    if (deltaInCents === 0) return;
    const { id, name, maxPercentageSold } = tournament;
    const bulletIndex = Math.max(0, bullets - 1);
    rows.push({
      name,
      type,
      deltaInCents,
      markup,
      maxPercentageSold,
      packageTournamentId: id,
      bulletIndex,
      ...details,
    });
  };

  const entries = sessions.flatMap((session) =>
    getTimelineElements(session).map((entry) => ({ session, ...entry })),
  );
  for (const { session, epoch, ...entry } of entries.sort((a, b) => a.epoch - b.epoch)) {
    const details = { sessionId: session.id, timestamp: epoch };
    // At one rate for all of a session, as its profit is converted.
    const cents = (amount = 0) =>
      Math.round(100 * convertValueForSession(amount, session, session.start, stackoryRateHistory, currency));
    if (entry.type === 'EXPENSE' && belongsToTotalBuyin(entry.item)) {
      const { category, amount } = entry.item;
      // A ticket or a second day takes none of the bullets that were paid for.
      if (category === 'rebuy' && amount !== 0) bullets += 1;
      add(category, -cents(amount), tournament.markup, details);
    }
    // Stakers pay the markup on what they buy and get their plain share of what comes back.
    if (entry.type === 'BOUNTY') add('BOUNTY', cents(entry.item.amount), 1, details);
    if (entry.type === 'EVENT' && entry.item.type === 'BUSTED')
      add('CASH', cents(entry.item.amountCashed), 1, details);
    if (entry.type === 'EVENT' && entry.item.type === 'CASHOUT')
      add('CASH', cents(entry.item.amount), 1, details);
  }

  tournament.bullets.forEach(({ buyinInCents }, bulletIndex) => {
    if (bulletIndex >= bullets) add('REFUND', buyinInCents, tournament.markup, { bulletIndex });
  });
  return rows;
}
