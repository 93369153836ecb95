import assert from 'node:assert/strict';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { anExpense, aSession } from '../../src/domain/session/aSession.ts';
import { type Device, device, play, server, toSession } from './device.ts';

const update = (id: string, timestamp: string) => ({ id, type: 'POST', timestamp, text: id }) as const;
const page = { offset: 0, limit: 20 };
const idsIn = (items: { referenceId: string }[]) => items.map(({ referenceId }) => referenceId);

/** Names who is told what from now on. */
async function listen(devices: Record<string, Device>): Promise<string[]> {
  const heard: string[] = [];
  for (const [name, { send, id }] of Object.entries(devices)) {
    await send(api.UpdateDeviceTokensDocument, { token: `phone of ${id}` });
    server.events.on(`push phone of ${id}`, ({ data }) => heard.push(`${name} ${data.type}`));
  }
  return heard;
}

/** The same for followers, each of whom is named for the one thing that they want to hear of. */
async function listenAsFollowers({ id: userId }: Device): Promise<string[]> {
  const followers = {
    posts: await device(),
    sessions: await device(),
    updates: await device(),
    cashes: await device(),
  };
  for (const [name, { send }] of Object.entries(followers)) {
    await send(api.FollowUserDocument, { id: userId });
    await send(api.SetFollowingNotificationPreferencesDocument, {
      userId,
      allowNewPostNotifs: name === 'posts',
      allowNewSessionNotifs: name === 'sessions',
      allowSessionUpdateNotifs: name === 'updates',
      allowCashNotifs: name === 'cashes',
    });
  }
  return listen(followers);
}

test('a session reaches those whom its player chose', async () => {
  const [ann, fan, friend, stranger] = await Promise.all([device(), device(), device(), device()]);
  await ann.send(api.UpdateProfileDocument, { handle: 'ann' });
  for (const follower of [fan, friend]) await follower.send(api.FollowUserDocument, { id: ann.id });
  const open = await play(ann, {
    public: true,
    showOnProfile: true,
    events: [update('open', '2024-06-01T20:00:00Z')],
  });
  const chosen = { public: true, followerWhitelist: [friend.id] };
  const restricted = await play(ann, { ...chosen, events: [update('restricted', '2024-06-01T21:00:00Z')] });
  const hidden = await play(ann, { events: [update('hidden', '2024-06-01T22:00:00Z')] });

  const seen = async (who: Device) => idsIn((await who.send(api.FeedDocument, page)).feed);
  assert.deepEqual(await seen(friend), ['restricted', 'open']);
  assert.deepEqual(await seen(fan), ['open']);
  assert.deepEqual(await seen(stranger), []);
  assert.deepEqual(idsIn((await stranger.send(api.PublicFeedDocument, page)).publicFeed), ['open']);
  assert.deepEqual(
    idsIn((await friend.send(api.ProfileFeedDocument, { handle: 'ann', ...page })).profileFeed),
    ['open'],
  );

  // Whoever has the link may open what is shared at all.
  const read = async (id: string) => (await stranger.send(api.PublicSessionDocument, { id })).session?.id;
  assert.deepEqual(
    [await read(open), await read(restricted), await read(hidden)],
    [open, restricted, undefined],
  );
  assert.equal(
    (await ann.send(api.SessionFollowerWhitelistDocument, { id: restricted })).sessionFollowerWhitelist[0]
      ?.id,
    friend.id,
  );
  assert.deepEqual(
    (await fan.send(api.SessionFollowerWhitelistDocument, { id: restricted })).sessionFollowerWhitelist,
    [],
  );

  // Another player can't take a session over by sending one with its id.
  await stranger.sync({
    sessions: [{ id: open, lastUpdatedAt: 1, data: '{}', public: true, showOnProfile: true }],
  });
  assert.equal((await fan.send(api.PublicSessionDocument, { id: open })).session?.playerId, ann.id);
});

