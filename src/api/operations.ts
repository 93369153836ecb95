// Written by scripts/codegen.mjs.
import { useLazyQuery, useMutation, useSubscription, useSuspenseQuery } from '@apollo/client/react';
import { parseDocument } from './document.ts';
import { useQuery } from './useQuery.ts';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> =
  T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export const AuthType = {
  Apple: 'APPLE',
  Facebook: 'FACEBOOK',
  Google: 'GOOGLE',
  Password: 'PASSWORD',
} as const;

export type AuthType = (typeof AuthType)[keyof typeof AuthType];
export type GetUserBySessionIdInput = {
  sessionId: string;
};

export type HeartBeatInputType = {
  timezoneIana: string;
  /** Degrees, as is lon; both only when the position is known. */
  lat?: number | null | undefined;
  lon?: number | null | undefined;
};

export type UpdateDeviceTokensInput = {
  /** The device's present push token. */
  token?: string | null | undefined;
  /** A push token that the server is to forget. */
  invalidatedToken?: string | null | undefined;
};

export type UpdatePrivateRelayInput = {
  oldRelayEmail: string;
  newRelayEmail: string;
};

export type UpdateProfileInput = {
  name?: string | null | undefined;
  nickname?: string | null | undefined;
  handle?: string | null | undefined;
  city?: string | null | undefined;
  country?: string | null | undefined;
  bio?: string | null | undefined;
  twitterHandle?: string | null | undefined;
  instagramHandle?: string | null | undefined;
  twitchHandle?: string | null | undefined;
  youtubeHandle?: string | null | undefined;
  gpiUrl?: string | null | undefined;
  hendonMobUrl?: string | null | undefined;
  avatarUrl?: string | null | undefined;
};

export type ReportFeedbackInput = {
  enjoyStackory: boolean;
  feedback: string;
};

export type TriggerCoachInput = {
  botId: string;
};

export type SyncInput = {
  /** newLastSyncedAt of the last run whose answer was applied; 0 for none. */
  lastSyncedAt: number;
  /** The device's time at the start of this run. */
  newLastSyncedAt: number;
  /** Records changed on the device since lastSyncedAt, deleted ones included. */
  sessions: Array<SyncSessionInput>;
  hands: Array<SyncHandInput>;
  players: Array<SyncRecordInput>;
  packages: Array<SyncRecordInput>;
  /** Only when they changed. */
  settings?: SettingsForSync | null | undefined;
};

export type SyncSessionInput = {
  id: string;
  lastUpdatedAt: number;
  deletedAt?: number | null | undefined;
  public: boolean;
  showOnProfile: boolean;
  /** The users who may follow the session. */
  followerWhitelist?: Array<string> | null | undefined;
  start?: number | null | undefined;
  end?: number | null | undefined;
  pausedSince?: number | null | undefined;
  tournamentStopReference?: string | null | undefined;
  tournamentReference?: string | null | undefined;
  tournamentDayReference?: string | null | undefined;
  packageId?: string | null | undefined;
  packageTournamentId?: string | null | undefined;
  stake?: string | null | undefined;
  game?: string | null | undefined;
  location?: string | null | undefined;
  /** Separated by commas. */
  keywords?: string | null | undefined;
  /** "Cashgame" or "Tournament". */
  type?: string | null | undefined;
  mttName?: string | null | undefined;
  tableSize?: number | null | undefined;
  isBounty?: boolean | null | undefined;
  nrOfTournamentPlayers?: number | null | undefined;
  tournamentRank?: number | null | undefined;
  /** JSON text of the whole session. */
  data: string;
};

export type SyncHandInput = {
  id: string;
  lastUpdatedAt: number;
  deletedAt?: number | null | undefined;
  timestamp?: number | null | undefined;
  public: boolean;
  /** JSON text of the whole hand. */
  data: string;
};

export type SyncRecordInput = {
  id: string;
  lastUpdatedAt: number;
  deletedAt?: number | null | undefined;
  /** JSON text of the whole record. */
  data: string;
};

export type SettingsForSync = {
  settingsId: string;
  lastUpdatedAt: number;
  appLanguage?: string | null | undefined;
  initialBankroll?: number | null | undefined;
  transactions?: string | null | undefined;
  bankrollCurrency?: string | null | undefined;
  automaticBackupsEnabled?: boolean | null | undefined;
  weeksStartOnMonday?: boolean | null | undefined;
  handsPerHour?: number | null | undefined;
  includeExpenses?: boolean | null | undefined;
  discreteMode?: boolean | null | undefined;
  notepad?: string | null | undefined;
  enableWeeklyNudgeNotifications?: boolean | null | undefined;
  favoriteTournamentStopReferences?: Array<string> | null | undefined;
  favoriteTournaments?: Array<FavoriteTournamentInput> | null | undefined;
  bankrollsState?: BankrollsStateInput | null | undefined;
  casinoBalancesState?: CasinoBalancesStateInput | null | undefined;
  presetsState?: PresetsStateInput | null | undefined;
  weekStreaks?: Array<string> | null | undefined;
  streakSavers?: Array<StreakSaverInput> | null | undefined;
  initialStreaksCalculated?: boolean | null | undefined;
  enableStreaks?: boolean | null | undefined;
};

export type FavoriteTournamentInput = {
  tournamentReference?: string | null | undefined;
  stopRef?: string | null | undefined;
};

export type BankrollsStateInput = {
  selectedBankrollId?: string | null | undefined;
  bankrolls?: Array<BankrollInput> | null | undefined;
};

export type BankrollInput = {
  id: string;
  name?: string | null | undefined;
  currency?: string | null | undefined;
  initialAmount?: number | null | undefined;
  isDefaultBankroll?: boolean | null | undefined;
  transactions?: Array<BankrollTransactionInput> | null | undefined;
};

export type BankrollTransactionInput = {
  type?: string | null | undefined;
  id: string;
  amount?: number | null | undefined;
  description?: string | null | undefined;
  date?: string | null | undefined;
};

export type CasinoBalancesStateInput = {
  balances?: Array<CasinoBalanceInput> | null | undefined;
};

export type CasinoBalanceInput = {
  id: string;
  venue?: string | null | undefined;
  currency?: string | null | undefined;
  transactions?: Array<CasinoBalanceTransactionInput> | null | undefined;
};

export type CasinoBalanceTransactionInput = {
  type?: string | null | undefined;
  id: string;
  amount?: number | null | undefined;
  sessionId?: string | null | undefined;
  description?: string | null | undefined;
  date?: string | null | undefined;
};

export type PresetsStateInput = {
  presets?: Array<PresetInput> | null | undefined;
};

export type PresetInput = {
  id: string;
  presetName?: string | null | undefined;
  type?: string | null | undefined;
  mttName?: string | null | undefined;
  currency?: string | null | undefined;
  location?: string | null | undefined;
  stake?: string | null | undefined;
  game?: string | null | undefined;
  tableSize?: number | null | undefined;
  buyin?: string | null | undefined;
  bankrollId?: string | null | undefined;
  isBounty?: boolean | null | undefined;
  isMultiDay?: boolean | null | undefined;
  isAddon?: boolean | null | undefined;
  startingStack?: string | null | undefined;
};

export type StreakSaverInput = {
  id: string;
  usedInWeek?: string | null | undefined;
};

export type PublicHandInput = {
  id: string;
};

export type CreateHandShareLinkInput = {
  id: string;
  showPlayerNames: boolean;
};

export type HandAnalysisInput = {
  handText: string;
};

export type SignedUrlInput = {
  /** Name of the file to create: a prefix, "-", a new UUID and ".jpeg" or ".mp4". */
  photoId: string;
};

export type FeedInput = {
  offset: number;
  limit: number;
};

export type MentionsFeedInput = {
  offset: number;
  limit: number;
};

export type GetPostInput = {
  postId: string;
};

/** Either postId, or sessionId with targetId, the id of the update. */
export type PostAnalyticsInput = {
  postId?: string | null | undefined;
  sessionId?: string | null | undefined;
  targetId?: string | null | undefined;
};

/** As PostAnalyticsInput. */
export type PostViewersInput = {
  postId?: string | null | undefined;
  sessionId?: string | null | undefined;
  targetId?: string | null | undefined;
  offset: number;
  limit: number;
};

export type PostInputType = {
  text: string;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
};

export type EditPostInput = {
  id: string;
  text: string;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
};

export type DeletePostInput = {
  postId: string;
};

export type HidePostInput = {
  postId: string;
};

export type HideSessionUpdateInput = {
  sessionId: string;
  targetId: string;
};

export type ReportImpressionsInput = {
  postImpressions: Array<PostImpressionInput>;
  sessionUpdateImpressions: Array<SessionUpdateImpressionInput>;
};

export type PostImpressionInput = {
  postId: string;
  /** The moment of viewing. */
  epoch: number;
};

export type SessionUpdateImpressionInput = {
  sessionId: string;
  targetId: string;
  /** The moment of viewing. */
  epoch: number;
};

export type PublicSessionInputType = {
  id: string;
};

export type RecentSessionsInputType = {
  offset: number;
  limit: number;
};

export type SessionFollowerWhitelistInputType = {
  id: string;
};

export type SetWatchSessionInput = {
  sessionId: string;
  watch: boolean;
};

export type ValidateWatchedSessionsInput = {
  sessionIds: Array<string>;
};

export type SessionSocialInfoInput = {
  sessionId: string;
};

export type SessionCommentsInfoInput = {
  sessionId: string;
  targetId: string;
};

export type SessionLikesInfoInput = {
  sessionId: string;
  targetId: string;
};

export type PostCommentsInfoInput = {
  postId: string;
};

export type PostLikesInfoInput = {
  postId: string;
  targetId: string;
};

export type AddCommentInput = {
  sessionId: string;
  targetId: string;
  /** The comment answered. */
  commentId?: string | null | undefined;
  text: string;
};

export type DeleteCommentInput = {
  sessionId: string;
  commentId: string;
};

export type AddPostCommentInput = {
  postId: string;
  /** The comment answered. */
  commentId?: string | null | undefined;
  text: string;
};

export type DeletePostCommentInput = {
  postId: string;
  commentId: string;
};

export type AddLikeInput = {
  sessionId: string;
  targetId: string;
  type: string;
};

export type DeleteLikeInput = {
  sessionId: string;
  targetId: string;
  type: string;
};

export type AddPostLikeInput = {
  postId: string;
  targetId: string;
  type: string;
};

export type DeletePostLikeInput = {
  postId: string;
  targetId: string;
  type: string;
};

export const ShareMode = {
  Custom: 'CUSTOM',
  Public: 'PUBLIC',
} as const;

export type ShareMode = (typeof ShareMode)[keyof typeof ShareMode];
/** One of the two. */
export type GetUserInput = {
  handle?: string | null | undefined;
  id?: string | null | undefined;
};

export type ProfileFeedInput = {
  handle: string;
  offset: number;
  limit: number;
};

export type UserSearchInput = {
  query: string;
  offset?: number | null | undefined;
  limit?: number | null | undefined;
};

export type FollowerSearchInput = {
  /** Whose followers. */
  id: string;
  query: string;
  offset: number;
  limit: number;
};

export type FollowingSearchInput = {
  /** Who follows them. */
  id: string;
  query: string;
  offset: number;
  limit: number;
};

export type ContactSearchInput = {
  /** The searching user, sent with later pages. */
  id?: string | null | undefined;
  query: string;
  offset: number;
  limit: number;
};

export type FeaturedAccountsInput = {
  limit: number;
};

export type GetFollowingNotificationPreferencesInput = {
  userId: string;
};

export type SetFollowingNotificationPreferencesInput = {
  userId: string;
  allowCashNotifs: boolean;
  allowNewPostNotifs: boolean;
  allowNewSessionNotifs: boolean;
  allowSessionUpdateNotifs: boolean;
};

export type StoriesInput = {
  limit: number;
  includeSuggested: boolean;
};

export type FollowUserInput = {
  id: string;
};

export type UnfollowUserInput = {
  id: string;
};

export type InboxInput = {
  limit: number;
  offset: number;
};

export type MarkAsReadInput = {
  id: string;
};

export type ChatsInput = {
  offset: number;
  limit: number;
  unreadOnly?: boolean | null | undefined;
};

export type ChatInput = {
  id: string;
};

export type MessagesInput = {
  chatId: string;
  limit: number;
  /** Only messages sent strictly before this time. */
  beforeTimestamp?: number | null | undefined;
};

export type CreateChatInput = {
  /** The others; the signed-in user joins by itself. */
  userIds: Array<string>;
  title?: string | null | undefined;
};

export type SendMessageInput = {
  chatId: string;
  text: string;
  imgUris?: Array<string> | null | undefined;
  imgAspectRatios?: Array<number> | null | undefined;
  replyToMessageId?: string | null | undefined;
  handId?: string | null | undefined;
  stakingPackageId?: string | null | undefined;
};

export type EditMessageInput = {
  messageId: string;
  text: string;
};

export type AddMessageLikeInput = {
  messageId: string;
  type: string;
};

export type DeleteMessageLikeInput = {
  messageId: string;
  type: string;
};

export type ArchiveChatInput = {
  chatId: string;
  archived: boolean;
};

export type MuteChatInput = {
  chatId: string;
  muted: boolean;
};

export type LeaveChatInput = {
  chatId: string;
};

export type ClearChatInput = {
  chatId: string;
};

export type MarkChatReadInput = {
  chatId: string;
  /** sentAt of the newest message read. */
  lastMessageAt: number;
};

export type SetChatTitleInput = {
  chatId: string;
  title: string;
};

export type EditChatMembersInput = {
  chatId: string;
  /** The whole new list. */
  userIds: Array<string>;
};

export type TypingInput = {
  chatId: string;
};

export type ReadUpdateInput = {
  chatIds: Array<string>;
};

export type TypingUpdateInput = {
  chatIds: Array<string>;
};

export type PublicPackageInput = {
  id: string;
};

export type PublicPackagesOfUserInput = {
  handle: string;
  limit: number;
  offset: number;
};

export type SessionsOfPackageInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type PackageFeedInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type PurchasedPackageInput = {
  id: string;
};

export type PurchasedPackagesInput = {
  limit: number;
  offset: number;
};

export type HidePurchasedPackageInput = {
  id: string;
  hide: boolean;
};

export type ReceivedPurchaseRequestsInput = {
  packageId: string;
};

export type SentPurchaseRequestsInput = {
  limit: number;
  offset: number;
};

export type SentPurchaseRequestsByPackageIdInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type ReceivedSaleOffersInput = {
  limit: number;
  offset: number;
};

export type ReceivedSaleOffersByPackageIdInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type SentSaleOffersByPackageIdInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type CreatePurchaseRequestInput = {
  packageId: string;
  percentage: number;
  markup?: number | null | undefined;
  message?: string | null | undefined;
};

export type DeletePurchaseRequestInput = {
  id: string;
};

export type ChangePurchaseRequestStatusInput = {
  id: string;
  /** "ACCEPTED" or "REJECTED". */
  status: string;
};

export type CreateSaleOfferInput = {
  packageId: string;
  receiverId: string;
  percentage: number;
  markup?: number | null | undefined;
  message?: string | null | undefined;
};

export type DeleteSaleOfferInput = {
  id: string;
};

export type ChangeSaleOfferStatusInput = {
  id: string;
  /** "ACCEPTED" or "REJECTED". */
  status: string;
};

export type PackageReportInput = {
  id: string;
};

export type PackageReportsInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type PurchasedPackageReportsInput = {
  packageId: string;
  limit: number;
  offset: number;
};

export type GeneratePackageReportInput = {
  /** The package's id. */
  id: string;
};

export type ApprovePackageReportInput = {
  reportId: string;
};

export type MarkPurchasedPackageReportAsSeenInput = {
  /** The report's id. */
  id: string;
};

export const CalendarSortMethod = {
  Date: 'Date',
  Distance: 'Distance',
} as const;

export type CalendarSortMethod = (typeof CalendarSortMethod)[keyof typeof CalendarSortMethod];
export type TournamentCalendarInput = {
  query: string;
  includeHidden?: boolean | null | undefined;
  /** Left out when the position is not known, whatever the sort method. */
  coordinate?: CoordinateInput | null | undefined;
  sortMethod?: CalendarSortMethod | null | undefined;
};

export type CoordinateInput = {
  lat: number;
  lon: number;
};

/** One of the two. */
export type TournamentStopInput = {
  reference?: string | null | undefined;
  id?: string | null | undefined;
};

export type TournamentStopListInput = {
  limit: number;
  offset: number;
};

export type TournamentStopsOfUserInput = {
  handle: string;
  limit: number;
  offset: number;
  /** Only festivals that end later. */
  minEpoch: number;
};

export type FeaturedTournamentStopsInput = {
  limit: number;
};

export type TournamentScheduleInput = {
  tournamentReference: string;
};

export type UserScheduleInput = {
  fromEpoch: number;
  toEpoch: number;
};

export type AddTournamentStopToScheduleInput = {
  tournamentStopReference: string;
};

export type RemoveTournamentStopFromScheduleInput = {
  tournamentStopReference: string;
};

export type AddPlayingDayToScheduleInput = {
  playingDayReference: string;
  tournamentReference: string;
};

export type RemovePlayingDayFromScheduleInput = {
  playingDayReference: string;
  tournamentReference: string;
};

export type TableDrawInput = {
  tableDrawId: string;
};

export type TableDrawsOfUserInput = {
  handle: string;
  limit: number;
  offset: number;
  /** Only playing days that start later. */
  minEpoch: number;
};

export type ChipCountTableInput = {
  id: string;
};

export type ChipCountTablesOfUserInput = {
  handle: string;
  limit: number;
  offset: number;
  minEpoch: number;
};

export type CompanyFragmentFragment = {
  __typename: 'Company';
  name: string | null;
  website: string | null;
  bannerUrl: string | null;
  bannerColor: string | null;
  statusBarDark: boolean | null;
  countryCode: string | null;
  timezoneIana: string | null;
  currency: string | null;
  tournamentBannerUrl: string | null;
  tournamentVenue: string | null;
};

export type ProfileFragmentFragment = {
  __typename: 'Profile';
  id: string;
  firebaseId: string;
  email: string | null;
  emailVerified: boolean;
  name: string | null;
  nickname: string | null;
  bio: string | null;
  city: string | null;
  country: string | null;
  avatarUrl: string | null;
  handle: string | null;
  twitterHandle: string | null;
  instagramHandle: string | null;
  twitchHandle: string | null;
  youtubeHandle: string | null;
  hendonMobUrl: string | null;
  gpiUrl: string | null;
  followerCount: number;
  followingCount: number;
  company: ({ __typename: 'Company' } & CompanyFragmentFragment) | null;
};

export type HeartBeatMutationVariables = Exact<{
  input?: HeartBeatInputType | null | undefined;
}>;

export type HeartBeatMutation = { heartbeat: boolean };

export type UpdateDeviceTokensMutationVariables = Exact<{
  input: UpdateDeviceTokensInput;
}>;

export type UpdateDeviceTokensMutation = { updateDeviceTokens: boolean };

export type UpdatePrivateRelayMutationVariables = Exact<{
  input: UpdatePrivateRelayInput;
}>;

export type UpdatePrivateRelayMutation = { updatePrivateRelay: boolean };

export type GetProfileQueryVariables = Exact<{ [key: string]: never }>;

export type GetProfileQuery = { profile: { __typename: 'Profile' } & ProfileFragmentFragment };

export type UpdateProfileMutationVariables = Exact<{
  input: UpdateProfileInput;
}>;

export type UpdateProfileMutation = { updateProfile: { __typename: 'Profile' } & ProfileFragmentFragment };

export type CurrencyRatesQueryVariables = Exact<{ [key: string]: never }>;

export type CurrencyRatesQuery = {
  currencyRates: {
    __typename: 'CurrencyRates';
    AUD: number | null;
    BGN: number | null;
    BRL: number | null;
    CAD: number | null;
    CHF: number | null;
    CNY: number | null;
    CZK: number | null;
    DKK: number | null;
    EUR: number | null;
    GBP: number | null;
    HKD: number | null;
    HRK: number | null;
    HUF: number | null;
    IDR: number | null;
    ILS: number | null;
    INR: number | null;
    ISK: number | null;
    JPY: number | null;
    KRW: number | null;
    MAD: number | null;
    MXN: number | null;
    MYR: number | null;
    NOK: number | null;
    NZD: number | null;
    PHP: number | null;
    PLN: number | null;
    RON: number | null;
    RUB: number | null;
    SEK: number | null;
    SGD: number | null;
    THB: number | null;
    TRY: number | null;
    TWD: number | null;
    USD: number | null;
    VND: number | null;
    ZAR: number | null;
  };
};

export type ReportFeedbackMutationVariables = Exact<{
  input: ReportFeedbackInput;
}>;

export type ReportFeedbackMutation = { reportFeedback: boolean };

export type TriggerCoachMutationVariables = Exact<{
  input: TriggerCoachInput;
}>;

export type TriggerCoachMutation = { triggerCoach: boolean };

export type IdentifyUserBySessionIdQueryVariables = Exact<{
  input: GetUserBySessionIdInput;
}>;

export type IdentifyUserBySessionIdQuery = {
  identifyUserBySessionId: {
    __typename: 'IdentifiedUser';
    email: string | null;
    authType: AuthType | null;
    name: string | null;
  } | null;
};

export type SyncMutationVariables = Exact<{
  input: SyncInput;
}>;

export type SyncMutation = {
  sync: {
    __typename: 'SyncResult';
    newLastSyncedAt: number;
    sessions: Array<{ __typename: 'SyncRecord'; id: string; lastUpdatedAt: number; data: string }>;
    hands: Array<{ __typename: 'SyncRecord'; id: string; lastUpdatedAt: number; data: string }>;
    players: Array<{ __typename: 'SyncRecord'; id: string; lastUpdatedAt: number; data: string }>;
    packages: Array<{ __typename: 'SyncRecord'; id: string; lastUpdatedAt: number; data: string }>;
    settings: {
      __typename: 'SyncSettings';
      settingsId: string;
      appLanguage: string | null;
      initialBankroll: number | null;
      transactions: string | null;
      bankrollCurrency: string | null;
      automaticBackupsEnabled: boolean | null;
      weeksStartOnMonday: boolean | null;
      handsPerHour: number | null;
      includeExpenses: boolean | null;
      discreteMode: boolean | null;
      notepad: string | null;
      enableWeeklyNudgeNotifications: boolean | null;
      favoriteTournamentStopReferences: Array<string> | null;
      weekStreaks: Array<string> | null;
      initialStreaksCalculated: boolean | null;
      enableStreaks: boolean | null;
      lastUpdatedAt: number;
      favoriteTournaments: Array<{
        __typename: 'FavoriteTournament';
        tournamentReference: string | null;
        stopRef: string | null;
      }> | null;
      bankrollsState: {
        __typename: 'BankrollsState';
        selectedBankrollId: string | null;
        bankrolls: Array<{
          __typename: 'Bankroll';
          id: string;
          name: string | null;
          currency: string | null;
          initialAmount: number | null;
          isDefaultBankroll: boolean | null;
          transactions: Array<{
            __typename: 'BankrollTransaction';
            type: string | null;
            id: string;
            amount: number | null;
            description: string | null;
            date: string | null;
          }> | null;
        }> | null;
      } | null;
      casinoBalancesState: {
        __typename: 'CasinoBalancesState';
        balances: Array<{
          __typename: 'CasinoBalance';
          id: string;
          venue: string | null;
          currency: string | null;
          transactions: Array<{
            __typename: 'CasinoBalanceTransaction';
            type: string | null;
            id: string;
            amount: number | null;
            sessionId: string | null;
            description: string | null;
            date: string | null;
          }> | null;
        }> | null;
      } | null;
      presetsState: {
        __typename: 'PresetsState';
        presets: Array<{
          __typename: 'Preset';
          id: string;
          presetName: string | null;
          type: string | null;
          mttName: string | null;
          currency: string | null;
          location: string | null;
          stake: string | null;
          game: string | null;
          tableSize: number | null;
          buyin: string | null;
          bankrollId: string | null;
          isBounty: boolean | null;
          isMultiDay: boolean | null;
          isAddon: boolean | null;
          startingStack: string | null;
        }> | null;
      } | null;
      streakSavers: Array<{ __typename: 'StreakSaver'; id: string; usedInWeek: string | null }> | null;
    } | null;
  };
};

