import { mergeEntries } from './mergeEntries';

const withMoney = (...amounts: number[]) => [
  { id: 'venue', transactions: amounts.map((amount, place) => ({ id: `${place}`, amount })) },
];

test('money that is deleted here while another device corrects it stays corrected', () => {
  const [merged] = mergeEntries({ read: withMoney(100, 50), local: withMoney(), server: withMoney(150, 50) });
  expect(merged!.transactions).toEqual([{ id: '0', amount: 150 }]);
});

test('a bankroll that is deleted here goes, unless another device has just paid into it', () => {
  const lists = { read: withMoney(100), local: [] };
  expect(mergeEntries({ ...lists, server: withMoney(100) })).toEqual([]);
  expect(mergeEntries({ ...lists, server: withMoney(100, 50) })).toEqual(withMoney(100, 50));
});

test('money that was counted elsewhere holds what was paid in here before that, and not what came after it', () => {
  const at = (id: string, hour: number) => ({ id, date: `2024-03-04T${hour}:00:00Z` });
  const [merged] = mergeEntries({
    read: [{ id: 'venue', transactions: [at('first', 10)] }],
    local: [{ id: 'venue', transactions: [at('late', 13), at('early', 11), at('first', 10)] }],
    server: [{ id: 'venue', transactions: [at('counted', 12), at('first', 10)] }],
  });
  expect(merged!.transactions.map(({ id }) => id)).toEqual(['late', 'counted', 'early', 'first']);
});
