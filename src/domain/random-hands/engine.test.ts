import { Bot, formatAction, Hand, type HandMeta } from './index.ts';

const table = (seats: number, settings: Partial<HandMeta> = {}, stack = 100) =>
  new Hand({
    players: Array.from({ length: seats }, (_, seat) => ({ id: `p${seat}`, startStack: stack })),
    ...settings,
  });

/** "RAISE 10, FOLD, DEAL AhKd7c" */
function play(hand: Hand, steps: string): void {
  for (const step of steps.split(', ').filter(Boolean)) {
    const [name, value] = step.split(' ');
    hand.do(name!, name === 'DEAL' ? value!.match(/../g)! : value ? Number(value) : undefined);
  }
}

const started = (hand: Hand, steps = '') => {
  play(hand, steps ? `START, ${steps}` : 'START');
  return hand;
};

const records = (hand: Hand) => hand.exportable.actions.map(({ type }) => type);

/** Whose turn, what they may do, the price and the range. */
const turn = (hand: Hand) => {
  const { current, options } = hand.state;
  if (options.isDealer) return `deal ${options.cards}`;
  const range = options.range ? ` ${options.range.min}-${options.range.max}` : '';
  return `${current}: ${options.options?.join(' ')} ${options.priceToCall ?? ''}${range}`;
};

test.each<[string, Hand, steps: string, expected: string]>([
  ['three seats', table(3), '', '2: RAISE FOLD CALL 2 4-100'],
  ['two seats', table(2), '', '0: RAISE FOLD CALL 1 4-100'],
  ['two seats on the flop', table(2), 'CALL, CHECK, DEAL AhKd7c', '0: CHECK FOLD BET  2-98'],
  ['the big blind’s option', table(3), 'CALL, CALL', '1: RAISE CHECK FOLD  4-100'],
  ['all have acted', table(3), 'CALL, CALL, CHECK', 'deal 3'],
  ['the turn is next', table(3), 'CALL, CALL, CHECK, DEAL AhKd7c, CHECK, CHECK, CHECK', 'deal 1'],
  ['pot limit', table(3, { limit: 'pot' }), '', '2: RAISE FOLD CALL 2 4-7'],
  ['a pot-sized raise', table(3, { limit: 'pot' }), 'RAISE 7', '0: RAISE FOLD CALL 6 12-23'],
  ['one pays the antes of all', table(4, { ante: 1, bbAnte: true }), '', '2: RAISE FOLD CALL 2 4-100'],
  ['its option', table(4, { ante: 1, bbAnte: true }), 'CALL, CALL, CALL', '1: RAISE CHECK FOLD  4-96'],
  ['a straddle', table(6, { straddles: [[2, 4]] }), '', '3: RAISE FOLD CALL 4 6-100'],
  [
    'the straddler’s option',
    table(6, { straddles: [[2, 4]] }),
    'CALL, FOLD, CALL, CALL, CALL',
    '2: RAISE CHECK FOLD  6-100',
  ],
  [
    'the straddler faces a raise',
    table(6, { straddles: [[2, 4]] }),
    'RAISE 10, FOLD, FOLD, FOLD, FOLD',
    '2: RAISE FOLD CALL 6 16-100',
  ],
  [
    'after the last straddler',
    table(6, {
      straddles: [
        [2, 4],
        [3, 8],
        [5, 16],
      ],
      mississippi: 5,
    }),
    '',
    '0: RAISE FOLD CALL 15 24-100',
  ],
  [
    'a gap between straddlers',
    table(6, {
      straddles: [
        [2, 4],
        [4, 8],
        [5, 16],
      ],
    }),
    '',
    '3: RAISE FOLD CALL 16 24-100',
  ],
])('%s', (_, hand, steps, expected) => {
  expect(turn(started(hand, steps))).toBe(expected);
});

test('who raised and was called is not asked again, though the small blind is all in', () => {
  const players = [1, 50, 50].map((startStack) => ({ startStack }));
  expect(turn(started(new Hand({ ante: 1, bbAnte: true, players }), 'RAISE 10, CALL'))).toBe('deal 3');
});

test('START posts what is due', () => {
  expect(records(started(table(4, { ante: 1, bbAnte: true })))).toEqual(
    'SKIP POST_ANTE SKIP SKIP POST_SB POST_BB'.split(' '),
  );
  expect(records(started(table(3, { ante: 1 })))).toEqual(
    'POST_ANTE POST_ANTE POST_ANTE POST_SB POST_BB'.split(' '),
  );
  expect(started(table(4, { ante: 1, bbAnte: true })).state.potsize).toBe(4);
});

