const LINE_LENGTH = 40;
const LINE_HEIGHT = 20;

/** After how many characters a text is about as high as the limit; nothing when it stays below. */
export function calculateEllipsizeLengthForMaxHeight(text: string, limit: number): number | undefined {
  let count = 0;
  let column = 0;
  let height = 0;
  for (const character of text) {
    count += 1;
    column += 1;
    if (character === '\n' || column === LINE_LENGTH) {
      column = 0;
      height += LINE_HEIGHT;
    }
    if (height >= limit) return count;
  }
}
