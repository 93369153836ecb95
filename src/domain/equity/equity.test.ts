import { compareHands } from '../hand/index.ts';
import { dealAllBoards, dealAllBoardsBeforeFlop } from './equity.ts';
import { calculateEquity } from './index.ts';
import { getHandValue, parseCard } from './value.ts';

const cards = (text: string) => text.match(/../g) ?? [];
const codes = (text: string) => cards(text).map((card) => parseCard(card)!);

test('the fast value orders hands as the ranking that decides pots does', () => {
  const deck = [...'23456789TJQKA'].flatMap((rank) => [...'cdhs'].map((suit) => rank + suit));
  let seed = 11;
  const deal = (count: number) => {
    const dealt = new Set<string>();
    while (dealt.size < count) {
      seed = (seed * 48271) % 2147483647;
      dealt.add(deck[seed % 52]!);
    }
    return [...dealt];
  };
  const value = (hand: string[]) =>
    getHandValue(...(codes(hand.join('')) as Parameters<typeof getHandValue>));
  for (let round = 0; round < 4000; round++) {
    const dealt = deal(9);
    const board = dealt.slice(4);
    const [a, b] = [dealt.slice(0, 2), dealt.slice(2, 4)];
    const fast = Math.sign(value([...b, ...board]) - value([...a, ...board]));
    expect([dealt, fast]).toEqual([dealt, compareHands(a.join(''), b.join(''), board.join(''))]);
  }
});

test.each([
  // 9 hearts, 3 aces and 3 kings of 44 rivers
  ['AhKh QsQd', '2h7hTc3s', [34.09, 65.91]],
  ['AhKh QsQd', '2h7hTc3s4h', [100, 0]],
  ['2h3h 2c3c 4d5s', 'AsKsQsJsTs', [33.33, 33.33, 33.33]],
])('%s on %s win %j percent', (hands, board, expected) => {
  expect(calculateEquity({ hands: hands.split(' ').map(cards), board: cards(board) })).toEqual(expected);
});

test('before the flop all boards count, though few are dealt', () => {
  const hands = ['AsKs', 'QhQd', 'JhTh'].map(codes);
  const quick = dealAllBoardsBeforeFlop(hands);
  const plain = dealAllBoards(hands, []);
  expect(quick.boards).toBe(plain.boards);
  quick.won.forEach((won, at) => {
    expect(won).toBeCloseTo(plain.won[at]!, 5);
  });
});

test.each([
  ['AhKh QsQd', '2h7h'],
  ['AhKh AhQd', ''],
  ['AhKh QsQd', 'Ah7hTc'],
  ['Ah QsQd', ''],
])('%s on %s can not be calculated', (hands, board) => {
  expect(() => calculateEquity({ hands: hands.split(' ').map(cards), board: cards(board) })).toThrow();
});
