import { addMissing, type Copies, joinFields, joinRemovals, keep, stampFields } from '../joining.ts';
import { none } from '../lists.ts';
import { isCompletePackage } from '../readable.ts';
import { sources } from '../sources.ts';
import { getPriceChange } from './priceChanges.ts';
import { addStakerToPkg } from './stakers.ts';
import type { Staker, StakingPackage } from './types.ts';

/** What the seller may change of a package and of a staker. */
const PACKAGE_FIELDS = [
  'name',
  'description',
  'currency',
  'maxPercentageSold',
  'showOnProfile',
  'hasGeneratedReport',
  'isArchived',
  'chatId',
];
const STAKER_FIELDS = ['name', 'percentageBought', 'markup', 'hasPaid', 'beenPaid'];

/** Notes what a change took out of a package and what else it changed, for devices that don't know of it yet. */
export function noteChange(before: StakingPackage, after: StakingPackage): StakingPackage {
  const removedBefore = before.removed ?? none;
  const stamps = [before, ...before.stakers].flatMap(({ changed = {} }) => Object.values(changed));
  // Also when the clock was set back.
  const last = Math.max(...stamps, ...removedBefore.map((removal) => removal.at));
  const at = Math.max(sources.now(), last + 1);
  const earlier = new Map(before.stakers.map((staker) => [staker.id, staker]));
  const left = new Set(removedBefore.map(({ id }) => id));
  const stakers = after.stakers.map((staker) =>
    earlier.has(staker.id) || left.has(staker.id)
      ? stampFields(staker, earlier.get(staker.id), STAKER_FIELDS, at)
      : staker,
  );
  const pkg = { ...stampFields(after, before, PACKAGE_FIELDS, at), stakers };

  const kept = new Set([...after.stakers, ...after.tournaments].map(({ id }) => id));
  const taken = [
    ...before.stakers.map(({ id, userId }) => ({ id, userId, at })),
    ...before.tournaments.map(({ id }) => ({ id, at })),
  ].filter(({ id }) => !kept.has(id));
  // Stakers who are copied from another package keep their ids.
  const returned = removedBefore
    .filter(({ id, isBack }) => !isBack && kept.has(id))
    .map((removal) => ({ ...removal, at, isBack: true }));
  if (!taken.length && !returned.length) return pkg;
  return { ...pkg, removed: joinRemovals([...taken, ...returned], removedBefore) };
}

/** When a backup brought the package back: noted as if the package were an entry of its own. */
const getBackAt = ({ id, removed = none }: StakingPackage): number =>
  removed.find((removal) => removal.id === id)?.at ?? 0;

/** For what a backup holds: a deletion that other devices knew of before takes the package no more. */
export function bringBack(pkg: StakingPackage): StakingPackage {
  const { id } = pkg;
  const at = Math.max(sources.now(), getBackAt(pkg) + 1);
  return { ...pkg, removed: joinRemovals([{ id, at, isBack: true }], pkg.removed ?? none) };
}

/** Who paid on one phone what a share cost there has not paid for what another phone added to it or its package. */
function checkPayment(staker: Staker, joined: StakingPackage, known: readonly StakingPackage[]): Staker {
  const { id, hasPaid, changed } = staker;
  if (!hasPaid) return staker;
  const isCovered = known.some((pkg) => {
    const paid = pkg.stakers.find((each) => each.id === id && each.hasPaid === hasPaid);
    return paid && !getPriceChange({ pkg, edited: joined, share: staker, shareBefore: paid })?.missing;
  });
  if (isCovered) return staker;
  const at = (changed?.hasPaid ?? hasPaid) + 1;
  return { ...staker, hasPaid: undefined, changed: { ...changed, hasPaid: at } };
}

/** As all records are joined, but a deletion holds unless it was taken back, and nobody has two shares. */
export function joinPackages({ earlier, later }: Copies<StakingPackage>): StakingPackage {
  // A change by a device that didn't know of a deletion undoes none.
  const [deleted, other] = later.deletedAt ? [later, earlier] : [earlier, later];
  if (deleted.deletedAt) {
    const isBack = getBackAt(other) > Math.max(deleted.deletedAt, getBackAt(deleted));
    return isBack ? other : deleted;
  }
  // What makes no sense is kept as it came.
  if (![later, earlier].every(isCompletePackage)) return later;
  const removed = joinRemovals(later.removed ?? none, earlier.removed ?? none);
  const gone = new Set(removed.filter(({ isBack }) => !isBack).map(({ id }) => id));
  const isThere = ({ id }: { id: string }) => !gone.has(id);

  const others = new Map(earlier.stakers.map((staker) => [staker.id, staker]));
  const own = keep(later.stakers, isThere).map((staker) =>
    joinFields(staker, others.get(staker.id), STAKER_FIELDS),
  );
  // Nobody has two shares of one package.
  const users = new Set(own.flatMap(({ userId }) => userId || none));
  const holders = addMissing(
    own,
    earlier.stakers.filter((staker) => isThere(staker) && !users.has(staker.userId ?? '')),
  );
  const tournaments = addMissing(keep(later.tournaments, isThere), earlier.tournaments.filter(isThere));
  const pkg = joinFields(later, earlier, PACKAGE_FIELDS);
  const stakers = holders.map((staker) => checkPayment(staker, { ...pkg, tournaments }, [later, earlier]));
  const isSame =
    pkg === later &&
    removed.every((removal, index) => removal === later.removed?.[index]) &&
    tournaments.length === later.tournaments.length &&
    stakers.length === later.stakers.length &&
    stakers.every((staker, index) => staker === later.stakers[index]);
  return isSame ? later : { ...pkg, removed, stakers, tournaments };
}

/** Whether the package has or had the share: one that was sold comes from the server and from the seller's phone. */
const isKnown = ({ stakers, removed = none }: StakingPackage, id: string): boolean =>
  [...stakers, ...removed].some((each) => each.id === id);

export const addSoldShare = (pkg: StakingPackage, staker: Staker): StakingPackage =>
  isKnown(pkg, staker.id) ? pkg : addStakerToPkg(pkg, staker);
