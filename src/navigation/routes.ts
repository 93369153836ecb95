/*
 * Maps route names to the params they take, one type for each navigator, so that the compiler can
 * check navigation calls; nothing here exists at runtime. Groups shared by several tabs are
 * declared once and intersected into the stacks that show them. `Nested` then turns a stack's map
 * into the params of the route that holds it, and `RootRoutes` joins the tabs with what opens
 * above them. `undefined` marks a route that takes nothing, and a union with it one whose params
 * may be left out.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Hand } from '@/domain/hand/types';
import type { CasinoBalanceTransaction } from '@/domain/money/types';
import type { Player } from '@/domain/player/types';
import type { ExpenseCategory, Session, SessionKind } from '@/domain/session/types';
import type { VoiceSessionData } from '@/domain/session/voice';
import type { Preset } from '@/state/types';

/** Every route's name and what it is given. Whole records and functions never enter the browser's address. */
type Nested<Routes extends object> = NavigatorScreenParams<Routes> | undefined;

// ---- Routes that several tabs have, so that a page opens within the tab the player is in

export type SocialRoutes = {
  /**
   * The union with `undefined` allows a call with no params at all, whereas the bare object of
   * `Followers` forces the caller to pass one.
   */
  Feed: { deeplinkInput?: string } | undefined;
  Followers: { userId: string; handle?: string };
  Following: { userId: string; handle?: string };
  Live: {
    /**
     * Only the id is required, unlike the forms at the root, which are handed a whole `Session`. A
     * flag left out reads as `undefined`, so it counts as false.
     */
    sessionId: string;
    openBounty?: boolean;
    openBag?: boolean;
    openScan?: boolean;
    openStop?: boolean;
    openAddButton?: boolean;
  };
  PublicPackage: { pkgId: string };
  /**
   * Profiles are addressed by handle, the follower lists by user id. Both are plain strings, so
   * the compiler won't notice one value passed for the other.
   */
  PublicProfileFeedScreen: { handle: string };
  PublicProfileScreen: { handle: string };
  PublicSessionScreen: { sessionId: string; screenToOpen?: string; targetId?: string };
  /**
   * The params object itself is required, yet `{}` satisfies it. `day` is typed as a bare
   * `object`, so its fields can't be read before narrowing or casting.
   */
  TournamentDayScreen: { tournamentDayReference?: string; day?: object };
  TournamentStopScreen: { stopReference?: string; stop?: object };
  Watching: undefined;
};

/**
 * Joined into the home and tools stacks, so a route added here must be given a screen in both.
 */
export type ToolRoutes = {
  BasicPokerOdds: undefined;
  BigBlindCalculator: undefined;
  CasinoBalances: undefined;
  DealCalculator: undefined;
  EquityVsHand: undefined;
  HandRange: { handRangeId?: string } | undefined;
  HandRangeList: undefined;
  Notepad: undefined;
  Player: PlayerParams;
  /**
   * A callback can't be serialised, so it is lost wherever params are written out as text. It is
   * optional, and the screen has to work without it.
   */
  Players: { onPlayerSelect?: (player: Player) => void } | undefined;
};

export type StakingRoutes = {
  AllPackages: undefined;
  PackageFeedScreen: { packageId: string };
  PackageReport: { pkgId: string };
  PlayerReport: { pkgId: string };
  /**
   * Also declared in `SocialRoutes`, and `HomeStackRoutes` intersects both. Keep the shapes equal:
   * if they differed, the intersection would demand the fields of both at once.
   */
  PublicPackage: { pkgId: string };
  PurchasedPackage: { pkgId: string; tab?: string };
  PurchasedPackageList: undefined;
  SentPurchaseRequestList: undefined;
  SharePackage: { pkgId: string };
  StakerReport: { pkgId: string; stakerId: string };
  StakingPackage: { pkgId: string; tab?: string };
};

export type HandRoutes = {
  Hands: HandsParams;
  /**
   * Takes the whole hand, where `ReplayHand` takes an id. `type` has a single literal, so the only
   * cases are `'CREATE'` and absent.
   */
  HandEditor: { hand: Hand; hideStraddles?: boolean; navigateToSessionOnComplete?: boolean; type?: 'CREATE' };
  ReplayHand: { handId: string };
};

