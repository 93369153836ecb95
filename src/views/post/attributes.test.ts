import {
  getPostAttributesForBust,
  getPostAttributesForCashout,
  getPostAttributesForExpense,
  getPostAttributesForPost,
  getSubtitleForPostOrBreakOrBag,
  type PostAttribute,
} from './attributes';

const tournament = { symbol: '$', type: 'Tournament' };
const cashgame = { symbol: '$', type: 'Cashgame' };
const update = { chipStack: 25_000, bigBlind: 500, playersLeft: 30, totalEntries: 120 };
const write = (rows: PostAttribute[]) => rows.map(({ label, value }) => `${label} ${value}`);

test.each([
  [getPostAttributesForPost(update, tournament), ['Chipstack 25k', '(bb 500) 50bbs']],
  [getPostAttributesForPost({ chipStack: 1250.5 }, cashgame), ['Chipstack $1,250.50']],
  [getPostAttributesForPost({ bigBlind: 500, text: '' }, tournament), ['Big Blind 500']],
  [getPostAttributesForPost({ bigBlind: 10, text: 'Card dead' }, cashgame), []],
  [
    getPostAttributesForBust({ finishedPlace: 7, amountCashed: 1500 }, tournament),
    ['Position 7th', 'Cashed $1,500'],
  ],
  [getPostAttributesForBust({ amountCashed: 0 }, tournament), []],
  [getPostAttributesForCashout({}, cashgame), ['Cashout $0']],
  [
    getPostAttributesForExpense({ category: 'rebuy', amount: 200 }, { ...cashgame, isBuyin: true }),
    ['Buyin $200'],
  ],
  [getPostAttributesForExpense({ category: 'food', amount: 20 }, cashgame), []],
])('the figures of an event', (rows, expected) => {
  expect(write(rows)).toEqual(expected);
});

test.each([
  [update, 20_000, '30 / 120 players left | 80k avg stack'],
  [{ ...update, playersLeft: 90, totalEntries: 1400 }, 60_000, '90 / 1400 players left | 933k avg stack'],
  [{ totalEntries: 200 }, 20_000, '200 total entries'],
  [{}, 20_000, undefined],
])('the field of a tournament: %j', (event, startingStack, expected) => {
  expect(getSubtitleForPostOrBreakOrBag(event, startingStack)).toBe(expected);
});
