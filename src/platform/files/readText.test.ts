/*
 * Gives `readText` the same kind of text in several encodings and checks that each is recognised
 * from its bytes alone.
 */
import { Blob } from 'node:buffer';
import { readText } from './readText';

/**
 * Latin-1 turns each character up to \xff into one byte, so the table can spell out exact bytes.
 */
const read = (bytes: string) => readText(new Blob([Buffer.from(bytes, 'latin1')]));

test.each([
  ['UTF-8', 'Caf\xc3\xa9 \xe2\x82\xac5', 'Café €5'],
  ['the code page of Windows', 'Caf\xe9 \x805 \x96 \xfcber', 'Café €5 – über'],
  ['UTF-16', '\xff\xfeC\0a\0f\0\xe9\0', 'Café'],
  ['UTF-16 with the other byte first', '\xfe\xff\0C\0a\0f\0\xe9', 'Café'],
  ['UTF-8 that is cut off', 'Caf\xc3\xa9 \xe2\x82', 'Café \ufffd'],
])('a table in %s is read rightly', async (_, bytes, text) => {
  expect(await read(bytes)).toBe(text);
});