test('each timeline entry becomes an event of its kind', async () => {
  const ann = await device();
  const at = (time: string) => `2024-06-0${time}:00Z`;
  const id = await play(ann, {
    type: 'Tournament',
    mttName: 'Main Event',
    public: true,
    startingStack: 20_000,
    start: at('1T18:00'),
    end: at('2T16:00'),
    expenses: [
      anExpense(110, { id: 'buy-in', timestamp: at('1T18:00') }),
      anExpense(110, { id: 're-entry', timestamp: at('1T19:10') }),
      anExpense(12, { id: 'dinner', category: 'food', timestamp: at('1T20:00') }),
    ],
    bounties: [{ amount: 50, timestamp: at('1T20:30') }],
    events: [
      { id: 'bust', type: 'BUSTED', timestamp: at('1T19:00') },
      { id: 'away', type: 'BREAK', timestamp: at('1T19:01'), minutes: 10 },
      { id: 'bag', type: 'BAGGED', timestamp: at('1T23:00'), chipsBagged: 90_000 },
      { id: 'night', type: 'BREAK', timestamp: at('1T23:01'), minutes: 779 },
      { id: 'cash', type: 'BUSTED', timestamp: at('2T16:00'), amountCashed: 900, finishedPlace: 3 },
    ],
  });
  const { session } = await ann.send(api.PublicSessionDocument, { id });
  const { title, cashout, type } = session!;
  assert.deepEqual([title, cashout, type], ['$110 Main Event', 950, 'Tournament']);
  const events = session!.events.map((event) => {
    const detail =
      event.__typename === 'BreakEvent'
        ? event.visualisationMethod
        : event.__typename === 'ExpenseEvent' && event.isInitialBuyin;
    return [event.__typename, new Date(event.timestamp).toISOString().slice(9, 16), detail || ''].join(' ');
  });
  assert.deepEqual(events, [
    'BustEvent 2T16:00 ',
    'BreakEvent 2T12:00 night',
    'BagEvent 1T23:00 ',
    'BountyEvent 1T20:30 ',
    'ExpenseEvent 1T20:00 ',
    'ExpenseEvent 1T19:10 ',
    'BreakEvent 1T19:01 away',
    'BustEvent 1T19:00 ',
    'ExpenseEvent 1T18:00 true',
  ]);
});

test('comments and reactions belong to their authors, and the player hears of them', async () => {
  const [ann, bob, eve] = await Promise.all([device(), device(), device()]);
  const sessionId = await play(ann, { public: true, events: [update('news', '2024-06-01T20:00:00Z')] });
  const target = { sessionId, targetId: 'news' };
  await bob.send(api.AddCommentDocument, { ...target, text: 'Nice' });
  const comments = async () =>
    (await eve.send(api.SessionCommentsInfoDocument, target)).sessionCommentsInfo.comments;
  const commentId = (await comments())[0]!.id;
  await eve.send(api.AddCommentDocument, { ...target, commentId, text: 'Very' });
  await assert.rejects(eve.send(api.DeleteCommentDocument, { sessionId, commentId }), /Only its author/);
  await assert.rejects(
    eve.send(api.AddCommentDocument, { sessionId, targetId: 'other', text: 'x' }),
    /deleted/,
  );

  const like = { ...target, type: 'fire' };
  await Promise.all([bob.send(api.AddLikeV2Document, like), bob.send(api.AddLikeV2Document, like)]);
  await eve.send(api.DeleteLikeV2Document, like);
  const social = (await ann.send(api.SessionSocialInfoDocument, { sessionId })).sessionSocialInfo;
  assert.deepEqual([social.comments.length, social.likes.map(({ userId }) => userId)], [2, [bob.id]]);

  const inbox = async (who: Device) =>
    (await who.send(api.InboxDocument, { limit: 32, offset: 0 })).inbox.messages
      .map(({ type }) => type)
      .sort();
  assert.deepEqual(await inbox(ann), ['NEW_COMMENT', 'NEW_COMMENT', 'NEW_POST_LIKE']);
  assert.deepEqual(await inbox(bob), ['NEW_COMMENT']);
  await bob.send(api.DeleteCommentDocument, { sessionId, commentId });
  assert.deepEqual(await comments(), []);
});

