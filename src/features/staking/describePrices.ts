import type { StakingPackageMetaQuery } from '@/api/operations';
import { formatMoney } from '@/domain/money';
import {
  getNameOfLinkedStaker,
  getPriceChange,
  type PackageFormInput,
  type PriceChange,
  type StakingPackage,
} from '@/domain/staking';

interface Share {
  percentageBought: number;
  markup?: number | null;
  hasPaid?: number;
}

/**
 * "$110.00 → $275.00, $165.00 still to be paid", where the share was paid for. The new price may be in another
 * currency.
 */
export function describePriceChange(
  { before, now, missing, tooMuch }: PriceChange,
  hasPaid: boolean,
  currency: string,
  newCurrency = currency,
): string {
  const inOld = (cents: number) => formatMoney({ currency, amount: cents / 100 });
  const inNew = (cents: number) => formatMoney({ currency: newCurrency, amount: cents / 100 });
  const debts = [
    tooMuch && `give back ${inOld(tooMuch)}`,
    missing && `${inNew(missing)} still to be paid`,
  ].filter(Boolean);
  // The two stay on one line.
  const prices = `${inOld(before)}\u00a0→\u00a0${inNew(now)}`;
  return [prices, ...(hasPaid ? debts : [])].join(', ');
}

/** Tells whose prices an edit changes: of those who hold a share, and of those who may yet come to hold one. */
export function describePrices(
  pkg: StakingPackage,
  values: PackageFormInput,
  proposals: StakingPackageMetaQuery | undefined,
): string | undefined {
  const edited = { ...pkg, ...values };
  const describe = (name: string, { hasPaid, markup, ...share }: Share) => {
    const change = getPriceChange({ pkg, edited, share: { ...share, markup: markup ?? undefined } });
    return change
      ? `${name}: ${describePriceChange(change, Boolean(hasPaid), pkg.currency, edited.currency)}`
      : [];
  };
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
