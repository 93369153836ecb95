import { calculateEllipsizeLengthForMaxHeight, shorten } from './cutText';

test.each([
  ['ten lines below a post without pictures', 'a'.repeat(400), 350, undefined],
  ['ten lines below one with pictures', 'a'.repeat(400), 150, 320],
  ['short lines', 'a\n'.repeat(20), 150, 16],
  ['emojis, each one character', '🦈'.repeat(400), 150, 320],
])('%s', (_, text, limit, length) => {
  expect(calculateEllipsizeLengthForMaxHeight(text, limit)).toBe(length);
});

test.each([
  ['river', 4, 'riv…'],
  ['river', 5, 'river'],
  ['Well played, @ann_b!', 18, 'Well played, …'], // "@ann" is somebody else
  ['See https://example.org now', 25, 'See https://example.org …'],
])('%s is shortened to %i characters, the dots among them', (text, length, short) => {
  expect(shorten(text, length)).toBe(short);
});
