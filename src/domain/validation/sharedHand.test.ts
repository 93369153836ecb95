/*
 * Feeds the reader one sound hand and a list of broken ones. The sound hand must come back with
 * equal content, while the broken inputs must give undefined rather than throw.
 */
import { aHand } from '../hand/aHand.ts';
import { readSharedHand } from './sharedHand.ts';

const hand = aHand({
  actions: 'SB BET 1, BB RAISE 2, BTN RAISE 6, SB FOLD, BB CALL 6, FLOP, BB CHECK',
  cards: { BTN: 'AhKx' },
  board: 'Qs7d2c',
});
/**
 * Two layers of JSON, because the reader parses the outer text, takes its data and parses that
 * once more.
 */
const send = (record: unknown) => JSON.stringify({ data: JSON.stringify(record) });
const sendWith = (history: object) => send({ ...hand, history: { ...hand.history, ...history } });

test('a hand arrives as it was recorded', () => {
  expect(readSharedHand(send(hand))).toEqual(JSON.parse(JSON.stringify(hand)));
});

// The long inputs stop at different limits: 2000 checks make about 82,000 characters, so they pass
// the length limit of 100,000 and fail at 300 actions, while the note of 160,000 characters is
// turned away before any parsing.
test.each([
  ['no JSON', 'hand'],
  ['nothing in it', JSON.stringify({ data: null })],
  ['no text in a text', JSON.stringify({ data: hand })],
  ['a hand of an old version', send({ ...hand, version: 2 })],
  ['a time that no clock shows', send({ ...hand, timestamp: 1e20 })],
  ['a table of two', sendWith({ nbOfSeats: 2 })],
  ['a button beside the table', sendWith({ buttonSeatIndex: 0.5 })],
  ['an action that nobody knows', sendWith({ actions: [{ type: 'JUMP', position: 'SB' }] })],
  ['a bet without an amount', sendWith({ actions: [{ type: 'BET', position: 'SB' }] })],
  ['thousands of actions', sendWith({ actions: Array(2000).fill({ type: 'CHECK', position: 'SB' }) })],
  ['thousands of cards', sendWith({ seatInfo: { SB: { cards: 'Ah'.repeat(2000) } } })],
  ['a text that fills a book', send({ ...hand, note: 'No way! '.repeat(20_000) })],
])('%s is no hand', (_, data) => expect(readSharedHand(data)).toBeUndefined());
