/*
 * Puts two players into one conversation and disturbs the network between them, to see that
 * messages arrive once, in order and without loss. `talkTo` opens a chat and returns what one side
 * can do there. The first test has both sides in a browser, the second writes as Bob straight to
 * the server, and the third reloads the app in the middle of sending.
 */
import type { Browser, Locator, Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

test.use({ scene: 'fullHouse' });

/** What a player sees and does in the conversation with somebody. */
async function talkTo(page: Page, name: string) {
  // The Messages button must be in reach, so a chat that is open has to be left or the page
  // reloaded before this is called again.
  await page.getByRole('button', { name: /^Messages/ }).click();
  await page.getByTestId('ChatConversationListScreen').getByText(name).click();
  const screen = page.getByTestId('ChatConversationScreen');
  const field = screen.getByRole('textbox');
  // Two presses within a moment count as one.
  const send = () => screen.getByRole('button', { name: 'Send' }).click({ delay: 300 });
  return {
    field,
    send,
    // The field is a textarea that can hold the same words. Leaving it out keeps a draft from
    // passing as a sent message.
    message: (text: string) => screen.getByText(text, { exact: true }).and(page.locator(':not(textarea)')),
    async say(text: string) {
      await field.fill(text);
      await send();
    },
  };
}

/** A player with a mouse and a keyboard. */
async function open(browser: Browser, url: string, email: string) {
  const viewport = { width: 360, height: 740 };
  const context = await browser.newContext({ baseURL: url, viewport, hasTouch: false });
  const page = await context.newPage();
  await signIn(page, email);
  return page;
}

/**
 * Drags from 10 pixels inside the message to 100 pixels further right. The eight steps give the
 * page moves in between, as a hand would, instead of one jump.
 */
async function pull(page: Page, message: Locator) {
  const { x, y } = (await message.boundingBox())!;
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + 110, y + 10, { steps: 8 });
  await page.mouse.up();
}

test('two players talk, and what a bad network keeps back comes once and in its order', async ({
  page,
  browser,
  server,
}) => {
  await signIn(page);
  const ann = await talkTo(page, 'Bob Baker');
  const bobsPage = await open(browser, server.url, 'bob@example.org');
  // The first request for the chat fails, and its messages must still appear without any help from
  // Bob.
  await server.disturbNext('Chat', { status: 500 });
  const bob = await talkTo(bobsPage, 'Ann Archer');
  await expect(bob.message('Main event in an hour. Wish me luck!')).toBeVisible();

  // Dragged to the right, a card is answered, not opened.
  await pull(bobsPage, bobsPage.getByRole('button', { name: /AK in BTN/ }).last());
  // Cancel exists only if the drag has started a reply, so this press also proves it.
  await bobsPage.getByTestId('ChatInputReplyTo').getByRole('button', { name: 'Cancel' }).click();

  // It stands there before the server knows of it, and stays where it is.
  await server.disturbNext('SendMessage', { delay: 1500 });
  await ann.say('Seat 4 is open.');
  await expect(ann.message('Seat 4 is open.')).toBeInViewport();
  await expect(ann.field).toHaveValue('');
  // Taken while the server still holds the message back, and compared once Bob has it: the
  // confirmed message must not jump.
  const place = await ann.message('Seat 4 is open.').boundingBox();
  await expect(bob.message('Seat 4 is open.')).toBeInViewport();
  expect(await ann.message('Seat 4 is open.').boundingBox()).toEqual(place);

  await server.disturbNext('SendMessage', { status: 500 });
  await bob.field.fill('Coming!');
  await bob.field.press('Enter');
  await expect(bobsPage.getByText('Failed to send message')).toBeVisible();
  await expect(bob.field).toHaveValue('Coming!');
  await expect(bob.message('Coming!')).toHaveCount(0);
  // Bob sends the same text again after a failure, and this time loses the answer. The count of
  // one further down shows that it was not doubled.
  await server.disturbNext('SendMessage', { loseAnswer: true });
  await bob.send();
  await expect(ann.message('Coming!')).toBeInViewport();

  // Ann writes three messages while Bob is cut off. He must get them after reconnecting, in the
  // order in which she wrote them.
  await bobsPage.context().setOffline(true);
  for (const text of ['Hurry,', 'they call', 'your name.']) await ann.say(text);
  await expect(bob.message('Coming!')).toHaveCount(1);
  await bobsPage.context().setOffline(false);
  await expect(bob.message('your name.')).toBeInViewport();
  const texts = ['Seat 4 is open.', 'Coming!', 'Hurry,', 'they call', 'your name.'];
  for (const side of [ann, bob]) {
    const heights = await Promise.all(texts.map(async (text) => (await side.message(text).boundingBox())!.y));
    // `toSorted` returns a copy, so this compares the heights as found with the same in rising
    // order: 100, 140, 180 passes, while 100, 180, 140 would mean two messages changed places.
    expect(heights).toEqual(heights.toSorted((one, other) => one - other));
  }

  // Holding the button for half a second makes this a long press, which opens the menu.
  await ann.message('they call').click({ delay: 500 });
  await page.getByRole('button', { name: 'Edit message' }).click();
  await expect(ann.field).toHaveValue('they call');
  await ann.say('they called');
  await expect(bob.message('they called')).toBeVisible();
  await expect(bob.message('edited')).toHaveCount(1);

  await pull(bobsPage, bob.message('Hurry,'));
  await bob.say('I run!');
  // 'Hurry,' stands in the chat twice by now. Searching inside the reply finds the quote and not
  // the message itself.
  const reply = page.getByRole('group', { name: /^Bob Baker: I run!/ });
  await expect(reply.getByText('Hurry,')).toBeVisible();
});

