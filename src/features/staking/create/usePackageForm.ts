import { useMemo } from 'react';
import { none } from '@/domain/lists';
import { getDifferentCurrenciesError, getOptionalIntegerError } from '@/domain/session';
import type { PackageFormInput, PackageTournament, StakingPackage } from '@/domain/staking';
import { getCreateTournamentForm } from '@/state/forms';
import { useAppSelector } from '@/state/store';
import { useFields } from '@/ui/forms';
import { showAmount } from '@/ui/inputs';

/** What a package is made of. One that exists may change elsewhere meanwhile: the form lays its changes over it. */
export function usePackageForm(type: StakingPackage['type'], pkg?: StakingPackage) {
  const { currency } = useAppSelector(getCreateTournamentForm);
  const offered = pkg?.maxPercentageSold ?? 1;
  const offeredText = showAmount(offered * 100);
  const { fields, change, bind } = useFields({
    name: pkg?.name as string | undefined,
    percentage: offeredText,
    showOnProfile: pkg?.showOnProfile ?? true,
    description: pkg?.description ?? '',
    added: none as PackageTournament[],
    removed: none as string[],
    /** The festival of the tournament that was added last, if it came from one. */
    stopId: undefined as string | undefined,
  });
  const { name = 'Staking Package', percentage, showOnProfile, description, added, removed } = fields;

  const isSimple = type === 'SIMPLE';
  const stored = pkg?.tournaments ?? none;
  const tournaments = useMemo(() => {
    // Once saved, what was added is stored while the form still closes.
    const isNew = ({ id }: PackageTournament) => !stored.some((tournament) => tournament.id === id);
    return [...stored, ...added.filter(isNew)].filter(({ id }) => !removed.includes(id));
  }, [stored, added, removed]);
  const getOffered = () => {
    if (!isSimple || !percentage) return 1;
    // The text may show fewer decimals than are stored.
    return percentage === offeredText ? offered : Number(percentage) / 100;
  };
  const values: PackageFormInput = {
    name,
    currency: tournaments[0]?.currency ?? currency,
    maxPercentageSold: getOffered(),
    showOnProfile,
    tournaments,
    type,
    description,
  };
  return {
    fields,
    bind,
    isSimple,
    values,
    addTournament: (tournament: PackageTournament, stopId?: string) =>
      change({ added: [...added, tournament], stopId }),
    removeTournament: ({ id }: PackageTournament) => change({ removed: [...removed, id] }),
    percentageError: isSimple ? getOptionalIntegerError(percentage) : undefined,
    currencyError: getDifferentCurrenciesError(tournaments),
  };
}

export type PackageFormState = ReturnType<typeof usePackageForm>;
