import type { EmojiEntry } from '@/state/types';

const JOINER = '\u200D';

/** Without skin tones and what asks for a picture, in which keyboards differ. */
const simplify = (text: string) => text.replace(/[\uFE0F\u{1F3FB}-\u{1F3FF}]/gu, '');

/** The emoji that a text holds. Those that are only parts of a longer one don't count. */
function findEmojis(text: string, emojis: readonly EmojiEntry[]): Set<string> {
  const found = new Set<string>();
  const isWord = !/[\u2000-\uFFFF]/.test(text);
  if (isWord) return found;
  const signs = simplify(text);
  const known = new Map(emojis.map(({ emoji, unified }) => [simplify(emoji), unified]));
  const longest = Math.max(...Array.from(known.keys(), (sign) => sign.length));
  for (let start = 0; start < signs.length; ) {
    let end = Math.min(signs.length, start + longest);
    while (end > start && !known.has(signs.slice(start, end))) end--;
    const unified = known.get(signs.slice(start, end));
    const isPart = signs[start - 1] === JOINER || signs[end] === JOINER;
    if (unified && !isPart) found.add(unified);
    start = Math.max(end, start + 1);
  }
  return found;
}

/** What a text finds by word, and the emoji itself when the text holds one: the last in the table's order. */
export function searchEmojis(text: string, emojis: readonly EmojiEntry[]) {
  const written = findEmojis(text, emojis);
  const word = text.trim().toLowerCase();
  // Some stand in two categories.
  const results = new Map<string, EmojiEntry>();
  for (const entry of emojis) {
    if (written.has(entry.unified) || entry.keywords.some((keyword) => keyword.includes(word)))
      results.set(entry.unified, entry);
  }
  const matches = [...results.values()];
  return { matches, written: matches.findLast(({ unified }) => written.has(unified)) };
}