/**
 * Shared by the tools group, the settings stack and the root. `ReachableRoutes` intersects several
 * of these maps, so one type for the name keeps them compatible.
 */
type PlayerParams = { playerId: string; isNewPlayer?: boolean; onSave?: (player: Player) => void };
type HandsParams =
  { hands?: Hand[]; onSelectHand?: (hand: Hand) => void; fromToolsStack?: boolean } | undefined;
/**
 * `note` is required even when there is no text yet. Edits can reach the opener through
 * `onChange`; without it, nothing in these params carries them back.
 */
type NoteParams = {
  title?: string;
  note: string;
  onChange?: (note: string) => void;
  placeholder?: string;
  hideMenu?: boolean;
  hideClockButton?: boolean;
};

// ---- The five tabs

export type StatsStackRoutes = { Stats: undefined };
/**
 * Adds nothing of its own, so a page added to `SocialRoutes` appears here, in the home stack and
 * in the schedule stack at once.
 */
type SocialStackRoutes = SocialRoutes;
export type HomeStackRoutes = { Home: undefined; Sessions: undefined } & SocialRoutes &
  ToolRoutes &
  StakingRoutes &
  HandRoutes;
export type MyScheduleStackRoutes = { MyScheduleScreen: undefined } & SocialRoutes;
/**
 * Leaves out `SocialRoutes`. Of those names this stack has only `PublicPackage`, which comes in
 * through `StakingRoutes`.
 */
export type ToolsStackRoutes = { Tools: undefined; Staking: undefined } & ToolRoutes &
  StakingRoutes &
  HandRoutes;

/**
 * The keys are the tabs, and the target within one is nested: `navigate('HomeStack', { screen:
 * 'Live', params: { sessionId: 's1' } })`. With `undefined`, no screen within the tab is named.
 */
export type TabRoutes = {
  StatsStack: Nested<StatsStackRoutes>;
  SocialStack: Nested<SocialStackRoutes>;
  HomeStack: Nested<HomeStackRoutes>;
  MyScheduleStack: Nested<MyScheduleStackRoutes>;
  ToolsStack: Nested<ToolsStackRoutes>;
};

// ---- Stacks that open above the tabs

export type SettingsStackRoutes = {
  Settings: undefined;
  ProfileScreen: undefined;
  ResetData: undefined;
  EditGamesScreen: undefined;
  EditLocationsScreen: undefined;
  StatisticsSettingsScreen: undefined;
  CalendarSettingsScreen: undefined;
  HomeScreenSettingsScreen: undefined;
  NotificationSettingsScreen: undefined;
  BackupsListScreen: undefined;
  CSVExport: undefined;
  FinishCSVExport: undefined;
  ImportFromOthers: undefined;
  ImportPokerIncome: undefined;
  ImportPokerJournal: undefined;
  ImportPokerManager: undefined;
  ImportRungood: undefined;
  NoteScreen: NoteParams;
  PlayersSearchScreen: undefined;
  Player: PlayerParams;
  /**
   * Looked up from `ToolRoutes`, so a change to the params there carries over here.
   */
  Players: ToolRoutes['Players'];
  Hands: HandsParams;
};

export type BankrollStackRoutes = {
  ManageBankroll: undefined;
  CreateBankroll: { editBankrollId?: string; focusField?: 'description' | 'amount' | 'currency' } | undefined;
  CreateBankrollTransaction: {
    bankrollId: string;
    type: 'DEPOSIT' | 'WITHDRAWAL';
    /**
     * Does not replace the two fields above: they stay required when an existing transaction is
     * named.
     */
    editTransactionId?: string;
  };
  BankrollDetails: { bankrollId: string };
};

export type StakingPackageStackRoutes = {
  ChoosePackageType: undefined;
  /**
   * `object` accepts any non-primitive, so the compiler checks no field here. Opener and screen
   * have to agree on the shape by themselves, as with the other `object` params below.
   */
  CreatePackage: object | undefined;
  CreatePackageTournament: object | undefined;
  PickFestival: object | undefined;
  PickTournament: object | undefined;
  LinkPackage: object | undefined;
  PickPackageTournament: object | undefined;
};

export type TableDrawStackRoutes = { TableDraw: { tableDrawId: string }; TableDrawDetails: object };
export type ChipCountTableStackRoutes = { ChipCountTable: { chipCountTableId: string } };
export type PublicHandStackRoutes = { PublicHand: { handRef: string } };
/**
 * `Pick` accepts only existing keys, so renaming either screen in `SocialRoutes` stops this from
 * compiling instead of silently dropping the route.
 */
