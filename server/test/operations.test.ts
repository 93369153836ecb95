import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { type DocumentNode, Kind, print } from 'graphql';
import * as api from '../../src/api/operations.ts';
import { ANN, BOB, CLEO, COACH } from '../scenes/players.ts';
import { startServer } from '../server.ts';

const server = await startServer({ scene: 'fullHouse' });
after(() => server.close());

async function signIn(name: string) {
  const credentials = { email: `${name}@example.org`, password: 'secret' };
  const answer = await fetch(`${server.url}/identity/log-in`, {
    method: 'POST',
    body: JSON.stringify(credentials),
  });
  const { idToken } = await answer.json();
  return async (document: DocumentNode, variables: object) => {
    const body = JSON.stringify({ query: print(document), variables });
    const headers = { authorization: idToken, deviceid: name };
    const answer = await fetch(`${server.url}/graphql`, { method: 'POST', body, headers });
    // The first sync of many years is 21 MB without.
    assert.equal(answer.headers.get('content-encoding'), 'gzip');
    return answer.json();
  };
}

const page = { offset: 0, limit: 9 };
const find = (kind: string, owner: string, name: string) =>
  String(
    server.sql
      .get`SELECT id FROM records WHERE kind = ${kind} AND user_id = ${owner} AND data LIKE ${`%${name}%`}`!
      .id,
  );
const idOf = (row: Record<string, unknown> | undefined) => String(row!.id);

type Inputs = Record<string, object | (() => object) | undefined>;

