import { getReaction, getReactionCounts } from './reactions';

const likes = (...given: string[]) =>
  given.map((one) => {
    const [userId = '', type = ''] = one.split(' ');
    return { userId, type };
  });

test.each([
  [likes('ann fire', 'bob like', 'cleo fire'), ['like', 'heart', 'eyes'], 'fire 2, like 1 (own), heart 0'],
  [[], ['like', 'heart'], 'like 0, heart 0'],
  [likes('ann fire', 'bob 🔥', 'cleo like'), ['like', 'heart'], '🔥 2 (own), like 1'],
  [likes('ann a', 'ann b', 'cleo c'), ['like', 'heart'], 'a 1, b 1, c 1'],
])('reactions %j with %j suggested', (given, suggestedLikes, answer) => {
  const counts = getReactionCounts({ likes: given, selfUserId: 'bob', suggestedLikes });
  const texts = counts.map(({ type, count, isSelf }) => `${type} ${count}${isSelf ? ' (own)' : ''}`);
  expect(texts.join(', ')).toBe(answer);
});

test('only the old names stand for an emoji', () => {
  expect(['like', '🦈', 'toString'].map(getReaction)).toEqual(['👍', '🦈', 'toString']);
});