export type CalendarStackRoutes = { Calendar: undefined } & Pick<
  SocialRoutes,
  'TournamentStopScreen' | 'TournamentDayScreen'
>;

/** The chats live in a sheet with a navigation tree of its own. */
export type ChatStackRoutes = {
  ChatConversationList: undefined;
  ChatArchivedConversations: undefined;
  ChatConversation: { target: string };
  EditChatMembers: object;
  ViewChatMembers: object;
  Hands: HandsParams;
  PickStakingPackageForChatScreen: object;
  CreateChatStack: object | undefined;
};

// ---- The root

/** A form gets the session as its opener saw it. */
type FormParams<Extra extends object = object> = { session: Session } & Extra;

/**
 * Carries the session and its id side by side. The type does not tie them together, so the opener
 * has to pass a matching pair.
 */
type FinishSessionParams = {
  sessionId: string;
  currency: string;
  sessionType?: SessionKind;
  stopAfterCashout?: boolean;
  dayName?: string;
  session: Session;
  editBustId?: string;
  editCashoutId?: string;
  amount?: number;
  rank?: number;
};

/**
 * Nothing is required, so `{}` is as valid as no params. Compare the numbers with `undefined` and
 * not by truthiness, since a `buyin` of 0 is a value and not an absent one.
 */
export type CreateSessionParams = {
  preset?: Preset;
  voiceData?: VoiceSessionData;
  type?: SessionKind;
  completed?: boolean;
  // What a tournament of the schedule or of a package brings along
  location?: string;
  game?: string;
  currency?: string;
  tableSize?: number;
  buyin?: number;
  startingStack?: number;
  mttName?: string;
  isMultiDay?: boolean;
  isBounty?: boolean;
  dayName?: string;
  tournamentStopReference?: string;
  tournamentReference?: string;
  tournamentDayReference?: string;
  bannerUrl?: string;
  packageId?: string;
  packageTournamentId?: string;
  stakerIds?: string[];
};

export type CreateHandParams = {
  sessionId?: string;
  /**
   * The two stacks allowed here are the ones that include `HandRoutes`.
   */
  returnToStack?: 'HomeStack' | 'ToolsStack';
  navigateToSessionOnComplete?: boolean;
  currency?: string;
  location?: string;
  stake?: string;
  tableSize?: number;
  mttName?: string;
  enableBbAnte?: boolean;
  enableStraddles?: boolean;
  effStackSize?: number;
};

/**
 * One shape for all fourteen report routes below. The total is a number of its own, which the type
 * does not tie to `sessions.length`.
 */
type ReportParams = { sessions: Session[]; filterNoticeTotalNbOfSessions: number };

/**
 * Stacks appear wrapped in `Nested`, single screens with their own params. `ChatStackRoutes` is
 * absent because the chats have a separate tree.
 */
