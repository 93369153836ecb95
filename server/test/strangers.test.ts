import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { aHand } from '../../src/domain/hand/aHand.ts';
import { anExpense, aSession } from '../../src/domain/session/aSession.ts';
import {
  createPackageFromQuickFormInput,
  createStaker,
  type StakingPackage,
} from '../../src/domain/staking/index.ts';
import { type Device, device, play, post, server, toRecord, toSession } from './device.ts';

const page = { offset: 0, limit: 20 };
const isPlayed = { public: true, expenses: [anExpense(100)] };
const aPackage = (bannerUrl?: string): StakingPackage =>
  createPackageFromQuickFormInput({
    name: 'Main Event',
    currency: 'EUR',
    buyinInCents: 100,
    nbOfBullets: 1,
    bannerUrl,
  });

test('a package’s feed holds what its seller played for it, and only for those it is shared with', async () => {
  const [seller, staker, eve] = await Promise.all([device(), device(), device()]);
  const pkg = aPackage();
  pkg.stakers = [createStaker({ name: 'Ann', userId: staker.id, percentageBought: 0.1 })];
  await seller.sync({ packages: [toRecord(pkg)] });
  const link = { packageId: pkg.id, packageTournamentId: pkg.tournaments[0]!.id };
  const id = await play(seller, { ...isPlayed, ...link, followerWhitelist: [staker.id] });
  // Who has the package's link names it in a session of their own.
  const foreign = await play(eve, { ...isPlayed, ...link, showOnProfile: true });

  const find = async (who: Device) => {
    const input = { packageId: pkg.id, ...page };
    const { packageFeed } = await who.send(api.PackageFeedDocument, input);
    const { publicSessionsOfPackage } = await who.send(api.PublicSessionsOfPackageDocument, input);
    const fed = packageFeed.map((item) => 'session' in item && item.session.id);
    return [...fed, ...publicSessionsOfPackage.map((session) => session.id)];
  };
  assert.deepEqual([await find(staker), await find(eve)], [[id, id], []]);
  const stakeIn = async (id: string) =>
    (await staker.send(api.PublicSessionDocument, { id })).session?.stakingInfo?.percentage;
  assert.deepEqual([await stakeIn(id), await stakeIn(foreign)], [0.1, undefined]);
});

test('a session of their own tells nobody who viewed another player’s post', async () => {
  const [ann, fan, eve] = await Promise.all([device(), device(), device()]);
  const pictures = { imgUris: [], imgAspectRatios: [] };
  const post = (await ann.send(api.CreatePostDocument, { text: 'Hello', ...pictures })).createPost;
  const seen = { postImpressions: [{ postId: post.id, epoch: 5 }], sessionUpdateImpressions: [] };
  await fan.send(api.ReportImpressionsDocument, seen);
  const item = { sessionId: await play(eve, isPlayed), targetId: post.id };
  assert.deepEqual((await eve.send(api.PostViewersDocument, { ...item, ...page })).postViewers, []);
});

test('posts, messages and packages bring their readers to no other host', async () => {
  const [ann, eve] = await Promise.all([device(), device()]);
  const own = (await ann.send(api.GetSignedUploadUrlDocument, { photoId: `post-${randomUUID()}.jpeg` }))
    .getSignedUploadUrl.url!;
  const elsewhere = 'https://tracker.example.org/files/1.jpeg';
  await eve.send(api.UpdateProfileDocument, { avatarUrl: elsewhere });
  const pictures = { imgUris: [elsewhere, own], imgAspectRatios: [1, 2] };
  const { id } = (await eve.send(api.CreatePostDocument, { text: '', ...pictures })).createPost;
  const { post } = await ann.send(api.PostDocument, { postId: id });
  assert.deepEqual([post?.imgUris, post?.imgAspectRatios, post?.playerAvatarUrl], [[own], [2], null]);

  const { id: chatId } = (await eve.send(api.CreateChatDocument, { userIds: [ann.id] })).createChat;
  const send = (imgUris: string[]) => eve.send(api.SendMessageDocument, { chatId, text: '', imgUris });
  await assert.rejects(send([elsewhere]), /not uploaded here/);
  assert.deepEqual((await send([elsewhere, own])).sendMessage.imgUris, [own]);

  const offer = async (bannerUrl: string) => {
    const pkg = aPackage(bannerUrl);
    await eve.sync({ packages: [toRecord(pkg)] });
    const card = { chatId, text: '', stakingPackageId: pkg.id };
    const { stakingPackageBlurb } = (await eve.send(api.SendMessageDocument, card)).sendMessage;
    const { publicPackage } = await ann.send(api.PublicPackageDocument, { id: pkg.id });
    return [stakingPackageBlurb?.bannerUrl, publicPackage?.tournaments[0]?.bannerUrl];
  };
  assert.deepEqual(await offer(elsewhere), [null, null]);
  assert.deepEqual(await offer(own), [own, own]);
});

