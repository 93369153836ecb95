import { getPercentageSold } from '../../src/domain/staking/money.ts';
import type { PackageTournament, Staker } from '../../src/domain/staking/types.ts';
import { type Context, type Feature, type Row, refuse, signedIn } from '../context.ts';
import type {
  PublicPackage,
  PublicPackageTournament,
  PurchasedPackage,
  StakingPackageBlurb,
} from '../schema.ts';
import { getUpload } from './files.ts';
import { notify } from './inbox.ts';
import { basicUser, findPerson, nameOf } from './people.ts';
import { findPackage, readEach, type Stored } from './records.ts';
import { publicSessions } from './sessions.ts';

export const requirePackage = (context: Context, id: string) =>
  findPackage(context, id) ?? refuse('This package does not exist any more.');

export function requireOwnPackage(context: Context, id: string) {
  const stored = requirePackage(context, id);
  if (stored.ownerId !== signedIn(context)) refuse('Only its seller may do this with a package.');
  return stored;
}

const toTournament = ({ start, bullets, ...tournament }: PackageTournament): PublicPackageTournament => ({
  ...tournament,
  bannerUrl: getUpload(tournament.bannerUrl),
  start: start ? new Date(start).toISOString() : null,
  bullets: bullets.map(({ buyinInCents }) => ({ buyinInCents })),
});

const stakesOf = ({ record }: Stored<'packages'>, userId: string | undefined): Staker[] =>
  userId ? record.stakers.filter((staker) => staker.userId === userId) : [];

/** Results, stakers and the seller's own marks are nobody else's business. */
export function publicPackage(context: Context, stored: Stored<'packages'>): PublicPackage {
  const { id, timestamp, name, description, currency, type, tournaments, ...pkg } = stored.record;
  return {
    id,
    timestamp,
    name,
    description,
    currency,
    type,
    dilutionEnabled: pkg.dilutionEnabled,
    maxPercentageSold: pkg.maxPercentageSold,
    percentageSold: getPercentageSold(stored.record),
    tournaments: tournaments.map(toTournament),
    user: basicUser(context, stored.ownerId),
    isStakingAlready: stakesOf(stored, context.viewer).length > 0,
  };
}

function purchasedPackage(context: Context, stored: Stored<'packages'>): PurchasedPackage {
  const stakes = stakesOf(stored, signedIn(context));
  return {
    ...publicPackage(context, stored),
    percentageBought: stakes.reduce((sum, { percentageBought }) => sum + percentageBought, 0),
    markupOverride: stakes[0]?.markup,
    hiddenByUser: !!context.sql.get`SELECT 1 FROM finished_packages
      WHERE user_id = ${signedIn(context)} AND package_id = ${stored.record.id}`,
  };
}

/**
 * Remembers that the user holds a share of the package, and answers whether that is news. Whoever bought one has the
 * seller's answer already and needs no second notice.
 */
export const noteStaker = ({ sql }: Context, packageId: string, userId: string) =>
  sql.run`INSERT OR IGNORE INTO known_stakers VALUES (${packageId}, ${userId})`.changes > 0;

/** Tells the stakers whom the seller put into a package with this run, or with those that it began. */
export function tellNewStakers(context: Context, userId: string, revision: number) {
  const changed = context.sql.all`SELECT id FROM records
    WHERE user_id = ${userId} AND kind = 'packages' AND revision >= ${revision}`;
  readEach(changed, ({ id }) => {
    const stored = findPackage(context, String(id));
    if (stored?.ownerId !== userId) return;
    for (const staker of stored.record.stakers) {
      if (!staker.userId || !findPerson(context, staker.userId)) continue;
      if (!noteStaker(context, stored.record.id, staker.userId)) continue;
      notify(context, staker.userId, {
        type: 'ADDED_TO_PACKAGE',
        message: `${nameOf(context, userId)} added you to ${stored.record.name}`,
        subjectId: userId,
        packageId: stored.record.id,
      });
    }
  });
}

/** Whoever knows a package's id can bring another one with it: that one is never shown. */
const readPackages = <Result>(context: Context, rows: Row[], read: (stored: Stored<'packages'>) => Result) =>
  readEach(rows, ({ user_id, id }) => {
    const stored = findPackage(context, String(id));
    return stored?.ownerId === user_id ? read(stored!) : undefined;
  });

/** The card of a package in a message. */
export function packageBlurb(context: Context, id: string): StakingPackageBlurb | null {
  const stored = findPackage(context, id);
  return (
    (stored && {
      id,
      name: stored.record.name,
      bannerUrl: getUpload(stored.record.tournaments[0]?.bannerUrl),
      userAvatarUrl: basicUser(context, stored.ownerId).avatarUrl,
      ownerName: nameOf(context, stored.ownerId),
      percentageSold: getPercentageSold(stored.record),
      maxPercentageSold: stored.record.maxPercentageSold,
    }) ??
    null
  );
}

export const packages: Feature = {
  resolvers: {
    publicPackage({ input: { id } }, context) {
      const stored = findPackage(context, id);
      return stored ? publicPackage(context, stored) : null;
    },

    publicPackagesOfUser({ input: { handle, limit, offset } }, context) {
      const rows = context.sql.all`SELECT user_id, id FROM shown_records
        WHERE kind = 'packages' AND deleted_at IS NULL AND data ->> 'showOnProfile'
          AND user_id = (SELECT id FROM users WHERE handle = ${handle})
        ORDER BY data ->> 'timestamp' DESC LIMIT ${limit} OFFSET ${offset}`;
      return readPackages(context, rows, (stored) => publicPackage(context, stored));
    },

    /** Those that the viewer would find in the feed of the package. */
    publicSessionsOfPackage({ input: { packageId, limit, offset } }, context) {
      const viewer = context.viewer ?? null;
      const seller = findPackage(context, packageId)?.ownerId ?? null;
      const rows = context.sql.all`SELECT session_id AS id FROM session_updates
        WHERE timestamp <= ${context.now()} AND package_id = ${packageId} AND player_id = ${seller}
          AND (on_profile OR player_id = ${viewer}
            OR session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}))
        GROUP BY session_id ORDER BY max(timestamp) DESC LIMIT ${limit} OFFSET ${offset}`;
      return publicSessions(context, rows);
    },

    purchasedPackage({ input: { id } }, context) {
      const stored = findPackage(context, id);
      return stored && stakesOf(stored, signedIn(context)).length ? purchasedPackage(context, stored) : null;
    },

    purchasedPackages({ input: { limit, offset } }, context) {
      const rows = context.sql.all`SELECT user_id, id FROM shown_records
        WHERE kind = 'packages' AND deleted_at IS NULL AND ${signedIn(context)} IN
          (SELECT CASE type WHEN 'object' THEN value ->> 'userId' END FROM json_each(data -> 'stakers'))
        ORDER BY data ->> 'timestamp' DESC LIMIT ${limit} OFFSET ${offset}`;
      return readPackages(context, rows, (stored) => purchasedPackage(context, stored));
    },

    hidePurchasedPackage({ input: { id, hide } }, context) {
      const user = signedIn(context);
      const stored = requirePackage(context, id);
      if (!stakesOf(stored, user).length) refuse('You hold no share of this package.');
      if (hide) context.sql.run`INSERT OR IGNORE INTO finished_packages VALUES (${user}, ${id})`;
      else context.sql.run`DELETE FROM finished_packages WHERE user_id = ${user} AND package_id = ${id}`;
      return purchasedPackage(context, stored);
    },
  },
};
