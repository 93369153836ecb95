import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/staking';
import { PickFestivalScreen } from './calendar/PickFestivalScreen';
import { PickTournamentScreen } from './calendar/PickTournamentScreen';
import { StakingPackageScreen } from './package/StakingPackageScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Staking: later,
  AllPackages: later,
  StakingPackage: () => StakingPackageScreen,
  SharePackage: later,
  StakingIntro: later,
  QuickCreatePackage: later,
  ChoosePackageType: later,
  CreatePackage: later,
  CreatePackageTournament: later,
  PickFestival: () => PickFestivalScreen,
  PickTournament: () => PickTournamentScreen,
  LinkPackage: later,
  PickPackageTournament: later,
  PickFollowerScreen: later,
  PickPackageScreen: later,
  EditStaker: later,
  RequestStake: later,
  RequestStakeSuccess: later,
  OfferStake: later,
  OfferStakeSuccess: later,
};