export type HandQueryVariables = Exact<{
  input: PublicHandInput;
}>;

export type HandQuery = {
  hand: {
    __typename: 'PublicHand';
    id: string;
    data: string;
    user: {
      __typename: 'User';
      id: string;
      name: string | null;
      handle: string | null;
      city: string | null;
      country: string | null;
      bio: string | null;
      avatarUrl: string | null;
      twitterHandle: string | null;
      instagramHandle: string | null;
      twitchHandle: string | null;
      youtubeHandle: string | null;
      hendonMobUrl: string | null;
      gpiUrl: string | null;
      isFollowingMe: boolean;
      isFollowedByMe: boolean;
      company: {
        __typename: 'Company';
        name: string | null;
        website: string | null;
        bannerUrl: string | null;
        bannerColor: string | null;
        statusBarDark: boolean | null;
        countryCode: string | null;
        timezoneIana: string | null;
        currency: string | null;
        tournamentBannerUrl: string | null;
        tournamentVenue: string | null;
      } | null;
    };
  } | null;
};

export type CreateHandShareLinkMutationVariables = Exact<{
  input: CreateHandShareLinkInput;
}>;

export type CreateHandShareLinkMutation = { createHandShareLink: string };

export type AnalyzeHandMutationVariables = Exact<{
  input: HandAnalysisInput;
}>;

export type AnalyzeHandMutation = {
  analyzeHand: { __typename: 'HandAnalysis'; analysis: string; handText: string; timestamp: number };
};

export type GetSignedUploadUrlMutationVariables = Exact<{
  input: SignedUrlInput;
}>;

export type GetSignedUploadUrlMutation = {
  getSignedUploadUrl: { __typename: 'SignedUrl'; url: string | null; fileName: string | null };
};

