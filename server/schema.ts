// Written by scripts/codegen.mjs.
export type Profile = {
  /**
   * The account's own id, the kind that follows, whitelists and staker records refer to by userId
   * or id.
   */
  id: string;
  /**
   * Required beside id, so a resolver that returns a profile must supply a string here too.
   */
  firebaseId: string;
  /**
   * A field written this way may be left out, undefined or null. Comparing with == null covers all
   * of these at once.
   */
  email?: string | null;
  emailVerified: boolean;
  name?: string | null;
  nickname?: string | null;
  bio?: string | null;
  city?: string | null;
  country?: string | null;
  avatarUrl?: string | null;
  /**
   * Can be null here, while ProfileFeedInput and PublicPackagesOfUserInput need a plain string, so
   * check it before asking for those.
   */
  handle?: string | null;
  twitterHandle?: string | null;
  instagramHandle?: string | null;
  twitchHandle?: string | null;
  youtubeHandle?: string | null;
  hendonMobUrl?: string | null;
  gpiUrl?: string | null;
  /**
   * Counts are required: someone without followers has 0, not null.
   */
  followerCount: number;
  followingCount: number;
  company?: Company | null;
};
/**
 * Each field is nullable, so even an empty object is a valid company. Profiles, users and search
 * results carry this object, while posts, public sessions and populated comments carry only a
 * playerIsCompany flag.
 */
export type Company = {
  name?: string | null;
  website?: string | null;
  bannerUrl?: string | null;
  bannerColor?: string | null;
  statusBarDark?: boolean | null;
  countryCode?: string | null;
  timezoneIana?: string | null;
  currency?: string | null;
  tournamentBannerUrl?: string | null;
  tournamentVenue?: string | null;
};
/**
 * A fixed set of currency codes. A rate can be null, so check it before calculating. Since the
 * types are written by a script, a currency added here by hand lasts only until the script writes
 * them again.
 */
export type CurrencyRates = {
  AUD?: number | null;
  BGN?: number | null;
  BRL?: number | null;
  CAD?: number | null;
  CHF?: number | null;
  CNY?: number | null;
  CZK?: number | null;
  DKK?: number | null;
  EUR?: number | null;
  GBP?: number | null;
  HKD?: number | null;
  HRK?: number | null;
  HUF?: number | null;
  IDR?: number | null;
  ILS?: number | null;
  INR?: number | null;
  ISK?: number | null;
  JPY?: number | null;
  KRW?: number | null;
  MAD?: number | null;
  MXN?: number | null;
  MYR?: number | null;
  NOK?: number | null;
  NZD?: number | null;
  PHP?: number | null;
  PLN?: number | null;
  RON?: number | null;
  RUB?: number | null;
  SEK?: number | null;
  SGD?: number | null;
  THB?: number | null;
  TRY?: number | null;
  TWD?: number | null;
  USD?: number | null;
  VND?: number | null;
  ZAR?: number | null;
};
/**
 * There are two ways of not knowing someone: identifyUserBySessionId can return null, or it can
 * return this with null fields.
 */
export type IdentifiedUser = { email?: string | null; authType?: AuthType | null; name?: string | null };
/**
 * A closed set, so the compiler rejects other words. The many fields declared as type: string have
 * no such check.
 */
export type AuthType = 'APPLE' | 'FACEBOOK' | 'GOOGLE' | 'PASSWORD';
/**
 * Leads to an IdentifiedUser, not to a played session. The played ones are fetched with
 * PublicSessionInputType.
 */
export type GetUserBySessionIdInput = { sessionId: string };
/**
 * Once an input is given the time zone is required, but heartbeat can also be called without
 * input. The coordinates are nullable one by one, so a lat may come without a lon.
 */
export type HeartBeatInputType = { timezoneIana: string; lat?: number | null; lon?: number | null };
/**
 * One call can bring a new token, retire an old one, do both, or carry neither, so each field
 * needs its own check.
 */
export type UpdateDeviceTokensInput = { token?: string | null; invalidatedToken?: string | null };
export type UpdatePrivateRelayInput = { oldRelayEmail: string; newRelayEmail: string };
/**
 * Absent and null are different values to JavaScript, and a resolver has to treat them
 * deliberately when it applies changes. Email, id and company have no field here and so can't be
 * changed this way.
 */
export type UpdateProfileInput = {
  name?: string | null;
  nickname?: string | null;
  handle?: string | null;
  city?: string | null;
  country?: string | null;
  bio?: string | null;
  twitterHandle?: string | null;
  instagramHandle?: string | null;
  twitchHandle?: string | null;
  youtubeHandle?: string | null;
  gpiUrl?: string | null;
  hendonMobUrl?: string | null;
  avatarUrl?: string | null;
};
export type ReportFeedbackInput = { enjoyStackory: boolean; feedback: string };
export type TriggerCoachInput = { botId: string };
/**
 * The four lists are required, so "nothing new" is an empty array. Settings are a single object
 * with typed fields and can be null.
 */
export type SyncResult = {
  sessions: Array<SyncRecord>;
  hands: Array<SyncRecord>;
  players: Array<SyncRecord>;
  packages: Array<SyncRecord>;
  settings?: SyncSettings | null;
  /**
   * SyncInput has a field of the same name, so this value travels in both directions.
   */
  newLastSyncedAt: number;
};
/**
 * The content is one string, so the compiler can't check its shape and a reader has to parse it.
 * Unlike the records that go in, it has no deletedAt.
 */
export type SyncRecord = { id: string; lastUpdatedAt: number; data: string };
/**
 * Has the same fields as SettingsForSync. A setting needs a place in both to be sent as well as
 * received.
 */
export type SyncSettings = {
  settingsId: string;
  lastUpdatedAt: number;
  appLanguage?: string | null;
  initialBankroll?: number | null;
  /**
   * One string, in contrast to the typed transactions array inside a Bankroll.
   */
  transactions?: string | null;
  bankrollCurrency?: string | null;
  automaticBackupsEnabled?: boolean | null;
  weeksStartOnMonday?: boolean | null;
  handsPerHour?: number | null;
  includeExpenses?: boolean | null;
  discreteMode?: boolean | null;
  notepad?: string | null;
  enableWeeklyNudgeNotifications?: boolean | null;
  /**
   * Null and an empty array are distinct: the first holds no list, the second a list without
   * favourites.
   */
  favoriteTournamentStopReferences?: Array<string> | null;
  favoriteTournaments?: Array<FavoriteTournament> | null;
  bankrollsState?: BankrollsState | null;
  casinoBalancesState?: CasinoBalancesState | null;
  presetsState?: PresetsState | null;
  weekStreaks?: Array<string> | null;
  streakSavers?: Array<StreakSaver> | null;
  initialStreaksCalculated?: boolean | null;
  enableStreaks?: boolean | null;
};
/**
 * Both references are nullable, so an entry may name a tournament, a stop, both or neither.
 */
export type FavoriteTournament = { tournamentReference?: string | null; stopRef?: string | null };
/**
 * The selected id refers to an entry of bankrolls, but the type doesn't guarantee that such an
 * entry exists. Look it up and handle a miss.
 */
export type BankrollsState = { selectedBankrollId?: string | null; bankrolls?: Array<Bankroll> | null };
/**
 * Only the id is certain. Name, currency and starting amount need a fallback before they are shown
 * or added up.
 */
export type Bankroll = {
  id: string;
  name?: string | null;
  currency?: string | null;
  initialAmount?: number | null;
  isDefaultBankroll?: boolean | null;
  transactions?: Array<BankrollTransaction> | null;
};
/**
 * The amount can be null, so a running total needs a default for it. The date is a string, unlike
 * the numeric times of sync records.
 */
export type BankrollTransaction = {
  type?: string | null;
  id: string;
  amount?: number | null;
  description?: string | null;
  date?: string | null;
};
/**
 * A wrapper with one nullable list, so readers handle an absent state, an absent list and an empty
 * list.
 */
export type CasinoBalancesState = { balances?: Array<CasinoBalance> | null };
/**
 * The currency is stated once for the balance. Its transactions have none of their own and must be
 * read in this one.
 */
export type CasinoBalance = {
  id: string;
  venue?: string | null;
  currency?: string | null;
  transactions?: Array<CasinoBalanceTransaction> | null;
};
/**
 * A BankrollTransaction plus a nullable sessionId, which can tie the amount to a session.
 */
export type CasinoBalanceTransaction = {
  type?: string | null;
  id: string;
  amount?: number | null;
  sessionId?: string | null;
  description?: string | null;
  date?: string | null;
};
export type PresetsState = { presets?: Array<Preset> | null };
/**
 * Buy-in and starting stack are strings but tableSize is a number, so parse the first two before
 * calculating with them.
 */
export type Preset = {
  id: string;
  presetName?: string | null;
  type?: string | null;
  mttName?: string | null;
  currency?: string | null;
  location?: string | null;
  stake?: string | null;
  game?: string | null;
  tableSize?: number | null;
  buyin?: string | null;
  bankrollId?: string | null;
  isBounty?: boolean | null;
  isMultiDay?: boolean | null;
  isAddon?: boolean | null;
  startingStack?: string | null;
};
/**
 * A null usedInWeek leaves the week open, while the id is present either way.
 */
export type StreakSaver = { id: string; usedInWeek?: string | null };
/**
 * Sessions and hands have input types of their own, with some fields placed beside the data
 * string. Players and packages use the plain record. A list without changes is sent as an empty
 * array.
 */
export type SyncInput = {
  lastSyncedAt: number;
  newLastSyncedAt: number;
  sessions: Array<SyncSessionInput>;
  hands: Array<SyncHandInput>;
  players: Array<SyncRecordInput>;
  packages: Array<SyncRecordInput>;
  /**
   * Nullable, so a sync can leave the settings out, whereas the four lists have to be present.
   */
  settings?: SettingsForSync | null;
};
/**
 * Repeats chosen fields next to data, so they can be read without parsing the string. The two have
 * to agree, which the type can't check.
 */
