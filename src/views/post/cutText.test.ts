import { calculateEllipsizeLengthForMaxHeight } from './cutText';

test.each([
  ['ten lines below a post without pictures', 'a'.repeat(400), 350, undefined],
  ['ten lines below one with pictures', 'a'.repeat(400), 150, 320],
  ['short lines', 'a\n'.repeat(20), 150, 16],
  ['emojis, each one character', '🦈'.repeat(400), 150, 320],
])('%s', (_, text, limit, length) => {
  expect(calculateEllipsizeLengthForMaxHeight(text, limit)).toBe(length);
});