test('only its author and administrators change a post', async () => {
  const [ann, eve] = await Promise.all([device(), device()]);
  const nothing = { imgUris: [], imgAspectRatios: [] };
  const { id } = (await ann.send(api.CreatePostDocument, { text: 'Hello', ...nothing })).createPost;
  await assert.rejects(eve.send(api.EditPostDocument, { id, text: 'Ha', ...nothing }), /Only its author/);
  await assert.rejects(eve.send(api.DeletePostDocument, { postId: id }), /Only its author/);
  await assert.rejects(eve.send(api.HidePostFromDiscoverDocument, { postId: id }), /Only administrators/);
  await assert.rejects(eve.send(api.PostViewersDocument, { postId: id, ...page }), /Only its author/);

  const seen = { postImpressions: [{ postId: id, epoch: 5 }], sessionUpdateImpressions: [] };
  for (let time = 0; time < 2; time++) await eve.send(api.ReportImpressionsDocument, seen);
  const { postAnalytics } = await ann.send(api.PostAnalyticsDocument, { postId: id });
  assert.deepEqual([postAnalytics.impressionCount, postAnalytics.uniqueUsers], [1, 1]);
});

test('what an administrator hides leaves the suggested stories, and stays with followers', async () => {
  const [ann, fan, stranger] = await Promise.all([device(), device(), device()]);
  await fan.send(api.FollowUserDocument, { id: ann.id });
  const post = { text: 'Hello', imgUris: [], imgAspectRatios: [] };
  const postId = (await ann.send(api.CreatePostDocument, post)).createPost.id;
  const count = async ({ send }: Device) => {
    const { stories } = await send(api.StoriesDocument, { limit: 100, includeSuggested: true });
    return stories.find(({ user }) => user.id === ann.id)?.items.length;
  };
  assert.deepEqual([await count(fan), await count(stranger)], [1, 1]);
  server.sql.run`UPDATE users SET admin = 1 WHERE id = ${stranger.id}`;
  await stranger.send(api.HidePostFromDiscoverDocument, { postId });
  assert.deepEqual([await count(fan), await count(stranger)], [1, undefined]);
});

test('who has answered to a session hears how it goes on, but not that it is resumed', async () => {
  const [ann, bob, eve] = await Promise.all([device(), device(), device()]);
  const heard = await listen({ ann, bob, eve });
  const now = (seconds: number) => new Date(Date.now() + 1000 * seconds).toISOString();
  const news = (id: string, seconds: number) => update(id, now(seconds));
  const shared = { id: `heard by ${bob.id}`, public: true, followerWhitelist: [bob.id], start: now(-600) };
  const share = (...events: object[]) =>
    ann.sync({ sessions: [toSession(aSession({ ...shared, events: events as never }))] });

  await share(news('first', -300));
  const target = { sessionId: shared.id, targetId: 'first' };
  for (const { send } of [bob, eve]) await send(api.AddLikeV2Document, { ...target, type: '🔥' });
  await ann.send(api.AddCommentDocument, { ...target, text: 'Thanks' });
  heard.length = 0;
  const pause = { id: 'pause', type: 'BREAK', timestamp: now(-200), minutes: 3 };
  await share(news('first', -300), pause);
  assert.deepEqual(heard, []);
  await share(news('first', -300), pause, news('second', -10));
  assert.deepEqual(heard, ['bob SESSION_UPDATE']);
  const told = { ...pause, id: 'told', timestamp: now(-5), imgUris: [`${server.url}/files/view.jpg`] };
  await share(news('first', -300), pause, news('second', -10), told);
  assert.deepEqual(heard, Array(2).fill('bob SESSION_UPDATE'));
});