export type SyncSessionInput = {
  id: string;
  lastUpdatedAt: number;
  /**
   * A deletion is a record with a time here, not an absent record. The public flag, showOnProfile
   * and data remain required even then.
   */
  deletedAt?: number | null;
  public: boolean;
  showOnProfile: boolean;
  /**
   * Holds user ids: the staking scene puts Ann's id here. Null means there is no list, which
   * differs from an empty one.
   */
  followerWhitelist?: Array<string> | null;
  /**
   * A number here but a string in PublicSession, so the time has to be converted on its way out.
   */
  start?: number | null;
  end?: number | null;
  pausedSince?: number | null;
  tournamentStopReference?: string | null;
  tournamentReference?: string | null;
  tournamentDayReference?: string | null;
  /**
   * Belongs with packageTournamentId: the staking scene sets both from the same package, the
   * second naming one tournament inside it.
   */
  packageId?: string | null;
  packageTournamentId?: string | null;
  stake?: string | null;
  game?: string | null;
  location?: string | null;
  keywords?: string | null;
  type?: string | null;
  mttName?: string | null;
  tableSize?: number | null;
  isBounty?: boolean | null;
  nrOfTournamentPlayers?: number | null;
  tournamentRank?: number | null;
  /**
   * Required and opaque to the compiler. Fields that aren't listed above can only travel inside
   * this string.
   */
  data: string;
};
/**
 * Has a public flag like a session, but no showOnProfile and no whitelist.
 */
export type SyncHandInput = {
  id: string;
  lastUpdatedAt: number;
  deletedAt?: number | null;
  timestamp?: number | null;
  public: boolean;
  data: string;
};
/**
 * A SyncRecord with a nullable deletedAt added. Used for both players and packages, so only the
 * list it is in tells which it is.
 */
export type SyncRecordInput = { id: string; lastUpdatedAt: number; deletedAt?: number | null; data: string };
/**
 * The sending side of SyncSettings. It differs only in that its nested states use the input types
 * below.
 */
export type SettingsForSync = {
  settingsId: string;
  lastUpdatedAt: number;
  appLanguage?: string | null;
  initialBankroll?: number | null;
  transactions?: string | null;
  bankrollCurrency?: string | null;
  automaticBackupsEnabled?: boolean | null;
  weeksStartOnMonday?: boolean | null;
  handsPerHour?: number | null;
  includeExpenses?: boolean | null;
  discreteMode?: boolean | null;
  notepad?: string | null;
  enableWeeklyNudgeNotifications?: boolean | null;
  favoriteTournamentStopReferences?: Array<string> | null;
  favoriteTournaments?: Array<FavoriteTournamentInput> | null;
  bankrollsState?: BankrollsStateInput | null;
  casinoBalancesState?: CasinoBalancesStateInput | null;
  presetsState?: PresetsStateInput | null;
  weekStreaks?: Array<string> | null;
  streakSavers?: Array<StreakSaverInput> | null;
  initialStreaksCalculated?: boolean | null;
  enableStreaks?: boolean | null;
};
/**
 * Same shape as FavoriteTournament. TypeScript compares structure, so a value that was received
 * can be sent back without conversion.
 */
export type FavoriteTournamentInput = { tournamentReference?: string | null; stopRef?: string | null };
/**
 * As on the receiving side, the selected id isn't tied to the list by the type, so both should be
 * changed together when a bankroll is removed.
 */
export type BankrollsStateInput = {
  selectedBankrollId?: string | null;
  bankrolls?: Array<BankrollInput> | null;
};
/**
 * Mirrors Bankroll field by field. A field added to only one of them would be lost in one
 * direction of the sync.
 */
export type BankrollInput = {
  id: string;
  name?: string | null;
  currency?: string | null;
  initialAmount?: number | null;
  isDefaultBankroll?: boolean | null;
  transactions?: Array<BankrollTransactionInput> | null;
};
/**
 * Transactions are nested in their bankroll and carry no bankroll id, so they lose their owner
 * when taken out of it.
 */
export type BankrollTransactionInput = {
  type?: string | null;
  id: string;
  amount?: number | null;
  description?: string | null;
  date?: string | null;
};
/**
 * The object can be present while its list is null, so check both levels before looping.
 */
export type CasinoBalancesStateInput = { balances?: Array<CasinoBalanceInput> | null };
/**
 * Venue and currency are nullable, so neither is a reliable key. Use the id.
 */
export type CasinoBalanceInput = {
  id: string;
  venue?: string | null;
  currency?: string | null;
  transactions?: Array<CasinoBalanceTransactionInput> | null;
};
/**
 * Mirrors CasinoBalanceTransaction, including the nullable sessionId that bankroll transactions
 * don't have.
 */
export type CasinoBalanceTransactionInput = {
  type?: string | null;
  id: string;
  amount?: number | null;
  sessionId?: string | null;
  description?: string | null;
  date?: string | null;
};
/**
 * Wraps the list in the same way as the bankroll and casino states, so all three are read with the
 * same checks.
 */
export type PresetsStateInput = { presets?: Array<PresetInput> | null };
/**
 * Mirrors Preset, so buyin and startingStack are strings here too and a number has to be turned
 * into text first.
 */
export type PresetInput = {
  id: string;
  presetName?: string | null;
  type?: string | null;
  mttName?: string | null;
  currency?: string | null;
  location?: string | null;
  stake?: string | null;
  game?: string | null;
  tableSize?: number | null;
  buyin?: string | null;
  bankrollId?: string | null;
  isBounty?: boolean | null;
  isMultiDay?: boolean | null;
  isAddon?: boolean | null;
  startingStack?: string | null;
};
/**
 * The same two fields as StreakSaver, so received values fit without change.
 */
export type StreakSaverInput = { id: string; usedInWeek?: string | null };
/**
 * Includes the full User, whose follow flags are relative to the person asking. The same hand can
 * therefore look different to two callers.
 */
export type PublicHand = { id: string; data: string; user: User };
/**
 * Carries handText next to the analysis, so an answer can be matched with the text that was sent
 * in.
 */
export type HandAnalysis = { analysis: string; handText: string; timestamp: number };
/**
 * Both fields are nullable although getSignedUploadUrl always returns an object. Check url before
 * starting an upload.
 */
export type SignedUrl = { url?: string | null; fileName?: string | null };
export type PublicHandInput = { id: string };
/**
 * The choice about names is required, so each caller makes it explicitly. The answer is a plain
 * string.
 */
export type CreateHandShareLinkInput = { id: string; showPlayerNames: boolean };
export type HandAnalysisInput = { handText: string };
export type SignedUrlInput = { photoId: string };
/**
 * Narrow on __typename, which is a literal in each member. The type field is an ordinary string in
 * both and doesn't help the compiler.
 */
export type FeedItem = SessionUpdateItem | PostItem;
/**
 * Keeps a referenceId outside the post, so both kinds of feed item can be referred to by the same
 * field.
 */
export type PostItem = { __typename: 'PostItem'; type: string; referenceId: string; post: Post };
/**
 * Holds a session where a PostItem holds a post. Reading either is allowed only after a check of
 * __typename.
 */
export type SessionUpdateItem = {
  __typename: 'SessionUpdateItem';
  type: string;
  referenceId: string;
  session: SingleEventPublicSession;
};
/**
 * The author is flattened into player fields instead of a BasicUser. A post therefore needs no
 * second lookup to be shown, but has to be mapped where a user object is expected.
 */
export type Post = {
  id: string;
  playerId: string;
  playerHandle?: string | null;
  playerAvatarUrl?: string | null;
  playerIsCompany: boolean;
  playerName?: string | null;
  /**
   * A string that the reader has to parse. Its content isn't described by these types.
   */
  tableJson?: string | null;
  tournamentStop?: BasicTournamentStop | null;
  playingDay?: PlayingDay | null;
  webLinks: Array<WebLink>;
  text?: string | null;
  /**
   * Paired with imgAspectRatios by index. The type doesn't tie their lengths together, so add,
   * remove and reorder in both.
   */
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  /**
   * Only the count is here. The comments themselves come from postCommentsInfo.
   */
  nrOfComments: number;
  suggestedLikes: Array<string>;
  /**
   * Likes hold user ids without names. The names and avatars come with the PopulatedLike entries
   * of postLikesInfo.
   */
  likes: Array<PostLike>;
  createdAt: number;
};
export type WebLink = { url: string; label?: string | null };
/**
 * Three separate counts, all required. One user can use several devices, so uniqueDevices and
 * uniqueUsers needn't be equal.
 */
export type PostAnalytics = { impressionCount: number; uniqueDevices: number; uniqueUsers: number };
/**
 * Offset 20 with limit 10 asks for items 21 to 30. If new items arrive in front between two calls,
 * later pages shift and an item can show up twice.
 */
export type FeedInput = { offset: number; limit: number };
export type MentionsFeedInput = { offset: number; limit: number };
export type GetPostInput = { postId: string };
/**
 * All three are nullable, so the type accepts an empty object. Elsewhere a post is named by postId
 * and a session update by sessionId and targetId together, so a resolver has to work out which was
 * meant.
 */
export type PostAnalyticsInput = {
  postId?: string | null;
  sessionId?: string | null;
  targetId?: string | null;
};
/**
 * Names its subject in the same three ways as PostAnalyticsInput, with paging added because the
 * result is a list of people.
 */
export type PostViewersInput = {
  postId?: string | null;
  sessionId?: string | null;
  targetId?: string | null;
  offset: number;
  limit: number;
};
/**
 * Both image lists are required: a post with text only sends two empty arrays.
 */
export type PostInputType = { text: string; imgUris: Array<string>; imgAspectRatios: Array<number> };
/**
 * Not a patch: text and both image lists are required, so unchanged images must be sent along
 * again.
 */
export type EditPostInput = {
  id: string;
  text: string;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
};
/**
 * Has the same shape as HidePostInput, so the compiler won't notice if one is passed in place of
 * the other.
 */
