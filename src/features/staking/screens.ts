import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/staking';
import { AllPackagesScreen } from './AllPackagesScreen';
import { ChoosePackageTypeScreen } from './create/ChoosePackageTypeScreen';
import { CreatePackageScreen } from './create/CreatePackageScreen';
import { CreatePackageTournamentScreen } from './create/CreatePackageTournamentScreen';
import { PickFestivalScreen } from './create/PickFestivalScreen';
import { PickTournamentScreen } from './create/PickTournamentScreen';
import { SharePackageScreen } from './package/SharePackageScreen';
import { StakingPackageScreen } from './package/StakingPackageScreen';
import { StakingIntroScreen } from './StakingIntroScreen';
import { StakingScreen } from './StakingScreen';
import { LinkPackageScreen } from './session/LinkPackageScreen';
import { PickPackageTournamentScreen } from './session/PickPackageTournamentScreen';
import { QuickCreatePackageScreen } from './session/QuickCreatePackageScreen';
import { EditStakerScreen } from './stakers/EditStakerScreen';
import { OfferStakeScreen } from './stakers/OfferStakeScreen';
import { OfferStakeSuccessScreen } from './stakers/OfferStakeSuccessScreen';
import { PickFollowerScreen } from './stakers/PickFollowerScreen';
import { PickPackageScreen } from './stakers/PickPackageScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Staking: () => StakingScreen,
  AllPackages: () => AllPackagesScreen,
  StakingPackage: () => StakingPackageScreen,
  SharePackage: () => SharePackageScreen,
  StakingIntro: () => StakingIntroScreen,
  QuickCreatePackage: () => QuickCreatePackageScreen,
  ChoosePackageType: () => ChoosePackageTypeScreen,
  CreatePackage: () => CreatePackageScreen,
  CreatePackageTournament: () => CreatePackageTournamentScreen,
  PickFestival: () => PickFestivalScreen,
  PickTournament: () => PickTournamentScreen,
  LinkPackage: () => LinkPackageScreen,
  PickPackageTournament: () => PickPackageTournamentScreen,
  PickFollowerScreen: () => PickFollowerScreen,
  PickPackageScreen: () => PickPackageScreen,
  EditStaker: () => EditStakerScreen,
  OfferStake: () => OfferStakeScreen,
  OfferStakeSuccess: () => OfferStakeSuccessScreen,
};
