import { namedReactions } from './reactions.ts';

/** In characters. Any number of accents can stand on one sign. */
const LONGEST_EMOJI = 30;

/** A name or one emoji, as the pickers offer them. Only the server asks: phones can't tell where a sign ends. */
export function isReaction(type: string): boolean {
  if (namedReactions.has(type)) return true;
  const [first, second] = new Intl.Segmenter().segment(type);
  return (
    !!first &&
    !second &&
    type.length <= LONGEST_EMOJI &&
    /\p{Extended_Pictographic}|\p{Emoji_Modifier}|\p{Regional_Indicator}{2}|\u20E3/u.test(type)
  );
}