export type DeletePostInput = { postId: string };
export type HidePostInput = { postId: string };
/**
 * A session can have several updates, so the session alone isn't enough and targetId names the one
 * to hide.
 */
export type HideSessionUpdateInput = { sessionId: string; targetId: string };
/**
 * Takes many impressions in one call, in two lists because posts and session updates are
 * identified differently. Either list may be empty but not absent.
 */
export type ReportImpressionsInput = {
  postImpressions: Array<PostImpressionInput>;
  sessionUpdateImpressions: Array<SessionUpdateImpressionInput>;
};
/**
 * Each impression has its own epoch, so the time of viewing survives when several are sent later
 * in one batch.
 */
export type PostImpressionInput = { postId: string; epoch: number };
export type SessionUpdateImpressionInput = { sessionId: string; targetId: string; epoch: number };
/**
 * Start, pause and end are strings here, while the events inside have numeric timestamps. Convert
 * before comparing them.
 */
export type PublicSession = {
  id: string;
  playerId: string;
  playerHandle?: string | null;
  playerAvatarUrl?: string | null;
  playerIsCompany: boolean;
  playerName?: string | null;
  type?: string | null;
  start?: string | null;
  /**
   * A separate nullable time, so a session can be paused while it has no end.
   */
  pausedSince?: string | null;
  end?: string | null;
  cashout?: number | null;
  title?: string | null;
  /**
   * Relative to the person asking, so a result made for one user shouldn't be reused for another.
   */
  isWatching: boolean;
  stakingInfo?: StakingInfo | null;
  currency?: string | null;
  location?: string | null;
  events: Array<SessionEvent>;
};
/**
 * Has the same fields as PublicSession. The name speaks of a single event, but events is still an
 * array, so reading the first one needs a check for an empty list.
 */
export type SingleEventPublicSession = {
  id: string;
  playerId: string;
  playerHandle?: string | null;
  playerAvatarUrl?: string | null;
  playerIsCompany: boolean;
  playerName?: string | null;
  type?: string | null;
  start?: string | null;
  pausedSince?: string | null;
  end?: string | null;
  cashout?: number | null;
  title?: string | null;
  isWatching: boolean;
  stakingInfo?: StakingInfo | null;
  currency?: string | null;
  location?: string | null;
  events: Array<SessionEvent>;
};
/**
 * The package is named only by its id. Its details come from publicPackage or purchasedPackage.
 */
export type StakingInfo = { percentage: number; packageId: string };
/**
 * The seven members are told apart by __typename. Common to all are id, timestamp, text, images,
 * comments and likes, so these can be read without narrowing.
 */
export type SessionEvent =
  PostEvent | BreakEvent | BagEvent | BustEvent | ExpenseEvent | BountyEvent | CashoutEvent;
/**
 * All the table figures are nullable, so a post with text alone is valid. Check each figure before
 * deriving something from it.
 */