test('who watched what everybody could find hears no more of it while others are chosen', async () => {
  const [ann, bob, eve] = await Promise.all([device(), device(), device()]);
  const heard = await listen({ bob, eve });
  const now = new Date().toISOString();
  const shared = { id: `watched by ${eve.id}`, public: true, start: now };
  await play(ann, { ...shared, showOnProfile: true, events: [update('first', now)] });
  for (const { send } of [bob, eve]) {
    await send(api.SetWatchSessionDocument, { sessionId: shared.id, watch: true });
  }
  await play(ann, {
    ...shared,
    followerWhitelist: [bob.id],
    events: [update('first', now), update('second', now)],
  });
  assert.deepEqual(heard, ['bob SESSION_UPDATE']);
  const { validateWatchedSessions } = await eve.send(api.ValidateWatchedSessionsDocument, {
    sessionIds: [shared.id],
  });
  assert.deepEqual(validateWatchedSessions, []);
  const others = { ...shared, followerWhitelist: [ann.id] };
  await play(ann, { ...others, events: [update('first', now), update('after', now)] });
  assert.deepEqual(heard, ['bob SESSION_UPDATE']);
  await play(ann, { ...shared, showOnProfile: true, events: [update('first', now), update('third', now)] });
  assert.deepEqual(heard.splice(0).slice(1).sort(), ['bob SESSION_UPDATE', 'eve SESSION_UPDATE']);

  // Nobody could find this one, so whoever watches it was sent its link.
  const linked = { id: `linked to ${eve.id}`, public: true, start: now };
  await play(ann, linked);
  await eve.send(api.SetWatchSessionDocument, { sessionId: linked.id, watch: true });
  await play(ann, { ...linked, events: [update('fourth', now)] });
  assert.deepEqual(heard, ['eve NEW_SESSION']);
});

test('what is only scheduled is no news before its time, whatever the phone’s clock says', async (t) => {
  const MINUTE = 60_000;
  const from = Date.now();
  t.mock.timers.enable({ apis: ['Date'], now: from });
  const [ann, fan] = await Promise.all([device(), device()]);
  await fan.send(api.FollowUserDocument, { id: ann.id });
  const heard = await listenAsFollowers(ann);

  const start = from + 30 * MINUTE;
  const at = (time: number) => new Date(time).toISOString();
  const scheduled = aSession({
    id: 'scheduled',
    public: true,
    showOnProfile: true,
    start: at(start),
    expenses: [anExpense(100, { id: 'buy-in', timestamp: at(start) })],
  });
  /** Sends the session with such updates at a time, from a phone whose clock runs a minute ahead. */
  async function share(time: number, ...updates: string[]) {
    t.mock.timers.setTime(time);
    const events = updates.map((id, index) => update(id, at(time + MINUTE - index * 1000)));
    const record = { ...toSession({ ...scheduled, events }), lastUpdatedAt: time + MINUTE };
    await ann.sync({ sessions: [record] });
  }
  async function seen() {
    const { stories } = await fan.send(api.StoriesDocument, { limit: 100, includeSuggested: false });
    const story = stories.flatMap(({ items }) => items.map(({ id }) => id)).reverse();
    const feeds = [
      (await fan.send(api.FeedDocument, page)).feed,
      (await ann.send(api.FeedDocument, page)).feed,
      (await fan.send(api.PublicFeedDocument, page)).publicFeed.filter(
        (item) => item.__typename === 'SessionUpdateItem' && item.session.playerId === ann.id,
      ),
    ];
    for (const feed of feeds) assert.deepEqual(idsIn(feed), story);
    return story;
  }

  await share(from + MINUTE);
  assert.deepEqual(await seen(), []);
  t.mock.timers.setTime(start);
  assert.deepEqual(await seen(), ['buy-in']);
  await share(start + MINUTE);
  assert.deepEqual(heard, []);
  await share(start + 2 * MINUTE, 'second', 'first');
  assert.deepEqual(await seen(), ['second', 'first', 'buy-in']);
  assert.deepEqual(heard.splice(0).sort(), ['sessions NEW_SESSION', 'updates SESSION_UPDATE']);
  await share(start + 3 * MINUTE, 'third', 'second', 'first');
  assert.deepEqual(heard, ['updates SESSION_UPDATE']);
});