export type RootRoutes = {
  Main: Nested<TabRoutes>;

  // Sessions
  CreateSession: CreateSessionParams | undefined;
  VoiceRecording: { sessionType?: SessionKind; callbackId?: string } | undefined;
  EditSession: { sessionId: string };
  FinishSession: FinishSessionParams;
  /**
   * Resolves to `{ session: Session } & { dayName?: string; editBustId?: string }`, so the session
   * is required and the rest may be left out.
   */
  ShipIt: FormParams<{ dayName?: string; editBustId?: string }>;
  CreatePost: FormParams<{
    editPostId?: string;
    text?: string;
    openCamera?: boolean;
    navigateToSessionOnComplete?: boolean;
  }>;
  ReEnter: FormParams<{ editReEnterId?: string }>;
  /**
   * With no type argument, `Extra` falls back to `object`, which adds no field: the params are
   * just `{ session }`.
   */
  ManageStaking: FormParams;
  AddChips: FormParams;
  Bounty: FormParams<{ editBountyId?: string }>;
  Addon: FormParams<{ editAddonId?: string }>;
  Bag: FormParams<{ editBagId?: string }>;
  Expense: FormParams<{
    /**
     * Required here, while `CreateSessionParams` and `CreateHandParams` leave the currency
     * optional.
     */
    currency: string;
    category?: ExpenseCategory;
    sessionType?: SessionKind;
    editExpenseId?: string;
    navigateToSessionOnComplete?: boolean;
    amount?: number;
  }>;
  AddBreakScreen: FormParams<{ editBreakId?: string; navigateToSessionOnComplete?: boolean }>;
  NoteScreen: NoteParams;
  FilteredSessionsListModal: { sessions?: Session[] } | undefined;

  // Money
  BankrollStack: Nested<BankrollStackRoutes>;
  CreateCasinoBalanceTransaction: {
    balanceId: string;
    venue: string;
    /**
     * Indexed from the domain type, so a new kind of transaction is accepted here without an edit.
     */
    transactionType?: CasinoBalanceTransaction['type'];
    transactionToEdit?: CasinoBalanceTransaction;
  };

  // Statistics, reports, streaks
  StatisticsFiltersScreen: { mode: 'stats' | 'sessions' };
  HandFiltersScreen: { hands: Hand[] };
  StackoryWrapped: undefined;
  Streaks: undefined;
  ShareStreak: undefined;
  GeneralLocationReportScreen: ReportParams;
  GeneralMonthByMonthReportScreen: ReportParams;
  GeneralWeekByWeekReportScreen: ReportParams;
  CashgamesLocationReportScreen: ReportParams;
  CashgamesGameReportScreen: ReportParams;
  CashgamesWeekdayReportScreen: ReportParams;
  CashgamesStakeReportScreen: ReportParams;
  CashgamesWeekByWeekReportScreen: ReportParams;
  CashgamesMonthByMonthReportScreen: ReportParams;
  TournamentsLocationReportScreen: ReportParams;
  TournamentsGameReportScreen: ReportParams;
  TournamentsBuyinReportScreen: ReportParams;
  TournamentsWeekByWeekReportScreen: ReportParams;
  TournamentsMonthByMonthReportScreen: ReportParams;

  // Hands and opponents
  CreateHand: CreateHandParams | undefined;
  ExploitAnalysis: { hand: Hand };
  PublicHandStack: Nested<PublicHandStackRoutes>;
  Player: PlayerParams;

  // Account
  LoginScreen: { isOnboarding?: boolean; onLoginCompleted?: () => void } | undefined;
  LoginScreenOnboarding: { isOnboarding?: boolean; onLoginCompleted?: () => void } | undefined;
  OnboardingScreen: undefined;
  CompleteProfile: undefined;
  SettingsStack: Nested<SettingsStackRoutes>;
  DataImportScreen: object | undefined;
  PdfExport: undefined;

  // Tools
  TableDrawStack: Nested<TableDrawStackRoutes>;
  ChipCountTableStack: Nested<ChipCountTableStackRoutes>;
  FAQStack: Nested<{ FAQ: undefined }>;

  // Staking
  PickFollowerScreen: object;
  PickPackageScreen: object;
  EditStaker: object;
  StakingOnboardingStack: Nested<{ StakingIntro: undefined }>;
  QuickCreatePackage: { session?: Session } | undefined;
  StakingPackageStack: Nested<StakingPackageStackRoutes>;
  RequestStake: object;
  RequestStakeSuccess: object;
  OfferStake: object;
  OfferStakeSuccess: object;

  // Social
  CreatePublicPost: object | undefined;
  /**
   * No field is required, so the compiler also accepts `{}`. Which ids or records go together is
   * left to the opener.
   */
  CommentsScreen: {
    sessionId?: string;
    targetId?: string;
    postId?: string;
    showPost?: boolean;
    session?: object;
    post?: object;
  };
  LikesScreen: { sessionId?: string; targetId?: string; postId?: string };
  PostAnalytics: object;
  Inbox: undefined;
  PlayersSearchScreen: undefined;
  FollowingNotificationSettingsScreen: undefined;
  ShareToChatScreen: object;
  ChatSettings: object;

  // Schedule
  CalendarStack: Nested<CalendarStackRoutes>;

  OptionsModalScreen: undefined;
  UnknownScreen: undefined;
};

/** What a screen can reach by name: its own stack, the tabs' pages and everything above them. */
export type ReachableRoutes = RootRoutes &
  TabRoutes &
  HomeStackRoutes &
  ToolsStackRoutes &
  StatsStackRoutes &
  MyScheduleStackRoutes;
