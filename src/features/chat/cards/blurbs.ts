/*
 * Builds the short records that chat cards draw from a full hand or staking package. Both
 * functions return a new object whose `__typename` says which kind it is.
 */
import { summarizeHand } from '@/domain/hand/blurb';
import type { Hand } from '@/domain/hand/types';
import { getPercentageSold } from '@/domain/staking/money';
import type { StakingPackage } from '@/domain/staking/types';
import type { PublicHandBlurb, StakingPackageBlurb } from '../types';

/** These are what the server makes of the same records, for messages that it doesn't have yet. */

export const convertHandToHandBlurb = (hand: Hand): PublicHandBlurb => ({
  __typename: 'PublicHandBlurb',
  ...summarizeHand(hand),
});

interface Owner {
  avatarUrl?: string | null;
  name?: string | null;
  handle?: string | null;
}

/**
 * The banner is that of the first tournament, or null without tournaments. `??` skips null and
 * undefined but not an empty string, so an empty name doesn't fall back to the handle.
 */
export const convertPackageToBlurb = (
  stakingPackage: StakingPackage,
  owner?: Owner | null,
): StakingPackageBlurb => ({
  __typename: 'StakingPackageBlurb',
  id: stakingPackage.id,
  name: stakingPackage.name,
  bannerUrl: stakingPackage.tournaments[0]?.bannerUrl ?? null,
  userAvatarUrl: owner?.avatarUrl ?? null,
  ownerName: owner?.name ?? owner?.handle ?? 'Unknown',
  percentageSold: getPercentageSold(stakingPackage),
  maxPercentageSold: stakingPackage.maxPercentageSold,
});
