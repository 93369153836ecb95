import type {
  BankrollStackRoutes,
  CalendarStackRoutes,
  ChatStackRoutes,
  ChipCountTableStackRoutes,
  HandRoutes,
  HomeStackRoutes,
  MyScheduleStackRoutes,
  PublicHandStackRoutes,
  SettingsStackRoutes,
  SocialRoutes,
  StakingPackageStackRoutes,
  StakingRoutes,
  StatsStackRoutes,
  TableDrawStackRoutes,
  ToolRoutes,
  ToolsStackRoutes,
} from '@/navigation';
import { RouteStack, type RouteTable } from './RouteStack';

// ---- Routes that several tabs have

const social: RouteTable<SocialRoutes> = {
  Feed: {},
  Followers: { keyedBy: 'userId' },
  Following: { keyedBy: 'userId' },
  Live: {},
  PublicPackage: {},
  PublicProfileFeedScreen: { keyedBy: 'handle' },
  PublicProfileScreen: { keyedBy: 'handle' },
  PublicSessionScreen: {},
  TournamentDayScreen: {},
  TournamentStopScreen: {},
  Watching: {},
};

const tools: RouteTable<ToolRoutes> = {
  BasicPokerOdds: {},
  BigBlindCalculator: {},
  CasinoBalances: {},
  DealCalculator: {},
  EquityVsHand: {},
  HandRange: {},
  HandRangeList: {},
  Notepad: {},
  Player: {},
  Players: {},
};

const staking: RouteTable<StakingRoutes> = {
  AllPackages: {},
  PackageFeedScreen: {},
  PackageReport: {},
  PlayerReport: {},
  PublicPackage: {},
  PurchasedPackage: {},
  PurchasedPackageList: {},
  SentPurchaseRequestList: {},
  SharePackage: {},
  StakerReport: {},
  StakingPackage: {},
};

// A swipe that scrolls the strip must not close the editor.
const hands: RouteTable<HandRoutes> = { Hands: {}, HandEditor: { gestureEnabled: false }, ReplayHand: {} };

// ---- The five tabs

const statsRoutes: RouteTable<StatsStackRoutes> = { Stats: {} };
export const StatsStackScreen = () => <RouteStack routes={statsRoutes} />;

export const SocialStackScreen = () => <RouteStack routes={social} />;

const homeRoutes: RouteTable<HomeStackRoutes> = {
  Home: {},
  Sessions: {},
  ...social,
  ...tools,
  ...staking,
  ...hands,
};
export const HomeStackScreen = () => <RouteStack routes={homeRoutes} />;

const myScheduleRoutes: RouteTable<MyScheduleStackRoutes> = { MyScheduleScreen: {}, ...social };
export const MyScheduleStackScreen = () => <RouteStack routes={myScheduleRoutes} />;

const toolsRoutes: RouteTable<ToolsStackRoutes> = {
  Tools: {},
  Staking: {},
  ...tools,
  ...staking,
  ...hands,
};
export const ToolsStackScreen = () => <RouteStack routes={toolsRoutes} />;

// ---- Stacks that open above the tabs

const settingsRoutes: RouteTable<SettingsStackRoutes> = {
  Settings: {},
  ProfileScreen: {},
  ResetData: {},
  EditGamesScreen: {},
  EditLocationsScreen: {},
  StatisticsSettingsScreen: {},
  CalendarSettingsScreen: {},
  HomeScreenSettingsScreen: {},
  NotificationSettingsScreen: {},
  BackupsListScreen: {},
  CSVExport: {},
  FinishCSVExport: {},
  ImportFromOthers: {},
  ImportPokerIncome: {},
  ImportPokerJournal: {},
  ImportPokerManager: {},
  ImportRungood: {},
  NoteScreen: {},
  PlayersSearchScreen: {},
  Player: {},
  Players: {},
  Hands: {},
};
export const SettingsStackScreen = () => <RouteStack routes={settingsRoutes} />;

const bankrollRoutes: RouteTable<BankrollStackRoutes> = {
  ManageBankroll: {},
  CreateBankroll: {},
  CreateBankrollTransaction: {},
  BankrollDetails: {},
};
export const BankrollStackScreen = () => <RouteStack routes={bankrollRoutes} />;

const stakingPackageRoutes: RouteTable<StakingPackageStackRoutes> = {
  ChoosePackageType: {},
  CreatePackage: {},
  CreatePackageTournament: {},
  PickFestival: {},
  PickTournament: {},
  LinkPackage: {},
  PickPackageTournament: {},
};
export const StakingPackageStackScreen = () => <RouteStack routes={stakingPackageRoutes} />;

const tableDrawRoutes: RouteTable<TableDrawStackRoutes> = {
  TableDraw: {},
  TableDrawDetails: {},
};
export const TableDrawStackScreen = () => <RouteStack routes={tableDrawRoutes} />;

const calendarRoutes: RouteTable<CalendarStackRoutes> = {
  Calendar: {},
  TournamentStopScreen: {},
  TournamentDayScreen: {},
};
export const CalendarStackScreen = () => <RouteStack routes={calendarRoutes} />;

const chipCountTableRoutes: RouteTable<ChipCountTableStackRoutes> = { ChipCountTable: {} };
export const ChipCountTableStackScreen = () => <RouteStack routes={chipCountTableRoutes} />;
const publicHandRoutes: RouteTable<PublicHandStackRoutes> = { PublicHand: {} };
export const PublicHandStackScreen = () => <RouteStack routes={publicHandRoutes} />;
const faqRoutes: RouteTable<{ FAQ: undefined }> = { FAQ: {} };
export const FAQStackScreen = () => <RouteStack routes={faqRoutes} />;
const stakingOnboardingRoutes: RouteTable<{ StakingIntro: undefined }> = { StakingIntro: {} };
export const StakingOnboardingStackScreen = () => <RouteStack routes={stakingOnboardingRoutes} />;

const chatRoutes: RouteTable<ChatStackRoutes> = {
  ChatConversationList: {},
  ChatArchivedConversations: {},
  ChatConversation: {},
  EditChatMembers: {},
  ViewChatMembers: {},
  Hands: {},
  PickStakingPackageForChatScreen: {},
  CreateChatStack: {},
};
/** Lies in the side sheet, apart from all others. */
export const ChatStackScreen = () => <RouteStack routes={chatRoutes} />;
