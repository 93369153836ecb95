import { render, screen } from '@testing-library/react';
import { PixelRatio } from 'react-native';
import { PartialBoldText, Text, type TextProps } from '.';

test.each<[string, TextProps, Record<string, string>]>([
  [
    'nothing said',
    {},
    { fontFamily: 'Inter-Regular', fontSize: '15px', lineHeight: '20px', color: 'rgb(0, 0, 0)' },
  ],
  ['the lighter of two faces', { bold: true, light: true }, { fontFamily: 'Inter-Light' }],
  ['the smaller of two sizes', { large: true, small: true }, { fontSize: '13px', lineHeight: '17px' }],
  ['a win', { moneyValue: 12.5 }, { color: 'rgb(22, 160, 133)' }],
  ['an even result', { moneyValue: 0 }, { color: 'rgb(0, 0, 0)' }],
  ['a loss', { moneyValue: -3 }, { color: 'rgb(192, 57, 43)' }],
  ['a palette flag before the amount', { moneyValue: -3, white: true }, { color: 'rgb(255, 255, 255)' }],
  ['a flag that is off', { white: false }, { color: 'rgb(0, 0, 0)' }],
  [
    'a path before all',
    { color: 'colors.tw.gray.900', white: true, moneyValue: 5 },
    { color: 'rgb(17, 24, 39)' },
  ],
  [
    'the style over the path',
    { color: 'general.textColor', style: { color: 'white' } },
    { color: 'rgb(255, 255, 255)' },
  ],
])('%s', (_case, props, style) => {
  render(<Text {...props}>stack</Text>);
  const drawn = screen.getByText('stack').style as unknown as Record<string, string>;
  expect(Object.fromEntries(Object.keys(style).map((name) => [name, drawn[name]]))).toEqual(style);
});

test.each([
  [1, 1, ''],
  [1.15, 1, '2'],
  [2, 1, '3'],
  [1.3, 4, '6'],
])('letters %d times as large get for %d lines what their text needs', (scale, numberOfLines, lines) => {
  const fontScale = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  render(<Text numberOfLines={numberOfLines}>Deepwater High Roller</Text>);
  expect(screen.getByText(/Deepwater/).style.webkitLineClamp ?? '').toBe(lines);
  fontScale.mockRestore();
});

test.each([
  ['no marks', ['no marks']],
  ['**OR**', ['', 'OR', '']],
  ['all **after a single mark', ['all ', 'after a single mark']],
])('"%s" is split at its marks', (content, runs) => {
  const { container } = render(<PartialBoldText content={content} />);
  const drawn = [...container.querySelectorAll('span')].map((run) => [run.textContent, run.style.fontFamily]);
  expect(drawn).toEqual(runs.map((run, place) => [run, place % 2 === 1 ? 'Inter-Medium' : 'Inter-Regular']));
});
