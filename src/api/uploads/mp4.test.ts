import { dropPlace, isCutOff } from './mp4';

/** A box of an MP4 file: its size, its type, and what it holds. */
const box = (type: string, ...content: string[]) => {
  const inside = content.join('');
  return `\0\0\0${String.fromCharCode(8 + inside.length)}${type}${inside}`;
};
const write = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0)).buffer;
const read = (text: string) => {
  const file = write(text);
  dropPlace(file);
  return String.fromCharCode(...new Uint8Array(file));
};

test('a film keeps its picture and its length, and tells nothing about itself', () => {
  const film = (udta: string, meta: string) =>
    box('ftyp', 'isom') + box('moov', udta, box('trak', box('mdia', 'size'), meta)) + box('mdat', '....udta');
  expect(read(film(box('udta', '+50.85'), box('meta', 'Ann')))).toBe(
    film(box('free', '\0\0\0\0\0\0'), box('free', '\0\0\0')),
  );
});

test.each(['', 'hello', box('moov', '\0\0\0\x63udta'), '\0\0\0\x01uuid'])('%j stays as it is', (text) =>
  expect(read(text)).toBe(text),
);

test('a film that lacks the end of its pictures is cut off', () => {
  const film = box('ftyp', 'isom') + box('moov', 'size') + box('mdat', 'pictures');
  const files = [film.slice(0, -1), film, `${film}\0\0\0\x63more`, 'hello, I am no film'];
  expect(files.map((file) => isCutOff(write(file)))).toEqual([true, false, false, false]);
});