export type PostEvent = {
  __typename: 'PostEvent';
  type: string;
  id: string;
  timestamp: number;
  text?: string | null;
  chipStack?: number | null;
  bigBlind?: number | null;
  playersLeft?: number | null;
  totalEntries?: number | null;
  lockedUp?: number | null;
  startingStack?: number | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * Has all the fields of a PostEvent, plus minutes and visualisationMethod. Only the literal
 * __typename keeps the compiler from accepting one as the other.
 */
export type BreakEvent = {
  __typename: 'BreakEvent';
  type: string;
  id: string;
  timestamp: number;
  minutes?: number | null;
  visualisationMethod?: string | null;
  text?: string | null;
  chipStack?: number | null;
  bigBlind?: number | null;
  playersLeft?: number | null;
  totalEntries?: number | null;
  lockedUp?: number | null;
  startingStack?: number | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * The stack is called chipsBagged here, where posts and breaks have chipStack. Code that follows a
 * stack through a session has to read both names.
 */
export type BagEvent = {
  __typename: 'BagEvent';
  type: string;
  id: string;
  timestamp: number;
  dayName?: string | null;
  chipsBagged?: number | null;
  bigBlind?: number | null;
  playersLeft?: number | null;
  totalEntries?: number | null;
  lockedUp?: number | null;
  startingStack?: number | null;
  text?: string | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * Has no chip fields. A null amountCashed is different from 0, which states that nothing was
 * cashed.
 */
export type BustEvent = {
  __typename: 'BustEvent';
  type: string;
  id: string;
  timestamp: number;
  dayName?: string | null;
  amountCashed?: number | null;
  finishedPlace?: number | null;
  text?: string | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * Category is a plain string here, so a comparison with a misspelled category compiles and simply
 * never matches.
 */
export type ExpenseEvent = {
  __typename: 'ExpenseEvent';
  type: string;
  id: string;
  timestamp: number;
  amount?: number | null;
  /**
   * The cash game scene sets this for tips, to mark money taken from the chips on the table. Code
   * that adds up costs has to decide how to treat those.
   */
  fromStack?: boolean | null;
  category?: string | null;
  dayName?: string | null;
  /**
   * Separates the first buy-in from later ones. The category can't do that in the scenes, where
   * both are called rebuy.
   */
  isInitialBuyin?: boolean | null;
  text?: string | null;
  rebuyStack?: number | null;
  bigBlind?: number | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * The amount is nullable, and the chip fields describe the stack, so don't mix them up when adding
 * up winnings.
 */
export type BountyEvent = {
  __typename: 'BountyEvent';
  type: string;
  id: string;
  timestamp: number;
  amount?: number | null;
  text?: string | null;
  chipStack?: number | null;
  bigBlind?: number | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * The same fields as a BountyEvent without chipStack and bigBlind. Both have an amount, so check
 * __typename before counting it as a cashout.
 */
export type CashoutEvent = {
  __typename: 'CashoutEvent';
  type: string;
  id: string;
  timestamp: number;
  amount?: number | null;
  text?: string | null;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
  suggestedLikes: Array<string>;
};
/**
 * A single id is still wrapped in an object, as with the other inputs, so args.input.id is the way
 * to reach it.
 */
export type PublicSessionInputType = { id: string };
export type RecentSessionsInputType = { offset: number; limit: number };
export type SessionFollowerWhitelistInputType = { id: string };
/**
 * States the wanted value instead of flipping the current one, so a repeated call asks for the
 * same result.
 */
export type SetWatchSessionInput = { sessionId: string; watch: boolean };
/**
 * Takes a list of ids and gets back a list of strings, not a yes or no for each one.
 */
export type ValidateWatchedSessionsInput = { sessionIds: Array<string> };
/**
 * Has no id of its own. User, target and type together identify a like, which is why
 * DeleteLikeInput asks for target and type.
 */
export type SessionLike = { userId: string; targetId: string; type: string };
/**
 * Structurally identical to SessionLike, so the compiler accepts either for the other.
 */
export type PostLike = { userId: string; targetId: string; type: string };
/**
 * A like with the player's details added. Used for sessions and posts alike, so the surrounding
 * object tells which it belongs to.
 */
export type PopulatedLike = {
  userId: string;
  targetId: string;
  type: string;
  playerHandle?: string | null;
  playerAvatarUrl?: string | null;
  playerIsCompany: boolean;
  playerName?: string | null;
};
/**
 * The short form: the author is a user id only. The targetId says which part of the session it is
 * about, so comments can be grouped by it.
 */
export type SessionComment = {
  id: string;
  targetId: string;
  userId: string;
  text: string;
  ts: number;
  likes: Array<SessionLike>;
};
/**
 * Adds the author's details and a nullable commentId, which the short form doesn't have. Code that
 * needs commentId must ask for this form.
 */
export type PopulatedSessionComment = {
  id: string;
  targetId: string;
  userId: string;
  commentId?: string | null;
  text: string;
  ts: number;
  likes: Array<SessionLike>;
  playerHandle?: string | null;
  playerAvatarUrl?: string | null;
  playerIsCompany: boolean;
  playerName?: string | null;
};
/**
 * Unlike the session variant it has no targetId, because the surrounding PostCommentsInfo already
 * names the post.
 */
export type PopulatedPostComment = {
  id: string;
  userId: string;
  commentId?: string | null;
  text: string;
  ts: number;
  likes: Array<PostLike>;
  playerHandle?: string | null;
  playerAvatarUrl?: string | null;
  playerIsCompany: boolean;
  playerName?: string | null;
};
/**
 * Covers a whole session at once, so there is no targetId at this level. Use the one in each
 * comment and like to sort them by event.
 */
export type SessionSocialInfo = {
  sessionId: string;
  comments: Array<SessionComment>;
  likes: Array<SessionLike>;
};
/**
 * Covers one target within the session and has populated comments, where SessionSocialInfo has the
 * short ones.
 */
export type SessionCommentsInfo = {
  sessionId: string;
  targetId: string;
  comments: Array<PopulatedSessionComment>;
};
/**
 * Repeats the session and target from the request, so an answer can be matched to it when several
 * are under way.
 */
export type SessionLikesInfo = { sessionId: string; targetId: string; likes: Array<PopulatedLike> };
/**
 * Comments are fetched for the whole post, so no target is needed, while likes are fetched for one
 * target.
 */
export type PostCommentsInfo = { postId: string; comments: Array<PopulatedPostComment> };
/**
 * Needs a targetId next to the postId, so likes on different targets under one post are kept
 * apart.
 */
export type PostLikesInfo = { postId: string; targetId: string; likes: Array<PopulatedLike> };
export type SessionSocialInfoInput = { sessionId: string };
export type SessionCommentsInfoInput = { sessionId: string; targetId: string };
export type SessionLikesInfoInput = { sessionId: string; targetId: string };
export type PostCommentsInfoInput = { postId: string };
export type PostLikesInfoInput = { postId: string; targetId: string };
/**
 * The target is always required, while commentId is optional and can refer to another comment.
 */
export type AddCommentInput = {
  sessionId: string;
  targetId: string;
  commentId?: string | null;
  text: string;
};
/**
 * Names the comment alone, without its target. The session is needed because deleteComment returns
 * it.
 */
export type DeleteCommentInput = { sessionId: string; commentId: string };
/**
 * A post has no targetId for comments, so only the optional commentId can place one below another.
 */
export type AddPostCommentInput = { postId: string; commentId?: string | null; text: string };
export type DeletePostCommentInput = { postId: string; commentId: string };
/**
 * Type is an open string, so more than one kind of like on the same target can be expressed.
 */
export type AddLikeInput = { sessionId: string; targetId: string; type: string };
/**
 * Must repeat the same session, target and type that were used to add the like, since a like has
 * no id.
 */
export type DeleteLikeInput = { sessionId: string; targetId: string; type: string };
export type AddPostLikeInput = { postId: string; targetId: string; type: string };
/**
 * Matches AddPostLikeInput field by field, so a client can keep one value for both adding and
 * taking back.
 */
export type DeletePostLikeInput = { postId: string; targetId: string; type: string };
/**
 * The smallest form of a user. It has nothing relative to the person asking, unlike
 * UserSearchResult and User with their follow flags.
 */
export type BasicUser = {
  id: string;
  name?: string | null;
  handle?: string | null;
  avatarUrl?: string | null;
};
/**
 * A User without the two follower counts. A User can therefore be passed where this is expected,
 * but not the other way round.
 */
export type UserSearchResult = {
  id: string;
  name?: string | null;
  handle?: string | null;
  city?: string | null;
  country?: string | null;
  bio?: string | null;
  avatarUrl?: string | null;
  twitterHandle?: string | null;
  instagramHandle?: string | null;
  twitchHandle?: string | null;
  youtubeHandle?: string | null;
  hendonMobUrl?: string | null;
  gpiUrl?: string | null;
  isFollowedByMe: boolean;
  isFollowingMe: boolean;
  company?: Company | null;
};
/**
 * What others may see of an account. Profile also has email, emailVerified, nickname and
 * firebaseId, so don't return a Profile in its place: the extra fields could go along unnoticed.
 */
export type User = {
  id: string;
  name?: string | null;
  handle?: string | null;
  city?: string | null;
  country?: string | null;
  bio?: string | null;
  avatarUrl?: string | null;
  twitterHandle?: string | null;
  instagramHandle?: string | null;
  twitchHandle?: string | null;
  youtubeHandle?: string | null;
  hendonMobUrl?: string | null;
  gpiUrl?: string | null;
  /**
   * Both flags are relative to the caller and independent of each other. Two people follow each
   * other only when both are true.
   */
  isFollowedByMe: boolean;
  isFollowingMe: boolean;
  followerCount: number;
  followingCount: number;
  company?: Company | null;
};
/**
 * The isCompany flag can only be read. The input for changing preferences has no field for it.
 */
export type FollowingNotificationPreferences = {
  isCompany: boolean;
  allowNewPostNotifs: boolean;
  allowNewSessionNotifs: boolean;
  allowCashNotifs: boolean;
  allowSessionUpdateNotifs: boolean;
};
/**
 * Two separate flags mark the caller's own story and suggested ones, so the type itself doesn't
 * rule out that both are set.
 */
export type Story = { user: BasicUser; isSelf: boolean; isSuggested: boolean; items: Array<StoryItem> };
/**
 * Wraps a feed item and gives it an id and time of its own. Don't confuse these with the id and
 * time of the post or session inside.
 */
export type StoryItem = { id: string; shareMode: ShareMode; timestamp: number; item: FeedItem };
export type ShareMode = 'CUSTOM' | 'PUBLIC';
/**
 * Either field may identify the user. The type allows both or neither, so a resolver needs a rule
 * for each case.
 */
export type GetUserInput = { handle?: string | null; id?: string | null };
export type ProfileFeedInput = { handle: string; offset: number; limit: number };
/**
 * Paging is optional here, in contrast to the follower and following searches, so a resolver needs
 * defaults for offset and limit.
 */
export type UserSearchInput = { query: string; offset?: number | null; limit?: number | null };
/**
 * The id says whose followers are searched, and the query narrows them down.
 */
export type FollowerSearchInput = { id: string; query: string; offset: number; limit: number };
/**
 * Has the same shape as FollowerSearchInput but goes the other way. Mixing them up compiles and
 * returns the wrong side.
 */
export type FollowingSearchInput = { id: string; query: string; offset: number; limit: number };
/**
 * The id is nullable, so the search can also be made without naming a user.
 */
export type ContactSearchInput = { id?: string | null; query: string; offset: number; limit: number };
export type FeaturedAccountsInput = { limit: number };
export type GetFollowingNotificationPreferencesInput = { userId: string };
/**
 * All four switches are required, so changing one means sending the current values of the other
 * three as well.
 */
export type SetFollowingNotificationPreferencesInput = {
  userId: string;
  allowCashNotifs: boolean;
  allowNewPostNotifs: boolean;
  allowNewSessionNotifs: boolean;
  allowSessionUpdateNotifs: boolean;
};
/**
 * Suggested stories have to be chosen or declined explicitly. There is no default in the type.
 */
export type StoriesInput = { limit: number; includeSuggested: boolean };
/**
 * The players scene sends this shape once for each follow, with the id of the person to be
 * followed. The follower is the acting user and isn't part of the input.
 */
export type FollowUserInput = { id: string };
export type UnfollowUserInput = { id: string };
/**
 * The list is wrapped in an object and has no total, so a client finds the end by getting fewer
 * messages than it asked for.
 */
export type Inbox = { messages: Array<InboxMessage> };
/**
 * One shape for all kinds of message. The ids are nullable because a kind uses just some of them,
 * and type is a plain string, so check an id itself before following it.
 */
export type InboxMessage = {
  id: string;
  userId: string;
  type: string;
  title?: string | null;
  message?: string | null;
  packageId?: string | null;
  sessionId?: string | null;
  targetId?: string | null;
  commentTargetId?: string | null;
  followerId?: string | null;
  followerHandle?: string | null;
  postId?: string | null;
  read: boolean;
  createdAt: number;
  /**
   * A ready-made user for display, nullable because a message needn't be about a person.
   */
  subjectUser?: BasicUser | null;
};
export type InboxInput = { limit: number; offset: number };
/**
 * Marks one message. For all of them there is markAllAsRead, which takes no input.
 */
export type MarkAsReadInput = { id: string };
/**
 * The form used in lists. Chat has the same fields plus the participants, so a Chat can be used
 * wherever this is expected.
 */
export type BasicChat = {
  id: string;
  title?: string | null;
  subtitle?: string | null;
  blurb?: string | null;
  avatarUrls: Array<string>;
  /**
   * Null is possible, for instance while nothing has been written, so sorting by it needs a
   * fallback.
   */
  lastMessageAt?: number | null;
  unreadCount: number;
  isArchived: boolean;
  isMuted: boolean;
  isGroup: boolean;
  /**
   * Ids only. To show names, match them with the participants of the full Chat.
   */
  adminIds: Array<string>;
};
export type Chat = {
  id: string;
  title?: string | null;
  subtitle?: string | null;
  blurb?: string | null;
  avatarUrls: Array<string>;
  lastMessageAt?: number | null;
  unreadCount: number;
  isArchived: boolean;
  isMuted: boolean;
  isGroup: boolean;
  adminIds: Array<string>;
  participants: Array<UserSearchResult>;
};
/**
 * The sender is only an id. The name is found among the participants of the chat, and the code
 * should cope with a sender who is no longer among them.
 */
export type Message = {
  id: string;
  senderId: string;
  text: string;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  /**
   * A list of users instead of a flag, because several people in a group can have seen the same
   * message.
   */
  seenByUserIds: Array<string>;
  sentAt: number;
  edited: boolean;
  likes: Array<MessageLike>;
  /**
   * Quoting goes one level deep: RepliedToMessage has no such field itself, so a long chain of
   * replies can't grow the answer.
   */
  repliedToMessage?: RepliedToMessage | null;
  handBlurb?: PublicHandBlurb | null;
  stakingPackageBlurb?: StakingPackageBlurb | null;
  actionButton?: ActionButton | null;
};
/**
 * Has no message id, since it is always nested in its message. The inputs for adding and deleting
 * name the message instead.
 */
export type MessageLike = { type: string; userId: string };
/**
 * A copy of the quoted message without likes, seen list and edited flag, so it isn't enough to
 * replace the full message in a list.
 */
export type RepliedToMessage = {
  id: string;
  senderId: string;
  text: string;
  imgUris: Array<string>;
  imgAspectRatios: Array<number>;
  sentAt: number;
  handBlurb?: PublicHandBlurb | null;
  stakingPackageBlurb?: StakingPackageBlurb | null;
  actionButton?: ActionButton | null;
};
/**
 * A summary with only the id required. Whether the full hand can be opened is decided by hand,
 * which may return null.
 */
export type PublicHandBlurb = {
  id: string;
  nrOfCards?: number | null;
  heroCardString?: string | null;
  description?: string | null;
  currency?: string | null;
  potSize?: number | null;
  timestamp?: number | null;
};
/**
 * The share sold is required but the limit is nullable, so work out what is left only after
 * checking the limit.
 */
export type StakingPackageBlurb = {
  id: string;
  name?: string | null;
  bannerUrl?: string | null;
  userAvatarUrl?: string | null;
  ownerName?: string | null;
  percentageSold: number;
  maxPercentageSold?: number | null;
};
export type ActionButton = { text: string; deeplink: string };
/**
 * The two members need different handling: one adds a message to a chat, the other replaces one
 * that is already there. Narrow on __typename first.
 */
export type ChatUpdate = NewMessageUpdate | ChangedMessageUpdate;
/**
 * Brings the chat id and the sender along, so it can be shown even if the chat isn't loaded yet.
 */
export type NewMessageUpdate = {
  __typename: 'NewMessageUpdate';
  type: string;
  newMessage: Message;
  chatId: string;
  sender: BasicUser;
};
/**
 * Has neither chat id nor sender. The receiver has to find the old message by the id inside
 * changedMessage and ignore it if there is none.
 */
export type ChangedMessageUpdate = {
  __typename: 'ChangedMessageUpdate';
  type: string;
  changedMessage: Message;
};
/**
 * A single time instead of a list of messages: what was sent up to then counts as read by the
 * sender of this update.
 */
export type ReadUpdate = { chatId: string; sender: BasicUser; readUntil: number };
/**
 * Only reports a start. There is no field for the end of typing, so a receiver has to let the sign
 * expire by itself.
 */
export type TypingUpdate = { chatId: string; sender: BasicUser; typingSince: number };
/**
 * A null or absent unreadOnly has to be treated like one that was never set, so compare it with
 * true.
 */
export type ChatsInput = { offset: number; limit: number; unreadOnly?: boolean | null };
export type ChatInput = { id: string };
/**
 * Pages by time rather than offset: pass the sentAt of the oldest message held to get earlier
 * ones. New messages arriving meanwhile don't shift the pages.
 */
export type MessagesInput = { chatId: string; limit: number; beforeTimestamp?: number | null };
/**
 * The title is optional. The other members are given as ids, and the answer is the full Chat with
 * participants.
 */
export type CreateChatInput = { userIds: Array<string>; title?: string | null };
/**
 * Image lists may be left out here, unlike in a post. The hand and the package go in as ids and
 * come back in the Message as ready-made blurbs.
 */
export type SendMessageInput = {
  chatId: string;
  text: string;
  imgUris?: Array<string> | null;
  imgAspectRatios?: Array<number> | null;
  replyToMessageId?: string | null;
  handId?: string | null;
  stakingPackageId?: string | null;
};
/**
 * Only the text can change. Images, quoted message and attachments have no field here.
 */
export type EditMessageInput = { messageId: string; text: string };
/**
 * The acting user isn't named, so the resolver has to take the user from the context.
 */
export type AddMessageLikeInput = { messageId: string; type: string };
export type DeleteMessageLikeInput = { messageId: string; type: string };
/**
 * One input both archives and restores, depending on the boolean. Sending it twice asks for the
 * same state.
 */
export type ArchiveChatInput = { chatId: string; archived: boolean };
export type MuteChatInput = { chatId: string; muted: boolean };
export type LeaveChatInput = { chatId: string };
export type ClearChatInput = { chatId: string };
/**
 * Says up to which message the chat was read. Anything that arrived later can thus stay unread.
 */
export type MarkChatReadInput = { chatId: string; lastMessageAt: number };
export type SetChatTitleInput = { chatId: string; title: string };
export type EditChatMembersInput = { chatId: string; userIds: Array<string> };
export type TypingInput = { chatId: string };
/**
 * Read updates are subscribed to for named chats, so a chat opened later needs a new subscription.
 */
export type ReadUpdateInput = { chatIds: Array<string> };
export type TypingUpdateInput = { chatIds: Array<string> };
/**
 * The public view of a package. It has percentageSold as a total but no list of stakers, so buyers
 * aren't revealed by it.
 */
export type PublicPackage = {
  id: string;
  timestamp?: number | null;
  name?: string | null;
  description?: string | null;
  currency?: string | null;
  dilutionEnabled?: boolean | null;
  maxPercentageSold?: number | null;
  /**
   * A fraction, as in the staking scene, where 0.05 is five percent. Multiply by 100 only for
   * display.
   */
  percentageSold: number;
  type?: string | null;
  tournaments: Array<PublicPackageTournament>;
  /**
   * Nullable next to a required tournaments list, so a package without tournaments has an empty
   * array there and may have a fund here.
   */
  cashgameFund?: CashgameFund | null;
  user: BasicUser;
  isStakingAlready: boolean;
};
/**
 * The buyer's view: it adds the share bought, a markup override and a hidden flag, but leaves out
 * the type that PublicPackage has.
 */
export type PurchasedPackage = {
  id: string;
  timestamp?: number | null;
  name?: string | null;
  description?: string | null;
  currency?: string | null;
  dilutionEnabled?: boolean | null;
  maxPercentageSold?: number | null;
  percentageSold: number;
  tournaments: Array<PublicPackageTournament>;
  cashgameFund?: CashgameFund | null;
  user: BasicUser;
  percentageBought: number;
  /**
   * When null, the markup has to come from the tournaments or their bullets. Test for null, not
   * for truthiness, so that 0 isn't skipped.
   */
  markupOverride?: number | null;
  isStakingAlready: boolean;
  hiddenByUser: boolean;
};
/**
 * Both the markup and the limit can be set on a tournament, besides the limit on the package and
 * the markup on a bullet. Each is nullable, so a reader needs a fixed order of fallback.
 */
export type PublicPackageTournament = {
  id: string;
  name?: string | null;
  bannerUrl?: string | null;
  game?: string | null;
  location?: string | null;
  currency?: string | null;
  start?: string | null;
  end?: string | null;
  markup?: number | null;
  tournamentReference?: string | null;
  tournamentStopReference?: string | null;
  bullets: Array<PublicPackageBullet>;
  maxPercentageSold?: number | null;
};
/**
 * One buy-in of a tournament. The amount is in cents: 110,000 is 1,100 in the tournament's
 * currency.
 */
export type PublicPackageBullet = {
  buyinInCents?: number | null;
  day?: string | null;
  markup?: number | null;
};
/**
 * Buy-ins are in cents here too, but the currency isn't included. It has to be read from the
 * package around it.
 */
export type CashgameFund = {
  stake?: string | null;
  game?: string | null;
  location?: string | null;
  buyinInCents?: number | null;
};
export type PublicPackageInput = { id: string };
/**
 * Looks the owner up by handle, not by id, so it can't be used for someone whose handle is null.
 */
export type PublicPackagesOfUserInput = { handle: string; limit: number; offset: number };
export type SessionsOfPackageInput = { packageId: string; limit: number; offset: number };
export type PackageFeedInput = { packageId: string; limit: number; offset: number };
export type PurchasedPackageInput = { id: string };
export type PurchasedPackagesInput = { limit: number; offset: number };
/**
 * Can hide a package and bring it back. The answer is the changed package, with the result in
 * hiddenByUser.
 */
export type HidePurchasedPackageInput = { id: string; hide: boolean };
export type PackageRequestCount = { packageId: string; requestCount: number };
/**
 * Received requests show who sent them but not the package, because they are asked for one package
 * at a time.
 */
export type ReceivedPurchaseRequest = {
  id: string;
  percentage: number;
  sentAt: number;
  message?: string | null;
  status: string;
  markup?: number | null;
  sender: BasicUser;
};
/**
 * The other side of a ReceivedPurchaseRequest: the caller is the sender, so it shows the package
 * instead.
 */
export type SentPurchaseRequest = {
  id: string;
  percentage: number;
  sentAt: number;
  message?: string | null;
  status: string;
  markup?: number | null;
  package: PublicPackage;
};
/**
 * Shows the receiver, since the caller owns the package. The offer's own markup is nullable and
 * may differ from that of the tournaments.
 */
export type SentSaleOffer = {
  id: string;
  markup?: number | null;
  percentage: number;
  sentAt: number;
  message?: string | null;
  status: string;
  receiver: BasicUser;
};
/**
 * Names the package owner as well as the package, whose user field is also a BasicUser.
 */
export type ReceivedSaleOffer = {
  id: string;
  percentage: number;
  markup?: number | null;
  message?: string | null;
  sentAt: number;
  status: string;
  packageOwner: BasicUser;
  package: PublicPackage;
};
/**
 * Takes no limit or offset, unlike the other lists of requests and offers, so the answer is a
 * whole list.
 */
export type ReceivedPurchaseRequestsInput = { packageId: string };
export type SentPurchaseRequestsInput = { limit: number; offset: number };
export type SentPurchaseRequestsByPackageIdInput = { packageId: string; limit: number; offset: number };
export type ReceivedSaleOffersInput = { limit: number; offset: number };
export type ReceivedSaleOffersByPackageIdInput = { packageId: string; limit: number; offset: number };
export type SentSaleOffersByPackageIdInput = { packageId: string; limit: number; offset: number };
/**
 * The percentage is a fraction: the staking scene sends 0.05 for five percent. Sending 5 would ask
 * for five hundred percent.
 */
export type CreatePurchaseRequestInput = {
  packageId: string;
  percentage: number;
  markup?: number | null;
  message?: string | null;
};
export type DeletePurchaseRequestInput = { id: string };
/**
 * Status is an open string, so the compiler doesn't catch a misspelled one.
 */
export type ChangePurchaseRequestStatusInput = { id: string; status: string };
/**
 * Goes from the owner to a chosen receiver, whose id is therefore required. A purchase request
 * needs none because the package already leads to its owner.
 */
export type CreateSaleOfferInput = {
  packageId: string;
  receiverId: string;
  percentage: number;
  markup?: number | null;
  message?: string | null;
};
export type DeleteSaleOfferInput = { id: string };
export type ChangeSaleOfferStatusInput = { id: string; status: string };
/**
 * The owner's view, with all stakers. Approval is a separate step: the staking scene first
 * generates a report, then approves it by its id.
 */
export type PackageReport = {
  id: string;
  packageId: string;
  packageName?: string | null;
  timestamp: number;
  currency?: string | null;
  totalPackageBuyinInCents: number;
  stakers: Array<PackageReportStaker>;
  transactions: Array<PackageReportTransaction>;
  tournaments: Array<PackageReportTournament>;
  approved: boolean;
};
/**
 * The view of one buyer: a single staker in place of the list, and a seen flag that the owner's
 * report doesn't have.
 */
export type PurchasedPackageReport = {
  id: string;
  packageId: string;
  packageName?: string | null;
  timestamp: number;
  currency?: string | null;
  totalPackageBuyinInCents: number;
  staker: PackageReportStaker;
  transactions: Array<PackageReportTransaction>;
  tournaments: Array<PackageReportTournament>;
  approved: boolean;
  seen: boolean;
};
/**
 * The user is nullable because a staker can be a bare name, like Uncle Joe in the staking scene.
 * Use name when there is no user.
 */
export type PackageReportStaker = {
  user?: BasicUser | null;
  name?: string | null;
  markup?: number | null;
  percentageBought: number;
  /**
   * A time, not a yes or no: the staking scene stores the moment of payment. Null or absent means
   * no payment is recorded.
   */
  hasPaid?: number | null;
  beenPaid?: number | null;
};
/**
 * The amount is a change in cents. Markup and limit are required here, so a transaction can be
 * worked out without looking up its tournament.
 */
export type PackageReportTransaction = {
  name?: string | null;
  sessionId?: string | null;
  deltaInCents: number;
  markup: number;
  maxPercentageSold: number;
  type: string;
  timestamp?: number | null;
  packageTournamentId?: string | null;
  /**
   * An index starts at 0, so test for null. A test for truthiness would drop the first bullet.
   */
  bulletIndex?: number | null;
};
/**
 * A copy of the tournament's details inside the report, so the report can be read without fetching
 * the package.
 */
export type PackageReportTournament = {
  id: string;
  tournamentReference?: string | null;
  tournamentStopReference?: string | null;
  isMultiDay?: boolean | null;
  isBounty?: boolean | null;
  tableSize?: number | null;
  name?: string | null;
  bannerUrl?: string | null;
  game?: string | null;
  location?: string | null;
  markup?: number | null;
  currency?: string | null;
  start?: string | null;
  end?: string | null;
  maxPercentageSold?: number | null;
  bullets: Array<PackageReportBullet>;
};
/**
 * Has no markup, unlike PublicPackageBullet. In a report the markup is on the transactions and
 * tournaments.
 */
export type PackageReportBullet = { buyinInCents?: number | null; day?: string | null };
export type PackageReportInput = { id: string };
export type PackageReportsInput = { packageId: string; limit: number; offset: number };
export type PurchasedPackageReportsInput = { packageId: string; limit: number; offset: number };
/**
 * This id is that of the package, as the staking scene shows. The report gets its own id in the
 * answer.
 */
export type GeneratePackageReportInput = { id: string };
/**
 * Takes the id of the report, not of the package. Both are strings, so swapping them compiles.
 */
export type ApprovePackageReportInput = { reportId: string };
export type MarkPurchasedPackageReportAsSeenInput = { id: string };
/**
 * Dates come in several forms. Only the epoch numbers are required, so sort and compare by these
 * and use the strings for display.
 */
export type BasicTournamentStop = {
  id: string;
  reference: string;
  name: string;
  bannerUrl?: string | null;
  startDate?: string | null;
  startDateEpoch: number;
  startDateString?: string | null;
  endDate?: string | null;
  endDateEpoch: number;
  endDateString?: string | null;
  location?: string | null;
  webLink?: string | null;
  color?: string | null;
  comingSoon: boolean;
  nrOfTournaments: number;
  /**
   * Needed to turn the epochs into local days, since the reader may be in another time zone than
   * the venue.
   */
  timezoneIana: string;
  /**
   * Nullable, as is drivingHours: the calendar can be asked for without a coordinate, and a stop
   * can be without one.
   */
  distanceInKm?: number | null;
  drivingHours?: number | null;
  coordinate?: Coordinate | null;
};
/**
 * The full form with its playing days. It has no webLink field, so take that from the basic form
 * if it is needed.
 */
export type TournamentStop = {
  id: string;
  reference: string;
  name: string;
  bannerUrl?: string | null;
  startDate?: string | null;
  startDateEpoch: number;
  startDateString?: string | null;
  endDate?: string | null;
  endDateEpoch: number;
  endDateString?: string | null;
  location?: string | null;
  color?: string | null;
  nrOfTournaments: number;
  comingSoon: boolean;
  timezoneIana: string;
  distanceInKm?: number | null;
  drivingHours?: number | null;
  coordinate?: Coordinate | null;
  playingDays: Array<PlayingDay>;
};
export type Coordinate = { lat: number; lon: number };
/**
 * One day of a tournament, not the tournament itself. A tournament over several days has several
 * of these with the same tournamentReference and each its own reference.
 */
export type PlayingDay = {
  reference: string;
  tournamentId: string;
  tournamentReference: string;
  tournamentStopReference: string;
  title?: string | null;
  stopName?: string | null;
  bannerUrl?: string | null;
  coordinate?: Coordinate | null;
  descriptionLines: Array<string>;
  day?: string | null;
  tableSize?: number | null;
  game?: string | null;
  buyin?: number | null;
  startStack?: number | null;
  maxReEntries?: number | null;
  levelDurationInMinutes?: number | null;
  nrOfDays?: number | null;
  currency?: string | null;
  startDate?: string | null;
  startDateEpoch: number;
  /**
   * Always present, while hourString is nullable, so a day can be listed before its starting hour
   * is known.
   */
  dateString: string;
  hourString?: string | null;
  name: string;
  registerable: boolean;
  webLink?: string | null;
  location?: string | null;
  isMultiday: boolean;
  isBounty: boolean;
  timezoneIana: string;
  /**
   * When set, the id to ask tableDraw for. The chip counts have a separate id, and either can be
   * there without the other.
   */
  tableDrawId?: string | null;
  chipCountTableId?: string | null;
};
/**
 * Three required lists, so a calendar without a match is three empty arrays and not null.
 */
export type TournamentCalendar = {
  current: Array<BasicTournamentStop>;
  upcoming: Array<BasicTournamentStop>;
  past: Array<BasicTournamentStop>;
};
/**
 * Days are already grouped, so a client only has to loop over them. The grouping key is
 * dateString.
 */
export type TournamentSchedule = { days: Array<TournamentScheduleDay> };
export type TournamentScheduleDay = { dateString: string; playingDays: Array<PlayingDay> };
/**
 * Stops and single days are kept apart, so a day can be a favourite while its stop isn't.
 */
export type UserCalendarFavorites = {
  favoritedTournamentStopReferences: Array<string>;
  favoritedPlayingDayReferences: Array<string>;
};
/**
 * Has the same shape as TournamentSchedule, but covers the caller's own choice of days across
 * tournaments.
 */
export type UserSchedule = { days: Array<UserScheduleDay> };
export type UserScheduleDay = { dateString: string; playingDays: Array<PlayingDay> };
/**
 * The answer to each change of the schedule. It has both the favourites and the days, so no second
 * request is needed to refresh them.
 */
export type UserScheduleUpdate = { favorites: UserCalendarFavorites; days: Array<UserScheduleDay> };
export type CalendarSortMethod = 'Date' | 'Distance';
/**
 * The type allows sorting by Distance without a coordinate, so a resolver has to handle that
 * combination. The query is required but can be empty.
 */
export type TournamentCalendarInput = {
  query: string;
  includeHidden?: boolean | null;
  coordinate?: CoordinateInput | null;
  sortMethod?: CalendarSortMethod | null;
};
export type CoordinateInput = { lat: number; lon: number };
/**
 * Either the reference or the id can be given. With neither there is nothing to look up, and
 * tournamentStop may return null.
 */
export type TournamentStopInput = { reference?: string | null; id?: string | null };
export type TournamentStopListInput = { limit: number; offset: number };
/**
 * The lower bound on time is required, so the caller decides whether past stops are included.
 */
export type TournamentStopsOfUserInput = { handle: string; limit: number; offset: number; minEpoch: number };
export type FeaturedTournamentStopsInput = { limit: number };
export type TournamentScheduleInput = { tournamentReference: string };
/**
 * Both ends of the period are required, so there is no open-ended schedule.
 */
export type UserScheduleInput = { fromEpoch: number; toEpoch: number };
export type AddTournamentStopToScheduleInput = { tournamentStopReference: string };
export type RemoveTournamentStopFromScheduleInput = { tournamentStopReference: string };
/**
 * Needs the tournament as well as the day, whereas a whole stop is added by its own reference
 * alone.
 */
export type AddPlayingDayToScheduleInput = { playingDayReference: string; tournamentReference: string };
export type RemovePlayingDayFromScheduleInput = { playingDayReference: string; tournamentReference: string };
/**
 * The full table draw with players. The blinds and counts are nullable, so a draw can exist before
 * play has produced figures.
 */
export type TableDraw = {
  id: string;
  smallBlind?: number | null;
  bigBlind?: number | null;
  bigBlindAnte?: number | null;
  playersLeft?: number | null;
  avgStack?: number | null;
  totalEntries?: number | null;
  startEpoch?: number | null;
  players: Array<TableDrawPlayer>;
  tournamentStop: BasicTournamentStop;
  playingDay: PlayingDay;
};
/**
 * The table is a string but the seat is a number. Sorting tables as text puts 10 before 2.
 */
export type TableDrawPlayer = {
  name: string;
  chips?: number | null;
  tableNumber?: string | null;
  seatNumber?: number | null;
  rank?: number | null;
  countryCode?: string | null;
};
/**
 * The head of a TableDraw without players and figures, for lists in which sending all players
 * would be wasteful.
 */
export type TableDrawMetadata = { id: string; tournamentStop: BasicTournamentStop; playingDay: PlayingDay };
/**
 * Like a TableDraw, but without playersLeft, avgStack, totalEntries and startEpoch.
 */
export type ChipCountTable = {
  id: string;
  smallBlind?: number | null;
  bigBlind?: number | null;
  bigBlindAnte?: number | null;
  players: Array<ChipCountPlayer>;
  tournamentStop: BasicTournamentStop;
  playingDay: PlayingDay;
};
/**
 * Has a payout where TableDrawPlayer has table and seat. Players are known by name only, with no
 * user id to link them to an account.
 */
export type ChipCountPlayer = {
  name: string;
  chips?: number | null;
  rank?: number | null;
  payout?: number | null;
  countryCode?: string | null;
};
/**
 * Has the same fields as TableDrawMetadata. The id leads to a different query, so keep track of
 * which kind it came from.
 */
export type ChipCountTableMetadata = {
  id: string;
  tournamentStop: BasicTournamentStop;
  playingDay: PlayingDay;
};
/**
 * The id is called tableDrawId here but plain id in ChipCountTableInput, so the two inputs can't
 * share code unchanged.
 */
export type TableDrawInput = { tableDrawId: string };
export type TableDrawsOfUserInput = { handle: string; limit: number; offset: number; minEpoch: number };
export type ChipCountTableInput = { id: string };
export type ChipCountTablesOfUserInput = { handle: string; limit: number; offset: number; minEpoch: number };
/**
 * The contract between the schema and the server: one method for each operation. Context is a type
 * parameter, so the server can supply its own. An object typed as Resolvers must have all methods,
 * and a new operation fails to compile until it is implemented. Except for the three updates at
 * the end, a method may return its result directly or as a promise, so callers should await it.
 */
export interface Resolvers<Context> {
  profile(args: {}, context: Context): Profile | Promise<Profile>;
  currencyRates(args: {}, context: Context): CurrencyRates | Promise<CurrencyRates>;
  /**
   * Null is part of the result, so an unknown session can be answered without throwing.
   */
  identifyUserBySessionId(
    args: { input: GetUserBySessionIdInput },
    context: Context,
  ): IdentifiedUser | null | Promise<IdentifiedUser | null>;
  hand(args: { input: PublicHandInput }, context: Context): PublicHand | null | Promise<PublicHand | null>;
  feed(args: { input: FeedInput }, context: Context): Array<FeedItem> | Promise<Array<FeedItem>>;
  publicFeed(args: { input: FeedInput }, context: Context): Array<FeedItem> | Promise<Array<FeedItem>>;
  mentionsFeed(
    args: { input: MentionsFeedInput },
    context: Context,
  ): Array<FeedItem> | Promise<Array<FeedItem>>;
  /**
   * Null covers a post that can't be found. Lists such as feed have no null and use an empty
   * array.
   */
  post(args: { input: GetPostInput }, context: Context): Post | null | Promise<Post | null>;
  postAnalytics(
    args: { input: PostAnalyticsInput },
    context: Context,
  ): PostAnalytics | Promise<PostAnalytics>;
  postViewers(
    args: { input: PostViewersInput },
    context: Context,
  ): Array<UserSearchResult> | Promise<Array<UserSearchResult>>;
  session(
    args: { input: PublicSessionInputType },
    context: Context,
  ): PublicSession | null | Promise<PublicSession | null>;
  /**
   * Returns full sessions with all their events, whereas feeds carry the single-event form.
   */
  recentSessions(
    args: { input: RecentSessionsInputType },
    context: Context,
  ): Array<PublicSession> | Promise<Array<PublicSession>>;
  sessionFollowerWhitelist(
    args: { input: SessionFollowerWhitelistInputType },
    context: Context,
  ): Array<UserSearchResult> | Promise<Array<UserSearchResult>>;
  /**
   * Never null by its type, so a session without comments and likes is answered with two empty
   * lists.
   */
  sessionSocialInfo(
    args: { input: SessionSocialInfoInput },
    context: Context,
  ): SessionSocialInfo | Promise<SessionSocialInfo>;
  sessionCommentsInfo(
    args: { input: SessionCommentsInfoInput },
    context: Context,
  ): SessionCommentsInfo | Promise<SessionCommentsInfo>;
  sessionLikesInfo(
    args: { input: SessionLikesInfoInput },
    context: Context,
  ): SessionLikesInfo | Promise<SessionLikesInfo>;
  postCommentsInfo(
    args: { input: PostCommentsInfoInput },
    context: Context,
  ): PostCommentsInfo | Promise<PostCommentsInfo>;
  postLikesInfo(
    args: { input: PostLikesInfoInput },
    context: Context,
  ): PostLikesInfo | Promise<PostLikesInfo>;
  /**
   * The result depends on the caller through the follow flags, so the resolver needs the context
   * as well as the input.
   */
  user(args: { input: GetUserInput }, context: Context): User | null | Promise<User | null>;
  profileFeed(
    args: { input: ProfileFeedInput },
    context: Context,
  ): Array<FeedItem> | Promise<Array<FeedItem>>;
  searchUsers(
    args: { input: UserSearchInput },
    context: Context,
  ): Array<UserSearchResult> | Promise<Array<UserSearchResult>>;
  searchFollowers(
    args: { input: FollowerSearchInput },
    context: Context,
  ): Array<UserSearchResult> | Promise<Array<UserSearchResult>>;
  searchFollowing(
    args: { input: FollowingSearchInput },
    context: Context,
  ): Array<UserSearchResult> | Promise<Array<UserSearchResult>>;
  searchContacts(
    args: { input: ContactSearchInput },
    context: Context,
  ): Array<UserSearchResult> | Promise<Array<UserSearchResult>>;
  featuredAccounts(
    args: { input: FeaturedAccountsInput },
    context: Context,
  ): Array<User> | Promise<Array<User>>;
  followingNotificationPreferences(
    args: { input: GetFollowingNotificationPreferencesInput },
    context: Context,
  ): FollowingNotificationPreferences | Promise<FollowingNotificationPreferences>;
  stories(args: { input: StoriesInput }, context: Context): Array<Story> | Promise<Array<Story>>;
  inbox(args: { input: InboxInput }, context: Context): Inbox | Promise<Inbox>;
  chats(args: { input: ChatsInput }, context: Context): Array<BasicChat> | Promise<Array<BasicChat>>;
  chat(args: { input: ChatInput }, context: Context): Chat | null | Promise<Chat | null>;
  messages(args: { input: MessagesInput }, context: Context): Array<Message> | Promise<Array<Message>>;
  publicPackage(
    args: { input: PublicPackageInput },
    context: Context,
  ): PublicPackage | null | Promise<PublicPackage | null>;
  publicPackagesOfUser(
    args: { input: PublicPackagesOfUserInput },
    context: Context,
  ): Array<PublicPackage> | Promise<Array<PublicPackage>>;
  publicSessionsOfPackage(
    args: { input: SessionsOfPackageInput },
    context: Context,
  ): Array<PublicSession> | Promise<Array<PublicSession>>;
  packageFeed(
    args: { input: PackageFeedInput },
    context: Context,
  ): Array<FeedItem> | Promise<Array<FeedItem>>;
  purchasedPackage(
    args: { input: PurchasedPackageInput },
    context: Context,
  ): PurchasedPackage | null | Promise<PurchasedPackage | null>;
  purchasedPackages(
    args: { input: PurchasedPackagesInput },
    context: Context,
  ): Array<PurchasedPackage> | Promise<Array<PurchasedPackage>>;
  /**
   * Takes no input, so the caller has to come from the context. Each entry pairs a package with a
   * count.
   */
  packageIdsWithPurchaseRequests(
    args: {},
    context: Context,
  ): Array<PackageRequestCount> | Promise<Array<PackageRequestCount>>;
  receivedPurchaseRequests(
    args: { input: ReceivedPurchaseRequestsInput },
    context: Context,
  ): Array<ReceivedPurchaseRequest> | Promise<Array<ReceivedPurchaseRequest>>;
  sentPurchaseRequests(
    args: { input: SentPurchaseRequestsInput },
    context: Context,
  ): Array<SentPurchaseRequest> | Promise<Array<SentPurchaseRequest>>;
  sentPurchaseRequestsByPackageId(
    args: { input: SentPurchaseRequestsByPackageIdInput },
    context: Context,
  ): Array<SentPurchaseRequest> | Promise<Array<SentPurchaseRequest>>;
  receivedSaleOffers(
    args: { input: ReceivedSaleOffersInput },
    context: Context,
  ): Array<ReceivedSaleOffer> | Promise<Array<ReceivedSaleOffer>>;
  receivedSaleOffersByPackageId(
    args: { input: ReceivedSaleOffersByPackageIdInput },
    context: Context,
  ): Array<ReceivedSaleOffer> | Promise<Array<ReceivedSaleOffer>>;
  sentSaleOffersByPackageId(
    args: { input: SentSaleOffersByPackageIdInput },
    context: Context,
  ): Array<SentSaleOffer> | Promise<Array<SentSaleOffer>>;
  packageReport(
    args: { input: PackageReportInput },
    context: Context,
  ): PackageReport | null | Promise<PackageReport | null>;
  packageReports(
    args: { input: PackageReportsInput },
    context: Context,
  ): Array<PackageReport> | Promise<Array<PackageReport>>;
  purchasedPackageReports(
    args: { input: PurchasedPackageReportsInput },
    context: Context,
  ): Array<PurchasedPackageReport> | Promise<Array<PurchasedPackageReport>>;
  /**
   * The result is never null. A query without matches gives three empty lists.
   */
  tournamentCalendar(
    args: { input: TournamentCalendarInput },
    context: Context,
  ): TournamentCalendar | Promise<TournamentCalendar>;
  tournamentStop(
    args: { input: TournamentStopInput },
    context: Context,
  ): TournamentStop | null | Promise<TournamentStop | null>;
  tournamentStopList(
    args: { input: TournamentStopListInput },
    context: Context,
  ): Array<TournamentStop> | Promise<Array<TournamentStop>>;
  tournamentStopsOfUser(
    args: { input: TournamentStopsOfUserInput },
    context: Context,
  ): Array<BasicTournamentStop> | Promise<Array<BasicTournamentStop>>;
  featuredTournamentStops(
    args: { input: FeaturedTournamentStopsInput },
    context: Context,
  ): Array<BasicTournamentStop> | Promise<Array<BasicTournamentStop>>;
  tournamentSchedule(
    args: { input: TournamentScheduleInput },
    context: Context,
  ): TournamentSchedule | Promise<TournamentSchedule>;
  /**
   * Its empty args object shows that favourites can be asked for only for the caller, not for
   * another user.
   */
  userCalendarFavorites(args: {}, context: Context): UserCalendarFavorites | Promise<UserCalendarFavorites>;
  userSchedule(args: { input: UserScheduleInput }, context: Context): UserSchedule | Promise<UserSchedule>;
  tableDraw(args: { input: TableDrawInput }, context: Context): TableDraw | null | Promise<TableDraw | null>;
  tableDrawMetadatasOfUser(
    args: { input: TableDrawsOfUserInput },
    context: Context,
  ): Array<TableDrawMetadata> | Promise<Array<TableDrawMetadata>>;
  chipCountTable(
    args: { input: ChipCountTableInput },
    context: Context,
  ): ChipCountTable | null | Promise<ChipCountTable | null>;
  chipCountTableMetadatasOfUser(
    args: { input: ChipCountTablesOfUserInput },
    context: Context,
  ): Array<ChipCountTableMetadata> | Promise<Array<ChipCountTableMetadata>>;
  /**
   * Both the input and its content can be absent, so check args.input before reading the time
   * zone.
   */
  heartbeat(args: { input?: HeartBeatInputType | null }, context: Context): boolean | Promise<boolean>;
  updateDeviceTokens(args: { input: UpdateDeviceTokensInput }, context: Context): boolean | Promise<boolean>;
  updatePrivateRelay(args: { input: UpdatePrivateRelayInput }, context: Context): boolean | Promise<boolean>;
  updateProfile(args: { input: UpdateProfileInput }, context: Context): Profile | Promise<Profile>;
  reportFeedback(args: { input: ReportFeedbackInput }, context: Context): boolean | Promise<boolean>;
  triggerCoach(args: { input: TriggerCoachInput }, context: Context): boolean | Promise<boolean>;
  /**
   * Does both directions in one call: it takes the client's changes and returns the records and
   * the new sync time.
   */
  sync(args: { input: SyncInput }, context: Context): SyncResult | Promise<SyncResult>;
  createHandShareLink(args: { input: CreateHandShareLinkInput }, context: Context): string | Promise<string>;
  analyzeHand(args: { input: HandAnalysisInput }, context: Context): HandAnalysis | Promise<HandAnalysis>;
  /**
   * Returns an address for the upload, not the upload itself. The file is sent in a separate step.
   */
  getSignedUploadUrl(args: { input: SignedUrlInput }, context: Context): SignedUrl | Promise<SignedUrl>;
  createPost(args: { input: PostInputType }, context: Context): Post | Promise<Post>;
  editPost(args: { input: EditPostInput }, context: Context): Post | Promise<Post>;
  deletePost(args: { input: DeletePostInput }, context: Context): boolean | Promise<boolean>;
  hidePostFromDiscover(args: { input: HidePostInput }, context: Context): boolean | Promise<boolean>;
  hideSessionUpdateFromDiscover(
    args: { input: HideSessionUpdateInput },
    context: Context,
  ): boolean | Promise<boolean>;
  reportImpressions(args: { input: ReportImpressionsInput }, context: Context): boolean | Promise<boolean>;
  /**
   * Returns the whole session, so the client can replace its copy and see the new isWatching.
   */
  setWatchSession(
    args: { input: SetWatchSessionInput },
    context: Context,
  ): PublicSession | Promise<PublicSession>;
  validateWatchedSessions(
    args: { input: ValidateWatchedSessionsInput },
    context: Context,
  ): Array<string> | Promise<Array<string>>;
  /**
   * Returns the whole session and not the comment, so the new comment has to be found among the
   * events by its target.
   */
  addComment(args: { input: AddCommentInput }, context: Context): PublicSession | Promise<PublicSession>;
  deleteComment(
    args: { input: DeleteCommentInput },
    context: Context,
  ): PublicSession | Promise<PublicSession>;
  /**
   * Returns the post, whose nrOfComments can be taken over. The comments themselves need another
   * query.
   */
  addPostComment(args: { input: AddPostCommentInput }, context: Context): Post | Promise<Post>;
  deletePostComment(args: { input: DeletePostCommentInput }, context: Context): Post | Promise<Post>;
  /**
   * Returns only a boolean, unlike adding a comment, so a client has to update its own list of
   * likes.
   */
  addLikeV2(args: { input: AddLikeInput }, context: Context): boolean | Promise<boolean>;
  deleteLikeV2(args: { input: DeleteLikeInput }, context: Context): boolean | Promise<boolean>;
  addPostLike(args: { input: AddPostLikeInput }, context: Context): boolean | Promise<boolean>;
  deletePostLike(args: { input: DeletePostLikeInput }, context: Context): boolean | Promise<boolean>;
  followUser(args: { input: FollowUserInput }, context: Context): boolean | Promise<boolean>;
  unfollowUser(args: { input: UnfollowUserInput }, context: Context): boolean | Promise<boolean>;
  setFollowingNotificationPreferences(
    args: { input: SetFollowingNotificationPreferencesInput },
    context: Context,
  ): boolean | Promise<boolean>;
  markAsRead(args: { input: MarkAsReadInput }, context: Context): boolean | Promise<boolean>;
  /**
   * Touches the caller's whole inbox, as there is no input to limit it.
   */
  markAllAsRead(args: {}, context: Context): boolean | Promise<boolean>;
  createChat(args: { input: CreateChatInput }, context: Context): Chat | Promise<Chat>;
  sendMessage(args: { input: SendMessageInput }, context: Context): Message | Promise<Message>;
  editMessage(args: { input: EditMessageInput }, context: Context): Message | Promise<Message>;
  addMessageLike(args: { input: AddMessageLikeInput }, context: Context): boolean | Promise<boolean>;
  deleteMessageLike(args: { input: DeleteMessageLikeInput }, context: Context): boolean | Promise<boolean>;
  /**
   * Returns the basic form without participants, while setChatTitle and editChatMembers return the
   * full Chat.
   */
  archiveChat(args: { input: ArchiveChatInput }, context: Context): BasicChat | Promise<BasicChat>;
  muteChat(args: { input: MuteChatInput }, context: Context): BasicChat | Promise<BasicChat>;
  leaveChat(args: { input: LeaveChatInput }, context: Context): boolean | Promise<boolean>;
  clearChat(args: { input: ClearChatInput }, context: Context): boolean | Promise<boolean>;
  markChatRead(args: { input: MarkChatReadInput }, context: Context): boolean | Promise<boolean>;
  setChatTitle(args: { input: SetChatTitleInput }, context: Context): Chat | Promise<Chat>;
  editChatMembers(args: { input: EditChatMembersInput }, context: Context): Chat | Promise<Chat>;
  typing(args: { input: TypingInput }, context: Context): boolean | Promise<boolean>;
  hidePurchasedPackage(
    args: { input: HidePurchasedPackageInput },
    context: Context,
  ): PurchasedPackage | Promise<PurchasedPackage>;
  /**
   * Returns the sender's view, with the package included, so the request can be listed at once.
   */
  createPurchaseRequest(
    args: { input: CreatePurchaseRequestInput },
    context: Context,
  ): SentPurchaseRequest | Promise<SentPurchaseRequest>;
  deletePurchaseRequest(
    args: { input: DeletePurchaseRequestInput },
    context: Context,
  ): boolean | Promise<boolean>;
  /**
   * Returns a boolean, so a client has to fetch the request or package again to see what changed.
   */
  changePurchaseRequestStatus(
    args: { input: ChangePurchaseRequestStatusInput },
    context: Context,
  ): boolean | Promise<boolean>;
  createSaleOffer(
    args: { input: CreateSaleOfferInput },
    context: Context,
  ): SentSaleOffer | Promise<SentSaleOffer>;
  deleteSaleOffer(args: { input: DeleteSaleOfferInput }, context: Context): boolean | Promise<boolean>;
  changeSaleOfferStatus(
    args: { input: ChangeSaleOfferStatusInput },
    context: Context,
  ): boolean | Promise<boolean>;
  /**
   * Returns the report with the id that approvePackageReport needs, as the staking scene does in
   * two steps.
   */
  generatePackageReport(
    args: { input: GeneratePackageReportInput },
    context: Context,
  ): PackageReport | Promise<PackageReport>;
  approvePackageReport(
    args: { input: ApprovePackageReportInput },
    context: Context,
  ): boolean | Promise<boolean>;
  markPurchasedPackageReportAsSeen(
    args: { input: MarkPurchasedPackageReportAsSeenInput },
    context: Context,
  ): PurchasedPackageReport | Promise<PurchasedPackageReport>;
  /**
   * This and the three methods below return the same update type, so a client can apply the result
   * of each change in the same way.
   */
  addTournamentStopToSchedule(
    args: { input: AddTournamentStopToScheduleInput },
    context: Context,
  ): UserScheduleUpdate | Promise<UserScheduleUpdate>;
  removeTournamentStopFromSchedule(
    args: { input: RemoveTournamentStopFromScheduleInput },
    context: Context,
  ): UserScheduleUpdate | Promise<UserScheduleUpdate>;
  addPlayingDayToSchedule(
    args: { input: AddPlayingDayToScheduleInput },
    context: Context,
  ): UserScheduleUpdate | Promise<UserScheduleUpdate>;
  removePlayingDayFromSchedule(
    args: { input: RemovePlayingDayFromScheduleInput },
    context: Context,
  ): UserScheduleUpdate | Promise<UserScheduleUpdate>;
  /**
   * The updates are streams, not single results: the method returns an AsyncIterable directly,
   * without a promise. Each value is wrapped in an object whose key is the name of the operation.
   */
  chatUpdate(args: {}, context: Context): AsyncIterable<{ chatUpdate: ChatUpdate }>;
  /**
   * Limited to the chats in the input, whereas chatUpdate takes no input and so has to find the
   * caller's chats by itself.
   */
  readUpdate(args: { input: ReadUpdateInput }, context: Context): AsyncIterable<{ readUpdate: ReadUpdate }>;
  /**
   * Typing and reading are separate streams with the same kind of input, so a client can follow
   * one without the other.
   */
  typingUpdate(
    args: { input: TypingUpdateInput },
    context: Context,
  ): AsyncIterable<{ typingUpdate: TypingUpdate }>;
}
