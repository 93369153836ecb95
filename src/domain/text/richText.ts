/** One piece of a text with the app's light mark-up, to be drawn in one way. */
export interface TextPart {
  text: string;
  bold: boolean;
  mention: boolean;
  link?: true;
  /** A card with its brackets: "[As]". */
  card?: string;
}

const cardCode = /(\[[AKQJT2-9][cdhsxo]\])/;

/** Finds what stands between "**", cards in brackets, links and, where wanted, "@" mentions. */
export function getTextParts(value: string, { enableMentions = false } = {}): TextPart[] {
  const parts: TextPart[] = [];
  let current: TextPart = { text: '', bold: false, mention: false };
  for (const piece of readPieces(value, enableMentions)) {
    if (piece.link || piece.card) {
      parts.push(current, piece);
      current = { text: '', bold: piece.link === true && current.bold, mention: false };
    } else if (piece.bold === current.bold && piece.mention === current.mention) {
      current = { ...current, text: current.text + piece.text };
    } else {
      parts.push(current);
      current = piece;
    }
  }
  return [...parts, current];
}

function readPieces(value: string, enableMentions: boolean): TextPart[] {
  return value.split('**').flatMap((run, place) => {
    const bold = place % 2 === 1;
    // A full stop before a space ends a link or a mention; any other sign belongs to it.
    return run.split(/(\.\s|\s)/).flatMap((word): TextPart[] => {
      if (/^https:\/\/./.test(word)) return [{ text: word, bold, mention: false, link: true }];
      if (enableMentions && word.length > 1 && word.startsWith('@'))
        return [{ text: word, bold, mention: true }];
      return word
        .split(cardCode)
        .filter(Boolean)
        .map((text) => ({ text, bold, mention: false, ...(cardCode.test(text) && { card: text }) }));
    });
  });
}