test('an update from a phone whose clock runs ahead is new a single time', async (t) => {
  const MINUTE = 60_000;
  const from = Date.now();
  t.mock.timers.enable({ apis: ['Date'], now: from });
  const ann = await device();
  const events = [update('ahead', new Date(from + MINUTE).toISOString())];
  const session = { id: `ahead of ${ann.id}`, public: true, start: new Date(from).toISOString(), events };
  const seen = async (time: number) => {
    t.mock.timers.setTime(time);
    await play(ann, session);
    const { stories } = await ann.send(api.StoriesDocument, { limit: 1, includeSuggested: false });
    return stories[0]!.items.map(({ timestamp }) => timestamp - from);
  };
  assert.deepEqual([await seen(from), await seen(from + 2 * MINUTE)], [[0], [0]]);
});

test('followers hear of what they chose, also when several things come at once', async () => {
  const ann = await device();
  const heard = await listenAsFollowers(ann);
  const now = new Date().toISOString();
  const session = { id: `chosen by ${ann.id}`, public: true, showOnProfile: true, start: now };
  const expenses = [anExpense(100, { id: 'buy-in', timestamp: now })];
  await play(ann, { ...session, expenses });
  assert.deepEqual(heard.splice(0), ['sessions NEW_SESSION']);
  const bounties = [{ id: 'bounty', amount: 50, timestamp: now }];
  await play(ann, { ...session, expenses, events: [update('post', now)], bounties });
  assert.deepEqual(heard.sort(), ['cashes SESSION_UPDATE', 'updates SESSION_UPDATE']);
});

test('what is done and undone again and again is told once, and a deleted post leaves no notice', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const nothing = { imgUris: [], imgAspectRatios: [] };
  const { id: postId } = (await ann.send(api.CreatePostDocument, { text: 'Hello', ...nothing })).createPost;
  const like = { postId, targetId: postId, type: 'fire' };
  const inbox = async () => (await ann.send(api.InboxDocument, { limit: 32, offset: 0 })).inbox.messages;
  for (let time = 0; time < 3; time++) {
    await bob.send(api.AddPostLikeDocument, like);
    await bob.send(api.DeletePostLikeDocument, like);
    await bob.send(api.FollowUserDocument, { id: ann.id });
    await bob.send(api.UnfollowUserDocument, { id: ann.id });
  }
  const types = async () => (await inbox()).map(({ type }) => type);
  assert.deepEqual(await types(), ['NEW_FOLLOWER', 'NEW_INDEPENDENT_POST_LIKE']);
  await ann.send(api.DeletePostDocument, { postId });
  assert.deepEqual(await types(), ['NEW_FOLLOWER']);
});