test('a newcomer to the richest scene finds every operation answered', async () => {
  const { sql } = server;
  const sessionId = find('sessions', BOB, 'Harbour Main Event');
  const targetId = idOf(sql.get`SELECT id FROM session_updates WHERE session_id = ${sessionId}`);
  const postId = idOf(sql.get`SELECT id FROM posts WHERE author_id = ${BOB}`);
  const commentId = idOf(sql.get`SELECT id FROM comments WHERE root_id = ${postId} AND user_id = ${ANN}`);
  const own = find('packages', ANN, 'High Roller');
  const bought = find('packages', BOB, 'Winter Harbour');
  const offered = find('packages', CLEO, 'Omaha Open');
  const reportId = idOf(sql.get`SELECT id FROM package_reports`);
  const chatId = idOf(sql.get`SELECT id FROM chats WHERE is_group`);
  const pair = idOf(sql.get`SELECT id FROM chats WHERE NOT is_group`);
  const messageId = idOf(sql.get`SELECT id FROM messages WHERE sender_id = ${ANN}`);
  const requestId = idOf(sql.get`SELECT id FROM purchase_requests`);
  const offerId = idOf(sql.get`SELECT id FROM sale_offers`);
  const handId = idOf(sql.get`SELECT id FROM records WHERE kind = 'hands'`);
  const update = { sessionId, targetId };
  const pictures = { imgUris: [], imgAspectRatios: [] };
  const festival = { tournamentStopReference: 'dune-classic' };
  const day = { playingDayReference: 'dune-classic-1-1', tournamentReference: 'dune-classic-1' };

  const ofPackage = { packageId: own };
  const packageMeta = {
    receivedPurchaseRequestsInput: ofPackage,
    sentSaleOffersByPackageIdInput: { ...ofPackage, ...page },
  };

  // In this order, because some change what others answer.
  const ann: Inputs = {
    GetProfile: undefined,
    CurrencyRates: undefined,
    HeartBeat: { timezoneIana: 'Europe/Brussels' },
    UpdateDeviceTokens: { token: 'phone' },
    UpdatePrivateRelay: { oldRelayEmail: 'ann@example.org', newRelayEmail: 'ann2@example.org' },
    UpdateProfile: { bio: 'New' },
    ReportFeedback: { enjoyStackory: true, feedback: '' },
    TriggerCoach: { botId: COACH },
    Sync: { lastSyncedAt: 0, newLastSyncedAt: 1, sessions: [], hands: [], players: [], packages: [] },
    Hand: { id: handId },
    CreateHandShareLink: { id: handId, showPlayerNames: true },
    AnalyzeHand: { handText: 'Flop ($12): Kd7h2h\nBTN bet $9' },
    GetSignedUploadUrl: { photoId: 'post-00000000-0000-4000-8000-000000000000.mp4' },
    Feed: page,
    PublicFeed: page,
    MentionsFeed: page,
    Post: { postId },
    CreatePost: { text: 'Hello', ...pictures },
    ReportImpressions: {
      postImpressions: [{ postId, epoch: 1 }],
      sessionUpdateImpressions: [{ ...update, epoch: 2 }],
    },
    PublicSession: { id: sessionId },
    RecentSessions: page,
    SessionFollowerWhitelist: { id: sessionId },
    SetWatchSession: { sessionId, watch: true },
    ValidateWatchedSessions: { sessionIds: [sessionId] },
    SessionSocialInfo: { sessionId },
    SessionCommentsInfo: update,
    SessionLikesInfo: update,
    PostCommentsInfo: { postId },
    PostLikesInfo: { postId, targetId: postId },
    AddComment: { ...update, text: 'Go on' },
    AddPostComment: { postId, commentId, text: 'And you' },
    DeletePostComment: { postId, commentId },
    AddLikeV2: { ...update, type: 'fire' },
    DeleteLikeV2: { ...update, type: 'fire' },
    AddPostLike: { postId, targetId: postId, type: 'fire' },
    DeletePostLike: { postId, targetId: postId, type: 'fire' },
    PublicProfile: { handle: 'bob' },
    ProfileFeed: { handle: 'bob', ...page },
    PublicSearch: { query: 'c' },
    FollowerSearch: { id: BOB, query: '', ...page },
    FollowingSearch: { id: ANN, query: '', ...page },
    ContactsSearch: { query: '', ...page },
    FeaturedAccounts: { limit: 3 },
    FollowUser: { id: BOB },
    FollowingNotificationPreferences: { userId: BOB },
    SetFollowingNotificationPreferences: {
      userId: BOB,
      allowCashNotifs: true,
      allowNewPostNotifs: true,
      allowNewSessionNotifs: true,
      allowSessionUpdateNotifs: true,
    },
    UnfollowUser: { id: CLEO },
    Stories: { limit: 100, includeSuggested: true },
    Inbox: { limit: 32, offset: 0 },
    MarkAsRead: { id: 'any' },
    MarkAllAsRead: undefined,
    Chats: page,
    Chat: { id: chatId },
    Messages: { chatId: pair, limit: 30 },
    CreateChat: { userIds: [CLEO] },
    SendMessage: { chatId: pair, text: '', handId, replyToMessageId: messageId },
    EditMessage: { messageId, text: 'Changed' },
    AddMessageLike: { messageId, type: '👍' },
    DeleteMessageLike: { messageId, type: '👍' },
    ArchiveChat: { chatId, archived: true },
    MuteChat: { chatId, muted: true },
    MarkChatRead: { chatId, lastMessageAt: Date.now() },
    Typing: { chatId },
    ClearChat: { chatId },
    LeaveChat: { chatId },
    PublicPackage: { id: offered },
    PublicPackagesOfUser: { handle: 'bob', ...page },
    PublicSessionsOfPackage: { packageId: bought, ...page },
    PackageFeed: { packageId: bought, ...page },
    PurchasedPackage: { id: bought },
    PurchasedPackages: page,
    HidePurchasedPackage: { id: bought, hide: true },
    PurchasedPackageReports: { packageId: bought, ...page },
    MarkPurchasedPackageReportAsSeen: { id: reportId },
    ReceivedPurchaseRequests: { packageId: own },
    SentPurchaseRequests: page,
    SentPurchaseRequestsByPackageId: { packageId: offered, ...page },
    ReceivedSaleOffersByPackageId: { packageId: offered, ...page },
    ChangePurchaseRequestStatus: { id: requestId, status: 'ACCEPTED' },
    CreatePurchaseRequest: { packageId: offered, percentage: 0.1, message: '' },
    ChangeSaleOfferStatus: { id: offerId, status: 'ACCEPTED' },
    CreateSaleOffer: { packageId: own, receiverId: BOB, percentage: 0.1 },
    PackageReports: { packageId: own, ...page },
    GeneratePackageReport: { id: own },
    TournamentCalendar: { query: 'har', sortMethod: 'Distance', coordinate: { lat: 51, lon: 3.7 } },
    TournamentStop: { reference: 'harbour-series' },
    TournamentStopList: page,
    TournamentStopsOfUser: { handle: 'harbour', minEpoch: 0, ...page },
    FeaturedTournamentStops: { limit: 3 },
    TournamentSchedule: { tournamentReference: 'harbour-series-2' },
    UserCalendarFavorites: undefined,
    UserSchedule: { fromEpoch: Date.now() - 1e9, toEpoch: Date.now() + 1e9 },
    AddTournamentStopToSchedule: festival,
    RemoveTournamentStopFromSchedule: festival,
    AddPlayingDayToSchedule: day,
    RemovePlayingDayFromSchedule: day,
    TableDraw: { tableDrawId: 'harbour-main-2' },
    TableDrawMetadatasOfUser: { handle: 'harbour', minEpoch: 0, ...page },
    ChipCountTable: { id: 'harbour-main-1b' },
    ChipCountTableMetadatasOfUser: { handle: 'harbour', minEpoch: 0, ...page },
    DeleteComment: () => ({
      sessionId,
      commentId: idOf(sql.get`SELECT id FROM comments WHERE root_id = ${sessionId}`),
    }),
    DeletePurchaseRequest: () => ({
      id: idOf(sql.get`SELECT id FROM purchase_requests WHERE user_id = ${ANN}`),
    }),
    DeleteSaleOffer: () => ({ id: idOf(sql.get`SELECT id FROM sale_offers WHERE user_id = ${BOB}`) }),
  };
  const bob: Inputs = {
    EditPost: { id: postId, text: 'Changed', ...pictures },
    PackageReport: { id: reportId },
    ApprovePackageReport: { reportId },
  };
  const cleo: Inputs = {
    SetChatTitle: { chatId, title: 'Friday game' },
    EditChatMembers: { chatId, userIds: [BOB, ANN] },
  };
  /** The administrator may do more with other people's things. */
  const ivy: Inputs = {
    IdentifyUserBySessionId: { sessionId },
    PostAnalytics: update,
    PostViewers: { ...update, ...page },
    HidePostFromDiscover: { postId },
    HideSessionUpdateFromDiscover: update,
    DeletePost: { postId },
  };
  /** These take several inputs. */
  const variables: Record<string, object> = {
    HomeTab: { purchasedPackagesInput: page, sentPurchaseRequestsInput: page, receivedSaleOffersInput: page },
    StakingPackageMeta: packageMeta,
    SellerPackageScreen: packageMeta,
  };

  const documents = new Map(
    Object.values(api).flatMap((value) => {
      const definition =
        typeof value === 'object' && 'definitions' in value ? value.definitions[0] : undefined;
      const isRequest =
        definition?.kind === Kind.OPERATION_DEFINITION && definition.operation !== 'subscription';
      return isRequest ? [[definition.name!.value, value as DocumentNode] as const] : [];
    }),
  );
  for (const [player, inputs] of Object.entries({ ann, bob, cleo, ivy })) {
    const ask = await signIn(player);
    for (const [name, input] of Object.entries({ ...inputs, ...(inputs === ann && variables) })) {
      const given = typeof input === 'function' ? input() : input;
      const { data, errors } = await ask(documents.get(name)!, name in variables ? given! : { input: given });
      assert.equal(errors, undefined, `${name}: ${JSON.stringify(errors)}`);
      for (const [field, answer] of Object.entries(data))
        assert.ok(answer, `${name} answers nothing for ${field}`);
      documents.delete(name);
    }
  }
  assert.deepEqual([...documents.keys()], []);
});
