import type { StakingPackage } from './types.ts';

export const getPercentageSold = ({ stakers }: Pick<StakingPackage, 'stakers'>): number =>
  stakers.reduce((sum, { percentageBought }) => sum + percentageBought, 0);
export const getPercentageAvailable = (pkg: StakingPackage): number =>
  Math.max(0, (pkg.maxPercentageSold ?? 1) - getPercentageSold(pkg));
export const getBannerUrl = ({ tournaments }: Pick<StakingPackage, 'tournaments'>): string | undefined =>
  tournaments.find(({ bannerUrl }) => bannerUrl)?.bannerUrl;
export const getSumOfBullets = ({ tournaments }: Pick<StakingPackage, 'tournaments'>): number =>
  tournaments.flatMap(({ bullets }) => bullets).reduce((sum, { buyinInCents }) => sum + buyinInCents, 0);