test('a package sent with the id of another player’s neither changes that one nor shows its requests', async () => {
  const [seller, buyer, eve] = await Promise.all([device(), device(), device()]);
  const pkg = aPackage();
  await seller.sync({ newLastSyncedAt: 10, packages: [toRecord(pkg)] });
  const terms = { packageId: pkg.id, percentage: 0.1 };
  const offer = await seller.send(api.CreateSaleOfferDocument, { ...terms, receiverId: buyer.id });
  await buyer.send(api.ChangeSaleOfferStatusDocument, { id: offer.createSaleOffer.id, status: 'ACCEPTED' });
  await seller.sync({ lastSyncedAt: 10, newLastSyncedAt: 20 });
  // The seller takes the buyer out again.
  await seller.sync({ lastSyncedAt: 20, packages: [toRecord(pkg)] });
  await buyer.send(api.CreatePurchaseRequestDocument, { ...terms, message: '' });

  const stakers = [createStaker({ name: 'Ann', userId: buyer.id, percentageBought: 0.1 })];
  await eve.sync({ packages: [toRecord(Object.assign(pkg, { stakers }))] });
  const bought = await buyer.send(api.PurchasedPackageDocument, { id: pkg.id });
  assert.equal(bought.purchasedPackage, null);
  assert.deepEqual((await buyer.send(api.PurchasedPackagesDocument, page)).purchasedPackages, []);
  const variables = {
    purchasedPackagesInput: page,
    sentPurchaseRequestsInput: page,
    receivedSaleOffersInput: page,
  };
  const { data } = await eve.client.query({ query: api.HomeTabDocument, variables });
  assert.deepEqual(data?.packageIdsWithPurchaseRequests, []);
});

test('a record that makes no sense spoils neither its player’s sync nor what others see', async () => {
  const [ann, eve] = await Promise.all([device(), device()]);
  const picture = { imgUris: [`${server.url}/files/post-${randomUUID()}.jpeg`], imgAspectRatios: ['x'] };
  const timestamp = '2024-06-01T20:00:00Z';
  const events = [
    { id: 5, type: 'POST', timestamp, ...picture },
    { id: 'a', type: 'constructor', timestamp },
    { id: 'b', type: 'POST', timestamp: 'x' },
  ];
  const odd = { ...isPlayed, showOnProfile: true, location: {}, events } as never;
  const session = aSession({ ...(odd as object), id: randomUUID() });
  const broken = aSession({ ...session, id: randomUUID(), expenses: undefined });
  const pkg = { id: randomUUID(), stakers: [{ userId: ann.id }] };
  const countless = { ...pkg, id: randomUUID(), tournaments: [] };
  const wordy = { ...pkg, id: randomUUID(), stakers: ['x'] };
  await eve.sync({
    sessions: [session, broken].map(toSession),
    packages: [pkg, countless, wordy].map(toRecord),
  });
  const { publicFeed } = await ann.send(api.PublicFeedDocument, page);
  const shown = publicFeed.map((item) => item.__typename === 'SessionUpdateItem' && item.session.id);
  assert.ok(shown.includes(session.id) && !shown.includes(broken.id));
  assert.deepEqual((await ann.send(api.PurchasedPackagesDocument, page)).purchasedPackages, []);

  const hand = { ...aHand({ cards: { BTN: 'AhKd' } }), id: randomUUID() };
  const bring = (record: object) =>
    eve.sync({
      hands: [{ ...toRecord({ ...hand, ...record }), public: true }],
      newLastSyncedAt: Math.random(),
    });
  await bring({});
  const { id: chatId } = (await eve.send(api.CreateChatDocument, { userIds: [ann.id] })).createChat;
  await eve.send(api.SendMessageDocument, { chatId, text: 'Look', handId: hand.id });
  await bring({ history: { ...hand.history, seatInfo: { BTN: null } } });
  const { messages } = await ann.send(api.MessagesDocument, { chatId, limit: 9 });
  assert.deepEqual([messages[0]?.text, messages[0]?.handBlurb], ['Look', null]);
});

