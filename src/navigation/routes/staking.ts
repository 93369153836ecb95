/*
 * Places the seller's side of staking: package pages in the home and tools tabs, the steps of
 * building a package in `StakingPackageStack`, and pickers and offers at the root. Pickers hand
 * their result back through a required `onSelect`, so they can't be opened without one. The root's
 * pickers and the staker editor also turn off the back swipe.
 */
import type {
  PlayingDayFragmentFragment as PlayingDay,
  SentSaleOfferFragmentFragment as SentSaleOffer,
  TournamentStopFragmentFragment as TournamentStop,
  UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import type { PackageTournament, Staker, StakingPackage } from '@/domain/staking/types';
import { above, noSwipe, toolPage, within } from './stacks';

const step = within('StakingPackageStack');

/**
 * Indexed from the domain type, so the steps below follow it when a type is added.
 */
type PackageType = StakingPackage['type'];

/** What the calendar is asked for, and how it answers. */
type PickDayParams = {
  addedTournamentReferences?: string[];
  /**
   * The answer is more than the day: it also carries a `Date` and the stop it belongs to.
   */
  onSelect: (day: PlayingDay & { date: Date; stop: TournamentStop }) => void;
};

export const routes = {
  Staking: within('ToolsStack')(),
  AllPackages: toolPage(),
  StakingPackage: toolPage<{ pkgId: string; tab?: string }>(),
  SharePackage: toolPage<{ pkgId: string }>(),
  StakingIntro: within('StakingOnboardingStack')(),

  QuickCreatePackage: above<{ sessionId: string }>(),
  ChoosePackageType: step(),
  /** A new package of that type, or one to be changed. */
  CreatePackage: step<{ type: PackageType } | { pkgId: string }>(),
  CreatePackageTournament: step<{
    /**
     * The stop's id may be missing, so the receiver can't rely on it.
     */
    onCreate: (tournament: PackageTournament, stopId?: string) => void;
    currency?: string;
    markup?: number;
    percentage?: number;
    previousStopId?: string;
    previousTournamentEpoch?: number;
    addedTournamentReferences?: string[];
    packageType: PackageType;
  }>(),
  PickFestival: step<PickDayParams & { previousStopId?: string; previousTournamentEpoch?: number }>(),
  PickTournament: step<PickDayParams & { stopId: string; initialDateEpoch?: number }>(),
  LinkPackage: step<{ sessionId: string }>(),
  PickPackageTournament: step<{
    pkgId: string;
    sessionId: string;
    /**
     * Answers with an id, unlike `PickPackageScreen`, which hands back a list of stakers.
     */
    onSelect: (tournamentId: string) => void;
  }>(),

  PickFollowerScreen: above<{ onSelect: (user: UserSearchResult) => void }>(noSwipe),
  PickPackageScreen: above<{
    onSelect: (stakers: Staker[]) => void;
    maxPercentageSold: number;
  }>(noSwipe),
  EditStaker: above<{ pkgId: string; stakerId?: string }>(noSwipe),
  OfferStake: above<{ pkgId: string; user: UserSearchResult }>(),
  OfferStakeSuccess: above<{ saleOffer: SentSaleOffer; pkgId: string }>(),
};