test('an inbox quotes only what can still be read', async () => {
  const [ann, fan, eve] = await Promise.all([device(), device(), device()]);
  await fan.send(api.FollowUserDocument, { id: ann.id });
  const quotes = async ({ send }: Device) =>
    (await send(api.InboxDocument, { limit: 32, offset: 0 })).inbox.messages.flatMap(
      ({ message }) => message?.match(/: (.*)/)?.[1] ?? [],
    );
  const nothing = { imgUris: [], imgAspectRatios: [] };
  const { id: postId } = (await ann.send(api.CreatePostDocument, { text: 'My PIN is 4411', ...nothing }))
    .createPost;
  await ann.send(api.EditPostDocument, { id: postId, text: 'Hello', ...nothing });
  assert.deepEqual(await quotes(fan), ['Hello']);

  const comment = async ({ send }: Device, text: string, commentId?: string) => {
    await send(api.AddPostCommentDocument, { postId, text, commentId });
    const { comments } = (await send(api.PostCommentsInfoDocument, { postId })).postCommentsInfo;
    return comments.find((each) => each.text === text)!.id;
  };
  const first = await comment(fan, 'Same');
  await comment(eve, 'An answer', first);
  await comment(fan, 'same: Same');
  assert.deepEqual(await quotes(fan), ['An answer', 'Hello']);
  await fan.send(api.DeletePostCommentDocument, { postId, commentId: first });
  assert.deepEqual([await quotes(ann), await quotes(fan)], [['same: Same'], ['Hello']]);

  const shared = { id: `shared by ${ann.id}`, events: [update('news', '2024-06-01T20:00:00Z')] };
  const share = (isPublic: boolean) => play(ann, { ...shared, public: isPublic });
  const target = { sessionId: await share(true), targetId: 'news' };
  await fan.send(api.AddCommentDocument, { ...target, text: 'Question' });
  const { comments } = (await ann.send(api.SessionCommentsInfoDocument, target)).sessionCommentsInfo;
  await ann.send(api.AddCommentDocument, { ...target, commentId: comments[0]!.id, text: 'Secret' });
  assert.deepEqual(await quotes(fan), ['Secret', 'Hello']);
  const { newLastSyncedAt: lastSyncedAt } = await ann.sync({});
  await ann.sync({ lastSyncedAt, sessions: [toSession(aSession({ ...shared, public: true, events: [] }))] });
  assert.deepEqual([await quotes(ann), await quotes(fan)], [['same: Same'], ['Hello']]);
  assert.deepEqual(
    (await eve.send(api.SessionCommentsInfoDocument, target)).sessionCommentsInfo.comments,
    [],
  );
  await share(true);
  assert.deepEqual(await quotes(fan), ['Secret', 'Hello']);
  await share(false);
  assert.deepEqual([await quotes(ann), await quotes(fan)], [['Question', 'same: Same'], ['Hello']]);
});

test('news quote the beginning of a long text', async () => {
  const [ann, fan] = await Promise.all([device(), device()]);
  await fan.send(api.FollowUserDocument, { id: ann.id });
  const text = 'A long night.\n\n'.repeat(300);
  const nothing = { imgUris: [], imgAspectRatios: [] };
  const { id: postId } = (await ann.send(api.CreatePostDocument, { text, ...nothing })).createPost;
  await fan.send(api.AddPostCommentDocument, { postId, text });
  for (const who of [ann, fan]) {
    const [news] = (await who.send(api.InboxDocument, { limit: 1, offset: 0 })).inbox.messages;
    assert.match(news!.message!, /: A long night\. A long .{100,180} …$/);
  }
});

test('what nobody could show is refused', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const nothing = { imgUris: [], imgAspectRatios: [] };
  const post = (text: string) => ann.send(api.CreatePostDocument, { text, ...nothing });
  const { id } = (await post('Hello')).createPost;
  const chatId = (await ann.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat.id;
  const like = (type: string) => ann.send(api.AddPostLikeDocument, { postId: id, targetId: id, type });
  await assert.rejects(post(' '), /needs a text or a picture/);
  await assert.rejects(ann.send(api.EditPostDocument, { id, text: '', ...nothing }), /needs a text/);
  await assert.rejects(post('x'.repeat(100_001)), /100000 characters/);
  await assert.rejects(ann.send(api.SendMessageDocument, { chatId, text: '' }), /needs a content/);
  await assert.rejects(ann.send(api.SetChatTitleDocument, { chatId, title: 'x'.repeat(1001) }), /1000 char/);
  await assert.rejects(ann.send(api.UpdateProfileDocument, { name: 'x'.repeat(1001) }), /1000 characters/);
  await ann.send(api.UpdateProfileDocument, { bio: 'x'.repeat(100_000) });
  await assert.rejects(like('<b>Hello</b>'), /one emoji/);
  await assert.rejects(like(`👍${'\u0301'.repeat(99)}`), /one emoji/);
  await like('👍🏽');
});
