import type { EmojiEntry } from '@/state/types';

export const RECENT = 'recent';
export const SEARCH = 'search';

/** In the order of their tabs. */
export const categories = [
  { key: RECENT, emoji: '\u{1F557}', name: 'Recent' },
  { key: 'sy', emoji: '\u2660\uFE0F', name: 'Stackory' },
  { key: 'emotion', emoji: '\u{1F92A}', name: 'Smileys & Emotion' },
  { key: 'people', emoji: '\u{1F481}\u200D\u2640', name: 'People & Body' },
  { key: 'nature', emoji: '\u{1F984}', name: 'Animals & Nature' },
  { key: 'food', emoji: '\u{1F354}', name: 'Food & Drink' },
  { key: 'activities', emoji: '\u26BE\uFE0F', name: 'Activities' },
  { key: 'places', emoji: '\u2708\uFE0F', name: 'Travel & Places' },
  { key: 'objects', emoji: '\u{1F4A1}', name: 'Objects' },
  { key: 'emojis', emoji: '\u2049', name: 'Symbols' },
  { key: 'flags', emoji: '\u{1F3F3}\uFE0F\u200D\u{1F308}', name: 'Flags' },
] as const;

export type EmojiCategory = (typeof categories)[number];
export type CategoryKey = EmojiCategory['key'];
export const categoryKeys: readonly CategoryKey[] = categories.map(({ key }) => key);

export const emojiByCategory = (name: string, entries: readonly EmojiEntry[]) =>
  entries.filter(({ category }) => category.toLowerCase() === name.toLowerCase());

export const sortEmojis = (entries: EmojiEntry[]) => entries.sort((one, other) => one.order - other.order);

export interface EmojiChunk {
  key: string;
  category: string;
  data: EmojiEntry[];
}

/** A section's emoji, in the rows that the list draws. */
export function chunkEmojis(entries: readonly EmojiEntry[], categoryKey: string, size = 6): EmojiChunk[] {
  const rows: EmojiChunk[] = [];
  for (let first = 0; first < entries.length; first += size) {
    rows.push({
      key: `${categoryKey}-${first}`,
      category: categoryKey,
      data: entries.slice(first, first + size),
    });
  }
  return rows;
}

const MOST_RECENT = 18;

export const addRecent = (entry: EmojiEntry, recent: readonly EmojiEntry[]) =>
  [entry, ...recent.filter(({ unified }) => unified !== entry.unified)].slice(0, MOST_RECENT);