export type PostFragmentFragment = {
  __typename: 'Post';
  id: string;
  playerId: string;
  playerHandle: string | null;
  playerAvatarUrl: string | null;
  playerIsCompany: boolean;
  playerName: string | null;
  tableJson: string | null;
  text: string | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  nrOfComments: number;
  suggestedLikes: Array<string>;
  createdAt: number;
  tournamentStop: ({ __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment) | null;
  playingDay: ({ __typename: 'PlayingDay' } & PlayingDayFragmentFragment) | null;
  webLinks: Array<{ __typename: 'WebLink'; url: string; label: string | null }>;
  likes: Array<{ __typename: 'PostLike'; userId: string; targetId: string; type: string }>;
};

export type PostItemFragmentFragment = {
  __typename: 'PostItem';
  type: string;
  referenceId: string;
  post: { __typename: 'Post' } & PostFragmentFragment;
};

export type SessionUpdateItemFragmentFragment = {
  __typename: 'SessionUpdateItem';
  type: string;
  referenceId: string;
  session: { __typename: 'SingleEventPublicSession' } & SingleEventPublicSessionFragmentFragment;
};

export type FeedQueryVariables = Exact<{
  input: FeedInput;
}>;

export type FeedQuery = {
  feed: Array<
    | ({ __typename: 'SessionUpdateItem' } & SessionUpdateItemFragmentFragment)
    | ({ __typename: 'PostItem' } & PostItemFragmentFragment)
  >;
};

export type PublicFeedQueryVariables = Exact<{
  input: FeedInput;
}>;

export type PublicFeedQuery = {
  publicFeed: Array<
    | ({ __typename: 'SessionUpdateItem' } & SessionUpdateItemFragmentFragment)
    | ({ __typename: 'PostItem' } & PostItemFragmentFragment)
  >;
};

export type MentionsFeedQueryVariables = Exact<{
  input: MentionsFeedInput;
}>;

export type MentionsFeedQuery = {
  mentionsFeed: Array<
    | ({ __typename: 'SessionUpdateItem' } & SessionUpdateItemFragmentFragment)
    | ({ __typename: 'PostItem' } & PostItemFragmentFragment)
  >;
};

export type PostQueryVariables = Exact<{
  input: GetPostInput;
}>;

export type PostQuery = { post: ({ __typename: 'Post' } & PostFragmentFragment) | null };

export type PostAnalyticsQueryVariables = Exact<{
  input: PostAnalyticsInput;
}>;

export type PostAnalyticsQuery = {
  postAnalytics: {
    __typename: 'PostAnalytics';
    impressionCount: number;
    uniqueDevices: number;
    uniqueUsers: number;
  };
};

export type PostViewersQueryVariables = Exact<{
  input: PostViewersInput;
}>;

export type PostViewersQuery = {
  postViewers: Array<{ __typename: 'UserSearchResult' } & UserSearchResultFragmentFragment>;
};

export type CreatePostMutationVariables = Exact<{
  input: PostInputType;
}>;

export type CreatePostMutation = { createPost: { __typename: 'Post' } & PostFragmentFragment };

export type EditPostMutationVariables = Exact<{
  input: EditPostInput;
}>;

export type EditPostMutation = { editPost: { __typename: 'Post' } & PostFragmentFragment };

export type DeletePostMutationVariables = Exact<{
  input: DeletePostInput;
}>;

export type DeletePostMutation = { deletePost: boolean };

export type HidePostFromDiscoverMutationVariables = Exact<{
  input: HidePostInput;
}>;

export type HidePostFromDiscoverMutation = { hidePostFromDiscover: boolean };

export type HideSessionUpdateFromDiscoverMutationVariables = Exact<{
  input: HideSessionUpdateInput;
}>;

export type HideSessionUpdateFromDiscoverMutation = { hideSessionUpdateFromDiscover: boolean };

export type ReportImpressionsMutationVariables = Exact<{
  input: ReportImpressionsInput;
}>;

export type ReportImpressionsMutation = { reportImpressions: boolean };

export type SingleEventPublicSessionFragmentFragment = {
  __typename: 'SingleEventPublicSession';
  id: string;
  playerHandle: string | null;
  playerAvatarUrl: string | null;
  playerIsCompany: boolean;
  playerName: string | null;
  playerId: string;
  type: string | null;
  start: string | null;
  pausedSince: string | null;
  end: string | null;
  cashout: number | null;
  title: string | null;
  isWatching: boolean;
  currency: string | null;
  location: string | null;
  stakingInfo: { __typename: 'StakingInfo'; percentage: number; packageId: string } | null;
  events: Array<
    | {
        __typename: 'PostEvent';
        type: string;
        id: string;
        timestamp: number;
        text: string | null;
        chipStack: number | null;
        bigBlind: number | null;
        playersLeft: number | null;
        totalEntries: number | null;
        lockedUp: number | null;
        startingStack: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BreakEvent';
        type: string;
        id: string;
        timestamp: number;
        minutes: number | null;
        visualisationMethod: string | null;
        text: string | null;
        chipStack: number | null;
        bigBlind: number | null;
        playersLeft: number | null;
        totalEntries: number | null;
        lockedUp: number | null;
        startingStack: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BagEvent';
        type: string;
        id: string;
        timestamp: number;
        dayName: string | null;
        chipsBagged: number | null;
        bigBlind: number | null;
        playersLeft: number | null;
        totalEntries: number | null;
        lockedUp: number | null;
        startingStack: number | null;
        text: string | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BustEvent';
        type: string;
        id: string;
        timestamp: number;
        dayName: string | null;
        amountCashed: number | null;
        finishedPlace: number | null;
        text: string | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'ExpenseEvent';
        type: string;
        id: string;
        timestamp: number;
        amount: number | null;
        fromStack: boolean | null;
        category: string | null;
        dayName: string | null;
        isInitialBuyin: boolean | null;
        text: string | null;
        rebuyStack: number | null;
        bigBlind: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BountyEvent';
        type: string;
        id: string;
        timestamp: number;
        amount: number | null;
        text: string | null;
        chipStack: number | null;
        bigBlind: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'CashoutEvent';
        type: string;
        id: string;
        timestamp: number;
        amount: number | null;
        text: string | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
  >;
};

export type PublicSessionFragmentFragment = {
  __typename: 'PublicSession';
  id: string;
  playerId: string;
  playerHandle: string | null;
  playerAvatarUrl: string | null;
  playerIsCompany: boolean;
  playerName: string | null;
  type: string | null;
  start: string | null;
  pausedSince: string | null;
  end: string | null;
  cashout: number | null;
  title: string | null;
  isWatching: boolean;
  currency: string | null;
  location: string | null;
  stakingInfo: { __typename: 'StakingInfo'; percentage: number; packageId: string } | null;
  events: Array<
    | {
        __typename: 'PostEvent';
        type: string;
        id: string;
        timestamp: number;
        text: string | null;
        chipStack: number | null;
        bigBlind: number | null;
        playersLeft: number | null;
        totalEntries: number | null;
        lockedUp: number | null;
        startingStack: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BreakEvent';
        type: string;
        id: string;
        timestamp: number;
        minutes: number | null;
        visualisationMethod: string | null;
        text: string | null;
        chipStack: number | null;
        bigBlind: number | null;
        playersLeft: number | null;
        totalEntries: number | null;
        lockedUp: number | null;
        startingStack: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BagEvent';
        type: string;
        id: string;
        timestamp: number;
        dayName: string | null;
        chipsBagged: number | null;
        bigBlind: number | null;
        playersLeft: number | null;
        totalEntries: number | null;
        lockedUp: number | null;
        startingStack: number | null;
        text: string | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BustEvent';
        type: string;
        id: string;
        timestamp: number;
        dayName: string | null;
        amountCashed: number | null;
        finishedPlace: number | null;
        text: string | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'ExpenseEvent';
        type: string;
        id: string;
        timestamp: number;
        amount: number | null;
        fromStack: boolean | null;
        category: string | null;
        dayName: string | null;
        isInitialBuyin: boolean | null;
        text: string | null;
        rebuyStack: number | null;
        bigBlind: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'BountyEvent';
        type: string;
        id: string;
        timestamp: number;
        amount: number | null;
        text: string | null;
        chipStack: number | null;
        bigBlind: number | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
    | {
        __typename: 'CashoutEvent';
        type: string;
        id: string;
        timestamp: number;
        amount: number | null;
        text: string | null;
        imgUris: Array<string>;
        imgAspectRatios: Array<number>;
        suggestedLikes: Array<string>;
        comments: Array<{
          __typename: 'SessionComment';
          id: string;
          targetId: string;
          userId: string;
          text: string;
          ts: number;
          likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
        }>;
        likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
      }
  >;
};

export type RecentSessionsQueryVariables = Exact<{
  input: RecentSessionsInputType;
}>;

export type RecentSessionsQuery = {
  recentSessions: Array<{
    __typename: 'PublicSession';
    id: string;
    playerHandle: string | null;
    playerAvatarUrl: string | null;
    playerName: string | null;
    type: string | null;
    start: string | null;
    pausedSince: string | null;
    end: string | null;
    cashout: number | null;
    title: string | null;
    isWatching: boolean;
    currency: string | null;
    location: string | null;
  }>;
};

export type PublicSessionQueryVariables = Exact<{
  input: PublicSessionInputType;
}>;

export type PublicSessionQuery = {
  session: ({ __typename: 'PublicSession' } & PublicSessionFragmentFragment) | null;
};

export type SessionFollowerWhitelistQueryVariables = Exact<{
  input: SessionFollowerWhitelistInputType;
}>;

export type SessionFollowerWhitelistQuery = {
  sessionFollowerWhitelist: Array<{
    __typename: 'UserSearchResult';
    id: string;
    name: string | null;
    handle: string | null;
    city: string | null;
    country: string | null;
    bio: string | null;
    avatarUrl: string | null;
    twitterHandle: string | null;
    instagramHandle: string | null;
    twitchHandle: string | null;
    youtubeHandle: string | null;
    hendonMobUrl: string | null;
    gpiUrl: string | null;
  }>;
};

export type SetWatchSessionMutationVariables = Exact<{
  input: SetWatchSessionInput;
}>;

export type SetWatchSessionMutation = {
  setWatchSession: { __typename: 'PublicSession'; id: string; isWatching: boolean };
};

export type ValidateWatchedSessionsMutationVariables = Exact<{
  input: ValidateWatchedSessionsInput;
}>;

export type ValidateWatchedSessionsMutation = { validateWatchedSessions: Array<string> };

export type PostCommentsInfoQueryVariables = Exact<{
  input: PostCommentsInfoInput;
}>;

export type PostCommentsInfoQuery = {
  postCommentsInfo: {
    __typename: 'PostCommentsInfo';
    postId: string;
    comments: Array<{
      __typename: 'PopulatedPostComment';
      id: string;
      userId: string;
      commentId: string | null;
      text: string;
      ts: number;
      playerHandle: string | null;
      playerAvatarUrl: string | null;
      playerIsCompany: boolean;
      playerName: string | null;
      likes: Array<{ __typename: 'PostLike'; userId: string; targetId: string; type: string }>;
    }>;
  };
};

export type SessionCommentsInfoQueryVariables = Exact<{
  input: SessionCommentsInfoInput;
}>;

export type SessionCommentsInfoQuery = {
  sessionCommentsInfo: {
    __typename: 'SessionCommentsInfo';
    sessionId: string;
    targetId: string;
    comments: Array<{
      __typename: 'PopulatedSessionComment';
      id: string;
      targetId: string;
      userId: string;
      commentId: string | null;
      text: string;
      ts: number;
      playerHandle: string | null;
      playerAvatarUrl: string | null;
      playerIsCompany: boolean;
      playerName: string | null;
      likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
    }>;
  };
};

export type PostLikesInfoQueryVariables = Exact<{
  input: PostLikesInfoInput;
}>;

export type PostLikesInfoQuery = {
  postLikesInfo: {
    __typename: 'PostLikesInfo';
    postId: string;
    targetId: string;
    likes: Array<{
      __typename: 'PopulatedLike';
      userId: string;
      targetId: string;
      type: string;
      playerHandle: string | null;
      playerAvatarUrl: string | null;
      playerIsCompany: boolean;
      playerName: string | null;
    }>;
  };
};

export type SessionLikesInfoQueryVariables = Exact<{
  input: SessionLikesInfoInput;
}>;

export type SessionLikesInfoQuery = {
  sessionLikesInfo: {
    __typename: 'SessionLikesInfo';
    sessionId: string;
    targetId: string;
    likes: Array<{
      __typename: 'PopulatedLike';
      userId: string;
      targetId: string;
      type: string;
      playerHandle: string | null;
      playerAvatarUrl: string | null;
      playerIsCompany: boolean;
      playerName: string | null;
    }>;
  };
};

export type SessionSocialInfoQueryVariables = Exact<{
  input: SessionSocialInfoInput;
}>;

export type SessionSocialInfoQuery = {
  sessionSocialInfo: {
    __typename: 'SessionSocialInfo';
    sessionId: string;
    comments: Array<{
      __typename: 'SessionComment';
      id: string;
      targetId: string;
      userId: string;
      text: string;
      ts: number;
      likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
    }>;
    likes: Array<{ __typename: 'SessionLike'; userId: string; targetId: string; type: string }>;
  };
};

export type AddCommentMutationVariables = Exact<{
  input: AddCommentInput;
}>;

export type AddCommentMutation = {
  addComment: { __typename: 'PublicSession' } & PublicSessionFragmentFragment;
};

export type DeleteCommentMutationVariables = Exact<{
  input: DeleteCommentInput;
}>;

export type DeleteCommentMutation = {
  deleteComment: { __typename: 'PublicSession' } & PublicSessionFragmentFragment;
};

export type AddPostCommentMutationVariables = Exact<{
  input: AddPostCommentInput;
}>;

export type AddPostCommentMutation = { addPostComment: { __typename: 'Post' } & PostFragmentFragment };

export type DeletePostCommentMutationVariables = Exact<{
  input: DeletePostCommentInput;
}>;

export type DeletePostCommentMutation = { deletePostComment: { __typename: 'Post' } & PostFragmentFragment };

export type AddLikeV2MutationVariables = Exact<{
  input: AddLikeInput;
}>;

export type AddLikeV2Mutation = { addLikeV2: boolean };

export type DeleteLikeV2MutationVariables = Exact<{
  input: DeleteLikeInput;
}>;

export type DeleteLikeV2Mutation = { deleteLikeV2: boolean };

export type AddPostLikeMutationVariables = Exact<{
  input: AddPostLikeInput;
}>;

export type AddPostLikeMutation = { addPostLike: boolean };

export type DeletePostLikeMutationVariables = Exact<{
  input: DeletePostLikeInput;
}>;

export type DeletePostLikeMutation = { deletePostLike: boolean };

export type UserSearchResultFragmentFragment = {
  __typename: 'UserSearchResult';
  id: string;
  name: string | null;
  handle: string | null;
  city: string | null;
  country: string | null;
  bio: string | null;
  avatarUrl: string | null;
  twitterHandle: string | null;
  instagramHandle: string | null;
  twitchHandle: string | null;
  youtubeHandle: string | null;
  hendonMobUrl: string | null;
  gpiUrl: string | null;
  isFollowedByMe: boolean;
  isFollowingMe: boolean;
  company: ({ __typename: 'Company' } & CompanyFragmentFragment) | null;
};

export type BasicUserFragmentFragment = {
  __typename: 'BasicUser';
  id: string;
  name: string | null;
  handle: string | null;
  avatarUrl: string | null;
};

export type UserFragmentFragment = {
  __typename: 'User';
  id: string;
  name: string | null;
  handle: string | null;
  city: string | null;
  country: string | null;
  bio: string | null;
  avatarUrl: string | null;
  twitterHandle: string | null;
  instagramHandle: string | null;
  twitchHandle: string | null;
  youtubeHandle: string | null;
  hendonMobUrl: string | null;
  gpiUrl: string | null;
  isFollowedByMe: boolean;
  isFollowingMe: boolean;
  followerCount: number;
  followingCount: number;
  company: ({ __typename: 'Company' } & CompanyFragmentFragment) | null;
};

export type FollowingNotificationPreferencesFragmentFragment = {
  __typename: 'FollowingNotificationPreferences';
  isCompany: boolean;
  allowNewPostNotifs: boolean;
  allowNewSessionNotifs: boolean;
  allowCashNotifs: boolean;
  allowSessionUpdateNotifs: boolean;
};

export type PublicProfileQueryVariables = Exact<{
  input: GetUserInput;
}>;

export type PublicProfileQuery = {
  user: {
    __typename: 'User';
    id: string;
    hendonMobUrl: string | null;
    handle: string | null;
    gpiUrl: string | null;
    bio: string | null;
    avatarUrl: string | null;
    twitterHandle: string | null;
    instagramHandle: string | null;
    twitchHandle: string | null;
    youtubeHandle: string | null;
    name: string | null;
    city: string | null;
    country: string | null;
    isFollowedByMe: boolean;
    isFollowingMe: boolean;
    followerCount: number;
    followingCount: number;
    company: ({ __typename: 'Company' } & CompanyFragmentFragment) | null;
  } | null;
};

export type ProfileFeedQueryVariables = Exact<{
  input: ProfileFeedInput;
}>;

export type ProfileFeedQuery = {
  profileFeed: Array<
    | ({ __typename: 'SessionUpdateItem' } & SessionUpdateItemFragmentFragment)
    | ({ __typename: 'PostItem' } & PostItemFragmentFragment)
  >;
};

export type FollowUserMutationVariables = Exact<{
  input: FollowUserInput;
}>;

export type FollowUserMutation = { followUser: boolean };

export type UnfollowUserMutationVariables = Exact<{
  input: UnfollowUserInput;
}>;

export type UnfollowUserMutation = { unfollowUser: boolean };

export type PublicSearchQueryVariables = Exact<{
  input: UserSearchInput;
}>;

export type PublicSearchQuery = {
  searchUsers: Array<{ __typename: 'UserSearchResult' } & UserSearchResultFragmentFragment>;
};

export type FollowerSearchQueryVariables = Exact<{
  input: FollowerSearchInput;
}>;

export type FollowerSearchQuery = {
  searchFollowers: Array<{ __typename: 'UserSearchResult' } & UserSearchResultFragmentFragment>;
};

export type FollowingSearchQueryVariables = Exact<{
  input: FollowingSearchInput;
}>;

export type FollowingSearchQuery = {
  searchFollowing: Array<{ __typename: 'UserSearchResult' } & UserSearchResultFragmentFragment>;
};

export type ContactsSearchQueryVariables = Exact<{
  input: ContactSearchInput;
}>;

export type ContactsSearchQuery = {
  searchContacts: Array<{ __typename: 'UserSearchResult' } & UserSearchResultFragmentFragment>;
};

export type FeaturedAccountsQueryVariables = Exact<{
  input: FeaturedAccountsInput;
}>;

export type FeaturedAccountsQuery = {
  featuredAccounts: Array<{ __typename: 'User' } & UserFragmentFragment>;
};

export type FollowingNotificationPreferencesQueryVariables = Exact<{
  input: GetFollowingNotificationPreferencesInput;
}>;

export type FollowingNotificationPreferencesQuery = {
  followingNotificationPreferences: {
    __typename: 'FollowingNotificationPreferences';
  } & FollowingNotificationPreferencesFragmentFragment;
};

export type SetFollowingNotificationPreferencesMutationVariables = Exact<{
  input: SetFollowingNotificationPreferencesInput;
}>;

export type SetFollowingNotificationPreferencesMutation = { setFollowingNotificationPreferences: boolean };

export type StoriesQueryVariables = Exact<{
  input: StoriesInput;
}>;

export type StoriesQuery = {
  stories: Array<{
    __typename: 'Story';
    isSelf: boolean;
    isSuggested: boolean;
    user: { __typename: 'BasicUser' } & BasicUserFragmentFragment;
    items: Array<{
      __typename: 'StoryItem';
      id: string;
      shareMode: ShareMode;
      timestamp: number;
      item:
        | ({ __typename: 'SessionUpdateItem' } & SessionUpdateItemFragmentFragment)
        | ({ __typename: 'PostItem' } & PostItemFragmentFragment);
    }>;
  }>;
};

export type InboxQueryVariables = Exact<{
  input: InboxInput;
}>;

export type InboxQuery = {
  inbox: {
    __typename: 'Inbox';
    messages: Array<{
      __typename: 'InboxMessage';
      id: string;
      userId: string;
      type: string;
      title: string | null;
      message: string | null;
      packageId: string | null;
      sessionId: string | null;
      targetId: string | null;
      commentTargetId: string | null;
      followerId: string | null;
      followerHandle: string | null;
      postId: string | null;
      read: boolean;
      createdAt: number;
      subjectUser: {
        __typename: 'BasicUser';
        id: string;
        name: string | null;
        handle: string | null;
        avatarUrl: string | null;
      } | null;
    }>;
  };
};

export type MarkAsReadMutationVariables = Exact<{
  input: MarkAsReadInput;
}>;

export type MarkAsReadMutation = { markAsRead: boolean };

export type MarkAllAsReadMutationVariables = Exact<{ [key: string]: never }>;

export type MarkAllAsReadMutation = { markAllAsRead: boolean };

export type BasicChatFragmentFragment = {
  __typename: 'BasicChat';
  id: string;
  title: string | null;
  subtitle: string | null;
  blurb: string | null;
  avatarUrls: Array<string>;
  lastMessageAt: number | null;
  unreadCount: number;
  isArchived: boolean;
  isMuted: boolean;
  isGroup: boolean;
  adminIds: Array<string>;
};

export type ChatFragmentFragment = {
  __typename: 'Chat';
  id: string;
  title: string | null;
  subtitle: string | null;
  blurb: string | null;
  avatarUrls: Array<string>;
  lastMessageAt: number | null;
  unreadCount: number;
  isArchived: boolean;
  isMuted: boolean;
  isGroup: boolean;
  adminIds: Array<string>;
  participants: Array<{ __typename: 'UserSearchResult' } & UserSearchResultFragmentFragment>;
};

export type MessageFragmentFragment = {
  __typename: 'Message';
  id: string;
  senderId: string;
  text: string;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  seenByUserIds: Array<string>;
  sentAt: number;
  edited: boolean;
  likes: Array<{ __typename: 'MessageLike'; type: string; userId: string }>;
  repliedToMessage: {
    __typename: 'RepliedToMessage';
    id: string;
    senderId: string;
    text: string;
    imgUris: Array<string>;
    imgAspectRatios: Array<number>;
    sentAt: number;
    handBlurb: {
      __typename: 'PublicHandBlurb';
      id: string;
      nrOfCards: number | null;
      heroCardString: string | null;
      description: string | null;
      currency: string | null;
      potSize: number | null;
      timestamp: number | null;
    } | null;
    stakingPackageBlurb: {
      __typename: 'StakingPackageBlurb';
      id: string;
      name: string | null;
      bannerUrl: string | null;
      userAvatarUrl: string | null;
      ownerName: string | null;
      percentageSold: number;
      maxPercentageSold: number | null;
    } | null;
    actionButton: { __typename: 'ActionButton'; text: string; deeplink: string } | null;
  } | null;
  handBlurb: {
    __typename: 'PublicHandBlurb';
    id: string;
    nrOfCards: number | null;
    heroCardString: string | null;
    description: string | null;
    currency: string | null;
    potSize: number | null;
    timestamp: number | null;
  } | null;
  stakingPackageBlurb: {
    __typename: 'StakingPackageBlurb';
    id: string;
    name: string | null;
    bannerUrl: string | null;
    userAvatarUrl: string | null;
    ownerName: string | null;
    percentageSold: number;
    maxPercentageSold: number | null;
  } | null;
  actionButton: { __typename: 'ActionButton'; text: string; deeplink: string } | null;
};

export type ChatsQueryVariables = Exact<{
  input: ChatsInput;
}>;

export type ChatsQuery = { chats: Array<{ __typename: 'BasicChat' } & BasicChatFragmentFragment> };

export type ChatQueryVariables = Exact<{
  input: ChatInput;
}>;

export type ChatQuery = { chat: ({ __typename: 'Chat' } & ChatFragmentFragment) | null };

export type MessagesQueryVariables = Exact<{
  input: MessagesInput;
}>;

export type MessagesQuery = { messages: Array<{ __typename: 'Message' } & MessageFragmentFragment> };

export type CreateChatMutationVariables = Exact<{
  input: CreateChatInput;
}>;

export type CreateChatMutation = { createChat: { __typename: 'Chat' } & ChatFragmentFragment };

export type SendMessageMutationVariables = Exact<{
  input: SendMessageInput;
}>;

export type SendMessageMutation = { sendMessage: { __typename: 'Message' } & MessageFragmentFragment };

export type EditMessageMutationVariables = Exact<{
  input: EditMessageInput;
}>;

export type EditMessageMutation = { editMessage: { __typename: 'Message' } & MessageFragmentFragment };

export type AddMessageLikeMutationVariables = Exact<{
  input: AddMessageLikeInput;
}>;

export type AddMessageLikeMutation = { addMessageLike: boolean };

export type DeleteMessageLikeMutationVariables = Exact<{
  input: DeleteMessageLikeInput;
}>;

export type DeleteMessageLikeMutation = { deleteMessageLike: boolean };

export type ArchiveChatMutationVariables = Exact<{
  input: ArchiveChatInput;
}>;

export type ArchiveChatMutation = {
  archiveChat: {
    __typename: 'BasicChat';
    id: string;
    title: string | null;
    subtitle: string | null;
    blurb: string | null;
    avatarUrls: Array<string>;
    lastMessageAt: number | null;
    isGroup: boolean;
    unreadCount: number;
    isArchived: boolean;
    isMuted: boolean;
  };
};

export type MuteChatMutationVariables = Exact<{
  input: MuteChatInput;
}>;

export type MuteChatMutation = {
  muteChat: {
    __typename: 'BasicChat';
    id: string;
    title: string | null;
    subtitle: string | null;
    blurb: string | null;
    avatarUrls: Array<string>;
    lastMessageAt: number | null;
    isGroup: boolean;
    unreadCount: number;
    isArchived: boolean;
    isMuted: boolean;
  };
};

export type LeaveChatMutationVariables = Exact<{
  input: LeaveChatInput;
}>;

export type LeaveChatMutation = { leaveChat: boolean };

export type ClearChatMutationVariables = Exact<{
  input: ClearChatInput;
}>;

export type ClearChatMutation = { clearChat: boolean };

export type TypingMutationVariables = Exact<{
  input: TypingInput;
}>;

export type TypingMutation = { typing: boolean };

export type MarkChatReadMutationVariables = Exact<{
  input: MarkChatReadInput;
}>;

export type MarkChatReadMutation = { markChatRead: boolean };

export type SetChatTitleMutationVariables = Exact<{
  input: SetChatTitleInput;
}>;

export type SetChatTitleMutation = { setChatTitle: { __typename: 'Chat' } & ChatFragmentFragment };

export type EditChatMembersMutationVariables = Exact<{
  input: EditChatMembersInput;
}>;

export type EditChatMembersMutation = { editChatMembers: { __typename: 'Chat' } & ChatFragmentFragment };

export type ChatUpdateSubscriptionVariables = Exact<{ [key: string]: never }>;

export type ChatUpdateSubscription = {
  chatUpdate:
    | {
        __typename: 'NewMessageUpdate';
        type: string;
        chatId: string;
        newMessage: { __typename: 'Message' } & MessageFragmentFragment;
        sender: {
          __typename: 'BasicUser';
          id: string;
          name: string | null;
          handle: string | null;
          avatarUrl: string | null;
        };
      }
    | {
        __typename: 'ChangedMessageUpdate';
        type: string;
        changedMessage: { __typename: 'Message' } & MessageFragmentFragment;
      };
};

export type ReadUpdateSubscriptionVariables = Exact<{
  input: ReadUpdateInput;
}>;

export type ReadUpdateSubscription = {
  readUpdate: {
    __typename: 'ReadUpdate';
    chatId: string;
    readUntil: number;
    sender: { __typename: 'BasicUser' } & BasicUserFragmentFragment;
  };
};

export type TypingUpdateSubscriptionVariables = Exact<{
  input: TypingUpdateInput;
}>;

export type TypingUpdateSubscription = {
  typingUpdate: {
    __typename: 'TypingUpdate';
    chatId: string;
    typingSince: number;
    sender: { __typename: 'BasicUser' } & BasicUserFragmentFragment;
  };
};

export type PublicPackageFragmentFragment = {
  __typename: 'PublicPackage';
  id: string;
  timestamp: number | null;
  name: string | null;
  description: string | null;
  currency: string | null;
  dilutionEnabled: boolean | null;
  maxPercentageSold: number | null;
  percentageSold: number;
  type: string | null;
  isStakingAlready: boolean;
  tournaments: Array<{
    __typename: 'PublicPackageTournament';
    id: string;
    name: string | null;
    bannerUrl: string | null;
    game: string | null;
    location: string | null;
    currency: string | null;
    start: string | null;
    end: string | null;
    markup: number | null;
    tournamentReference: string | null;
    tournamentStopReference: string | null;
    maxPercentageSold: number | null;
    bullets: Array<{
      __typename: 'PublicPackageBullet';
      buyinInCents: number | null;
      day: string | null;
      markup: number | null;
    }>;
  }>;
  cashgameFund: {
    __typename: 'CashgameFund';
    stake: string | null;
    game: string | null;
    location: string | null;
    buyinInCents: number | null;
  } | null;
  user: {
    __typename: 'BasicUser';
    id: string;
    name: string | null;
    handle: string | null;
    avatarUrl: string | null;
  };
};

export type PurchasedPackageFragmentFragment = {
  __typename: 'PurchasedPackage';
  id: string;
  timestamp: number | null;
  name: string | null;
  description: string | null;
  currency: string | null;
  dilutionEnabled: boolean | null;
  maxPercentageSold: number | null;
  percentageSold: number;
  percentageBought: number;
  markupOverride: number | null;
  isStakingAlready: boolean;
  hiddenByUser: boolean;
  tournaments: Array<{
    __typename: 'PublicPackageTournament';
    id: string;
    name: string | null;
    bannerUrl: string | null;
    game: string | null;
    location: string | null;
    currency: string | null;
    start: string | null;
    end: string | null;
    markup: number | null;
    tournamentReference: string | null;
    tournamentStopReference: string | null;
    maxPercentageSold: number | null;
    bullets: Array<{
      __typename: 'PublicPackageBullet';
      buyinInCents: number | null;
      day: string | null;
      markup: number | null;
    }>;
  }>;
  cashgameFund: {
    __typename: 'CashgameFund';
    stake: string | null;
    game: string | null;
    location: string | null;
    buyinInCents: number | null;
  } | null;
  user: {
    __typename: 'BasicUser';
    id: string;
    name: string | null;
    handle: string | null;
    avatarUrl: string | null;
  };
};

export type HomeTabQueryVariables = Exact<{
  purchasedPackagesInput: PurchasedPackagesInput;
  sentPurchaseRequestsInput: SentPurchaseRequestsInput;
  receivedSaleOffersInput: ReceivedSaleOffersInput;
}>;

export type HomeTabQuery = {
  purchasedPackages: Array<{ __typename: 'PurchasedPackage' } & PurchasedPackageFragmentFragment>;
  sentPurchaseRequests: Array<{ __typename: 'SentPurchaseRequest' } & SentPurchaseRequestFragmentFragment>;
  receivedSaleOffers: Array<{ __typename: 'ReceivedSaleOffer' } & ReceivedSaleOfferFragmentFragment>;
  packageIdsWithPurchaseRequests: Array<{
    __typename: 'PackageRequestCount';
    packageId: string;
    requestCount: number;
  }>;
};

export type PublicPackageQueryVariables = Exact<{
  input: PublicPackageInput;
}>;

export type PublicPackageQuery = {
  publicPackage: ({ __typename: 'PublicPackage' } & PublicPackageFragmentFragment) | null;
};

export type PublicPackagesOfUserQueryVariables = Exact<{
  input: PublicPackagesOfUserInput;
}>;

export type PublicPackagesOfUserQuery = {
  publicPackagesOfUser: Array<{ __typename: 'PublicPackage' } & PublicPackageFragmentFragment>;
};

export type PublicSessionsOfPackageQueryVariables = Exact<{
  input: SessionsOfPackageInput;
}>;

export type PublicSessionsOfPackageQuery = {
  publicSessionsOfPackage: Array<{ __typename: 'PublicSession' } & PublicSessionFragmentFragment>;
};

export type PackageFeedQueryVariables = Exact<{
  input: PackageFeedInput;
}>;

export type PackageFeedQuery = {
  packageFeed: Array<
    | ({ __typename: 'SessionUpdateItem' } & SessionUpdateItemFragmentFragment)
    | ({ __typename: 'PostItem' } & PostItemFragmentFragment)
  >;
};

export type PurchasedPackageQueryVariables = Exact<{
  input: PurchasedPackageInput;
}>;

export type PurchasedPackageQuery = {
  purchasedPackage: ({ __typename: 'PurchasedPackage' } & PurchasedPackageFragmentFragment) | null;
};

export type PurchasedPackagesQueryVariables = Exact<{
  input: PurchasedPackagesInput;
}>;

export type PurchasedPackagesQuery = {
  purchasedPackages: Array<{ __typename: 'PurchasedPackage' } & PurchasedPackageFragmentFragment>;
};

export type HidePurchasedPackageMutationVariables = Exact<{
  input: HidePurchasedPackageInput;
}>;

export type HidePurchasedPackageMutation = {
  hidePurchasedPackage: { __typename: 'PurchasedPackage' } & PurchasedPackageFragmentFragment;
};

export type ReceivedPurchaseRequestFragmentFragment = {
  __typename: 'ReceivedPurchaseRequest';
  id: string;
  percentage: number;
  sentAt: number;
  message: string | null;
  status: string;
  markup: number | null;
  sender: {
    __typename: 'BasicUser';
    id: string;
    name: string | null;
    handle: string | null;
    avatarUrl: string | null;
  };
};

export type SentPurchaseRequestFragmentFragment = {
  __typename: 'SentPurchaseRequest';
  id: string;
  percentage: number;
  sentAt: number;
  message: string | null;
  status: string;
  markup: number | null;
  package: { __typename: 'PublicPackage' } & PublicPackageFragmentFragment;
};

export type SentSaleOfferFragmentFragment = {
  __typename: 'SentSaleOffer';
  id: string;
  markup: number | null;
  percentage: number;
  sentAt: number;
  message: string | null;
  status: string;
  receiver: { __typename: 'BasicUser' } & BasicUserFragmentFragment;
};

export type ReceivedSaleOfferFragmentFragment = {
  __typename: 'ReceivedSaleOffer';
  id: string;
  percentage: number;
  markup: number | null;
  message: string | null;
  sentAt: number;
  status: string;
  packageOwner: { __typename: 'BasicUser' } & BasicUserFragmentFragment;
  package: { __typename: 'PublicPackage' } & PublicPackageFragmentFragment;
};

export type StakingPackageMetaQueryVariables = Exact<{
  receivedPurchaseRequestsInput: ReceivedPurchaseRequestsInput;
  sentSaleOffersByPackageIdInput: SentSaleOffersByPackageIdInput;
}>;

export type StakingPackageMetaQuery = {
  receivedPurchaseRequests: Array<
    { __typename: 'ReceivedPurchaseRequest' } & ReceivedPurchaseRequestFragmentFragment
  >;
  sentSaleOffersByPackageId: Array<{ __typename: 'SentSaleOffer' } & SentSaleOfferFragmentFragment>;
};

export type SellerPackageScreenQueryVariables = Exact<{
  receivedPurchaseRequestsInput: ReceivedPurchaseRequestsInput;
  sentSaleOffersByPackageIdInput: SentSaleOffersByPackageIdInput;
}>;

export type SellerPackageScreenQuery = {
  receivedPurchaseRequests: Array<
    { __typename: 'ReceivedPurchaseRequest' } & ReceivedPurchaseRequestFragmentFragment
  >;
  sentSaleOffersByPackageId: Array<{ __typename: 'SentSaleOffer' } & SentSaleOfferFragmentFragment>;
};

export type ReceivedPurchaseRequestsQueryVariables = Exact<{
  input: ReceivedPurchaseRequestsInput;
}>;

export type ReceivedPurchaseRequestsQuery = {
  receivedPurchaseRequests: Array<
    { __typename: 'ReceivedPurchaseRequest' } & ReceivedPurchaseRequestFragmentFragment
  >;
};

export type SentPurchaseRequestsQueryVariables = Exact<{
  input: SentPurchaseRequestsInput;
}>;

export type SentPurchaseRequestsQuery = {
  sentPurchaseRequests: Array<{ __typename: 'SentPurchaseRequest' } & SentPurchaseRequestFragmentFragment>;
};

export type SentPurchaseRequestsByPackageIdQueryVariables = Exact<{
  input: SentPurchaseRequestsByPackageIdInput;
}>;

export type SentPurchaseRequestsByPackageIdQuery = {
  sentPurchaseRequestsByPackageId: Array<
    { __typename: 'SentPurchaseRequest' } & SentPurchaseRequestFragmentFragment
  >;
};

export type ReceivedSaleOffersByPackageIdQueryVariables = Exact<{
  input: ReceivedSaleOffersByPackageIdInput;
}>;

export type ReceivedSaleOffersByPackageIdQuery = {
  receivedSaleOffersByPackageId: Array<
    { __typename: 'ReceivedSaleOffer' } & ReceivedSaleOfferFragmentFragment
  >;
};

export type CreatePurchaseRequestMutationVariables = Exact<{
  input: CreatePurchaseRequestInput;
}>;

export type CreatePurchaseRequestMutation = {
  createPurchaseRequest: { __typename: 'SentPurchaseRequest' } & SentPurchaseRequestFragmentFragment;
};

export type DeletePurchaseRequestMutationVariables = Exact<{
  input: DeletePurchaseRequestInput;
}>;

export type DeletePurchaseRequestMutation = { deletePurchaseRequest: boolean };

export type ChangePurchaseRequestStatusMutationVariables = Exact<{
  input: ChangePurchaseRequestStatusInput;
}>;

export type ChangePurchaseRequestStatusMutation = { changePurchaseRequestStatus: boolean };

export type CreateSaleOfferMutationVariables = Exact<{
  input: CreateSaleOfferInput;
}>;

export type CreateSaleOfferMutation = {
  createSaleOffer: { __typename: 'SentSaleOffer' } & SentSaleOfferFragmentFragment;
};

export type DeleteSaleOfferMutationVariables = Exact<{
  input: DeleteSaleOfferInput;
}>;

export type DeleteSaleOfferMutation = { deleteSaleOffer: boolean };

export type ChangeSaleOfferStatusMutationVariables = Exact<{
  input: ChangeSaleOfferStatusInput;
}>;

export type ChangeSaleOfferStatusMutation = { changeSaleOfferStatus: boolean };

export type PackageReportFragmentFragment = {
  __typename: 'PackageReport';
  id: string;
  packageId: string;
  packageName: string | null;
  timestamp: number;
  currency: string | null;
  totalPackageBuyinInCents: number;
  approved: boolean;
  stakers: Array<{
    __typename: 'PackageReportStaker';
    name: string | null;
    markup: number | null;
    percentageBought: number;
    hasPaid: number | null;
    beenPaid: number | null;
    user: {
      __typename: 'BasicUser';
      id: string;
      name: string | null;
      handle: string | null;
      avatarUrl: string | null;
    } | null;
  }>;
  transactions: Array<{
    __typename: 'PackageReportTransaction';
    name: string | null;
    sessionId: string | null;
    deltaInCents: number;
    markup: number;
    maxPercentageSold: number;
    type: string;
    timestamp: number | null;
    packageTournamentId: string | null;
    bulletIndex: number | null;
  }>;
  tournaments: Array<{
    __typename: 'PackageReportTournament';
    id: string;
    tournamentReference: string | null;
    tournamentStopReference: string | null;
    isMultiDay: boolean | null;
    isBounty: boolean | null;
    tableSize: number | null;
    name: string | null;
    bannerUrl: string | null;
    game: string | null;
    location: string | null;
    markup: number | null;
    currency: string | null;
    start: string | null;
    end: string | null;
    maxPercentageSold: number | null;
    bullets: Array<{ __typename: 'PackageReportBullet'; buyinInCents: number | null; day: string | null }>;
  }>;
};

export type PurchasedPackageReportFragmentFragment = {
  __typename: 'PurchasedPackageReport';
  id: string;
  packageId: string;
  packageName: string | null;
  timestamp: number;
  currency: string | null;
  totalPackageBuyinInCents: number;
  approved: boolean;
  seen: boolean;
  staker: {
    __typename: 'PackageReportStaker';
    name: string | null;
    markup: number | null;
    percentageBought: number;
    hasPaid: number | null;
    beenPaid: number | null;
    user: {
      __typename: 'BasicUser';
      id: string;
      name: string | null;
      handle: string | null;
      avatarUrl: string | null;
    } | null;
  };
  transactions: Array<{
    __typename: 'PackageReportTransaction';
    name: string | null;
    sessionId: string | null;
    deltaInCents: number;
    type: string;
    packageTournamentId: string | null;
    bulletIndex: number | null;
    markup: number;
    maxPercentageSold: number;
    timestamp: number | null;
  }>;
  tournaments: Array<{
    __typename: 'PackageReportTournament';
    id: string;
    tournamentReference: string | null;
    tournamentStopReference: string | null;
    isMultiDay: boolean | null;
    isBounty: boolean | null;
    tableSize: number | null;
    name: string | null;
    bannerUrl: string | null;
    game: string | null;
    currency: string | null;
    location: string | null;
    markup: number | null;
    start: string | null;
    end: string | null;
    maxPercentageSold: number | null;
    bullets: Array<{ __typename: 'PackageReportBullet'; buyinInCents: number | null; day: string | null }>;
  }>;
};

export type PurchasedPackageReportsQueryVariables = Exact<{
  input: PurchasedPackageReportsInput;
}>;

export type PurchasedPackageReportsQuery = {
  purchasedPackageReports: Array<
    { __typename: 'PurchasedPackageReport' } & PurchasedPackageReportFragmentFragment
  >;
};

export type PackageReportQueryVariables = Exact<{
  input: PackageReportInput;
}>;

export type PackageReportQuery = {
  packageReport: ({ __typename: 'PackageReport' } & PackageReportFragmentFragment) | null;
};

export type PackageReportsQueryVariables = Exact<{
  input: PackageReportsInput;
}>;

export type PackageReportsQuery = {
  packageReports: Array<{ __typename: 'PackageReport' } & PackageReportFragmentFragment>;
};

export type GeneratePackageReportMutationVariables = Exact<{
  input: GeneratePackageReportInput;
}>;

export type GeneratePackageReportMutation = {
  generatePackageReport: { __typename: 'PackageReport' } & PackageReportFragmentFragment;
};

export type ApprovePackageReportMutationVariables = Exact<{
  input: ApprovePackageReportInput;
}>;

export type ApprovePackageReportMutation = { approvePackageReport: boolean };

export type MarkPurchasedPackageReportAsSeenMutationVariables = Exact<{
  input: MarkPurchasedPackageReportAsSeenInput;
}>;

export type MarkPurchasedPackageReportAsSeenMutation = {
  markPurchasedPackageReportAsSeen: {
    __typename: 'PurchasedPackageReport';
  } & PurchasedPackageReportFragmentFragment;
};

export type BasicTournamentStopFragmentFragment = {
  __typename: 'BasicTournamentStop';
  id: string;
  reference: string;
  name: string;
  bannerUrl: string | null;
  startDate: string | null;
  startDateEpoch: number;
  startDateString: string | null;
  endDate: string | null;
  endDateEpoch: number;
  endDateString: string | null;
  location: string | null;
  webLink: string | null;
  color: string | null;
  comingSoon: boolean;
  nrOfTournaments: number;
  timezoneIana: string;
  distanceInKm: number | null;
  drivingHours: number | null;
  coordinate: { __typename: 'Coordinate'; lat: number; lon: number } | null;
};

export type TournamentStopFragmentFragment = {
  __typename: 'TournamentStop';
  id: string;
  reference: string;
  name: string;
  bannerUrl: string | null;
  startDate: string | null;
  startDateEpoch: number;
  startDateString: string | null;
  endDate: string | null;
  endDateEpoch: number;
  endDateString: string | null;
  location: string | null;
  color: string | null;
  nrOfTournaments: number;
  comingSoon: boolean;
  timezoneIana: string;
  distanceInKm: number | null;
  drivingHours: number | null;
  coordinate: { __typename: 'Coordinate'; lat: number; lon: number } | null;
  playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
};

export type PlayingDayFragmentFragment = {
  __typename: 'PlayingDay';
  reference: string;
  tournamentId: string;
  tournamentReference: string;
  tournamentStopReference: string;
  title: string | null;
  stopName: string | null;
  bannerUrl: string | null;
  descriptionLines: Array<string>;
  day: string | null;
  tableSize: number | null;
  game: string | null;
  buyin: number | null;
  startStack: number | null;
  maxReEntries: number | null;
  levelDurationInMinutes: number | null;
  nrOfDays: number | null;
  currency: string | null;
  startDate: string | null;
  startDateEpoch: number;
  dateString: string;
  hourString: string | null;
  name: string;
  registerable: boolean;
  webLink: string | null;
  location: string | null;
  isMultiday: boolean;
  isBounty: boolean;
  timezoneIana: string;
  tableDrawId: string | null;
  chipCountTableId: string | null;
  coordinate: { __typename: 'Coordinate'; lat: number; lon: number } | null;
};

export type TournamentCalendarQueryVariables = Exact<{
  input: TournamentCalendarInput;
}>;

export type TournamentCalendarQuery = {
  tournamentCalendar: {
    __typename: 'TournamentCalendar';
    current: Array<{ __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment>;
    upcoming: Array<{ __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment>;
    past: Array<{ __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment>;
  };
};

export type TournamentStopQueryVariables = Exact<{
  input: TournamentStopInput;
}>;

export type TournamentStopQuery = {
  tournamentStop: ({ __typename: 'TournamentStop' } & TournamentStopFragmentFragment) | null;
};

export type TournamentScheduleQueryVariables = Exact<{
  input: TournamentScheduleInput;
}>;

export type TournamentScheduleQuery = {
  tournamentSchedule: {
    __typename: 'TournamentSchedule';
    days: Array<{
      __typename: 'TournamentScheduleDay';
      dateString: string;
      playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
    }>;
  };
};

export type TournamentStopListQueryVariables = Exact<{
  input: TournamentStopListInput;
}>;

export type TournamentStopListQuery = {
  tournamentStopList: Array<{ __typename: 'TournamentStop' } & TournamentStopFragmentFragment>;
};

export type TournamentStopsOfUserQueryVariables = Exact<{
  input: TournamentStopsOfUserInput;
}>;

export type TournamentStopsOfUserQuery = {
  tournamentStopsOfUser: Array<{ __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment>;
};

export type FeaturedTournamentStopsQueryVariables = Exact<{
  input: FeaturedTournamentStopsInput;
}>;

export type FeaturedTournamentStopsQuery = {
  featuredTournamentStops: Array<{ __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment>;
};

export type UserCalendarFavoritesQueryVariables = Exact<{ [key: string]: never }>;

export type UserCalendarFavoritesQuery = {
  userCalendarFavorites: {
    __typename: 'UserCalendarFavorites';
    favoritedTournamentStopReferences: Array<string>;
    favoritedPlayingDayReferences: Array<string>;
  };
};

export type UserScheduleQueryVariables = Exact<{
  input: UserScheduleInput;
}>;

export type UserScheduleQuery = {
  userSchedule: {
    __typename: 'UserSchedule';
    days: Array<{
      __typename: 'UserScheduleDay';
      dateString: string;
      playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
    }>;
  };
};

export type AddTournamentStopToScheduleMutationVariables = Exact<{
  input: AddTournamentStopToScheduleInput;
}>;

export type AddTournamentStopToScheduleMutation = {
  addTournamentStopToSchedule: {
    __typename: 'UserScheduleUpdate';
    favorites: {
      __typename: 'UserCalendarFavorites';
      favoritedTournamentStopReferences: Array<string>;
      favoritedPlayingDayReferences: Array<string>;
    };
    days: Array<{
      __typename: 'UserScheduleDay';
      dateString: string;
      playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
    }>;
  };
};

export type RemoveTournamentStopFromScheduleMutationVariables = Exact<{
  input: RemoveTournamentStopFromScheduleInput;
}>;

export type RemoveTournamentStopFromScheduleMutation = {
  removeTournamentStopFromSchedule: {
    __typename: 'UserScheduleUpdate';
    favorites: {
      __typename: 'UserCalendarFavorites';
      favoritedTournamentStopReferences: Array<string>;
      favoritedPlayingDayReferences: Array<string>;
    };
    days: Array<{
      __typename: 'UserScheduleDay';
      dateString: string;
      playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
    }>;
  };
};

export type AddPlayingDayToScheduleMutationVariables = Exact<{
  input: AddPlayingDayToScheduleInput;
}>;

export type AddPlayingDayToScheduleMutation = {
  addPlayingDayToSchedule: {
    __typename: 'UserScheduleUpdate';
    favorites: {
      __typename: 'UserCalendarFavorites';
      favoritedTournamentStopReferences: Array<string>;
      favoritedPlayingDayReferences: Array<string>;
    };
    days: Array<{
      __typename: 'UserScheduleDay';
      dateString: string;
      playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
    }>;
  };
};

export type RemovePlayingDayFromScheduleMutationVariables = Exact<{
  input: RemovePlayingDayFromScheduleInput;
}>;

export type RemovePlayingDayFromScheduleMutation = {
  removePlayingDayFromSchedule: {
    __typename: 'UserScheduleUpdate';
    favorites: {
      __typename: 'UserCalendarFavorites';
      favoritedTournamentStopReferences: Array<string>;
      favoritedPlayingDayReferences: Array<string>;
    };
    days: Array<{
      __typename: 'UserScheduleDay';
      dateString: string;
      playingDays: Array<{ __typename: 'PlayingDay' } & PlayingDayFragmentFragment>;
    }>;
  };
};

export type TableDrawFragmentFragment = {
  __typename: 'TableDraw';
  id: string;
  smallBlind: number | null;
  bigBlind: number | null;
  bigBlindAnte: number | null;
  playersLeft: number | null;
  avgStack: number | null;
  totalEntries: number | null;
  startEpoch: number | null;
  players: Array<{
    __typename: 'TableDrawPlayer';
    name: string;
    chips: number | null;
    tableNumber: string | null;
    seatNumber: number | null;
    rank: number | null;
    countryCode: string | null;
  }>;
  tournamentStop: { __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment;
  playingDay: { __typename: 'PlayingDay' } & PlayingDayFragmentFragment;
};

export type TableDrawMetadataFragmentFragment = {
  __typename: 'TableDrawMetadata';
  id: string;
  tournamentStop: { __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment;
  playingDay: { __typename: 'PlayingDay' } & PlayingDayFragmentFragment;
};

export type ChipCountTableFragmentFragment = {
  __typename: 'ChipCountTable';
  id: string;
  smallBlind: number | null;
  bigBlind: number | null;
  bigBlindAnte: number | null;
  players: Array<{
    __typename: 'ChipCountPlayer';
    name: string;
    chips: number | null;
    rank: number | null;
    payout: number | null;
    countryCode: string | null;
  }>;
  tournamentStop: { __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment;
  playingDay: { __typename: 'PlayingDay' } & PlayingDayFragmentFragment;
};

export type ChipCountTableMetadataFragmentFragment = {
  __typename: 'ChipCountTableMetadata';
  id: string;
  tournamentStop: { __typename: 'BasicTournamentStop' } & BasicTournamentStopFragmentFragment;
  playingDay: { __typename: 'PlayingDay' } & PlayingDayFragmentFragment;
};

export type TableDrawQueryVariables = Exact<{
  input: TableDrawInput;
}>;

export type TableDrawQuery = { tableDraw: ({ __typename: 'TableDraw' } & TableDrawFragmentFragment) | null };

export type TableDrawMetadatasOfUserQueryVariables = Exact<{
  input: TableDrawsOfUserInput;
}>;

export type TableDrawMetadatasOfUserQuery = {
  tableDrawMetadatasOfUser: Array<{ __typename: 'TableDrawMetadata' } & TableDrawMetadataFragmentFragment>;
};

export type ChipCountTableQueryVariables = Exact<{
  input: ChipCountTableInput;
}>;

export type ChipCountTableQuery = {
  chipCountTable: ({ __typename: 'ChipCountTable' } & ChipCountTableFragmentFragment) | null;
};

export type ChipCountTableMetadatasOfUserQueryVariables = Exact<{
  input: ChipCountTablesOfUserInput;
}>;

export type ChipCountTableMetadatasOfUserQuery = {
  chipCountTableMetadatasOfUser: Array<
    { __typename: 'ChipCountTableMetadata' } & ChipCountTableMetadataFragmentFragment
  >;
};

export const CompanyFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  CompanyFragmentFragment,
  Record<string, never>
>(
  `fragment CompanyFragment on Company{name website bannerUrl bannerColor statusBarDark countryCode timezoneIana currency tournamentBannerUrl tournamentVenue}`,
);
export const ProfileFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  ProfileFragmentFragment,
  Record<string, never>
>(
  `fragment ProfileFragment on Profile{id firebaseId email emailVerified name nickname bio city country avatarUrl handle twitterHandle instagramHandle twitchHandle youtubeHandle hendonMobUrl gpiUrl followerCount followingCount company{...CompanyFragment}}`,
  CompanyFragmentFragmentDoc,
);
export const HeartBeatDocument = /*#__PURE__*/ parseDocument<HeartBeatMutation, HeartBeatMutationVariables>(
  `mutation HeartBeat($input:HeartBeatInputType){heartbeat(input:$input)}`,
);
export const useHeartBeatMutation = (
  options?: Omit<useMutation.Options<HeartBeatMutation, HeartBeatMutationVariables>, 'variables'>,
) => useMutation(HeartBeatDocument, options);
export const UpdateDeviceTokensDocument = /*#__PURE__*/ parseDocument<
  UpdateDeviceTokensMutation,
  UpdateDeviceTokensMutationVariables
>(`mutation UpdateDeviceTokens($input:UpdateDeviceTokensInput!){updateDeviceTokens(input:$input)}`);
export const useUpdateDeviceTokensMutation = (
  options?: Omit<
    useMutation.Options<UpdateDeviceTokensMutation, UpdateDeviceTokensMutationVariables>,
    'variables'
  >,
) => useMutation(UpdateDeviceTokensDocument, options);
export const UpdatePrivateRelayDocument = /*#__PURE__*/ parseDocument<
  UpdatePrivateRelayMutation,
  UpdatePrivateRelayMutationVariables
>(`mutation UpdatePrivateRelay($input:UpdatePrivateRelayInput!){updatePrivateRelay(input:$input)}`);
export const useUpdatePrivateRelayMutation = (
  options?: Omit<
    useMutation.Options<UpdatePrivateRelayMutation, UpdatePrivateRelayMutationVariables>,
    'variables'
  >,
) => useMutation(UpdatePrivateRelayDocument, options);
export const GetProfileDocument = /*#__PURE__*/ parseDocument<GetProfileQuery, GetProfileQueryVariables>(
  `query GetProfile{profile{...ProfileFragment}}`,
  ProfileFragmentFragmentDoc,
);
export const useGetProfileQuery = (options?: useQuery.Options<GetProfileQuery, GetProfileQueryVariables>) =>
  useQuery(GetProfileDocument, options);
export const useGetProfileLazyQuery = (
  options?: useLazyQuery.Options<GetProfileQuery, GetProfileQueryVariables>,
) => useLazyQuery(GetProfileDocument, options);
export const useGetProfileSuspenseQuery = (options?: useSuspenseQuery.Options<GetProfileQueryVariables>) =>
  useSuspenseQuery(GetProfileDocument, options);
export const UpdateProfileDocument = /*#__PURE__*/ parseDocument<
  UpdateProfileMutation,
  UpdateProfileMutationVariables
>(
  `mutation UpdateProfile($input:UpdateProfileInput!){updateProfile(input:$input){...ProfileFragment}}`,
  ProfileFragmentFragmentDoc,
);
export const useUpdateProfileMutation = (
  options?: Omit<useMutation.Options<UpdateProfileMutation, UpdateProfileMutationVariables>, 'variables'>,
) => useMutation(UpdateProfileDocument, options);
export const CurrencyRatesDocument = /*#__PURE__*/ parseDocument<
  CurrencyRatesQuery,
  CurrencyRatesQueryVariables
>(
  `query CurrencyRates{currencyRates{AUD BGN BRL CAD CHF CNY CZK DKK EUR GBP HKD HRK HUF IDR ILS INR ISK JPY KRW MAD MXN MYR NOK NZD PHP PLN RON RUB SEK SGD THB TRY TWD USD VND ZAR}}`,
);
export const useCurrencyRatesQuery = (
  options?: useQuery.Options<CurrencyRatesQuery, CurrencyRatesQueryVariables>,
) => useQuery(CurrencyRatesDocument, options);
export const useCurrencyRatesLazyQuery = (
  options?: useLazyQuery.Options<CurrencyRatesQuery, CurrencyRatesQueryVariables>,
) => useLazyQuery(CurrencyRatesDocument, options);
export const useCurrencyRatesSuspenseQuery = (
  options?: useSuspenseQuery.Options<CurrencyRatesQueryVariables>,
) => useSuspenseQuery(CurrencyRatesDocument, options);
export const ReportFeedbackDocument = /*#__PURE__*/ parseDocument<
  ReportFeedbackMutation,
  ReportFeedbackMutationVariables
>(`mutation ReportFeedback($input:ReportFeedbackInput!){reportFeedback(input:$input)}`);
export const useReportFeedbackMutation = (
  options?: Omit<useMutation.Options<ReportFeedbackMutation, ReportFeedbackMutationVariables>, 'variables'>,
) => useMutation(ReportFeedbackDocument, options);
export const TriggerCoachDocument = /*#__PURE__*/ parseDocument<
  TriggerCoachMutation,
  TriggerCoachMutationVariables
>(`mutation TriggerCoach($input:TriggerCoachInput!){triggerCoach(input:$input)}`);
export const useTriggerCoachMutation = (
  options?: Omit<useMutation.Options<TriggerCoachMutation, TriggerCoachMutationVariables>, 'variables'>,
) => useMutation(TriggerCoachDocument, options);
export const IdentifyUserBySessionIdDocument = /*#__PURE__*/ parseDocument<
  IdentifyUserBySessionIdQuery,
  IdentifyUserBySessionIdQueryVariables
>(
  `query IdentifyUserBySessionId($input:GetUserBySessionIdInput!){identifyUserBySessionId(input:$input){email authType name}}`,
);
export const useIdentifyUserBySessionIdQuery = (
  options: useQuery.Options<IdentifyUserBySessionIdQuery, IdentifyUserBySessionIdQueryVariables>,
) => useQuery(IdentifyUserBySessionIdDocument, options);
export const useIdentifyUserBySessionIdLazyQuery = (
  options?: useLazyQuery.Options<IdentifyUserBySessionIdQuery, IdentifyUserBySessionIdQueryVariables>,
) => useLazyQuery(IdentifyUserBySessionIdDocument, options);
export const useIdentifyUserBySessionIdSuspenseQuery = (
  options: useSuspenseQuery.Options<IdentifyUserBySessionIdQueryVariables>,
) => useSuspenseQuery(IdentifyUserBySessionIdDocument, options);
export const SyncDocument = /*#__PURE__*/ parseDocument<SyncMutation, SyncMutationVariables>(
  `mutation Sync($input:SyncInput!){sync(input:$input){sessions{id lastUpdatedAt data}hands{id lastUpdatedAt data}players{id lastUpdatedAt data}packages{id lastUpdatedAt data}settings{settingsId appLanguage initialBankroll transactions bankrollCurrency automaticBackupsEnabled weeksStartOnMonday handsPerHour includeExpenses discreteMode notepad enableWeeklyNudgeNotifications favoriteTournamentStopReferences favoriteTournaments{tournamentReference stopRef}bankrollsState{selectedBankrollId bankrolls{id name currency initialAmount isDefaultBankroll transactions{type id amount description date}}}casinoBalancesState{balances{id venue currency transactions{type id amount sessionId description date}}}presetsState{presets{id presetName type mttName currency location stake game tableSize buyin bankrollId isBounty isMultiDay isAddon startingStack}}weekStreaks streakSavers{id usedInWeek}initialStreaksCalculated enableStreaks lastUpdatedAt}newLastSyncedAt}}`,
);
export const useSyncMutation = (
  options?: Omit<useMutation.Options<SyncMutation, SyncMutationVariables>, 'variables'>,
) => useMutation(SyncDocument, options);
export const HandDocument = /*#__PURE__*/ parseDocument<HandQuery, HandQueryVariables>(
  `query Hand($input:PublicHandInput!){hand(input:$input){id data user{id name handle city country bio avatarUrl twitterHandle instagramHandle twitchHandle youtubeHandle hendonMobUrl gpiUrl isFollowingMe isFollowedByMe company{name website bannerUrl bannerColor statusBarDark countryCode timezoneIana currency tournamentBannerUrl tournamentVenue}}}}`,
);
export const useHandQuery = (options: useQuery.Options<HandQuery, HandQueryVariables>) =>
  useQuery(HandDocument, options);
export const useHandLazyQuery = (options?: useLazyQuery.Options<HandQuery, HandQueryVariables>) =>
  useLazyQuery(HandDocument, options);
export const useHandSuspenseQuery = (options: useSuspenseQuery.Options<HandQueryVariables>) =>
  useSuspenseQuery(HandDocument, options);
export const CreateHandShareLinkDocument = /*#__PURE__*/ parseDocument<
  CreateHandShareLinkMutation,
  CreateHandShareLinkMutationVariables
>(`mutation CreateHandShareLink($input:CreateHandShareLinkInput!){createHandShareLink(input:$input)}`);
export const useCreateHandShareLinkMutation = (
  options?: Omit<
    useMutation.Options<CreateHandShareLinkMutation, CreateHandShareLinkMutationVariables>,
    'variables'
  >,
) => useMutation(CreateHandShareLinkDocument, options);
export const AnalyzeHandDocument = /*#__PURE__*/ parseDocument<
  AnalyzeHandMutation,
  AnalyzeHandMutationVariables
>(`mutation AnalyzeHand($input:HandAnalysisInput!){analyzeHand(input:$input){analysis handText timestamp}}`);
export const useAnalyzeHandMutation = (
  options?: Omit<useMutation.Options<AnalyzeHandMutation, AnalyzeHandMutationVariables>, 'variables'>,
) => useMutation(AnalyzeHandDocument, options);
export const GetSignedUploadUrlDocument = /*#__PURE__*/ parseDocument<
  GetSignedUploadUrlMutation,
  GetSignedUploadUrlMutationVariables
>(`mutation GetSignedUploadUrl($input:SignedUrlInput!){getSignedUploadUrl(input:$input){url fileName}}`);
export const useGetSignedUploadUrlMutation = (
  options?: Omit<
    useMutation.Options<GetSignedUploadUrlMutation, GetSignedUploadUrlMutationVariables>,
    'variables'
  >,
) => useMutation(GetSignedUploadUrlDocument, options);
export const BasicTournamentStopFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  BasicTournamentStopFragmentFragment,
  Record<string, never>
>(
  `fragment BasicTournamentStopFragment on BasicTournamentStop{id reference name bannerUrl startDate startDateEpoch startDateString endDate endDateEpoch endDateString location webLink color comingSoon nrOfTournaments timezoneIana distanceInKm drivingHours coordinate{lat lon}}`,
);
export const PlayingDayFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PlayingDayFragmentFragment,
  Record<string, never>
>(
  `fragment PlayingDayFragment on PlayingDay{reference tournamentId tournamentReference tournamentStopReference title stopName bannerUrl coordinate{lat lon}descriptionLines day tableSize game buyin startStack maxReEntries levelDurationInMinutes nrOfDays currency startDate startDateEpoch dateString hourString name registerable webLink location isMultiday isBounty timezoneIana tableDrawId chipCountTableId}`,
);
export const PostFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PostFragmentFragment,
  Record<string, never>
>(
  `fragment PostFragment on Post{id playerId playerHandle playerAvatarUrl playerIsCompany playerName tableJson tournamentStop{...BasicTournamentStopFragment}playingDay{...PlayingDayFragment}webLinks{url label}text imgUris imgAspectRatios nrOfComments suggestedLikes likes{userId targetId type}createdAt}`,
  BasicTournamentStopFragmentFragmentDoc,
  PlayingDayFragmentFragmentDoc,
);
export const PostItemFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PostItemFragmentFragment,
  Record<string, never>
>(`fragment PostItemFragment on PostItem{type referenceId post{...PostFragment}}`, PostFragmentFragmentDoc);
export const SingleEventPublicSessionFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  SingleEventPublicSessionFragmentFragment,
  Record<string, never>
>(
  `fragment SingleEventPublicSessionFragment on SingleEventPublicSession{id playerHandle playerAvatarUrl playerIsCompany playerName playerId type start pausedSince end cashout title isWatching stakingInfo{percentage packageId}currency location events{...on BreakEvent{type id timestamp minutes visualisationMethod text chipStack bigBlind playersLeft totalEntries lockedUp startingStack imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on PostEvent{type id timestamp text chipStack bigBlind playersLeft totalEntries lockedUp startingStack imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on BustEvent{type id timestamp dayName amountCashed finishedPlace text imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on BagEvent{type id timestamp dayName chipsBagged bigBlind playersLeft totalEntries lockedUp startingStack text imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on ExpenseEvent{type id timestamp amount fromStack category dayName isInitialBuyin text rebuyStack bigBlind imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on BountyEvent{type id timestamp amount text chipStack bigBlind imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on CashoutEvent{type id timestamp amount text imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}}}`,
);
export const SessionUpdateItemFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  SessionUpdateItemFragmentFragment,
  Record<string, never>
>(
  `fragment SessionUpdateItemFragment on SessionUpdateItem{type referenceId session{...SingleEventPublicSessionFragment}}`,
  SingleEventPublicSessionFragmentFragmentDoc,
);
export const FeedDocument = /*#__PURE__*/ parseDocument<FeedQuery, FeedQueryVariables>(
  `query Feed($input:FeedInput!){feed(input:$input){...SessionUpdateItemFragment ...PostItemFragment}}`,
  SessionUpdateItemFragmentFragmentDoc,
  PostItemFragmentFragmentDoc,
);
export const useFeedQuery = (options: useQuery.Options<FeedQuery, FeedQueryVariables>) =>
  useQuery(FeedDocument, options);
export const useFeedLazyQuery = (options?: useLazyQuery.Options<FeedQuery, FeedQueryVariables>) =>
  useLazyQuery(FeedDocument, options);
export const useFeedSuspenseQuery = (options: useSuspenseQuery.Options<FeedQueryVariables>) =>
  useSuspenseQuery(FeedDocument, options);
export const PublicFeedDocument = /*#__PURE__*/ parseDocument<PublicFeedQuery, PublicFeedQueryVariables>(
  `query PublicFeed($input:FeedInput!){publicFeed(input:$input){...SessionUpdateItemFragment ...PostItemFragment}}`,
  SessionUpdateItemFragmentFragmentDoc,
  PostItemFragmentFragmentDoc,
);
export const usePublicFeedQuery = (options: useQuery.Options<PublicFeedQuery, PublicFeedQueryVariables>) =>
  useQuery(PublicFeedDocument, options);
export const usePublicFeedLazyQuery = (
  options?: useLazyQuery.Options<PublicFeedQuery, PublicFeedQueryVariables>,
) => useLazyQuery(PublicFeedDocument, options);
export const usePublicFeedSuspenseQuery = (options: useSuspenseQuery.Options<PublicFeedQueryVariables>) =>
  useSuspenseQuery(PublicFeedDocument, options);
export const MentionsFeedDocument = /*#__PURE__*/ parseDocument<
  MentionsFeedQuery,
  MentionsFeedQueryVariables
>(
  `query MentionsFeed($input:MentionsFeedInput!){mentionsFeed(input:$input){...SessionUpdateItemFragment ...PostItemFragment}}`,
  SessionUpdateItemFragmentFragmentDoc,
  PostItemFragmentFragmentDoc,
);
export const useMentionsFeedQuery = (
  options: useQuery.Options<MentionsFeedQuery, MentionsFeedQueryVariables>,
) => useQuery(MentionsFeedDocument, options);
export const useMentionsFeedLazyQuery = (
  options?: useLazyQuery.Options<MentionsFeedQuery, MentionsFeedQueryVariables>,
) => useLazyQuery(MentionsFeedDocument, options);
export const useMentionsFeedSuspenseQuery = (options: useSuspenseQuery.Options<MentionsFeedQueryVariables>) =>
  useSuspenseQuery(MentionsFeedDocument, options);
export const PostDocument = /*#__PURE__*/ parseDocument<PostQuery, PostQueryVariables>(
  `query Post($input:GetPostInput!){post(input:$input){...PostFragment}}`,
  PostFragmentFragmentDoc,
);
export const usePostQuery = (options: useQuery.Options<PostQuery, PostQueryVariables>) =>
  useQuery(PostDocument, options);
export const usePostLazyQuery = (options?: useLazyQuery.Options<PostQuery, PostQueryVariables>) =>
  useLazyQuery(PostDocument, options);
export const usePostSuspenseQuery = (options: useSuspenseQuery.Options<PostQueryVariables>) =>
  useSuspenseQuery(PostDocument, options);
export const PostAnalyticsDocument = /*#__PURE__*/ parseDocument<
  PostAnalyticsQuery,
  PostAnalyticsQueryVariables
>(
  `query PostAnalytics($input:PostAnalyticsInput!){postAnalytics(input:$input){impressionCount uniqueDevices uniqueUsers}}`,
);
export const usePostAnalyticsQuery = (
  options: useQuery.Options<PostAnalyticsQuery, PostAnalyticsQueryVariables>,
) => useQuery(PostAnalyticsDocument, options);
export const usePostAnalyticsLazyQuery = (
  options?: useLazyQuery.Options<PostAnalyticsQuery, PostAnalyticsQueryVariables>,
) => useLazyQuery(PostAnalyticsDocument, options);
export const usePostAnalyticsSuspenseQuery = (
  options: useSuspenseQuery.Options<PostAnalyticsQueryVariables>,
) => useSuspenseQuery(PostAnalyticsDocument, options);
export const UserSearchResultFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  UserSearchResultFragmentFragment,
  Record<string, never>
>(
  `fragment UserSearchResultFragment on UserSearchResult{id name handle city country bio avatarUrl twitterHandle instagramHandle twitchHandle youtubeHandle hendonMobUrl gpiUrl isFollowedByMe isFollowingMe company{...CompanyFragment}}`,
  CompanyFragmentFragmentDoc,
);
export const PostViewersDocument = /*#__PURE__*/ parseDocument<PostViewersQuery, PostViewersQueryVariables>(
  `query PostViewers($input:PostViewersInput!){postViewers(input:$input){...UserSearchResultFragment}}`,
  UserSearchResultFragmentFragmentDoc,
);
export const usePostViewersQuery = (options: useQuery.Options<PostViewersQuery, PostViewersQueryVariables>) =>
  useQuery(PostViewersDocument, options);
export const usePostViewersLazyQuery = (
  options?: useLazyQuery.Options<PostViewersQuery, PostViewersQueryVariables>,
) => useLazyQuery(PostViewersDocument, options);
export const usePostViewersSuspenseQuery = (options: useSuspenseQuery.Options<PostViewersQueryVariables>) =>
  useSuspenseQuery(PostViewersDocument, options);
export const CreatePostDocument = /*#__PURE__*/ parseDocument<
  CreatePostMutation,
  CreatePostMutationVariables
>(
  `mutation CreatePost($input:PostInputType!){createPost(input:$input){...PostFragment}}`,
  PostFragmentFragmentDoc,
);
export const useCreatePostMutation = (
  options?: Omit<useMutation.Options<CreatePostMutation, CreatePostMutationVariables>, 'variables'>,
) => useMutation(CreatePostDocument, options);
export const EditPostDocument = /*#__PURE__*/ parseDocument<EditPostMutation, EditPostMutationVariables>(
  `mutation EditPost($input:EditPostInput!){editPost(input:$input){...PostFragment}}`,
  PostFragmentFragmentDoc,
);
export const useEditPostMutation = (
  options?: Omit<useMutation.Options<EditPostMutation, EditPostMutationVariables>, 'variables'>,
) => useMutation(EditPostDocument, options);
export const DeletePostDocument = /*#__PURE__*/ parseDocument<
  DeletePostMutation,
  DeletePostMutationVariables
>(`mutation DeletePost($input:DeletePostInput!){deletePost(input:$input)}`);
export const useDeletePostMutation = (
  options?: Omit<useMutation.Options<DeletePostMutation, DeletePostMutationVariables>, 'variables'>,
) => useMutation(DeletePostDocument, options);
export const HidePostFromDiscoverDocument = /*#__PURE__*/ parseDocument<
  HidePostFromDiscoverMutation,
  HidePostFromDiscoverMutationVariables
>(`mutation HidePostFromDiscover($input:HidePostInput!){hidePostFromDiscover(input:$input)}`);
export const useHidePostFromDiscoverMutation = (
  options?: Omit<
    useMutation.Options<HidePostFromDiscoverMutation, HidePostFromDiscoverMutationVariables>,
    'variables'
  >,
) => useMutation(HidePostFromDiscoverDocument, options);
export const HideSessionUpdateFromDiscoverDocument = /*#__PURE__*/ parseDocument<
  HideSessionUpdateFromDiscoverMutation,
  HideSessionUpdateFromDiscoverMutationVariables
>(
  `mutation HideSessionUpdateFromDiscover($input:HideSessionUpdateInput!){hideSessionUpdateFromDiscover(input:$input)}`,
);
export const useHideSessionUpdateFromDiscoverMutation = (
  options?: Omit<
    useMutation.Options<
      HideSessionUpdateFromDiscoverMutation,
      HideSessionUpdateFromDiscoverMutationVariables
    >,
    'variables'
  >,
) => useMutation(HideSessionUpdateFromDiscoverDocument, options);
export const ReportImpressionsDocument = /*#__PURE__*/ parseDocument<
  ReportImpressionsMutation,
  ReportImpressionsMutationVariables
>(`mutation ReportImpressions($input:ReportImpressionsInput!){reportImpressions(input:$input)}`);
export const useReportImpressionsMutation = (
  options?: Omit<
    useMutation.Options<ReportImpressionsMutation, ReportImpressionsMutationVariables>,
    'variables'
  >,
) => useMutation(ReportImpressionsDocument, options);
export const PublicSessionFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PublicSessionFragmentFragment,
  Record<string, never>
>(
  `fragment PublicSessionFragment on PublicSession{id playerId playerHandle playerAvatarUrl playerIsCompany playerName type start pausedSince end cashout title isWatching stakingInfo{percentage packageId}currency location events{...on BreakEvent{type id timestamp minutes visualisationMethod text chipStack bigBlind playersLeft totalEntries lockedUp startingStack imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on PostEvent{type id timestamp text chipStack bigBlind playersLeft totalEntries lockedUp startingStack imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on BustEvent{type id timestamp dayName amountCashed finishedPlace text imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on BagEvent{type id timestamp dayName chipsBagged bigBlind playersLeft totalEntries lockedUp startingStack text imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on ExpenseEvent{type id timestamp amount fromStack category dayName isInitialBuyin text rebuyStack bigBlind imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on BountyEvent{type id timestamp amount text chipStack bigBlind imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}...on CashoutEvent{type id timestamp amount text imgUris imgAspectRatios comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}suggestedLikes}}}`,
);
export const RecentSessionsDocument = /*#__PURE__*/ parseDocument<
  RecentSessionsQuery,
  RecentSessionsQueryVariables
>(
  `query RecentSessions($input:RecentSessionsInputType!){recentSessions(input:$input){id playerHandle playerAvatarUrl playerName type start pausedSince end cashout title isWatching currency location}}`,
);
export const useRecentSessionsQuery = (
  options: useQuery.Options<RecentSessionsQuery, RecentSessionsQueryVariables>,
) => useQuery(RecentSessionsDocument, options);
export const useRecentSessionsLazyQuery = (
  options?: useLazyQuery.Options<RecentSessionsQuery, RecentSessionsQueryVariables>,
) => useLazyQuery(RecentSessionsDocument, options);
export const useRecentSessionsSuspenseQuery = (
  options: useSuspenseQuery.Options<RecentSessionsQueryVariables>,
) => useSuspenseQuery(RecentSessionsDocument, options);
export const PublicSessionDocument = /*#__PURE__*/ parseDocument<
  PublicSessionQuery,
  PublicSessionQueryVariables
>(
  `query PublicSession($input:PublicSessionInputType!){session(input:$input){...PublicSessionFragment}}`,
  PublicSessionFragmentFragmentDoc,
);
export const usePublicSessionQuery = (
  options: useQuery.Options<PublicSessionQuery, PublicSessionQueryVariables>,
) => useQuery(PublicSessionDocument, options);
export const usePublicSessionLazyQuery = (
  options?: useLazyQuery.Options<PublicSessionQuery, PublicSessionQueryVariables>,
) => useLazyQuery(PublicSessionDocument, options);
export const usePublicSessionSuspenseQuery = (
  options: useSuspenseQuery.Options<PublicSessionQueryVariables>,
) => useSuspenseQuery(PublicSessionDocument, options);
export const SessionFollowerWhitelistDocument = /*#__PURE__*/ parseDocument<
  SessionFollowerWhitelistQuery,
  SessionFollowerWhitelistQueryVariables
>(
  `query SessionFollowerWhitelist($input:SessionFollowerWhitelistInputType!){sessionFollowerWhitelist(input:$input){id name handle city country bio avatarUrl twitterHandle instagramHandle twitchHandle youtubeHandle hendonMobUrl gpiUrl}}`,
);
export const useSessionFollowerWhitelistQuery = (
  options: useQuery.Options<SessionFollowerWhitelistQuery, SessionFollowerWhitelistQueryVariables>,
) => useQuery(SessionFollowerWhitelistDocument, options);
export const useSessionFollowerWhitelistLazyQuery = (
  options?: useLazyQuery.Options<SessionFollowerWhitelistQuery, SessionFollowerWhitelistQueryVariables>,
) => useLazyQuery(SessionFollowerWhitelistDocument, options);
export const useSessionFollowerWhitelistSuspenseQuery = (
  options: useSuspenseQuery.Options<SessionFollowerWhitelistQueryVariables>,
) => useSuspenseQuery(SessionFollowerWhitelistDocument, options);
export const SetWatchSessionDocument = /*#__PURE__*/ parseDocument<
  SetWatchSessionMutation,
  SetWatchSessionMutationVariables
>(`mutation SetWatchSession($input:SetWatchSessionInput!){setWatchSession(input:$input){id isWatching}}`);
export const useSetWatchSessionMutation = (
  options?: Omit<useMutation.Options<SetWatchSessionMutation, SetWatchSessionMutationVariables>, 'variables'>,
) => useMutation(SetWatchSessionDocument, options);
export const ValidateWatchedSessionsDocument = /*#__PURE__*/ parseDocument<
  ValidateWatchedSessionsMutation,
  ValidateWatchedSessionsMutationVariables
>(
  `mutation ValidateWatchedSessions($input:ValidateWatchedSessionsInput!){validateWatchedSessions(input:$input)}`,
);
export const useValidateWatchedSessionsMutation = (
  options?: Omit<
    useMutation.Options<ValidateWatchedSessionsMutation, ValidateWatchedSessionsMutationVariables>,
    'variables'
  >,
) => useMutation(ValidateWatchedSessionsDocument, options);
export const PostCommentsInfoDocument = /*#__PURE__*/ parseDocument<
  PostCommentsInfoQuery,
  PostCommentsInfoQueryVariables
>(
  `query PostCommentsInfo($input:PostCommentsInfoInput!){postCommentsInfo(input:$input){postId comments{id userId commentId text ts likes{userId targetId type}playerHandle playerAvatarUrl playerIsCompany playerName}}}`,
);
export const usePostCommentsInfoQuery = (
  options: useQuery.Options<PostCommentsInfoQuery, PostCommentsInfoQueryVariables>,
) => useQuery(PostCommentsInfoDocument, options);
export const usePostCommentsInfoLazyQuery = (
  options?: useLazyQuery.Options<PostCommentsInfoQuery, PostCommentsInfoQueryVariables>,
) => useLazyQuery(PostCommentsInfoDocument, options);
export const usePostCommentsInfoSuspenseQuery = (
  options: useSuspenseQuery.Options<PostCommentsInfoQueryVariables>,
) => useSuspenseQuery(PostCommentsInfoDocument, options);
export const SessionCommentsInfoDocument = /*#__PURE__*/ parseDocument<
  SessionCommentsInfoQuery,
  SessionCommentsInfoQueryVariables
>(
  `query SessionCommentsInfo($input:SessionCommentsInfoInput!){sessionCommentsInfo(input:$input){sessionId targetId comments{id targetId userId commentId text ts likes{userId targetId type}playerHandle playerAvatarUrl playerIsCompany playerName}}}`,
);
export const useSessionCommentsInfoQuery = (
  options: useQuery.Options<SessionCommentsInfoQuery, SessionCommentsInfoQueryVariables>,
) => useQuery(SessionCommentsInfoDocument, options);
export const useSessionCommentsInfoLazyQuery = (
  options?: useLazyQuery.Options<SessionCommentsInfoQuery, SessionCommentsInfoQueryVariables>,
) => useLazyQuery(SessionCommentsInfoDocument, options);
export const useSessionCommentsInfoSuspenseQuery = (
  options: useSuspenseQuery.Options<SessionCommentsInfoQueryVariables>,
) => useSuspenseQuery(SessionCommentsInfoDocument, options);
export const PostLikesInfoDocument = /*#__PURE__*/ parseDocument<
  PostLikesInfoQuery,
  PostLikesInfoQueryVariables
>(
  `query PostLikesInfo($input:PostLikesInfoInput!){postLikesInfo(input:$input){postId targetId likes{userId targetId type playerHandle playerAvatarUrl playerIsCompany playerName}}}`,
);
export const usePostLikesInfoQuery = (
  options: useQuery.Options<PostLikesInfoQuery, PostLikesInfoQueryVariables>,
) => useQuery(PostLikesInfoDocument, options);
export const usePostLikesInfoLazyQuery = (
  options?: useLazyQuery.Options<PostLikesInfoQuery, PostLikesInfoQueryVariables>,
) => useLazyQuery(PostLikesInfoDocument, options);
export const usePostLikesInfoSuspenseQuery = (
  options: useSuspenseQuery.Options<PostLikesInfoQueryVariables>,
) => useSuspenseQuery(PostLikesInfoDocument, options);
export const SessionLikesInfoDocument = /*#__PURE__*/ parseDocument<
  SessionLikesInfoQuery,
  SessionLikesInfoQueryVariables
>(
  `query SessionLikesInfo($input:SessionLikesInfoInput!){sessionLikesInfo(input:$input){sessionId targetId likes{userId targetId type playerHandle playerAvatarUrl playerIsCompany playerName}}}`,
);
export const useSessionLikesInfoQuery = (
  options: useQuery.Options<SessionLikesInfoQuery, SessionLikesInfoQueryVariables>,
) => useQuery(SessionLikesInfoDocument, options);
export const useSessionLikesInfoLazyQuery = (
  options?: useLazyQuery.Options<SessionLikesInfoQuery, SessionLikesInfoQueryVariables>,
) => useLazyQuery(SessionLikesInfoDocument, options);
export const useSessionLikesInfoSuspenseQuery = (
  options: useSuspenseQuery.Options<SessionLikesInfoQueryVariables>,
) => useSuspenseQuery(SessionLikesInfoDocument, options);
export const SessionSocialInfoDocument = /*#__PURE__*/ parseDocument<
  SessionSocialInfoQuery,
  SessionSocialInfoQueryVariables
>(
  `query SessionSocialInfo($input:SessionSocialInfoInput!){sessionSocialInfo(input:$input){sessionId comments{id targetId userId text ts likes{userId targetId type}}likes{userId targetId type}}}`,
);
export const useSessionSocialInfoQuery = (
  options: useQuery.Options<SessionSocialInfoQuery, SessionSocialInfoQueryVariables>,
) => useQuery(SessionSocialInfoDocument, options);
export const useSessionSocialInfoLazyQuery = (
  options?: useLazyQuery.Options<SessionSocialInfoQuery, SessionSocialInfoQueryVariables>,
) => useLazyQuery(SessionSocialInfoDocument, options);
export const useSessionSocialInfoSuspenseQuery = (
  options: useSuspenseQuery.Options<SessionSocialInfoQueryVariables>,
) => useSuspenseQuery(SessionSocialInfoDocument, options);
export const AddCommentDocument = /*#__PURE__*/ parseDocument<
  AddCommentMutation,
  AddCommentMutationVariables
>(
  `mutation AddComment($input:AddCommentInput!){addComment(input:$input){...PublicSessionFragment}}`,
  PublicSessionFragmentFragmentDoc,
);
export const useAddCommentMutation = (
  options?: Omit<useMutation.Options<AddCommentMutation, AddCommentMutationVariables>, 'variables'>,
) => useMutation(AddCommentDocument, options);
export const DeleteCommentDocument = /*#__PURE__*/ parseDocument<
  DeleteCommentMutation,
  DeleteCommentMutationVariables
>(
  `mutation DeleteComment($input:DeleteCommentInput!){deleteComment(input:$input){...PublicSessionFragment}}`,
  PublicSessionFragmentFragmentDoc,
);
export const useDeleteCommentMutation = (
  options?: Omit<useMutation.Options<DeleteCommentMutation, DeleteCommentMutationVariables>, 'variables'>,
) => useMutation(DeleteCommentDocument, options);
export const AddPostCommentDocument = /*#__PURE__*/ parseDocument<
  AddPostCommentMutation,
  AddPostCommentMutationVariables
>(
  `mutation AddPostComment($input:AddPostCommentInput!){addPostComment(input:$input){...PostFragment}}`,
  PostFragmentFragmentDoc,
);
export const useAddPostCommentMutation = (
  options?: Omit<useMutation.Options<AddPostCommentMutation, AddPostCommentMutationVariables>, 'variables'>,
) => useMutation(AddPostCommentDocument, options);
export const DeletePostCommentDocument = /*#__PURE__*/ parseDocument<
  DeletePostCommentMutation,
  DeletePostCommentMutationVariables
>(
  `mutation DeletePostComment($input:DeletePostCommentInput!){deletePostComment(input:$input){...PostFragment}}`,
  PostFragmentFragmentDoc,
);
export const useDeletePostCommentMutation = (
  options?: Omit<
    useMutation.Options<DeletePostCommentMutation, DeletePostCommentMutationVariables>,
    'variables'
  >,
) => useMutation(DeletePostCommentDocument, options);
export const AddLikeV2Document = /*#__PURE__*/ parseDocument<AddLikeV2Mutation, AddLikeV2MutationVariables>(
  `mutation AddLikeV2($input:AddLikeInput!){addLikeV2(input:$input)}`,
);
export const useAddLikeV2Mutation = (
  options?: Omit<useMutation.Options<AddLikeV2Mutation, AddLikeV2MutationVariables>, 'variables'>,
) => useMutation(AddLikeV2Document, options);
export const DeleteLikeV2Document = /*#__PURE__*/ parseDocument<
  DeleteLikeV2Mutation,
  DeleteLikeV2MutationVariables
>(`mutation DeleteLikeV2($input:DeleteLikeInput!){deleteLikeV2(input:$input)}`);
export const useDeleteLikeV2Mutation = (
  options?: Omit<useMutation.Options<DeleteLikeV2Mutation, DeleteLikeV2MutationVariables>, 'variables'>,
) => useMutation(DeleteLikeV2Document, options);
export const AddPostLikeDocument = /*#__PURE__*/ parseDocument<
  AddPostLikeMutation,
  AddPostLikeMutationVariables
>(`mutation AddPostLike($input:AddPostLikeInput!){addPostLike(input:$input)}`);
export const useAddPostLikeMutation = (
  options?: Omit<useMutation.Options<AddPostLikeMutation, AddPostLikeMutationVariables>, 'variables'>,
) => useMutation(AddPostLikeDocument, options);
export const DeletePostLikeDocument = /*#__PURE__*/ parseDocument<
  DeletePostLikeMutation,
  DeletePostLikeMutationVariables
>(`mutation DeletePostLike($input:DeletePostLikeInput!){deletePostLike(input:$input)}`);
export const useDeletePostLikeMutation = (
  options?: Omit<useMutation.Options<DeletePostLikeMutation, DeletePostLikeMutationVariables>, 'variables'>,
) => useMutation(DeletePostLikeDocument, options);
export const BasicUserFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  BasicUserFragmentFragment,
  Record<string, never>
>(`fragment BasicUserFragment on BasicUser{id name handle avatarUrl}`);
export const UserFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  UserFragmentFragment,
  Record<string, never>
>(
  `fragment UserFragment on User{id name handle city country bio avatarUrl twitterHandle instagramHandle twitchHandle youtubeHandle hendonMobUrl gpiUrl isFollowedByMe isFollowingMe followerCount followingCount company{...CompanyFragment}}`,
  CompanyFragmentFragmentDoc,
);
export const FollowingNotificationPreferencesFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  FollowingNotificationPreferencesFragmentFragment,
  Record<string, never>
>(
  `fragment FollowingNotificationPreferencesFragment on FollowingNotificationPreferences{isCompany allowNewPostNotifs allowNewSessionNotifs allowCashNotifs allowSessionUpdateNotifs}`,
);
export const PublicProfileDocument = /*#__PURE__*/ parseDocument<
  PublicProfileQuery,
  PublicProfileQueryVariables
>(
  `query PublicProfile($input:GetUserInput!){user(input:$input){id hendonMobUrl handle gpiUrl bio avatarUrl twitterHandle instagramHandle twitchHandle youtubeHandle name city country isFollowedByMe isFollowingMe followerCount followingCount company{...CompanyFragment}}}`,
  CompanyFragmentFragmentDoc,
);
export const usePublicProfileQuery = (
  options: useQuery.Options<PublicProfileQuery, PublicProfileQueryVariables>,
) => useQuery(PublicProfileDocument, options);
export const usePublicProfileLazyQuery = (
  options?: useLazyQuery.Options<PublicProfileQuery, PublicProfileQueryVariables>,
) => useLazyQuery(PublicProfileDocument, options);
export const usePublicProfileSuspenseQuery = (
  options: useSuspenseQuery.Options<PublicProfileQueryVariables>,
) => useSuspenseQuery(PublicProfileDocument, options);
export const ProfileFeedDocument = /*#__PURE__*/ parseDocument<ProfileFeedQuery, ProfileFeedQueryVariables>(
  `query ProfileFeed($input:ProfileFeedInput!){profileFeed(input:$input){...SessionUpdateItemFragment ...PostItemFragment}}`,
  SessionUpdateItemFragmentFragmentDoc,
  PostItemFragmentFragmentDoc,
);
export const useProfileFeedQuery = (options: useQuery.Options<ProfileFeedQuery, ProfileFeedQueryVariables>) =>
  useQuery(ProfileFeedDocument, options);
export const useProfileFeedLazyQuery = (
  options?: useLazyQuery.Options<ProfileFeedQuery, ProfileFeedQueryVariables>,
) => useLazyQuery(ProfileFeedDocument, options);
export const useProfileFeedSuspenseQuery = (options: useSuspenseQuery.Options<ProfileFeedQueryVariables>) =>
  useSuspenseQuery(ProfileFeedDocument, options);
export const FollowUserDocument = /*#__PURE__*/ parseDocument<
  FollowUserMutation,
  FollowUserMutationVariables
>(`mutation FollowUser($input:FollowUserInput!){followUser(input:$input)}`);
export const useFollowUserMutation = (
  options?: Omit<useMutation.Options<FollowUserMutation, FollowUserMutationVariables>, 'variables'>,
) => useMutation(FollowUserDocument, options);
export const UnfollowUserDocument = /*#__PURE__*/ parseDocument<
  UnfollowUserMutation,
  UnfollowUserMutationVariables
>(`mutation UnfollowUser($input:UnfollowUserInput!){unfollowUser(input:$input)}`);
export const useUnfollowUserMutation = (
  options?: Omit<useMutation.Options<UnfollowUserMutation, UnfollowUserMutationVariables>, 'variables'>,
) => useMutation(UnfollowUserDocument, options);
export const PublicSearchDocument = /*#__PURE__*/ parseDocument<
  PublicSearchQuery,
  PublicSearchQueryVariables
>(
  `query PublicSearch($input:UserSearchInput!){searchUsers(input:$input){...UserSearchResultFragment}}`,
  UserSearchResultFragmentFragmentDoc,
);
export const usePublicSearchQuery = (
  options: useQuery.Options<PublicSearchQuery, PublicSearchQueryVariables>,
) => useQuery(PublicSearchDocument, options);
export const usePublicSearchLazyQuery = (
  options?: useLazyQuery.Options<PublicSearchQuery, PublicSearchQueryVariables>,
) => useLazyQuery(PublicSearchDocument, options);
export const usePublicSearchSuspenseQuery = (options: useSuspenseQuery.Options<PublicSearchQueryVariables>) =>
  useSuspenseQuery(PublicSearchDocument, options);
export const FollowerSearchDocument = /*#__PURE__*/ parseDocument<
  FollowerSearchQuery,
  FollowerSearchQueryVariables
>(
  `query FollowerSearch($input:FollowerSearchInput!){searchFollowers(input:$input){...UserSearchResultFragment}}`,
  UserSearchResultFragmentFragmentDoc,
);
export const useFollowerSearchQuery = (
  options: useQuery.Options<FollowerSearchQuery, FollowerSearchQueryVariables>,
) => useQuery(FollowerSearchDocument, options);
export const useFollowerSearchLazyQuery = (
  options?: useLazyQuery.Options<FollowerSearchQuery, FollowerSearchQueryVariables>,
) => useLazyQuery(FollowerSearchDocument, options);
export const useFollowerSearchSuspenseQuery = (
  options: useSuspenseQuery.Options<FollowerSearchQueryVariables>,
) => useSuspenseQuery(FollowerSearchDocument, options);
export const FollowingSearchDocument = /*#__PURE__*/ parseDocument<
  FollowingSearchQuery,
  FollowingSearchQueryVariables
>(
  `query FollowingSearch($input:FollowingSearchInput!){searchFollowing(input:$input){...UserSearchResultFragment}}`,
  UserSearchResultFragmentFragmentDoc,
);
export const useFollowingSearchQuery = (
  options: useQuery.Options<FollowingSearchQuery, FollowingSearchQueryVariables>,
) => useQuery(FollowingSearchDocument, options);
export const useFollowingSearchLazyQuery = (
  options?: useLazyQuery.Options<FollowingSearchQuery, FollowingSearchQueryVariables>,
) => useLazyQuery(FollowingSearchDocument, options);
export const useFollowingSearchSuspenseQuery = (
  options: useSuspenseQuery.Options<FollowingSearchQueryVariables>,
) => useSuspenseQuery(FollowingSearchDocument, options);
export const ContactsSearchDocument = /*#__PURE__*/ parseDocument<
  ContactsSearchQuery,
  ContactsSearchQueryVariables
>(
  `query ContactsSearch($input:ContactSearchInput!){searchContacts(input:$input){...UserSearchResultFragment}}`,
  UserSearchResultFragmentFragmentDoc,
);
export const useContactsSearchQuery = (
  options: useQuery.Options<ContactsSearchQuery, ContactsSearchQueryVariables>,
) => useQuery(ContactsSearchDocument, options);
export const useContactsSearchLazyQuery = (
  options?: useLazyQuery.Options<ContactsSearchQuery, ContactsSearchQueryVariables>,
) => useLazyQuery(ContactsSearchDocument, options);
export const useContactsSearchSuspenseQuery = (
  options: useSuspenseQuery.Options<ContactsSearchQueryVariables>,
) => useSuspenseQuery(ContactsSearchDocument, options);
export const FeaturedAccountsDocument = /*#__PURE__*/ parseDocument<
  FeaturedAccountsQuery,
  FeaturedAccountsQueryVariables
>(
  `query FeaturedAccounts($input:FeaturedAccountsInput!){featuredAccounts(input:$input){...UserFragment}}`,
  UserFragmentFragmentDoc,
);
export const useFeaturedAccountsQuery = (
  options: useQuery.Options<FeaturedAccountsQuery, FeaturedAccountsQueryVariables>,
) => useQuery(FeaturedAccountsDocument, options);
export const useFeaturedAccountsLazyQuery = (
  options?: useLazyQuery.Options<FeaturedAccountsQuery, FeaturedAccountsQueryVariables>,
) => useLazyQuery(FeaturedAccountsDocument, options);
export const useFeaturedAccountsSuspenseQuery = (
  options: useSuspenseQuery.Options<FeaturedAccountsQueryVariables>,
) => useSuspenseQuery(FeaturedAccountsDocument, options);
export const FollowingNotificationPreferencesDocument = /*#__PURE__*/ parseDocument<
  FollowingNotificationPreferencesQuery,
  FollowingNotificationPreferencesQueryVariables
>(
  `query FollowingNotificationPreferences($input:GetFollowingNotificationPreferencesInput!){followingNotificationPreferences(input:$input){...FollowingNotificationPreferencesFragment}}`,
  FollowingNotificationPreferencesFragmentFragmentDoc,
);
export const useFollowingNotificationPreferencesQuery = (
  options: useQuery.Options<
    FollowingNotificationPreferencesQuery,
    FollowingNotificationPreferencesQueryVariables
  >,
) => useQuery(FollowingNotificationPreferencesDocument, options);
export const useFollowingNotificationPreferencesLazyQuery = (
  options?: useLazyQuery.Options<
    FollowingNotificationPreferencesQuery,
    FollowingNotificationPreferencesQueryVariables
  >,
) => useLazyQuery(FollowingNotificationPreferencesDocument, options);
export const useFollowingNotificationPreferencesSuspenseQuery = (
  options: useSuspenseQuery.Options<FollowingNotificationPreferencesQueryVariables>,
) => useSuspenseQuery(FollowingNotificationPreferencesDocument, options);
export const SetFollowingNotificationPreferencesDocument = /*#__PURE__*/ parseDocument<
  SetFollowingNotificationPreferencesMutation,
  SetFollowingNotificationPreferencesMutationVariables
>(
  `mutation SetFollowingNotificationPreferences($input:SetFollowingNotificationPreferencesInput!){setFollowingNotificationPreferences(input:$input)}`,
);
export const useSetFollowingNotificationPreferencesMutation = (
  options?: Omit<
    useMutation.Options<
      SetFollowingNotificationPreferencesMutation,
      SetFollowingNotificationPreferencesMutationVariables
    >,
    'variables'
  >,
) => useMutation(SetFollowingNotificationPreferencesDocument, options);
export const StoriesDocument = /*#__PURE__*/ parseDocument<StoriesQuery, StoriesQueryVariables>(
  `query Stories($input:StoriesInput!){stories(input:$input){user{...BasicUserFragment}isSelf isSuggested items{id shareMode timestamp item{...SessionUpdateItemFragment ...PostItemFragment}}}}`,
  BasicUserFragmentFragmentDoc,
  SessionUpdateItemFragmentFragmentDoc,
  PostItemFragmentFragmentDoc,
);
export const useStoriesQuery = (options: useQuery.Options<StoriesQuery, StoriesQueryVariables>) =>
  useQuery(StoriesDocument, options);
export const useStoriesLazyQuery = (options?: useLazyQuery.Options<StoriesQuery, StoriesQueryVariables>) =>
  useLazyQuery(StoriesDocument, options);
export const useStoriesSuspenseQuery = (options: useSuspenseQuery.Options<StoriesQueryVariables>) =>
  useSuspenseQuery(StoriesDocument, options);
export const InboxDocument = /*#__PURE__*/ parseDocument<InboxQuery, InboxQueryVariables>(
  `query Inbox($input:InboxInput!){inbox(input:$input){messages{id userId type title message packageId sessionId targetId commentTargetId followerId followerHandle postId read createdAt subjectUser{id name handle avatarUrl}}}}`,
);
export const useInboxQuery = (options: useQuery.Options<InboxQuery, InboxQueryVariables>) =>
  useQuery(InboxDocument, options);
export const useInboxLazyQuery = (options?: useLazyQuery.Options<InboxQuery, InboxQueryVariables>) =>
  useLazyQuery(InboxDocument, options);
export const useInboxSuspenseQuery = (options: useSuspenseQuery.Options<InboxQueryVariables>) =>
  useSuspenseQuery(InboxDocument, options);
export const MarkAsReadDocument = /*#__PURE__*/ parseDocument<
  MarkAsReadMutation,
  MarkAsReadMutationVariables
>(`mutation MarkAsRead($input:MarkAsReadInput!){markAsRead(input:$input)}`);
export const useMarkAsReadMutation = (
  options?: Omit<useMutation.Options<MarkAsReadMutation, MarkAsReadMutationVariables>, 'variables'>,
) => useMutation(MarkAsReadDocument, options);
export const MarkAllAsReadDocument = /*#__PURE__*/ parseDocument<
  MarkAllAsReadMutation,
  MarkAllAsReadMutationVariables
>(`mutation MarkAllAsRead{markAllAsRead}`);
export const useMarkAllAsReadMutation = (
  options?: Omit<useMutation.Options<MarkAllAsReadMutation, MarkAllAsReadMutationVariables>, 'variables'>,
) => useMutation(MarkAllAsReadDocument, options);
export const BasicChatFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  BasicChatFragmentFragment,
  Record<string, never>
>(
  `fragment BasicChatFragment on BasicChat{id title subtitle blurb avatarUrls lastMessageAt unreadCount isArchived isMuted isGroup adminIds}`,
);
export const ChatFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  ChatFragmentFragment,
  Record<string, never>
>(
  `fragment ChatFragment on Chat{id title subtitle blurb avatarUrls lastMessageAt unreadCount isArchived isMuted isGroup adminIds participants{...UserSearchResultFragment}}`,
  UserSearchResultFragmentFragmentDoc,
);
export const MessageFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  MessageFragmentFragment,
  Record<string, never>
>(
  `fragment MessageFragment on Message{id senderId text imgUris imgAspectRatios seenByUserIds sentAt edited likes{type userId}repliedToMessage{id senderId text imgUris imgAspectRatios sentAt handBlurb{id nrOfCards heroCardString description currency potSize timestamp}stakingPackageBlurb{id name bannerUrl userAvatarUrl ownerName percentageSold maxPercentageSold}actionButton{text deeplink}}handBlurb{id nrOfCards heroCardString description currency potSize timestamp}stakingPackageBlurb{id name bannerUrl userAvatarUrl ownerName percentageSold maxPercentageSold}actionButton{text deeplink}}`,
);
export const ChatsDocument = /*#__PURE__*/ parseDocument<ChatsQuery, ChatsQueryVariables>(
  `query Chats($input:ChatsInput!){chats(input:$input){...BasicChatFragment}}`,
  BasicChatFragmentFragmentDoc,
);
export const useChatsQuery = (options: useQuery.Options<ChatsQuery, ChatsQueryVariables>) =>
  useQuery(ChatsDocument, options);
export const useChatsLazyQuery = (options?: useLazyQuery.Options<ChatsQuery, ChatsQueryVariables>) =>
  useLazyQuery(ChatsDocument, options);
export const useChatsSuspenseQuery = (options: useSuspenseQuery.Options<ChatsQueryVariables>) =>
  useSuspenseQuery(ChatsDocument, options);
export const ChatDocument = /*#__PURE__*/ parseDocument<ChatQuery, ChatQueryVariables>(
  `query Chat($input:ChatInput!){chat(input:$input){...ChatFragment}}`,
  ChatFragmentFragmentDoc,
);
export const useChatQuery = (options: useQuery.Options<ChatQuery, ChatQueryVariables>) =>
  useQuery(ChatDocument, options);
export const useChatLazyQuery = (options?: useLazyQuery.Options<ChatQuery, ChatQueryVariables>) =>
  useLazyQuery(ChatDocument, options);
export const useChatSuspenseQuery = (options: useSuspenseQuery.Options<ChatQueryVariables>) =>
  useSuspenseQuery(ChatDocument, options);
export const MessagesDocument = /*#__PURE__*/ parseDocument<MessagesQuery, MessagesQueryVariables>(
  `query Messages($input:MessagesInput!){messages(input:$input){...MessageFragment}}`,
  MessageFragmentFragmentDoc,
);
export const useMessagesQuery = (options: useQuery.Options<MessagesQuery, MessagesQueryVariables>) =>
  useQuery(MessagesDocument, options);
export const useMessagesLazyQuery = (options?: useLazyQuery.Options<MessagesQuery, MessagesQueryVariables>) =>
  useLazyQuery(MessagesDocument, options);
export const useMessagesSuspenseQuery = (options: useSuspenseQuery.Options<MessagesQueryVariables>) =>
  useSuspenseQuery(MessagesDocument, options);
export const CreateChatDocument = /*#__PURE__*/ parseDocument<
  CreateChatMutation,
  CreateChatMutationVariables
>(
  `mutation CreateChat($input:CreateChatInput!){createChat(input:$input){...ChatFragment}}`,
  ChatFragmentFragmentDoc,
);
export const useCreateChatMutation = (
  options?: Omit<useMutation.Options<CreateChatMutation, CreateChatMutationVariables>, 'variables'>,
) => useMutation(CreateChatDocument, options);
export const SendMessageDocument = /*#__PURE__*/ parseDocument<
  SendMessageMutation,
  SendMessageMutationVariables
>(
  `mutation SendMessage($input:SendMessageInput!){sendMessage(input:$input){...MessageFragment}}`,
  MessageFragmentFragmentDoc,
);
export const useSendMessageMutation = (
  options?: Omit<useMutation.Options<SendMessageMutation, SendMessageMutationVariables>, 'variables'>,
) => useMutation(SendMessageDocument, options);
export const EditMessageDocument = /*#__PURE__*/ parseDocument<
  EditMessageMutation,
  EditMessageMutationVariables
>(
  `mutation EditMessage($input:EditMessageInput!){editMessage(input:$input){...MessageFragment}}`,
  MessageFragmentFragmentDoc,
);
export const useEditMessageMutation = (
  options?: Omit<useMutation.Options<EditMessageMutation, EditMessageMutationVariables>, 'variables'>,
) => useMutation(EditMessageDocument, options);
export const AddMessageLikeDocument = /*#__PURE__*/ parseDocument<
  AddMessageLikeMutation,
  AddMessageLikeMutationVariables
>(`mutation AddMessageLike($input:AddMessageLikeInput!){addMessageLike(input:$input)}`);
export const useAddMessageLikeMutation = (
  options?: Omit<useMutation.Options<AddMessageLikeMutation, AddMessageLikeMutationVariables>, 'variables'>,
) => useMutation(AddMessageLikeDocument, options);
export const DeleteMessageLikeDocument = /*#__PURE__*/ parseDocument<
  DeleteMessageLikeMutation,
  DeleteMessageLikeMutationVariables
>(`mutation DeleteMessageLike($input:DeleteMessageLikeInput!){deleteMessageLike(input:$input)}`);
export const useDeleteMessageLikeMutation = (
  options?: Omit<
    useMutation.Options<DeleteMessageLikeMutation, DeleteMessageLikeMutationVariables>,
    'variables'
  >,
) => useMutation(DeleteMessageLikeDocument, options);
export const ArchiveChatDocument = /*#__PURE__*/ parseDocument<
  ArchiveChatMutation,
  ArchiveChatMutationVariables
>(
  `mutation ArchiveChat($input:ArchiveChatInput!){archiveChat(input:$input){id title subtitle blurb avatarUrls lastMessageAt isGroup unreadCount isArchived isMuted}}`,
);
export const useArchiveChatMutation = (
  options?: Omit<useMutation.Options<ArchiveChatMutation, ArchiveChatMutationVariables>, 'variables'>,
) => useMutation(ArchiveChatDocument, options);
export const MuteChatDocument = /*#__PURE__*/ parseDocument<MuteChatMutation, MuteChatMutationVariables>(
  `mutation MuteChat($input:MuteChatInput!){muteChat(input:$input){id title subtitle blurb avatarUrls lastMessageAt isGroup unreadCount isArchived isMuted}}`,
);
export const useMuteChatMutation = (
  options?: Omit<useMutation.Options<MuteChatMutation, MuteChatMutationVariables>, 'variables'>,
) => useMutation(MuteChatDocument, options);
export const LeaveChatDocument = /*#__PURE__*/ parseDocument<LeaveChatMutation, LeaveChatMutationVariables>(
  `mutation LeaveChat($input:LeaveChatInput!){leaveChat(input:$input)}`,
);
export const useLeaveChatMutation = (
  options?: Omit<useMutation.Options<LeaveChatMutation, LeaveChatMutationVariables>, 'variables'>,
) => useMutation(LeaveChatDocument, options);
export const ClearChatDocument = /*#__PURE__*/ parseDocument<ClearChatMutation, ClearChatMutationVariables>(
  `mutation ClearChat($input:ClearChatInput!){clearChat(input:$input)}`,
);
export const useClearChatMutation = (
  options?: Omit<useMutation.Options<ClearChatMutation, ClearChatMutationVariables>, 'variables'>,
) => useMutation(ClearChatDocument, options);
export const TypingDocument = /*#__PURE__*/ parseDocument<TypingMutation, TypingMutationVariables>(
  `mutation Typing($input:TypingInput!){typing(input:$input)}`,
);
export const useTypingMutation = (
  options?: Omit<useMutation.Options<TypingMutation, TypingMutationVariables>, 'variables'>,
) => useMutation(TypingDocument, options);
export const MarkChatReadDocument = /*#__PURE__*/ parseDocument<
  MarkChatReadMutation,
  MarkChatReadMutationVariables
>(`mutation MarkChatRead($input:MarkChatReadInput!){markChatRead(input:$input)}`);
export const useMarkChatReadMutation = (
  options?: Omit<useMutation.Options<MarkChatReadMutation, MarkChatReadMutationVariables>, 'variables'>,
) => useMutation(MarkChatReadDocument, options);
export const SetChatTitleDocument = /*#__PURE__*/ parseDocument<
  SetChatTitleMutation,
  SetChatTitleMutationVariables
>(
  `mutation SetChatTitle($input:SetChatTitleInput!){setChatTitle(input:$input){...ChatFragment}}`,
  ChatFragmentFragmentDoc,
);
export const useSetChatTitleMutation = (
  options?: Omit<useMutation.Options<SetChatTitleMutation, SetChatTitleMutationVariables>, 'variables'>,
) => useMutation(SetChatTitleDocument, options);
export const EditChatMembersDocument = /*#__PURE__*/ parseDocument<
  EditChatMembersMutation,
  EditChatMembersMutationVariables
>(
  `mutation EditChatMembers($input:EditChatMembersInput!){editChatMembers(input:$input){...ChatFragment}}`,
  ChatFragmentFragmentDoc,
);
export const useEditChatMembersMutation = (
  options?: Omit<useMutation.Options<EditChatMembersMutation, EditChatMembersMutationVariables>, 'variables'>,
) => useMutation(EditChatMembersDocument, options);
export const ChatUpdateDocument = /*#__PURE__*/ parseDocument<
  ChatUpdateSubscription,
  ChatUpdateSubscriptionVariables
>(
  `subscription ChatUpdate{chatUpdate{...on NewMessageUpdate{type newMessage{...MessageFragment}chatId sender{id name handle avatarUrl}}...on ChangedMessageUpdate{type changedMessage{...MessageFragment}}}}`,
  MessageFragmentFragmentDoc,
);
export const useChatUpdateSubscription = (
  options?: useSubscription.Options<ChatUpdateSubscription, ChatUpdateSubscriptionVariables>,
) => useSubscription(ChatUpdateDocument, options);
export const ReadUpdateDocument = /*#__PURE__*/ parseDocument<
  ReadUpdateSubscription,
  ReadUpdateSubscriptionVariables
>(
  `subscription ReadUpdate($input:ReadUpdateInput!){readUpdate(input:$input){chatId sender{...BasicUserFragment}readUntil}}`,
  BasicUserFragmentFragmentDoc,
);
export const useReadUpdateSubscription = (
  options: useSubscription.Options<ReadUpdateSubscription, ReadUpdateSubscriptionVariables>,
) => useSubscription(ReadUpdateDocument, options);
export const TypingUpdateDocument = /*#__PURE__*/ parseDocument<
  TypingUpdateSubscription,
  TypingUpdateSubscriptionVariables
>(
  `subscription TypingUpdate($input:TypingUpdateInput!){typingUpdate(input:$input){chatId sender{...BasicUserFragment}typingSince}}`,
  BasicUserFragmentFragmentDoc,
);
export const useTypingUpdateSubscription = (
  options: useSubscription.Options<TypingUpdateSubscription, TypingUpdateSubscriptionVariables>,
) => useSubscription(TypingUpdateDocument, options);
export const PublicPackageFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PublicPackageFragmentFragment,
  Record<string, never>
>(
  `fragment PublicPackageFragment on PublicPackage{id timestamp name description currency dilutionEnabled maxPercentageSold percentageSold type tournaments{id name bannerUrl game location currency start end markup tournamentReference tournamentStopReference bullets{buyinInCents day markup}maxPercentageSold}cashgameFund{stake game location buyinInCents}user{id name handle avatarUrl}isStakingAlready}`,
);
export const PurchasedPackageFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PurchasedPackageFragmentFragment,
  Record<string, never>
>(
  `fragment PurchasedPackageFragment on PurchasedPackage{id timestamp name description currency dilutionEnabled maxPercentageSold percentageSold tournaments{id name bannerUrl game location currency start end markup tournamentReference tournamentStopReference bullets{buyinInCents day markup}maxPercentageSold}cashgameFund{stake game location buyinInCents}user{id name handle avatarUrl}percentageBought markupOverride isStakingAlready hiddenByUser}`,
);
export const SentPurchaseRequestFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  SentPurchaseRequestFragmentFragment,
  Record<string, never>
>(
  `fragment SentPurchaseRequestFragment on SentPurchaseRequest{id percentage sentAt message status markup package{...PublicPackageFragment}}`,
  PublicPackageFragmentFragmentDoc,
);
export const ReceivedSaleOfferFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  ReceivedSaleOfferFragmentFragment,
  Record<string, never>
>(
  `fragment ReceivedSaleOfferFragment on ReceivedSaleOffer{id percentage markup message sentAt status packageOwner{...BasicUserFragment}package{...PublicPackageFragment}}`,
  BasicUserFragmentFragmentDoc,
  PublicPackageFragmentFragmentDoc,
);
export const HomeTabDocument = /*#__PURE__*/ parseDocument<HomeTabQuery, HomeTabQueryVariables>(
  `query HomeTab($purchasedPackagesInput:PurchasedPackagesInput!$sentPurchaseRequestsInput:SentPurchaseRequestsInput!$receivedSaleOffersInput:ReceivedSaleOffersInput!){purchasedPackages(input:$purchasedPackagesInput){...PurchasedPackageFragment}sentPurchaseRequests(input:$sentPurchaseRequestsInput){...SentPurchaseRequestFragment}receivedSaleOffers(input:$receivedSaleOffersInput){...ReceivedSaleOfferFragment}packageIdsWithPurchaseRequests{packageId requestCount}}`,
  PurchasedPackageFragmentFragmentDoc,
  SentPurchaseRequestFragmentFragmentDoc,
  ReceivedSaleOfferFragmentFragmentDoc,
);
export const useHomeTabQuery = (options: useQuery.Options<HomeTabQuery, HomeTabQueryVariables>) =>
  useQuery(HomeTabDocument, options);
export const useHomeTabLazyQuery = (options?: useLazyQuery.Options<HomeTabQuery, HomeTabQueryVariables>) =>
  useLazyQuery(HomeTabDocument, options);
export const useHomeTabSuspenseQuery = (options: useSuspenseQuery.Options<HomeTabQueryVariables>) =>
  useSuspenseQuery(HomeTabDocument, options);
export const PublicPackageDocument = /*#__PURE__*/ parseDocument<
  PublicPackageQuery,
  PublicPackageQueryVariables
>(
  `query PublicPackage($input:PublicPackageInput!){publicPackage(input:$input){...PublicPackageFragment}}`,
  PublicPackageFragmentFragmentDoc,
);
export const usePublicPackageQuery = (
  options: useQuery.Options<PublicPackageQuery, PublicPackageQueryVariables>,
) => useQuery(PublicPackageDocument, options);
export const usePublicPackageLazyQuery = (
  options?: useLazyQuery.Options<PublicPackageQuery, PublicPackageQueryVariables>,
) => useLazyQuery(PublicPackageDocument, options);
export const usePublicPackageSuspenseQuery = (
  options: useSuspenseQuery.Options<PublicPackageQueryVariables>,
) => useSuspenseQuery(PublicPackageDocument, options);
export const PublicPackagesOfUserDocument = /*#__PURE__*/ parseDocument<
  PublicPackagesOfUserQuery,
  PublicPackagesOfUserQueryVariables
>(
  `query PublicPackagesOfUser($input:PublicPackagesOfUserInput!){publicPackagesOfUser(input:$input){...PublicPackageFragment}}`,
  PublicPackageFragmentFragmentDoc,
);
export const usePublicPackagesOfUserQuery = (
  options: useQuery.Options<PublicPackagesOfUserQuery, PublicPackagesOfUserQueryVariables>,
) => useQuery(PublicPackagesOfUserDocument, options);
export const usePublicPackagesOfUserLazyQuery = (
  options?: useLazyQuery.Options<PublicPackagesOfUserQuery, PublicPackagesOfUserQueryVariables>,
) => useLazyQuery(PublicPackagesOfUserDocument, options);
export const usePublicPackagesOfUserSuspenseQuery = (
  options: useSuspenseQuery.Options<PublicPackagesOfUserQueryVariables>,
) => useSuspenseQuery(PublicPackagesOfUserDocument, options);
export const PublicSessionsOfPackageDocument = /*#__PURE__*/ parseDocument<
  PublicSessionsOfPackageQuery,
  PublicSessionsOfPackageQueryVariables
>(
  `query PublicSessionsOfPackage($input:SessionsOfPackageInput!){publicSessionsOfPackage(input:$input){...PublicSessionFragment}}`,
  PublicSessionFragmentFragmentDoc,
);
export const usePublicSessionsOfPackageQuery = (
  options: useQuery.Options<PublicSessionsOfPackageQuery, PublicSessionsOfPackageQueryVariables>,
) => useQuery(PublicSessionsOfPackageDocument, options);
export const usePublicSessionsOfPackageLazyQuery = (
  options?: useLazyQuery.Options<PublicSessionsOfPackageQuery, PublicSessionsOfPackageQueryVariables>,
) => useLazyQuery(PublicSessionsOfPackageDocument, options);
export const usePublicSessionsOfPackageSuspenseQuery = (
  options: useSuspenseQuery.Options<PublicSessionsOfPackageQueryVariables>,
) => useSuspenseQuery(PublicSessionsOfPackageDocument, options);
export const PackageFeedDocument = /*#__PURE__*/ parseDocument<PackageFeedQuery, PackageFeedQueryVariables>(
  `query PackageFeed($input:PackageFeedInput!){packageFeed(input:$input){...SessionUpdateItemFragment ...PostItemFragment}}`,
  SessionUpdateItemFragmentFragmentDoc,
  PostItemFragmentFragmentDoc,
);
export const usePackageFeedQuery = (options: useQuery.Options<PackageFeedQuery, PackageFeedQueryVariables>) =>
  useQuery(PackageFeedDocument, options);
export const usePackageFeedLazyQuery = (
  options?: useLazyQuery.Options<PackageFeedQuery, PackageFeedQueryVariables>,
) => useLazyQuery(PackageFeedDocument, options);
export const usePackageFeedSuspenseQuery = (options: useSuspenseQuery.Options<PackageFeedQueryVariables>) =>
  useSuspenseQuery(PackageFeedDocument, options);
export const PurchasedPackageDocument = /*#__PURE__*/ parseDocument<
  PurchasedPackageQuery,
  PurchasedPackageQueryVariables
>(
  `query PurchasedPackage($input:PurchasedPackageInput!){purchasedPackage(input:$input){...PurchasedPackageFragment}}`,
  PurchasedPackageFragmentFragmentDoc,
);
export const usePurchasedPackageQuery = (
  options: useQuery.Options<PurchasedPackageQuery, PurchasedPackageQueryVariables>,
) => useQuery(PurchasedPackageDocument, options);
export const usePurchasedPackageLazyQuery = (
  options?: useLazyQuery.Options<PurchasedPackageQuery, PurchasedPackageQueryVariables>,
) => useLazyQuery(PurchasedPackageDocument, options);
export const usePurchasedPackageSuspenseQuery = (
  options: useSuspenseQuery.Options<PurchasedPackageQueryVariables>,
) => useSuspenseQuery(PurchasedPackageDocument, options);
export const PurchasedPackagesDocument = /*#__PURE__*/ parseDocument<
  PurchasedPackagesQuery,
  PurchasedPackagesQueryVariables
>(
  `query PurchasedPackages($input:PurchasedPackagesInput!){purchasedPackages(input:$input){...PurchasedPackageFragment}}`,
  PurchasedPackageFragmentFragmentDoc,
);
export const usePurchasedPackagesQuery = (
  options: useQuery.Options<PurchasedPackagesQuery, PurchasedPackagesQueryVariables>,
) => useQuery(PurchasedPackagesDocument, options);
export const usePurchasedPackagesLazyQuery = (
  options?: useLazyQuery.Options<PurchasedPackagesQuery, PurchasedPackagesQueryVariables>,
) => useLazyQuery(PurchasedPackagesDocument, options);
export const usePurchasedPackagesSuspenseQuery = (
  options: useSuspenseQuery.Options<PurchasedPackagesQueryVariables>,
) => useSuspenseQuery(PurchasedPackagesDocument, options);
export const HidePurchasedPackageDocument = /*#__PURE__*/ parseDocument<
  HidePurchasedPackageMutation,
  HidePurchasedPackageMutationVariables
>(
  `mutation HidePurchasedPackage($input:HidePurchasedPackageInput!){hidePurchasedPackage(input:$input){...PurchasedPackageFragment}}`,
  PurchasedPackageFragmentFragmentDoc,
);
export const useHidePurchasedPackageMutation = (
  options?: Omit<
    useMutation.Options<HidePurchasedPackageMutation, HidePurchasedPackageMutationVariables>,
    'variables'
  >,
) => useMutation(HidePurchasedPackageDocument, options);
export const ReceivedPurchaseRequestFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  ReceivedPurchaseRequestFragmentFragment,
  Record<string, never>
>(
  `fragment ReceivedPurchaseRequestFragment on ReceivedPurchaseRequest{id percentage sentAt message status markup sender{id name handle avatarUrl}}`,
);
export const SentSaleOfferFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  SentSaleOfferFragmentFragment,
  Record<string, never>
>(
  `fragment SentSaleOfferFragment on SentSaleOffer{id markup percentage sentAt message status receiver{...BasicUserFragment}}`,
  BasicUserFragmentFragmentDoc,
);
export const StakingPackageMetaDocument = /*#__PURE__*/ parseDocument<
  StakingPackageMetaQuery,
  StakingPackageMetaQueryVariables
>(
  `query StakingPackageMeta($receivedPurchaseRequestsInput:ReceivedPurchaseRequestsInput!$sentSaleOffersByPackageIdInput:SentSaleOffersByPackageIdInput!){receivedPurchaseRequests(input:$receivedPurchaseRequestsInput){...ReceivedPurchaseRequestFragment}sentSaleOffersByPackageId(input:$sentSaleOffersByPackageIdInput){...SentSaleOfferFragment}}`,
  ReceivedPurchaseRequestFragmentFragmentDoc,
  SentSaleOfferFragmentFragmentDoc,
);
export const useStakingPackageMetaQuery = (
  options: useQuery.Options<StakingPackageMetaQuery, StakingPackageMetaQueryVariables>,
) => useQuery(StakingPackageMetaDocument, options);
export const useStakingPackageMetaLazyQuery = (
  options?: useLazyQuery.Options<StakingPackageMetaQuery, StakingPackageMetaQueryVariables>,
) => useLazyQuery(StakingPackageMetaDocument, options);
export const useStakingPackageMetaSuspenseQuery = (
  options: useSuspenseQuery.Options<StakingPackageMetaQueryVariables>,
) => useSuspenseQuery(StakingPackageMetaDocument, options);
export const SellerPackageScreenDocument = /*#__PURE__*/ parseDocument<
  SellerPackageScreenQuery,
  SellerPackageScreenQueryVariables
>(
  `query SellerPackageScreen($receivedPurchaseRequestsInput:ReceivedPurchaseRequestsInput!$sentSaleOffersByPackageIdInput:SentSaleOffersByPackageIdInput!){receivedPurchaseRequests(input:$receivedPurchaseRequestsInput){...ReceivedPurchaseRequestFragment}sentSaleOffersByPackageId(input:$sentSaleOffersByPackageIdInput){...SentSaleOfferFragment}}`,
  ReceivedPurchaseRequestFragmentFragmentDoc,
  SentSaleOfferFragmentFragmentDoc,
);
export const useSellerPackageScreenQuery = (
  options: useQuery.Options<SellerPackageScreenQuery, SellerPackageScreenQueryVariables>,
) => useQuery(SellerPackageScreenDocument, options);
export const useSellerPackageScreenLazyQuery = (
  options?: useLazyQuery.Options<SellerPackageScreenQuery, SellerPackageScreenQueryVariables>,
) => useLazyQuery(SellerPackageScreenDocument, options);
export const useSellerPackageScreenSuspenseQuery = (
  options: useSuspenseQuery.Options<SellerPackageScreenQueryVariables>,
) => useSuspenseQuery(SellerPackageScreenDocument, options);
export const ReceivedPurchaseRequestsDocument = /*#__PURE__*/ parseDocument<
  ReceivedPurchaseRequestsQuery,
  ReceivedPurchaseRequestsQueryVariables
>(
  `query ReceivedPurchaseRequests($input:ReceivedPurchaseRequestsInput!){receivedPurchaseRequests(input:$input){...ReceivedPurchaseRequestFragment}}`,
  ReceivedPurchaseRequestFragmentFragmentDoc,
);
export const useReceivedPurchaseRequestsQuery = (
  options: useQuery.Options<ReceivedPurchaseRequestsQuery, ReceivedPurchaseRequestsQueryVariables>,
) => useQuery(ReceivedPurchaseRequestsDocument, options);
export const useReceivedPurchaseRequestsLazyQuery = (
  options?: useLazyQuery.Options<ReceivedPurchaseRequestsQuery, ReceivedPurchaseRequestsQueryVariables>,
) => useLazyQuery(ReceivedPurchaseRequestsDocument, options);
export const useReceivedPurchaseRequestsSuspenseQuery = (
  options: useSuspenseQuery.Options<ReceivedPurchaseRequestsQueryVariables>,
) => useSuspenseQuery(ReceivedPurchaseRequestsDocument, options);
export const SentPurchaseRequestsDocument = /*#__PURE__*/ parseDocument<
  SentPurchaseRequestsQuery,
  SentPurchaseRequestsQueryVariables
>(
  `query SentPurchaseRequests($input:SentPurchaseRequestsInput!){sentPurchaseRequests(input:$input){...SentPurchaseRequestFragment}}`,
  SentPurchaseRequestFragmentFragmentDoc,
);
export const useSentPurchaseRequestsQuery = (
  options: useQuery.Options<SentPurchaseRequestsQuery, SentPurchaseRequestsQueryVariables>,
) => useQuery(SentPurchaseRequestsDocument, options);
export const useSentPurchaseRequestsLazyQuery = (
  options?: useLazyQuery.Options<SentPurchaseRequestsQuery, SentPurchaseRequestsQueryVariables>,
) => useLazyQuery(SentPurchaseRequestsDocument, options);
export const useSentPurchaseRequestsSuspenseQuery = (
  options: useSuspenseQuery.Options<SentPurchaseRequestsQueryVariables>,
) => useSuspenseQuery(SentPurchaseRequestsDocument, options);
export const SentPurchaseRequestsByPackageIdDocument = /*#__PURE__*/ parseDocument<
  SentPurchaseRequestsByPackageIdQuery,
  SentPurchaseRequestsByPackageIdQueryVariables
>(
  `query SentPurchaseRequestsByPackageId($input:SentPurchaseRequestsByPackageIdInput!){sentPurchaseRequestsByPackageId(input:$input){...SentPurchaseRequestFragment}}`,
  SentPurchaseRequestFragmentFragmentDoc,
);
export const useSentPurchaseRequestsByPackageIdQuery = (
  options: useQuery.Options<
    SentPurchaseRequestsByPackageIdQuery,
    SentPurchaseRequestsByPackageIdQueryVariables
  >,
) => useQuery(SentPurchaseRequestsByPackageIdDocument, options);
export const useSentPurchaseRequestsByPackageIdLazyQuery = (
  options?: useLazyQuery.Options<
    SentPurchaseRequestsByPackageIdQuery,
    SentPurchaseRequestsByPackageIdQueryVariables
  >,
) => useLazyQuery(SentPurchaseRequestsByPackageIdDocument, options);
export const useSentPurchaseRequestsByPackageIdSuspenseQuery = (
  options: useSuspenseQuery.Options<SentPurchaseRequestsByPackageIdQueryVariables>,
) => useSuspenseQuery(SentPurchaseRequestsByPackageIdDocument, options);
export const ReceivedSaleOffersByPackageIdDocument = /*#__PURE__*/ parseDocument<
  ReceivedSaleOffersByPackageIdQuery,
  ReceivedSaleOffersByPackageIdQueryVariables
>(
  `query ReceivedSaleOffersByPackageId($input:ReceivedSaleOffersByPackageIdInput!){receivedSaleOffersByPackageId(input:$input){...ReceivedSaleOfferFragment}}`,
  ReceivedSaleOfferFragmentFragmentDoc,
);
export const useReceivedSaleOffersByPackageIdQuery = (
  options: useQuery.Options<ReceivedSaleOffersByPackageIdQuery, ReceivedSaleOffersByPackageIdQueryVariables>,
) => useQuery(ReceivedSaleOffersByPackageIdDocument, options);
export const useReceivedSaleOffersByPackageIdLazyQuery = (
  options?: useLazyQuery.Options<
    ReceivedSaleOffersByPackageIdQuery,
    ReceivedSaleOffersByPackageIdQueryVariables
  >,
) => useLazyQuery(ReceivedSaleOffersByPackageIdDocument, options);
export const useReceivedSaleOffersByPackageIdSuspenseQuery = (
  options: useSuspenseQuery.Options<ReceivedSaleOffersByPackageIdQueryVariables>,
) => useSuspenseQuery(ReceivedSaleOffersByPackageIdDocument, options);
export const CreatePurchaseRequestDocument = /*#__PURE__*/ parseDocument<
  CreatePurchaseRequestMutation,
  CreatePurchaseRequestMutationVariables
>(
  `mutation CreatePurchaseRequest($input:CreatePurchaseRequestInput!){createPurchaseRequest(input:$input){...SentPurchaseRequestFragment}}`,
  SentPurchaseRequestFragmentFragmentDoc,
);
export const useCreatePurchaseRequestMutation = (
  options?: Omit<
    useMutation.Options<CreatePurchaseRequestMutation, CreatePurchaseRequestMutationVariables>,
    'variables'
  >,
) => useMutation(CreatePurchaseRequestDocument, options);
export const DeletePurchaseRequestDocument = /*#__PURE__*/ parseDocument<
  DeletePurchaseRequestMutation,
  DeletePurchaseRequestMutationVariables
>(`mutation DeletePurchaseRequest($input:DeletePurchaseRequestInput!){deletePurchaseRequest(input:$input)}`);
export const useDeletePurchaseRequestMutation = (
  options?: Omit<
    useMutation.Options<DeletePurchaseRequestMutation, DeletePurchaseRequestMutationVariables>,
    'variables'
  >,
) => useMutation(DeletePurchaseRequestDocument, options);
export const ChangePurchaseRequestStatusDocument = /*#__PURE__*/ parseDocument<
  ChangePurchaseRequestStatusMutation,
  ChangePurchaseRequestStatusMutationVariables
>(
  `mutation ChangePurchaseRequestStatus($input:ChangePurchaseRequestStatusInput!){changePurchaseRequestStatus(input:$input)}`,
);
export const useChangePurchaseRequestStatusMutation = (
  options?: Omit<
    useMutation.Options<ChangePurchaseRequestStatusMutation, ChangePurchaseRequestStatusMutationVariables>,
    'variables'
  >,
) => useMutation(ChangePurchaseRequestStatusDocument, options);
export const CreateSaleOfferDocument = /*#__PURE__*/ parseDocument<
  CreateSaleOfferMutation,
  CreateSaleOfferMutationVariables
>(
  `mutation CreateSaleOffer($input:CreateSaleOfferInput!){createSaleOffer(input:$input){...SentSaleOfferFragment}}`,
  SentSaleOfferFragmentFragmentDoc,
);
export const useCreateSaleOfferMutation = (
  options?: Omit<useMutation.Options<CreateSaleOfferMutation, CreateSaleOfferMutationVariables>, 'variables'>,
) => useMutation(CreateSaleOfferDocument, options);
export const DeleteSaleOfferDocument = /*#__PURE__*/ parseDocument<
  DeleteSaleOfferMutation,
  DeleteSaleOfferMutationVariables
>(`mutation DeleteSaleOffer($input:DeleteSaleOfferInput!){deleteSaleOffer(input:$input)}`);
export const useDeleteSaleOfferMutation = (
  options?: Omit<useMutation.Options<DeleteSaleOfferMutation, DeleteSaleOfferMutationVariables>, 'variables'>,
) => useMutation(DeleteSaleOfferDocument, options);
export const ChangeSaleOfferStatusDocument = /*#__PURE__*/ parseDocument<
  ChangeSaleOfferStatusMutation,
  ChangeSaleOfferStatusMutationVariables
>(`mutation ChangeSaleOfferStatus($input:ChangeSaleOfferStatusInput!){changeSaleOfferStatus(input:$input)}`);
export const useChangeSaleOfferStatusMutation = (
  options?: Omit<
    useMutation.Options<ChangeSaleOfferStatusMutation, ChangeSaleOfferStatusMutationVariables>,
    'variables'
  >,
) => useMutation(ChangeSaleOfferStatusDocument, options);
export const PackageReportFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PackageReportFragmentFragment,
  Record<string, never>
>(
  `fragment PackageReportFragment on PackageReport{id packageId packageName timestamp currency totalPackageBuyinInCents stakers{user{id name handle avatarUrl}name markup percentageBought hasPaid beenPaid}transactions{name sessionId deltaInCents markup maxPercentageSold type timestamp packageTournamentId bulletIndex}tournaments{id tournamentReference tournamentStopReference isMultiDay isBounty tableSize name bannerUrl game location markup currency start end maxPercentageSold bullets{buyinInCents day}}approved}`,
);
export const PurchasedPackageReportFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  PurchasedPackageReportFragmentFragment,
  Record<string, never>
>(
  `fragment PurchasedPackageReportFragment on PurchasedPackageReport{id packageId packageName timestamp currency totalPackageBuyinInCents staker{user{id name handle avatarUrl}name markup percentageBought hasPaid beenPaid}transactions{name sessionId deltaInCents type packageTournamentId bulletIndex markup maxPercentageSold timestamp}tournaments{id tournamentReference tournamentStopReference isMultiDay isBounty tableSize name bannerUrl game currency location markup start end maxPercentageSold bullets{buyinInCents day}}approved seen}`,
);
export const PurchasedPackageReportsDocument = /*#__PURE__*/ parseDocument<
  PurchasedPackageReportsQuery,
  PurchasedPackageReportsQueryVariables
>(
  `query PurchasedPackageReports($input:PurchasedPackageReportsInput!){purchasedPackageReports(input:$input){...PurchasedPackageReportFragment}}`,
  PurchasedPackageReportFragmentFragmentDoc,
);
export const usePurchasedPackageReportsQuery = (
  options: useQuery.Options<PurchasedPackageReportsQuery, PurchasedPackageReportsQueryVariables>,
) => useQuery(PurchasedPackageReportsDocument, options);
export const usePurchasedPackageReportsLazyQuery = (
  options?: useLazyQuery.Options<PurchasedPackageReportsQuery, PurchasedPackageReportsQueryVariables>,
) => useLazyQuery(PurchasedPackageReportsDocument, options);
export const usePurchasedPackageReportsSuspenseQuery = (
  options: useSuspenseQuery.Options<PurchasedPackageReportsQueryVariables>,
) => useSuspenseQuery(PurchasedPackageReportsDocument, options);
export const PackageReportDocument = /*#__PURE__*/ parseDocument<
  PackageReportQuery,
  PackageReportQueryVariables
>(
  `query PackageReport($input:PackageReportInput!){packageReport(input:$input){...PackageReportFragment}}`,
  PackageReportFragmentFragmentDoc,
);
export const usePackageReportQuery = (
  options: useQuery.Options<PackageReportQuery, PackageReportQueryVariables>,
) => useQuery(PackageReportDocument, options);
export const usePackageReportLazyQuery = (
  options?: useLazyQuery.Options<PackageReportQuery, PackageReportQueryVariables>,
) => useLazyQuery(PackageReportDocument, options);
export const usePackageReportSuspenseQuery = (
  options: useSuspenseQuery.Options<PackageReportQueryVariables>,
) => useSuspenseQuery(PackageReportDocument, options);
export const PackageReportsDocument = /*#__PURE__*/ parseDocument<
  PackageReportsQuery,
  PackageReportsQueryVariables
>(
  `query PackageReports($input:PackageReportsInput!){packageReports(input:$input){...PackageReportFragment}}`,
  PackageReportFragmentFragmentDoc,
);
export const usePackageReportsQuery = (
  options: useQuery.Options<PackageReportsQuery, PackageReportsQueryVariables>,
) => useQuery(PackageReportsDocument, options);
export const usePackageReportsLazyQuery = (
  options?: useLazyQuery.Options<PackageReportsQuery, PackageReportsQueryVariables>,
) => useLazyQuery(PackageReportsDocument, options);
export const usePackageReportsSuspenseQuery = (
  options: useSuspenseQuery.Options<PackageReportsQueryVariables>,
) => useSuspenseQuery(PackageReportsDocument, options);
export const GeneratePackageReportDocument = /*#__PURE__*/ parseDocument<
  GeneratePackageReportMutation,
  GeneratePackageReportMutationVariables
>(
  `mutation GeneratePackageReport($input:GeneratePackageReportInput!){generatePackageReport(input:$input){...PackageReportFragment}}`,
  PackageReportFragmentFragmentDoc,
);
export const useGeneratePackageReportMutation = (
  options?: Omit<
    useMutation.Options<GeneratePackageReportMutation, GeneratePackageReportMutationVariables>,
    'variables'
  >,
) => useMutation(GeneratePackageReportDocument, options);
export const ApprovePackageReportDocument = /*#__PURE__*/ parseDocument<
  ApprovePackageReportMutation,
  ApprovePackageReportMutationVariables
>(`mutation ApprovePackageReport($input:ApprovePackageReportInput!){approvePackageReport(input:$input)}`);
export const useApprovePackageReportMutation = (
  options?: Omit<
    useMutation.Options<ApprovePackageReportMutation, ApprovePackageReportMutationVariables>,
    'variables'
  >,
) => useMutation(ApprovePackageReportDocument, options);
export const MarkPurchasedPackageReportAsSeenDocument = /*#__PURE__*/ parseDocument<
  MarkPurchasedPackageReportAsSeenMutation,
  MarkPurchasedPackageReportAsSeenMutationVariables
>(
  `mutation MarkPurchasedPackageReportAsSeen($input:MarkPurchasedPackageReportAsSeenInput!){markPurchasedPackageReportAsSeen(input:$input){...PurchasedPackageReportFragment}}`,
  PurchasedPackageReportFragmentFragmentDoc,
);
export const useMarkPurchasedPackageReportAsSeenMutation = (
  options?: Omit<
    useMutation.Options<
      MarkPurchasedPackageReportAsSeenMutation,
      MarkPurchasedPackageReportAsSeenMutationVariables
    >,
    'variables'
  >,
) => useMutation(MarkPurchasedPackageReportAsSeenDocument, options);
export const TournamentStopFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  TournamentStopFragmentFragment,
  Record<string, never>
>(
  `fragment TournamentStopFragment on TournamentStop{id reference name bannerUrl startDate startDateEpoch startDateString endDate endDateEpoch endDateString location color nrOfTournaments comingSoon timezoneIana distanceInKm drivingHours coordinate{lat lon}playingDays{...PlayingDayFragment}}`,
  PlayingDayFragmentFragmentDoc,
);
export const TournamentCalendarDocument = /*#__PURE__*/ parseDocument<
  TournamentCalendarQuery,
  TournamentCalendarQueryVariables
>(
  `query TournamentCalendar($input:TournamentCalendarInput!){tournamentCalendar(input:$input){current{...BasicTournamentStopFragment}upcoming{...BasicTournamentStopFragment}past{...BasicTournamentStopFragment}}}`,
  BasicTournamentStopFragmentFragmentDoc,
);
export const useTournamentCalendarQuery = (
  options: useQuery.Options<TournamentCalendarQuery, TournamentCalendarQueryVariables>,
) => useQuery(TournamentCalendarDocument, options);
export const useTournamentCalendarLazyQuery = (
  options?: useLazyQuery.Options<TournamentCalendarQuery, TournamentCalendarQueryVariables>,
) => useLazyQuery(TournamentCalendarDocument, options);
export const useTournamentCalendarSuspenseQuery = (
  options: useSuspenseQuery.Options<TournamentCalendarQueryVariables>,
) => useSuspenseQuery(TournamentCalendarDocument, options);
export const TournamentStopDocument = /*#__PURE__*/ parseDocument<
  TournamentStopQuery,
  TournamentStopQueryVariables
>(
  `query TournamentStop($input:TournamentStopInput!){tournamentStop(input:$input){...TournamentStopFragment}}`,
  TournamentStopFragmentFragmentDoc,
);
export const useTournamentStopQuery = (
  options: useQuery.Options<TournamentStopQuery, TournamentStopQueryVariables>,
) => useQuery(TournamentStopDocument, options);
export const useTournamentStopLazyQuery = (
  options?: useLazyQuery.Options<TournamentStopQuery, TournamentStopQueryVariables>,
) => useLazyQuery(TournamentStopDocument, options);
export const useTournamentStopSuspenseQuery = (
  options: useSuspenseQuery.Options<TournamentStopQueryVariables>,
) => useSuspenseQuery(TournamentStopDocument, options);
export const TournamentScheduleDocument = /*#__PURE__*/ parseDocument<
  TournamentScheduleQuery,
  TournamentScheduleQueryVariables
>(
  `query TournamentSchedule($input:TournamentScheduleInput!){tournamentSchedule(input:$input){days{dateString playingDays{...PlayingDayFragment}}}}`,
  PlayingDayFragmentFragmentDoc,
);
export const useTournamentScheduleQuery = (
  options: useQuery.Options<TournamentScheduleQuery, TournamentScheduleQueryVariables>,
) => useQuery(TournamentScheduleDocument, options);
export const useTournamentScheduleLazyQuery = (
  options?: useLazyQuery.Options<TournamentScheduleQuery, TournamentScheduleQueryVariables>,
) => useLazyQuery(TournamentScheduleDocument, options);
export const useTournamentScheduleSuspenseQuery = (
  options: useSuspenseQuery.Options<TournamentScheduleQueryVariables>,
) => useSuspenseQuery(TournamentScheduleDocument, options);
export const TournamentStopListDocument = /*#__PURE__*/ parseDocument<
  TournamentStopListQuery,
  TournamentStopListQueryVariables
>(
  `query TournamentStopList($input:TournamentStopListInput!){tournamentStopList(input:$input){...TournamentStopFragment}}`,
  TournamentStopFragmentFragmentDoc,
);
export const useTournamentStopListQuery = (
  options: useQuery.Options<TournamentStopListQuery, TournamentStopListQueryVariables>,
) => useQuery(TournamentStopListDocument, options);
export const useTournamentStopListLazyQuery = (
  options?: useLazyQuery.Options<TournamentStopListQuery, TournamentStopListQueryVariables>,
) => useLazyQuery(TournamentStopListDocument, options);
export const useTournamentStopListSuspenseQuery = (
  options: useSuspenseQuery.Options<TournamentStopListQueryVariables>,
) => useSuspenseQuery(TournamentStopListDocument, options);
export const TournamentStopsOfUserDocument = /*#__PURE__*/ parseDocument<
  TournamentStopsOfUserQuery,
  TournamentStopsOfUserQueryVariables
>(
  `query TournamentStopsOfUser($input:TournamentStopsOfUserInput!){tournamentStopsOfUser(input:$input){...BasicTournamentStopFragment}}`,
  BasicTournamentStopFragmentFragmentDoc,
);
export const useTournamentStopsOfUserQuery = (
  options: useQuery.Options<TournamentStopsOfUserQuery, TournamentStopsOfUserQueryVariables>,
) => useQuery(TournamentStopsOfUserDocument, options);
export const useTournamentStopsOfUserLazyQuery = (
  options?: useLazyQuery.Options<TournamentStopsOfUserQuery, TournamentStopsOfUserQueryVariables>,
) => useLazyQuery(TournamentStopsOfUserDocument, options);
export const useTournamentStopsOfUserSuspenseQuery = (
  options: useSuspenseQuery.Options<TournamentStopsOfUserQueryVariables>,
) => useSuspenseQuery(TournamentStopsOfUserDocument, options);
export const FeaturedTournamentStopsDocument = /*#__PURE__*/ parseDocument<
  FeaturedTournamentStopsQuery,
  FeaturedTournamentStopsQueryVariables
>(
  `query FeaturedTournamentStops($input:FeaturedTournamentStopsInput!){featuredTournamentStops(input:$input){...BasicTournamentStopFragment}}`,
  BasicTournamentStopFragmentFragmentDoc,
);
export const useFeaturedTournamentStopsQuery = (
  options: useQuery.Options<FeaturedTournamentStopsQuery, FeaturedTournamentStopsQueryVariables>,
) => useQuery(FeaturedTournamentStopsDocument, options);
export const useFeaturedTournamentStopsLazyQuery = (
  options?: useLazyQuery.Options<FeaturedTournamentStopsQuery, FeaturedTournamentStopsQueryVariables>,
) => useLazyQuery(FeaturedTournamentStopsDocument, options);
export const useFeaturedTournamentStopsSuspenseQuery = (
  options: useSuspenseQuery.Options<FeaturedTournamentStopsQueryVariables>,
) => useSuspenseQuery(FeaturedTournamentStopsDocument, options);
export const UserCalendarFavoritesDocument = /*#__PURE__*/ parseDocument<
  UserCalendarFavoritesQuery,
  UserCalendarFavoritesQueryVariables
>(
  `query UserCalendarFavorites{userCalendarFavorites{favoritedTournamentStopReferences favoritedPlayingDayReferences}}`,
);
export const useUserCalendarFavoritesQuery = (
  options?: useQuery.Options<UserCalendarFavoritesQuery, UserCalendarFavoritesQueryVariables>,
) => useQuery(UserCalendarFavoritesDocument, options);
export const useUserCalendarFavoritesLazyQuery = (
  options?: useLazyQuery.Options<UserCalendarFavoritesQuery, UserCalendarFavoritesQueryVariables>,
) => useLazyQuery(UserCalendarFavoritesDocument, options);
export const useUserCalendarFavoritesSuspenseQuery = (
  options?: useSuspenseQuery.Options<UserCalendarFavoritesQueryVariables>,
) => useSuspenseQuery(UserCalendarFavoritesDocument, options);
export const UserScheduleDocument = /*#__PURE__*/ parseDocument<
  UserScheduleQuery,
  UserScheduleQueryVariables
>(
  `query UserSchedule($input:UserScheduleInput!){userSchedule(input:$input){days{dateString playingDays{...PlayingDayFragment}}}}`,
  PlayingDayFragmentFragmentDoc,
);
export const useUserScheduleQuery = (
  options: useQuery.Options<UserScheduleQuery, UserScheduleQueryVariables>,
) => useQuery(UserScheduleDocument, options);
export const useUserScheduleLazyQuery = (
  options?: useLazyQuery.Options<UserScheduleQuery, UserScheduleQueryVariables>,
) => useLazyQuery(UserScheduleDocument, options);
export const useUserScheduleSuspenseQuery = (options: useSuspenseQuery.Options<UserScheduleQueryVariables>) =>
  useSuspenseQuery(UserScheduleDocument, options);
export const AddTournamentStopToScheduleDocument = /*#__PURE__*/ parseDocument<
  AddTournamentStopToScheduleMutation,
  AddTournamentStopToScheduleMutationVariables
>(
  `mutation AddTournamentStopToSchedule($input:AddTournamentStopToScheduleInput!){addTournamentStopToSchedule(input:$input){favorites{favoritedTournamentStopReferences favoritedPlayingDayReferences}days{dateString playingDays{...PlayingDayFragment}}}}`,
  PlayingDayFragmentFragmentDoc,
);
export const useAddTournamentStopToScheduleMutation = (
  options?: Omit<
    useMutation.Options<AddTournamentStopToScheduleMutation, AddTournamentStopToScheduleMutationVariables>,
    'variables'
  >,
) => useMutation(AddTournamentStopToScheduleDocument, options);
export const RemoveTournamentStopFromScheduleDocument = /*#__PURE__*/ parseDocument<
  RemoveTournamentStopFromScheduleMutation,
  RemoveTournamentStopFromScheduleMutationVariables
>(
  `mutation RemoveTournamentStopFromSchedule($input:RemoveTournamentStopFromScheduleInput!){removeTournamentStopFromSchedule(input:$input){favorites{favoritedTournamentStopReferences favoritedPlayingDayReferences}days{dateString playingDays{...PlayingDayFragment}}}}`,
  PlayingDayFragmentFragmentDoc,
);
export const useRemoveTournamentStopFromScheduleMutation = (
  options?: Omit<
    useMutation.Options<
      RemoveTournamentStopFromScheduleMutation,
      RemoveTournamentStopFromScheduleMutationVariables
    >,
    'variables'
  >,
) => useMutation(RemoveTournamentStopFromScheduleDocument, options);
export const AddPlayingDayToScheduleDocument = /*#__PURE__*/ parseDocument<
  AddPlayingDayToScheduleMutation,
  AddPlayingDayToScheduleMutationVariables
>(
  `mutation AddPlayingDayToSchedule($input:AddPlayingDayToScheduleInput!){addPlayingDayToSchedule(input:$input){favorites{favoritedTournamentStopReferences favoritedPlayingDayReferences}days{dateString playingDays{...PlayingDayFragment}}}}`,
  PlayingDayFragmentFragmentDoc,
);
export const useAddPlayingDayToScheduleMutation = (
  options?: Omit<
    useMutation.Options<AddPlayingDayToScheduleMutation, AddPlayingDayToScheduleMutationVariables>,
    'variables'
  >,
) => useMutation(AddPlayingDayToScheduleDocument, options);
export const RemovePlayingDayFromScheduleDocument = /*#__PURE__*/ parseDocument<
  RemovePlayingDayFromScheduleMutation,
  RemovePlayingDayFromScheduleMutationVariables
>(
  `mutation RemovePlayingDayFromSchedule($input:RemovePlayingDayFromScheduleInput!){removePlayingDayFromSchedule(input:$input){favorites{favoritedTournamentStopReferences favoritedPlayingDayReferences}days{dateString playingDays{...PlayingDayFragment}}}}`,
  PlayingDayFragmentFragmentDoc,
);
export const useRemovePlayingDayFromScheduleMutation = (
  options?: Omit<
    useMutation.Options<RemovePlayingDayFromScheduleMutation, RemovePlayingDayFromScheduleMutationVariables>,
    'variables'
  >,
) => useMutation(RemovePlayingDayFromScheduleDocument, options);
export const TableDrawFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  TableDrawFragmentFragment,
  Record<string, never>
>(
  `fragment TableDrawFragment on TableDraw{id smallBlind bigBlind bigBlindAnte playersLeft avgStack totalEntries startEpoch players{name chips tableNumber seatNumber rank countryCode}tournamentStop{...BasicTournamentStopFragment}playingDay{...PlayingDayFragment}}`,
  BasicTournamentStopFragmentFragmentDoc,
  PlayingDayFragmentFragmentDoc,
);
export const TableDrawMetadataFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  TableDrawMetadataFragmentFragment,
  Record<string, never>
>(
  `fragment TableDrawMetadataFragment on TableDrawMetadata{id tournamentStop{...BasicTournamentStopFragment}playingDay{...PlayingDayFragment}}`,
  BasicTournamentStopFragmentFragmentDoc,
  PlayingDayFragmentFragmentDoc,
);
export const ChipCountTableFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  ChipCountTableFragmentFragment,
  Record<string, never>
>(
  `fragment ChipCountTableFragment on ChipCountTable{id smallBlind bigBlind bigBlindAnte players{name chips rank payout countryCode}tournamentStop{...BasicTournamentStopFragment}playingDay{...PlayingDayFragment}}`,
  BasicTournamentStopFragmentFragmentDoc,
  PlayingDayFragmentFragmentDoc,
);
export const ChipCountTableMetadataFragmentFragmentDoc = /*#__PURE__*/ parseDocument<
  ChipCountTableMetadataFragmentFragment,
  Record<string, never>
>(
  `fragment ChipCountTableMetadataFragment on ChipCountTableMetadata{id tournamentStop{...BasicTournamentStopFragment}playingDay{...PlayingDayFragment}}`,
  BasicTournamentStopFragmentFragmentDoc,
  PlayingDayFragmentFragmentDoc,
);
export const TableDrawDocument = /*#__PURE__*/ parseDocument<TableDrawQuery, TableDrawQueryVariables>(
  `query TableDraw($input:TableDrawInput!){tableDraw(input:$input){...TableDrawFragment}}`,
  TableDrawFragmentFragmentDoc,
);
export const useTableDrawQuery = (options: useQuery.Options<TableDrawQuery, TableDrawQueryVariables>) =>
  useQuery(TableDrawDocument, options);
export const useTableDrawLazyQuery = (
  options?: useLazyQuery.Options<TableDrawQuery, TableDrawQueryVariables>,
) => useLazyQuery(TableDrawDocument, options);
export const useTableDrawSuspenseQuery = (options: useSuspenseQuery.Options<TableDrawQueryVariables>) =>
  useSuspenseQuery(TableDrawDocument, options);
export const TableDrawMetadatasOfUserDocument = /*#__PURE__*/ parseDocument<
  TableDrawMetadatasOfUserQuery,
  TableDrawMetadatasOfUserQueryVariables
>(
  `query TableDrawMetadatasOfUser($input:TableDrawsOfUserInput!){tableDrawMetadatasOfUser(input:$input){...TableDrawMetadataFragment}}`,
  TableDrawMetadataFragmentFragmentDoc,
);
export const useTableDrawMetadatasOfUserQuery = (
  options: useQuery.Options<TableDrawMetadatasOfUserQuery, TableDrawMetadatasOfUserQueryVariables>,
) => useQuery(TableDrawMetadatasOfUserDocument, options);
export const useTableDrawMetadatasOfUserLazyQuery = (
  options?: useLazyQuery.Options<TableDrawMetadatasOfUserQuery, TableDrawMetadatasOfUserQueryVariables>,
) => useLazyQuery(TableDrawMetadatasOfUserDocument, options);
export const useTableDrawMetadatasOfUserSuspenseQuery = (
  options: useSuspenseQuery.Options<TableDrawMetadatasOfUserQueryVariables>,
) => useSuspenseQuery(TableDrawMetadatasOfUserDocument, options);
export const ChipCountTableDocument = /*#__PURE__*/ parseDocument<
  ChipCountTableQuery,
  ChipCountTableQueryVariables
>(
  `query ChipCountTable($input:ChipCountTableInput!){chipCountTable(input:$input){...ChipCountTableFragment}}`,
  ChipCountTableFragmentFragmentDoc,
);
export const useChipCountTableQuery = (
  options: useQuery.Options<ChipCountTableQuery, ChipCountTableQueryVariables>,
) => useQuery(ChipCountTableDocument, options);
export const useChipCountTableLazyQuery = (
  options?: useLazyQuery.Options<ChipCountTableQuery, ChipCountTableQueryVariables>,
) => useLazyQuery(ChipCountTableDocument, options);
export const useChipCountTableSuspenseQuery = (
  options: useSuspenseQuery.Options<ChipCountTableQueryVariables>,
) => useSuspenseQuery(ChipCountTableDocument, options);
export const ChipCountTableMetadatasOfUserDocument = /*#__PURE__*/ parseDocument<
  ChipCountTableMetadatasOfUserQuery,
  ChipCountTableMetadatasOfUserQueryVariables
>(
  `query ChipCountTableMetadatasOfUser($input:ChipCountTablesOfUserInput!){chipCountTableMetadatasOfUser(input:$input){...ChipCountTableMetadataFragment}}`,
  ChipCountTableMetadataFragmentFragmentDoc,
);
export const useChipCountTableMetadatasOfUserQuery = (
  options: useQuery.Options<ChipCountTableMetadatasOfUserQuery, ChipCountTableMetadatasOfUserQueryVariables>,
) => useQuery(ChipCountTableMetadatasOfUserDocument, options);
export const useChipCountTableMetadatasOfUserLazyQuery = (
  options?: useLazyQuery.Options<
    ChipCountTableMetadatasOfUserQuery,
    ChipCountTableMetadatasOfUserQueryVariables
  >,
) => useLazyQuery(ChipCountTableMetadatasOfUserDocument, options);
export const useChipCountTableMetadatasOfUserSuspenseQuery = (
  options: useSuspenseQuery.Options<ChipCountTableMetadatasOfUserQueryVariables>,
) => useSuspenseQuery(ChipCountTableMetadatasOfUserDocument, options);
