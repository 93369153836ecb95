import { isReaction } from '@/domain/text/isReaction';
import { addRecent } from './categories';
import { searchEmojis } from './search';
import { loadEmojiTable } from './table';

const table = loadEmojiTable('de');
const cook = '\u{1F468}\u200D\u{1F373}';

test.each([
  ['SHARK', '🦈'],
  ['hund', '🐶'], // the player's own language
  ['thumbs up ', '👍'], // as keyboards complete it
])('%s finds %s once, and sends nothing', async (text, emoji) => {
  const { matches, written } = searchEmojis(text, await table);
  expect(matches.filter((entry) => entry.emoji === emoji)).toHaveLength(1);
  expect(written).toBeUndefined();
});

test.each([
  ['🔥', '🔥'],
  ['nice 🔥🃏', '🔥'], // of several the last one of the table
  [cook, cook], // neither the man nor the pan
  ['\u{1F468}\u{1F3FD}\u200D\u{1F373}', cook], // with a skin tone
  ['\u2764', '\u2764\uFE0F'], // some keyboards leave out what asks for a picture
  ['🇦🇩🇪🇸', '🇪🇸'], // no flag of Germany between the two
  ['\u{1F9D1}\u200D\u{1FA70}', undefined], // a dancer that the table lacks
])('%s in the search sends %s', async (text, emoji) => {
  expect(searchEmojis(text, await table).written?.emoji).toBe(emoji);
});

test('whatever is offered is one reaction, and no other text is', async () => {
  expect((await table).filter(({ emoji }) => !isReaction(emoji))).toEqual([]);
  expect(['', 'Hi', '7', '🔥🔥', 'toString'].filter(isReaction)).toEqual([]);
});

test('the last 18 are remembered, each of them once', async () => {
  const [oldest, ...others] = (await table).slice(100, 119);
  const recent = [...others.slice(1), oldest!];
  expect(addRecent(oldest!, recent)).toEqual([oldest, ...others.slice(1)]);
  expect(addRecent(others[0]!, recent)).toEqual(others);
});