test('a reader at the end follows whatever comes at once, and further up sees what has changed there', async ({
  page,
  server,
}) => {
  // Requests made directly, without a page for Bob, allow many messages within a moment.
  const post = async (path: string, body: object, authorization = '') => {
    const headers = { authorization, 'content-type': 'application/json' };
    return (await fetch(server.url + path, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  };
  const { idToken } = await post('/identity/log-in', { email: 'bob@example.org', password: 'secret' });
  const ask = async (query: string) => (await post('/graphql', { query }, idToken)).data;
  const { chats } = await ask('{ chats(input: { offset: 0, limit: 9 }) { id title } }');
  const { id } = chats.find(({ title }: { title: string }) => title === 'Ann Archer');
  const say = (text: string) =>
    ask(`mutation { sendMessage(input: { chatId: "${id}", text: "${text}" }) { id } }`);

  await signIn(page);
  const ann = await talkTo(page, 'Bob Baker');
  await expect(ann.message('Main event in an hour. Wish me luck!')).toBeInViewport();
  // The first and the last message are awaited by themselves, so they enclose the sixty between
  // them, which are sent together and may arrive in any order.
  const first = await say('Hand 0');
  await Promise.all(Array.from({ length: 60 }, (_, place) => say(`Hand ${place + 1}`)));
  await say('Out.');
  await expect(ann.message('Out.')).toBeInViewport();

  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  // The edit comes after Ann has left the chat, and it hits the oldest of 62 new messages, far
  // above the end where she comes back in.
  await ask(
    `mutation { editMessage(input: { messageId: "${first.sendMessage.id}", text: "Ten hands" }) { id } }`,
  );
  await page.reload();
  await talkTo(page, 'Bob Baker');
  await expect(ann.message('Out.')).toBeInViewport();
  // The wheel scrolls what lies under the mouse, so it must be over the messages.
  await page.mouse.move(200, 400);
  // Each round scrolls 300 pixels up and looks for 200 milliseconds. The short limit keeps the
  // scrolling going until older messages have loaded.
  await expect(async () => {
    await page.mouse.wheel(0, -300);
    await expect(ann.message('Ten hands')).toBeInViewport({ timeout: 200 });
  }).toPass();
});

test('a message that fails once its chat was left waits there, also after a new start', async ({
  page,
  server,
}) => {
  await signIn(page);
  await server.disturbNext('SendMessage', { delay: 1000, status: 500 });
  await (await talkTo(page, 'Bob Baker')).say('Seat 4 is open.');
  // Ann is out of the chat before the delayed refusal comes, so the failure must be told on
  // another screen.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Failed to send message')).toBeVisible();
  await page.reload();
  const ann = await talkTo(page, 'Bob Baker');
  await expect(ann.field).toHaveValue('Seat 4 is open.');
  // The app is closed before it can hear of the failure, then before it hears that the message has arrived.
  for (const [disturbance, left] of [
    [{ delay: 3000, status: 500 }, 'Seat 4 is open.'],
    [{ loseAnswer: true }, ''],
  ] as const) {
    await server.disturbNext('SendMessage', disturbance);
    // The reload may come only after the request has left, yet before its answer. The first round
    // ends in a refusal and keeps the text; in the second the message has arrived, so the field
    // must be empty.
    const sending = page.waitForRequest((request) => /SendMessage/.test(request.postData() ?? ''));
    await ann.send();
    await sending;
    await page.reload();
    await talkTo(page, 'Bob Baker');
    await expect(ann.field).toHaveValue(left);
  }
  // Two refused attempts and one with a lost answer leave a single message.
  await expect(ann.message('Seat 4 is open.')).toHaveCount(1);
  await expect(ann.message('Seat 4 is open.')).toBeInViewport();
});
