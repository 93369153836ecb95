import { render, screen } from '@testing-library/react';
import { TweetTable } from './TweetTable';

const draw = (table: unknown) => {
  const { container } = render(
    <TweetTable tableJson={typeof table === 'string' ? table : JSON.stringify(table)} />,
  );
  return container.textContent;
};
const column = (type: string, more = {}) => ({ label: type, type, ...more });
const row = (...values: unknown[]) => values.map((value) => ({ value }));

test('each column writes its values in its own way', () => {
  const headers = [
    ...[column('text'), column('chips'), column('money', { currency: 'EUR' }), column('money')],
    ...[column('chipsProgress'), column('flag')],
  ];
  expect(
    draw({ headers, data: [row('Mila', 161_000, 1250, 90, -2, 'NL'), row('Ann', 0, 0.5, 0, 0, '')] }),
  ).toBe('textchipsmoneymoneychipsProgressflagMila161,000€1,25090Ann0€0.500');
  expect(screen.getByRole('img', { name: '-2' })).toBeTruthy();
  expect(screen.getAllByAltText('NL')).toHaveLength(1);
});

test.each([
  ['not JSON', '{', ''],
  ['nothing', 'null', ''],
  ['another kind of record', [1, 2], ''],
  ['no columns', { data: [row('Mila')] }, ''],
  ['no rows', { headers: [column('text')] }, 'text'],
  ['rows that are no lists', { headers: [column('text')], data: [null, 'Bob', row('Mila')] }, 'textMila'],
  [
    'cells of another kind',
    { headers: [column('text'), column('chips')], data: [row(5, 'Mila')] },
    'textchips',
  ],
  [
    'broken columns and cells',
    { headers: [null, column('text')], data: [[null, { value: 'Mila' }]] },
    'textMila',
  ],
  ['more cells than columns', { headers: [column('text')], data: [row('Mila', 'Bob')] }, 'textMila'],
])('%s: what can be drawn is drawn', (_, table, text) => {
  expect(draw(table)).toBe(text);
});