test('a text that is too long for others stays out alone, and with its player', async () => {
  const [ann, fan] = await Promise.all([device(), device()]);
  const long = 'x'.repeat(100_001);
  const post = (id: string, text: string) =>
    ({ id: `${ann.id} ${id}`, type: 'POST', timestamp: `2024-06-01T20:0${id}:00Z`, text }) as const;
  const events = [post('1', 'Hello'), post('2', long), post('3', long.slice(1))];
  const named = { type: 'Tournament', mttName: long, location: long } as const;
  const id = await play(ann, { ...isPlayed, ...named, showOnProfile: true, events });
  const { session } = await fan.send(api.PublicSessionDocument, { id });
  assert.deepEqual(
    session!.events.slice(0, 3).map(({ text }) => text?.length),
    [100_000, 0, 5],
  );
  assert.ok(session!.title!.length < 100 && !session!.location);
  const target = { sessionId: id, targetId: events[0]!.id };
  await fan.send(api.AddCommentDocument, { ...target, text: long.slice(1) });
  const { sessionCommentsInfo } = await ann.send(api.SessionCommentsInfoDocument, target);
  const { publicFeed } = await ann.send(api.PublicFeedDocument, page);
  assert.equal(sessionCommentsInfo.comments[0]?.text.length, 100_000);
  assert.ok(JSON.stringify(publicFeed).length < 150_000);

  const pkg = { ...aPackage(), description: long, name: long };
  await ann.sync({ packages: [toRecord(pkg)] });
  const offer = { packageId: pkg.id, percentage: 0.1, receiverId: fan.id };
  const sent = await ann.send(api.CreateSaleOfferDocument, offer);
  assert.equal((await fan.send(api.PublicPackageDocument, { id: pkg.id })).publicPackage?.name, '');
  await fan.send(api.ChangeSaleOfferStatusDocument, { id: sent.createSaleOffer.id, status: 'ACCEPTED' });

  // On another phone every word is there, also of what the server changed.
  const kept = await (await device(ann.email)).sync({});
  assert.deepEqual(JSON.parse(kept.sessions[0]!.data).events, events);
  const { description, stakers } = JSON.parse(kept.packages[0]!.data);
  assert.deepEqual([description, stakers.length], [long, 1]);
});

test('others get no more pictures and bullets than their phones can draw', async () => {
  const [fan, eve] = await Promise.all([device(), device()]);
  const imgUris = Array<string>(101).fill(`${server.url}/files/post-${randomUUID()}.jpeg`);
  const { createPost } = await eve.send(api.CreatePostDocument, { text: '', imgUris, imgAspectRatios: [] });
  assert.equal(createPost.imgUris.length, 100);

  const sell = (bullets: number) => {
    const pkg = aPackage();
    pkg.stakers = [createStaker({ name: 'Fan', userId: fan.id, percentageBought: 0.1 })];
    pkg.tournaments[0]!.bullets = Array(bullets).fill({ buyinInCents: 100 });
    return pkg;
  };
  const [most, tooMany] = [sell(1000), sell(1001)];
  await eve.sync({ packages: [toRecord(most), toRecord(tooMany)] });
  const { purchasedPackages } = await fan.send(api.PurchasedPackagesDocument, page);
  assert.deepEqual(
    purchasedPackages.map(({ id }) => id),
    [most.id],
  );
});

test('no question takes more than the app’s own', async () => {
  const ann = await device();
  const feed = 'publicFeed(input: {offset: 0, limit: 100}) { __typename }';
  const much = 'x'.repeat(6_000_000);
  const ask = async (query: string, variables = {}, headers = {}) => {
    const { errors } = await post('/graphql', { query, variables }, headers);
    return errors?.[0].extensions?.code ?? errors?.[0].message;
  };
  const answers = [
    ask(`{ ${feed} other: ${feed} }`),
    ask(`{ ${feed} ${' '.repeat(100_000)} }`),
    ask(`{ ${feed} }`, { much }),
    ask(`{ ${feed} }`, { much }, ann.headers()),
  ];
  assert.deepEqual(await Promise.all(answers), [
    'No field can have another name.',
    'malformed-request',
    'unauthenticated',
    undefined,
  ]);
  assert.equal((await post('/identity/log-in', { email: `${'a'.repeat(300)}@b` })).error, 'invalid-email');
  const id = await play(ann, isPlayed);
  await ann.send(api.SetWatchSessionDocument, { sessionId: id, watch: true });
  const often = { sessionIds: Array<string>(1000).fill(id) };
  const { validateWatchedSessions } = await ann.send(api.ValidateWatchedSessionsDocument, often);
  assert.deepEqual(validateWatchedSessions, [id]);
  const always = { fromEpoch: 0, toEpoch: 8.6e15 };
  assert.ok((await ann.send(api.UserScheduleDocument, always)).userSchedule.days.length < 10_000);
});

test('who sends much with a token that has expired hears so, once all is sent', async () => {
  const half = Buffer.alloc(3_000_000, ' ');
  const headers = { 'content-length': 2 * half.length };
  const sync = request(`${server.url}/graphql`, { method: 'POST', headers });
  sync.write(half, () => setTimeout(() => sync.end(half), 100));
  const [answer] = (await once(sync, 'response')) as [IncomingMessage];
  // Browsers give up where an answer comes before.
  assert.ok(sync.writableFinished);
  assert.match(String(await answer.toArray()), /"unauthenticated"/);
});

test('a page holds a hundred players at most, whatever is asked for', async () => {
  server.sql.run`INSERT INTO users (id, uid, email, password, created_at, handle)
    SELECT 'crowd' || value, 'crowd' || value, 'crowd' || value, '', 0, 'crowd' || value
    FROM json_each(${JSON.stringify(Array.from({ length: 101 }, (_, place) => place))})`;
  const stranger = await device();
  const counts = [-1, 0, 7, 101, null].map(async (limit) => {
    const { searchUsers } = await stranger.send(api.PublicSearchDocument, { query: 'crowd', limit });
    return searchUsers.length;
  });
  assert.deepEqual(await Promise.all(counts), [0, 0, 7, 100, 20]);
});
