import { sources } from '../sources.ts';
import type { Bullet, PackageTournament, Staker, StakingPackage } from './types.ts';

/** What packages and tournaments take over from a session or from the forms. */
type TournamentDetails = Partial<
  Pick<
    PackageTournament,
    | 'game'
    | 'location'
    | 'start'
    | 'tournamentReference'
    | 'tournamentStopReference'
    | 'bannerUrl'
    | 'isMultiDay'
    | 'isBounty'
    | 'tableSize'
    | 'markup'
    | 'maxPercentageSold'
  >
> & { buyinInCents: number; nbOfBullets: number; currency: string };

type NewPackage = Pick<StakingPackage, 'name' | 'currency' | 'type' | 'maxPercentageSold'> &
  Partial<
    Pick<StakingPackage, 'showOnProfile' | 'dilutionEnabled' | 'stakers' | 'tournaments' | 'description'>
  >;

export type PackageFormInput = Omit<NewPackage, 'maxPercentageSold' | 'dilutionEnabled' | 'stakers'> &
  Partial<Pick<StakingPackage, 'maxPercentageSold'>> &
  Pick<StakingPackage, 'tournaments'>;

export type QuickPackageFormInput = TournamentDetails & { name: string; showOnProfile?: boolean };

type Nullable<Fields> = { [Key in keyof Fields]?: Fields[Key] | null };

/** A tournament of the schedule with its festival, as the server tells it. */
type PickedTournament = Nullable<{
  name: string;
  game: string;
  location: string;
  currency: string;
  /** In units of the currency. */
  buyin: number;
  startDateEpoch: number;
  tournamentReference: string;
  tournamentStopReference: string;
  isMultiday: boolean;
  isBounty: boolean;
  tableSize: number;
  startStack: number;
  stop: { bannerUrl?: string | null };
}>;

export type PackageTournamentFormInput = TournamentDetails & {
  name?: string;
  tournament?: PickedTournament;
};

export const createPackage = (fields: NewPackage): StakingPackage => ({
  version: 2,
  id: sources.newId(),
  timestamp: sources.now(),
  name: fields.name,
  currency: fields.currency,
  showOnProfile: fields.showOnProfile ?? false,
  dilutionEnabled: fields.dilutionEnabled ?? false,
  maxPercentageSold: fields.maxPercentageSold,
  stakers: fields.stakers ?? [],
  tournaments: fields.tournaments ?? [],
  type: fields.type,
  description: fields.description,
});

export const createPackageFromFormInput = ({
  name,
  currency,
  maxPercentageSold = 1,
  showOnProfile,
  tournaments,
  type,
  description,
}: PackageFormInput): StakingPackage =>
  createPackage({ name, currency, maxPercentageSold, showOnProfile, tournaments, type, description });

/** Of the one tournament that a session is played in. */
export function createPackageFromQuickFormInput({
  maxPercentageSold = 1,
  showOnProfile,
  ...input
}: QuickPackageFormInput): StakingPackage {
  const { name, currency } = input;
  const tournaments = [createPackageTournamentFromFormInput(input)];
  return createPackage({ name, currency, maxPercentageSold, showOnProfile, tournaments, type: 'SIMPLE' });
}

/** What a tournament picked from the schedule knows comes before what was typed. */
export function createPackageTournamentFromFormInput({
  tournament: picked,
  ...input
}: PackageTournamentFormInput): PackageTournament {
  return {
    id: sources.newId(),
    name: picked?.name || input.name || 'Tournament',
    game: picked?.game ?? input.game,
    location: picked?.location ?? input.location,
    bullets: createBullets({
      amount: input.nbOfBullets,
      buyinInCents: picked?.buyin ? picked.buyin * 100 : input.buyinInCents,
    }),
    markup: input.markup ?? 1,
    start: picked?.startDateEpoch ?? input.start,
    currency: picked?.currency ?? input.currency,
    tournamentReference: input.tournamentReference ?? picked?.tournamentReference ?? undefined,
    tournamentStopReference: input.tournamentStopReference ?? picked?.tournamentStopReference ?? undefined,
    bannerUrl: input.bannerUrl ?? picked?.stop?.bannerUrl ?? undefined,
    isMultiDay: input.isMultiDay ?? picked?.isMultiday ?? undefined,
    isBounty: input.isBounty ?? picked?.isBounty ?? undefined,
    tableSize: input.tableSize ?? picked?.tableSize ?? undefined,
    startingStack: picked?.startStack ?? undefined,
    maxPercentageSold: input.maxPercentageSold ?? 1,
  };
}

export const createBullets = ({ amount, buyinInCents }: { amount: number; buyinInCents: number }): Bullet[] =>
  Array.from({ length: amount }, () => ({ buyinInCents }));

export const createStaker = (fields: Omit<Staker, 'id'> & { id?: string }): Staker => ({
  id: sources.newId(),
  ...fields,
});

export const updateStaker = (staker: Staker, changes: Partial<Staker>): Staker => ({ ...staker, ...changes });
