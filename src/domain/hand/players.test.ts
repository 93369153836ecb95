/*
 * Checks that a posted blind alone is no voluntary bet, while a later call or a straddle is.
 */
import { aHand } from './aHand.ts';
import { isVpip } from './index.ts';

const posts = 'SB BET 1, BB RAISE 2';
// The big blind's post is a RAISE, so only a second bet counts.
test.each([
  ['BB', 'BTN CALL 2, SB FOLD, BB CHECK', false],
  ['BB', 'BTN RAISE 6, SB FOLD, BB CALL 6', true],
  ['SB', 'BTN FOLD, SB CALL 2', true],
  ['SB', 'BTN FOLD, SB FOLD', false],
  ['BTN', 'BTN STRADDLE 4, SB FOLD, BB FOLD', true],
  ['BTN', 'BTN FOLD', false],
])('%s after %s came in of their own will: %s', (position, actions, isVoluntary) => {
  expect(isVpip(aHand({ actions: `${posts}, ${actions}` }), position)).toBe(isVoluntary);
});
