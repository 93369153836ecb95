/** Players type cards without brackets (AhKd); the app's texts hold them in brackets ([Ah][Kd]). */

const R = '[AKQJT2-9]';
const S = '[cdhsxo]';

const pair = (ranks: string, suits: string) =>
  Array.from({ length: Math.min(ranks.length, suits.length) }, (_, i) => `[${ranks[i]}${suits[i]}]`).join('');
const ranksOf = (token: string) => token.replace(/[a-z]/g, '');
const suitsOf = (token: string) => token.replace(/[^a-z]/g, '');

/** In the order in which they are tried: a longer form must not be taken for a shorter one. */
const forms: { pattern: string; write: (token: string) => string }[] = [
  { pattern: `${R}{3,}${S}{3,}`, write: (token) => pair(ranksOf(token), suitsOf(token)) },
  { pattern: `(?:${R}${S}?){3,5}`, write: (token) => writeCards(token) },
  { pattern: `${R}${R}o`, write: (token) => pair(ranksOf(token), 'xx') },
  { pattern: `${R}${R}[cdhsx]`, write: (token) => `${pair(ranksOf(token), 'xx')} suited` },
  { pattern: `${R}${S}${R}${S}`, write: (token) => writeCards(token) },
  { pattern: `${R}${R}${S}${S}`, write: (token) => pair(ranksOf(token), suitsOf(token)) },
  { pattern: `${R}${S}`, write: (token) => writeCards(token) },
];

const writeCards = (token: string) =>
  token.replace(/([AKQJT2-9])([a-z]?)/g, (_, rank, suit) => `[${rank}${suit || 'x'}]`);

// The 5x of 2.5x and cards that stand in brackets are no words of their own.
const word = (pattern: string) => new RegExp(`(?<![\\wÀ-ɏ[.,])(?:${pattern})(?![\\wÀ-ɏ\\]])`, 'g');
const words = forms.map(({ pattern, write }) => ({ pattern: word(pattern), write }));

const bettingWord =
  /(?:rais(?:e|es|ed|ing)|bet(?:s|ting)?|call(?:s|ing)?|checks?|folds?|all-?in|shoves?|jams?|opens?|(?:bets?|raises?)\s+to|(?:makes?|made)\s+it)\s*$/;

/** Whether the player writes of an amount here: the 3x of "raise 3x" is no card. */
export const isBettingContext = (text: string, position: number) =>
  bettingWord.test(text.slice(Math.max(0, position - 20), position).toLowerCase());

export const hasCardShorthand = (text: string) =>
  text.length >= 2 &&
  words.some(({ pattern }) =>
    [...text.matchAll(pattern)].some((token) => !isBettingContext(text, token.index)),
  );

/**
 * Puts the cards of a text in brackets. `onlySure` leaves alone what may as well be a number or a
 * time ("won 345", "played 4h"): nobody asked for it when a saved text is opened.
 */
export function formatCardShorthand(text: string, { onlySure = false } = {}): string {
  return words.reduce(
    (current, { pattern, write }) =>
      current.replace(pattern, (token, position: number) =>
        isBettingContext(current, position) || (onlySure && !/[AKQJT]/.test(token)) ? token : write(token),
      ),
    text,
  );
}
