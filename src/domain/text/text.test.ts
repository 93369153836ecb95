import {
  formatCardShorthand,
  getNameForUser,
  getTextParts,
  hasCardShorthand,
  joinTexts,
  shorten,
  type TextPart,
} from '.';

test.each([
  ['Flop AhKd7c turn 2s', 'Flop [Ah][Kd][7c] turn [2s]'],
  ['KQJsss', '[Ks][Qs][Js]'],
  ['AsKs7', '[As][Ks][7x]'],
  ['AKo or T9h', '[Ax][Kx] or [Tx][9x] suited'],
  ['AKhd', '[Ah][Kd]'],
  ['AKQ board, villain raise 3x', '[Ax][Kx][Qx] board, villain raise 3x'],
  ['AhKh,Qd', '[Ah][Kh],Qd'], // after a comma it may be a number's end
  ['won 345', 'won [3x][4x][5x]'],
  ['he opens 2.5x and 3-bet Ks', undefined],
  ['makes it  5h', undefined],
  ['[Ah] QQ AKQJT9 1,5x', undefined],
])('cards in "%s"', (typed, written) => {
  expect(hasCardShorthand(typed)).toBe(written !== undefined);
  expect(formatCardShorthand(typed)).toBe(written ?? typed);
});

test('a saved text keeps what may be a number or a time', () => {
  expect(formatCardShorthand('won 345, played 4h, had AKs', { onlySure: true })).toBe(
    'won 345, played 4h, had [Ax][Kx] suited',
  );
});

const kindOf = (part: TextPart) =>
  [part.bold && 'bold', part.mention && 'mention', part.link && 'link', part.card && 'card']
    .filter(Boolean)
    .join(' ');

test.each<[string, [text: string, kind: string][]]>([
  [
    'Hello **world',
    [
      ['Hello ', ''],
      ['world', 'bold'],
    ],
  ],
  [
    'x[As][Kd]y [as] [10h]',
    [
      ['x', ''],
      ['[As]', 'card'],
      ['[Kd]', 'card'],
      ['y [as] [10h]', ''],
    ],
  ],
  [
    '**[As] wins**',
    [
      ['[As]', 'bold card'],
      [' wins', 'bold'],
    ],
  ],
  [
    '@bob. Hi @ @al, yes',
    [
      ['@bob', 'mention'],
      ['. Hi @ ', ''],
      ['@al,', 'mention'],
      [' yes', ''],
    ],
  ],
  [
    'see https://a.b/[As]. http://c or https://',
    [
      ['see ', ''],
      ['https://a.b/[As]', 'link'],
      ['. http://c or https://', ''],
    ],
  ],
])('parts of "%s"', (value, expected) => {
  const parts = getTextParts(value, { enableMentions: true });
  expect(parts.filter((part) => part.text).map((part) => [part.text, kindOf(part)])).toEqual(expected);
  expect(parts.map((part) => part.text).join('')).toBe(value.replaceAll('**', ''));
});

test.each([
  ['river', 4, 'riv…'],
  ['river', 5, 'river'],
  ['Well played, @ann_b!', 18, 'Well played, …'], // "@ann" is somebody else
  ['See https://example.org now', 25, 'See https://example.org …'],
])('%s is shortened to %i characters, the dots among them', (text, length, short) => {
  expect(shorten(text, length)).toBe(short);
});

describe('what two devices wrote into one text', () => {
  test.each([
    ['lines of both', 'a', 'a\nb', 'a\nc', 'a\nb\nc'],
    ['a line that stands there already', '+50', '+50\n+50', '+50\n-20', '+50\n+50\n-20'],
    ['the same line twice', '', '+50', '+50', '+50\n+50'],
    [
      'a line under its heading',
      'Reno\n+50\nVegas',
      'Reno\n+50\n+30\nVegas',
      'Reno\n+50\nVegas\n+10',
      'Reno\n+50\n+30\nVegas\n+10',
    ],
    ['what neither took out', 'a\nb\nc\nd', 'a\nc\nd', 'a\nb\nd', 'a\nd'],
    ['a line that the other one corrected', '+50\nb', '+60\nb', '+50', '+60'],
    ['what was added to a text that the other one cleared', 'a', '', 'a\nb', 'b'],
    ['nothing twice where nobody knows what they began with', undefined, 'a\nb', 'a\nc', 'a\nb\nc'],
    ['what both restored, once', '', 'a\nb', 'a\nb\nc', 'a\nb\nc'],
    ['one line that both began with, twice', '', 'a\n', 'a\nb', 'a\n\na\nb'],
  ])('keeps %s', (_, base, earlier, later, joined) => {
    expect(joinTexts({ base, earlier, later })).toBe(joined);
  });
});

test('a user without a name goes by the handle, an empty name stays', () => {
  expect(getNameForUser({ handle: 'ann', name: null })).toBe('ann');
  expect(getNameForUser({ handle: 'ann', name: '' })).toBe('');
});
