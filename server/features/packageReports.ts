import { randomUUID } from 'node:crypto';
import type { Session } from '../../src/domain/session/types.ts';
import { getSumOfBullets } from '../../src/domain/staking/money.ts';
import type { StakingPackage } from '../../src/domain/staking/types.ts';
import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import type { PackageReport, PackageReportStaker, PurchasedPackageReport } from '../schema.ts';
import { getUpload } from './files.ts';
import { notify } from './inbox.ts';
import { requireOwnPackage } from './packages.ts';
import { basicUser, findPerson, nameOf } from './people.ts';
import { findPackage } from './records.ts';
import { reportTransactions } from './reportTransactions.ts';

/** The stored part of a report; users and marks are read when it is asked for. */
type Content = Omit<PackageReport, 'id' | 'approved' | 'stakers'> & {
  stakers: (Omit<PackageReportStaker, 'user'> & { userId?: string })[];
};

interface ReportRow {
  id: string;
  package_id: string;
  user_id: string;
  approved: number;
  content: string;
}

/** Older apps gave tournaments no markup and no share for sale of their own. */
const complete = <Part extends { markup?: number | null; maxPercentageSold?: number | null }>(
  parts: Part[],
  pkg?: StakingPackage,
) =>
  parts.map((part) => ({
    ...part,
    markup: part.markup ?? 1,
    maxPercentageSold: part.maxPercentageSold ?? pkg?.maxPercentageSold ?? 1,
  }));

/** Some were stored as incomplete as their package. One that can't be sent would keep back the others, too. */
function contentOf(context: Context, { package_id, content }: ReportRow): Content {
  const report: Content = JSON.parse(content);
  const pkg = findPackage(context, package_id)?.record;
  return {
    ...report,
    tournaments: complete(report.tournaments, pkg),
    transactions: complete(report.transactions, pkg),
  };
}

const toStaker = (
  context: Context,
  { userId, ...staker }: Content['stakers'][number],
): PackageReportStaker => ({
  ...staker,
  user: userId && findPerson(context, userId) ? basicUser(context, userId) : null,
});

function toReport(context: Context, row: ReportRow): PackageReport {
  const { stakers, ...report } = contentOf(context, row);
  return {
    ...report,
    id: row.id,
    approved: !!row.approved,
    stakers: stakers.map((staker) => toStaker(context, staker)),
  };
}

/** A staker gets the report without the other stakers; one who bought twice finds the first share. */
function toPurchased(context: Context, row: ReportRow): PurchasedPackageReport {
  const viewer = signedIn(context);
  const { stakers, ...report } = contentOf(context, row);
  return {
    ...report,
    id: row.id,
    approved: !!row.approved,
    staker: toStaker(context, stakers.find(({ userId }) => userId === viewer)!),
    seen: !!context.sql.get`SELECT 1 FROM seen_reports WHERE report_id = ${row.id} AND user_id = ${viewer}`,
  };
}

const DAY = 24 * 60 * 60 * 1000;

/** Not before the last change that it holds: the clock of the phone may be fast. */
const getTimeOfReport = (now: number, sessions: Session[]): number =>
  Math.min(now + DAY, Math.max(now, ...sessions.map(({ lastUpdatedAt }) => lastUpdatedAt ?? 0)));

const ownReport = ({ sql, viewer }: Context, id: string) =>
  sql.get`SELECT * FROM package_reports WHERE id = ${id} AND user_id = ${viewer ?? null}` as unknown as
    | ReportRow
    | undefined;

export const packageReports: Feature = {
  resolvers: {
    packageReport({ input: { id } }, context) {
      const row = ownReport(context, id);
      return row ? toReport(context, row) : null;
    },

    packageReports({ input: { packageId, limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM package_reports
        WHERE package_id = ${packageId} AND user_id = ${signedIn(context)}
        ORDER BY created_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return (rows as unknown as ReportRow[]).map((row) => toReport(context, row));
    },

    purchasedPackageReports({ input: { packageId, limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM package_reports
        WHERE package_id = ${packageId} AND approved AND ${signedIn(context)} IN
          (SELECT value ->> 'userId' FROM json_each(content -> 'stakers'))
        ORDER BY created_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return (rows as unknown as ReportRow[]).map((row) => toPurchased(context, row));
    },

    generatePackageReport({ input: { id } }, context) {
      const { ownerId, record } = requireOwnPackage(context, id);
      const pkg = { ...record, tournaments: complete(record.tournaments, record) };
      const rows = context.sql.all`SELECT data FROM records
        WHERE kind = 'sessions' AND user_id = ${ownerId} AND deleted_at IS NULL AND data ->> 'packageId' = ${id}`;
      const sessions = rows.map(({ data }): Session => JSON.parse(String(data)));
      const content: Content = {
        packageId: id,
        packageName: pkg.name,
        timestamp: getTimeOfReport(context.now(), sessions),
        currency: pkg.currency,
        totalPackageBuyinInCents: getSumOfBullets(pkg),
        stakers: pkg.stakers.map(({ userId, name, markup, percentageBought, hasPaid, beenPaid }) => ({
          userId,
          name,
          markup,
          percentageBought,
          hasPaid,
          beenPaid,
        })),
        transactions: reportTransactions(pkg, sessions),
        tournaments: pkg.tournaments.map(({ start, startingStack: _, ...tournament }) => ({
          ...tournament,
          bannerUrl: getUpload(tournament.bannerUrl),
          start: start ? new Date(start).toISOString() : null,
        })),
      };
      const row = context.sql.get`INSERT INTO package_reports (id, package_id, user_id, created_at, content)
        VALUES (${randomUUID()}, ${id}, ${ownerId}, ${context.now()}, ${JSON.stringify(content)}) RETURNING *`;
      return toReport(context, row as unknown as ReportRow);
    },

    approvePackageReport({ input: { reportId } }, context) {
      const row = ownReport(context, reportId) ?? refuse('Only the seller may send a report.');
      if (row.approved) return true;
      context.sql.run`UPDATE package_reports SET approved = 1 WHERE id = ${reportId}`;
      const { stakers, packageName } = contentOf(context, row);
      for (const userId of new Set(stakers.map((staker) => staker.userId))) {
        if (!userId || !findPerson(context, userId)) continue;
        notify(context, userId, {
          type: 'NEW_STAKING_REPORT',
          message: `${nameOf(context, row.user_id)} sent you the report of ${packageName}`,
          subjectId: row.user_id,
          packageId: row.package_id,
        });
      }
      return true;
    },

    markPurchasedPackageReportAsSeen({ input: { id } }, context) {
      const user = signedIn(context);
      const row = context.sql.get`SELECT * FROM package_reports WHERE id = ${id} AND approved AND ${user} IN
        (SELECT value ->> 'userId' FROM json_each(content -> 'stakers'))`;
      if (!row) refuse('You hold no share of this package.');
      context.sql.run`INSERT OR IGNORE INTO seen_reports VALUES (${id}, ${user})`;
      return toPurchased(context, row as unknown as ReportRow);
    },
  },
};
