import { refuse } from './context.ts';

/** In characters: no page could draw a longer one. */
const LONGEST_TEXT = 100_000;
/** What isn't written at length is a name, a choice or an address, and stands beside all that its player does. */
export const LONGEST_NAME = 1000;
/** All of a record or a request together. A session with a thousand updates stays below it. */
const LONGEST_WHOLE = 500_000;

const longestFor = (field: string) =>
  /(text|token)$|^(bio|description|feedback|message|notes?)$/i.test(field) ? LONGEST_TEXT : LONGEST_NAME;

/** Refuses what others could not load. */
export function checkTexts(input: unknown) {
  const whole = JSON.stringify(input, (field, value) => {
    const longest = longestFor(field);
    if (typeof value === 'string' && value.length > longest)
      refuse(`A text may have up to ${longest} characters.`);
    return value;
  });
  if (whole?.length > LONGEST_WHOLE) refuse('This is too long.');
}

/**
 * What others get of a record. A phone's sync isn't refused for a text that is too long for them: that text alone stays
 * out, and all long ones where there are too many.
 */
export function cutForOthers(data: string): string {
  const cut = (record: string, longest: number) =>
    JSON.stringify(JSON.parse(record), (field, value) =>
      typeof value === 'string' && value.length > Math.min(longest, longestFor(field)) ? '' : value,
    );
  try {
    const shown = cut(data, LONGEST_TEXT);
    const short = shown.length > LONGEST_WHOLE ? cut(shown, LONGEST_NAME) : shown;
    if (short.length <= LONGEST_WHOLE) return short;
  } catch {
    // The store takes more than JSON.
  }
  return '{}';
}
