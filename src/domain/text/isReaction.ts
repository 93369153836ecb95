import { namedReactions } from './reactions.ts';

/** A name or one emoji, as the pickers offer them. Only the server asks: phones can't tell where a sign ends. */
export function isReaction(type: string): boolean {
  if (namedReactions.has(type)) return true;
  const [first, second] = new Intl.Segmenter().segment(type);
  return (
    !!first &&
    !second &&
    /\p{Extended_Pictographic}|\p{Emoji_Modifier}|\p{Regional_Indicator}{2}|\u20E3/u.test(type)
  );
}