test('refused steps change nothing', () => {
  const hand = started(table(3));
  const before = hand.exportable.actions;
  expect(() => hand.do('start')).toThrow('Game already started.');
  expect(() => hand.do('CHECK')).toThrow('Unable to CHECK now!');
  expect(() => hand.do('RAISE', 3)).toThrow('Unable to RAISE now!');
  expect(() => hand.do('call')).toThrow('Invalid action provided!');
  expect(hand.exportable.actions).toBe(before);
});

test('a step is taken back together with the turns passed after it', () => {
  const hand = started(table(6, { straddles: [[2, 4]] }));
  hand.undo();
  expect(records(hand)).toEqual(['POST_SB', 'POST_BB']);
  hand.reset();
  expect(hand.state.didStart).toBe(false);
});

test('the history to read', () => {
  const hand = started(table(3), 'CALL, CALL, CHECK, DEAL AhKd7c, BET 4, FOLD, CALL, DEAL 2s, BET 94, FOLD');
  expect(hand.handHistory).toBe(
    `SB posts sb 1.
BB posts bb 2.

BTN calls (2).
SB calls (1).
BB checks.

Pot 6.
The flop comes Ah Kd 7c.

SB bets 4.
BB folds.
BTN calls (4).

Pot 14.
The turn is the 2s.

SB bets 94 (allin).
BTN folds.`,
  );
  expect(hand.state.players.map(({ profit }) => profit)).toEqual([8, -2, -6]);
  expect(started(table(3, { straddles: [[2, 4]] })).handHistory).toContain(
    '{"payment":4,"allin":false,"increase":2,"total":4,"type":"STRADDLE"}',
  );
});

test('short stacks win only their part', () => {
  const cards = [
    ['As', 'Ad'],
    ['Ks', 'Kd'],
    ['Qs', 'Qd'],
  ];
  const stacks = [50, 100, 200];
  const hand = new Hand({ players: stacks.map((startStack, seat) => ({ startStack, cards: cards[seat] })) });
  play(hand, 'START, RAISE 200, CALL, CALL, DEAL 2c3c4h, DEAL 8h, DEAL 9s');
  const { winners, players, options } = hand.state;
  expect(winners).toEqual([
    { seat: 0, won: 150 },
    { seat: 1, won: 100 },
    { seat: 2, won: 100 },
  ]);
  expect(players.map(({ profit }) => profit)).toEqual([100, 0, -100]);
  expect(players.map(({ action }) => formatAction(action))).toEqual([undefined, undefined, undefined]);
  expect(options).toMatchObject({ canPlay: false });
});

test('random hands come to an end and pay out what went in', () => {
  let seed = 3;
  const random = () => {
    seed = (seed * 48271) % 2147483647;
    return seed / 2147483647;
  };
  const upTo = (most: number) => Math.floor(random() * (most + 1));
  for (let round = 0; round < 300; round++) {
    const deck = [...'23456789TJQKA'].flatMap((rank) => [...'cdhs'].map((suit) => rank + suit));
    const deal = (count: number) =>
      Array.from({ length: count }, () => deck.splice(upTo(deck.length - 1), 1)[0]!);
    const holeCards = random() < 0.7 ? 2 : 4;
    const seats = 2 + upTo(4);
    const hand = new Hand({
      ante: upTo(1),
      bbAnte: random() < 0.5,
      straddles: seats > 3 && random() < 0.4 ? [[2, 4]] : [],
      limit: random() < 0.5 ? 'pot' : 'no',
      holeCards,
      players: Array.from({ length: seats }, () => ({
        startStack: 1 + upTo(40),
        cards: random() < 0.8 ? deal(holeCards) : undefined,
      })),
    });
    const bot = new Bot(hand, random);
    hand.do('START');
    for (let step = 0; !hand.state.finished; step++) {
      expect(step).toBeLessThan(400);
      const { options } = hand.state;
      if (options.isDealer) hand.do('DEAL', deal(options.cards));
      else bot.play();
    }
    const { winners, totalPotsize, players } = hand.state;
    const won = winners.reduce((sum, winner) => sum + winner.won, 0);
    expect([round, won]).toEqual([round, expect.closeTo(totalPotsize, 6)]);
    expect(players.every(({ currentStack }) => currentStack >= 0)).toBe(true);
  }
});
