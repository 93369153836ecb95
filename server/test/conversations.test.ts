import assert from 'node:assert/strict';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { after, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { changesOf } from '../../src/api/cacheChanges.ts';
import { addReaction, deleteReaction, edit, markRead, noteReading } from '../../src/api/chat/actions.ts';
import { aMessage } from '../../src/api/chat/aMessage.ts';
import { liveOf } from '../../src/api/chat/live.ts';
import { InDoubt, outboxOf } from '../../src/api/chat/outbox.ts';
import { loadBefore, loadNewest } from '../../src/api/chat/pages.ts';
import * as api from '../../src/api/operations.ts';
import { type Device, device, post, server, until } from './device.ts';

/** A network that can be cut, between a device and the server. */
async function createLine() {
  const sockets = new Set<Socket>();
  let isCut = false;
  const line = createServer((near) => {
    if (isCut) return void near.destroy();
    const far = connect(Number(new URL(server.url).port), '127.0.0.1');
    for (const [one, other] of [
      [near, far],
      [far, near],
    ] as const) {
      sockets.add(one);
      one.pipe(other);
      one.on('error', () => other.destroy());
      one.on('close', () => {
        sockets.delete(one);
        other.destroy();
      });
    }
  }).listen(0, '127.0.0.1');
  await new Promise((done) => line.once('listening', done));
  after(() => {
    for (const socket of sockets) socket.destroy();
    line.close();
  });
  return {
    url: `http://127.0.0.1:${(line.address() as AddressInfo).port}`,
    cut() {
      isCut = true;
      for (const socket of sockets) socket.destroy();
    },
    mend() {
      isCut = false;
    },
  };
}

const chats = { query: api.ChatsDocument, variables: { input: { offset: 0, limit: 50 } } };

let count = 0;

/** A player's open chats sheet, with one conversation in front. */
async function open(player: Device, chatId: string) {
  const { client } = player;
  const outbox = outboxOf(client);
  await client.query({ query: api.GetProfileDocument });
  const list = client.watchQuery({ ...chats, fetchPolicy: 'network-only' }).subscribe(() => {});
  const others = server.events.listenerCount(player.id);
  const stop = liveOf(client).hold();
  const refresh = () => loadNewest(client, chatId).catch(() => {});
  const unlisten = liveOf(client).onMissed(() => void refresh());
  const reading = client
    .subscribe({ query: api.ReadUpdateDocument, variables: { input: { chatIds: [chatId] } } })
    .subscribe(({ data }) => {
      const { sender, readUntil } = data!.readUpdate;
      noteReading(client.cache, chatId, sender.id, readUntil);
    });
  await refresh();
  await until(() => server.events.listenerCount(player.id) > others + 1, 'the subscription');
  await sleep(300);

  const read = () =>
    client.cache.readQuery({ query: api.MessagesDocument, variables: { input: { chatId, limit: 30 } } }, true)
      ?.messages ?? [];
  return {
    player,
    outbox,
    refresh,
    loadOlder: () => loadBefore(client, chatId, read().at(-1)!.sentAt),
    messages: read,
    texts: () => read().map(({ text }) => text),
    pending: () =>
      outbox
        .getPending()
        .filter(({ sentId }) => !sentId)
        .map(({ message }) => message.text),
    summary: () => client.cache.readQuery(chats, true)!.chats.find(({ id }) => id === chatId)!,
    async say(text: string) {
      const id = `optimistic-${++count}`;
      const message = aMessage({ id, senderId: player.id, text, sentAt: Date.now() });
      await outbox.send({ place: chatId, content: { text }, message, open: async () => chatId });
    },
    close() {
      list.unsubscribe();
      unlisten();
      reading.unsubscribe();
      stop();
      client.stop();
    },
  };
}

async function talk() {
  const line = await createLine();
  const [ann, bob] = await Promise.all([device(), device(undefined, line.url)]);
  const { id } = (await ann.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat;
  const sides = [await open(ann, id), await open(bob, id)] as const;
  after(() => sides.forEach((side) => void side.close()));
  return { chatId: id, ann: sides[0], bob: sides[1], line };
}

/** What the server holds, which is what both must show in the end. */
async function told(side: { player: Device }, chatId: string, beforeTimestamp?: number) {
  const { messages } = await side.player.send(api.MessagesDocument, { chatId, limit: 100, beforeTimestamp });
  if (messages.length === 100) messages.push(...(await told(side, chatId, messages.at(-1)!.sentAt)));
  return messages;
}

/** Keeps the events for a player back, and answers how to let them through. */
function holdEvents(id: string) {
  const { events } = server;
  const { emit } = events;
  const late: unknown[][] = [];
  events.emit = (...args) => (args[0] === id ? late.push(args) > 0 : emit.apply(events, args));
  return () => {
    events.emit = emit;
    // Each comes twice, and the second time the other way round.
    for (const args of [...late, ...late.reverse()]) emit.apply(events, args as Parameters<typeof emit>);
  };
}

test('a message is there at once, and on the other side a moment later', async () => {
  const { ann, bob, chatId } = await talk();
  const tablet = await open(await device(ann.player.email), chatId);
  after(() => tablet.close());
  const sending = ann.say('Hello');
  assert.deepEqual(ann.pending(), ['Hello']);
  await sending;
  assert.deepEqual([ann.pending(), ann.texts()], [[], ['Hello']]);
  await until(() => bob.texts().length === 1);
  assert.deepEqual([ann.summary().unreadCount, bob.summary().unreadCount], [0, 1]);
  assert.deepEqual([ann.summary().blurb, bob.summary().blurb], ['Hello', 'Hello']);
  await until(() => tablet.texts().length === 1);
  assert.equal(tablet.summary().unreadCount, 0);
});

test('a message counts as unread once, however its event and the lists overtake each other', async () => {
  const { ann, bob, chatId } = await talk();
  // The list was put together before the message came, and arrives behind it.
  await post('/test/disturb-next', { name: 'Chats', delay: 300 });
  const lists = bob.player.client.query({ ...chats, fetchPolicy: 'network-only' });
  await ann.say('one');
  await lists;
  assert.equal(bob.summary().unreadCount, 1);

  const release = holdEvents(bob.player.id);
  await ann.say('two');
  await ann.say('three');
  await bob.player.client.query({ ...chats, fetchPolicy: 'network-only' });
  await ann.say('four');
  release();
  await until(() => bob.summary().blurb === 'four');
  await sleep(50);
  assert.equal(bob.summary().unreadCount, 4);
  assert.deepEqual(bob.texts(), ['four', 'three', 'two', 'one']);

  await markRead(bob.player.client, { chatId, lastMessageAt: bob.messages()[0]!.sentAt });
  await bob.say('mine');
  assert.equal(bob.summary().unreadCount, 0);
  const readers = () => ann.messages().map(({ seenByUserIds }) => seenByUserIds.length);
  await until(() => readers().join() === '0,1,1,1,1', 'the marks');
});

test('a reading that nobody told of is noticed, also for messages further back than a page', async () => {
  const { ann, bob, chatId } = await talk();
  const say = (side: typeof ann, text: string) => side.player.send(api.SendMessageDocument, { chatId, text });
  for (let count = 0; count < 33; count++) await say(count % 2 ? bob : ann, `${count}`);
  await ann.refresh();
  await ann.loadOlder();
  await until(() => ann.messages().length === 33);
  const release = holdEvents(ann.player.id);
  await markRead(bob.player.client, { chatId, lastMessageAt: bob.messages()[0]!.sentAt });
  await ann.refresh();
  release();
  const unread = ann.messages().filter(({ senderId, seenByUserIds }) => {
    return senderId === ann.player.id && !seenByUserIds.includes(bob.player.id);
  });
  assert.deepEqual(unread, []);
});

test('a message whose answer is lost stands there once, also when it is sent again', async () => {
  const { ann, bob, chatId } = await talk();
  await post('/test/disturb-next', { name: 'SendMessage', loseAnswer: true });
  await ann.say('one');

  const release = holdEvents(ann.player.id);
  await post('/test/disturb-next', { name: 'SendMessage', loseAnswer: true });
  await post('/test/disturb-next', { name: 'Messages', status: 500 });
  await assert.rejects(ann.say('two'));
  assert.deepEqual([ann.pending(), ann.texts()], [[], ['one']]);
  await ann.say('two');
  assert.deepEqual(ann.texts(), ['two', 'one']);
  await ann.say('two');
  assert.deepEqual(ann.texts(), ['two', 'two', 'one']);
  release();
  await until(() => bob.texts().length === 3);
  assert.equal((await told(bob, chatId)).length, 3);
  assert.deepEqual(ann.texts(), ['two', 'two', 'one']);
});

test('a message that was given up and arrived all the same is found, also after a new start', async () => {
  const { ann, bob, chatId } = await talk();
  const giveUp = async (text: string, disturbance: object) => {
    await post('/test/disturb-next', { name: 'SendMessage', ...disturbance });
    await post('/test/disturb-next', { name: 'Messages', status: 500 });
    const error = await ann.say(text).catch((error) => error);
    assert.ok(error instanceof InDoubt);
    return structuredClone(error.attempt);
  };
  const release = holdEvents(ann.player.id);
  const arrived = await giveUp('Hello', { loseAnswer: true });
  const lost = await giveUp('Hurry', { status: 500 });
  release();
  assert.deepEqual([arrived, lost].map(ann.outbox.tellArrival), [false, false]);
  liveOf(ann.player.client).resume();
  await until(() => ann.outbox.tellArrival(arrived), 'the news');
  assert.equal(ann.outbox.tellArrival(lost), false);

  for (let count = 0; count < 40; count++)
    await bob.player.send(api.SendMessageDocument, { chatId, text: `${count}` });
  const restarted = await open(await device(ann.player.email), chatId);
  after(() => restarted.close());
  assert.deepEqual(await Promise.all([arrived, lost].map(restarted.outbox.findArrival)), [true, false]);
  for (const text of ['Hurry', 'Hello']) await restarted.say(text);
  const own = (await told(ann, chatId)).filter(({ senderId }) => senderId === ann.player.id);
  assert.deepEqual(
    own.map(({ text }) => text),
    ['Hello', 'Hurry', 'Hello'],
  );
});

test('after a time without a network all that was missed is there, and a reader further up keeps the rest', async () => {
  const { ann, bob, chatId, line } = await talk();
  for (let count = 1; count <= 70; count++)
    await ann.player.send(api.SendMessageDocument, { chatId, text: `${count}` });
  await bob.refresh();
  await bob.loadOlder();
  const before = bob.messages().length;
  line.cut();
  await assert.rejects(bob.say('lost'));
  assert.equal(bob.summary().blurb, '70');
  for (let count = 71; count <= 400; count++)
    await ann.player.send(api.SendMessageDocument, { chatId, text: `${count}` });
  line.mend();
  await until(() => bob.messages().length >= before + 330, 'what was missed');
  assert.deepEqual(bob.messages(), (await told(bob, chatId)).slice(0, bob.messages().length));
  await until(() => bob.summary().unreadCount === 400);
  while (await bob.loadOlder());
  assert.deepEqual(bob.messages(), await told(bob, chatId));
});

test('an edit and a reaction show at once, hide nothing, and are taken back when they fail', async () => {
  const { ann, bob, chatId } = await talk();
  await ann.say('Helo');
  await until(() => bob.texts().length === 1);
  const messageId = bob.messages()[0]!.id;
  const likes = (side: typeof ann) =>
    side
      .messages()[0]!
      .likes.map(({ type }) => type)
      .sort();

  await post('/test/disturb-next', { name: 'AddMessageLike', delay: 400 });
  const liking = addReaction(bob.player.client, { messageId, type: '👍' });
  assert.deepEqual(likes(bob), ['👍']);
  await edit(ann.player.client, { messageId, text: 'Hello' });
  await until(() => bob.texts()[0] === 'Hello', 'the edit');
  assert.deepEqual([likes(bob), bob.summary().blurb], [['👍'], 'Hello']);
  await liking;
  await until(() => likes(ann).length === 1);

  await post('/test/disturb-next', { name: 'EditMessage', status: 500 });
  const editing = edit(ann.player.client, { messageId, text: 'Bye' });
  assert.deepEqual([ann.texts(), ann.summary().blurb], [['Bye'], 'Bye']);
  await assert.rejects(editing);
  assert.deepEqual([ann.texts(), ann.summary().blurb], [['Hello'], 'Hello']);

  await Promise.all([
    addReaction(ann.player.client, { messageId, type: '🔥' }),
    deleteReaction(ann.player.client, { messageId, type: '🔥' }),
    deleteReaction(bob.player.client, { messageId, type: '👍' }),
  ]);
  await until(() => likes(ann).length + likes(bob).length === 0);
  assert.deepEqual((await told(ann, chatId))[0]!.likes, []);
});

test('long conversations end alike, with answers and events that come late, twice or never', async () => {
  const { ann, bob, chatId, line } = await talk();
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const { events } = server;
  const { emit } = events;
  const members = [ann.player.id, bob.player.id];
  events.emit = (...args) => {
    const pass = () => emit.apply(events, args);
    const isNews = args[1]?.chatUpdate?.__typename === 'NewMessageUpdate';
    if (!isNews || !members.includes(String(args[0]))) return pass();
    const fate = random(10);
    if (fate === 0) return true;
    if (fate === 1) return pass() && pass();
    if (fate > 3) return pass();
    setTimeout(pass, random(60));
    return true;
  };
  const names = ['SendMessage', 'Messages', 'Chats', 'EditMessage', 'AddMessageLike'];
  for (let turn = 0; turn < 150; turn++) {
    if (random(4) === 0) {
      const disturbance = random(3) === 0 ? { loseAnswer: true } : { delay: random(80) };
      server.switches.disturbNext(names[random(names.length)]!, disturbance);
    }
    const side = [ann, bob][random(2)]!;
    const message = side.messages()[random(5)];
    const act = random(9);
    const work =
      act < 6 || !message
        ? side.say(`${turn}`)
        : act === 6
          ? addReaction(side.player.client, { messageId: message.id, type: '👍' })
          : act === 7 && message.senderId === side.player.id
            ? edit(side.player.client, { messageId: message.id, text: `${message.text}!` })
            : markRead(side.player.client, { chatId, lastMessageAt: message.sentAt });
    if (random(3)) await work.catch(() => {});
    else work.catch(() => {});
    if (turn === 70) line.cut();
    if (turn === 80) line.mend();
  }
  await sleep(200);
  events.emit = emit;
  for (const name of names) server.switches.disturbNext(name, {});
  /** Their own mark tells a reader nothing. */
  const withoutOwnMark = (messages: readonly api.MessageFragmentFragment[], ownId: string) =>
    messages.map((each) => ({ ...each, seenByUserIds: each.seenByUserIds.filter((id) => id !== ownId) }));
  for (const side of [ann, bob]) {
    const { id } = side.player;
    const expected = withoutOwnMark(await told(side, chatId), id);
    const [listed] = (await side.player.send(api.ChatsDocument, { offset: 0, limit: 9 })).chats;
    const isTold = () =>
      isDeepStrictEqual(withoutOwnMark(side.messages(), id), expected) &&
      isDeepStrictEqual(side.summary(), listed);
    // What got lost is noticed once it is calm.
    await until(isTold, 'the same conversation').catch(() => undefined);
    assert.deepEqual(withoutOwnMark(side.messages(), id), expected);
    assert.deepEqual(side.summary(), listed);
    const texts = expected.map(({ text }) => text.replaceAll('!', ''));
    assert.equal(new Set(texts).size, texts.length, 'none was sent twice');
  }
});

test('what an account has not sent yet ends with it', async () => {
  const { ann, chatId } = await talk();
  let opened = (_id: string) => {};
  const { client } = ann.player;
  await ann.say('Hi');
  const message = { ...ann.messages()[0]!, id: 'optimistic-x' };
  const sending = ann.outbox.send({
    place: 'a person',
    content: { text: 'Bye' },
    message,
    open: () =>
      new Promise((done) => {
        opened = done;
      }),
  });
  await sleep(10);
  assert.equal(ann.pending().length, 1);
  changesOf(client.cache).forget();
  opened(chatId);
  await sending;
  assert.deepEqual(ann.pending(), []);
  assert.equal((await told(ann, chatId)).length, 1);
});
