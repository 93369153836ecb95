import assert from 'node:assert/strict';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { aHand } from '../../src/domain/hand/aHand.ts';
import { type Device, device, post, server, toRecord, until } from './device.ts';

const listeners = ({ id }: Device) => server.events.listenerCount(id);

test('a message reaches the other member and nobody else', async () => {
  const [ann, bob, eve] = await Promise.all([device(), device(), device()]);
  const { id: chatId } = (await ann.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat;
  assert.equal((await bob.send(api.CreateChatDocument, { userIds: [ann.id] })).createChat.id, chatId);
  const heard: string[] = [];
  const listen = ({ client }: Device, name: string) => [
    client.subscribe({ query: api.ChatUpdateDocument }).subscribe(({ data }) => {
      const update = data!.chatUpdate;
      const message = update.__typename === 'NewMessageUpdate' ? update.newMessage : update.changedMessage;
      heard.push(`${name} ${message.text}`);
    }),
    client
      .subscribe({ query: api.ReadUpdateDocument, variables: { input: { chatIds: [chatId] } } })
      .subscribe(() => heard.push(`${name} read`)),
    client
      .subscribe({ query: api.TypingUpdateDocument, variables: { input: { chatIds: ['other', chatId] } } })
      .subscribe(() => heard.push(`${name} typing`)),
  ];
  const subscriptions = [...listen(ann, 'ann'), ...listen(bob, 'bob'), ...listen(eve, 'eve')];
  await until(() => [ann, bob, eve].every((each) => listeners(each) === 3));

  await ann.send(api.TypingDocument, { chatId });
  const { id: messageId, sentAt } = (await ann.send(api.SendMessageDocument, { chatId, text: 'Hello' }))
    .sendMessage;
  await ann.send(api.EditMessageDocument, { messageId, text: 'Hi' });
  const unread = async () =>
    (await bob.send(api.ChatsDocument, { offset: 0, limit: 9 })).chats[0]?.unreadCount;
  assert.equal(await unread(), 1);
  await bob.send(api.MarkChatReadDocument, { chatId, lastMessageAt: sentAt });
  assert.equal(await unread(), 0);
  await until(() => heard.length > 5);
  // Each has a connection of their own, so only the order on each of them is certain.
  const { ann: annHeard, bob: bobHeard } = Object.groupBy(heard, (each) => each.split(' ')[0]!);
  assert.deepEqual(
    [annHeard, bobHeard],
    [
      ['ann Hello', 'ann Hi', 'ann read'],
      ['bob typing', 'bob Hello', 'bob Hi'],
    ],
  );
  assert.equal(heard.length, 6);

  await assert.rejects(bob.send(api.EditMessageDocument, { messageId, text: 'No' }), /Only its sender/);
  const attempts = [
    eve.send(api.SendMessageDocument, { chatId, text: 'Hello' }),
    eve.send(api.MessagesDocument, { chatId, limit: 30 }),
    eve.send(api.AddMessageLikeDocument, { messageId, type: '👍' }),
    eve.send(api.MuteChatDocument, { chatId, muted: true }),
  ];
  await Promise.all(attempts.map((attempt) => assert.rejects(attempt, /not a member/)));
  const { messages } = await ann.send(api.MessagesDocument, { chatId, limit: 1 });
  assert.deepEqual(messages[0]!.likes, []);
  assert.equal((await eve.send(api.ChatDocument, { id: chatId })).chat, null);

  for (const subscription of subscriptions) subscription.unsubscribe();
  await until(() => listeners(bob) === 0);
});

test('admins manage a group, the others may leave it', async () => {
  const [ann, bob, cleo] = await Promise.all([device(), device(), device()]);
  const created = await ann.send(api.CreateChatDocument, { userIds: [bob.id, cleo.id], title: 'Thursday' });
  const { id: chatId, adminIds } = created.createChat;
  assert.deepEqual(adminIds, [ann.id]);
  await assert.rejects(bob.send(api.EditChatMembersDocument, { chatId, userIds: [bob.id] }), /Only an admin/);
  await assert.rejects(bob.send(api.SetChatTitleDocument, { chatId, title: 'Bob' }), /Only an admin/);
  await assert.rejects(ann.send(api.LeaveChatDocument, { chatId }), /admin cannot leave/);
  await bob.send(api.LeaveChatDocument, { chatId });
  const edited = await ann.send(api.EditChatMembersDocument, { chatId, userIds: [cleo.id] });
  assert.deepEqual(
    edited.editChatMembers.participants.map(({ id }) => id),
    [ann.id, cleo.id],
  );
  const nameless = await ann.send(api.CreateChatDocument, { userIds: [bob.id, cleo.id], title: '  ' });
  assert.match(nameless.createChat.title!, /\S/);
});

test('whoever joins a group later has neither missed nor read what was written before', async () => {
  const [ann, bob, cleo] = await Promise.all([device(), device(), device()]);
  const { id: chatId } = (await ann.send(api.CreateChatDocument, { userIds: [bob.id], title: 'Friday' }))
    .createChat;
  const write = async (text: string) =>
    (await ann.send(api.SendMessageDocument, { chatId, text })).sendMessage;
  const invite = (...others: Device[]) =>
    ann.send(api.EditChatMembersDocument, { chatId, userIds: others.map(({ id }) => id) });
  const readers = async () =>
    (await ann.send(api.MessagesDocument, { chatId, limit: 9 })).messages.map((each) => each.seenByUserIds);
  const unread = async () =>
    (await cleo.send(api.ChatsDocument, { offset: 0, limit: 9 })).chats[0]?.unreadCount;
  const { sentAt } = await write('Who is in?');
  await invite(bob, cleo);
  assert.deepEqual([await readers(), await unread()], [[[]], 0]);
  await cleo.send(api.MarkChatReadDocument, { chatId, lastMessageAt: sentAt });
  assert.deepEqual(await readers(), [[cleo.id]]);

  for (const takeOut of [() => invite(bob), () => cleo.send(api.LeaveChatDocument, { chatId })]) {
    await takeOut();
    assert.equal(await unread(), undefined);
    await write('She is out.');
    await invite(bob, cleo);
    assert.equal(await unread(), 0);
  }
  assert.deepEqual(await readers(), [[], [], [cleo.id]]);
  await write('Welcome back');
  assert.equal(await unread(), 1);

  await cleo.send(api.ClearChatDocument, { chatId });
  await invite(bob);
  await invite(bob, cleo);
  assert.deepEqual((await cleo.send(api.MessagesDocument, { chatId, limit: 9 })).messages, []);
});

test('a message has a content, and what it shares is there', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const { id: chatId } = (await ann.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat;
  const send = (content: object) => ann.send(api.SendMessageDocument, { chatId, text: ' ', ...content });
  await assert.rejects(send({}), /needs a content/);
  await assert.rejects(send({ handId: 'none' }), /hand has not reached/);
  await assert.rejects(send({ stakingPackageId: 'none' }), /package has not reached/);
  const { id: messageId } = (await send({ text: 'Hi' })).sendMessage;
  await assert.rejects(ann.send(api.EditMessageDocument, { messageId, text: '' }), /needs a content/);
});

test('a card whose hand is deleted later leaves a line', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const { id: chatId } = (await ann.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat;
  const hand = aHand({ id: `hand of ${ann.id}` });
  const sync = (deletedAt?: number) => ann.sync({ hands: [{ ...toRecord(hand), public: false, deletedAt }] });
  const read = async () => {
    const { messages } = await bob.send(api.MessagesDocument, { chatId, limit: 1 });
    return messages.map(({ text, handBlurb }) => [text, handBlurb?.id]);
  };
  await sync();
  await ann.send(api.SendMessageDocument, { chatId, text: '', handId: hand.id });
  assert.deepEqual(await read(), [['', hand.id]]);
  await sync(Date.now());
  assert.deepEqual(await read(), [['Sent a hand', undefined]]);
});

test('a page of chats holds the latest, or the latest of those with news', async () => {
  const ann = await device();
  const chats: string[] = [];
  for (let place = 0; place < 4; place += 1) {
    const other = await device();
    const { id } = (await other.send(api.CreateChatDocument, { userIds: [ann.id] })).createChat;
    chats.push(id);
    if (place !== 3) await other.send(api.SendMessageDocument, { chatId: id, text: 'Hello' });
  }
  await ann.send(api.SendMessageDocument, { chatId: chats[0]!, text: 'Hi' });
  const { sentAt } = (await ann.send(api.SendMessageDocument, { chatId: chats[1]!, text: 'Hi' })).sendMessage;
  await ann.send(api.MarkChatReadDocument, { chatId: chats[1]!, lastMessageAt: sentAt });

  const read = async (offset: number, unreadOnly?: boolean) =>
    (await ann.send(api.ChatsDocument, { offset, limit: 2, unreadOnly })).chats.map(({ id }) =>
      chats.indexOf(id),
    );
  assert.deepEqual(
    [await read(0), await read(2)],
    [
      [1, 0],
      [3, 2],
    ],
  );
  assert.deepEqual([await read(0, true), await read(1, true)], [[0, 2], [2]]);
});

test('pages of messages leave no gap and repeat nothing', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const { id: chatId } = (await ann.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat;
  // Sent within the same millisecond, some of them.
  await Promise.all(
    Array.from({ length: 7 }, (_, index) =>
      ann.send(api.SendMessageDocument, { chatId, text: String(index) }),
    ),
  );
  const read: string[] = [];
  for (let beforeTimestamp: number | undefined; read.length < 7; ) {
    const { messages } = await bob.send(api.MessagesDocument, { chatId, limit: 3, beforeTimestamp });
    assert.ok(messages.length);
    read.push(...messages.map(({ text }) => text));
    beforeTimestamp = messages.at(-1)!.sentAt;
  }
  assert.deepEqual([...read].sort(), ['0', '1', '2', '3', '4', '5', '6']);
});

test('a push goes to the account that registered the device last, until the device gives its token up', async () => {
  const [ann, bob, cleo] = await Promise.all([device(), device(), device()]);
  const messages: string[] = [];
  server.events.on('push phone', ({ title, body }) => messages.push(`${title}: ${body}`));
  const { id: toAnn } = (await cleo.send(api.CreateChatDocument, { userIds: [ann.id] })).createChat;
  const { id: toBob } = (await cleo.send(api.CreateChatDocument, { userIds: [bob.id] })).createChat;
  await cleo.send(api.UpdateProfileDocument, { name: 'Cleo' });
  const write = async () => {
    await cleo.send(api.SendMessageDocument, { chatId: toAnn, text: 'for Ann' });
    await cleo.send(api.SendMessageDocument, { chatId: toBob, text: 'for Bob' });
    return messages.splice(0);
  };
  await ann.send(api.UpdateDeviceTokensDocument, { token: 'phone' });
  assert.deepEqual(await write(), ['Cleo: for Ann']);
  await bob.send(api.UpdateDeviceTokensDocument, { token: 'phone' });
  assert.deepEqual(await write(), ['Cleo: for Bob']);
  await bob.send(api.MuteChatDocument, { chatId: toBob, muted: true });
  assert.deepEqual(await write(), []);
  await bob.send(api.MuteChatDocument, { chatId: toBob, muted: false });
  assert.equal((await fetch(`${server.url}/push/phone`, { method: 'DELETE' })).status, 200);
  assert.deepEqual(await write(), []);
  assert.equal(
    (await post('/graphql', { query: 'mutation { updateDeviceTokens(input: { token: "phone" }) }' })).errors
      .length,
    1,
  );
});
