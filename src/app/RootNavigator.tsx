import { TransitionPresets } from '@react-navigation/stack';
import { useState } from 'react';
import { createTabPressRegistry, type RootRoutes, TabBarContext } from '@/navigation';
import { MainNavigator } from './MainNavigator';
import { RouteStack, type RouteTable } from './RouteStack';
import {
  BankrollStackScreen,
  CalendarStackScreen,
  ChipCountTableStackScreen,
  FAQStackScreen,
  PublicHandStackScreen,
  SettingsStackScreen,
  StakingOnboardingStackScreen,
  StakingPackageStackScreen,
  TableDrawStackScreen,
} from './stacks';

const seeThrough = {
  presentation: 'transparentModal',
  ...TransitionPresets.ModalFadeTransition,
  cardOverlayEnabled: false,
} as const;
const noSwipe = { gestureEnabled: false };

/** The tabs, and everything that opens above them. */
export const rootRoutes: RouteTable<RootRoutes> = {
  Main: { navigator: MainNavigator, presentation: 'card' },

  CreateSession: {},
  VoiceRecording: {},
  EditSession: {},
  FinishSession: {},
  ShipIt: {},
  CreatePost: {},
  ReEnter: {},
  ManageStaking: {},
  AddChips: {},
  Bounty: {},
  Addon: {},
  Bag: {},
  Expense: {},
  AddBreakScreen: {},
  NoteScreen: noSwipe,
  FilteredSessionsListModal: noSwipe,

  BankrollStack: { navigator: BankrollStackScreen },
  CreateCasinoBalanceTransaction: {},

  StatisticsFiltersScreen: noSwipe,
  HandFiltersScreen: noSwipe,
  StackoryWrapped: seeThrough,
  Streaks: {},
  ShareStreak: {},
  GeneralLocationReportScreen: {},
  GeneralMonthByMonthReportScreen: {},
  GeneralWeekByWeekReportScreen: {},
  CashgamesLocationReportScreen: {},
  CashgamesGameReportScreen: {},
  CashgamesWeekdayReportScreen: {},
  CashgamesStakeReportScreen: {},
  CashgamesWeekByWeekReportScreen: {},
  CashgamesMonthByMonthReportScreen: {},
  TournamentsLocationReportScreen: {},
  TournamentsGameReportScreen: {},
  TournamentsBuyinReportScreen: {},
  TournamentsWeekByWeekReportScreen: {},
  TournamentsMonthByMonthReportScreen: {},

  CreateHand: {},
  ExploitAnalysis: {},
  PublicHandStack: { navigator: PublicHandStackScreen },
  Player: {},

  LoginScreen: {},
  LoginScreenOnboarding: { ...seeThrough, ...noSwipe, initialParams: { isOnboarding: true } },
  OnboardingScreen: { ...seeThrough, ...noSwipe },
  CompleteProfile: {},
  SettingsStack: { navigator: SettingsStackScreen },
  DataImportScreen: {},
  PdfExport: {},

  TableDrawStack: { navigator: TableDrawStackScreen },
  ChipCountTableStack: { navigator: ChipCountTableStackScreen },
  FAQStack: { navigator: FAQStackScreen },

  PickFollowerScreen: noSwipe,
  PickPackageScreen: noSwipe,
  EditStaker: noSwipe,
  StakingOnboardingStack: { navigator: StakingOnboardingStackScreen },
  QuickCreatePackage: {},
  StakingPackageStack: { navigator: StakingPackageStackScreen },
  RequestStake: {},
  RequestStakeSuccess: {},
  OfferStake: {},
  OfferStakeSuccess: {},

  CreatePublicPost: {},
  CommentsScreen: {},
  LikesScreen: {},
  PostAnalytics: {},
  Inbox: {},
  PlayersSearchScreen: {},
  FollowingNotificationSettingsScreen: {},
  ShareToChatScreen: {},
  ChatSettings: {},

  CalendarStack: { navigator: CalendarStackScreen },

  OptionsModalScreen: {},
  UnknownScreen: {},
};

const screenOptions = {
  presentation: 'modal',
  ...TransitionPresets.ModalSlideFromBottomIOS,
} as const;

export function Navigator() {
  const [registry] = useState(createTabPressRegistry);
  return (
    <TabBarContext value={registry}>
      <RouteStack routes={rootRoutes} screenOptions={screenOptions} />
    </TabBarContext>
  );
}
