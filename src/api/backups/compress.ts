/**
 * Packs text into lz-string's UTF-16 form, piece by piece: the library takes all at once, and would hold up the
 * app for seconds when a player has thousands of sessions.
 */
export function createCompressor() {
  // 0 is no word yet; 0, 1 and 2 have a meaning of their own in the output.
  let word = 0;
  let nextCode = 3;
  /** By the code of the word before the letter, and the letter. */
  const codes = new Map<number, number>();
  /** Letters that the reader doesn't know yet, by their codes. */
  const unsent = new Map<number, number>();

  let width = 2;
  let untilWider = 2;
  let packed = '';
  let bits = 0;
  let filled = 0;

  function write(value: number, size: number) {
    for (let bit = 0; bit < size; bit++) {
      bits = (bits << 1) | ((value >> bit) & 1);
      if (++filled < 15) continue;
      packed += String.fromCharCode(bits + 32);
      bits = filled = 0;
    }
  }

  function countCode() {
    if (--untilWider) return;
    untilWider = 2 ** width;
    width += 1;
  }

  function writeWord() {
    const letter = unsent.get(word);
    if (letter === undefined) {
      write(word, width);
    } else {
      unsent.delete(word);
      write(letter < 256 ? 0 : 1, width);
      write(letter, letter < 256 ? 8 : 16);
      countCode();
    }
    countCode();
  }

  return {
    add(text: string): void {
      for (let at = 0; at < text.length; at++) {
        const letter = text.charCodeAt(at);
        if (!codes.has(letter)) {
          unsent.set(nextCode, letter);
          codes.set(letter, nextCode++);
        }
        const longer = word * 0x10000 + letter;
        const known = codes.get(longer);
        if (known === undefined) {
          writeWord();
          codes.set(longer, nextCode++);
        }
        word = known ?? codes.get(letter)!;
      }
    },

    end(): string {
      if (word) writeWord();
      write(2, width);
      write(0, 15 - filled);
      return `${packed} `;
    },
  };
}
