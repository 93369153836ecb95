import { none } from '../lists.ts';
import { isCompletePackage } from '../readable.ts';
import type { Session } from '../session/types.ts';
import { getStakerIdsForPackage } from './stakers.ts';
import type { StakingPackage } from './types.ts';

/** The app's users who came to hold a share, and those who hold none any more. */
export function compareStakers(before: StakingPackage, now: StakingPackage) {
  const [earlier = none, present = none] = [before, now].map((pkg) =>
    isCompletePackage(pkg) ? getStakerIdsForPackage(pkg) : none,
  );
  return {
    joined: present.filter((user) => !earlier.includes(user)),
    left: earlier.filter((user) => !present.includes(user)),
  };
}

/** Stakers follow the sessions played for them while they hold a share. */
export function changeFollowers<Played extends Pick<Session, 'public' | 'followerWhitelist'>>(
  session: Played,
  { joined, left }: Record<'joined' | 'left', readonly string[]>,
): Played {
  const followers = session.followerWhitelist ?? none;
  const next = followers.filter((user) => !left.includes(user));
  if (session.public) next.push(...joined.filter((user) => !next.includes(user)));
  const isSame = next.length === followers.length && next.every((user, index) => user === followers[index]);
  return isSame ? session : { ...session, followerWhitelist: next };
}

/** Users who held a share and hold none any more. */
export function getFormerStakerIds(pkg: StakingPackage): string[] {
  const present = getStakerIdsForPackage(pkg);
  return (pkg.removed ?? none).flatMap(({ userId }) => userId || none).filter((id) => !present.includes(id));
}
