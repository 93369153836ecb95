/*
 * Builds the text that tells a seller which prices a save would change, or undefined when none
 * does. The stored package is compared with a copy that has the form's values laid over it.
 * Stakers, received requests and sent offers all go through the same describe, in that order.
 */
import type { StakingPackageMetaQuery } from '@/api/operations';
import { formatMoney } from '@/domain/money';
import {
  getNameOfLinkedStaker,
  getPriceChange,
  type PackageFormInput,
  type StakingPackage,
} from '@/domain/staking';

interface Share {
  percentageBought: number;
  markup?: number | null;
  hasPaid?: number;
}

/** Tells whose prices an edit changes: of those who hold a share, and of those who may yet come to hold one. */
export function describePrices(
  pkg: StakingPackage,
  values: PackageFormInput,
  proposals: StakingPackageMetaQuery | undefined,
): string | undefined {
  const edited = { ...pkg, ...values };
  // Amounts are in cents, so 5000 is formatted as 50. Money to give back is told in the old
  // currency, money still due in the new one.
  const inOld = (cents: number) => formatMoney({ currency: pkg.currency, amount: cents / 100 });
  const inNew = (cents: number) => formatMoney({ currency: edited.currency, amount: cents / 100 });

  const describe = (name: string, share: Share) => {
    const change = getPriceChange({ pkg, edited, share: { ...share, markup: share.markup ?? undefined } });
    // The empty array vanishes in flatMap, so an unchanged price leaves no line.
    if (!change) return [];
    const { before, now, missing, tooMuch } = change;
    const debts = [
      tooMuch && `give back ${inOld(tooMuch)}`,
      missing && `${inNew(missing)} still to be paid`,
    ].filter(Boolean);
    // The two stay on one line.
    const prices = `${inOld(before)}\u00a0→\u00a0${inNew(now)}`;
    return [`${name}: ${prices}`, ...(share.hasPaid ? debts : [])].join(', ');
  };
  // Without proposals both lists are empty, and the stakers alone are told of.
  const { receivedPurchaseRequests: requests = [], sentSaleOffersByPackageId: offers = [] } = proposals ?? {};
  const lines = [
    ...pkg.stakers.flatMap((staker) => describe(staker.name, staker)),
    ...requests.flatMap(({ sender, percentage, markup }) =>
      describe(`${getNameOfLinkedStaker(sender)} (requested)`, { percentageBought: percentage, markup }),
    ),
    ...offers.flatMap(({ receiver, percentage, markup }) =>
      describe(`${getNameOfLinkedStaker(receiver)} (offered)`, { percentageBought: percentage, markup }),
    ),
  ];
  return lines.length ? ['If you save, these prices change:', ...lines].join('\n\n') : undefined;
}
