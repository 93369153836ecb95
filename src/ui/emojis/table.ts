import type { EmojiEntry } from '@/state/types';

export const emojiFromUtf16 = (unified: string): string =>
  String.fromCodePoint(...unified.split('-').map((point) => Number.parseInt(point, 16)));

/**
 * Below the name of each category a line for each of its emoji: code points, name, further words. The words
 * of another language stand in the same order.
 */
export function readEmojis(lines: string, otherWords = ''): EmojiEntry[] {
  const others = otherWords.split('\n');
  const entries: EmojiEntry[] = [];
  let category = '';
  let order = 0;
  for (const line of lines.split('\n')) {
    const [unified = '', ...keywords] = line.split('|');
    const [name] = keywords;
    if (name === undefined) {
      category = unified;
      order = 0;
      continue;
    }
    const other = others[entries.length];
    entries.push({
      category,
      keywords: other ? [...keywords, ...other.split('|')] : keywords,
      name,
      order: ++order,
      unified,
      emoji: emojiFromUtf16(unified),
    });
  }
  return entries;
}

/** What players of poker answer with most. It is there before the whole table is. */
export const stackoryEmojis = readEmojis(`stackory
1F44D|thumbs up|like
1F525|fire
2764-FE0F|red heart|love
1F3C6|trophy
1F4AA|flexed biceps|strong
1F340|four leaf clover|lucky
1F64F|folded hands|pray
1F440|eyes
1F911|money-mouth face
1F4B0|money bag
1F4B8|money with wings
1F4B5|dollar banknote
1F48E|gem stone
1F680|rocket
1F947|1st place medal
1FAE1|saluting face|chief
1F468-200D-1F373|man cook|chef
1F92F|exploding head
1F976|cold face
1FAE0|melting face
1F62E-200D-1F4A8|face exhaling|sigh
1F61E|disappointed face|sad
1FAE3|face with peeking eye|can't look
1F611|expressionless face
1F914|thinking face
1F645-200D-2642-FE0F|man gesturing no
1F3B0|slot machine
2660-FE0F|spade suit
2665-FE0F|heart suit
2666-FE0F|diamond suit
2663-FE0F|club suit
1F0CF|joker
1F3B2|game die
1F988|shark
1F41F|fish
1F433|spouting whale`);

const inOrderOfSigns = (one: EmojiEntry, other: EmojiEntry) =>
  one.emoji < other.emoji ? -1 : Number(one.emoji > other.emoji);

const loadWords = {
  de: () => import('./words/de'),
  it: () => import('./words/it'),
  es: () => import('./words/es'),
  fr: () => import('./words/fr'),
};
const isTranslated = (language: string): language is keyof typeof loadWords => language in loadWords;

/** All emoji, found by the words of a language and by the English ones. */
export async function loadEmojiTable(language: string): Promise<EmojiEntry[]> {
  const [english, other] = await Promise.all([
    import('./words/en'),
    isTranslated(language) ? loadWords[language]() : undefined,
  ]);
  return [...stackoryEmojis, ...readEmojis(english.lines, other?.lines)].sort(inOrderOfSigns);
}
