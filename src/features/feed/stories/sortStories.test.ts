import { sources } from '@/domain/sources';
import { findFirstUnseen, type Story, sortStories } from './sortStories';

const DAY = 24 * 60 * 60 * 1000;
const NOW = 100 * DAY;
/** A story whose items are so many days old. */
const story = (id: string, ages: number[], kind: Partial<Story> = {}) =>
  ({
    user: { id },
    isSelf: false,
    isSuggested: false,
    items: ages.map((age) => ({ timestamp: NOW - age * DAY })),
    ...kind,
  }) as Story;
const suggested = { isSuggested: true };

beforeEach(() => {
  sources.now = () => NOW;
});

test.each<[string, Story[], Record<string, number>, string]>([
  ['the newest first, the own one before all', [story('ann', [2]), story('bob', [3, 1])], {}, 'me bob ann'],
  ['seen to its end: a week older', [story('ann', [1]), story('bob', [5])], { ann: 1 }, 'me bob ann'],
  ['something new since then', [story('ann', [2, 1]), story('bob', [5])], { ann: 2 }, 'me ann bob'],
  ['suggested: two weeks older', [story('eve', [0], suggested), story('bob', [13])], {}, 'me bob eve'],
  [
    'suggested and seen: three weeks',
    [story('eve', [0], suggested), story('fay', [6], suggested), story('bob', [10])],
    { eve: 0, bob: 10 },
    'me bob fay eve',
  ],
  [
    'equals in reverse, nobody without items',
    [story('ann', [1]), story('bob', [1]), story('dan', [])],
    {},
    'me bob ann',
  ],
])('%s', (_, others, seenAges, order) => {
  const ends = Object.fromEntries(Object.entries(seenAges).map(([id, age]) => [id, NOW - age * DAY]));
  const query = { data: { stories: [...others, story('me', [], { isSelf: true })] } };
  const sort = (options = {}) =>
    sortStories({ query, lastKnownEndTimestampOfStory: ends, showSuggested: true, ...options })
      .map(({ user }) => user.id)
      .join(' ');
  expect(sort()).toBe(order);
  expect(`me ${sort({ hideEmptyStories: true })}`).toBe(order);
  expect(sort({ showSuggested: false })).not.toMatch(/eve|fay/);
});

test('a story goes on behind the newest item that was seen', () => {
  const ann = story('ann', [3, 2, 1]);
  const start = (seenAge?: number) =>
    findFirstUnseen(ann, seenAge === undefined ? {} : { ann: NOW - seenAge * DAY });
  expect([start(), start(3), start(1)]).toEqual([0, 1, -1]);
});
