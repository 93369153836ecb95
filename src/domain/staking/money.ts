import { sum } from '../lists.ts';
import { formatMarkup, formatMoney } from '../money/index.ts';
import type { Staker } from './types.ts';

type Optional<Value> = Value | null | undefined;

/** What a package costs to its buyers is told alike by the player's own record and by the server's. */
export interface PricedPackage {
  maxPercentageSold?: Optional<number>;
  tournaments: readonly PricedTournament[];
}

interface PricedTournament {
  bullets: readonly { buyinInCents?: Optional<number> }[];
  markup?: Optional<number>;
  maxPercentageSold?: Optional<number>;
  bannerUrl?: Optional<string>;
}

type Shares = readonly { percentageBought: number; markup?: Optional<number> }[];

/** The server counts the shares of packages whose stakers it doesn't tell. */
export type SoldPackage = { maxPercentageSold?: Optional<number> } & (
  | { stakers: Shares }
  | { percentageSold: number }
);

/**
 * What the stakers hold of a tournament's action, and what they pay of its buy-ins: more, if there is a markup.
 * The player's profit is what these leave.
 */
export function getStakersPart(
  stakers: Shares,
  { markup, maxPercentageSold }: Pick<PricedTournament, 'markup' | 'maxPercentageSold'>,
): { held: number; paid: number } {
  const offered = maxPercentageSold ?? 1;
  return {
    held: offered * sum(stakers, (staker) => staker.percentageBought),
    paid: offered * sum(stakers, (staker) => staker.percentageBought * (staker.markup ?? markup ?? 1)),
  };
}

const getBullets = ({ tournaments, maxPercentageSold }: PricedPackage) =>
  tournaments.flatMap((tournament) =>
    tournament.bullets.map(({ buyinInCents }) => ({
      buyin: buyinInCents ?? 0,
      markup: tournament.markup,
      offered: tournament.maxPercentageSold ?? maxPercentageSold ?? 1,
    })),
  );

/** In cents, as all amounts here. A markup given replaces those of the tournaments. */
export const calculatePackageCost = (
  pkg: PricedPackage,
  fraction: number,
  markup?: Optional<number>,
): number =>
  fraction * sum(getBullets(pkg), (bullet) => bullet.buyin * (markup ?? bullet.markup ?? 1) * bullet.offered);

/** What that share of a package costs: "$1,100.00". */
export const formatPackageCost = (
  pkg: PricedPackage & { currency?: Optional<string> },
  fraction: number,
  markup?: Optional<number>,
): string =>
  formatMoney({ currency: pkg.currency || 'USD', amount: calculatePackageCost(pkg, fraction, markup) / 100 });

export const getPackageCostForStaker = (
  pkg: PricedPackage,
  staker: Pick<Staker, 'percentageBought' | 'markup'>,
): number => calculatePackageCost(pkg, staker.percentageBought, staker.markup);

export const getMaxSoldInCents = (pkg: PricedPackage): number => calculatePackageCost(pkg, 1);

export const getAmountSoldInCents = (pkg: PricedPackage & { stakers: Shares }): number =>
  getMaxSoldInCents(pkg) * getPercentageSold(pkg);

export const getPercentageSold = (pkg: SoldPackage): number =>
  'percentageSold' in pkg ? pkg.percentageSold : sum(pkg.stakers, ({ percentageBought }) => percentageBought);

export const getNbOfBullets = (pkg: PricedPackage): number => getBullets(pkg).length;

export const getSumOfBullets = (pkg: PricedPackage): number => sum(getBullets(pkg), ({ buyin }) => buyin);

export const getBannerUrl = ({
  tournaments,
}: {
  tournaments: readonly Pick<PricedTournament, 'bannerUrl'>[];
}): string | undefined => tournaments.find(({ bannerUrl }) => bannerUrl)?.bannerUrl ?? undefined;

/** Weighted by buy-in. */
export const getAverageMarkup = (pkg: PricedPackage): number =>
  sum(getBullets(pkg), ({ buyin, markup }) => buyin * (markup ?? 1)) / getSumOfBullets(pkg);

export function getMinAndMaxMarkup(pkg: PricedPackage): { min?: number; max?: number } {
  const markups = getBullets(pkg).flatMap(({ markup }) => markup ?? []);
  return markups.length ? { min: Math.min(...markups), max: Math.max(...markups) } : {};
}

/** "1.10", "1.05-1.20"; nothing for a package without bullets. */
export function getMarkupRange(pkg: PricedPackage, markup?: Optional<number>): string {
  const { min, max } = markup ? { min: markup, max: markup } : getMinAndMaxMarkup(pkg);
  if (min === undefined || max === undefined) return '';
  return (min === max ? '' : `${formatMarkup(min)}-`) + formatMarkup(max);
}

/** "1.10 markup" */
export function getMarkupString(pkg: PricedPackage, markup?: Optional<number>): string {
  const range = getMarkupRange(pkg, markup);
  return range && `${range} markup`;
}

export const hasRelevantMaxPercentageSold = ({
  tournaments,
}: {
  tournaments: readonly Pick<PricedTournament, 'maxPercentageSold'>[];
}): boolean => tournaments.some(({ maxPercentageSold }) => (maxPercentageSold ?? 1) !== 1);
