// Writes down all emoji and the words that find them. Run again after a change.
import { readFileSync, writeFileSync } from 'node:fs';

interface Emoji {
  emoji: string;
  label: string;
  tags?: string[];
  /** Letters and skin tones, which are only parts of emoji, have none. */
  group?: number;
  order: number;
  version: number;
}

/** Many phones draw a box in place of a newer one. */
const NEWEST = 14;

const read = (path: string) => JSON.parse(readFileSync(`node_modules/emojibase-data/${path}.json`, 'utf8'));

const readEmojis = (language: string): Emoji[] =>
  read(`${language}/data`)
    .filter(({ group, version }: Emoji) => group !== undefined && version <= NEWEST)
    .sort((one: Emoji, other: Emoji) => one.order - other.order);

/** As keyboards write it: a sign that is a picture anyway needs nobody to ask for one. */
const clean = (emoji: string) => emoji.replace(/(\p{Emoji_Presentation})\uFE0F/gu, '$1');

const unify = (emoji: string) =>
  Array.from(clean(emoji), (sign) => sign.codePointAt(0)!.toString(16).toUpperCase().padStart(4, '0')).join(
    '-',
  );

/** Without those that stand within others, since parts of words are found too. */
function wordsOf({ label, tags = [] }: Emoji) {
  const words = [...new Set([label, ...tags].map((word) => word.toLowerCase()))];
  return words
    .filter((word, place) => place === 0 || !words.some((other) => other !== word && other.includes(word)))
    .join('|');
}

const write = (name: string, comment: string, content: string) =>
  writeFileSync(
    `src/ui/emojis/words/${name}.ts`,
    `// Written by scripts/write-emojis.ts.\n\n/** ${comment} */\nexport const lines = \`${content}\`;\n`,
  );

const groups: { message: string; order: number }[] = read('en/messages').groups;
const english = readEmojis('en');
write(
  'en',
  'Below the name of each category its emoji: code points, name, further words.',
  groups
    .flatMap(({ message, order }) => {
      const members = english.filter(({ group }) => group === order);
      return members.length > 0
        ? [message, ...members.map((each) => `${unify(each.emoji)}|${wordsOf(each)}`)]
        : [];
    })
    .join('\n'),
);
for (const language of ['de', 'it', 'es', 'fr']) {
  const words = new Map(readEmojis(language).map((each) => [each.emoji, wordsOf(each)]));
  const inOrder = groups.flatMap(({ order }) => english.filter(({ group }) => group === order));
  write(
    language,
    'The words for each emoji, in the order of the English ones.',
    inOrder.map(({ emoji }) => words.get(emoji) ?? '').join('\n'),
  );
}
