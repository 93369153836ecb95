/** What the bytes from 80 to 9f stand for in the code page of Windows; all others are as in Unicode. */
const WINDOWS = '€\x81‚ƒ„…†‡ˆ‰Š‹Œ\x8dŽ\x8f\x90‘’“”•–—˜™š›œ\x9džŸ';

/** Spreadsheet programs on Windows write tables in its old code page, or in UTF-16. */
export async function readText(file: Pick<Blob, 'text' | 'arrayBuffer'>): Promise<string> {
  const text = await file.text();
  if (!text.includes('\ufffd')) return text;
  const bytes = new DataView(await file.arrayBuffer());
  const mark = bytes.byteLength > 1 ? bytes.getUint16(0) : 0;
  if (mark === 0xfeff || mark === 0xfffe)
    return write((bytes.byteLength >> 1) - 1, (at) => bytes.getUint16(2 + 2 * at, mark === 0xfffe));
  // With other letters in it that can be read, the text is only damaged, or cut off.
  if (/[\u0080-\ufffc]/.test(text)) return text;
  return write(bytes.byteLength, (at) => {
    const byte = bytes.getUint8(at);
    return byte >= 0x80 && byte < 0xa0 ? WINDOWS.charCodeAt(byte - 0x80) : byte;
  });
}

const PIECE = 8192;

/** Piece by piece: a call takes only so many arguments. */
function write(length: number, read: (at: number) => number): string {
  let text = '';
  for (let start = 0; start < length; start += PIECE) {
    const size = Math.min(PIECE, length - start);
    text += String.fromCharCode(...Array.from({ length: size }, (_, at) => read(start + at)));
  }
  return text;
}
