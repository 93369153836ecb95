import { calculateEllipsizeLengthForMaxHeight, shorten } from './cutText';

test.each([
  ['ten lines below a post without pictures', 'a'.repeat(400), 350, undefined],
  ['ten lines below one with pictures', 'a'.repeat(400), 150, 320],
  ['short lines', 'a\n'.repeat(20), 150, 16],
  ['emojis, each one character', '🦈'.repeat(400), 150, 320],
])('%s', (_, text, limit, length) => {
  expect(calculateEllipsizeLengthForMaxHeight(text, limit)).toBe(length);
});

test('a shortened text holds the dots too', () => {
  expect([shorten('river', 4), shorten('river', 5)]).toEqual(['riv…', 'river']);
});
