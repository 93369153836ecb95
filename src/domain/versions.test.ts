/*
 * Compares pairs of versions; 23.9 must precede 23.10, which a comparison as text would get wrong.
 */
import { isOlderVersion } from './versions.ts';

test.each([
  ['23.0.0', '23.1', true],
  ['23.9.0', '23.10.0', true],
  ['23.0.0-beta', '23.0.0', true],
  ['23.0.0', '23', false],
  ['23.0.0', '22.9.9', false],
  ['23.0.0', 'soon', false],
  ['23.0.0', '', false],
])('%s comes before %s: %s', (version, other, isOlder) =>
  expect(isOlderVersion(version, other)).toBe(isOlder),
);
